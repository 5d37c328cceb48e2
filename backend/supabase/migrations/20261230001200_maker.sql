-- Between the app's maker and all who use it, signed in or not.

create table support_reports (
  id text primary key default gen_random_uuid(),
  user_id text default private.caller(),
  app_version text,
  platform text,
  locale text,
  category text,
  payload text check (length(payload) <= 120000),
  client_meta jsonb,
  attachment_paths jsonb,
  reporter_email text,
  comment text,
  created_at timestamptz not null default now()
);
alter table support_reports enable row level security;
create policy "everybody reports" on support_reports for insert to anon, authenticated
  with check (user_id is null or user_id = (select private.caller()));
grant insert on support_reports to anon, authenticated;

create table app_notices (
  id text primary key default gen_random_uuid(),
  severity text not null default 'info' check (severity in ('info', 'notice', 'warning', 'critical')),
  category text not null default 'announcement',
  title_translations jsonb not null default '{}',
  body_translations jsonb not null default '{}',
  cta_label_translations jsonb,
  cta_url text,
  valid_from timestamptz not null default now(),
  valid_until timestamptz,
  target_platforms jsonb,
  target_min_app_version text,
  target_max_app_version text,
  dismissible boolean not null default true
);
create table app_service_gates (
  service text primary key,
  min_supported_version text not null,
  reason_translations jsonb not null default '{}',
  notice_id text references app_notices on delete set null
);
alter table app_notices enable row level security;
alter table app_service_gates enable row level security;
create policy "everybody reads" on app_notices for select to anon, authenticated using (true);
create policy "everybody reads" on app_service_gates for select to anon, authenticated using (true);
grant select on app_notices, app_service_gates to anon, authenticated;

-- How much the app is used: an installation counts, and nothing in it names a person.
create table private.usage_pings (
  usage_install_id text primary key,
  internal boolean,
  platform text,
  app_version text,
  first_seen timestamptz,
  last_seen timestamptz,
  launches bigint,
  active_days bigint,
  songs_imported bigint,
  songs_rendered bigint,
  features jsonb check (length(features::text) <= 20000)
);

create function record_usage_ping(
  p_usage_install_id text, p_internal boolean default false, p_platform text default null,
  p_app_version text default null, p_first_seen timestamptz default null,
  p_last_seen timestamptz default null, p_launches bigint default null,
  p_active_days bigint default null, p_songs_imported bigint default null, p_songs_rendered bigint default null,
  p_features jsonb default null
) returns void language sql security definer set search_path = '' as $$
  delete from private.usage_pings where usage_install_id = p_usage_install_id;
  insert into private.usage_pings values (
    left(p_usage_install_id, 100), p_internal, left(p_platform, 100), left(p_app_version, 100), p_first_seen,
    p_last_seen, p_launches, p_active_days, p_songs_imported, p_songs_rendered, p_features
  );
$$;

create function delete_usage_ping(p_usage_install_id text) returns void
language sql security definer set search_path = '' as $$
  delete from private.usage_pings where usage_install_id = p_usage_install_id
$$;
grant execute on function
  record_usage_ping(text, boolean, text, text, timestamptz, timestamptz, bigint, bigint, bigint, bigint, jsonb),
  delete_usage_ping(text)
to anon, authenticated;
grant execute on function private.caller() to anon;
