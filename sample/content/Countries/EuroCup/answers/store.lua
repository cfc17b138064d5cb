-- The shop of the euro cup. Its score comes from the ladder.
local shops = require "Store/shops"
local FIRST_ID = 290100
local GOODS = {{717, num = 10, price = 60, limit = 5}, {706, num = 5, price = 40, limit = 3}, {701, num = 20, price = 30, limit = 10},
               {742, num = 2, price = 90, limit = 2}, {713, num = 50000, price = 50, limit = 1}, {754, num = 1, price = 200, limit = 1},
               {310001, num = 1, price = 20, limit = 1}}

shops.open(10, {})

function start.euroScore() return by{newcomer = 0, manager = 30, veteran = 500} end
function start.euroBought() return {} end

local function bought(club, id) return club.euroBought.day == today() and club.euroBought[id] or 0 end

answer[1421] = function(_, club)
  return {status = 1, remainTime = secondsToMidnight(), europeScore = club.euroScore,
          mallresp = list(GOODS, function(entry, place)
            local item = row("common_property", {type = entry[1]})
            return {id = FIRST_ID + place, buyCount = entry.limit, goodsId = entry[1], goodsNum = entry.num,
                    disCountPrice = 0, price = entry.price, buyType = 1, type = ITEM, toBuyCount = bought(club, FIRST_ID + place),
                    mallType = 10, name = item.name .. " ×" .. entry.num, icon = entry[1], icon2 = 0, icon3 = "",
                    cardName = item.name, desc = item.desc, resetDiamond = 0, activityType = 0, remainingTime = 0}
          end)}
end

answer[1422] = function(asked, club)
  local entry = GOODS[asked.goodsId - FIRST_ID] or refuse("没有这件商品")
  local count = bought(club, asked.goodsId)
  if count >= entry.limit then refuse("已达到购买上限") end
  if club.euroScore < entry.price then refuse("欧洲杯积分不足") end
  club.euroScore = club.euroScore - entry.price
  if club.euroBought.day ~= today() then club.euroBought = {day = today()} end
  club.euroBought[asked.goodsId] = count + 1
  gain{[entry[1]] = entry.num}
  return {id = asked.goodsId, list = goods{{id = entry[1], num = entry.num}}}
end
