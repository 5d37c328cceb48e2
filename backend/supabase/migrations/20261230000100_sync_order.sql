-- What every synced table shares: its columns, and numbers that grow in the order of commits.

-- What only the server uses itself. The REST interface offers "public" alone.
create schema private;
revoke all on schema private from public;
grant usage on schema private to anon, authenticated, service_role;

-- Everybody may call a new function unless it says otherwise, so here each function and table names who may use it.
alter default privileges revoke execute on functions from public;
alter default privileges in schema public revoke all on functions from anon, authenticated, service_role;
alter default privileges in schema public revoke all on tables from anon, authenticated;
alter default privileges in schema public grant select, insert, update, delete on tables to service_role;

-- Ids are text in "public": rows have names like "C_maj7" beside those that devices make.
create function private.caller() returns text language sql stable set search_path = '' as $$
  select auth.uid()::text
$$;
grant execute on function private.caller() to anon, authenticated, service_role;

/*
 * Devices ask for "greater than the last number that I have read". A number that is given out early and committed late
 * is passed over for good: a lost song. So whoever takes a number keeps others who write for the same readers waiting
 * until the commit. Rows of one account have one reader. Rows of bands have many, and one reader has many bands, so
 * all of them share a lock.
 *
 * A statement takes the lock before it touches a row: taken for each row, two writers wait for each other.
 */
create sequence private.sync_revisions;

create function private.lock_shared_rows() returns void language sql volatile set search_path = '' as $$
  select pg_catalog.pg_advisory_xact_lock(1, 0)
$$;

create function private.lock_rows_of(account text) returns void language plpgsql volatile set search_path = '' as $$
begin
  -- Without a caller (somebody repairs rows by hand) nobody knows whose rows change.
  if account is null then
    perform pg_advisory_xact_lock(2, 0);
  else
    perform pg_advisory_xact_lock_shared(2, 0), pg_advisory_xact_lock(3, hashtext(account));
  end if;
end $$;

-- The columns of every synced table, which is made from it.
create table private.synced (
  id text not null,
  owner_id text default private.caller(),
  created_at timestamptz not null default now(),
  updated_at timestamptz not null default now(),
  deleted_at timestamptz,
  sync_status text not null default 'synced',
  version bigint not null default 1,
  sync_rev bigint not null,
  sync_library_generation bigint,
  -- When each column was changed last, by its name. "*" stands for all others.
  field_updated_at jsonb not null default '{}'
);
