-- The association cup, in which the club wins every match. Its levels: the qualification, and three rounds in each of three
-- stages.
local play, seasons = require "Competition/play", require "Competition/seasons"

local GROUPS, OWN_GROUP, FINAL, KICK_OFF = 56, 9, 10, "11:00"
local ROUNDS_BEFORE = {preMatch = 1, pfMatch = 4, fMatch = 7}

-- Returns the season, today's level, and the number of rounds played. After the final nobody plays until the next
-- season.
local function present() return play.season(by{newcomer = 6, manager = 6, veteran = FINAL}, KICK_OFF) end
local over = nil  -- number of a past season, while its results are computed
local function standing()
  if over then return FINAL + 1, FINAL end
  return select(2, present())
end
seasons.runs("faCup", FINAL, present)

-- A new club takes part from the next season on.
function start.associationCupFrom() return by{newcomer = present() + 1, manager = 0} end
local function takesPart() return (over or present()) >= theClub().associationCupFrom end

-- The groups are numbered down one column of eight letters, and up the next.
local function groupAt(letter, column) return 8 * (column - 1) + (column % 2 == 1 and 9 - letter or letter) end

local function letterOf(group)
  local row = (group - 1) % 8 + 1
  return math.ceil(group / 8) % 2 == 1 and 9 - row or row
end

local function qualification(group)
  local winners, level, rounds = {}, standing()
  local played = rounds > 0
  local matches = list(range(1, 8), function(n)
    local home, away = 17 * (group - 1) + n, 17 * (group - 1) + 8 + n
    if group == OWN_GROUP and n == 1 and takesPart() then home = play.OWN end
    local match = play.match(home, away, 4, played, true, play.OWN)
    winners[n] = played and (match.homeScore > match.visitingScore and home or away) or nil
    return merge(match, {matches = n, matchName = "第" .. n .. "场", matchTime = KICK_OFF,
                         matchDate = dayAhead(1 - level, "%m-%d")})
  end)
  return matches, winners
end

local function bracket(stage, sides)
  local level, rounds = standing()
  local before = ROUNDS_BEFORE[stage]
  return play.bracket(sides, math.max(0, rounds - before), {time = KICK_OFF, favourite = play.OWN, first = before + 1 - level})
end

local function preliminaries(group) return bracket("preMatch", select(2, qualification(group))) end

-- Returns the ties between the winners of a letter's seven groups and one seeded club.
local function intermediate(letter)
  local sides = list(range(1, 7), function(column) return (select(2, preliminaries(groupAt(letter, column)))) end)
  sides[8] = 17 * GROUPS + 3 * letter
  return bracket("pfMatch", sides)
end

local function finals()
  local sides = {}
  for letter = 1, select(2, standing()) >= ROUNDS_BEFORE.fMatch and 8 or 0 do sides[letter] = select(2, intermediate(letter)) end
  return bracket("fMatch", sides)
end

answer[1193] = function(asked)
  local group = asked.cupGroup
  if type(group) ~= "number" or group < 1 or group > GROUPS then refuse("没有这个分组") end
  return {quaMatch = (qualification(group)), preMatch = (preliminaries(group)), pfMatch = (intermediate(letterOf(group))),
          fMatch = (finals())}
end

play.previews(1193, {"preMatch", "pfMatch", "fMatch"})

answer[1194] = function() return {cupAward = play.awards(7)} end
require("Email").season(1194, "足协杯", play.OPENING_LEVEL, present, function(_, season)
  over = season
  local champion = select(2, finals())
  over = nil
  local won = champion == play.OWN
  seasons.ended("faCup", season, champion, won and {place = 1, win = FINAL} or nil)
  return won and play.awards(7)[1].awardList
end)

-- Returns the club's match of a level.
local function ownMatch(level)
  if level == 1 then
    local match = qualification(OWN_GROUP)[1]
    match.matches, match.matchName, match.matchDate, match.matchTime = nil, nil, nil, nil
    return match
  end
  local _, own
  if level <= ROUNDS_BEFORE.pfMatch then
    _, _, own = preliminaries(OWN_GROUP)
  elseif level <= ROUNDS_BEFORE.fMatch then
    _, _, own = intermediate(letterOf(OWN_GROUP))
  else
    _, _, own = finals()
  end
  return own[(level - 2) % 3 + 1]
end

extend(1195, function(data, _, club)
  if club.level < play.OPENING_LEVEL or not takesPart() then return end
  local level, rounds = standing()
  merge(data, {faCupStatus = rounds >= FINAL and 3 or 1, faCupLevel = math.min(level, FINAL), faCupGroup = OWN_GROUP,
               faCup = level <= FINAL and merge(ownMatch(level), {time = KICK_OFF}) or nil})
end)
