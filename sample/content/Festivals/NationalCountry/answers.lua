local shops = require "Store/shops"

local COUNTRY_COIN = 1563

shops.open(26, {currency = COUNTRY_COIN, goods = {
  {701, num = 2, price = 40, buyCount = 5}, {992, price = 150, buyCount = 1, buyType = 2},
  {754, name = "国家礼包", price = 60, buyCount = 3, packageList = {[717] = 20, [742] = 10}, hotStatus = 1}, {706, num = 2, price = 16},
  {982, num = 3, price = 24, buyCount = 20, buyType = 3}}})

-- The support for a country. "club.support.week" is 1 to 5. In the fifth week the ranks are rewarded.
local SUPPORT, WEEK, WEEKS = 590213, 7 * DAY, 4
local GAMES, CHANGE, READY, TAKEN = 5, {300, 1000}, 1, 2
local DAILY, RECHARGE, SCORE, RANK = 1, 2, 4, 5
local COUNTRIES = {{2, 12863400}, {3, 9870000}, {6, 864200}, {7, 731500}, {4, 642800}, {10, 98600}, {9, 9999}, {5, 8400}, {8, 7300}, {1, 6200}}
local RECHARGES = {{6, "714-60#717-10"}, {98, "701-5#717-20"}, {328, "701-10#732-20"}, {648, "701-20#706-20"}, {1000, "701-30#732-50"}, {2000, "701-50"}}
local SCORES = {{50, "717-10#713-20000"}, {100, "717-20#706-2"}, {300, "701-2#742-5"}, {600, "701-5#732-10"}, {1000, "701-10#732-20"}}
local RANKS = {"714-500#701-20#732-50", "714-300#701-10#732-30", "714-200#701-5", "714-100"}

activity[213] = SUPPORT

function start.support()
  return {week = by{newcomer = 1, manager = 1, veteran = 2}, country = by{newcomer = 0, manager = 0, veteran = 2},
          score = by{newcomer = 0, manager = 0, veteran = 340}, played = 0, taken = {}, ranked = false}
end

function daily.support(club)
  club.support.played = 0
  -- Older clubs still have this purse.
  club.bag[COUNTRY_COIN] = (club.bag[COUNTRY_COIN] or 0) + (club.nationPoints or 0)
  club.nationPoints = nil
end
function weekly.support(club, days)
  local own = club.support
  local week = math.floor(own.week) + days / 7  -- older clubs have fractions of weeks
  own.week = (week - 1) % (WEEKS + 1) + 1
  if own.week < week then merge(own, {country = 0, score = 0, taken = {}, ranked = false}) end
end

local function tiers(kind, from)
  return list(from, function(tier, place) return {id = 100 * kind + place, needNum = tier[1], propList = goods(tier[2])} end)
end

local function taken(own, kind)
  local ids = {}
  for id in pairs(own.taken) do
    if math.floor(id / 100) == kind then ids[#ids + 1] = id end
  end
  table.sort(ids)
  return table.concat(ids, "#")
end

local function recharged() return timesDone("paid") / 10 end
local function dailyState(own) return own.day == today() and TAKEN or own.country > 0 and READY or 0 end
local function rankState(own) return own.ranked and TAKEN or own.week > WEEKS and own.country > 0 and READY or 0 end

answer[2305] = function(_, club)
  local own = club.support
  local weekLeft = secondsLeft(7)
  local monday = 1 - weekday() - 7 * (own.week - 1)
  return {startTime = dayAhead(monday, "%Y-%m-%d"), endTime = dayAhead(monday + 7 * (WEEKS + 1) - 1, "%Y-%m-%d"), countDown = (WEEKS + 1 - own.week) * WEEK + weekLeft, weekCountDown = weekLeft, week = own.week,
          userInfo = {countryId = own.country, score = own.score, dayAward = dailyState(own), freeCount = own.played, sumMoney = recharged(),
                      rechargeAward = taken(own, RECHARGE), scoreAward = taken(own, SCORE), rankAward = rankState(own)},
          awardInfo = {maxFreeCount = GAMES, reduceDiamod = 0, dayAward = {id = 101, needNum = 0, propList = goods("714-20")}, taskAwardList = {},
                       countryList = list(COUNTRIES, function(country, rank)
                         return {activityId = SUPPORT, countryId = country[1], rank = rank, score = country[2] + (country[1] == own.country and own.score or 0)}
                       end),
                       rechargeAwardList = tiers(RECHARGE, RECHARGES), scoreAwardList = tiers(SCORE, SCORES),
                       rankAwardList = list(range(1, #RANKS), function(place)
                         return {id = 100 * RANK + place, needNum = place, countryId = COUNTRIES[place][1], propList = goods(RANKS[place])}
                       end)}}
end

answer[2306] = function(asked, club)
  local own = club.support
  if own.country > 0 then spend{[DIAMOND] = CHANGE[own.week] or refuse("现在不能更换国家")} end
  own.country = asked.countryId
  return {diamond = club.diamond}
end

answer[2307] = function(asked, club)
  local own = club.support
  if own.played >= GAMES or own.week > WEEKS then refuse("挑战次数已用完") end
  own.played, own.score = own.played + 1, own.score + asked.score
  gain{[COUNTRY_COIN] = asked.score}
  return {awardList = gain("713-2000")}
end

local function claim(own, kind, tiers, have, id)
  local won = {}
  for _, tier in ipairs(tiers) do
    if tier.needNum <= have and not own.taken[tier.id] and (id == 0 or id == tier.id) then
      own.taken[tier.id] = true
      for _, one in ipairs(tier.propList) do won[#won + 1] = one end
    end
  end
  if #won == 0 then refuse("还不能领取") end
  return won
end

answer[2308] = function(asked, club)
  local own, won = club.support, nil
  if asked.type == DAILY and dailyState(own) == READY then
    own.day, won = today(), "714-20"
  elseif asked.type == RANK and rankState(own) == READY then
    for place, country in ipairs(COUNTRIES) do
      if country[1] == own.country then own.ranked, won = true, RANKS[math.min(place, #RANKS)] end
    end
  elseif asked.type == RECHARGE then
    won = claim(own, RECHARGE, tiers(RECHARGE, RECHARGES), recharged(), asked.awardId)
  elseif asked.type == SCORE then
    won = claim(own, SCORE, tiers(SCORE, SCORES), own.score, asked.awardId)
  end
  return {awardList = gain(won or refuse("还不能领取"))}
end

extend(1627, function(data, _, club)
  local own = club.support
  data.nationalCountryAward = flag(dailyState(own) == READY or rankState(own) == READY or own.country == 0 and own.week <= #CHANGE or own.week <= WEEKS and own.played < GAMES)
end)
