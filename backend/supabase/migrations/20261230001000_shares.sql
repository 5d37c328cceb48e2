-- Songs and setlists that one musician sends another. The files lie in the bucket "shares", in a folder for each share.

create table shares (
  id uuid primary key default gen_random_uuid(),
  sender_id text not null,
  recipient_id text not null,
  kind text not null check (kind in ('song', 'setlist')),
  -- Reports need to show it, so it is not encrypted.
  payload_json jsonb not null check (jsonb_typeof(payload_json) = 'object'),
  preview jsonb not null default '{}',
  -- By index, with "sha256" and "bytes".
  attachments jsonb not null default '[]',
  state text not null default 'waiting'
    check (state in ('waiting', 'taken', 'declined', 'cancelled', 'withdrawn')),
  created_at timestamptz not null default now(),
  expires_at timestamptz not null default now() + interval '30 days'
);
create index on shares (recipient_id, created_at);
create index on shares (sender_id);
alter table shares enable row level security;
create policy "the recipient" on shares for select to authenticated using (recipient_id = (select private.caller()));
grant select on shares to authenticated;

create function private.file_of_share(share uuid, index int) returns text language sql immutable as $$
  select format('%s/%s', share, index)
$$;

/* What the sender's device has not uploaded yet would fail to open. */
create function private.has_all_files(share public.shares) returns boolean
language sql stable set search_path = '' as $$
  select not exists (
    select from jsonb_array_elements(share.attachments) as attachment
    where not exists (
      select from storage.objects
      where bucket_id = 'shares' and name = private.file_of_share(share.id, (attachment ->> 'index')::int)
    )
  )
$$;

/* What the inbox shows before the share is taken. */
create function private.preview_of(payload jsonb) returns jsonb language sql immutable as $$
  select jsonb_strip_nulls(jsonb_build_object(
    'title', coalesce(payload #> '{setlist,title}', payload #> '{song,title}'),
    'song_count', case jsonb_typeof(payload #> '{setlist,entries}')
      when 'array' then jsonb_array_length(payload #> '{setlist,entries}')
    end
  ))
$$;

create function send_shares(p_caller text, p_recipient_ids text[], p_kind text, p_payload jsonb, p_attachments jsonb)
returns jsonb language plpgsql security definer set search_path = '' as $$
declare
  stranger text := (
    select recipient from unnest(p_recipient_ids) as recipient
    where not private.are_connected(p_caller, recipient) limit 1
  );
  sent jsonb;
begin
  if private.is_suspended(p_caller) then
    return '{"error": "sharing_suspended"}';
  elsif stranger is not null then
    return jsonb_build_object('error', 'not_connected', 'user_id', stranger);
  end if;
  with made as (
    insert into public.shares (sender_id, recipient_id, kind, payload_json, preview, attachments)
    select distinct p_caller, recipient, p_kind, p_payload, private.preview_of(p_payload), p_attachments
    from unnest(p_recipient_ids) as recipient
    returning id
  )
  select jsonb_agg(jsonb_build_object('id', id)) into sent from made;
  return jsonb_build_object('shares', coalesce(sent, '[]'));
end $$;

create function list_incoming_shares(p_caller text) returns jsonb
language sql stable security definer set search_path = '' as $$
  select jsonb_build_object('items', coalesce(jsonb_agg(jsonb_build_object(
    'id', share.id, 'sender_id', sender_id, 'sender_name', private.name_of(sender_id), 'sender_email', email,
    'kind', kind, 'preview', preview, 'attachment_count', jsonb_array_length(attachments),
    'total_bytes', (select coalesce(sum((value ->> 'bytes')::bigint), 0) from jsonb_array_elements(attachments)),
    'created_at', created_at, 'expires_at', expires_at
  ) order by created_at desc), '[]'))
  from public.shares as share left join public.profiles as sender on sender.id = sender_id
  where recipient_id = p_caller and state = 'waiting' and expires_at > now() and private.has_all_files(share)
$$;

/* Answers again until the recipient has confirmed that the content arrived. */
create function accept_share(p_caller text, p_id uuid) returns jsonb
language sql stable security definer set search_path = '' as $$
  select coalesce((
    select jsonb_build_object(
      'id', share.id, 'sender_id', sender_id, 'sender_name', private.name_of(sender_id), 'kind', kind,
      'payload', payload_json, 'attachments', attachments
    )
    from public.shares as share
    where id = p_id and recipient_id = p_caller and state = 'waiting' and expires_at > now()
      and private.has_all_files(share)
  ), '{"error": "share_not_found"}')
$$;

/* The recipient takes or declines a share, its sender cancels it. Twice is no fault: the first answer may be lost. */
create function settle_share(p_caller text, p_id uuid, p_state text) returns jsonb
language plpgsql security definer set search_path = '' as $$
declare
  share public.shares;
begin
  select * into share from public.shares
  where id = p_id and case when p_state = 'cancelled' then sender_id else recipient_id end = p_caller for update;
  if share is null or share.state not in ('waiting', p_state) then
    return '{"error": "share_not_found"}';
  end if;
  update public.shares set state = p_state where id = share.id and state <> p_state;
  return jsonb_build_object('attachments', share.attachments);
end $$;

/* The inbox hides a share until its files are there, and must be told that they are. */
create function private.tell_of_files() returns trigger
language plpgsql security definer set search_path = '' as $$
begin
  update public.shares as share set state = state
  where id::text = split_part(new.name, '/', 1) and private.has_all_files(share);
  return null;
end $$;
do $$
begin
  create trigger tell_of_shared_files after insert on storage.objects
    for each row when (new.bucket_id = 'shares') execute function private.tell_of_files();
exception when insufficient_privilege then
  -- Some projects may not watch this table. There, such a share appears when the inbox is opened.
  raise notice 'Nobody is told at once of shares with files';
end $$;
