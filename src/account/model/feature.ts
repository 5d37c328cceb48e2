/*
 * Runs on import: hands 'networking' and five further names to defineLogCategory.
 */
import { defineLogCategory } from '../../log/model/logCategories.ts'

defineLogCategory('networking', 'auth', 'auth_deep_link', 'e2ee', 'identity', 'account_deletion')
