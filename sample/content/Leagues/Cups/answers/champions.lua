-- The champions cup, in which the club wins every match: the veteran stands before its final, the others before the
-- fifth week of their group.
local play = require "Competition/play"

local GROUPS, WEEKS, FINAL, KICK_OFF = 8, 6, 13, "20:00"

local function level() return by{newcomer = 5, manager = 5, veteran = FINAL} end
local function day(ofLevel) return date(now() + (ofLevel - level()) * DAY, "%m-%d") end

local function qualifying(sides, stage)
  local winners = {}
  local matches = list(range(1, #sides / 2), function(n)
    local home, away = sides[2 * n - 1], sides[2 * n]
    local match = play.match(home, away, 17 + stage, true, true)
    winners[n] = match.homeScore > match.visitingScore and home or away
    return merge(match, {matchName = "第" .. n .. "场", matchDate = day(stage - 2), matchTime = KICK_OFF})
  end)
  return matches, winners
end

-- Both stages, and the four clubs that fill the last four groups.
local function qualification()
  local first, winners = qualifying(range(33, 48), 1)
  return first, qualifying(winners, 2)
end

local function weeksOf(group)
  local last = group == 1 and play.OWN or select(3, qualification())[group - 4] or 4 * group
  return play.weeks({4 * group - 3, 4 * group - 2, 4 * group - 1, last}, level() - 1, play.OWN)
end

-- The first of four groups meet the second of the other four.
local function half(which)
  local sides = {}
  for n = 1, level() > WEEKS and 4 or 0 do
    sides[2 * n - 1] = select(2, play.table(weeksOf(4 * (which - 1) + n)))[1]
    sides[2 * n] = select(2, play.table(weeksOf(4 * (2 - which) + n)))[2]
  end
  return play.bracket(sides, math.floor((level() - WEEKS - 1) / 2), {legs = 2, time = KICK_OFF, favourite = play.OWN})
end

local function final()
  return merge(play.match(select(2, half(1)), select(2, half(2)), 16, false), {matchDate = day(FINAL), matchTime = KICK_OFF})
end

answer[1196] = function(asked)
  if type(asked.group) ~= "number" or asked.group < 1 or asked.group > GROUPS then refuse("没有这个分组") end
  local weeks, first, second = weeksOf(asked.group), qualification()
  return {oneQuaList = first, twoQuaList = second, chamCupRank = (play.table(weeks)),
          chamCupMatch = play.schedule(weeks, function(week) return {time = KICK_OFF, matchDate = day(week)} end),
          chamCupFinalMatch = (half(1)), chamCupFinalMatch2 = (half(2)), finalMatch = final()}
end

play.previews(1196, {"chamCupFinalMatch", "chamCupFinalMatch2", "finalMatch"})

answer[1197] = function() return {matchvo1 = final()} end
answer[1198] = function() return {cupAward = play.awards(6, "level", 3)} end

extend(1195, function(data, _, club)
  if club.level < play.OPENING_LEVEL then return end
  local today = level() == FINAL and final() or weeksOf(1)[level()][1].match
  today.matchTime, today.matchDate = nil, nil
  merge(data, {championCupStatus = 1, championCupLevel = level(), championCupGroup = 1, championCupFinalGroup = 1,
               championCup = merge(today, {time = KICK_OFF, matchLevel = level(), homeStatus = flag(level() < FINAL)})})
end)
