-- A band plays together: one member leads, the others follow.

create table band_live_sessions (
  id uuid primary key default gen_random_uuid(),
  band_id text not null references bands on delete cascade,
  leader_user_id text not null,
  leader_device_id text,
  state text not null default 'idle' check (state in ('idle', 'running', 'paused', 'ended')),
  current_setlist_id text,
  current_setlist_song_id text,
  -- Public: followers check by it who speaks.
  leader_key text,
  -- Others judge by it who is there, so it is never a device's own time.
  updated_at timestamptz not null default clock_timestamp(),
  ended_at timestamptz,
  unique (id, band_id)
);
create unique index band_live_sessions_active_uidx on band_live_sessions (band_id) where state <> 'ended';

create table band_live_session_participants (
  id uuid primary key default gen_random_uuid(),
  session_id uuid not null,
  band_id text not null,
  user_id text not null,
  updated_at timestamptz not null default clock_timestamp(),
  unique (session_id, user_id),
  foreign key (session_id, band_id) references band_live_sessions (id, band_id) on delete cascade
);

create table band_live_session_lead_requests (
  id uuid primary key default gen_random_uuid(),
  session_id uuid not null,
  band_id text not null,
  requester_user_id text not null,
  status text not null default 'pending' check (status in ('pending', 'approved', 'rejected', 'cancelled')),
  created_at timestamptz not null default clock_timestamp(),
  resolved_at timestamptz,
  foreign key (session_id, band_id) references band_live_sessions (id, band_id) on delete cascade
);
create unique index band_live_session_lead_requests_pending_uidx
  on band_live_session_lead_requests (session_id, requester_user_id) where status = 'pending';

create function private.take_server_time() returns trigger language plpgsql as $$
begin
  new.updated_at := clock_timestamp();
  return new;
end $$;
create trigger take_server_time before insert or update on band_live_sessions
  for each row execute function private.take_server_time();
create trigger take_server_time before insert or update on band_live_session_participants
  for each row execute function private.take_server_time();

alter table band_live_sessions enable row level security;
create policy "members read" on band_live_sessions for select to authenticated
  using (band_id = any (array(select private.bands_of_caller())));
create policy "all but viewers lead" on band_live_sessions for insert to authenticated
  with check (
    leader_user_id = (select private.caller()) and band_id = any (array(select private.bands_written_by_caller()))
  );
-- The row passes for each member, and the check refuses: a device that leads no more must hear it.
create policy "the leader writes" on band_live_sessions for update to authenticated
  using (band_id = any (array(select private.bands_of_caller())))
  with check (
    leader_user_id = (select private.caller()) and band_id = any (array(select private.bands_written_by_caller()))
  );
grant select, insert, update on band_live_sessions to authenticated;

create function private.guard_live_session() returns trigger language plpgsql as $$
begin
  if current_user = 'authenticated' then
    perform private.refuse_change(
      new.id <> old.id or new.band_id <> old.band_id or (old.state = 'ended' and new.state <> 'ended'),
      'A live session stays in its band and ends once'
    );
    perform private.refuse_change(
      old.leader_user_id <> private.caller() and not (
        old.updated_at < clock_timestamp() - interval '30 seconds'
        and old.band_id in (select private.bands_managed_by_caller())
      ),
      'Only the leader writes, or who runs the band once the leader is silent'
    );
  end if;
  -- What the former leader signed with proves nothing any more.
  if (new.leader_user_id, new.leader_device_id) is distinct from (old.leader_user_id, old.leader_device_id)
    and new.leader_key is not distinct from old.leader_key then
    new.leader_key := null;
  end if;
  return new;
end $$;
create trigger guard before update on band_live_sessions for each row execute function private.guard_live_session();

create function private.sessions_led_by_caller() returns setof uuid
language sql stable security definer set search_path = '' as $$
  select id from public.band_live_sessions
  where leader_user_id = private.caller() and band_id in (select private.bands_of_caller())
$$;
grant execute on function private.sessions_led_by_caller() to authenticated;

alter table band_live_session_participants enable row level security;
create policy "members read" on band_live_session_participants for select to authenticated
  using (band_id = any (array(select private.bands_of_caller())));
create policy "members join" on band_live_session_participants for insert to authenticated
  with check (user_id = (select private.caller()) and band_id = any (array(select private.bands_of_caller())));
create policy "everybody keeps her own fresh" on band_live_session_participants for update to authenticated
  using (user_id = (select private.caller()) and band_id = any (array(select private.bands_of_caller())));
create policy "everybody leaves, the leader removes" on band_live_session_participants for delete to authenticated
  using (user_id = (select private.caller()) or session_id = any (array(select private.sessions_led_by_caller())));
grant select, insert, update, delete on band_live_session_participants to authenticated;

alter table band_live_session_lead_requests enable row level security;
create policy "members read" on band_live_session_lead_requests for select to authenticated
  using (band_id = any (array(select private.bands_of_caller())));
create policy "all but viewers ask" on band_live_session_lead_requests for insert to authenticated
  with check (
    requester_user_id = (select private.caller()) and band_id = any (array(select private.bands_written_by_caller()))
  );
grant select, insert (session_id, band_id, requester_user_id) on band_live_session_lead_requests to authenticated;

/* Ends a request, if the caller may and it is still open. */
create function private.resolve_lead_request(request uuid, resolution text, by_leader boolean)
returns public.band_live_session_lead_requests language plpgsql set search_path = '' as $$
declare
  resolved public.band_live_session_lead_requests;
begin
  update public.band_live_session_lead_requests as open set status = resolution, resolved_at = clock_timestamp()
  from public.band_live_sessions as session
  where open.id = request and open.status = 'pending' and session.id = open.session_id and session.state <> 'ended'
    and case when by_leader then session.leader_user_id else requester_user_id end = private.caller()
    and open.band_id in (select private.bands_of_caller())
  returning open.* into resolved;
  if resolved is null then
    raise insufficient_privilege using message = 'No open request that this account may resolve';
  end if;
  return resolved;
end $$;

create function approve_band_live_lead_request(p_request_id uuid) returns void
language plpgsql security definer set search_path = '' as $$
declare
  request public.band_live_session_lead_requests := private.resolve_lead_request(p_request_id, 'approved', true);
begin
  if coalesce(private.role_in(request.band_id, request.requester_user_id), 'viewer') = 'viewer' then
    raise insufficient_privilege using message = 'Who asked may lead no more';
  end if;
  update public.band_live_sessions set leader_user_id = request.requester_user_id, leader_device_id = null
  where id = request.session_id;
end $$;

create function reject_band_live_lead_request(p_request_id uuid) returns void
language sql security definer set search_path = '' as $$
  select private.resolve_lead_request(p_request_id, 'rejected', true)
$$;

create function cancel_band_live_lead_request(p_request_id uuid) returns void
language sql security definer set search_path = '' as $$
  select private.resolve_lead_request(p_request_id, 'cancelled', false)
$$;

/* Milliseconds since 1970. Metronomes meet by it, so it is this very moment, not the transaction's start. */
create function live_session_now() returns bigint language sql volatile as $$
  select (extract(epoch from clock_timestamp()) * 1000)::bigint
$$;

grant execute on function
  approve_band_live_lead_request(uuid), reject_band_live_lead_request(uuid), cancel_band_live_lead_request(uuid),
  live_session_now()
to authenticated;

/* Whoever leaves a band hears and leads no session of it any more. */
create function private.leave_sessions() returns trigger
language plpgsql security definer set search_path = '' as $$
begin
  update public.band_live_sessions set state = 'ended', ended_at = clock_timestamp()
  where band_id = new.band_id and leader_user_id = new.user_id and state <> 'ended';
  delete from public.band_live_session_participants where band_id = new.band_id and user_id = new.user_id;
  delete from public.band_live_session_lead_requests where band_id = new.band_id and requester_user_id = new.user_id;
  return null;
end $$;
create trigger leave_sessions after update on band_account_memberships
  for each row when (new.status <> 'active' or new.deleted_at is not null) execute function private.leave_sessions();
