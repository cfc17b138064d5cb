-- The advertising centre. club.sponsors.deals has the deals by position: {brand, since, ends, matches, rank, share,
-- discount}. "brand" is an index of BRANDS, "discount" the percent that the sponsor pays in addition.
local FANS = 1030
local MARKETING, LEAGUE, WELFARE = 1, 2, 3
local FIRST_ID = 480000
local BRANDS = list({  -- kind, stars, background, reward, its number, fans an hour, hours, the rival that holds it
  {MARKETING, 4, 1, DIAMOND, 60, 42, 24},
  {MARKETING, 5, 2, FANS, 500, 60, 24, 4},
  {MARKETING, 3, 3, 701, 40, 30, 12},
  {MARKETING, 4, 4, 717, 80, 36, 24, 9},
  {MARKETING, 2, 5, FANS, 240, 20, 8},
  {MARKETING, 3, 6, 778, 12, 28, 12},
  {MARKETING, 5, 2, DIAMOND, 90, 55, 24, 6},
  {MARKETING, 4, 3, 717, 60, 34, 12},
  {LEAGUE, 5, 7, DIAMOND, 120, 0, 72},
  {LEAGUE, 4, 8, COIN, 260000, 0, 48},
  {LEAGUE, 3, 4, 778, 20, 0, 48},
  {LEAGUE, 4, 5, COIN, 180000, 0, 24},
  {LEAGUE, 5, 1, DIAMOND, 100, 0, 72},
  {LEAGUE, 3, 6, COIN, 120000, 0, 24},
  {WELFARE, 4, 9, FANS, 800, 0, 48},
  {WELFARE, 5, 10, FANS, 1200, 0, 72},
}, function(brand, n)
  return {id = FIRST_ID + n, title = n, kind = brand[1], star = brand[2], icon = brand[3],
          reward = {type = ITEM, id = brand[4], num = brand[5]}, fans = brand[6], hours = brand[7], holder = brand[8]}
end)
local PLACES, OFFERED, FREE_SEARCHES, PRICES, NARROWED = 2, 4, 2, {30, 20}, 20
local CHALLENGES, MOST_DISCOUNT, CHANGED = 5, 15, 4247
local LEADERS = {30, 20, 15}  -- percent that the first three of a league sponsorship get in addition
local NEWS = {
  {type = 1, desc = "数百名球迷在训练场外排起长队，只为和新援合影。"},
  {type = 2, desc = "客场助威团昨晚成立，首批成员已经订好了下一场的车票。"},
  {type = 3, desc = "赞助商在市中心点亮了巨幅海报，路过的孩子都停下了脚步。"},
}

local function newDeal(brand, since)
  return {brand = brand, since = since, ends = since + BRANDS[brand].hours * HOUR, matches = 0, rank = 6, share = 8, discount = 0}
end

function start.sponsors()
  return {searches = {0, 0}, shown = {0, 0}, wanted = {"", ""}, won = {}, lastFans = math.max(0, count(FANS) - 86), fansCounted = now(), visited = by{manager = "", veteran = today()},
          deals = by{newcomer = {}, manager = {newDeal(1, now() - 3 * HOUR)}}}
end
function daily.sponsors(club)
  local sponsors = club.sponsors
  merge(sponsors, {searches = {0, 0}, shown = {sponsors.shown[1] + OFFERED, sponsors.shown[2] + OFFERED}, wanted = {"", ""}})
  for _, deal in pairs(sponsors.deals) do deal.matches = 0 end
end

local function brandOf(id) return BRANDS[id - FIRST_ID] or refuse("没有这个品牌") end

local function dealOf(id)
  for position = 1, PLACES do
    local deal = theClub().sponsors.deals[position]
    if deal and deal.brand == id - FIRST_ID then return deal, position end
  end
end

local function signed(id)
  local deal, position = dealOf(id)
  return deal or refuse("合约已经变更", CHANGED), position
end

local function dealCount() return #list(range(1, PLACES), function(n) return theClub().sponsors.deals[n] end) end

local function isOver(deal) return deal.ends <= now() end
-- Returns 1 if a deal has ended and its award can be claimed.
local function award() return flag(#list(theClub().sponsors.deals, isOver) > 0) end

local function state(deal) return deal and (isOver(deal) and 2 or 1) or 0 end
local function left(deal) return math.max(0, deal.ends - now()) end
-- Returns the deal's reward with the additions for the club's rank, the negotiations with the sponsor and the clerks.
local function reward(deal)
  local usual = BRANDS[deal.brand].reward
  local percent = 100 + (LEADERS[deal.rank] or 0) + deal.discount + require("Office").rewardBonus() / 10
  return merge({}, usual, {num = math.floor(usual.num * percent / 100)})
end

local function passed(deal) return math.min(now(), deal.ends) - deal.since end
-- Returns how many fans the brand brings in an hour, with the addition for the clerks.
local function speedOf(brand) return math.floor(brand.fans * (1000 + require("Office").fansBonus()) / 1000) end
local function won(deal) return math.floor(passed(deal) * speedOf(BRANDS[deal.brand]) / HOUR) end
local function fans() return tostring(count(FANS)) end

-- Returns the rival that holds the brand. Returns nil if there is none, or if the club has won the brand.
local function holder(brand) return brand.holder and not theClub().sponsors.won[brand.id] and rival(brand.holder) or nil end

local function sign(id)
  for position = 1, PLACES do
    if not theClub().sponsors.deals[position] then
      theClub().sponsors.deals[position] = newDeal(id - FIRST_ID, now())
      return
    end
  end
  refuse("最多只能同时签下两份合约")
end

local function look(brand) return {nameIcon = brand.title, star = brand.star, icon = brand.icon} end

-- ---- the centre

-- Adds the fans that a centre of this level has attracted from the last call until "time". Returns their number in an
-- hour.
local function attract(level, time)
  local sponsors, speed = theClub().sponsors, (row("common_ad_center", {level = level}) or {gain_fans = 0}).gain_fans
  local hours = math.max(0, math.floor((time - sponsors.fansCounted) / HOUR))
  gain{[FANS] = hours * speed}
  sponsors.fansCounted = sponsors.fansCounted + hours * HOUR
  return speed
end

answer[1791] = function(asked, club)
  local sponsors, coin = club.sponsors, tostring(club.coin)
  local level, running, tips = require("Stadium/grounds").level("advertising"), 0, {0, 0}
  for _, deal in pairs(sponsors.deals) do
    local brand = BRANDS[deal.brand]
    running = running + speedOf(brand)
    if isOver(deal) then tips[brand.kind == LEAGUE and 2 or 1] = brand.kind == LEAGUE and 2 or 1 end
  end
  local speed, before, awards = attract(level, now()), sponsors.lastFans, {}
  local isNew = asked.type == 1 and sponsors.visited ~= today() and dealCount() > 0
  if isNew then
    sponsors.visited = today()
    awards = gain{[COIN] = 20000, [FANS] = 60}
  end
  sponsors.lastFans = count(FANS)
  local centre = row("common_ad_center", {level = math.max(1, level)})
  return {
    level = level, size = centre.size, fansNum = fans(), lastFansNum = tostring(before), gainFans = speed + running,
    target = (row("common_ad_center", {level = level + 1}) or {}).condition or 0, advetiseAwardStatus = award(),
    signCount = dealCount(), signStatus = award() == 1 and 2 or flag(dealCount() > 0), awardTip = tips[1] + tips[2], coin = coin,
    awardStatus = flag(isNew), fansEvent = NEWS, awardList = awards,
  }
end

-- ---- the brands

local function detail(brand)
  local deal = dealOf(brand.id)
  local rivalClub = not deal and holder(brand) or nil
  local signer = deal and theClub() or rivalClub or {uid = "", teamName = ""}
  return merge(look(brand), {
    id = brand.id, type = brand.kind, endTime = deal and left(deal) or secondsToMidnight(), status = state(deal), awardStatus = 0,
    gainFans = speedOf(brand), adStatus = brand.star == 5 and 1 or rivalClub and 2 or 0, uid = signer.uid,
    teamName = signer.teamName, desc = "", protectStatus = 0, propList = {brand.reward}})
end

answer[1792] = function(asked, club)
  local sponsors, brands, offered = club.sponsors, {}, {}
  for _, brand in ipairs(BRANDS) do
    if brand.kind == asked.type then offered[#offered + 1] = brand end
  end
  for _, isWanted in ipairs{true, false} do  -- brands with a wanted reward come first
    for n = 1, #offered do
      local brand = offered[(sponsors.shown[asked.type] + n - 1) % #offered + 1]
      local has = sponsors.wanted[asked.type]:find("-" .. brand.reward.id .. "-", 1, true) ~= nil
      if #brands < OFFERED and has == isWanted then brands[#brands + 1] = brand end
    end
  end
  brands[#brands + 1] = find(BRANDS, {kind = WELFARE, star = asked.type == MARKETING and 4 or 5})
  for position = 1, PLACES do  -- the club's own brands come before all others
    local deal = sponsors.deals[position]
    local brand = deal and BRANDS[deal.brand]
    if brand and brand.kind == asked.type then
      local _, at = find(brands, {id = brand.id})
      table.remove(brands, at or OFFERED)
      table.insert(brands, 1, brand)
    end
  end
  local function free(operation) return math.max(0, FREE_SEARCHES - sponsors.searches[operation]) end
  return {fansNum = fans(), brandFreeCount = free(1), opponentFreeCount = free(2), brandDiamond = PRICES[1],
          opponentDiamond = PRICES[2], awardCount = dealCount(), maxAwardCount = PLACES, brandList = list(brands, detail)}
end

answer[1798] = function(asked, club)
  local sponsors, isNarrowed = club.sponsors, #numbers(asked.awardType) < (asked.type == MARKETING and 4 or 3)
  if sponsors.searches[asked.operation] >= FREE_SEARCHES then
    spend{[DIAMOND] = PRICES[asked.operation] + (isNarrowed and NARROWED or 0)}
  end
  sponsors.searches[asked.operation] = sponsors.searches[asked.operation] + 1
  if asked.operation == 1 then
    sponsors.shown[asked.type] = sponsors.shown[asked.type] + OFFERED
    sponsors.wanted[asked.type] = isNarrowed and "-" .. asked.awardType .. "-" or ""
  else
    sponsors.won = {}
  end
  return {diamond = club.diamond}
end

-- ---- a deal

answer[1807] = function(asked)
  local brand, deal = brandOf(asked.brandId), dealOf(asked.brandId)
  local sinceMidnight = DAY - secondsToMidnight()  -- a rival's deal lasts from midnight to midnight
  local rivalClub = not deal and holder(brand) or nil
  local teamName = deal and theClub().teamName or rivalClub and rivalClub.teamName or ""
  return merge(look(brand), {
    brandId = brand.id, gainStatus = deal and 1 or rivalClub and 2 or 0, passTime = deal and passed(deal) or sinceMidnight,
    endTime = deal and left(deal) or secondsToMidnight(),
    currGainFans = deal and won(deal) or math.floor(sinceMidnight * speedOf(brand) / HOUR), fansNum = fans(),
    matchStatus = flag(deal), atkName = "",
    defDesc = deal and "<row>不久前</row><c3>" .. rival(7).teamName .. "</c3><row>前来挑战，我们的队员坚守到终场，保住了这份合约。</row>" or "",
    gainFans = speedOf(brand), status = state(deal), uid = rivalClub and rivalClub.uid or "", teamName = teamName, cost = 0, natureAdd = 0,
    protectStatus = 0, protectDiamond = deal and math.ceil(left(deal) / HOUR) * 5 or 0, protectNum = 0, protectCurMaxNum = 0,
    protectMaxNum = 0, propList = {brand.reward}, fanEvent = deal and {NEWS[1]} or {}})
end

answer[1810] = function(asked)
  local brand, deal = brandOf(asked.brandId), dealOf(asked.brandId)
  local club, holders, clubs = theClub(), {}, rivals(3)
  for rank = 1, 3 do
    local one = deal and deal.rank == rank and club or table.remove(clubs, 1)
    holders[rank] = {rank = rank, club = one.icon, uid = one.uid, teamName = one.teamName,
                     schedule = one == club and deal.share or 40 - 9 * rank}
  end
  return merge(look(brand), {
    rank = deal and deal.rank or 0, matchCount = deal and deal.matches or 0, totalCount = CHALLENGES, schedule = deal and deal.share or 0,
    fansNum = fans(), signStatus = state(deal), endTime = deal and left(deal) or secondsToMidnight(), sponorSchedule = deal and deal.discount or 0,
    rankList = holders, propList = {brand.reward}})
end

answer[1809] = function(asked, club)
  local brand, deal = brandOf(asked.brandId), dealOf(asked.brandId)
  local partners = list(rivals(brand.star), function(one, n)
    return {club = one.icon, teamName = one.teamName, uid = one.uid, fansAdd = 12 - 2 * n}
  end)
  if deal then table.insert(partners, 2, {club = club.icon, teamName = club.teamName, uid = club.uid, fansAdd = 9}) end
  return merge(look(brand), {
    brandId = brand.id, signStatus = state(deal), endTime = deal and left(deal) or secondsToMidnight(), fansNum = fans(), signSchedule = 0,
    fansAdd = deal and 9 or 0, fullStatus = 0, maxCount = 8, count = #partners, propList = {brand.reward}, partnerList = partners})
end

answer[1808] = function(asked)
  brandOf(asked.brandId)
  if dealOf(asked.brandId) then refuse("这份合约已经签下了", CHANGED) end
  sign(asked.brandId)
  return {eventStatus = 1, eventDesc = "签约仪式上座无虚席，赞助商代表向球迷送出了第一批礼物。"}
end

answer[1802] = function(asked, club)
  local _, position = signed(asked.brandId)
  club.sponsors.deals[position] = nil
  return object()
end

local function pay(deal, position)
  theClub().sponsors.deals[position] = nil
  return {eventStatus = 1, eventDesc = "合作圆满结束，赞助商期待着下一次携手。",
          propList = gain(list{reward(deal), won(deal) > 0 and {type = ITEM, id = FANS, num = won(deal)} or nil})}
end

answer[1805] = function(asked)
  local deal, position = signed(asked.brandId)
  if not isOver(deal) then refuse("合约还没有到期") end
  return pay(deal, position)
end

answer[2064] = function(asked)
  local deal, position = signed(asked.brandId)
  spend{[DIAMOND] = math.ceil(left(deal) / HOUR) * 5}
  return pay(deal, position)
end

answer[1801] = function(asked)
  local deal = signed(asked.brandId)
  deal.discount = math.min(MOST_DISCOUNT, deal.discount + asked.discount)
  return {sponorSchedule = deal.discount, eventStatus = 0, eventDesc = ""}
end

answer[1800] = function(asked, club)
  signed(asked.brandId)
  return {diamond = club.diamond, eventStatus = 0, eventDesc = ""}
end
answer[2046] = answer[1800]

-- ---- matches for the brands

local function played(other, text)
  return merge(scriptedMatch(eleven(theClub()), eleven(other), "2:1"),
               {defNickName = other.nickName, eventStatus = 1, eventDesc = text})
end

answer[1804] = function(asked, club)
  local other = holder(brandOf(asked.brandId)) or refuse("这个品牌已经易主", CHANGED)
  sign(asked.brandId)
  club.sponsors.won[asked.brandId] = true
  return played(other, "一场胜利赢得了赞助商的心：这份合约现在属于我们。")
end

answer[1811] = function(asked)
  local deal = signed(asked.brandId)
  if deal.matches >= CHALLENGES then refuse("今天的挑战次数已经用完") end
  deal.matches, deal.rank, deal.share = deal.matches + 1, math.min(deal.rank, asked.matchRank), 40 - 9 * asked.matchRank
  return played(rival(asked.matchRank), "击败对手之后，我们的赞助份额上升了。")
end

-- ---- the club's own deals

answer[1803] = function(_, club)
  return {fansNum = fans(), awardCount = dealCount(), maxAwardCount = PLACES,
          myBrandList = list(range(1, PLACES), function(position)
            local deal = club.sponsors.deals[position]
            local brand = deal and BRANDS[deal.brand]
            return brand and merge(look(brand), {
              brandId = brand.id, position = position, type = brand.kind, endTime = left(deal), currGainFans = won(deal),
              passTime = passed(deal), signSchedule = deal.share, fansAdd = brand.kind == WELFARE and 9 or 0,
              matchCount = deal.matches, totalCount = CHALLENGES, rank = deal.rank, signStatus = state(deal), natureAdd = 0,
              protectStatus = 0, propList = {brand.reward}, settlementProceeds = {reward(deal)}})
          end)}
end

-- Returns the number of fans, with those that a centre of this level has attracted until now.
local function fansAt(level)
  attract(level, now())
  return count(FANS)
end

return {award = award, attract = attract, fans = fansAt}
