import { defineLogCategory } from '../../log/model/logCategories.ts'

defineLogCategory('midi', 'midi')
defineLogCategory('osc', 'osc')
defineLogCategory('dmx', 'dmx')
defineLogCategory('controls', 'footswitch', 'keyboard')
