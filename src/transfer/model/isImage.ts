/** PNG, JPEG, GIF, BMP, WebP and AVIF: whatever its name says, a window can show one of these. */
const beginnings = /^(?:\x89PNG|\xff\xd8\xff|GIF8|BM|RIFF.{4}WEBP|.{4}ftypavi[fs])/s

export const isImage = (bytes: Uint8Array): boolean =>
  beginnings.test(String.fromCharCode(...bytes.subarray(0, 12)))
