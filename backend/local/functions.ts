import { createClient } from '@supabase/supabase-js'
import { createNeeds, type Needs } from '../supabase/functions/_shared/needs.ts'
import { newSecret } from './keys.ts'

type Handler = (request: Request, needs: Needs) => Promise<Response>

/** By hand, because nothing else that lies in that folder may be called from outside. */
const handlers: Record<string, () => Promise<{ handle: Handler }>> = {
  'band-invites': () => import('../supabase/functions/band-invites/handler.ts'),
  'direct-connect': () => import('../supabase/functions/direct-connect/handler.ts'),
  'share-transfer': () => import('../supabase/functions/share-transfer/handler.ts'),
  housekeeping: () => import('../supabase/functions/housekeeping/handler.ts'),
}

/** The functions that are deployed to the hosted server, with this one behind them. */
export function createFunctions({ url, serviceKey }: { url: string; serviceKey: string }) {
  const auth = { persistSession: false, autoRefreshToken: false }
  const needs = createNeeds(createClient(url, serviceKey, { auth }), newSecret())
  return {
    handle: async (request: Request, path: string): Promise<Response> => {
      const load = Object.hasOwn(handlers, path) ? handlers[path] : undefined
      if (!load)
        return Response.json(
          { code: 'NOT_FOUND', message: 'Requested function was not found' },
          { status: 404 },
        )
      return await (await load()).handle(request, needs)
    },

    /** What a schedule does on the hosted server. */
    keepHouse: async (): Promise<void> => {
      const headers = { authorization: `Bearer ${needs.housekeepingKey}` }
      const { handle } = await handlers.housekeeping!()
      const answer = await handle(new Request(url, { method: 'POST', headers }), needs)
      if (!answer.ok) throw new Error(`The housekeeping failed: ${await answer.text()}`)
    },
  }
}
