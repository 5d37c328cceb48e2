/*
 * Serves the handler with one set of needs, built at start and shared between requests.
 */
import { hostedNeeds } from '../_shared/hostedNeeds.ts'
import { handle } from './handler.ts'

const needs = hostedNeeds()
Deno.serve((request) => handle(request, needs))
