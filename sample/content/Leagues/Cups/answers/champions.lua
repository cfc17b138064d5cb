-- The champions cup. Its levels: six weeks in groups, six legs and the final.
local play, seasons = require "Competition/play", require "Competition/seasons"

local GROUPS, WEEKS, FINAL, DAYS, KICK_OFF = 8, 6, 13, 14, "20:00"
local LEGS_FROM, FINAL_ROUND = 2, 16  -- the rounds by which play numbers the first leg and the final
local PLAYING, OUT, WON = 1, 2, 3  -- the club's state in the cup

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

-- Returns a function that names the favourite of each match of the club. "before" is the level of a match minus its
-- round. Until its power is known, the club wins every match.
local function favourite(before)
  local season, today = present()
  local first = DAYS * ((over or season) - season) - today + before
  return function(home, away, round) return play.stronger(home, away, first + round, play.OWN) end
end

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
  return play.weeks({4 * group - 3, 4 * group - 2, 4 * group - 1, last}, select(2, standing()), favourite(0))
end

-- The winners of four groups meet the second clubs of the other four.
local function half(which)
  local sides, _, played = {}, standing()
  for n = 1, played >= WEEKS and 4 or 0 do
    sides[2 * n - 1] = select(2, play.table(weeksOf(4 * (which - 1) + n)))[1]
    sides[2 * n] = select(2, play.table(weeksOf(4 * (2 - which) + n)))[2]
  end
  return play.bracket(sides, math.max(0, played - WEEKS) / 2, {legs = 2, time = KICK_OFF, first = WEEKS + 1 - standing(),
                                                               favourite = favourite(WEEKS + 1 - LEGS_FROM)})
end

local function decider(home, away)
  return play.match(home, away, FINAL_ROUND, select(2, standing()) >= FINAL, true, favourite(FINAL - FINAL_ROUND))
end

local function final()
  local home, away = select(2, half(1)), select(2, half(2))
  return merge(decider(home, away), {matchDate = day(FINAL), matchTime = KICK_OFF})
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

-- Returns the club's matches by level, until it is out; the half of the knock-out in which it plays; and the champion.
local function ownMatches()
  local matches = list(weeksOf(1), function(week) return week[1].match end)
  local _, home, upper = half(1)
  local _, away, lower = half(2)
  local ownHalf = #lower > 0 and 2 or 1
  -- The last legs in the list would be those against the winner of the other half: there is one final instead.
  for _, leg in ipairs{unpack(ownHalf == 1 and upper or lower, 1, FINAL - WEEKS - 1)} do matches[#matches + 1] = leg end
  local last = decider(home, away)
  if home == play.OWN or away == play.OWN then matches[FINAL] = last end
  return matches, ownHalf, last.matchId > 0 and (last.homeScore > last.visitingScore and home or away) or nil
end

local function outcomes(matches, club)
  local own = {win = 0, draw = 0, fail = 0}
  for _, match in ipairs(matches) do
    local lead = (match.homeScore - match.visitingScore) * (match.homeUid == club.uid and 1 or -1)
    local outcome = lead > 0 and "win" or lead < 0 and "fail" or "draw"
    own[outcome] = own[outcome] + 1
  end
  return own
end

require("Email").season(1198, "冠军杯", play.OPENING_LEVEL, present, function(club, season)
  over = season
  local hasPlayed, matches, _, champion = takesPart(), ownMatches()
  over = nil
  local place = champion == play.OWN and 1 or math.floor(9 - #matches / 2)  -- as in the list of awards
  local own = hasPlayed and merge({place = place}, outcomes(matches, club)) or nil
  seasons.ended("chamCup", season, champion, own, champion == play.OWN and 3 * own.win + own.draw or nil)
  return hasPlayed and play.awards(6, "level", 3)[place].awardList
end)

extend(1195, function(data, _, club)
  if club.level < play.OPENING_LEVEL or not takesPart() then return end
  local level, rounds = standing()
  local matches, ownHalf, champion = ownMatches()
  local today = matches[level]
  merge(data, {championCupStatus = champion == play.OWN and WON or today and rounds < FINAL and PLAYING or OUT,
               championCupLevel = math.min(level, FINAL), championCupGroup = 1, championCupFinalGroup = ownHalf,
               championCup = today and merge(today, {time = KICK_OFF, matchLevel = level, homeStatus = flag(level < FINAL)})})
end)
