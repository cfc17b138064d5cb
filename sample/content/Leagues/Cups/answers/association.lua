-- The association cup, in which the club wins every match: the veteran has won it, the others have played the second
-- round of its intermediate stage.
local play = require "Competition/play"

local GROUPS, OWN_GROUP, KICK_OFF = 56, 9, "11:00"
local ROUNDS_BEFORE = {preMatch = 1, pfMatch = 4, fMatch = 7}

local function level() return by{newcomer = 6, manager = 6, veteran = 10} end

-- The groups run down one column of eight letters and up the next.
local function groupAt(letter, column) return 8 * (column - 1) + (column % 2 == 1 and 9 - letter or letter) end

local function letterOf(group)
  local row = (group - 1) % 8 + 1
  return math.ceil(group / 8) % 2 == 1 and 9 - row or row
end

local function qualification(group)
  local winners = {}
  local matches = list(range(1, 8), function(n)
    local home, away = 17 * (group - 1) + n, 17 * (group - 1) + 8 + n
    if group == OWN_GROUP and n == 1 then home = play.OWN end
    local match = play.match(home, away, 4, true, true, play.OWN)
    winners[n] = match.homeScore > match.visitingScore and home or away
    return merge(match, {matches = n, matchName = "第" .. n .. "场", matchTime = KICK_OFF,
                         matchDate = date(now() - level() * DAY, "%m-%d")})
  end)
  return matches, winners
end

local function bracket(stage, sides)
  return play.bracket(sides, level() - ROUNDS_BEFORE[stage], {time = KICK_OFF, favourite = play.OWN})
end

local function preliminaries(group) return bracket("preMatch", select(2, qualification(group))) end

-- The winners of a letter's seven groups, and one seeded club.
local function intermediate(letter)
  local sides = list(range(1, 7), function(column) return (select(2, preliminaries(groupAt(letter, column)))) end)
  sides[8] = 17 * GROUPS + 3 * letter
  return bracket("pfMatch", sides)
end

local function finals()
  local sides = {}
  for letter = 1, level() >= ROUNDS_BEFORE.fMatch and 8 or 0 do sides[letter] = select(2, intermediate(letter)) end
  return (bracket("fMatch", sides))
end

answer[1193] = function(asked)
  local group = asked.cupGroup
  if type(group) ~= "number" or group < 1 or group > GROUPS then refuse("没有这个分组") end
  return {quaMatch = (qualification(group)), preMatch = (preliminaries(group)), pfMatch = (intermediate(letterOf(group))),
          fMatch = finals()}
end

play.previews(1193, {"preMatch", "pfMatch", "fMatch"})

answer[1194] = function() return {cupAward = play.awards(7)} end

extend(1195, function(data, _, club)
  if club.level < play.OPENING_LEVEL then return end
  local won = level() == 10
  local today = won and finals().matchvo7 or intermediate(letterOf(OWN_GROUP)).matchvo5
  today.time, today.matchTime, today.matchDate = KICK_OFF, nil, nil
  merge(data, {faCupStatus = won and 3 or 1, faCupLevel = level(), faCupGroup = OWN_GROUP, faCup = today})
end)
