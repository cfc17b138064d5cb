local shops = require "Store/shops"

local function open(mallType, purse)
  shops.open(mallType, {purse = purse, closes = true, goods = {
    {701, num = 2, price = 40, buyCount = 5}, {992, price = 120, disCountPrice = 90, activityType = 2, remainingTime = 7, buyCount = 1},
    {754, name = "奥运礼包", price = 60, buyCount = 3, packageList = {[717] = 20, [742] = 10}, hotStatus = 1},
    {706, num = 2, price = 16}, {982, num = 3, price = 24, buyCount = 20}}})
end
open(11, "rioScore")
open(13, "flipScore")
