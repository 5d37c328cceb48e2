-- Every write of a synced row gets the next number, and every deletion leaves a marker.

-- A deleted row is gone, so devices hear of it from here. Markers never expire: a device can be away for years.
create table sync_purges (
  owner_id text not null,
  table_name text not null,
  record_id text not null,
  sync_rev bigint not null,
  primary key (record_id, table_name, owner_id)
);
create index on sync_purges (owner_id, sync_rev);

/* The accounts that can read what belongs to a band, or to a setlist. */
create function private.readers_in(kind text, parent text) returns text[]
language sql stable security definer set search_path = '' as $$
  select case kind
    -- Once the band or the setlist is gone, its own marker says it all.
    when 'band' then (select private.members_of(id) from public.bands where id = parent)
    when 'setlist' then (
      select case when band_id is null then array[owner_id] else private.members_of(band_id) end
      from public.setlists where id = parent
    )
  end
$$;

create function private.lock_statement() returns trigger
language plpgsql security definer set search_path = '' as $$
begin
  -- An account can get markers from all its bands, so each deletion waits for them.
  if tg_argv[0] = 'own' and tg_op <> 'DELETE' then
    perform private.lock_rows_of(private.caller());
  else
    perform private.lock_shared_rows();
  end if;
  return null;
end $$;

create function private.stamp_row() returns trigger
language plpgsql security definer set search_path = '' as $$
declare
  changed_at timestamptz := nullif(current_setting('versaloom.changed_at', true), '');
  before jsonb;
begin
  new.sync_rev := nextval('private.sync_revisions');
  if changed_at is null and (tg_op = 'INSERT' or new.updated_at <> old.updated_at) then
    changed_at := new.updated_at;
  end if;
  -- No clock is ahead of this one, or its changes would win for hours.
  changed_at := least(changed_at, clock_timestamp());
  if tg_op = 'INSERT' then
    new.field_updated_at := jsonb_build_object('*', changed_at);
    return new;
  end if;
  -- Devices know a row by its id, also when another device sends the same thing under one of its own.
  new.id := old.id;
  before := to_jsonb(old);
  new.field_updated_at := old.field_updated_at || coalesce((
    select jsonb_object_agg(key, changed_at) from jsonb_each(to_jsonb(new))
    where value is distinct from before -> key
      and key <> all ('{sync_rev,sync_library_generation,field_updated_at,updated_at,sync_status,version}')
  ), '{}');
  return new;
end $$;

create function private.mark_purge() returns trigger
language plpgsql security definer set search_path = '' as $$
begin
  insert into public.sync_purges (owner_id, table_name, record_id, sync_rev)
  select reader, tg_table_name, old.id, nextval('private.sync_revisions')
  from unnest(
    case when tg_argv[0] = 'account' then array[old.owner_id]
    else private.readers_in(tg_argv[0], to_jsonb(old) ->> tg_argv[1]) end
  ) as reader
  where reader is not null
  on conflict (owner_id, table_name, record_id) do update set sync_rev = excluded.sync_rev;
  return old;
end $$;

/* A row that came back must not go again on a device that reads the old marker only now. */
create function private.forget_purge() returns trigger
language plpgsql security definer set search_path = '' as $$
begin
  -- Nearly every row is new, and who can read it takes a while to find out.
  if exists (select from public.sync_purges where record_id = new.id and table_name = tg_table_name) then
    delete from public.sync_purges
    where record_id = new.id and table_name = tg_table_name and owner_id = any (
      case when tg_argv[0] = 'account' then array[new.owner_id]
      else private.readers_in(tg_argv[0], to_jsonb(new) ->> tg_argv[1]) end
    );
  end if;
  return null;
end $$;

create table private.synced_tables (
  name text primary key,
  writers text not null check (writers in ('own', 'shared'))
);

/*
 * Makes a table a synced one. `writers` is "own" where each account writes its rows alone, else "shared". Its rows are
 * read by their account, or by those who read the band or setlist that the column `parent` names.
 */
create procedure private.keep_in_sync(
  synced regclass, writers text, kind text default 'account', parent text default ''
) language plpgsql as $$
declare
  -- A pull asks for what is newer in one account, band or setlist after the other.
  reader text := case when kind = 'account' or parent = 'id' then 'owner_id' else parent end;
begin
  insert into private.synced_tables select relname, writers from pg_class where oid = synced;
  execute format('create index on %s (%I, sync_rev)', synced, reader);
  execute format('create trigger lock_statement before insert or update or delete on %s
    for each statement execute function private.lock_statement(%L)', synced, writers);
  execute format('create trigger stamp_row before insert or update on %s
    for each row execute function private.stamp_row()', synced);
  execute format('create trigger mark_purge before delete on %s
    for each row execute function private.mark_purge(%L, %L)', synced, kind, parent);
  execute format('create trigger forget_purge after insert on %s
    for each row execute function private.forget_purge(%L, %L)', synced, kind, parent);
end $$;

call private.keep_in_sync('genres', 'own');
call private.keep_in_sync('tags', 'own');
call private.keep_in_sync('songs', 'own');
call private.keep_in_sync('song_tags', 'own');
call private.keep_in_sync('song_sticky_notes', 'own');
call private.keep_in_sync('chord_fingerings', 'own');
call private.keep_in_sync('fingering_favorites', 'own');
call private.keep_in_sync('display_layouts', 'own');
call private.keep_in_sync('print_layouts', 'own');
call private.keep_in_sync('setlist_print_layouts', 'own');
call private.keep_in_sync('dmx_fixtures', 'own');
call private.keep_in_sync('dmx_scenes', 'own');
call private.keep_in_sync('dmx_chases', 'own');
call private.keep_in_sync('band_song_prefs', 'own');
call private.keep_in_sync('user_settings', 'own');
-- Two musicians who connect get a row each, at once.
call private.keep_in_sync('artists', 'shared');
call private.keep_in_sync('chords', 'shared');
call private.keep_in_sync('bands', 'shared', 'band', 'id');
call private.keep_in_sync('band_account_memberships', 'shared', 'band', 'band_id');
call private.keep_in_sync('band_members', 'shared', 'band', 'band_id');
call private.keep_in_sync('band_keys', 'shared', 'band', 'band_id');
call private.keep_in_sync('band_songs', 'shared', 'band', 'band_id');
call private.keep_in_sync('setlists', 'shared', 'setlist', 'id');
call private.keep_in_sync('setlist_songs', 'shared', 'setlist', 'setlist_id');
call private.keep_in_sync('setlist_sticky_notes', 'shared', 'setlist', 'setlist_id');

create index on band_account_memberships (user_id);
create index on band_songs (song_id);
create index on band_song_prefs (band_id);
create index on setlists (band_id, sync_rev);
create index on setlist_songs (song_id);
create index on song_tags (song_id);
create index on song_tags (tag_id);
create index on song_sticky_notes (song_id);
create index on chord_fingerings (chord_id);
create index on band_members (artist_id);
