/*
 * Reads the relations and functions of "public" from PostgreSQL's system tables once for each
 * readCatalog, then answers from memory. Both look-ups return what they find or throw a 404, so
 * callers need not check for nothing. What is created afterwards stays unknown to that catalog.
 */
import type { Sql } from '../database.ts'
import { RestFault } from './restFault.ts'

export interface Relation {
  readonly name: string
  readonly columns: readonly string[]
  readonly primaryKey: readonly string[]
}

export interface Routine {
  readonly name: string
  readonly parameters: readonly {
    readonly name: string
    readonly type: string
    readonly isOptional: boolean
  }[]
  readonly returnsSet: boolean
  /** "row" has columns, "value" does not. */
  readonly returns: 'row' | 'value' | 'nothing'
}

/** What "public" offers. It says what is missing, before PostgreSQL is asked. */
export interface Catalog {
  findRelation(name: string): Relation
  findRoutine(name: string, given: readonly string[]): Routine
}

export async function readCatalog(sql: Sql): Promise<Catalog> {
  const relations = new Map(
    (await sql<Relation>(relationsQuery)).map((relation) => [relation.name, relation]),
  )
  const routines = await sql<Routine>(routinesQuery)
  return {
    findRelation: (name) => {
      const found = relations.get(name)
      if (found) return found
      throw new RestFault(404, 'PGRST205', `Could not find the table 'public.${name}' in the schema cache`)
    },
    findRoutine: (name, given) => {
      // Every given name must be known, and no required parameter may be missing. For f(a, b
      // default 1), the names a or a and b fit; b alone or a and c do not.
      const takes = ({ parameters }: Routine) =>
        given.every((parameter) => parameters.some((known) => known.name === parameter)) &&
        parameters.every((known) => known.isOptional || given.includes(known.name))
      // Of several overloads that fit, the first in the list is taken.
      const found = routines.find((routine) => routine.name === name && takes(routine))
      if (found) return found
      // Sorts a copy, so the caller's list keeps its order: b and a are shown as "(a, b)".
      const call = given.length ? `(${[...given].sort().join(', ')})` : ' without parameters'
      const sought = given.length
        ? `with parameters ${[...given].sort().join(', ')} or with a single unnamed json/jsonb parameter`
        : 'without parameters'
      throw new RestFault(
        404,
        'PGRST202',
        `Could not find the function public.${name}${call} in the schema cache`,
        {
          details: `Searched for the function public.${name} ${sought}, but no matches were found in the schema cache.`,
        },
      )
    },
  }
}

/**
 * The kinds are tables, partitioned tables, views and materialized views. The latter two have no
 * primary key constraint, so their primaryKey is an empty array.
 */
const relationsQuery = `
  select
    relname as name,
    array(
      select attname::text from pg_attribute
      where attrelid = pg_class.oid and attnum > 0 and not attisdropped order by attnum
    ) as columns,
    array(
      select attname::text from pg_constraint join pg_attribute on attrelid = conrelid and attnum = any(conkey)
      where conrelid = pg_class.oid and contype = 'p'
    ) as "primaryKey"
  from pg_class
  where relnamespace = 'public'::regnamespace and relkind in ('r', 'p', 'v', 'm')`

/**
 * Defaults belong to the last input parameters: with three parameters and one default, only
 * position 3 is greater than 3 - 1 and so optional. The coalesce gives a function without
 * parameters an empty list instead of null. Procedures, aggregates and trigger functions are left
 * out.
 */
const routinesQuery = `
  select
    proname as name,
    proretset as "returnsSet",
    case
      when prorettype = 'void'::regtype then 'nothing'
      when typtype = 'c' or prorettype = 'record'::regtype then 'row'
      else 'value'
    end as returns,
    coalesce(
      (
        select json_agg(json_build_object(
          'name', parameter.name,
          'type', format_type(parameter.type, null),
          'isOptional', parameter.position > pronargs - pronargdefaults
        ) order by parameter.position)
        from unnest(proargnames[1:pronargs], proargtypes::oid[]) with ordinality parameter (name, type, position)
      ),
      '[]'
    ) as parameters
  from pg_proc join pg_type on pg_type.oid = prorettype
  where pronamespace = 'public'::regnamespace and prokind = 'f' and prorettype <> 'trigger'::regtype`
