-- Scorers and assists of the leagues and cups.
local play = require "Competition/play"

local SCORERS, ASSISTS, OWN_RANK = 1, 2, 7

local function entry(team, rank, statistic, best)
  local turn = (rank + math.floor(rank / 13)) % 3  -- the thirteenth club has the players of the first
  local position = (statistic == SCORERS and 11 or 8) - turn
  return {rank = rank, playerId = eleven(team).players[position].playerId, uid = team.uid, teamName = team.teamName,
          icon = team.icon, num = math.ceil(best * 8 / (7 + rank))}
end

local function ranking(statistic, matchType, best, ownRank)
  return list(range(1, 20), function(rank)
    return entry(play.team(rank == ownRank and play.OWN or rank + 3 * matchType + statistic), rank, statistic, best)
  end)
end

answer[1350] = function(asked, club)
  local matchType = asked.matchType == 0 and math.min(club.league.level, 4) or asked.matchType
  if type(matchType) ~= "number" or matchType < 1 or matchType > 7 then refuse("没有这项赛事") end
  local scorers = ranking(SCORERS, matchType, 26 - matchType, OWN_RANK)
  return {matchType = matchType, fall = (play.season(12, "20:30")), sheList = scorers, zhuList = ranking(ASSISTS, matchType, 19 - matchType),
          shevo = copy(scorers[OWN_RANK]), zhuvo = merge(entry(club, 0, ASSISTS, 0), {num = 2})}
end

answer[1351] = function(asked)
  return {matchType = asked.matchType, rankList = ranking(asked.type, asked.matchType, 260 - 60 * asked.type)}
end
