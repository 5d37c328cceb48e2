-- The synced tables, column for column as the app declares them.

create table genres (
  like private.synced including all,
  primary key (id),
  name text not null
);

create table artists (
  like private.synced including all,
  primary key (id),
  name text not null,
  user_id text not null,
  email text,
  constraint artists_owner_user_uidx unique (owner_id, user_id)
);

create table chords (
  like private.synced including all,
  primary key (id),
  root text not null,
  quality text not null,
  name text not null,
  notes text not null,
  check (owner_id is null)
);

create table chord_fingerings (
  like private.synced including all,
  primary key (id),
  chord_id text not null constraint chord_fingerings_chord_id_fkey references chords on delete cascade,
  instrument text not null,
  tuning_id text not null,
  positions text not null,
  fingers text not null,
  base_fret bigint not null default 1,
  barre_strings text,
  barre_fret bigint,
  is_favorite boolean not null default false,
  is_user_created boolean not null default false,
  bass_note text,
  sort_order bigint not null default 0
);

create table bands (
  like private.synced including all,
  primary key (id),
  name text not null,
  description text,
  -- An archived band reaches devices as a deleted one.
  archived_at timestamptz
);

create table band_account_memberships (
  like private.synced including all,
  primary key (id),
  band_id text not null references bands on delete cascade,
  user_id text not null,
  role text not null check (role in ('owner', 'admin', 'member', 'viewer')),
  status text not null default 'active' check (status in ('active', 'removed')),
  invited_by text,
  unique (band_id, user_id)
);

create table band_members (
  like private.synced including all,
  primary key (id),
  band_id text not null references bands on delete cascade,
  name text not null default '',
  artist_id text references artists on delete set null,
  user_id text,
  account_role text,
  role text,
  position bigint not null default 0,
  constraint band_members_band_user_unique unique (band_id, user_id)
);

create table band_keys (
  like private.synced including all,
  primary key (id),
  band_id text not null references bands on delete cascade,
  user_id text not null,
  wrapped_key text not null,
  wrapped_by text
);

create table tags (
  like private.synced including all,
  primary key (id),
  name text not null,
  type text not null default 'custom',
  color text
);

create table songs (
  like private.synced including all,
  primary key (id),
  content_modified_at timestamptz,
  title text not null,
  artist text not null default '',
  album text,
  genre_id text,
  song_key text,
  tempo bigint,
  capo bigint,
  playtime bigint,
  chordpro_text text,
  rating bigint,
  archived_at timestamptz,
  notes text,
  display_settings text,
  playback_settings text,
  transpose_steps bigint not null default 0,
  song_content_kind text not null default 'chordpro',
  attachment_json text,
  workflow_status bigint
);

create table dmx_fixtures (
  like private.synced including all,
  primary key (id),
  name text not null,
  manufacturer text,
  model text,
  universe bigint not null,
  base_address bigint not null,
  channel_count bigint not null,
  channel_map_json text not null,
  notes text,
  sort_order bigint not null default 0
);

create table dmx_scenes (
  like private.synced including all,
  primary key (id),
  name text not null,
  description text,
  fade_in_ms bigint,
  values_json text not null,
  sort_order bigint not null default 0
);

create table dmx_chases (
  like private.synced including all,
  primary key (id),
  name text not null,
  step_time_ms bigint not null,
  loop boolean not null default true,
  steps_json text not null,
  sort_order bigint not null default 0
);

create table setlists (
  like private.synced including all,
  primary key (id),
  title text not null,
  band_id text references bands on delete set null,
  description text,
  event_date timestamptz,
  event_location text,
  archived_at timestamptz
);

create table setlist_songs (
  like private.synced including all,
  primary key (id),
  setlist_id text not null references setlists on delete cascade,
  song_id text not null,
  position bigint not null,
  key_override text,
  transpose_steps bigint,
  notes text,
  dmx_cue_ref text
);

create table band_songs (
  like private.synced including all,
  primary key (id),
  band_id text not null references bands on delete cascade,
  song_id text not null,
  payload text not null,
  payload_hash text
);

create table band_song_prefs (
  like private.synced including all,
  primary key (id),
  band_id text not null references bands on delete cascade,
  song_id text not null,
  transpose_steps bigint,
  display_settings text,
  playback_settings text,
  notes text,
  key_override text,
  rating bigint,
  hidden boolean not null default false,
  constraint band_song_prefs_band_song_user_uidx unique (band_id, song_id, owner_id)
);

create table song_tags (
  like private.synced including all,
  primary key (id),
  song_id text not null references songs on delete cascade,
  tag_id text not null references tags on delete cascade
);

create table display_layouts (
  like private.synced including all,
  primary key (id),
  name text not null,
  settings_json text not null
);

create table print_layouts (
  like private.synced including all,
  primary key (id),
  name text not null,
  settings_json text not null
);

create table setlist_print_layouts (
  like private.synced including all,
  -- The id is the setlist's: each member of a band has a layout of its own for it.
  primary key (id, owner_id),
  settings_json text not null
);

create table fingering_favorites (
  like private.synced including all,
  primary key (id),
  fingering_id text not null,
  is_favorite boolean not null default false
);

create table song_sticky_notes (
  like private.synced including all,
  primary key (id),
  song_id text not null,
  content text not null default '',
  title text not null default '',
  title_font_family text,
  title_font_size double precision not null default 20,
  title_font_color bigint not null default 4278190080,
  title_bold boolean not null default true,
  title_italic boolean not null default false,
  content_bold boolean not null default false,
  content_italic boolean not null default false,
  pos_dx double precision not null default 0.05,
  pos_dy double precision not null default 0.05,
  width_frac double precision not null default 0.3,
  height_frac double precision not null default 0.2,
  font_family text,
  font_size double precision not null default 16,
  font_color bigint not null default 4278190080,
  paper_color bigint not null default 4294964637,
  locked boolean not null default false,
  hidden boolean not null default false,
  z_index bigint not null default 0
);

create table setlist_sticky_notes (
  like private.synced including all,
  primary key (id),
  setlist_id text not null references setlists on delete cascade,
  setlist_entry_id text,
  content text not null default '',
  title text not null default '',
  title_font_family text,
  title_font_size double precision not null default 20,
  title_font_color bigint not null default 4278190080,
  title_bold boolean not null default true,
  title_italic boolean not null default false,
  content_bold boolean not null default false,
  content_italic boolean not null default false,
  pos_dx double precision not null default 0.05,
  pos_dy double precision not null default 0.05,
  width_frac double precision not null default 0.3,
  height_frac double precision not null default 0.2,
  font_family text,
  font_size double precision not null default 16,
  font_color bigint not null default 4278190080,
  paper_color bigint not null default 4294964637,
  locked boolean not null default false,
  hidden boolean not null default false,
  z_index bigint not null default 0
);

create table user_settings (
  like private.synced including all,
  primary key (id),
  key text not null,
  value text
);

-- One active row for each: a device that joins late replaces what was withdrawn.
create unique index band_keys_active_uidx on band_keys (band_id, user_id) where deleted_at is null;
create unique index band_songs_active_uidx on band_songs (band_id, song_id) where deleted_at is null;
