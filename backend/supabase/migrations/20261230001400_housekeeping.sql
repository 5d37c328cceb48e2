-- What nobody calls: the function `housekeeping` runs these every hour.

/* Files that nothing needs any more. The storage API removes them: SQL would leave them behind. */
create function files_to_remove() returns table (bucket text, path text)
language sql stable security definer set search_path = '' as $$
  select bucket_id, name from storage.objects where bucket_id = 'shares' and not exists (
    select from public.shares
    where id::text = split_part(name, '/', 1) and state = 'waiting' and expires_at > now()
  )
  union all
  select bucket_id, name from storage.objects
  where bucket_id in ('song-attachments', 'support-attachments') and split_part(name, '/', 1) in (
    select user_id from private.account_deletions where scheduled_for < now()
  )
  limit 1000
$$;

create function remove_expired() returns void language plpgsql security definer set search_path = '' as $$
begin
  delete from private.band_invites where expires_at < now() - interval '30 days';
  delete from private.connect_codes where expires_at < now() - interval '30 days';
  delete from private.code_tries where tried_at < now() - interval '1 day';
  -- Reports can show a share as long as it would have waited.
  delete from public.shares where expires_at < now();
  delete from public.band_live_sessions where updated_at < now() - interval '7 days';
  -- Rows follow: see `private.forget_account`. Files go first, while their owner is known.
  delete from auth.users using private.account_deletions as due
  where id::text = due.user_id and scheduled_for < now() and not exists (
    select from storage.objects
    where bucket_id in ('song-attachments', 'support-attachments') and split_part(name, '/', 1) = due.user_id
  );
end $$;

-- The functions that only the server's own handlers call.
grant execute on function
  create_band_invite(text, text, text, int), redeem_band_invite(text, text, text), change_band_role(text, text, text),
  add_band_member(text, text, text, text, text, text, text), remove_band_member(text, text),
  create_connect_code(text, int), redeem_connect_code(text, text, text), disconnect(text, text),
  send_shares(text, text[], text, jsonb, jsonb), list_incoming_shares(text), accept_share(text, uuid),
  settle_share(text, uuid, text), files_to_remove(), remove_expired()
to service_role;

-- The platform has a clock and can call the function; elsewhere whoever runs the server does both. Address and key come
-- from its vault: see the README.
do $$
begin
  if (select count(*) from pg_available_extensions where name in ('pg_cron', 'pg_net')) = 2 then
    create extension if not exists pg_cron;
    create extension if not exists pg_net;
    perform cron.schedule('housekeeping', '17 * * * *', $job$
      select net.http_post(
        url := (
          select decrypted_secret from vault.decrypted_secrets where name = 'project_url'
        ) || '/functions/v1/housekeeping',
        headers := jsonb_build_object('Authorization', 'Bearer ' || (
          select decrypted_secret from vault.decrypted_secrets where name = 'housekeeping_key'
        ))
      )
    $job$);
  end if;
end $$;
