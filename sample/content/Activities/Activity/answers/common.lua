-- The five plain activities and the festival login. The id of each is 5200 plus its type.
local RECHARGE, CONSUMPTION, EXCHANGE, LEVEL_SPRINT, LOGIN, FESTIVAL = 4, 5, 6, 12, 13, 67
local LOCKED, READY, TAKEN = 0, 1, 2
local REFRESH_PRICE, GIFT_PACKAGE = 20, 4

local PRIZES = {"714-50#713-20000", "714-100#717-10#706-2", "714-200#717-20#732-5#742-5",
                "714-500#713-200000#717-50#732-10", "714-800#713-500000#701-5#742-20", "714-1200#701-10#706-10#717-99",
                "714-2000#701-20#706-20#732-30"}

local TIERS = {
  [RECHARGE] = {command = 1138, title = "充值返利", needs = {60, 300, 980, 1980, 3280, 6480, 12800}, money = true, extra = "#981-20",
                desc = "活动期间累计充值达到指定数额，即可领取对应档位的奖励，每档限领一次。", reached = function() return timesDone("paid") end},
  [CONSUMPTION] = {command = 1140, title = "消费返利", needs = {500, 2000, 6000, 15000, 30000, 50000, 100000}, money = true,
                   desc = "活动期间累计消费钻石达到指定数额，即可领取丰厚奖励。", reached = function() return timesDone(DIAMOND) end},
  [LEVEL_SPRINT] = {command = 1191, title = "冲级奖励", needs = {30, 40, 50, 60, 70, 80, 100},
                    desc = "活动结束前把球队提升到指定等级，即可领取冲级奖励。", reached = function(club) return club.level end},
  [LOGIN] = {command = 1192, title = "累计登录", needs = {1, 2, 3, 4, 5, 6, 7},
             desc = "活动期间每天登录游戏，累计天数越多，奖励越丰厚。", reached = function() return timesDone("login") end},
  [FESTIVAL] = {command = 1192, title = "节日登录", needs = {1, 2, 3, 4, 5, 6, 7},
                desc = "节日期间每天登录游戏，都可以领取一份节日礼物。", reached = function() return timesDone("login") end},
}

-- Returns an offer of ten pieces. Each refresh replaces them by those of the next kit, player or equipment.
local function pieces(type, kinds, costs)
  return {count = 5, random = list(kinds, function(kind) return {costs = costs, gives = {type = type, id = kind.id, num = 10}} end)}
end

local OFFERS = {
  {costs = "717-5#732-2", gives = {type = ITEM, id = 706, num = 2}, count = 5},
  {count = 10, random = {{costs = "742-4", gives = {type = ITEM, id = 981, num = 10}}, {costs = "717-10", gives = {type = ITEM, id = 982, num = 2}},
                         {costs = "706-3", gives = {type = ITEM, id = 742, num = 5}}}},
  {costs = "717-20#742-10", gives = {type = GIFT_PACKAGE, id = 9001, num = 1}, holds = "713-50000#701-2", count = 2},
  {count = 1, random = {{costs = "732-2", gives = {type = ITEM, id = 701, num = 20}}, {costs = "1013-2", gives = {type = ITEM, id = 701, num = 20}},
                        {costs = "732-3", gives = {type = ITEM, id = 992, num = 2}}}},
  {costs = "714-200", gives = {type = ITEM, id = 982, num = 5}, count = 3},
  {costs = "713-80000", gives = {type = ITEM, id = 717, num = 10}, count = 5},
  {costs = "713-20000", gives = {type = ITEM, id = 560001, num = 10}, count = 5},
  pieces(15, sql("select distinct debris_id id from common_jerseys_info order by id"), "713-50000"),
  pieces(5, rows("common_debris_info", {star = 5}, "id"), "1013-10"),
  pieces(10, rows("common_equip_debris_info", {star = 5}, "id"), "717-30"),  -- as many as the pieces dissolve into
}

function start.plainActivities() return {taken = {}, exchanged = {}, refreshes = 0} end

-- Each week the claimed rewards can be claimed again, except those of the level sprint: a team reaches a level only
-- once.
function weekly.plainActivities(club)
  local own = club.plainActivities
  own.exchanged = {}
  for id in pairs(copy(own.taken)) do
    if math.floor(id / 100) ~= LEVEL_SPRINT then own.taken[id] = nil end
  end
end

local function idOf(type) return 5200 + type end

local function head(title, desc) return {titile = title, desc = desc, remainingTime = secondsLeft(7), jump = 0} end

local function tier(type, place, club)
  local kind, id = TIERS[type], 100 * type + place
  local need, reached = kind.needs[place], kind.reached(club)
  return merge({activityId = idOf(type), id = id, propList = goods(PRIZES[place] .. (kind.extra or "")),
                awardStatus = club.plainActivities.taken[id] and TAKEN or reached >= need and READY or LOCKED},
               kind.money and {sumMoney = reached, needMoney = need} or {level = need})
end

for type, kind in pairs(TIERS) do
  local own = {activityId = idOf(type)}
  activity[type] = idOf(type)

  when(kind.command, own, function(_, club)
    return merge(head(kind.title, kind.desc), {
      redueDiamond = kind.money and kind.reached(club) or nil,
      awardList = list(kind.needs, function(_, place) return tier(type, place, club) end)})
  end)

  when(1139, own, function(asked, club)
    local place = asked.id - 100 * type
    local one = kind.needs[place] and tier(type, place, club)
    if not one or one.awardStatus ~= READY then refuse("还不能领取") end
    club.plainActivities.taken[one.id] = true
    gain(one.propList)
    return object()
  end)
end

-- A refresh replaces the offers that have "random" alternatives.
local function offerOf(id, club)
  local offer = OFFERS[id] or refuse("没有这项兑换")
  return offer.random and offer.random[club.plainActivities.refreshes % #offer.random + 1] or offer
end

local function offers(club, withOwned)
  local exchanged = club.plainActivities.exchanged
  return {exchangeStatus = flag(next(exchanged)), awardList = list(OFFERS, function(entry, id)
    local offer = offerOf(id, club)
    local gives, taken = offer.gives, exchanged[id] or 0
    return {activityId = idOf(EXCHANGE), id = id, count = entry.count, newCount = taken, randStatus = flag(entry.random),
            awardStatus = taken < entry.count and READY or TAKEN, packageType = gives.type, packageId = gives.id,
            packageNum = gives.num, packageIcon1 = offer.holds and 754 or 0, packageIcon2 = 0, packageIcon3 = "",
            packageName = offer.holds and "补给礼包" or "", packageDesc = "", propList = goods(offer.holds or ""),
            newPackageNum = withOwned and count(gives.id, gives.type) or nil,
            exchangePropList = list(goods(offer.costs), function(cost)
              return {propType = cost.type, propId = cost.id, propNum = cost.num, newPropNum = tostring(count(cost.id))}
            end)}
  end)}
end

local function newOffers(club) return merge(offers(club, true), {diamond = REFRESH_PRICE, remainingDiamond = club.diamond}) end

local function times(given, factor)
  return list(goods(given), function(one) return {type = one.type, id = one.id, num = one.num * factor} end)
end

activity[EXCHANGE] = idOf(EXCHANGE)

answer[1141] = function(_, club)
  return merge(head("限时兑换", "用多余的道具兑换稀有奖励，也可以花费钻石刷新兑换列表。"), newOffers(club), {refreshStatus = 1})
end

answer[1142] = function(asked, club)
  local offer, exchanged = offerOf(asked.id, club), club.plainActivities.exchanged
  exchanged[asked.id] = (exchanged[asked.id] or 0) + asked.count
  if exchanged[asked.id] > OFFERS[asked.id].count then refuse("兑换次数不足") end
  spend(times(offer.costs, asked.count))
  gain(times(offer.holds or offer.gives, asked.count))
  return merge(offers(club), {diamond = club.diamond})
end

answer[1799] = function(_, club)
  spend{[DIAMOND] = REFRESH_PRICE}
  local own = club.plainActivities
  own.refreshes = own.refreshes + 1
  for id, offer in ipairs(OFFERS) do
    if offer.random then own.exchanged[id] = nil end
  end
  return newOffers(club)
end
