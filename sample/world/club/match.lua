-- Makes the responses for matches.

-- The scores from the home side's worst to its best, and those without draws. The matches of equal sides go through the
-- places in TURN again and again.
local SCORES, DECIDED = {"1:3", "1:2", "1:1", "3:2", "2:1", "3:1"}, {"1:3", "1:2", "1:2", "3:2", "2:1", "3:1"}
local TURN = {5, 4, 3, 2}

local function isGoal(action) return action >= 9800 end

-- Returns how strong a side is in this match. The club's power is calculated only here, since that is slow.
local function strengthOf(side) return (side.power or powers().power) * (1 + (side.bonus or 0) / 100) end

-- Returns the score of the club's next match. For each tenth by which the home side is stronger, it is one place better.
local function turn(scores, home, away)
  local club = theClub()
  club.matchesPlayed = (club.matchesPlayed or 0) + 1
  local tenths = math.floor(math.log(strengthOf(home) / strengthOf(away)) / math.log(1.1) + 0.5)
  return scores[math.max(1, math.min(#scores, TURN[(club.matchesPlayed - 1) % #TURN + 1] + tenths))]
end

-- For modes that need a winner: match(home, away, decided()).
function decided() return DECIDED end

-- Returns {luaMatchStatus, matchLog, statistics} for a match between two sides (see eleven() in rivals.lua). The score
-- can be "3:1", "2:1", "3:2", "1:1", "1:2" or "1:3"; without one, it depends on the power of the sides. The game's
-- scripts play the match if club.luaMatch is 1.
function match(home, away, score)
  if type(score) ~= "string" then score = turn(score or SCORES, home, away) end
  local story = require("club/stories")[score] or error("no match ends " .. score)
  local function playerId(side, position) return (side == "h" and home or away).players[tonumber(position)].playerId end

  local rounds, goals = {}, {}
  for id, round in ipairs(story.rounds) do
    rounds[id] = {id = id, type = round[1], list = {}}
    for i = 2, #round do
      local line = round[i]:gsub("([ha])(%d+)", playerId)
      local time, action, actor = unpack(numbers(line))
      rounds[id].list[i - 1] = line
      if isGoal(action) then goals[#goals + 1] = {type = round[1], time = time, playerId = actor} end
    end
  end
  local atkScore, defScore = unpack(numbers(score))
  return {
    luaMatchStatus = theClub().luaMatch or 0,
    matchLog = {atkScore = atkScore, defScore = defScore, star = story.star, list = rounds, atkUid = home.uid,
                defUid = away.uid, atkName = home.teamName, defName = away.teamName,
                atkIcon = home.icon, defIcon = away.icon},
    statistics = merge({goalList = goals}, story.statistics),
  }
end

-- Returns a match for modes whose matches are always played by scripts: {luaMatchStatus, luaMatchvo}.
function scriptedMatch(home, away, score)
  local played = match(home, away, score)
  return {luaMatchStatus = 1, luaMatchvo = {matchlog = played.matchLog, statistics = played.statistics,
                                            atkPlayerList = home.players, defPlayerList = away.players}}
end
