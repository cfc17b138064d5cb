-- The finals of the stars league: four groups, and two halves of the knock-out. A match consists of three single
-- matches, which begin one after the other. It can be opened from an hour before.
local finals = require "CupFinals/finals"
local play = require "Competition/play"
local server = require("Nation/cup").server

local HALVES = {{11, 22, 31, 42}, {21, 12, 41, 32}}
local FIRST, SEMI_FINAL, LINES, OWN_ID, SPACING, KICK_OFF = 4, 5, 3, 1000, 60, "19:00"
local GROUP_NAMES = {"A组", "B组", "C组", "D组"}

local stars = {name = "stars", last = 6, time = KICK_OFF, over = "19:04", groups = 4, level = "matchLevel", group = "matchGroup",
               iconName = "Icon", icon = function(side) return play.team(side).icon end}

play.replays(1548)

local function sidesOf(matchId) return math.floor(matchId / 10000) % 1000, math.floor(matchId / 10) % 1000 end

-- Returns the single matches, with the seconds until each begins. The winner wins two of them, or all. Also returns the
-- present score, and whether all are over. The last digit of an id is the winner of a past match.
local function singles(matchId)
  local home, away = sidesOf(matchId)
  local code, score, over = matchId % 10, {0, 0}, true
  local homeWins = code == 1 or code == 0 and finals.winsAtHome(home, away, finals.level(stars))
  local takesAll = (home + away) % 3 == 1
  local function member(side, line) return side == play.OWN and line == 1 and side or 30 + 3 * side + line end
  return list(range(1, LINES), function(line)
    local left = code > 0 and 0 or math.max(0, secondsTo(KICK_OFF) + line * SPACING)
    local first, second, winner = member(home, line), member(away, line), (takesAll or line ~= 2) == homeWins and 1 or 2
    if left == 0 then score[winner] = score[winner] + 1 else over = false end
    local match = play.match(first, second, line, left == 0, true, winner == 1 and first or second)
    match.id = nil
    for prefix, side in pairs{home = first, visiting = second} do
      match[prefix .. "Channel"], match[prefix .. "Sid"] = server(side)
    end
    return merge(match, {type = line, remaingTime = left, matchDate = date(now(), "%m-%d")})
  end), score, function() return over end
end

function stars.more(match, home, away)
  match.homeMyStatus, match.visitingMyStatus = flag(home == play.OWN), flag(away == play.OWN)
  if match.matchId > 0 then
    match.matchId = match.matchId - match.matchId % 10 + (match.homeScore > match.visitingScore and 1 or 5)
  elseif home and away and match.matchLevel == finals.level(stars) and secondsTo(KICK_OFF) < HOUR then
    match.matchId = 10000000 + home * 10000 + away * 10
  else
    return
  end
  local _, score, isOver = singles(match.matchId)
  match.homeScore, match.visitingScore = unpack(isOver() and score or {0, 0})
end

local function half(number) return finals.four(stars, finals.entrants(stars, HALVES[number]), FIRST, number) end

local function semiFinals()
  local first, second = select(2, half(1)), select(2, half(2))
  return finals.four(stars, {first[1], first[2], second[1], second[2]}, SEMI_FINAL, 0)
end

local function knockOut(level)
  if level >= SEMI_FINAL then
    local matches = semiFinals()
    return level == SEMI_FINAL and {matches.matchvo1, matches.matchvo2} or {matches.matchvo3}
  end
  local upper, lower = half(1), half(2)
  return {upper.matchvo1, upper.matchvo2, lower.matchvo1, lower.matchvo2}
end

answer[1543] = function() return finals.page(stars, finals.level(stars), knockOut) end
answer[1544] = function(asked) return finals.page(stars, asked.matchDay, knockOut) end

answer[1545] = function(asked)
  if asked.group < 1 or asked.group > stars.groups then refuse("没有这个分组") end
  local rounds, rows = finals.group(stars, asked.group)
  local matches = {}
  for _, round in ipairs(rounds) do
    for _, match in ipairs(round) do matches[#matches + 1] = match end
  end
  return {finalMatchList = matches, rankList = list(rows, function(row)
    row.clubName, row.clubIcon, row.name, row.icon = row.name, row.icon, nil, nil
    return row
  end)}
end

answer[1546] = function()
  local last = semiFinals()
  return {elMatch1 = (half(1)), elMatch2 = (half(2)), semiMatch = last, finalvo = last.matchvo3}
end

answer[1547] = function(asked)
  local home, away = sidesOf(asked.matchId)
  local matches, score = singles(asked.matchId)
  local function id(side) return side == play.OWN and OWN_ID or side end
  return {clubId = OWN_ID, homeId = id(home), homeIcon = play.team(home).icon, homeName = play.team(home).teamName,
          homeScore = score[1], visitingId = id(away), visitingIcon = play.team(away).icon,
          visitingName = play.team(away).teamName, visitingScore = score[2], teamList = matches}
end

answer[1549] = function() return finals.awards{{1, 1}, {2, 2}, {3, 4}, {5, 8}, {9, 12}, {13, 16}} end

answer[1551] = function()
  return {matchStatus = 1, matchLevel = finals.level(stars), matchLevelList = list(range(1, stars.last), function(level)
    local day = date(finals.day(stars, level), "%m月%d日")
    return {matchLevel = level, groupMatch = {{matchDate = day, matchList = list(
      finals.matches(stars, level, knockOut), function(match)
        return {groupName = GROUP_NAMES[level < FIRST and match.matchGroup or 0] or "", time = match.time,
                homeIcon = match.homeIcon, homeMyStatus = match.homeMyStatus, homeName = match.homeName,
                homeScore = match.homeScore, matchStatus = flag(match.homeScore + match.visitingScore > 0),
                visitingIcon = match.visitingIcon, visitingMyStatus = match.visitingMyStatus,
                visitingName = match.visitingName, visitingScore = match.visitingScore}
      end)}}}
  end)}
end
