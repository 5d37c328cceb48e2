import type { Sqlite, SqliteConnection } from '../../platform/sqlite.ts'

/**
 * The lower-cased texts of the songs, and which three letters stand together in which of them. All of it can be made
 * anew from the library, so a power cut may take what was written last, but not break the file.
 */
export function openTextIndex(sqlite: Sqlite, path: string): SqliteConnection {
  const index = sqlite.open(path)
  index.exec(`
    PRAGMA page_size = 16384;
    PRAGMA busy_timeout = 5000;
    PRAGMA journal_mode = WAL;
    PRAGMA synchronous = NORMAL;
    CREATE TABLE IF NOT EXISTS songs (
      number INTEGER PRIMARY KEY, id TEXT UNIQUE, state TEXT NOT NULL, sort_artist TEXT
    );
    CREATE INDEX IF NOT EXISTS named ON songs (sort_artist) WHERE sort_artist IS NOT NULL;
    CREATE TABLE IF NOT EXISTS texts (number INTEGER PRIMARY KEY, text BLOB NOT NULL);
    CREATE VIRTUAL TABLE IF NOT EXISTS trigrams USING fts5 (
      text, content = 'texts', content_rowid = 'number', columnsize = 0, detail = none,
      tokenize = 'trigram case_sensitive 1'
    )`)
  return index
}
