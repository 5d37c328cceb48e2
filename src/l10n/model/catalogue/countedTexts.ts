/**
 * Texts whose wording depends on a number: {count}, or else the last placeholder. The text itself serves as the
 * general form; "zero" and "one" stand for exactly 0 and 1.
 */
export const countedTexts = {
  'Added {count} songs from {sender}.': { one: 'Added 1 song from {sender}.' },
  'Added {count} songs to {title}': { one: 'Added {count} song to {title}' },
  'Added setlist "{setlistName}" with {count} songs from {sender}.': {
    one: 'Added setlist "{setlistName}" with 1 song from {sender}.',
  },
  'At least {count} stars': { one: 'At least 1 star' },
  "{count} band songs haven't synced to this device and won't be printed — sync, or ask a bandmate to open the app.":
    {
      one: "1 band song hasn't synced to this device and won't be printed — sync, or ask a bandmate to open the app.",
    },
  '{count} beats': { one: '1 beat' },
  '{count} changes are waiting to be synced. They stay on this device only until you sync.': {
    one: '1 change is waiting to be synced. It stays on this device only until you sync.',
  },
  '{count} changes could not be uploaded.': { one: '1 change could not be uploaded.' },
  '{count} more came from a backup made on {backupDate}.': {
    one: '1 more came from a backup made on {backupDate}.',
  },
  '{count} of {total} songs were saved.': { one: '1 of {total} songs was saved.' },
  '{count} songs were saved.': { one: '1 song was saved.' },
  '{count} chords': { one: '{count} chord' },
  '{count} duplicates deleted.|maintenance': { one: '1 duplicate deleted.' },
  '{count} files': { one: '1 file' },
  '{count} files could not be imported': { one: '1 file could not be imported' },
  '{count} files differ between your devices': { one: '1 file differs between your devices' },
  '{count} files skipped ({reason})': { one: '{count} file skipped ({reason})' },
  '{count} fingerings': { one: '{count} fingering' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: "1 font this song uses isn't downloaded yet.",
  },
  '{count} items now belong to your account, but this device is set to receive only — nothing was uploaded. Change the sync direction in Sync settings.':
    {
      one: '1 item now belongs to your account, but this device is set to receive only — nothing was uploaded. Change the sync direction in Sync settings.',
    },
  "{count} items on this device aren't on the server.": { one: "1 item on this device isn't on the server." },
  '{count} items on this device belong to a different account than the one you just signed in to. What should happen with them?':
    {
      one: '1 item on this device belongs to a different account than the one you just signed in to. What should happen with it?',
    },
  '{count} items on this device came back from a device backup and were never synced. Upload them to the account you just signed in to?':
    {
      one: '1 item on this device came back from a device backup and was never synced. Upload it to the account you just signed in to?',
    },
  '{count} items re-queued for the next sync.': { one: '1 item re-queued for the next sync.' },
  '{count} library items cannot be opened on this device': {
    one: '{count} library item cannot be opened on this device',
  },
  '{count} deleted songs are back: another device had changed them.': {},
  '{count} of 5 stars': { zero: 'Not rated', one: '1 of 5 stars' },
  '{count} sheets are not on this device and stayed behind.': {
    one: '1 sheet is not on this device and stayed behind.',
  },
  '{count} songs archived': { one: '1 song archived' },
  "{count} songs are in the trash and won't be printed — restore them to include them.": {
    one: "1 song is in the trash and won't be printed — restore it to include it.",
  },
  '{count} songs deleted': { one: '1 song deleted' },
  '{count} songs have unsaved changes. What would you like to do?': {
    one: '1 song has unsaved changes. What would you like to do?',
  },
  '{count} songs cannot be played here and were passed over.': {
    one: '1 song cannot be played here and was passed over.',
  },
  '{count} songs rated': { one: '1 song rated' },
  '{count} songs restored': { one: '1 song restored' },
  '{count} songs unarchived': { one: '1 song unarchived' },
  '{count} songs were changed elsewhere in the meantime. Those versions stay; yours are kept as new songs marked as conflict copies.':
    {},
  '{count} songs will be affected': { zero: 'No songs match', one: '1 song will be affected' },
  'Status of {count} songs changed': { one: 'Status of 1 song changed' },
  '“{name}” added to {count} songs': { one: '“{name}” added to 1 song' },
  '“{name}” removed from {count} songs': { one: '“{name}” removed from 1 song' },
  '{count} songs|incoming shares': { one: '1 song' },
  '{count} songs|layout': { one: '1 song' },
  "{count} temporary changes were reset to the server's state.": {
    one: "1 temporary change was reset to the server's state.",
  },
  'Delete {count} items on this device? This cannot be undone.': {
    one: 'Delete 1 item on this device? This cannot be undone.',
  },
  'Deleted {count} items on this device.': { one: 'Deleted 1 item on this device.' },
  '{deviceName} is on this Wi-Fi with {count} files for this device — copy them over?': {
    one: '{deviceName} is on this Wi-Fi with 1 file for this device — copy it over?',
  },
  '{failed} files failed.': { one: '1 file failed.' },
  'Import {count} files': { one: 'Import 1 file' },
  'Imported {count} chord fingerings successfully.': { one: 'Imported 1 chord fingering successfully.' },
  'Imported {count} songs.': { one: 'Imported 1 song.' },
  'Imported setlist "{name}" with {count} songs.': {
    zero: 'Imported setlist "{name}".',
    one: 'Imported setlist "{name}" with 1 song.',
  },
  'Include {count} deleted songs': { one: 'Include 1 deleted song' },
  'Include {count} deleted songs from the backup': { one: 'Include 1 deleted song from the backup' },
  'Instrument applied to {count} songs.|backup': { one: 'Instrument applied to 1 song.' },
  "It's been a while since your last sync — {count} changes are still only on this device. Sync to back them up.":
    {
      one: "It's been a while since your last sync — 1 change is still only on this device. Sync to back it up.",
    },
  'Layout “{name}” applied to {count} songs': { one: 'Layout “{name}” applied to 1 song' },
  'Please wait {count} more seconds before asking for another email.': {
    one: 'Please wait 1 more second before asking for another email.',
  },
  'Report sent — {count} attachments could not be uploaded.': {
    one: 'Report sent — 1 attachment could not be uploaded.',
  },
  '{seconds} seconds': { one: '1 second' },
  'Sent to {count} musicians.': { one: 'Sent to 1 musician.' },
  'Synced audio: {count} files ({size})': {
    zero: 'Synced audio: no files ({size})',
    one: 'Synced audio: 1 file ({size})',
  },
  'These {count} items exist on this device but not on the server. What should happen with them?': {
    one: "1 item on this device isn't on the server. What should happen with it?",
  },
  'Tag {count} songs': { one: 'Tag 1 song' },
  'Uploaded {count} items to the server.': { one: 'Uploaded 1 item to the server.' },
  '{upToDate} of {total} devices up to date': { one: '{upToDate} of {total} device up to date' },
  'Wi-Fi sync could not save {count} files on this device. Check that there is enough free space and that Versaloom is allowed to write to its documents folder.':
    {
      one: 'Wi-Fi sync could not save 1 file on this device. Check that there is enough free space and that Versaloom is allowed to write to its documents folder.',
    },
  'Wi-Fi sync lost the connection to the other device while copying {count} files. Keep both devices on the same Wi-Fi with Versaloom open on the other one, then try again.':
    {
      one: 'Wi-Fi sync lost the connection to the other device while copying 1 file. Keep both devices on the same Wi-Fi with Versaloom open on the other one, then try again.',
    },
  'Workflow status: {status}': {
    red: 'Workflow status: red',
    yellow: 'Workflow status: yellow',
    green: 'Workflow status: green',
    other: 'Workflow status: none',
  },
  'All your devices get the library of this one, with {count} songs.': {
    one: 'All your devices get the library of this one, with 1 song.',
  },
  'and {count} more': {},
  '{count} changes are on this device only. The next sync takes them back; new songs and changed texts stay here.':
    {
      one: '1 change is on this device only. The next sync takes it back; a new song or a changed text stays here.',
    },
  '{count} songs are as on your other devices again. Your versions are kept as new songs.': {},
  '{count} changes that this device has not sent yet are taken back.': {
    one: '1 change that this device has not sent yet is taken back.',
  },
  '{count} changes were made here while this device only received.': {
    one: '1 change was made here while this device only received.',
  },
  '{count} songs are missing here and will be gone from your other devices too:': {
    one: '1 song is missing here and will be gone from your other devices too:',
  },
  '{count} songs are only on this device and will be gone from it:': {
    one: '1 song is only on this device and will be gone from it:',
  },
  '{count} without a name': {},
  '{count} files were skipped: {reasons}': { one: '1 file was skipped: {reasons}' },
} as const
