/*
 * Supplies the Indonesian wording for general interface text as one plain object, with the English
 * text as key and the translation as value. The type import is erased at runtime, so the module
 * only evaluates the literal.
 */
import type { Translations } from '../../messages.ts'

/**
 * A suffix after a bar, as in 'Delete|general', belongs to the key and names a context; the value
 * 'Hapus' leaves it out. Property keys match character by character, so even the single-character
 * ellipsis in 'Reconnecting…' must stay as it is. `satisfies` checks the literal against
 * Translations at compile time yet keeps its own inferred type.
 */
export default {
  Apply: 'Terapkan',
  Assign: 'Pilih',
  Cancel: 'Batal',
  Close: 'Tutup',
  Continue: 'Lanjut',
  Copied: 'Disalin',
  Custom: 'Khusus',
  Customised: 'Disesuaikan',
  'Decide later': 'Putuskan nanti',
  'Default (100%)': 'Bawaan (100%)',
  'Delete|general': 'Hapus',
  'Dismiss|general': 'Tutup',
  'General|heading': 'Umum',
  Layouts: 'Tata letak',
  'Loading chord library…': 'Memuat pustaka akor…',
  Name: 'Nama',
  'None|general': 'Tidak ada',
  Notifications: 'Pemberitahuan',
  'Pin to sidebar': 'Pasang di bilah sisi',
  'Reconnecting…': 'Menyambung lagi…',
  'Reset|general': 'Atur ulang',
  Save: 'Simpan',
  Show: 'Tampilkan',
  Skip: 'Lewati',
  'Something went wrong. Please try again.': 'Ada yang salah. Coba lagi.',
  'System default|general': 'Bawaan sistem',
  'This window can no longer reach Versaloom. Open Versaloom again to go on.':
    'Jendela ini tidak bisa menjangkau Versaloom lagi. Buka Versaloom lagi untuk melanjutkan.',
  '(unnamed)': '(tanpa nama)',
  'Unpin sidebar': 'Lepas dari bilah sisi',
  Versaloom: 'Versaloom',
  'Versaloom did not end properly last time. Checking your songs…':
    'Terakhir kali Versaloom tidak ditutup dengan benar. Memeriksa lagumu…',
  'Versaloom was interrupted. Please check whether this was done, and try again if not.':
    'Versaloom terhenti di tengah jalan. Cek apakah ini sudah jadi, dan coba lagi kalau belum.',
  'Versaloom was closed. This window goes on when you open it again.':
    'Versaloom sudah ditutup. Jendela ini lanjut lagi setelah kamu membukanya.',
  'Your library is in use by another program, so nothing was changed. Please try again in a moment.':
    'Pustakamu sedang dipakai program lain, jadi tidak ada yang berubah. Coba lagi sebentar lagi.',
} satisfies Translations
