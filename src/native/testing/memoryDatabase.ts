import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { TextDecoder } from 'node:util';

import type { SqlDatabase, SqlRow, SqlValue } from '../database';

const ENGINE = join(dirname(require.resolve('expo-sqlite/package.json')), 'web/wa-sqlite');
const ROW = 100;

/** A real database for unit tests: the engine that browsers use, in memory. */
export async function openMemoryDatabase(): Promise<SqlDatabase> {
  // The engine reads texts that the phone's own decoder does not know.
  Object.assign(globalThis, { TextDecoder });
  const { default: createEngine } = jest.requireActual(join(ENGINE, 'wa-sqlite.js'));
  const { Factory } = jest.requireActual(join(ENGINE, 'sqlite-api.js'));
  const engine = await createEngine({ wasmBinary: readFileSync(join(ENGINE, 'wa-sqlite.wasm')) });
  const sqlite = Factory(engine);
  const database = await sqlite.open_v2(':memory:');

  return {
    async run(source: string, values: readonly SqlValue[]): Promise<SqlRow[]> {
      const rows: SqlRow[] = [];
      for await (const statement of sqlite.statements(database, source)) {
        values.forEach((value, index) => sqlite.bind(statement, index + 1, value));
        while ((await sqlite.step(statement)) === ROW) {
          const names: string[] = sqlite.column_names(statement);
          const cells: SqlValue[] = sqlite.row(statement);
          rows.push(Object.fromEntries(names.map((name, index) => [name, cells[index]])));
        }
      }
      return rows;
    },
  };
}
