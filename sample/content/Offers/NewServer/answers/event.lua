-- The first days of a new server: daily gifts, rewards for recharging and for ranks, and star players. The id of each
-- activity is 5200 plus its type.
local GIFTS, RECHARGE, RANKS, STARS = 29, 30, 31, 32
local VIP_TOO_LOW = 4406
local FOR_SALE, SOLD = 1, 2             -- status of gifts
local LOCKED, READY, TAKEN = 1, 2, 3    -- status of rewards
local FREE = 1
local WORLD_RANK = 14  -- the feature

local OFFERS = {  -- price, former price, VIP level, goods
  {{30, 60, 0, "717-10#742-2"}, {80, 200, 0, "701-3#706-2"}, {188, 500, 3, "992-1#982-5"}},
  {{40, 100, 0, "732-3#713-20000"}, {98, 240, 0, "706-5#717-20"}, {268, 680, 4, "1124-1#701-8"}},
  {{50, 120, 0, "981-20#742-5"}, {128, 320, 0, "701-5#713-50000#717-10"}, {388, 980, 12, "992-2#701-10"}},
}
local REWARDS = {  -- recharged, goods
  {0, "713-20000#981-5"}, {6, "717-10#742-2"}, {30, "701-3#706-2"}, {128, "992-1#717-30"}, {648, "1124-2#701-12"},
}
local PLACES = {  -- last rank that gets the goods, and the goods
  {1, "992-3#701-20"}, {3, "992-2#701-15"}, {10, "992-1#701-10"}, {50, "701-8"}, {200, "701-5"}, {500, "706-5"},
  {2000, "717-20"},
}
local PLAYERS = {10030201, 10030402, 10030603, 10030804, 10031005, 10031206}

for _, type in ipairs{GIFTS, RECHARGE, RANKS, STARS} do activity[type] = 5200 + type end

function start.newServer() return {gifts = {}, rewards = {}, ranks = {}} end
weekly.newServer = {gifts = {}, rewards = {}, ranks = {}}
function start.starPoints() return by{newcomer = 20, manager = 260, veteran = 9000} end
function login.newServer(data, club) data.dayRechargeAward = flag(not club.newServer.rewards[FREE]) end

-- Returns the offers of a weekday. They begin again after the last ones.
local function offersOf(day) return OFFERS[(day - 1) % #OFFERS + 1] end

local function gift(day, place, club)
  local offer = offersOf(day)[place]
  local id = 100 * day + place
  return {id = id, price = offer[1], desc = "", discountPrice = offer[2], vipLevel = offer[3],
          buyStatus = club.newServer.gifts[id] and SOLD or FOR_SALE, propList = goods(offer[4])}
end

answer[1475] = function(_, club)
  return {time = secondsLeft(7), newDay = weekday(), list = list(range(1, 7), function(day)
    return {day = day, awardList = list(offersOf(day), function(_, place) return gift(day, place, club) end)}
  end)}
end

answer[1476] = function(asked, club)
  local day, place = math.floor(asked.id / 100), asked.id % 100
  if day < 1 or day > weekday() or not offersOf(day)[place] then refuse("没有这个礼包") end
  local one = gift(day, place, club)
  if one.buyStatus ~= FOR_SALE then refuse("这个礼包已经买过了") end
  if club.vip < one.vipLevel then refuse("VIP等级不足", VIP_TOO_LOW) end
  spend{[DIAMOND] = one.price}
  club.newServer.gifts[one.id] = true
  return {diamond = club.diamond, awardList = gain(one.propList)}
end

-- Returns 0 until the club's level has opened the world ranking.
local function ownRank()
  local club = theClub()
  return club.level >= row("common_open_level", {type = WORLD_RANK}).level and club.worldRank.rank or 0
end

local function rewards(rows, taken, form)
  return {time = secondsLeft(7), newRank = ownRank(), awardList = list(rows, function(row, id)
    local desc, rank, reached = form(row)
    return {id = id, desc = desc, rank = rank, propList = goods(row[2]),
            awardStatus = taken[id] and TAKEN or reached and READY or LOCKED}
  end)}
end

local function rankRewards(club)
  return rewards(PLACES, club.newServer.ranks, function(row)
    return row[1] == 1 and "世界排名第1名" or "世界排名前" .. row[1] .. "名", row[1], ownRank() > 0 and ownRank() <= row[1]
  end)
end

local function rechargeRewards(club)
  return rewards(REWARDS, club.newServer.rewards, function(row) return "", row[1], timesDone("paid") >= 10 * row[1] end)
end

local function claim(answer, taken, id)
  local one = find(answer.awardList, {id = id})
  if not one or one.awardStatus ~= READY then refuse("还不能领取") end
  taken[id] = true
  return {awardList = gain(one.propList)}
end

answer[1477] = function(_, club) return rankRewards(club) end
answer[1478] = function(asked, club) return claim(rankRewards(club), club.newServer.ranks, asked.id) end
answer[1479] = function(_, club) return rechargeRewards(club) end
answer[1480] = function(asked, club) return claim(rechargeRewards(club), club.newServer.rewards, asked.id) end
answer[2240] = function(_, club) return claim(rechargeRewards(club), club.newServer.rewards, FREE) end

answer[1481] = function(_, club)
  return {time = secondsLeft(7), propNum = club.starPoints, list = list(PLAYERS, function(id, place)
    return {club = place, playerId = id}
  end)}
end

local shops = require "Store/shops"
shops.open(12, {purse = "starPoints", closes = true, goods = {
  {701, num = 2, price = 20, buyCount = 5}, {992, price = 80, buyCount = 1}, {717, num = 10, price = 15, buyCount = 10},
  {754, name = "巨星训练礼包", price = 60, buyCount = 2, packageList = {[706] = 5, [982] = 3}, hotStatus = 1},
  {742, num = 5, price = 10},
}})
