/** Copies the icons and fonts that the app uses next to it, so that it also runs without an asset host. */
import { copyFileSync, mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { drawnIcons } from '../services/assets/drawnIcons';
import { fontFiles } from '../services/assets/fonts';
import { findIcon } from '../services/assets/icons';
import { packageFile } from '../services/assets/packageFile';

const root = 'public/@norvo-design-system-assets';
const folder = join(root, '15.25.17');

/**
 * Trimming comes first because the lists open and close with a line break: without it, splitting
 * "\n a b\n" would give an empty name at both ends, and the search for an icon without a name
 * would end the run.
 */
const names = (text: string) => text.trim().split(/\s+/);

/**
 * Three styles share this list, so each name is looked up three times and yields three files. A
 * name that is missing in even one style stops the whole run.
 */
const hyphenated = names(`
  angle-down angle-left angle-right angles-up-down arrow-left arrow-right arrow-right-long
  arrow-up-right-from-square bars bell calendar caret-down caret-up check chevron-down chevron-left chevron-right
  chevron-up children circle circle-check circle-exclamation circle-info circle-question circle-xmark city clipboard-list
  clock comment copy download ellipsis envelope eye eye-slash file file-audio file-csv file-excel file-image
  file-lines file-pdf file-powerpoint file-video file-word file-zipper filter fingerprint gear globe heart house
  image key link list list-check location-dot lock lock-open magnifying-glass message-sms minus paperclip pen phone
  play plus print question right-from-bracket shield-halved shield-keyhole spinner square-check star timer trash
  triangle-exclamation upload user users xmark xmark-large
`);

/**
 * Each key serves twice: it tells findIcon where to look, and it names the folder under
 * global-icons. The drawn icons that start with track_trace are taken from drawnIcons itself, so a
 * new one of these comes along without a change here, while other names have to be written out.
 */
const icons: Record<string, string[]> = {
  mui: names(`
    accessibility accessible account_balance account_balance_wallet account_circle add add_circle add_home alarm
    anchor apartment apps arrow_back arrow_back_ios arrow_downward arrow_drop_down arrow_drop_up arrow_forward
    arrow_forward_ios arrow_upward article assignment assignment_ind attach_file attach_money autorenew backspace badge
    balcony bathtub bed bedroom_parent bolt bookmark build business calculate calendar_month calendar_today call
    camera_alt campaign cancel celebration chair chat chat_bubble check check_box check_box_outline_blank
    check_circle checklist chevron_left chevron_right circle clear clear_all close code contact_mail contact_phone
    contact_support content_copy cottage credit_card dark_mode dashboard date_range delete description directions
    directions_bike directions_bus directions_car directions_walk do_not_disturb domain done done_all door_front
    download drafts edit elderly elevator email energy_savings_leaf engineering error error_outline euro event
    event_available event_busy expand_less expand_more explore face family_restroom favorite favorite_border
    feedback file_download file_upload filter_alt filter_list fingerprint flag format_list_bulleted
    format_list_numbered forum garage gavel group grade grass groups handshake handyman headphones height help
    help_outline highlight_off history holiday_village home home_repair_service home_work hotel hourglass_bottom house how_to_reg image
    indeterminate_check_box
    info inventory_2 key keyboard_arrow_down keyboard_arrow_left keyboard_arrow_right keyboard_arrow_up
    keyboard_double_arrow_up kitchen
    label language light_mode lightbulb link list local_offer local_parking location_city location_off location_on lock
    lock_open login logout loyalty mail manage_accounts map mark_email_read meeting_room menu menu_book message
    minus mood more more_horiz more_vert move_to_inbox my_location navigate_before navigate_next nature_people
    newspaper notifications notifications_active notifications_off open_in_new palette park password pause
    payments pending pending_actions people person person_add person_search pets phone phone_iphone photo_camera
    photo_library picture_as_pdf pin place play_arrow play_circle plus policy power_settings_new
    precision_manufacturing priority_high privacy_tip public question_answer question_mark radio
    radio_button_checked radio_button_unchecked real_estate_agent receipt refresh remove remove_circle replay
    report_problem request_quote room room_preferences roofing save savings schedule school search security sell
    send sensor_door sentiment_satisfied settings share shield shopping_cart shower shuffle single_bed smartphone sms
    solar_power sort sos square_foot stairs star star_border store storefront straighten support_agent swap_horiz
    swap_vert sync tab thermostat thumb_down thumb_up timer today translate travel_explore tune undo upload
    verified verified_user videocam view_list villa visibility visibility_off volunteer_activism vpn_key warehouse
    warning water_drop wb_sunny wheelchair_pickup work yard zoom_in zoom_out
  `),
  'fa-solid': hyphenated,
  'fa-regular': hyphenated,
  'fa-light': hyphenated,
  norvo: names(
    `grid-dots tavren-logo tavren-logo-small ${Object.keys(drawnIcons)
      .filter((name) => name.startsWith('track_trace'))
      .join(' ')}`,
  ),
};

/**
 * Gives the path of a file to write and makes its folder on the way, as neither writing nor
 * copying does that. For example, fileIn('global-icons', 'mui', 'add.svg') ends in
 * 15.25.17/global-icons/mui/add.svg. With `recursive`, a folder that is already there is no error,
 * so calling it for each file is fine.
 */
const fileIn = (...path: string[]) => {
  const file = join(folder, ...path);
  mkdirSync(dirname(file), { recursive: true });
  return file;
};

// Takes away the whole root, not just the numbered folder, so that neither an earlier number nor
// an icon dropped from the lists lingers. This has to happen before the first call of fileIn. With
// `force`, a first run without that folder passes too.
rmSync(root, { recursive: true, force: true });

for (const [library, wanted] of Object.entries(icons)) {
  for (const name of wanted) {
    const icon = findIcon(library, name);
    // Stops at the first name without an icon. The old files are gone by then, so the folder stays
    // incomplete until a later run succeeds.
    if (!icon) throw new Error(`No package has the icon "${name}" of "${library}".`);
    writeFileSync(fileIn('global-icons', library, `${name}.svg`), icon);
  }
}
// Each pair holds the place below fonts and the file to copy. That place may contain folders of
// its own, which fileIn makes as well.
for (const [path, source] of fontFiles) copyFileSync(source, fileIn('fonts', path));

/**
 * Kept by hand: a font added to fontFiles does not bring its licence along, so it needs a line
 * here.
 */
const licences = {
  'material-icons': '@material-design-icons/svg/LICENSE',
  'font-awesome': '@fortawesome/fontawesome-free/LICENSE.txt',
  'open-sans': '@fontsource/open-sans/LICENSE',
  'source-sans-3': '@fontsource/source-sans-3/LICENSE',
  metropolis: '@fontsource/metropolis/LICENSE',
  staatliches: '@fontsource/staatliches/LICENSE',
  'yanone-kaffeesatz': '@fontsource/yanone-kaffeesatz/LICENSE',
};
for (const [name, source] of Object.entries(licences)) {
  // The sources are nearly all called LICENSE, so the key names the copy; otherwise they would
  // overwrite each other in the one folder.
  copyFileSync(packageFile(source), fileIn('licences', `${name}.txt`));
}
