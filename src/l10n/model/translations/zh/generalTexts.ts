/*
 * Simplified Chinese wording for common buttons, headings and app-wide notices, keyed by the
 * English text. The values are plain strings with neither placeholders nor variants, so a text can
 * be shown exactly as stored. The type import is erased when compiled and leaves no runtime
 * dependency.
 */
import type { Translations } from '../../messages.ts'

/**
 * A bar in a key separates the English text from a context word, which must not appear in the
 * value: 'Delete|general' yields just 删除. The context lets the same English word be translated
 * differently elsewhere. 通用 under 'General|heading' is also quoted in the help texts' menu paths,
 * so rename both together.
 */
export default {
  Apply: '应用',
  Assign: '指定',
  Cancel: '取消',
  Close: '关闭',
  Continue: '继续',
  Copied: '已复制',
  Custom: '自定义',
  Customised: '已单独设置',
  'Decide later': '以后再定',
  'Default (100%)': '默认（100%）',
  'Delete|general': '删除',
  'Dismiss|general': '关闭',
  'General|heading': '通用',
  Layouts: '布局',
  'Loading chord library…': '正在载入和弦库…',
  Name: '名称',
  'None|general': '无',
  Notifications: '通知',
  'Pin to sidebar': '固定到侧边栏',
  'Reconnecting…': '正在重新连接…',
  'Reset|general': '重置',
  Save: '保存',
  Show: '查看',
  Skip: '跳过',
  'Something went wrong. Please try again.': '出了点问题。请重试。',
  'System default|general': '系统默认',
  'This window can no longer reach Versaloom. Open Versaloom again to go on.':
    '此窗口无法再连接 Versaloom。请重新打开 Versaloom 继续。',
  '(unnamed)': '（未命名）',
  'Unpin sidebar': '取消固定',
  Versaloom: 'Versaloom',
  'Versaloom did not end properly last time. Checking your songs…':
    'Versaloom 上次没有正常结束。正在检查你的歌曲…',
  'Versaloom was interrupted. Please check whether this was done, and try again if not.':
    'Versaloom 被中断。请检查这一步是否已完成，没有的话请重试。',
  'Versaloom was closed. This window goes on when you open it again.':
    'Versaloom 已关闭。重新打开后，此窗口会继续。',
  'Your library is in use by another program, so nothing was changed. Please try again in a moment.':
    '曲库正被其他程序使用，因此没有任何更改。请稍后再试。',
} satisfies Translations
