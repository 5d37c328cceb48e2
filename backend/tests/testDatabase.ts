export type Sql = <Row extends object = Record<string, unknown>>(
  text: string,
  ...parameters: readonly unknown[]
) => Promise<Row[]>

/** An account's id, nobody at all, or the server itself with all rights. */
export type Who = string | 'anon' | 'service_role' | 'server'

/** A database with the server's schema, on whatever runs it. */
export interface TestDatabase {
  /** Whole or not at all. Runs as REST would run it. */
  transact<Result>(who: Who, work: (sql: Sql) => Promise<Result>): Promise<Result>
  /** One statement in a transaction of its own. */
  as<Row extends object = Record<string, unknown>>(
    who: Who,
    text: string,
    ...parameters: readonly unknown[]
  ): Promise<Row[]>
  /** The account's id. */
  addAccount(name: string): Promise<string>
  close(): Promise<void>
}

type Transaction = <Result>(work: (sql: Sql) => Promise<Result>) => Promise<Result>

export function createTestDatabase(transaction: Transaction, close: () => Promise<void>): TestDatabase {
  const transact: TestDatabase['transact'] = (who, work) =>
    transaction(async (sql) => {
      if (who !== 'server') await sql(actAs(who))
      return await work(sql)
    })
  return {
    transact,
    close,
    as: (who, text, ...parameters) => transact(who, (sql) => sql(text, ...parameters)),
    addAccount: async (name) => {
      const [account] = await transact('server', (sql) =>
        sql<{ id: string }>(
          'insert into auth.users (id, email, raw_user_meta_data) values (gen_random_uuid(), $1, $2) returning id',
          `${name.toLowerCase()}@example.org`,
          JSON.stringify({ display_name: name }),
        ),
      )
      return account!.id
    },
  }
}

export function actAs(who: string): string {
  const isRole = who === 'anon' || who === 'service_role'
  const claims = isRole ? { role: who } : { role: 'authenticated', sub: who }
  return `select set_config('role', '${claims.role}', true),
    set_config('request.jwt.claims', '${JSON.stringify(claims)}', true)`
}
