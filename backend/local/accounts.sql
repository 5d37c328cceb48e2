-- Who is signed in where, and which links are on their way. Only the local server reads these tables.

create table auth.sessions (
  id uuid primary key default gen_random_uuid(),
  user_id uuid not null references auth.users on delete cascade,
  -- How she proved who she is: a link that resets the password asks for no current one.
  method text not null,
  -- Each refresh token carries the number that stood here when it was given out.
  refreshes bigint not null default 0,
  created_at timestamptz not null default now(),
  refreshed_at timestamptz not null default now()
);
create index on auth.sessions (user_id);

create table auth.flow_state (
  auth_code uuid primary key default gen_random_uuid(),
  user_id uuid not null references auth.users on delete cascade,
  method text not null,
  code_challenge text not null,
  code_challenge_method text not null,
  created_at timestamptz not null default now(),
  issued_at timestamptz
);
create index on auth.flow_state (user_id);
