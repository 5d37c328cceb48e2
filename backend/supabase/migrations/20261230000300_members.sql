-- Who belongs to a band. All rights in a band go by the active rows of `band_account_memberships`.

create function private.members_of(band text) returns text[]
language sql stable security definer set search_path = '' as $$
  select array(
    select user_id from public.band_account_memberships
    where band_id = band and status = 'active' and deleted_at is null
  )
$$;

-- Rules use these as `band_id = any (array(select …))`: asked once for each statement, and an index finds the rows.
create function private.bands_of_caller() returns setof text
language sql stable security definer set search_path = '' as $$
  select band_id from public.band_account_memberships
  where user_id = private.caller() and status = 'active' and deleted_at is null
$$;

create function private.bands_written_by_caller() returns setof text
language sql stable security definer set search_path = '' as $$
  select band_id from public.band_account_memberships
  where user_id = private.caller() and status = 'active' and deleted_at is null and role <> 'viewer'
$$;

create function private.bands_managed_by_caller() returns setof text
language sql stable security definer set search_path = '' as $$
  select band_id from public.band_account_memberships
  where user_id = private.caller() and status = 'active' and deleted_at is null and role in ('owner', 'admin')
$$;

grant execute on function
  private.members_of(text), private.bands_of_caller(), private.bands_written_by_caller(),
  private.bands_managed_by_caller()
to authenticated;

/* Gives an account a place in a band, or another role there: its membership and its row in the roster. */
create function private.set_member(
  band text, account text, new_role text, inviter text, member_name text default null, plays text default null,
  artist text default null
) returns void language plpgsql set search_path = '' as $$
begin
  insert into public.band_account_memberships as old (id, owner_id, band_id, user_id, role, invited_by)
  values (gen_random_uuid(), account, band, account, new_role, inviter)
  on conflict (band_id, user_id) do update
    set role = excluded.role, status = 'active', deleted_at = null, updated_at = now(),
      invited_by = coalesce(excluded.invited_by, old.invited_by),
      -- Who comes back stands behind those who stayed.
      created_at = case when old.status = 'active' and old.deleted_at is null then old.created_at else now() end;

  insert into public.band_members as old
    (id, owner_id, band_id, user_id, account_role, name, role, artist_id, position)
  values (
    gen_random_uuid(), account, band, account, new_role,
    coalesce(nullif(trim(member_name), ''), private.name_of(account)), nullif(trim(plays), ''), artist,
    (select count(*) from public.band_members where band_id = band and deleted_at is null)
  )
  on conflict (band_id, user_id) do update
    set account_role = excluded.account_role, deleted_at = null, updated_at = now(),
      name = coalesce(nullif(trim(member_name), ''), nullif(old.name, ''), excluded.name),
      role = coalesce(excluded.role, old.role), artist_id = coalesce(excluded.artist_id, old.artist_id);
end $$;

/* Whoever makes a band is its owner, before the row of the roster arrives that the device writes itself. */
create function private.join_own_band() returns trigger
language plpgsql security definer set search_path = '' as $$
begin
  insert into public.band_account_memberships (id, owner_id, band_id, user_id, role)
  values (gen_random_uuid(), new.owner_id, new.id, new.owner_id, 'owner')
  on conflict (band_id, user_id) do nothing;
  return null;
end $$;
create trigger join_own_band after insert on bands
  for each row when (new.owner_id is not null) execute function private.join_own_band();

/* However somebody leaves, she leaves the roster, and her copy of the band's key is withdrawn. */
create function private.leave_band() returns trigger
language plpgsql security definer set search_path = '' as $$
begin
  update public.band_members set deleted_at = now(), updated_at = now()
  where band_id = new.band_id and user_id = new.user_id and deleted_at is null;
  update public.band_keys set deleted_at = now(), updated_at = now()
  where band_id = new.band_id and user_id = new.user_id and deleted_at is null;
  return null;
end $$;
create trigger leave_band after update on band_account_memberships
  for each row
  when (old.status = 'active' and old.deleted_at is null and (new.status <> 'active' or new.deleted_at is not null))
  execute function private.leave_band();
