import { createClient } from '@supabase/supabase-js'
import { createNeeds } from './needs.ts'

/** The platform gives each function these settings; the last one is ours. */
export const hostedNeeds = () =>
  createNeeds(
    createClient(Deno.env.get('SUPABASE_URL')!, Deno.env.get('SUPABASE_SERVICE_ROLE_KEY')!, {
      auth: { persistSession: false, autoRefreshToken: false },
    }),
    Deno.env.get('HOUSEKEEPING_KEY') ?? '',
  )
