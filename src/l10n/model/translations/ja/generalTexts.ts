/*
 * Maps English interface wording to Japanese for buttons, states and notices shared across the
 * app. The default export is a plain constant object, and the type import serves the compile-time
 * check at its end.
 */
import type { Translations } from '../../messages.ts'

/**
 * The part of a key after "|" names a context and has no place in the Japanese: 'Reset|general'
 * gives just リセット. Keys are exact strings, so even the "…" in 'Reconnecting…' belongs to the key.
 */
export default {
  Apply: '適用',
  Assign: '割り当て',
  Cancel: 'キャンセル',
  Close: '閉じる',
  Continue: '続ける',
  Copied: 'コピーしました',
  Custom: '自作',
  Customised: '個別設定あり',
  'Decide later': 'あとで決める',
  'Default (100%)': '標準（100%）',
  'Delete|general': '削除',
  'Dismiss|general': '閉じる',
  'General|heading': '一般',
  Layouts: 'レイアウト',
  'Loading chord library…': 'コードライブラリを読み込み中…',
  Name: '名前',
  'None|general': 'なし',
  Notifications: 'お知らせ',
  'Pin to sidebar': 'サイドバーに固定',
  'Reconnecting…': '再接続中…',
  'Reset|general': 'リセット',
  Save: '保存',
  Show: '表示',
  Skip: 'スキップ',
  'Something went wrong. Please try again.': '問題が発生しました。もう一度お試しください。',
  'System default|general': 'システムの既定',
  'This window can no longer reach Versaloom. Open Versaloom again to go on.':
    'この画面はVersaloomにつながりません。Versaloomをもう一度開いてください。',
  '(unnamed)': '（名前なし）',
  'Unpin sidebar': 'サイドバーの固定を解除',
  Versaloom: 'Versaloom',
  'Versaloom did not end properly last time. Checking your songs…':
    '前回、Versaloomは正しく終了しませんでした。曲を確認しています…',
  'Versaloom was interrupted. Please check whether this was done, and try again if not.':
    'Versaloomが中断されました。この操作が済んでいるか確認し、済んでいなければもう一度お試しください。',
  'Versaloom was closed. This window goes on when you open it again.':
    'Versaloomは終了しました。もう一度開くと、この画面の続きから使えます。',
  'Your library is in use by another program, so nothing was changed. Please try again in a moment.':
    'ライブラリは別のプログラムが使用中のため、何も変更しませんでした。しばらくしてからもう一度お試しください。',
} satisfies Translations
