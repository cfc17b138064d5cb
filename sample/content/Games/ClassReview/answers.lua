-- The classic matches of the world cup.
local YEARS, MATCHES, HOME, AWAY = {1998, 2002, 2006, 2010, 2014}, 3, 1, 2
local OPEN, ENDED = 0, 2
local CLOSED, TO_PLAY, WON = 0, 1, 2
local GAINS = {[HOME] = 8, [AWAY] = -5}
local TEAMS = {{"北海联队", 1}, {"南岭联队", 2}, {"东湾联队", 3}, {"西原联队", 4}, {"中州联队", 5}, {"远山联队", 6}}
local PRIZES = "714-50#717-20#732-5"
local AWARDS = {{"完成1场经典比赛", 1, "714-50#717-10"}, {"完成3场经典比赛", 3, "732-5#742-5"}, {"完成6场经典比赛", 6, "701-5#713-200000"},
                {"完成15场经典比赛", 15, "701-20#706-10"}}

function start.classReview()
  return {category = 0, count = by{newcomer = 0, manager = 3, veteran = 3}, match = 1, side = 0, ended = {}, sides = {},
          played = by{newcomer = 0, manager = 1, veteran = 4}, taken = {}}
end

weekly.classReview = {count = 3}

local function matches(own)
  return list(range(1, own.category > 0 and MATCHES or 0), function(n)
    local home, away = TEAMS[(own.category + n - 2) % #TEAMS + 1], TEAMS[(own.category + n) % #TEAMS + 1]
    local now = n == own.match
    return {categoryId = own.category, number = n, icon = n, desc = ("%d年第%d场经典对决，改写历史的机会就在眼前。"):format(YEARS[own.category], n),
            homeName = home[1], visitingName = away[1], homeCountryId = home[2], visitingCountryId = away[2],
            param = now and GAINS[own.side] or 0, userStatus = now and own.side or own.sides[n] or 0,
            matchStatus = n < own.match and WON or now and TO_PLAY or CLOSED}
  end)
end

local function awards(own)
  return list(AWARDS, function(award, id)
    local done = own.played >= award[2]
    return {id = id, name = award[1], needNum = award[2], userNum = math.min(own.played, award[2]), propList = goods(award[3]),
            awardStatus = own.taken[id] and 2 or flag(done)}
  end)
end

local function waits(own) return flag(find(awards(own), {awardStatus = 1})) end

answer[1839] = function(_, club)
  local own = club.classReview
  return {matchCategoryId = own.category, matchCount = own.count, awardStatus = waits(own), matchList = matches(own), awardList = goods(PRIZES),
          categoryList = list(YEARS, function(year, id) return {id = id, name = tostring(year), icon = year, status = own.ended[id] and ENDED or OPEN} end),
          completeCountry = list(own.ended, function(_, id) return {categoryId = id, countryId = TEAMS[(id - 1) % #TEAMS + 1][2]} end)}
end

answer[1840] = function(asked, club)
  local own = club.classReview
  if not YEARS[asked.categoryId] then refuse("没有这个年份") end
  if own.category == 0 then
    if own.count < 1 then refuse("回顾次数已经用完") end
    own.count = own.count - 1
  end
  own.category, own.match, own.side, own.sides = asked.categoryId, 1, 0, {}
  return object()
end

answer[1841] = function(asked, club)
  local own = club.classReview
  if own.category == 0 or own.match > MATCHES then refuse("现在不能选择") end
  own.side = own.side ~= asked.userStatus and asked.userStatus or 0
  return {param = GAINS[own.side] or 0}
end

answer[1842] = function(_, club)
  local own = club.classReview
  if own.side == 0 or own.match > MATCHES then refuse("请先选择一支球队") end
  own.sides[own.match], own.side, own.match, own.played = own.side, 0, own.match + 1, own.played + 1
  if own.match > MATCHES then own.ended[own.category] = true end
  return scriptedMatch(eleven(club), eleven(rival(own.match)), "2:1")
end

answer[1843] = function(_, club) return {awardList = awards(club.classReview)} end
answer[1844] = function(asked, club)
  local own = club.classReview
  local award = find(awards(own), {id = asked.awardId})
  if not award or award.awardStatus ~= 1 then refuse("还不能领取") end
  own.taken[award.id] = true
  return {awardList = gain(award.propList)}
end

extend(1825, function(data, _, club)
  data.worldClassicOpenStatus, data.worldClassicCorridorStatus = 1, waits(club.classReview)
end)
