-- The national day: points for recharging and for spending, with a shop for each. The id of each activity is 5200 plus
-- its type.
local INFO, CHARGE, CONSUME = 36, 85, 86
local ITEM_OF = {[CHARGE] = 1067, [CONSUME] = 1068}

-- A newcomer has not spent enough for the second kind of points.
local function isOpen(type) return type ~= CONSUME or by{newcomer = false, manager = true} end

-- A point for each diamond.
after("paid", function(diamonds) gain{[ITEM_OF[CHARGE]] = diamonds} end)
after(DIAMOND, function(diamonds)
  if isOpen(CONSUME) then gain{[ITEM_OF[CONSUME]] = diamonds} end
end)

activity[INFO] = 5200 + INFO
for _, type in ipairs{CHARGE, CONSUME} do
  activity[type] = function() return isOpen(type) and 5200 + type end
end

answer[1490] = function() return {titile = "节日狂欢", desc = "节日期间，充值可以获得积分。", remainingTime = secondsLeft(7), jump = 0} end

answer[1936] = function(asked)
  return {countDown = secondsLeft(7), userPoints = {num = count(ITEM_OF[asked.type])},
          showPropList = merge(goods("992-1#701-10#706-5"), {[4] = {
            type = 4, id = 9001, num = 1, icon1 = 754, name = "节日礼包", propList = goods("717-20#742-10")}})}
end

local shops = require "Store/shops"
local function open(mallType, type, factor)
  shops.open(mallType, {currency = ITEM_OF[type], closes = true, isOpen = function() return isOpen(type) end, goods = {
    {701, num = 2, price = 10 * factor, buyCount = 5}, {992, price = 60 * factor, buyCount = 1, buyType = 2},
    {754, name = "节日礼包", price = 30 * factor, buyCount = 3, packageList = {[717] = 20, [742] = 10}, hotStatus = 1},
    {706, num = 2, price = 8 * factor}, {982, num = 3, price = 12 * factor, buyCount = 20, buyType = 3},
  }})
end
open(21, CHARGE, 5)
open(22, CONSUME, 10)
