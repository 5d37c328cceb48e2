-- Writes of the sync that a plain insert or update cannot do. All run with the caller's rights.

/* Takes the lock before the first look, or what is compared is old by the time it is written. */
create function private.begin_write(synced text) returns regclass
language plpgsql security definer set search_path = '' as $$
declare
  writers text := (select kept.writers from private.synced_tables as kept where name = synced);
begin
  if writers = 'own' then
    perform private.lock_rows_of(private.caller());
  elsif writers = 'shared' then
    perform private.lock_shared_rows();
  else
    raise undefined_table using message = format('relation "public.%s" does not exist', synced);
  end if;
  return format('public.%I', synced)::regclass;
end $$;

/* The columns among the names that a device may write, ready for a statement. Unknown ones are an error. */
create function private.written_columns(synced regclass, names text[]) returns text[]
language plpgsql stable set search_path = '' as $$
declare
  unknown text := (
    select name from unnest(names) as name
    where not exists (select from pg_attribute where attrelid = synced and attname = name and attnum > 0)
    limit 1
  );
begin
  if unknown is not null then
    raise undefined_column using
      message = format('column "%s" of relation "%s" does not exist', unknown, (
        select relname from pg_class where oid = synced
      ));
  end if;
  return array(
    select quote_ident(name) from unnest(names) as name where name <> all ('{id,sync_rev,field_updated_at}')
  );
end $$;

create function private.key_of(synced regclass) returns text language sql stable set search_path = '' as $$
  select string_agg(quote_ident(attname), ', ' order by attnum) from pg_attribute join pg_index on indrelid = attrelid
  where attrelid = synced and indisprimary and attnum = any (indkey)
$$;

/* Whether an account that the caller does not see has the row. */
create function private.is_taken(synced regclass, row_id text) returns boolean
language plpgsql stable security definer set search_path = '' as $$
declare
  taken boolean;
begin
  execute format('select exists (select from %s where id = $1)', synced) into taken using row_id;
  return taken and private.key_of(synced) = 'id';
end $$;

grant execute on function
  private.begin_write(text), private.written_columns(regclass, text[]), private.key_of(regclass),
  private.is_taken(regclass, text)
to authenticated;

/*
 * Changes some columns of a row. The newest change of each column wins, and of equal ones the later to arrive. The
 * revision rises even if nothing wins: the sender passed over the newer row while its own change waited, and gets it no
 * other way.
 *
 * With `p_expected_sync_rev` it writes only while the row has that revision, whatever the times say. `written` tells
 * whether it did, `sync_rev` which one the row has now. `p_owner_id` is what apps send; the rules know better.
 */
create function apply_field_lww(
  p_table text, p_row_id text, p_fields jsonb, p_updated_at timestamptz default null, p_owner_id text default null,
  p_expected_sync_rev bigint default null, out written boolean, out sync_rev bigint
) language plpgsql set search_path = '' as $$
declare
  synced regclass := private.begin_write(p_table);
  changed_at timestamptz := least(coalesce(p_updated_at, clock_timestamp()), clock_timestamp());
  fields jsonb := p_fields - '{id,sync_rev,field_updated_at,sync_library_generation,updated_at}'::text[];
  columns text[] := private.written_columns(synced, array(select jsonb_object_keys(fields)));
  times jsonb;
begin
  execute format('select field_updated_at, sync_rev from %s where id = $1', synced)
    into times, apply_field_lww.sync_rev using p_row_id;
  if times is null and private.is_taken(synced, p_row_id) then
    raise unique_violation using
      message = format('duplicate key value violates unique constraint "%s_pkey"', p_table),
      detail = format('Key (id)=(%s) already exists.', p_row_id), constraint = p_table || '_pkey', table = p_table;
  elsif times is null then
    raise not_null_violation using
      message = format('null value in relation "%s" violates not-null constraint', p_table),
      detail = format('There is no row %s whose fields could change.', p_row_id), table = p_table;
  end if;

  written := p_expected_sync_rev is null or p_expected_sync_rev = apply_field_lww.sync_rev;
  if not written then
    return;
  end if;
  if p_expected_sync_rev is null then
    columns := array(
      select name from unnest(columns) as name
      where coalesce((coalesce(times ->> trim(both '"' from name), times ->> '*'))::timestamptz <= changed_at, true)
    );
  end if;

  perform set_config('versaloom.changed_at', changed_at::text, true);
  execute format(
    'update %1$s as target set %2$s from jsonb_populate_record(null::%1$s, $2) as given where target.id = $1
      returning target.sync_rev',
    synced,
    case when columns = '{}' then 'updated_at = target.updated_at' else 'updated_at = clock_timestamp(), ' || (
      select string_agg(format('%1$s = given.%1$s', name), ', ') from unnest(columns) as name
    ) end
  ) into apply_field_lww.sync_rev using p_row_id, fields;
  perform set_config('versaloom.changed_at', '', true);
  if apply_field_lww.sync_rev is null then
    raise insufficient_privilege using
      message = format('new row violates row-level security policy for table "%s"', p_table);
  end if;
  written := columns <> '{}' or fields = '{}';
end $$;

/*
 * Inserts what is not there. Tells of each row: "inserted", "present", "taken" (another account has the id), or
 * "purged": it was deleted for good, by a marker that the sender has not read.
 */
create function insert_if_absent(p_table text, p_rows jsonb, p_seen_purge_rev bigint default 0)
returns table (id text, outcome text) language plpgsql set search_path = '' as $$
declare
  synced regclass := private.begin_write(p_table);
  each_row jsonb;
  columns text;
  seen boolean;
begin
  for each_row in select value from jsonb_array_elements(p_rows) loop
    id := each_row ->> 'id';
    execute format('select exists (select from %s where id = $1)', synced) into seen using id;
    if seen then
      outcome := 'present';
    elsif private.is_taken(synced, id) then
      outcome := 'taken';
    elsif exists (
      select from public.sync_purges as purge
      where purge.table_name = p_table and purge.record_id = insert_if_absent.id and purge.sync_rev > p_seen_purge_rev
    ) then
      outcome := 'purged';
    else
      columns := array_to_string(
        array['id'] || private.written_columns(synced, array(select jsonb_object_keys(each_row))), ', '
      );
      execute format(
        'insert into %1$s (%2$s) select %2$s from jsonb_populate_record(null::%1$s, $1)', synced, columns
      ) using each_row;
      outcome := 'inserted';
    end if;
    return next;
  end loop;
end $$;

/*
 * Writes whole rows over what is there, also those that were deleted for good: for a repair, and for a new key. Tells
 * of each row: "written", "newer" (changed since `p_last_rev`, and left alone), or "taken" (another account has the
 * id).
 */
create function replace_rows(p_table text, p_rows jsonb, p_last_rev bigint)
returns table (id text, outcome text) language plpgsql set search_path = '' as $$
declare
  synced regclass := private.begin_write(p_table);
  key text := private.key_of(synced);
  each_row jsonb;
  columns text[];
  revision bigint;
begin
  for each_row in select value from jsonb_array_elements(p_rows) loop
    id := each_row ->> 'id';
    execute format('select sync_rev from %s where id = $1', synced) into revision using id;
    if revision > p_last_rev then
      outcome := 'newer';
    elsif revision is null and private.is_taken(synced, id) then
      outcome := 'taken';
    else
      columns := private.written_columns(synced, array(select jsonb_object_keys(each_row)));
      execute format(
        'insert into %1$s (id, %2$s) select id, %2$s from jsonb_populate_record(null::%1$s, $1)
          on conflict (%3$s) do update set %4$s',
        synced, array_to_string(columns, ', '), key,
        (select string_agg(format('%1$s = excluded.%1$s', name), ', ') from unnest(columns) as name)
      ) using each_row;
      outcome := 'written';
    end if;
    return next;
  end loop;
end $$;

/* Each named entry gets its place and a new revision, moved or not: see `apply_field_lww`. */
create function reorder_setlist_songs(p_setlist_id text, p_ordered_ids text[]) returns void
language plpgsql set search_path = '' as $$
begin
  perform private.begin_write('setlist_songs');
  if p_setlist_id not in (select private.setlists_written_by_caller()) then
    raise insufficient_privilege using
      message = 'new row violates row-level security policy for table "setlist_songs"';
  end if;
  update public.setlist_songs as entry set position = place - 1, updated_at = clock_timestamp()
  from unnest(p_ordered_ids) with ordinality as ordered (id, place)
  where entry.id = ordered.id and entry.setlist_id = p_setlist_id;
end $$;

-- Raised when one device makes its library that of the account. No row means generation 1.
create table user_library_sync_state (
  user_id text primary key,
  library_generation bigint not null default 1
);
alter table user_library_sync_state enable row level security;
create policy "the owner" on user_library_sync_state for select to authenticated
  using (user_id = (select private.caller()));
grant select on user_library_sync_state to authenticated;

create function bump_user_library_generation() returns bigint
language sql security definer set search_path = '' as $$
  insert into public.user_library_sync_state as state (user_id, library_generation) values (private.caller(), 2)
  on conflict (user_id) do update set library_generation = state.library_generation + 1
  returning library_generation
$$;

grant execute on function
  apply_field_lww(text, text, jsonb, timestamptz, text, bigint), insert_if_absent(text, jsonb, bigint),
  replace_rows(text, jsonb, bigint), reorder_setlist_songs(text, text[]), bump_user_library_generation()
to authenticated;
