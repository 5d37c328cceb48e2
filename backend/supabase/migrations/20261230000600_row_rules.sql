-- Who may read and write which synced row. Nobody trusts the app: these rules alone stand between musicians.

-- Rows of one account.
do $$
declare
  own text;
begin
  foreach own in array '{
    genres, artists, tags, songs, song_tags, song_sticky_notes, chord_fingerings, fingering_favorites, display_layouts,
    print_layouts, setlist_print_layouts, dmx_fixtures, dmx_scenes, dmx_chases, band_song_prefs, user_settings
  }'::text[] loop
    execute format('alter table %I enable row level security', own);
    execute format('create policy "the owner" on %I to authenticated
      using (owner_id = (select private.caller())) with check (owner_id = (select private.caller()))', own);
    execute format('grant select, insert, update, delete on %I to authenticated', own);
  end loop;
end $$;

alter table sync_purges enable row level security;
create policy "the owner" on sync_purges for select to authenticated using (owner_id = (select private.caller()));
grant select on sync_purges to authenticated;

-- All accounts share one library of chords, and none can change what another relies on.
alter table chords enable row level security;
create policy "everybody signed in reads" on chords for select to authenticated using (true);
create policy "everybody signed in adds" on chords for insert to authenticated with check (owner_id is null);
grant select, insert on chords to authenticated;

/*
 * Row rules see the old row or the new one, never both. This refuses changes that only the two together show, when a
 * musician makes them: what the server does itself runs under another role.
 */
create function private.refuse_change(refused boolean, reason text) returns void language plpgsql as $$
begin
  if refused then
    raise insufficient_privilege using message = reason;
  end if;
end $$;
grant execute on function private.refuse_change(boolean, text) to authenticated;

create function private.changed_columns(before jsonb, after jsonb) returns text[] language sql immutable as $$
  select coalesce(array_agg(key), '{}') from jsonb_each(after)
  where value is distinct from before -> key
    and key <> all ('{sync_rev,sync_library_generation,field_updated_at,updated_at,sync_status,version}')
$$;
grant execute on function private.changed_columns(jsonb, jsonb) to authenticated;

alter table bands enable row level security;
create policy "members read" on bands for select to authenticated
  using (id = any (array(select private.bands_of_caller())) or owner_id = (select private.caller()));
create policy "everybody signed in makes own ones" on bands for insert to authenticated
  with check (owner_id = (select private.caller()));
create policy "managers change" on bands for update to authenticated
  using (id = any (array(select private.bands_managed_by_caller())));
create policy "the owner deletes" on bands for delete to authenticated using (owner_id = (select private.caller()));
grant select, insert, update, delete on bands to authenticated;

create function private.guard_band() returns trigger language plpgsql as $$
declare
  changed text[] := private.changed_columns(to_jsonb(old), to_jsonb(new));
begin
  if current_user = 'authenticated' then
    perform private.refuse_change(
      changed && '{owner_id}' or (changed && '{deleted_at,archived_at}' and old.owner_id <> private.caller()),
      'Only the owner of a band archives, deletes or restores it'
    );
  end if;
  return new;
end $$;
create trigger guard before update on bands for each row execute function private.guard_band();

alter table band_account_memberships enable row level security;
create policy "members read, everybody her own" on band_account_memberships for select to authenticated
  using (band_id = any (array(select private.bands_of_caller())) or user_id = (select private.caller()));
create policy "everybody but the owner leaves" on band_account_memberships for update to authenticated
  using (user_id = (select private.caller()) and role <> 'owner' and status = 'active')
  with check (user_id = (select private.caller()) and status = 'removed');
grant select, update (status, deleted_at, updated_at, sync_status) on band_account_memberships to authenticated;

alter table band_members enable row level security;
create policy "members read" on band_members for select to authenticated
  using (band_id = any (array(select private.bands_of_caller())));
create policy "managers add" on band_members for insert to authenticated
  with check (band_id = any (array(select private.bands_managed_by_caller())));
create policy "managers change, everybody her own" on band_members for update to authenticated
  using (band_id = any (array(select private.bands_managed_by_caller())) or user_id = (select private.caller()));
create policy "managers delete" on band_members for delete to authenticated
  using (band_id = any (array(select private.bands_managed_by_caller())));
grant select, insert, update, delete on band_members to authenticated;

create function private.guard_band_member() returns trigger language plpgsql as $$
declare
  changed text[] := private.changed_columns(to_jsonb(old), to_jsonb(new));
begin
  if current_user = 'authenticated' then
    perform private.refuse_change(
      changed && '{band_id}'
        or (not changed <@ '{id,name,deleted_at}' and old.band_id not in (select private.bands_managed_by_caller())),
      'Members change their name in the band and leave it, no more'
    );
  end if;
  return new;
end $$;
create trigger guard before update on band_members for each row execute function private.guard_band_member();

alter table band_keys enable row level security;
create policy "members read" on band_keys for select to authenticated
  using (band_id = any (array(select private.bands_of_caller())));
create policy "members seal for members" on band_keys for insert to authenticated
  with check (
    wrapped_by = (select private.caller())
    and band_id = any (array(select private.bands_of_caller())) and user_id = any (private.members_of(band_id))
  );
create policy "the recipient and the band's owner change" on band_keys for update to authenticated
  using (
    band_id = any (array(select private.bands_of_caller())) and (
      user_id = (select private.caller())
      or exists (select from bands where id = band_id and owner_id = (select private.caller()))
    )
  );
grant select, insert, update on band_keys to authenticated;

create function private.guard_band_key() returns trigger language plpgsql as $$
declare
  changed text[] := private.changed_columns(to_jsonb(old), to_jsonb(new));
begin
  if current_user = 'authenticated' then
    perform private.refuse_change(
      changed && '{band_id,user_id}'
        or (changed && '{wrapped_key,wrapped_by}' and new.wrapped_by is distinct from private.caller())
        or (changed && '{wrapped_key,deleted_at}' and new.deleted_at is null
          and new.user_id <> all (private.members_of(new.band_id))),
      'A key of a band names who sealed it, and is for members only'
    );
  end if;
  return new;
end $$;
create trigger guard before update on band_keys for each row execute function private.guard_band_key();

alter table band_songs enable row level security;
create policy "members read" on band_songs for select to authenticated
  using (band_id = any (array(select private.bands_of_caller())));
create policy "all but viewers publish" on band_songs for insert to authenticated
  with check (
    owner_id = (select private.caller()) and band_id = any (array(select private.bands_written_by_caller()))
  );
create policy "managers change, others what they published" on band_songs for update to authenticated
  using (
    band_id = any (array(select private.bands_managed_by_caller()))
    or (owner_id = (select private.caller()) and band_id = any (array(select private.bands_written_by_caller())))
  );
create policy "managers delete, others what they published" on band_songs for delete to authenticated
  using (
    band_id = any (array(select private.bands_managed_by_caller()))
    or (owner_id = (select private.caller()) and band_id = any (array(select private.bands_written_by_caller())))
  );
grant select, insert, update, delete on band_songs to authenticated;

create function private.guard_band_song() returns trigger language plpgsql as $$
begin
  if current_user = 'authenticated' then
    perform private.refuse_change(
      private.changed_columns(to_jsonb(old), to_jsonb(new)) && '{band_id,song_id,owner_id}',
      'The copy of a song stays with its band and its publisher'
    );
  end if;
  return new;
end $$;
create trigger guard before update on band_songs for each row execute function private.guard_band_song();

-- A setlist in a band is the band's, whoever made it.
alter table setlists enable row level security;
create policy "the owner reads, or the band" on setlists for select to authenticated
  using (
    (band_id is null and owner_id = (select private.caller()))
    or band_id = any (array(select private.bands_of_caller()))
    -- PostgreSQL asks whether she sees the changed row, too: somebody else's setlist that she takes out of the band.
    or id = current_setting('versaloom.taken_out_setlist', true)
  );
create policy "everybody makes own ones, managers those of a band" on setlists for insert to authenticated
  with check (
    owner_id = (select private.caller())
    and (band_id is null or band_id = any (array(select private.bands_managed_by_caller())))
  );
create policy "the owner changes, or managers" on setlists for update to authenticated
  using (
    (band_id is null and owner_id = (select private.caller()))
    or band_id = any (array(select private.bands_managed_by_caller()))
  )
  with check (band_id is null or band_id = any (array(select private.bands_managed_by_caller())));
create policy "the owner deletes, or managers" on setlists for delete to authenticated
  using (
    (band_id is null and owner_id = (select private.caller()))
    or band_id = any (array(select private.bands_managed_by_caller()))
  );
grant select, insert, update, delete on setlists to authenticated;

create function private.guard_setlist() returns trigger language plpgsql as $$
begin
  if current_user = 'authenticated' then
    perform private.refuse_change(
      private.changed_columns(to_jsonb(old), to_jsonb(new)) && '{owner_id}', 'A setlist stays with who made it'
    );
    if new.band_id is null and old.band_id is not null then
      perform set_config('versaloom.taken_out_setlist', new.id, true);
    end if;
  end if;
  return new;
end $$;
create trigger guard before update on setlists for each row execute function private.guard_setlist();

-- Entries and notes belong to their setlist.
create function private.setlists_written_by_caller() returns setof text
language sql stable security definer set search_path = '' as $$
  select id from public.setlists
  where (band_id is null and owner_id = private.caller())
    or band_id = any (array(select private.bands_managed_by_caller()))
$$;
grant execute on function private.setlists_written_by_caller() to authenticated;

do $$
declare
  part text;
begin
  foreach part in array '{setlist_songs, setlist_sticky_notes}'::text[] loop
    execute format('alter table %I enable row level security', part);
    execute format('create policy "who reads the setlist" on %I for select to authenticated
      using (setlist_id = any (array(select id from setlists)))', part);
    execute format('create policy "who writes the setlist adds" on %I for insert to authenticated
      with check (setlist_id = any (array(select private.setlists_written_by_caller())))', part);
    execute format('create policy "who writes the setlist changes" on %I for update to authenticated
      using (setlist_id = any (array(select private.setlists_written_by_caller())))', part);
    execute format('create policy "who writes the setlist deletes" on %I for delete to authenticated
      using (setlist_id = any (array(select private.setlists_written_by_caller())))', part);
    execute format('grant select, insert, update, delete on %I to authenticated', part);
  end loop;
end $$;
