import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { TextDecoder } from 'node:util';
import { setFlagsFromString } from 'node:v8';

import type { SqlDatabase, SqlRow, SqlValue } from '../storage/database';

const ENGINE = join(dirname(require.resolve('expo-sqlite/package.json')), 'web/wa-sqlite');
const ROW = 100;

let engine: Promise<any> | undefined;

async function loadEngine(): Promise<any> {
  // Compiling it a second time for speed would only hold up the end of the tests.
  setFlagsFromString('--liftoff-only');
  // It reads texts that the phone's own decoder does not know.
  Object.assign(globalThis, { TextDecoder });
  const { default: create } = jest.requireActual(join(ENGINE, 'wa-sqlite.js'));
  const { Factory } = jest.requireActual(join(ENGINE, 'sqlite-api.js'));
  return Factory(await create({ wasmBinary: readFileSync(join(ENGINE, 'wa-sqlite.wasm')) }));
}

/** A new database for a unit test: the engine that browsers use, in memory. */
export async function openMemoryDatabase(): Promise<SqlDatabase> {
  const sqlite = await (engine ??= loadEngine());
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
