-- Whoever got no answer asks again, and then it must not happen twice.

/* A used code answers once more to whom it has connected. */
create or replace function redeem_connect_code(p_caller text, p_address text, p_code text)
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
  select * into found from private.connect_codes where code = p_code and expires_at > now() for update;
  if found.created_by = p_caller then
    return '{"error": "self_connect"}';
  elsif found is null or private.are_apart(found.created_by, p_caller) or private.is_suspended(found.created_by)
    or found.used_at is not null and not private.are_connected(found.created_by, p_caller)
  then
    insert into private.code_tries (account_id, address) values (p_caller, p_address);
    return '{"error": "code_invalid"}';
  end if;
  if found.used_at is null then
    update private.connect_codes set used_at = now() where code = found.code;
    insert into public.artists (id, owner_id, user_id, name, email)
    select gen_random_uuid(), owner, id, private.name_of(id), email
    from (values (p_caller, found.created_by), (found.created_by, p_caller)) as pair (owner, other)
    join public.profiles on id = other
    -- A name that she gave her friend stays.
    on conflict (owner_id, user_id) do update
      set email = excluded.email, deleted_at = null, updated_at = now();
  end if;
  select * into partner from public.profiles where id = found.created_by;
  return jsonb_build_object('user_id', partner.id, 'display_name', private.name_of(partner.id), 'email', partner.email);
end $$;

/* What waits already for a recipient is not sent again; only the files that it lacks are asked for. */
create or replace function send_shares(
  p_caller text, p_recipient_ids text[], p_kind text, p_payload jsonb, p_attachments jsonb
) returns jsonb language plpgsql security definer set search_path = '' as $$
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
  -- The first request may still be under way.
  perform pg_advisory_xact_lock(6, hashtext(p_caller));
  with waiting as (
    select distinct on (recipient_id) id, recipient_id from public.shares
    where sender_id = p_caller and recipient_id = any (p_recipient_ids) and state = 'waiting' and expires_at > now()
      and kind = p_kind and payload_json = p_payload and attachments = p_attachments
  ), made as (
    insert into public.shares (sender_id, recipient_id, kind, payload_json, preview, attachments)
    select distinct p_caller, recipient, p_kind, p_payload, private.preview_of(p_payload), p_attachments
    from unnest(p_recipient_ids) as recipient where recipient not in (select recipient_id from waiting)
    returning id
  ), share as (
    select id from waiting union all select id from made
  )
  select jsonb_agg(jsonb_build_object('id', id, 'missing', (
    select coalesce(jsonb_agg(index), '[]') from jsonb_array_elements(p_attachments) as attachment,
      lateral (select (attachment ->> 'index')::int as index) as place
    where not exists (
      select from storage.objects where bucket_id = 'shares' and name = private.file_of_share(share.id, index)
    )
  ))) into sent from share;
  return jsonb_build_object('shares', coalesce(sent, '[]'));
end $$;
