-- The qualifying season: the club's rank, the ranking, and the prizes.
local TOP, LOWEST_LEVEL, FEATURE = 6, 5, 39
local function present() return monthlySeason(3) end

-- "last" is the rank at the end of the previous season, until the player has seen it.
function start.qualifying()
  return {grade = by{newcomer = 1, manager = 2, veteran = 4}, level = 2, star = 2}
end

local function awards(grade, times)
  return goods{[COIN] = 20000 * grade * times, [DIAMOND] = 50 * grade * times, [717] = 5 * grade * times}
end

require("Email").season(2285, "排位赛", row("common_open_level", {type = FEATURE}).level, present, function(club)
  local rank = club.qualifying
  rank.last = {grade = rank.grade, level = rank.level, star = rank.star}
  return awards(rank.grade, 1)
end)

answer[2278] = function(_, club)
  local rank, match = club.qualifying, club.qualifyingMatch
  local data = {matchstatus = match.status, garde = rank.grade, level = rank.level, star = rank.star, round = present(),
                type = flag(rank.last), settlement = 0, awardList = awards(rank.grade, 1)}
  if rank.last then
    merge(data, {lastGarde = rank.last.grade, lastLevel = rank.last.level, lastStar = rank.last.star, lastId = present() - 1})
    rank.last = nil
  end
  return data
end

answer[2285] = function()
  local tiers = list({8, 5, 3}, function(times) return {levels = TOP, propList = awards(TOP, times)} end)
  for grade = TOP, 1, -1 do tiers[#tiers + 1] = {levels = grade, propList = awards(grade, 1)} end
  return {awardList = tiers, rankList = list(rivals(6), function(team, place)
    return {grade = TOP, level = 1, star = 70 - 9 * place, name = team.teamName, icon = team.icon, channel = team.channel,
            serverNo = team.sid}
  end)}
end

local season = {}

local function starsOfLevel(rank) return row("common_qualifying_rank_info", {grade = rank.grade, level = rank.level}).star end

function season.win(rank)
  rank.star = rank.star + 1
  if rank.grade == TOP or rank.star <= starsOfLevel(rank) then return end
  rank.star, rank.level = 1, rank.level - 1
  if rank.level > 0 then return end
  rank.grade = rank.grade + 1
  rank.level = rank.grade == TOP and 1 or LOWEST_LEVEL
end

function season.lose(rank)
  if rank.grade == 1 then return end
  rank.star = rank.star - 1
  if rank.star >= 0 then return end
  if rank.grade == TOP or rank.level == LOWEST_LEVEL then
    rank.grade, rank.level = rank.grade - 1, 1
  else
    rank.level = rank.level + 1
  end
  rank.star = starsOfLevel(rank) - 1
end

return season
