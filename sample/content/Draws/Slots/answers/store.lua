-- The shop of the slot machine, for its points.
local shops = require "Store/shops"
shops.open(7, {purse = "fruit", closes = true, goods = {
  {701, num = 2, price = 60, buyCount = 5}, {992, price = 400, disCountPrice = 200, buyCount = 1, buyType = 2},
  {717, num = 10, price = 30, buyCount = 10, buyType = 3}, {706, num = 2, price = 25},
}})
