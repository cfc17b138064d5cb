-- The lineups with which a club plays the cups.
--   lineups.cup(1407, 1408, "euro")  -- requests that load the cup's lineup and replace it by the present one
--   lineups.present(club)
local shown = require "Lineup/shown"
local lineups = {}

function start.cupLineups() return {} end

function lineups.present(club)
  local lineup = merge(shown.saved(club), {coachId = shown.headCoach(club), leagueStatus = 0})
  lineup.jerseysId = nil
  lineup.playerList = list(lineup.playerList, function(player)
    return {playerId = player.playerId, level = player.level, star = player.star, position = player.position,
            status = player.status, wound = player.wound, day = player.day, gradation = player.gradation,
            power = player.power, ir = 0, number = player.number}
  end)
  return lineup
end

-- At the first request, the lineup is a copy of the club's present one. It stays so until the player replaces it.
function lineups.cup(fetch, save, name)
  answer[fetch] = function(_, club)
    club.cupLineups[name] = club.cupLineups[name] or lineups.present(club)
    return club.cupLineups[name]
  end
  answer[save] = function(_, club)
    club.cupLineups[name] = lineups.present(club)
    return club.cupLineups[name]
  end
end

lineups.cup(1407, 1408, "euro")

return lineups
