/*
 * Turns each action on a connect code into one database call and passes its answer back to
 * answerActions. The caller is taken from what answerActions supplies, not read here from the
 * body, and so is the address behind a redeemed code.
 */
import { type Action, answerActions, code, count, optional, text } from '../_shared/answerActions.ts'
import type { Needs } from '../_shared/needs.ts'

/** Two musicians know each other, by a code that one gives the other. */
export const handle = (request: Request, needs: Needs): Promise<Response> =>
  answerActions(request, needs, { create, redeem, disconnect })

const create = ({ caller, body, needs }: Action): Promise<object> =>
  needs.call('create_connect_code', { p_caller: caller, p_ttl_hours: optional(count, body, 'ttl_hours') })

const redeem = ({ caller, address, body, needs }: Action): Promise<object> =>
  needs.call('redeem_connect_code', { p_caller: caller, p_address: address, p_code: code(body) })

const disconnect = ({ caller, body, needs }: Action): Promise<object> =>
  needs.call('disconnect', { p_caller: caller, p_user_id: text(body, 'user_id') })
