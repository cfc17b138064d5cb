-- The alliance cup, which the club only watches. Its levels: three rounds in groups, six legs and the final.
local play = require "Competition/play"

local GROUPS, ROUNDS, FINAL, KICK_OFF = 16, 3, 10, "20:15"

-- Returns the season, today's level, and the number of rounds played. After the final nobody plays until the next
-- season.
local function present() return play.season(by{newcomer = 6, manager = 6, veteran = FINAL + 1}, KICK_OFF) end
local function standing() return select(2, present()) end
require("Competition/seasons").runs("uefaCup", FINAL, present)

local function knockOut(group)
  local level, played = standing()
  return play.bracket(range(41 + 8 * group, 48 + 8 * group), played, {time = KICK_OFF, first = 1 - level})
end

local function half(which)
  local level, played = standing()
  local sides = list(range(8 * which - 7, 8 * which), function(group) return (select(2, knockOut(group))) end)
  return play.bracket(sides, math.max(0, played - ROUNDS) / 2, {legs = 2, time = KICK_OFF, first = ROUNDS + 1 - level})
end

answer[1314] = function(asked)
  local group = asked.cupGroup
  if type(group) ~= "number" or group < 1 or group > GROUPS then refuse("没有这个分组") end
  local level, played = standing()
  local final = play.match(select(2, half(1)), select(2, half(2)), 13, played >= FINAL, true)
  return {pfMatch = (knockOut(group)), finalMatch = (half(math.ceil(group / 8))),
          matchvo = merge(final, {matchDate = dayAhead(FINAL - level, "%m-%d"), matchTime = KICK_OFF})}
end

play.previews(1314, {"pfMatch", "finalMatch", "matchvo"})

answer[1315] = function() return {cupAward = play.awards(6, "level", 2)} end

extend(1195, function(data) merge(data, {uefaCupStatus = 0, uefaCupLevel = math.min((standing()), FINAL), uefaCupGroup = 1}) end)
