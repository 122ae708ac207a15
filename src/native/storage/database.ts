export type { SqlDatabase, SqlRow, SqlValue } from './sqliteFile';
export { openSqliteFile as openDatabase } from './sqliteFile';
