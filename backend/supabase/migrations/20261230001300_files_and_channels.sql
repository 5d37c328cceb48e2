-- Stored files, and what is told at once to whoever listens.

insert into storage.buckets (id, name, public, file_size_limit) values
  -- 25 MiB, with the 28 bytes that encryption adds.
  ('song-attachments', 'song-attachments', false, 26214428),
  ('support-attachments', 'support-attachments', false, 26214400),
  ('shares', 'shares', false, 26214400);

create policy "song attachments: the owner" on storage.objects to authenticated
  using (bucket_id = 'song-attachments' and (storage.foldername(name))[1] = (select private.caller()))
  with check (bucket_id = 'song-attachments' and (storage.foldername(name))[1] = (select private.caller()));

-- Nobody reads or overwrites them, not even who sent them.
create policy "support attachments: everybody sends" on storage.objects for insert to anon, authenticated
  with check (
    bucket_id = 'support-attachments' and (storage.foldername(name))[1] = coalesce((select private.caller()), 'anon')
  );

/*
 * Every subscriber hears of every deletion, past the row rules, with the key alone: all these have a random one.
 * Without the full old row, filters would miss deletions.
 */
do $$
declare
  listened text;
begin
  foreach listened in array '{
    band_account_memberships, band_members, band_keys, user_devices, shares, band_live_sessions,
    band_live_session_participants, band_live_session_lead_requests
  }'::text[] loop
    execute format('alter table %I replica identity full', listened);
    execute format('alter publication supabase_realtime add table %I', listened);
  end loop;
end $$;

-- What the leader's screen shows goes over a channel of its own, to members only. The server names no sender.
create policy "members hear" on realtime.messages for select to authenticated
  using (extension = 'broadcast' and (select realtime.topic()) in (
    select 'band_live_ui:' || id from public.band_live_sessions
    where band_id = any (array(select private.bands_of_caller()))
  ));
create policy "members speak" on realtime.messages for insert to authenticated
  with check (extension = 'broadcast' and (select realtime.topic()) in (
    select 'band_live_ui:' || id from public.band_live_sessions
    where band_id = any (array(select private.bands_of_caller()))
  ));
