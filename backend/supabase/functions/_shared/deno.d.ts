/** As much of the platform's runtime as the functions use. */
declare namespace Deno {
  function serve(handler: (request: Request) => Promise<Response>): unknown
  const env: { get(name: string): string | undefined }
}
