local shops = require "Store/shops"

function start.treasurePoints() return by{newcomer = 0, manager = 320, veteran = 6400} end

local function open(mallType, purse, factor, isOpen)
  shops.open(mallType, {purse = purse, closes = true, isOpen = isOpen, goods = {
    {701, num = 2, price = 20 * factor, buyCount = 5}, {992, price = 60 * factor, buyCount = 1},
    {754, name = "探险礼包", price = 30 * factor, buyCount = 3, packageList = {[717] = 20, [742] = 10}, hotStatus = 1},
    {706, num = 2, price = 8 * factor}, {982, num = 3, price = 12 * factor, buyCount = 20}}})
end
open(16, "treasurePoints", 2)
-- For the newcomer, this is the shop of the new server.
open(18, "starPoints", 1, function() return by{newcomer = false, manager = true} end)
