local shops = require "Store/shops"

local GOODS = {
  {717, num = 10, price = 40, buyCount = 20, hotStatus = 1},
  {754, name = "成长礼包", price = 480, disCountPrice = 288, activityType = 2, remainingTime = 7, buyCount = 3,
   buyType = 2, packageList = {[717] = 30, [742] = 5, [COIN] = 100000}},
  {706, num = 5, price = 50, disCountPrice = 35, activityType = 1, buyCount = 1, moreFromVip = 7},
  {742, price = 60, disCountPrice = 45, activityType = 1, buyCount = 10},
  {1135, price = 120, timeStatus = 1, timeRemainingTime = 7, buyCount = 5, buyType = 0},
  {COIN, num = 100000, price = 100},
  {1121, price = 30},
  {734, price = 80, disCountPrice = 60, activityType = 1, buyCount = 10},
  {1013, num = 5, price = 150, disCountPrice = 120, activityType = 1, buyCount = 6},
  {1147, num = 2, price = 90, buyCount = 10},
  {992, price = 200, buyCount = 3},
  {1124, price = 260, buyCount = 3},
  {1556, price = 60, buyCount = 5},
  {1122, price = 30},
  {1123, price = 100},
  {781, num = 400, price = 200},
}
-- Items that are sold ten at a time, for the price in their table.
for _, id in ipairs{776, 1066, 1132,                                                          -- for coaches
                    1104, 1105, 1084, 1085, 1156, 1106, 1096, 1107, 1097, 1126, 736, 1555,    -- for players
                    1127, 754, 755, 756, 757, 758, 1087, 1088, 1089, 1090, 1091, 1092, 1093,  -- for equipment
                    777, 778, 779, 780, 1558, 1559, 1560, 1561,                               -- for supporters
                    1168, 1684, 1685, 1081} do
  GOODS[#GOODS + 1] = {id, num = 10, price = row("common_property", {type = id}).price}
end

shops.open(2, {currency = DIAMOND, goods = GOODS})
