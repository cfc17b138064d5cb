-- The offers for recharging and for spending. The id of each activity is 5200 plus its type.
local FIRST, RISING, SPENDING, SINGLE, CHAIN, GATHERING, POINTS = 2, 19, 20, 54, 61, 62, 98
local DIRECT_COST, DIAMONDS_A_YUAN = 49, 10
local LOCKED, READY, TAKEN = 0, 1, 2

for _, type in ipairs{FIRST, RISING, SPENDING, SINGLE, CHAIN, GATHERING, POINTS, DIRECT_COST} do
  activity[type] = 5200 + type
end

function start.rechargeOffers(club)
  return {single = by{newcomer = 0, manager = 98, veteran = 198}, taken = {}, exchanged = {}, chain = {},
          spent = by{newcomer = 0, manager = 600, veteran = 4200}}
end
weekly.rechargeOffers = {single = 0, taken = {}, exchanged = {}, chain = {}, spent = 0}

-- ---- the first recharge

-- Returns the yuan of all recharges, not only of those of this week.
local function recharged() return theClub().vipDiamond / DIAMONDS_A_YUAN end

-- "value" is what the goods cost in the store, in diamonds.
local PACKAGES = {{money = 6, value = 120, goods = "714-60#717-10#713-20000"}, {money = 98, value = 1220, goods = "714-300#717-30#732-5#742-5"},
                  {money = 328, value = 1900, goods = "701-10#717-50#732-10#742-10"}, {money = 648, value = 5200, goods = "701-20#706-20#732-30#742-30"}}

-- The player gets each package with the recharge that reaches its sum.
after("paid", function(diamonds, club)
  local sum, offers = recharged(), club.rechargeOffers
  for _, package in ipairs(PACKAGES) do
    if sum >= package.money and sum - diamonds / DIAMONDS_A_YUAN < package.money then gain(package.goods) end
  end
  offers.single = math.max(offers.single, diamonds / DIAMONDS_A_YUAN)
end)

answer[1797] = function()
  return {rechargeMoney = recharged(), rechargeList = list(PACKAGES, function(package, place)
    return {id = place, needMoney = package.money, valueNum = package.value, propList = goods(package.goods)}
  end)}
end

answer[1066] = {propType1 = ITEM, propId1 = 717, propNum1 = 20, propType2 = ITEM, propId2 = 732, propNum2 = 5,
                propType3 = ITEM, propId3 = 742, propNum3 = 5, propType4 = ITEM, propId4 = 713, propNum4 = 50000,
                propType5 = 0, propId5 = 0, propNum5 = 0}

-- ---- single recharges

local SUMS = {{money = 6, goods = "714-30#713-20000"}, {money = 30, goods = "714-100#717-10#706-2"}, {money = 98, goods = "717-30#732-5#742-5"},
              {money = 198, goods = "701-5#717-50#732-10"}, {money = 328, goods = "701-10#732-20#742-20"}, {money = 648, goods = "701-20#706-20#732-30"}}

local function sums(club)
  return list(SUMS, function(sum, place)
    local id = 100 * SINGLE + place
    return {activityId = 5200 + SINGLE, id = id, sumMoney = sum.money, propList = goods(sum.goods),
            awardStatus = club.rechargeOffers.taken[id] and TAKEN or club.rechargeOffers.single >= sum.money and READY or LOCKED}
  end)
end

answer[1675] = function(_, club)
  return {titile = "单笔充值", desc = "活动期间单笔充值达到指定金额，即可领取对应奖励，每档限领一次。", remainingTime = secondsLeft(7), jump = 0,
          awardList = sums(club)}
end

local function claim(tiers, id, club)
  local tier = find(tiers, {id = id})
  if not tier or tier.awardStatus ~= READY then refuse("还不能领取") end
  club.rechargeOffers.taken[id] = true
  return gain(tier.propList)
end

answer[1676] = function(asked, club)
  claim(sums(club), asked.id, club)
  return object()
end

-- ---- the chain of packages; each is sold once

local CHAIN_GIFTS = {{money = 6, price = 18, goods = "714-60#717-10"}, {money = 30, price = 98, goods = "714-300#717-20#732-5"},
                     {money = 68, price = 228, goods = "701-5#717-50#732-10#742-10"}, {money = 98, price = 348, goods = "701-10#706-10#732-20#742-20#717-99"}}
local GIFT_IDS = 6100

for place, gift in ipairs(CHAIN_GIFTS) do
  require("Store/order").sell(GIFT_IDS + place, gift.money, function(club)
    gain(gift.goods)
    club.rechargeOffers.chain[place] = true
  end)
end

-- The page opens on the first package, so the sold ones come last.
answer[1704] = function(_, club)
  local gifts, sold = {}, {}
  for place, gift in ipairs(CHAIN_GIFTS) do
    local isSold = club.rechargeOffers.chain[place]
    local into = isSold and sold or gifts
    into[#into + 1] = {rechargeId = isSold and 0 or GIFT_IDS + place, pid = "gift.chain." .. place, money = gift.money,
                       price = gift.price, status = flag(isSold), propList = goods(gift.goods)}
  end
  for _, gift in ipairs(sold) do gifts[#gifts + 1] = gift end
  return {remainingTime = secondsLeft(7), chainRechargeRespList = gifts}
end

answer[1705] = function(asked, club)
  if asked.rechargeId > 0 and club.rechargeOffers.chain[asked.rechargeId - GIFT_IDS] then refuse("这个礼包已经买过了") end
  return object()
end

-- ---- the rankings

local RANK_PRIZES = {"701-30#706-30#732-50", "701-20#706-20#732-30", "701-10#706-10#732-20", "701-5#732-10"}
local PHASE = 1
local RECHARGED = {68800, 42600, 31200, 21800, 15980, 12960, 9880, 8880, 7260, 6480, 4980, 3980, 3280, 1980, 1280, 980, 680, 300, 60}
local SPENT = list(RECHARGED, function(diamonds) return 3 * diamonds end)

local LEAST = {[RISING] = 8888, [SPENDING] = 28888}  -- diamonds needed for a prize

local function places(type)
  local own = timesDone(type == SPENDING and DIAMOND or "paid")
  local all, rank = ranking(type == SPENDING and SPENT or RECHARGED, own)
  return all, rank, own
end

local mails, RANKS = require "Email", 1342
mails.prize(RANKS, "充值和消费排行", "你的排名奖励已送达。")
function weekly.rechargeRanks(club)
  for type, least in pairs(LEAST) do
    local _, rank, own = places(type)
    if own >= least then mails.send(club, RANKS, goods(RANK_PRIZES[math.min(rank, #RANK_PRIZES)])) end
  end
end

answer[RANKS] = function(asked)
  local places, rank, own = places(asked.activityId - 5200)
  local above = places[rank > 0 and rank - 1 or #places]
  return {remainingType = PHASE, remainingTime = secondsLeft(7), myRank = rank, consDiamond = own,
          differDiamond = above and above.score - own or 0, rankList = list(places, function(place, rank)
            return {rank = rank, teamName = place.team.teamName, uid = place.team.uid, propList = goods(RANK_PRIZES[math.min(rank, #RANK_PRIZES)])}
          end)}
end

-- ---- spending an item

local COSTS = {{item = TILI, need = 50, goods = "714-50#717-10"}, {item = TILI, need = 200, goods = "714-100#717-20#732-5"},
               {item = DIAMOND, need = 500, goods = "717-30#732-5#742-5#713-20000"}, {item = DIAMOND, need = 2000, goods = "701-5#732-10"},
               {item = COIN, need = 1000000, goods = "701-10#706-10"}}

local function costs(club)
  return list(COSTS, function(cost, place)
    local id, spent = 100 * DIRECT_COST + place, timesDone(cost.item)
    return {activityId = 5200 + DIRECT_COST, id = id, propId = cost.item, needNum = cost.need, newNum = spent, propList = goods(cost.goods),
            awardStatus = club.rechargeOffers.taken[id] and TAKEN or spent >= cost.need and READY or LOCKED}
  end)
end

answer[1613] = function(_, club)
  return {titile = "消耗有礼", desc = "活动期间消耗体力、钻石或欧元，即可领取奖励。", remainingTime = secondsLeft(7), jump = 0, awardList = costs(club)}
end

answer[1614] = function(asked, club) return {awardStatus = TAKEN, awardList = claim(costs(club), asked.id, club)} end

extend(1521, function(data, _, club)
  data.oneRechargeStatus = flag(find(sums(club), {awardStatus = READY}))
  data.consPropStatus = flag(find(costs(club), {awardStatus = READY}))
end)

-- ---- the gathering, which opens every four hours for two hours

local CLOSED, GATHERED, OPEN = 0, 1, 2
local GATHERING_GOODS = "714-20#717-5#713-10000"

local function window(club)
  local time = clock()
  local begin = time.hour - (time.hour + 2) % 4
  local passed = (time.hour - begin) * 3600 + time.min * 60 + time.sec
  local open = passed < 7200
  local key = today() .. " " .. begin
  return {key = key, status = not open and CLOSED or club.rechargeOffers.gathered == key and GATHERED or OPEN,
          remainTime = (open and 7200 or 14400) - passed, startTime = ("%02d:00"):format((open and begin or begin + 4) % 24),
          endTime = ("%02d:00"):format((open and begin + 2 or begin + 6) % 24)}
end

answer[1706] = function(_, club)
  local now = window(club)
  now.key = nil
  return merge(now, {list = goods(GATHERING_GOODS)})
end

answer[1707] = function(_, club)
  local now = window(club)
  if now.status ~= OPEN then refuse("现在不能领取") end
  club.rechargeOffers.gathered = now.key
  gain(GATHERING_GOODS)
  return object()
end

extend(1627, function(data, _, club) data.onTimeGatherStatus = flag(window(club).status == OPEN) end)

-- ---- goods for points

local GIFTS = {{name = "装备精华", price = 50, most = 10, goods = "717-10"}, {name = "黄金钥匙", price = 100, most = 5, goods = "732-5"},
               {name = "体能饮料", price = 200, most = 3, goods = "742-10", vip = 3}, {name = "球星宝石", price = 400, most = 2, goods = "701-5", vip = 6},
               {name = "欧元", price = 20, most = 20, goods = "713-50000"}, {name = "特训手册", price = 120, most = 10, goods = "706-5"},
               {name = "球星宝石", price = 1000, most = 1, goods = "701-20", vip = 10}}

local function points(club)
  return {countDown = secondsLeft(7), score = timesDone("paid"), userScore = timesDone("paid") - club.rechargeOffers.spent,
          goodsList = list(GIFTS, function(gift, id)
            return {goodsId = id, demand = gift.price, maxNum = gift.most, getNum = club.rechargeOffers.exchanged[id] or 0, propName = gift.name,
                    vipLevel = gift.vip or 0, prop = goods(gift.goods)[1]}
          end)}
end

answer[2022] = function(_, club) return points(club) end

answer[2023] = function(asked, club)
  local gift, offers = GIFTS[asked.goodsId] or refuse("没有这件商品"), club.rechargeOffers
  local exchanged = (offers.exchanged[asked.goodsId] or 0) + asked.goodsNum
  if asked.goodsNum < 1 or exchanged > gift.most then refuse("兑换次数不足") end
  if points(club).userScore < gift.price * asked.goodsNum then refuse("积分不足") end
  offers.spent, offers.exchanged[asked.goodsId] = offers.spent + gift.price * asked.goodsNum, exchanged
  local one = goods(gift.goods)[1]
  one.num = one.num * asked.goodsNum
  return {mainInfo = points(club), propList = gain({one})}
end
