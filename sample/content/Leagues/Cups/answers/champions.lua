-- The champions cup, in which the club wins every match. Its levels: six weeks in groups, six legs and the final.
local play, seasons = require "Competition/play", require "Competition/seasons"

local GROUPS, WEEKS, FINAL, KICK_OFF = 8, 6, 13, "20:00"

-- Returns the season, today's level, and the number of rounds played. On the season's last day nobody plays.
local function present() return play.season(by{newcomer = 5, manager = 5, veteran = FINAL}, KICK_OFF) end
local over = nil  -- number of a past season, while its results are computed
local function standing()
  if over then return FINAL, FINAL end
  return select(2, present())
end
seasons.runs("chamCup", FINAL, present)

-- A new club takes part from the next season on.
function start.championsCupFrom() return by{newcomer = present() + 1, manager = 0} end
local function takesPart() return (over or present()) >= theClub().championsCupFrom end

local function day(ofLevel) return dayAhead(ofLevel - standing(), "%m-%d") end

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

-- Returns both stages of the qualification, and the four clubs that go into the last four groups.
local function qualification()
  local first, winners = qualifying(range(33, 48), 1)
  return first, qualifying(winners, 2)
end

local function weeksOf(group)
  local last = group == 1 and takesPart() and play.OWN or select(3, qualification())[group - 4] or 4 * group
  return play.weeks({4 * group - 3, 4 * group - 2, 4 * group - 1, last}, select(2, standing()), play.OWN)
end

-- The winners of four groups meet the second clubs of the other four.
local function half(which)
  local sides, _, played = {}, standing()
  for n = 1, played >= WEEKS and 4 or 0 do
    sides[2 * n - 1] = select(2, play.table(weeksOf(4 * (which - 1) + n)))[1]
    sides[2 * n] = select(2, play.table(weeksOf(4 * (2 - which) + n)))[2]
  end
  return play.bracket(sides, math.max(0, played - WEEKS) / 2,
                      {legs = 2, time = KICK_OFF, favourite = play.OWN, first = WEEKS + 1 - standing()})
end

local function decider()
  return play.match(select(2, half(1)), select(2, half(2)), 16, select(2, standing()) >= FINAL, true, play.OWN)
end
local function final() return merge(decider(), {matchDate = day(FINAL), matchTime = KICK_OFF}) end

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
require("Email").season(1198, "冠军杯", play.OPENING_LEVEL, present, function(_, season)
  over = season
  local match, home, away = decider(), select(2, half(1)), select(2, half(2))
  over = nil
  local champion = match.homeScore > match.visitingScore and home or away
  local won = champion == play.OWN
  seasons.ended("chamCup", season, champion, won and {place = 1, win = FINAL, draw = 0, fail = 0} or nil)
  return won and play.awards(6, "level", 3)[1].awardList
end)

extend(1195, function(data, _, club)
  if club.level < play.OPENING_LEVEL or not takesPart() then return end
  local level, rounds = standing()
  local today = level <= WEEKS and weeksOf(1)[level][1].match or level < FINAL and select(3, half(1))[level - WEEKS] or
                level == FINAL and decider() or nil
  merge(data, {championCupStatus = rounds >= FINAL and 3 or 1, championCupLevel = math.min(level, FINAL), championCupGroup = 1,
               championCupFinalGroup = 1,
               championCup = today and merge(today, {time = KICK_OFF, matchLevel = level, homeStatus = flag(level < FINAL)})})
end)
