import { openLibmpv } from './libmpv.ts'

/** Recordings only: a list of files would lead to other files, and to addresses. */
const fileFormats = 'aac,aiff,flac,matroska,webm,mov,mp4,m4a,3gp,3g2,mj2,mp3,ogg,wav,w64'

/** libmpv as the app uses it: it plays the file that it is given and nothing else. */
export function openRecordings(options: Readonly<Record<string, string>>) {
  const mpv = openLibmpv(
    {
      config: 'no',
      terminal: 'no',
      'load-scripts': 'no',
      ytdl: 'no',
      video: 'no',
      vo: 'null',
      sid: 'no',
      demuxer: 'lavf',
      'access-references': 'no',
      ...options,
    },
    'warn',
  )
  mpv.command('change-list', 'demuxer-lavf-o', 'append', `format_whitelist=${fileFormats}`)
  return mpv
}
