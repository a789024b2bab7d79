/** The elements' own texts. A placeholder that gets no value stays in the text. */
export const en = {
  common: {
    apply: 'Apply',
    cancel: 'Cancel',
  },
  validation: {
    patternMismatch: 'This field contains invalid characters',
    rangeOverflow: 'This number is too high',
    rangeUnderflow: 'This number is too low',
    stepMismatch: 'This number does not fit the allowed step size',
    tooLong: 'This text is too long',
    tooShort: 'This text is too short',
    typeMismatch: 'This value is not of the right type',
    valueMissing: 'This field cannot be empty',
  },
  voxAdvancedSelect: {
    noResults: 'No results',
    deleteItemLabel: 'Delete Item',
    clearInputLabel: 'Clear input',
    closeSelectionLabel: 'Close item selection',
  },
  voxAppbar: {
    appsLabel: 'Open the applications',
    searchPlaceholder: 'Search',
  },
  voxBreadcrumbs: {
    showAllLabel: 'Show all pages',
  },
  voxCalendar: {
    time: 'Time',
    previousMonthLabel: 'Previous month',
    nextMonthLabel: 'Next month',
  },
  voxCarousel: {
    closeFullscreen: 'Close fullscreen mode',
    openFullscreen: 'View full screen',
    slideLeftLabel: 'Slide left',
    slideRightLabel: 'Slide Right',
  },
  voxChip: {
    deleteLabel: 'Delete Chip',
  },
  voxContentReveal: {
    showLess: 'Show less',
    showMore: 'Show more',
  },
  voxDataTable: {
    actionsLabel: 'Actions',
    selectAllLabel: 'Select all rows',
    selectLabel: 'Select row',
    sortLabel: 'Sort table',
  },
  voxDrawer: {
    closeLabel: 'Close',
  },
  voxDwellingCard: {
    hasReaction: 'Responded',
  },
  voxInputContentContainer: {
    rejectLabel: 'Reject',
    acceptLabel: 'Accept',
    clearLabel: 'Clear input',
  },
  voxInputDate: {
    invalidDate: 'This is not a valid date ({{format}})',
    dateTooEarly: 'The date cannot be before {{minDate}}',
    dateTooLate: 'The date cannot be after {{maxDate}}',
    dateNotAvailable: 'The selected date is not available',
    dateCannotBeHoliday: 'The date cannot be a national holiday',
    dateCannotBeInWeekend: 'The date cannot be on the weekend',
    openCalendarLabel: 'Open calendar',
  },
  voxInputPassword: {
    showPasswordLabel: 'Show password',
    hidePasswordLabel: 'Hide Password',
  },
  voxInputRecipient: {
    invalidEmail: '"{{value}}" is not a valid email address',
    removeChipLabel: 'Remove recipient',
  },
  voxInputTime: {
    clockLabel: 'Open time suggestions',
  },
  voxNavigation: {
    skipToContent: 'Skip to main content',
  },
  voxNavigationPanel: {
    backLabel: 'Go back',
    closeLabel: 'Close',
  },
  voxPagination: {
    ariaLabel: 'Page navigation',
    ariaNextLabel: 'Next page',
    ariaPreviousLabel: 'Previous page',
    ariaPagePrefix: 'Page {{pageIndex}}',
  },
  voxRadioPanel: {
    label: 'Choice',
  },
  voxRangeSlider: {
    minimumLabel: 'minimum',
    maximumLabel: 'maximum',
  },
  voxSideSheet: {
    labels: {
      collapse: 'Collapse side menu',
      resize: 'Resize menu',
    },
  },
  voxSpinner: {
    label: 'Loading',
  },
  voxTab: {
    labels: {
      closeTab: 'Close tab',
    },
  },
  voxTabs: {
    labels: {
      scrollLeft: 'Scroll Left',
      scrollRight: 'Scroll Right',
    },
    moreTabsLabel: 'More tabs',
  },
  voxUpload: {
    dropAFileHere: 'Drop a file here',
    or: 'or',
    selectAFile: 'select a file',
    fileSelected: 'file selected',
    filesSelected: 'files selected',
    maxFilesReached: 'Reached the maximum number of files',
    validation: {
      fileSizeExceeded: 'File size ({{filesize}} MB) exceeds the maximum: {{maxFilesize}} MB',
      fileTypeNotSupported: 'File type is not supported, use: {{fileTypes}}',
      responseError: 'Something went wrong when uploading, try again later',
      maxOneFile: 'You can only select 1 file',
      maxFilesExceeded: 'You can only select {{maxFiles}} files',
      fileSizeTotalExceeded:
        'The total file size ({{totalFileSize}} MB) exceeds the maximum of {{maxTotalFileSize}} MB',
      badFileResponse: 'Something went wrong when uploading',
    },
    labels: {
      download: 'Download file',
      delete: 'Delete file',
    },
  },
  voxVideo: {
    playLabel: 'Play video',
  },
};

/**
 * The shape that every other table must have; nl is declared with it. Since en is not marked as
 * constant, each text counts as any string: the keys are fixed, the words are free. A key added to
 * en therefore stops nl from compiling until it has one too. The names inside double braces are
 * not part of the type: a table that writes {{minimum}} where en has {{minDate}} still compiles,
 * and t then shows that placeholder as it stands.
 */
export type TranslationTable = typeof en;
