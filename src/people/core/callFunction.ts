/*
 * Asks a function of the server and turns failures into one type of error with a code to branch
 * on. Three cases are told apart: an answer with a code of its own, an answer without one, and no
 * answer at all.
 */
import type { SupabaseClient } from '@supabase/supabase-js'
import { type Fields, isObject, parseFields } from '../model/fields.ts'
import { SharingError } from '../model/sharingError.ts'

const patience = 20_000

/** Calls a function of the server. Whatever goes wrong is a `SharingError`. */
export async function callFunction(client: SupabaseClient, name: string, body: Fields): Promise<Fields> {
  const { data, error } = await client.functions.invoke(name, { body, timeout: patience })
  if (error) throw await sharingErrorOf(error)
  return isObject(data) ? data : {}
}

const notDeployed = /requested function was not found|code: not_found|"code":"not_found"/i

interface ClientError extends Error {
  /** What the server answered, or why it could not be asked. */
  readonly context?: { readonly name?: string; readonly status?: number; text?(): Promise<string> }
}

async function sharingErrorOf({ name, context }: ClientError): Promise<SharingError> {
  if (context?.text) {
    const text = await context.text().catch(() => '')
    const { error: code, message, user_id: userId } = parseFields(text)
    if (typeof code === 'string' && code)
      return new SharingError(code, textOr(message, code), textOr(userId, undefined))
    // A 404 alone may come from the function itself; only together with this wording does it mean
    // that there is none. A 503 without a code becomes `http_503`.
    const isMissing = context.status === 404 && notDeployed.test(text)
    return new SharingError(isMissing ? 'function_not_deployed' : `http_${context.status}`)
  }
  // An abort may show on the error or on its cause.
  return new SharingError([name, context?.name].includes('AbortError') ? 'timeout' : 'unreached')
}

const textOr = <Other>(value: unknown, other: Other) => (typeof value === 'string' ? value : other)
