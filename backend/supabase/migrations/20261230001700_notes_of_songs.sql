-- A note that arrives after its song was deleted for good would stay for ever, and no device would keep it.

/* The song is one of the songs, or the copy that a band keeps when the song itself is gone. */
create or replace function private.find_song_of_entry() returns trigger
language plpgsql security definer set search_path = '' as $$
declare
  missing text := tg_table_name || '_song_id_fkey';
begin
  if not exists (select from public.songs where id = new.song_id)
    and not exists (select from public.band_songs where song_id = new.song_id) then
    raise foreign_key_violation using
      message = format('insert or update on table "%s" violates foreign key constraint "%s"', tg_table_name, missing),
      detail = format('Key (song_id)=(%s) is not present in table "songs".', new.song_id),
      constraint = missing, table = tg_table_name, schema = 'public';
  end if;
  return new;
end $$;

create trigger find_song before insert or update of song_id on song_sticky_notes
  for each row execute function private.find_song_of_entry();
