/*
 * Holds the Dutch texts, which t in the locale service reads when the locale in use starts with nl
 * in either case, so for nl, NL and nl-BE alike. A key is a path through the groups:
 * voxUpload.labels.delete goes down two levels and ends at 'Verwijder bestand'. Texts of the
 * page's own are looked up first, so an entry here counts only where the page gives none. The
 * English table lends no more than its type, and that import is gone once the code runs.
 */
import type { TranslationTable } from './en';

/**
 * Declared with the type, so that a key that is missing, misspelt or extra is reported here. That
 * matters because t does not turn to English for a gap in this table: it would show the key
 * itself. An empty text does count as found and would show as nothing. Placeholders keep their
 * English names, without spaces inside the braces, but may stand anywhere in the sentence: 'Pagina
 * {{pageIndex}}' with pageIndex 3 becomes 'Pagina 3', while {{pagina}} would stay visible as it
 * is.
 */
export const nl: TranslationTable = {
  common: {
    apply: 'Ok',
    cancel: 'Annuleren',
  },
  validation: {
    patternMismatch: 'Dit veld bevat ongeldige tekens',
    rangeOverflow: 'De opgegeven waarde is te hoog',
    rangeUnderflow: 'De opgegeven waarde is te laag',
    stepMismatch: 'De opgegeven waarde valt niet binnen de mogelijke stappen',
    tooLong: 'De opgegeven waarde is te lang',
    tooShort: 'De opgegeven waarde is te kort',
    typeMismatch: 'De opgegeven waarde heeft niet het juiste type',
    valueMissing: 'Dit veld mag niet leeg zijn',
  },
  voxAdvancedSelect: {
    noResults: 'Geen resultaten',
    deleteItemLabel: 'Verwijder item',
    clearInputLabel: 'Wis invoer',
    closeSelectionLabel: 'Sluit itemselectie',
  },
  voxAppbar: {
    appsLabel: 'Open de applicaties',
    searchPlaceholder: 'Zoeken',
  },
  voxBreadcrumbs: {
    showAllLabel: 'Toon alle pagina’s',
  },
  voxCalendar: {
    time: 'Tijd',
    previousMonthLabel: 'Vorige maand',
    nextMonthLabel: 'Volgende maand',
  },
  voxCarousel: {
    closeFullscreen: 'Sluit de fullscreen-modus',
    openFullscreen: 'Op volledig scherm bekijken',
    slideLeftLabel: 'Schuif naar links',
    slideRightLabel: 'Schuif naar rechts',
  },
  voxChip: {
    deleteLabel: 'Verwijder chip',
  },
  voxContentReveal: {
    showLess: 'Toon minder',
    showMore: 'Toon meer',
  },
  voxDataTable: {
    actionsLabel: 'Acties',
    selectAllLabel: 'Selecteer alle rijen',
    selectLabel: 'Selecteer rij',
    sortLabel: 'Sorteer tabel',
  },
  voxDrawer: {
    closeLabel: 'Sluiten',
  },
  voxDwellingCard: {
    hasReaction: 'Gereageerd',
  },
  voxInputContentContainer: {
    rejectLabel: 'Afwijzen',
    acceptLabel: 'Accepteren',
    clearLabel: 'Wis invoer',
  },
  voxInputDate: {
    invalidDate: 'Dit is geen geldige datum ({{format}})',
    dateTooEarly: 'De datum mag niet eerder zijn dan {{minDate}}',
    dateTooLate: 'De datum mag niet later zijn dan {{maxDate}}',
    dateNotAvailable: 'De geselecteerde datum is niet beschikbaar',
    dateCannotBeHoliday: 'De datum mag geen nationale feestdag zijn',
    dateCannotBeInWeekend: 'De datum mag niet in het weekend liggen',
    openCalendarLabel: 'Open kalender',
  },
  voxInputPassword: {
    showPasswordLabel: 'Toon wachtwoord',
    hidePasswordLabel: 'Verberg wachtwoord',
  },
  voxInputRecipient: {
    invalidEmail: '"{{value}}" is geen geldig e-mailadres',
    removeChipLabel: 'Verwijder ontvanger',
  },
  voxInputTime: {
    clockLabel: 'Open tijdsuggesties',
  },
  voxNavigation: {
    skipToContent: 'Direct naar hoofdinhoud',
  },
  voxNavigationPanel: {
    backLabel: 'Teruggaan',
    closeLabel: 'Sluiten',
  },
  voxPagination: {
    ariaLabel: 'Pagina navigatie',
    ariaNextLabel: 'Volgende pagina',
    ariaPreviousLabel: 'Vorige pagina',
    ariaPagePrefix: 'Pagina {{pageIndex}}',
  },
  voxRadioPanel: {
    label: 'Keuze',
  },
  voxRangeSlider: {
    minimumLabel: 'minimum',
    maximumLabel: 'maximum',
  },
  voxSideSheet: {
    labels: {
      collapse: 'Vouw zijmenu in',
      resize: 'Herformatteer menu',
    },
  },
  voxSpinner: {
    label: 'Bezig met laden',
  },
  voxTab: {
    labels: {
      closeTab: 'Sluit tabblad',
    },
  },
  voxTabs: {
    labels: {
      scrollLeft: 'Scroll naar links',
      scrollRight: 'Scroll naar rechts',
    },
    moreTabsLabel: 'Meer tabbladen',
  },
  voxUpload: {
    dropAFileHere: 'Sleep een bestand hierheen',
    or: 'of',
    selectAFile: 'Selecteer een bestand',
    fileSelected: 'bestand geselecteerd',
    filesSelected: 'bestanden geselecteerd',
    maxFilesReached: 'Maximaal aantal bestanden bereikt',
    validation: {
      fileSizeExceeded: 'Bestandsgrootte ({{filesize}} MB) overschrijdt het maximum: {{maxFilesize}} MB',
      fileTypeNotSupported: 'Bestandstype wordt niet ondersteund, gebruik: {{fileTypes}}',
      responseError: 'Er ging iets fout met de upload, probeer het later opnieuw',
      maxOneFile: 'Er mag slechts 1 bestand worden geselecteerd',
      maxFilesExceeded: 'Er mogen slechts {{maxFiles}} bestanden worden geselecteerd',
      fileSizeTotalExceeded:
        'De totale bestandsgrootte ({{totalFileSize}} MB) overschrijdt het maximum van {{maxTotalFileSize}} MB',
      badFileResponse: 'Er ging iets fout met de upload',
    },
    labels: {
      download: 'Download bestand',
      delete: 'Verwijder bestand',
    },
  },
  voxVideo: {
    playLabel: 'Video afspelen',
  },
};
