-- The club's tactic: a preset, or type 100 with values of its own. Other squads change their tactic with
-- require("Lineup/tactics").change(tactic, asked).

function start.tactic()
  return {type = 2, atkPosition = 2, atkXt = 2, atkZyd = 2, atkJz = 2, defPosition = 2, defMs = 2, defYpd = 2, defCqqd = 2,
          zzPosition = 4, zzFs = 2, zzDq = 2, zzFj = 2, atkTactics = 2, defTactics = 5, luaMatchStatus = 1}
end

answer[1491] = function(_, club) return club.tactic end

local tactics = {}

function tactics.change(tactic, asked)
  for name in pairs(tactic) do tactic[name] = asked[name] or tactic[name] end
  tactic.atkTactics, tactic.defTactics = asked.atkXt, 3 + asked.defMs
  return {atkTactics = tactic.atkTactics, defTactics = tactic.defTactics}
end

answer[1492] = function(asked, club) return tactics.change(club.tactic, asked) end

return tactics
