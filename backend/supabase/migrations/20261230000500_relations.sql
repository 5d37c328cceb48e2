-- What happens to other rows when a song, a setlist or its band changes.

/* An entry's song is one of the songs, or the copy that a band keeps when the song itself is gone. */
create function private.find_song_of_entry() returns trigger
language plpgsql security definer set search_path = '' as $$
begin
  if not exists (select from public.songs where id = new.song_id)
    and not exists (select from public.band_songs where song_id = new.song_id) then
    raise foreign_key_violation using
      message = 'insert or update on table "setlist_songs" violates foreign key constraint '
        || '"setlist_songs_song_id_fkey"',
      detail = format('Key (song_id)=(%s) is not present in table "songs".', new.song_id),
      constraint = 'setlist_songs_song_id_fkey', table = 'setlist_songs', schema = 'public';
  end if;
  return new;
end $$;
create trigger find_song before insert or update of song_id on setlist_songs
  for each row execute function private.find_song_of_entry();

create function private.purge_with_song() returns trigger
language plpgsql security definer set search_path = '' as $$
begin
  delete from public.song_sticky_notes where song_id = old.id and owner_id = old.owner_id;
  delete from public.setlist_songs as entry using public.setlists as setlist
  where entry.song_id = old.id and setlist.id = entry.setlist_id and (
    (setlist.band_id is null and setlist.owner_id = old.owner_id)
    or not exists (select from public.band_songs where song_id = old.id and deleted_at is null)
  );
  return null;
end $$;
create trigger purge_with_song after delete on songs for each row execute function private.purge_with_song();

create function private.purge_with_setlist() returns trigger
language plpgsql security definer set search_path = '' as $$
begin
  delete from public.setlist_print_layouts where id = old.id;
  return null;
end $$;
create trigger purge_with_setlist after delete on setlists
  for each row execute function private.purge_with_setlist();

/* For devices, an archived band is a deleted one until it is restored. They send either word. */
create function private.archive_band() returns trigger language plpgsql as $$
begin
  if new.archived_at is distinct from old.archived_at then
    new.deleted_at := new.archived_at;
  else
    new.archived_at := new.deleted_at;
  end if;
  return new;
end $$;
create trigger archive before update on bands for each row execute function private.archive_band();

/*
 * A setlist changes hands. Who sees it from now on has read past its entries long ago, so they get new numbers; who
 * does not see it any more gets a marker.
 */
create function private.move_setlist() returns trigger
language plpgsql security definer set search_path = '' as $$
declare
  readers text[] := private.readers_in('setlist', new.id);
begin
  update public.setlist_songs set sync_rev = sync_rev where setlist_id = new.id;
  update public.setlist_sticky_notes set sync_rev = sync_rev where setlist_id = new.id;
  delete from public.sync_purges
  where table_name = 'setlists' and record_id = new.id and owner_id = any (readers);
  insert into public.sync_purges (owner_id, table_name, record_id, sync_rev)
  select reader, 'setlists', new.id, nextval('private.sync_revisions')
  from unnest(case when old.band_id is null then array[old.owner_id] else private.readers_in('band', old.band_id) end)
    as reader
  where reader <> all (readers)
  on conflict (owner_id, table_name, record_id) do update set sync_rev = excluded.sync_rev;
  return null;
end $$;
create trigger move_setlist after update on setlists
  for each row when (old.band_id is distinct from new.band_id) execute function private.move_setlist();
