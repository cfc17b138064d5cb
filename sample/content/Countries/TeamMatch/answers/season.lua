-- The season of the team league: four groups of four teams, six rounds, then two halves of a knock-out and the final.
-- Each day has one of these nine levels; then the next season begins. club.teamSeason.first is the level of the
-- calendar's first day. It is 0 while teams register, which ends on a Friday. Sides are numbered as in
-- Competition/play. The user's team is 0, in the second group. A match's id contains both sides and the winner. A match
-- consists of four single matches, which begin one after the other. It can be opened from an hour before.
local play = require "Competition/play"
local finals = require "CupFinals/finals"
local teams = require "Team/team"
local server = require("Nation/cup").server

local ROUNDS, HALF, FINAL, GROUP, TIME, OVER = 6, 7, 9, 4, "22:00", "22:05"
local FIRST_ID, HOME, AWAY, SINGLES, SPACING = 10000000, 1, 5, 4, 60
local PLACES = 5
local HALVES = {{11, 22, 31, 42}, {21, 12, 41, 32}}
local NAMES = {"北境狼群", "蓝色风暴", "不败之师", "黄金一代", "雷霆军团", "午夜球场", "南看台", "绿茵旅人", "红色闪电", "老男孩",
               "山海联队", "追风少年", "铁血兄弟", "星火同盟", "夜行者", "破晓之翼"}
local module = {}

function start.teamSeason()
  return {first = by{newcomer = 0, manager = 4, veteran = 9}, registered = false}
end

-- If another club leads the team, it is registered at once.
local function isRegistered(club) return club.teamSeason.registered or not club.teamLeague.leads end

-- A new team can open the league from its first Saturday on.
local SATURDAY = 6
function daily.teamSeason(club, days)
  if not hasCome(SATURDAY, days) then return end
  local own, team = club.teamSeason, club.teamLeague
  team.fall = math.max(1, team.fall)
  if own.first == 0 and isRegistered(club) then
    local _, today = season{rounds = FINAL, season = 1, round = 1, time = OVER}
    own.first, own.isNew = FINAL + 2 - today + (weekday() - SATURDAY) % 7, true  -- so that Saturday has the first level
  end
end

-- Returns today's level and the number of levels played.
local function standing()
  local first = theClub().teamSeason.first
  if first == 0 then return 0, 0 end
  return select(2, season{rounds = FINAL, season = 1, round = first, time = OVER})
end
function module.level() return (standing()) end
local function played() return (select(2, standing())) end
local function day(level) return now() + (level - standing()) * DAY end

local function teamOf(side)
  local own = theClub().teamLeague
  if side == play.OWN then return {name = own.name, icon = own.icon} end
  return {name = NAMES[side] == own.name and "绿茵老友" or NAMES[side], icon = side + 1}
end

local function homeWins(home, away, level) return (home * 7 + away * 3 + level) % 3 > 0 end
local function idOf(home, away, code) return FIRST_ID + home * 10000 + away * 10 + code end

-- ---- one match

-- Returns the single matches, with the seconds until each begins. The loser of the match wins the second one. Also
-- returns the present score, and a function that tells whether all are over.
local function singles(matchId)
  local club = theClub()
  local home, away, code = math.floor(matchId / 10000) % 1000, math.floor(matchId / 10) % 1000, matchId % 10
  local first = code == HOME or code == 0 and homeWins(home, away, module.level())
  local order, score, over = club.teamLeague.orders[matchId] or club.teamLeague.order, {0, 0}, true
  local function player(side, line)
    if side == play.OWN then return math.max(order[line], 0) end  -- the leader plays in an empty position
    return 20 + 5 * (side % 5) + line
  end
  return list(range(1, SINGLES), function(line)
    local one, two = player(home, line), player(away, line)
    local left = code > 0 and 0 or math.max(0, secondsTo(TIME) + line * SPACING)
    local winner = (line ~= 2) == first and 1 or 2
    if left == 0 then score[winner] = score[winner] + 1 else over = false end
    local match = play.match(one, two, line, left == 0, true, winner == 1 and one or two)
    match.id = nil
    for prefix, side in pairs{home = one, visiting = two} do
      match[prefix .. "Channel"], match[prefix .. "Sid"] = server(side)
      match[prefix .. "Inspire"] = 0
    end
    return merge(match, {type = line, remaingTime = left, myInspireAdd = 0, myInspire = 0})
  end), score, function() return over end
end

-- Returns a match in the form of the lists, and its winner. A side that is not known yet is nil.
local function fixture(home, away, level)
  local runs = home and away and level == module.level() and level > played() and secondsTo(TIME) < HOUR
  local over = home and away and level <= played()
  local match = {time = TIME, timeWeek = (clock(day(level)).wday + 5) % 7 + 1, matchDate = date(day(level), "%m-%d"),
                 myHomeStatus = home == play.OWN and 2 or 1, myVisitingStatus = away == play.OWN and 2 or 1,
                 matchEndStatus = over and 2 or 1, matchId = 0, homeScore = 0, visitingScore = 0}
  if runs or over then
    match.matchId = idOf(home, away, runs and 0 or homeWins(home, away, level) and HOME or AWAY)
    local _, score, isOver = singles(match.matchId)
    if isOver() then match.homeScore, match.visitingScore = score[1], score[2] end
  end
  for prefix, side in pairs{home = home or -1, visiting = away or -1} do
    local team, channel, sid = {name = "", icon = 0}, 0, 0
    if side >= 0 then
      team = teamOf(side)
      channel, sid = server(side)
    end
    merge(match, {[prefix .. "Id"] = side + 1, [prefix .. "Name"] = team.name, [prefix .. "Icon"] = team.icon,
                  [prefix .. "Uid"] = side >= 0 and play.team(side).uid or "0", [prefix .. "Channel"] = channel,
                  [prefix .. "Sid"] = sid})
  end
  return match, over and (match.homeScore > match.visitingScore and home or away) or nil
end

-- ---- groups and knock-out

local function sidesOf(group)
  local sides = range(GROUP * (group - 1) + 1, GROUP * group)
  if group == 2 then sides[GROUP] = play.OWN end
  return sides
end

-- Returns the rounds of a group, and its sides by rank, with their rows of the table.
local function groupOf(group)
  local weeks = play.weeks(sidesOf(group), 0)
  for round, pairings in ipairs(weeks) do
    for _, pairing in ipairs(pairings) do
      pairing.shown = fixture(pairing.home, pairing.away, round)
      pairing.match = round <= played() and pairing.shown or merge(copy(pairing.shown), {matchId = 0})
    end
  end
  local rows, order = play.table(weeks)
  return list(weeks, function(pairings) return list(pairings, function(pairing) return pairing.shown end) end), order, rows
end

local function entrants(half)
  if played() < ROUNDS then return {} end
  return list(HALVES[half], function(place) return select(2, groupOf(math.floor(place / 10)))[place % 10] end)
end

local function bracket(half)
  local sides = entrants(half)
  local first, one = fixture(sides[1], sides[2], HALF)
  local second, two = fixture(sides[3], sides[4], HALF)
  local last, winner = fixture(one, two, HALF + 1)
  return {matchvo1 = first, matchvo2 = second, matchvo3 = last, matchvo4 = (fixture(winner, nil, FINAL))}, winner
end

local function lastMatch() return (fixture(select(2, bracket(1)), select(2, bracket(2)), FINAL)) end

local function matchesOf(level)
  local matches = {}
  if level == FINAL then return {lastMatch()} end
  if level >= HALF then
    for half = 1, 2 do
      local of = bracket(half)
      for _, match in ipairs(level == HALF and {of.matchvo1, of.matchvo2} or {of.matchvo3}) do matches[#matches + 1] = match end
    end
    return matches
  end
  for group = 1, GROUP do
    for _, match in ipairs(groupOf(group)[level]) do matches[#matches + 1] = match end
  end
  return matches
end

-- ---- the requests

local function page(level)
  if level < 1 or level > FINAL then refuse("没有这个比赛日") end
  return {topStatus = level > 1 and 2 or 1, lastStatus = level < FINAL and 2 or 1, matchDate = date(day(level), "%m月%d日"),
          matchDay = level, matchList = matchesOf(level)}
end

local function groups(club)
  local all = {}
  for group = 1, GROUP do
    for rank, side in ipairs(sidesOf(group)) do
      local taken = side == play.OWN and isRegistered(club) or side ~= play.OWN and side % 5 > 0
      all[#all + 1] = {group = group, rank = rank, corpsId = taken and side + 1 or 0, corpsName = taken and teamOf(side).name or "",
                       corpsStatus = side % 3 == 0 and 2 or 1}
    end
  end
  return all
end

answer[1448] = function(_, club)
  teams.own(club)
  local level = module.level()
  local function status(first, last) return level > last and 4 or level >= first and 3 or 1 end
  local data = {matchStatus = level == 0 and 1 or 2, remainTime = level == 0 and secondsLeft(5) or 0,
                corpsStatus = club.teamLeague.leads and 1 or 2, joinStatus = isRegistered(club) and 2 or 1,
                matchGroup = 2, groupStatus = status(1, ROUNDS), matchLevel = level, elGroup = 1,
                elStatus = status(HALF, FINAL), awardStatus = 2}
  if level == 0 then
    return merge(data, {topStatus = 1, lastStatus = 1, matchDate = "", matchDay = 0, groupList = groups(club)})
  end
  return merge(data, page(level))
end

answer[1449] = function(_, club)
  if not teams.own(club).leads then refuse("只有队长可以报名") end
  club.teamSeason.registered = true
end

answer[1450] = function(asked)
  if asked.group < 1 or asked.group > GROUP then refuse("没有这个分组") end
  local rounds, order, rows = groupOf(asked.group)
  return {matchGroupList = list(rounds, function(matches, level) return {matchLevel = level, matchList = matches} end),
          rankList = list(rows, function(row, rank)
            local team, channel, sid = teamOf(order[rank]), server(order[rank])
            return {uid = row.uid, teamSid = sid, channel = channel, rank = rank, corpsId = order[rank] + 1,
                    corpsName = team.name, corpsIcon = team.icon, win = row.win, draw = row.draw, fail = row.fail,
                    goal = row.goal, fumble = row.fumble, clean = row.clean, score = row.score}
          end)}
end

answer[1451] = function(asked)
  if asked.group ~= 1 and asked.group ~= 2 then refuse("没有这个分组") end
  return {semiMatch = (bracket(asked.group)), finalvo = lastMatch()}
end

answer[1452] = function(asked) return page(asked.matchDay) end
local function awards() return finals.awards{{1, 1}, {2, 2}, {3, 4}, {5, 8}, {9, 12}, {13, 16}} end
answer[1453] = awards

-- The prize is that of a team that survives its group and loses the next match. Before the first season there is no
-- prize.
local function present(club)
  local first = club.teamSeason.first
  return first == 0 and 0 or (season{rounds = FINAL, season = 1, round = first, time = OVER})
end
require("Email").season(1453, "球队联赛", 0, present, function(club, season)
  local isNew = club.teamSeason.isNew
  club.teamSeason.isNew, club.teamSeason.inspired = isNew and season < present(club) - 1 or nil, {}
  club.teamLeague.orders = {}
  return club.teamLeague.within and not isNew and awards().awardList[4].propList
end)

-- ---- the order of the team

answer[1454] = function(_, club)
  return {teamList = list(teams.members(club), function(member)
    local _, place = find(list(club.teamLeague.order, function(n) return {number = n} end), {number = member.number})
    member.number, member.corpsType = nil, nil
    return merge(member, {type = place or 0, matchStatus = 1, remaingTime = 0})
  end)}
end

-- Each of the two is a club's uid or the number of a position. In "orders", the matches that were played keep theirs.
answer[1455] = function(asked, club)
  local own, members = teams.own(club), teams.members(club)
  local order, orders = own.order, own.orders
  for level = 1, played() do
    for _, match in ipairs(matchesOf(level)) do orders[match.matchId] = orders[match.matchId] or copy(order) end
  end
  local function placeOf(which)
    local member = find(members, {uid = tostring(which)})
    if not member then return tonumber(which) end
    for place = 1, PLACES do
      if order[place] == member.number then return place, member.number end
    end
    return nil, member.number
  end
  local place1, number1 = placeOf(asked.teamUid1)
  local place2, number2 = placeOf(asked.teamUid2)
  if place1 then order[place1] = number2 or -1 end
  if place2 then order[place2] = number1 or -1 end
end

answer[1456] = function(asked)
  local home, away = math.floor(asked.matchId / 10000) % 1000, math.floor(asked.matchId / 10) % 1000
  local matches, score = singles(asked.matchId)
  return {corpsId = 1, homeId = home + 1, homeIcon = teamOf(home).icon, homeName = teamOf(home).name, homeScore = score[1],
          visitingId = away + 1, visitingIcon = teamOf(away).icon, visitingName = teamOf(away).name,
          visitingScore = score[2], inspireDiamond = 0, teamList = matches}
end

-- No match offers this, since the results are fixed.
answer[1457] = function() refuse("现在不能鼓舞") end

return module
