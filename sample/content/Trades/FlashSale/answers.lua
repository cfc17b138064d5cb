-- Goods at reduced prices. Some have a rush every other half hour, for all players and at an even lower price.
local HALF_HOUR, RUNNING, COMING, OVER = 1800, 0, 1, 2
local SALE = {
  {item = 717, num = 100, origin = 500, buy = 300, rush = 99, most = 3, stock = 20, first = true},
  {item = 701, num = 10, origin = 600, buy = 420, most = 2},
  {item = 992, num = 1, origin = 400, buy = 280, rush = 120, most = 1, stock = 8},
  {item = 742, num = 20, origin = 260, buy = 160, rush = 60, most = 5, over = true},
  {item = 1135, num = 5, origin = 600, buy = 480, most = 4},
}

activity[87] = 5687

-- "window": the hours in which the home screen shows the sale, "0-600"
function start.flashSale() return {bought = {}, rushed = {}} end

weekly.flashSale = {bought = {}, rushed = {}}

-- Returns the phase of a rush, and the seconds until the next phase.
local function phaseOf(entry)
  if entry.over then return OVER, 0 end
  local second = now() % (2 * HALF_HOUR)
  return (second < HALF_HOUR) == (entry.first or false) and RUNNING or COMING, HALF_HOUR - second % HALF_HOUR
end

local function stockOf(club, id) return (SALE[id].stock or 0) - (club.flashSale.rushed[id] or 0) end

answer[1958] = function(_, club)
  return {countDown = secondsLeft(7), userGoodsList = list(SALE, function(entry, id)
    local phase, seconds = phaseOf(entry)
    if not entry.rush then phase, seconds = 0, 0 end
    return {id = id, propName = row("common_property", {type = entry.item}).name .. " ×" .. entry.num, originPrice = entry.origin,
            buyPrice = entry.buy, rushPrice = entry.rush or 0, buyNum = club.flashSale.bought[id] or 0, maxBuyNum = entry.most,
            rushNum = stockOf(club, id), countDown = seconds, canRush = flag(entry.rush), rushStatus = phase,
            prop = goods{[entry.item] = entry.num}[1]}
  end)}
end

local function sell(club, id, price, counted)
  spend{[DIAMOND] = price}
  counted[id] = (counted[id] or 0) + 1
  local won = gain{[SALE[id].item] = SALE[id].num}
  return {diamond = club.diamond, propList = won}
end

answer[1959] = function(asked, club)
  local entry, bought = SALE[asked.goodsId] or refuse("没有这件商品"), club.flashSale.bought
  if (bought[asked.goodsId] or 0) >= entry.most then refuse("已达到购买上限") end
  return sell(club, asked.goodsId, entry.buy, bought)
end

answer[1960] = function(asked, club)
  local entry = SALE[asked.goodsId]
  if not entry or not entry.rush or phaseOf(entry) ~= RUNNING or stockOf(club, asked.goodsId) < 1 then refuse("抢购已经结束") end
  return sell(club, asked.goodsId, entry.rush, club.flashSale.rushed)
end

answer[1961] = function()
  return {userRanklist = list(rivals(8), function(club, place)
    return {teamName = club.teamName, channel = club.channel, sid = club.sid, buyTime = string.format("20:00:%02d.%d", place, place * 7 % 10)}
  end)}
end

extend(1627, function(data, _, club) data.doubleElevenTimeList = {club.flashSale.window} end)
