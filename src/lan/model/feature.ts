import { defineLogCategory } from '../../log/model/logCategories.ts'

defineLogCategory('wlanSync', 'lan_sync')
