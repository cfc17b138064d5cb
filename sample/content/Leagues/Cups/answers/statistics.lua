-- Scorers and assists of the leagues and cups. Their numbers grow with the rounds played.
local play, seasons = require "Competition/play", require "Competition/seasons"

local SCORERS, ASSISTS, OWN_RANK, OWN_ASSISTS = 1, 2, 7, 2
local CUPS = {[5] = "faCup", [6] = "chamCup", [7] = "uefaCup"}  -- by match type; lower types are the league's levels

-- Number of the best player at the end of the season.
local function most(statistic, matchType) return 33 - 7 * statistic - matchType end
local function numberOf(best, rank) return math.ceil(best * 8 / (7 + rank)) end

local function entry(team, rank, statistic, num)
  local turn = (rank + math.floor(rank / 13)) % 3  -- the thirteenth club has the players of the first
  local position = (statistic == SCORERS and 11 or 8) - turn
  return {rank = rank, playerId = eleven(team).players[position].playerId, uid = team.uid, teamName = team.teamName,
          icon = team.icon, num = num}
end

local function ranking(statistic, matchType, best, ownRank)
  return list(range(1, best > 0 and 20 or 0), function(rank)
    return entry(play.team(rank == ownRank and play.OWN or rank + 3 * matchType + statistic), rank, statistic, numberOf(best, rank))
  end)
end

answer[1350] = function(asked, club)
  local matchType = asked.matchType == 0 and math.min(club.league.level, 4) or asked.matchType
  if type(matchType) ~= "number" or matchType < 1 or matchType > 7 then refuse("没有这项赛事") end
  local fall, share = seasons.progress(CUPS[matchType] or "league")
  local scorers = ranking(SCORERS, matchType, share * most(SCORERS, matchType), OWN_RANK)
  return {matchType = matchType, fall = fall, sheList = scorers, zhuList = ranking(ASSISTS, matchType, share * most(ASSISTS, matchType)),
          shevo = copy(scorers[OWN_RANK] or entry(club, 0, SCORERS, 0)), zhuvo = entry(club, 0, ASSISTS, math.ceil(share * OWN_ASSISTS))}
end

answer[1351] = function(asked)
  return {matchType = asked.matchType, rankList = ranking(asked.type, asked.matchType, 260 - 60 * asked.type)}
end

-- Returns the numbers of the club's best players at the end of the league's season.
local function ofSeason(club)
  return {goals = numberOf(most(SCORERS, math.min(club.league.level, 4)), OWN_RANK), assists = OWN_ASSISTS}
end

return {ofSeason = ofSeason}
