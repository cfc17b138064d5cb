-- Scorers and assists of the leagues and cups. Their numbers grow with the rounds played.
local play, seasons = require "Competition/play", require "Competition/seasons"

local SCORERS, ASSISTS, OWN_RANK = 1, 2, 7
local CUPS = {[5] = "faCup", [6] = "chamCup", [7] = "uefaCup"}  -- by match type; lower types are the league's levels
local CUP_STATES = {[5] = "faCupStatus", [6] = "championCupStatus", [7] = "uefaCupStatus"}  -- in the cup hub's response

-- Number of a cup's best player at the end of the season.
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

-- Returns the goals or assists of a club's best player, its second or its third. "goals" are those of the club.
local function partOf(goals, place, statistic) return math.floor((goals + 1) / (1 + statistic) / place) end

-- Returns the best players of a league's group: the player's own group, or the first one of another level.
local function ofLeague(club, level, statistic)
  local players, group = {}, level == club.league.level and club.league.group or 1
  for _, line in ipairs(ask(1103, {leagueLevel = level, leagueGroup = group}).leagueRank) do
    local team = line.uid == club.uid and club or rival(line.uid)
    for place = 1, 3 do table.insert(players, entry(team, place, statistic, partOf(line.goal, place, statistic))) end
  end
  table.sort(players, function(a, b) return a.num > b.num end)
  return list(players, function(player, rank) return player.num > 0 and merge(player, {rank = rank}) or nil end)
end

answer[1350] = function(asked, club)
  local matchType = asked.matchType == 0 and math.min(club.league.level, 4) or asked.matchType
  if type(matchType) ~= "number" or matchType < 1 or matchType > 7 then refuse("没有这项赛事") end
  local fall, share = seasons.progress(CUPS[matchType] or "league")
  local function best(statistic)
    if not CUPS[matchType] then return ofLeague(club, matchType, statistic) end
    local takesPart = ask(1195)[CUP_STATES[matchType]] > 0
    return ranking(statistic, matchType, share * most(statistic, matchType), takesPart and OWN_RANK)
  end
  local function own(players, statistic)
    return copy(find(players, {uid = club.uid}) or entry(club, 0, statistic, 0))
  end
  local scorers, assists = best(SCORERS), best(ASSISTS)
  return {matchType = matchType, fall = fall, sheList = scorers, zhuList = assists,
          shevo = own(scorers, SCORERS), zhuvo = own(assists, ASSISTS)}
end

answer[1351] = function(asked)
  return {matchType = asked.matchType, rankList = ranking(asked.type, asked.matchType, 260 - 60 * asked.type)}
end

-- Returns the numbers of a club's best players. "goals" are those of the club in the league's season.
local function ofSeason(goals) return {goals = partOf(goals, 1, SCORERS), assists = partOf(goals, 1, ASSISTS)} end

return {ofSeason = ofSeason}
