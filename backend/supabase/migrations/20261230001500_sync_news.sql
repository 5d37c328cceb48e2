-- What a device has not read yet, in one answer: asked table by table, a device without news would wait for 26 of them.

/* The columns of a synced table that devices keep; nothing for a table that is not synced. */
create function private.read_columns(synced text) returns text
language sql stable security definer set search_path = '' as $$
  select string_agg(quote_ident(attname), ', ' order by attnum)
  from private.synced_tables join pg_catalog.pg_attribute on attrelid = format('public.%I', name)::regclass
  where name = synced and attnum > 0 and not attisdropped
    and attname <> all ('{field_updated_at,sync_library_generation,text_marks}')
$$;
grant execute on function private.read_columns(text) to authenticated;

/*
 * `p_cursors` names the tables in the order in which they are wanted, each with the last revision that the device has
 * read. "sync_purges" stands for the markers, and belongs at the end: by then all rows have come that they speak of.
 *
 * All is read at one moment, and `library_generation` with it: who finds that the library was replaced does not obey
 * the markers of the replacement. An answer that is not complete ends within a table, after `p_limit` rows or half
 * a million characters, which a device takes in without a pause that anybody notices. It asks again from there.
 *
 * Chords belong to nobody and may be older than anything that the device has read. They come with the shapes that name
 * them, whatever their revision.
 */
create function read_sync_news(p_cursors json, p_limit integer default 1000) returns json
language plpgsql stable set search_path = '' as $$
declare
  wanted record;
  columns text;
  found record;
  tables json[] := '{}';
  rows_left bigint := least(greatest(p_limit, 1), 1000);
  size_left bigint := 500000;
begin
  for wanted in select key as name, value::text::bigint as revision from json_each(p_cursors) loop
    exit when rows_left <= 0 or size_left <= 0;
    columns := case wanted.name
      when 'sync_purges' then 'table_name, record_id, sync_rev' else private.read_columns(wanted.name)
    end;
    if columns is null then
      raise undefined_table using message = format('relation "public.%s" does not exist', wanted.name);
    end if;

    execute format(
      'with news as materialized (
        select sync_rev, row_to_json(each_row) as news from (
          select %s from public.%I where sync_rev > $1 %s order by sync_rev limit $2
        ) as each_row
      ), sized as (
        select sync_rev, news, sum(length(news::text)) over (order by sync_rev) as size from news
      )
      select json_agg(news order by sync_rev) as rows, count(*) as count, max(size) as size
      from sized where size - length(news::text) < $3',
      columns, wanted.name, case wanted.name when 'chord_fingerings' then 'and is_user_created' else '' end
    ) into found using wanted.revision, rows_left, size_left;
    continue when found.count = 0;

    if wanted.name = 'chord_fingerings' then
      tables := tables || (
        select json_build_object('name', 'chords', 'rows', json_agg(chords)) from public.chords
        where id in (select shape ->> 'chord_id' from json_array_elements(found.rows) as shape)
      );
    end if;
    tables := tables || json_build_object('name', wanted.name, 'rows', found.rows);
    rows_left := rows_left - found.count;
    size_left := size_left - found.size;
  end loop;

  return json_build_object(
    'tables', array_to_json(tables),
    'is_complete', rows_left > 0 and size_left > 0,
    'library_generation', coalesce((select library_generation from public.user_library_sync_state), 1),
    'now', floor(extract(epoch from clock_timestamp()) * 1000)
  );
end $$;
grant execute on function read_sync_news(json, integer) to authenticated;

/* How many rows and markers `read_sync_news` would tell of, one answer after the other. */
create function count_sync_news(p_cursors json) returns bigint
language plpgsql stable set search_path = '' as $$
declare
  wanted record;
  found bigint;
  total bigint := 0;
begin
  for wanted in select key as name, value::text::bigint as revision from json_each(p_cursors) loop
    if wanted.name <> 'sync_purges' and private.read_columns(wanted.name) is null then
      raise undefined_table using message = format('relation "public.%s" does not exist', wanted.name);
    end if;
    execute format('select count(*) from public.%I where sync_rev > $1', wanted.name) into found using wanted.revision;
    total := total + found;
  end loop;
  return total;
end $$;
grant execute on function count_sync_news(json) to authenticated;
