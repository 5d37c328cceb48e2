-- The hosted server reads the changes of listened tables from PostgreSQL's log. Here triggers write them down, and the
-- server takes them away after each commit.

create unlogged table realtime.changes (
  position bigint generated always as identity primary key,
  table_name text not null,
  type text not null,
  record jsonb,
  old_record jsonb,
  committed_at timestamptz not null default now()
);

create function realtime.record_change() returns trigger
language plpgsql security definer set search_path = '' as $$
begin
  insert into realtime.changes (table_name, type, record, old_record) values (
    tg_table_name,
    tg_op,
    case when tg_op <> 'DELETE' then to_jsonb(new) end,
    case when tg_op <> 'INSERT' then to_jsonb(old) end
  );
  perform pg_catalog.pg_notify('changes', '');
  return null;
end $$;
revoke execute on function realtime.record_change() from public;

-- Called after migrations, because they add tables to the publication.
create function realtime.watch_published_tables() returns void
language plpgsql set search_path = '' as $$
declare
  listened text;
begin
  for listened in
    select tablename from pg_catalog.pg_publication_tables
    where pubname = 'supabase_realtime' and schemaname = 'public'
  loop
    execute format(
      'create or replace trigger zz_record_change after insert or update or delete on public.%I
       for each row execute function realtime.record_change()',
      listened
    );
  end loop;
end $$;
revoke execute on function realtime.watch_published_tables() from public;
