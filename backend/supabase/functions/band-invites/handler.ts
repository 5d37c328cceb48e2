/*
 * Turns each action named in a request body into a call of one SQL function, with the caller taken
 * from the token and not from the body. The handlers only check the shape of the fields; whether
 * the caller may do it is left to SQL. Their names are the action names that clients send, so
 * renaming one changes the interface.
 */
import { type Action, answerActions, code, count, optional, text } from '../_shared/answerActions.ts'
import type { Needs } from '../_shared/needs.ts'

/** Who belongs to a band, and in which role. */
export const handle = (request: Request, needs: Needs): Promise<Response> =>
  answerActions(request, needs, { create, redeem, change_role, add_member, remove_member })

const create = ({ caller, body, needs }: Action): Promise<object> =>
  needs.call('create_band_invite', {
    p_caller: caller,
    p_band_id: text(body, 'band_id'),
    p_role: text(body, 'role'),
    p_ttl_hours: optional(count, body, 'ttl_hours'),
  })

/**
 * The code is normalised first: "ab-12 c" becomes "AB12C". The address goes along so that attempts
 * can be limited.
 */
const redeem = ({ caller, address, body, needs }: Action): Promise<object> =>
  needs.call('redeem_band_invite', { p_caller: caller, p_address: address, p_code: code(body) })

const change_role = ({ caller, body, needs }: Action): Promise<object> =>
  needs.call('change_band_role', {
    p_caller: caller,
    p_membership_id: text(body, 'membership_id'),
    p_role: text(body, 'role'),
  })

/**
 * Fields left out arrive as undefined and are dropped from the call's JSON.
 */
const add_member = ({ caller, body, needs }: Action): Promise<object> =>
  needs.call('add_band_member', {
    p_caller: caller,
    p_band_id: text(body, 'band_id'),
    p_target_user_id: text(body, 'target_user_id'),
    p_role: text(body, 'role'),
    p_member_name: optional(text, body, 'member_name'),
    p_member_role: optional(text, body, 'member_role'),
    p_artist_id: optional(text, body, 'artist_id'),
  })

const remove_member = ({ caller, body, needs }: Action): Promise<object> =>
  needs.call('remove_band_member', { p_caller: caller, p_membership_id: text(body, 'membership_id') })
