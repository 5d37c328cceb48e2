-- A device that makes its library that of the account asks again when it gets no answer, and must not follow itself.

alter table user_library_sync_state add column repair_id text;

/*
 * Raises the generation above `p_from`, unless another repair has done so. Returns the generation that this repair has
 * made, also when it asks once more; null when another one was first.
 */
create function raise_library_generation(p_from bigint, p_repair text) returns bigint
language plpgsql security definer set search_path = '' as $$
declare
  raised bigint;
begin
  insert into public.user_library_sync_state (user_id, library_generation) values (private.caller(), 1)
  on conflict do nothing;
  update public.user_library_sync_state set library_generation = p_from + 1, repair_id = p_repair
  where user_id = private.caller() and library_generation = p_from;
  select library_generation into raised from public.user_library_sync_state
  where user_id = private.caller() and library_generation = p_from + 1 and repair_id = p_repair;
  return raised;
end $$;
grant execute on function raise_library_generation(bigint, text) to authenticated;
