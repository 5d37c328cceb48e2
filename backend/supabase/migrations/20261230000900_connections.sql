-- Codes that bring musicians together, and blocks that keep them apart.
--
-- The functions that a request to `functions/` ends in are for the server alone. They answer a refusal as
-- {"error": …}: an exception would take back that a wrong code was tried.

create table private.band_invites (
  code text primary key,
  band_id text not null references bands on delete cascade,
  role text not null,
  created_by text not null,
  expires_at timestamptz not null,
  used_at timestamptz
);
create table private.connect_codes (
  code text primary key,
  created_by text not null,
  expires_at timestamptz not null,
  used_at timestamptz
);
create table private.code_tries (
  account_id text not null,
  address text not null,
  tried_at timestamptz not null default now()
);
create index on private.code_tries (account_id, tried_at);
create index on private.code_tries (address, tried_at);

-- Accounts that may send, invite and join no more. The maker decides it upon a report.
create table private.sharing_suspensions (
  user_id text primary key,
  reason text not null,
  since timestamptz not null default now()
);

create function private.is_suspended(account text) returns boolean language sql stable set search_path = '' as $$
  select account is null or exists (select from private.sharing_suspensions where user_id = account)
$$;

create table user_blocks (
  blocker_id text not null,
  blocked_id text not null,
  label text,
  created_at timestamptz not null default now(),
  primary key (blocker_id, blocked_id)
);
create index on user_blocks (blocked_id);
alter table user_blocks enable row level security;
create policy "the blocker" on user_blocks for select to authenticated using (blocker_id = (select private.caller()));
grant select on user_blocks to authenticated;

create function private.are_apart(one text, other text) returns boolean language sql stable set search_path = '' as $$
  select exists (
    select from public.user_blocks where (blocker_id, blocked_id) in ((one, other), (other, one))
  )
$$;

/* Both must still have each other: whoever removed a connection wants to hear no more. */
create function private.are_connected(one text, other text) returns boolean
language sql stable set search_path = '' as $$
  select 2 = (
    select count(*) from public.artists
    where (owner_id, user_id) in ((one, other), (other, one)) and deleted_at is null
  ) and not private.are_apart(one, other)
$$;

/* Six of 0-9 and A-Z, from the 48 random bits with which a UUID begins. */
create function private.new_code() returns text language plpgsql volatile set search_path = '' as $$
declare
  number bigint := ('x' || left(replace(gen_random_uuid()::text, '-', ''), 12))::bit(48)::bigint;
  code text := '';
begin
  for place in 1..6 loop
    code := code || substr('0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZ', (number % 36)::int + 1, 1);
    number := number / 36;
  end loop;
  return code;
end $$;

/* There are two thousand million codes. At these rates, guessing one of a thousand takes an account a century. */
create function private.has_tried_enough(account text, from_address text) returns boolean
language plpgsql volatile set search_path = '' as $$
begin
  -- Tries that are sent at once are counted one after the other.
  perform pg_advisory_xact_lock(4, hashtext(account));
  perform pg_advisory_xact_lock(5, hashtext(from_address));
  return (
    select count(*) filter (where account_id = account and tried_at > now() - interval '1 minute') >= 5
      or count(*) filter (where account_id = account) >= 50
      -- A whole band can sit behind one address.
      or count(*) filter (where address = from_address and tried_at > now() - interval '1 minute') >= 20
      or count(*) filter (where address = from_address) >= 200
    from private.code_tries
    where tried_at > now() - interval '1 day' and (account_id = account or address = from_address)
  );
end $$;

create function private.hours(asked int) returns interval language sql immutable as $$
  select make_interval(hours => greatest(1, least(coalesce(asked, 168), 720)))
$$;

create function private.role_in(band text, account text) returns text language sql stable set search_path = '' as $$
  select role from public.band_account_memberships
  where band_id = band and user_id = account and status = 'active' and deleted_at is null
$$;

create function create_band_invite(p_caller text, p_band_id text, p_role text, p_ttl_hours int default null)
returns jsonb language plpgsql security definer set search_path = '' as $$
declare
  invite private.band_invites;
begin
  if coalesce(private.role_in(p_band_id, p_caller) not in ('owner', 'admin'), true) then
    return '{"error": "forbidden"}';
  elsif private.is_suspended(p_caller) then
    return '{"error": "sharing_suspended"}';
  elsif coalesce(p_role not in ('admin', 'member', 'viewer'), true) then
    return '{"error": "invalid_role"}';
  end if;
  insert into private.band_invites (code, band_id, role, created_by, expires_at)
  values (private.new_code(), p_band_id, p_role, p_caller, now() + private.hours(p_ttl_hours))
  returning * into invite;
  return jsonb_build_object('code', invite.code, 'expires_at', invite.expires_at);
end $$;

create function redeem_band_invite(p_caller text, p_address text, p_code text)
returns jsonb language plpgsql security definer set search_path = '' as $$
declare
  invite private.band_invites;
begin
  if private.is_suspended(p_caller) then
    return '{"error": "sharing_suspended"}';
  elsif private.has_tried_enough(p_caller, p_address) then
    return '{"error": "rate_limited"}';
  end if;
  -- Before the row is locked that two may want at once.
  perform private.lock_shared_rows();
  select * into invite from private.band_invites
  where code = p_code and used_at is null for update;
  if invite.created_by = p_caller then
    return '{"error": "self_invite"}';
  elsif invite is null or private.are_apart(invite.created_by, p_caller)
    -- Who lost the right to invite takes the open invitations along.
    or coalesce(private.role_in(invite.band_id, invite.created_by) not in ('owner', 'admin'), true)
    or exists (select from public.bands where id = invite.band_id and deleted_at is not null)
  then
    insert into private.code_tries (account_id, address) values (p_caller, p_address);
    return '{"error": "invite_invalid"}';
  elsif invite.expires_at < now() then
    return '{"error": "invite_expired"}';
  end if;
  -- A member who redeems a code keeps the role that she has.
  if private.role_in(invite.band_id, p_caller) is null then
    perform private.set_member(invite.band_id, p_caller, invite.role, invite.created_by);
    update private.band_invites set used_at = now() where code = invite.code;
  end if;
  return jsonb_build_object('band_id', invite.band_id, 'role', private.role_in(invite.band_id, p_caller));
end $$;

create function change_band_role(p_caller text, p_membership_id text, p_role text)
returns jsonb language plpgsql security definer set search_path = '' as $$
declare
  membership public.band_account_memberships;
begin
  perform private.lock_shared_rows();
  select * into membership from public.band_account_memberships
  where id = p_membership_id and status = 'active' and deleted_at is null;
  if membership is null or private.role_in(membership.band_id, p_caller) is distinct from 'owner' then
    return '{"error": "forbidden"}';
  elsif membership.role = 'owner' or coalesce(p_role not in ('admin', 'member', 'viewer'), true) then
    return '{"error": "invalid_role"}';
  end if;
  perform private.set_member(membership.band_id, membership.user_id, p_role, null);
  return '{}';
end $$;

create function add_band_member(
  p_caller text, p_band_id text, p_target_user_id text, p_role text, p_member_name text default null,
  p_member_role text default null, p_artist_id text default null
) returns jsonb language plpgsql security definer set search_path = '' as $$
begin
  perform private.lock_shared_rows();
  if coalesce(private.role_in(p_band_id, p_caller) not in ('owner', 'admin'), true) then
    return '{"error": "forbidden"}';
  elsif private.is_suspended(p_caller) then
    return '{"error": "sharing_suspended"}';
  elsif p_target_user_id = p_caller then
    return '{"error": "self_add"}';
  elsif coalesce(p_role not in ('admin', 'member', 'viewer'), true) then
    return '{"error": "invalid_role"}';
  elsif not private.are_connected(p_caller, p_target_user_id) then
    return '{"error": "not_connected"}';
  end if;
  -- Adding somebody again must not take a role from her, least of all the owner's.
  if private.role_in(p_band_id, p_target_user_id) is null then
    perform private.set_member(
      p_band_id, p_target_user_id, p_role, p_caller, p_member_name, p_member_role,
      (select id from public.artists where id = p_artist_id and owner_id = p_caller)
    );
  end if;
  return '{}';
end $$;

create function remove_band_member(p_caller text, p_membership_id text)
returns jsonb language plpgsql security definer set search_path = '' as $$
declare
  membership public.band_account_memberships;
begin
  perform private.lock_shared_rows();
  select * into membership from public.band_account_memberships where id = p_membership_id;
  if membership is null or membership.role = 'owner'
    or coalesce(private.role_in(membership.band_id, p_caller) not in ('owner', 'admin'), true) then
    return '{"error": "forbidden"}';
  end if;
  update public.band_account_memberships set status = 'removed', deleted_at = now(), updated_at = now()
  where id = membership.id and status = 'active';
  return '{}';
end $$;

create function create_connect_code(p_caller text, p_ttl_hours int default null)
returns jsonb language plpgsql security definer set search_path = '' as $$
declare
  made private.connect_codes;
begin
  if private.is_suspended(p_caller) then
    return '{"error": "sharing_suspended"}';
  end if;
  insert into private.connect_codes (code, created_by, expires_at)
  values (private.new_code(), p_caller, now() + private.hours(p_ttl_hours))
  returning * into made;
  return jsonb_build_object('code', made.code, 'expires_at', made.expires_at);
end $$;

create function redeem_connect_code(p_caller text, p_address text, p_code text)
returns jsonb language plpgsql security definer set search_path = '' as $$
declare
  found private.connect_codes;
  partner public.profiles;
begin
  if private.is_suspended(p_caller) then
    return '{"error": "sharing_suspended"}';
  elsif private.has_tried_enough(p_caller, p_address) then
    return '{"error": "rate_limited"}';
  end if;
  perform private.lock_shared_rows();
  select * into found from private.connect_codes
  where code = p_code and used_at is null and expires_at > now() for update;
  if found.created_by = p_caller then
    return '{"error": "self_connect"}';
  elsif found is null or private.are_apart(found.created_by, p_caller) or private.is_suspended(found.created_by) then
    insert into private.code_tries (account_id, address) values (p_caller, p_address);
    return '{"error": "code_invalid"}';
  end if;
  update private.connect_codes set used_at = now() where code = found.code;
  insert into public.artists (id, owner_id, user_id, name, email)
  select gen_random_uuid(), owner, id, private.name_of(id), email
  from (values (p_caller, found.created_by), (found.created_by, p_caller)) as pair (owner, other)
  join public.profiles on id = other
  -- A name that she gave her friend stays.
  on conflict (owner_id, user_id) do update
    set email = excluded.email, deleted_at = null, updated_at = now();
  select * into partner from public.profiles where id = found.created_by;
  return jsonb_build_object('user_id', partner.id, 'display_name', private.name_of(partner.id), 'email', partner.email);
end $$;

create function private.part(one text, other text) returns void language sql set search_path = '' as $$
  delete from public.artists where (owner_id, user_id) in ((one, other), (other, one))
$$;

create function disconnect(p_caller text, p_user_id text) returns jsonb
language plpgsql security definer set search_path = '' as $$
begin
  if p_user_id <> p_caller then
    perform private.part(p_caller, p_user_id);
  end if;
  return '{}';
end $$;

create function block_user(p_target text, p_label text default null) returns void
language plpgsql security definer set search_path = '' as $$
begin
  if private.caller() is null or p_target = private.caller() then
    raise insufficient_privilege using message = 'An account blocks others, not itself';
  end if;
  insert into public.user_blocks (blocker_id, blocked_id, label) values (private.caller(), p_target, left(p_label, 200))
  on conflict (blocker_id, blocked_id) do update set label = excluded.label;
  perform private.part(private.caller(), p_target);
  update public.shares set state = 'withdrawn'
  where state = 'waiting' and (sender_id, recipient_id) in ((private.caller(), p_target), (p_target, private.caller()));
end $$;

create function unblock_user(p_target text) returns void language sql security definer set search_path = '' as $$
  delete from public.user_blocks where blocker_id = private.caller() and blocked_id = p_target
$$;
grant execute on function block_user(text, text), unblock_user(text) to authenticated;
