-- The small panels of the daily hub, and the shop for activity coins.
local ACTIVE_POINTS, WECHAT, ACTIVE_COIN = 48, 208, 1562

activity[ACTIVE_POINTS] = 5248
activity[WECHAT] = 5408

function start.dailyPanels() return {stamina = {}, sponsored = 0, chests = by{newcomer = {}, manager = {true}}} end
daily.dailyPanels = {stamina = {}, sponsored = 0}

-- ---- free stamina
local HOURS, STAMINA, MOST_STAMINA, LATE_PRICE = {{12, 17}, {18, 19}, {20, 23}}, 60, 999, 20
local CLOSED, FREE, TAKEN, MISSED = 0, 1, 2, 3

local function meal(id, club)
  local hour, hours = clock().hour, HOURS[id]
  local status = club.dailyPanels.stamina[id] and TAKEN or hour < hours[1] and CLOSED or hour <= hours[2] and FREE or MISSED
  return {id = id, status = status, diamond = LATE_PRICE, tili = STAMINA}
end

answer[1077] = function(_, club) return {list = {meal(1, club), meal(2, club)}, threevo = meal(3, club)} end

extend(1135, function(data, _, club)
  for id = 1, #HOURS do
    if meal(id, club).status == FREE then data.addTiliStatus = 1 end
  end
end)

answer[1078] = function(asked, club)
  local late = asked.type == 1
  if not HOURS[asked.id] or meal(asked.id, club).status ~= (late and MISSED or FREE) then refuse("现在不能领取") end
  if club.tili + STAMINA > MOST_STAMINA then refuse("体力已满，先去比赛吧") end
  if late then spend{[DIAMOND] = LATE_PRICE} end
  club.dailyPanels.stamina[asked.id] = true
  local given = gain{[TILI] = STAMINA}
  return {tili = club.tili, propList = given}
end

-- ---- the sponsor
local SPONSORSHIPS, HIGHEST_VIP = 3, 12

local function offer(club)
  local bought = club.dailyPanels.sponsored
  return {count = SPONSORSHIPS + math.min(club.vip, HIGHEST_VIP) - bought, diamond = 10 * (bought + 1), coin = 20000 + 5000 * bought,
          vip = math.min(club.vip + 1, HIGHEST_VIP)}
end

answer[1079] = function(_, club) return offer(club) end

answer[1080] = function(_, club)
  local taken = offer(club)
  if taken.count < 1 then refuse("今天的赞助次数已经用完") end
  spend{[DIAMOND] = taken.diamond}
  gain{[COIN] = taken.coin}
  club.dailyPanels.sponsored = club.dailyPanels.sponsored + 1
  return merge(offer(club), {newCoin = tostring(club.coin), newDiamond = club.diamond})
end

-- ---- the week's chests
local POINTS_A_CHEST, CHESTS = 100, 7

weekly.dailyPanels = {chests = {}}
local points = require("Daily/tasks").pointsThisWeek

local function chest(place, club)
  return {id = 480 + place, sumMoney = POINTS_A_CHEST * place,
          awardStatus = club.dailyPanels.chests[place] and TAKEN or flag(points(club) >= POINTS_A_CHEST * place),
          propList = goods{[DIAMOND] = 20 * place, [ACTIVE_COIN] = 10 * place, [COIN] = 10000 * place}}
end

answer[1601] = function(_, club)
  return {propNum = points(club), remainingTime = secondsLeft(7),
          awardList = list(range(1, CHESTS), function(place) return chest(place, club) end)}
end

answer[1602] = function(asked, club)
  local place = asked.id - 480
  if place < 1 or chest(place, club).awardStatus ~= 1 then refuse("现在不能领取") end
  club.dailyPanels.chests[place] = true
  return {awardList = gain(chest(place, club).propList)}
end

require("Store/shops").open(25, {currency = ACTIVE_COIN, goods = {
  {706, price = 10, buyCount = 5}, {717, num = 10, price = 20, buyCount = 3, hotStatus = 1},
  {754, name = "活跃礼包", price = 60, buyCount = 1, buyType = 2, packageList = {[717] = 5, [742] = 1}},
  {732, num = 2, price = 15, buyCount = 10, buyType = 3}, {742, price = 25}, {981, num = 5, price = 12},
  {982, num = 2, price = 30}, {701, price = 80, buyCount = 2}, {COIN, num = 50000, price = 18},
}})
