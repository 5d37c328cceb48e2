-- What the server keeps for each account beside its library.

create table profiles (
  id text primary key,
  display_name text,
  -- Follows the sign-in: nobody can write another's address here.
  email text,
  public_key text,
  terms_version bigint,
  terms_accepted_at timestamptz,
  e2ee_key_fingerprint text,
  e2ee_wrapped_dk text,
  e2ee_wrapped_dk_pending text,
  e2ee_wrap_version bigint,
  e2ee_wrap_updated_at timestamptz
);
alter table profiles enable row level security;
create policy "the owner reads" on profiles for select to authenticated using (id = (select private.caller()));
create policy "the owner changes" on profiles for update to authenticated using (id = (select private.caller()));
grant select, update (
  display_name, public_key, terms_version, terms_accepted_at, e2ee_key_fingerprint, e2ee_wrapped_dk,
  e2ee_wrapped_dk_pending, e2ee_wrap_version, e2ee_wrap_updated_at
) on profiles to authenticated;

create function private.follow_account() returns trigger
language plpgsql security definer set search_path = '' as $$
begin
  insert into public.profiles (id, display_name, email)
  values (new.id, nullif(trim(new.raw_user_meta_data ->> 'display_name'), ''), new.email)
  on conflict (id) do update set email = excluded.email;
  return null;
end $$;
create trigger follow_account after insert or update of email on auth.users
  for each row execute function private.follow_account();

/* How others see an account: by its name, else by what stands before the "@". */
create function private.name_of(account text) returns text language sql stable set search_path = '' as $$
  select coalesce(nullif(trim(display_name), ''), split_part(email, '@', 1), '') from public.profiles where id = account
$$;

-- Rules hide rows, not columns: others learn these three, never the wrapped key beside them.
create view fellow_members with (security_barrier) as
select id, display_name, email from profiles
where id in (
  select user_id from band_account_memberships
  where status = 'active' and deleted_at is null and band_id in (select private.bands_of_caller())
);
grant select on fellow_members to authenticated;

create function band_member_public_key(member text) returns text
language sql stable security definer set search_path = '' as $$
  select public_key from public.profiles
  where id = member and exists (
    select from private.bands_of_caller() as band where member = any (private.members_of(band))
  )
$$;
grant execute on function band_member_public_key(text) to authenticated;

-- The secret key of an account's identity, closed with the key of its library.
create table user_identity_escrow (
  user_id text primary key default private.caller(),
  wrapped text not null,
  public_key text not null
);
create table user_devices (
  id uuid primary key default gen_random_uuid(),
  user_id text not null default private.caller(),
  device_id text not null,
  platform text,
  device_name text,
  app_version text,
  last_seen_at timestamptz default now(),
  updated_at timestamptz default now(),
  acknowledged_generation bigint,
  sync_direction text,
  e2ee_wrap_support bigint,
  unique (user_id, device_id)
);
do $$
declare
  own text;
begin
  foreach own in array '{user_identity_escrow, user_devices}'::text[] loop
    execute format('alter table %I enable row level security', own);
    execute format('create policy "the owner" on %I to authenticated
      using (user_id = (select private.caller())) with check (user_id = (select private.caller()))', own);
    execute format('grant select, insert, update, delete on %I to authenticated', own);
  end loop;
end $$;

-- Deletion. For 30 days an account can be taken back.

create table private.account_deletions (
  user_id text primary key,
  deleted_at timestamptz not null default now(),
  scheduled_for timestamptz not null default now() + interval '30 days',
  -- From a band's id to its next owner.
  transfers jsonb not null default '{}'
);

/* Who could own a band next, the likeliest first: those who run it, then by when they joined. */
create function private.heirs_of(band text) returns table (user_id text, place bigint)
language sql stable set search_path = '' as $$
  select membership.user_id,
    row_number() over (order by array_position('{admin,member,viewer}', membership.role), membership.created_at)
  from public.band_account_memberships as membership join public.bands on bands.id = band
  where membership.band_id = band and status = 'active' and membership.deleted_at is null
    and membership.user_id <> bands.owner_id
    -- An heir who is about to go is none.
    and not exists (select from private.account_deletions as going where going.user_id = membership.user_id)
$$;

create function bands_needing_transfer()
returns table (band_id text, band_name text, default_new_owner text, candidate_count bigint)
language sql stable security definer set search_path = '' as $$
  select band.id, band.name, min(heir.user_id) filter (where place = 1), count(*)
  from public.bands as band cross join private.heirs_of(band.id) as heir
  where band.owner_id = private.caller() and band.deleted_at is null
  group by band.id, band.name order by band.name
$$;

create function request_account_deletion(transfers jsonb default '{}') returns timestamptz
language plpgsql security definer set search_path = '' as $$
declare
  scheduled timestamptz;
begin
  if private.caller() is null then
    raise insufficient_privilege using message = 'Only an account can ask for its deletion';
  elsif exists (
    select from jsonb_each_text(coalesce(transfers, '{}')) as transfer (band, heir)
    where not exists (select from public.bands where id = band and owner_id = private.caller())
      or heir not in (select user_id from private.heirs_of(band))
  ) then
    raise insufficient_privilege using message = 'A band passes from its owner to one of its members';
  end if;
  insert into private.account_deletions (user_id, transfers)
  values (private.caller(), coalesce(request_account_deletion.transfers, '{}'))
  on conflict (user_id) do update set transfers = excluded.transfers
  returning scheduled_for into scheduled;
  return scheduled;
end $$;

create function account_deletion_status() returns table (deleted_at timestamptz, scheduled_for timestamptz)
language sql stable security definer set search_path = '' as $$
  select deleted_at, scheduled_for from private.account_deletions where user_id = private.caller()
$$;

create function restore_account() returns void language sql security definer set search_path = '' as $$
  delete from private.account_deletions where user_id = private.caller()
$$;

grant execute on function
  bands_needing_transfer(), request_account_deletion(jsonb), account_deletion_status(), restore_account()
to authenticated;

create function private.transfer_band(band text, heir text) returns void language plpgsql set search_path = '' as $$
declare
  former text := (select owner_id from public.bands where id = band);
begin
  update public.bands set owner_id = heir, updated_at = now() where id = band;
  perform private.set_member(band, heir, 'owner', null);
  -- What she made in the band stays there, and somebody must answer for it.
  update public.band_songs set owner_id = heir where band_id = band and owner_id = former;
  update public.setlists set owner_id = heir where band_id = band and owner_id = former;
end $$;

/*
 * Runs when the account's row goes, whoever deletes it: our schedule, or the maker at the platform's desk. Bands pass
 * to their new owners, who also answer for what she made there, and nothing names the account any more.
 */
create function private.forget_account() returns trigger
language plpgsql security definer set search_path = '' as $$
declare
  account text := old.id;
  chosen jsonb := (select transfers from private.account_deletions where user_id = account);
  band text;
  heir text;
  own text;
begin
  perform private.lock_shared_rows();
  for band in select id from public.bands where owner_id = account loop
    select user_id into heir from private.heirs_of(band)
    order by user_id is distinct from chosen ->> band, place limit 1;
    if heir is null then
      delete from public.setlists where band_id = band;
      delete from public.bands where id = band;
    else
      update public.bands set owner_id = heir, updated_at = now() where id = band;
      perform private.set_member(band, heir, 'owner', null);
    end if;
  end loop;
  update public.band_songs as copy set owner_id = band.owner_id from public.bands as band
  where band.id = copy.band_id and copy.owner_id = account;
  update public.setlists as setlist set owner_id = band.owner_id from public.bands as band
  where band.id = setlist.band_id and setlist.owner_id = account;

  delete from public.band_account_memberships where user_id = account;
  delete from public.band_members where user_id = account;
  delete from public.band_keys where user_id = account;
  delete from public.artists where user_id = account;
  delete from public.shares where account in (sender_id, recipient_id);
  delete from public.user_blocks where account in (blocker_id, blocked_id);
  delete from public.band_live_sessions where leader_user_id = account;
  delete from public.band_live_session_participants where user_id = account;
  delete from public.band_live_session_lead_requests where requester_user_id = account;
  delete from private.band_invites where created_by = account;
  delete from private.connect_codes where created_by = account;
  delete from private.code_tries where account_id = account;
  foreach own in array '{
    setlists, songs, genres, artists, tags, song_tags, song_sticky_notes, chord_fingerings, fingering_favorites,
    display_layouts, print_layouts, setlist_print_layouts, dmx_fixtures, dmx_scenes, dmx_chases, band_song_prefs,
    user_settings, sync_purges
  }'::text[] loop
    execute format('delete from public.%I where owner_id = $1', own) using account;
  end loop;
  foreach own in array '{
    user_identity_escrow, user_devices, user_library_sync_state
  }'::text[] loop
    execute format('delete from public.%I where user_id = $1', own) using account;
  end loop;
  delete from public.profiles where id = account;
  delete from private.account_deletions where user_id = account;

  foreach own in array '{
    band_account_memberships, band_members, band_keys, setlist_songs, setlist_sticky_notes
  }'::text[] loop
    execute format('update public.%I set owner_id = null where owner_id = $1', own) using account;
  end loop;
  update public.band_account_memberships set invited_by = null where invited_by = account;
  update public.band_keys set wrapped_by = null where wrapped_by = account;
  update public.support_reports set user_id = null where user_id = account;
  return null;
end $$;
create trigger forget_account after delete on auth.users for each row execute function private.forget_account();
