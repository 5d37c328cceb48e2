-- A library of thousands of songs goes out in batches. What is wrong with one row must not keep the others waiting.

/*
 * Names the texts that a song has held, the newest last, so that a device whose answer got lost finds out which of its
 * own had arrived. Only devices can make and read the names.
 */
alter table songs add column text_marks text;

/* What a statement was refused for, as both procedures below tell it. */
create type private.refusal as (outcome text, code text, constraint_name text);

create function private.refusal_of(synced text, code text, constraint_name text, of_column text)
returns private.refusal language sql immutable set search_path = '' as $$
  select (case
    when code = '23505' and constraint_name = synced || '_pkey' then 'taken'
    -- A column that lacks its value has a name; a row that is not there has none.
    when code = '23502' and coalesce(of_column, '') = '' then 'missing'
    else 'refused'
  end, code, nullif(constraint_name, ''))
$$;

/*
 * Like several calls of `apply_field_lww`, each change being `{id, fields, changed_at, expected_rev}`. Tells of each:
 * "written", "newer" (nothing of it won, or the row has another revision than the expected one), "missing", "taken"
 * (another account has the id), or "refused" with the code and the constraint. `previous` is the revision that the row
 * had before: whoever knows that one knows the row.
 */
create function change_rows(p_table text, p_changes jsonb)
returns table (
  id text, outcome text, revision bigint, code text, constraint_name text, previous bigint
) language plpgsql set search_path = '' as $$
declare
  synced regclass := private.begin_write(p_table);
  change jsonb;
  refusal private.refusal;
  of_column text;
begin
  for change in select value from jsonb_array_elements(p_changes) loop
    id := change ->> 'id';
    code := null;
    constraint_name := null;
    execute format('select sync_rev from %s where id = $1', synced) into previous using id;
    begin
      select case when written then 'written' else 'newer' end, sync_rev into outcome, revision
      from public.apply_field_lww(
        p_table, id, change -> 'fields', (change ->> 'changed_at')::timestamptz, null,
        (change ->> 'expected_rev')::bigint
      );
    exception when integrity_constraint_violation or data_exception or insufficient_privilege or undefined_column then
      get stacked diagnostics
        code = returned_sqlstate, constraint_name = constraint_name, of_column = column_name;
      refusal := private.refusal_of(p_table, code, constraint_name, of_column);
      outcome := refusal.outcome;
      constraint_name := refusal.constraint_name;
      revision := null;
    end;
    return next;
  end loop;
end $$;

drop function insert_if_absent(text, jsonb, bigint);

/* One row by itself: what is wrong with it is its own matter. */
create function private.insert_row(synced regclass, columns text, given jsonb, out revision bigint, out refusal private.refusal)
language plpgsql set search_path = '' as $$
declare
  code text;
  broken text;
  of_column text;
begin
  execute format(
    'insert into %1$s (%2$s) select %2$s from jsonb_populate_record(null::%1$s, $1) returning sync_rev', synced, columns
  ) into revision using given;
exception when integrity_constraint_violation or data_exception or insufficient_privilege or undefined_column then
  get stacked diagnostics code = returned_sqlstate, broken = constraint_name, of_column = column_name;
  refusal := private.refusal_of((select relname from pg_catalog.pg_class where oid = synced), code, broken, of_column);
end $$;

/*
 * Inserts what is not there. Tells of each row: "inserted", "present", "taken" (another account has the id), "purged"
 * (deleted for good, by a marker that the sender has not read), or "refused" with the code and the constraint.
 * `previous` is the highest revision that the table had for the sender before: whoever has read that far knows all.
 */
create function insert_if_absent(p_table text, p_rows jsonb, p_seen_purge_rev bigint default 0)
returns table (
  id text, outcome text, revision bigint, code text, constraint_name text, previous bigint
) language plpgsql set search_path = '' as $$
declare
  synced regclass := private.begin_write(p_table);
  -- Rows of one call have the same columns.
  columns text := array_to_string(
    array['id'] || private.written_columns(synced, array(select jsonb_object_keys(p_rows -> 0))), ', '
  );
  known jsonb;
  purged text[];
  inserted jsonb := '{}';
  given jsonb;
  answer record;
begin
  execute format('select coalesce(max(sync_rev), 0) from %s', synced) into previous;
  execute format(
    'select coalesce(jsonb_object_agg(id, sync_rev), ''{}'') from %s
      where id in (select value ->> ''id'' from jsonb_array_elements($1))', synced
  ) into known using p_rows;
  purged := array(
    select record_id from public.sync_purges
    where table_name = p_table and sync_rev > p_seen_purge_rev
      and record_id in (select value ->> 'id' from jsonb_array_elements(p_rows))
  );

  -- All at once is many times faster. Where anything is wrong with one of them, each goes by itself.
  begin
    execute format(
      'with added as (
        insert into %1$s (%2$s) select %2$s from jsonb_populate_recordset(null::%1$s, $1) as given
        where not $2 ? given.id and given.id <> all ($3) returning id, sync_rev
      ) select coalesce(jsonb_object_agg(id, sync_rev), ''{}'') from added', synced, columns
    ) into inserted using p_rows, known, purged;
  exception when integrity_constraint_violation or data_exception or insufficient_privilege then
    inserted := '{}';
  end;

  for given in select value from jsonb_array_elements(p_rows) loop
    id := given ->> 'id';
    revision := coalesce(inserted -> id, known -> id)::bigint;
    code := null;
    constraint_name := null;
    if inserted ? id then
      outcome := 'inserted';
    elsif known ? id then
      outcome := 'present';
    elsif private.is_taken(synced, id) then
      outcome := 'taken';
    elsif id = any (purged) then
      outcome := 'purged';
    else
      answer := private.insert_row(synced, columns, given);
      revision := answer.revision;
      outcome := coalesce((answer.refusal).outcome, 'inserted');
      code := (answer.refusal).code;
      constraint_name := (answer.refusal).constraint_name;
    end if;
    return next;
  end loop;
end $$;

grant execute on function private.insert_row(regclass, text, jsonb) to authenticated;
grant execute on function
  private.refusal_of(text, text, text, text), change_rows(text, jsonb), insert_if_absent(text, jsonb, bigint)
to authenticated;
