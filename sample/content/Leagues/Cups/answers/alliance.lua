-- The alliance cup, which the club only watches: for the veteran it is over, for the others its quarter-finals begin.
local play = require "Competition/play"

local GROUPS, FINAL, KICK_OFF = 16, 10, "20:15"

local function level() return by{newcomer = 6, manager = 6, veteran = FINAL} end

local function knockOut(group)
  return play.bracket(range(41 + 8 * group, 48 + 8 * group), level() - 1, {time = KICK_OFF})
end

local function half(which)
  local sides = list(range(8 * which - 7, 8 * which), function(group) return (select(2, knockOut(group))) end)
  return play.bracket(sides, math.floor((level() - 4) / 2), {legs = 2, time = KICK_OFF})
end

answer[1314] = function(asked)
  local group = asked.cupGroup
  if type(group) ~= "number" or group < 1 or group > GROUPS then refuse("没有这个分组") end
  local final = play.match(select(2, half(1)), select(2, half(2)), 13, level() == FINAL, true)
  return {pfMatch = (knockOut(group)), finalMatch = (half(math.ceil(group / 8))),
          matchvo = merge(final, {matchDate = date(now() + (FINAL - level()) * DAY, "%m-%d"), matchTime = KICK_OFF})}
end

play.previews(1314, {"pfMatch", "finalMatch", "matchvo"})

answer[1315] = function() return {cupAward = play.awards(6, "level", 2)} end

extend(1195, function(data) merge(data, {uefaCupStatus = 0, uefaCupLevel = level(), uefaCupGroup = 1}) end)
