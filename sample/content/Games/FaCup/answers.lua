-- The run with the ball: one of the legends' games, with rankings and prizes of its own.
local CUP = 550052
local PRIZES = {{1, 1, "714-300#701-10#717-50"}, {2, 2, "714-200#701-5"}, {3, 3, "714-150#701-3"}, {4, 20, "714-100#717-20"}, {21, 100, "714-50"}}

activity[52] = CUP

answer[1634] = function() return {activityStatus = 1, remainingTime = secondsLeft(7), badgeStatus = 0} end
answer[1637] = function() return object() end

answer[1635] = {rankAwardList = list(range(1, 2), function(type)
  return {type = type, awardList = list(PRIZES, function(band) return {topRank = band[1], lastRank = band[2], propList = goods(band[3])} end)}
end)}

answer[1636] = function(_, club)
  local own = club.legendGames[CUP].day
  return {list = list(range(1, 3), function(type)
    local places, ownRank = ranking(list(range(1, 11), function(rank) return type * (640 - 50 * rank) end), own)
    return {type = type, startTime = dayAhead(1 - weekday()), endTime = dayAhead(type + 1 - weekday()), myRank = ownRank, myScore = own,
            rankList = list(places, function(place, rank)
              return {rank = rank, teamName = place.team.teamName, uid = place.team.uid, score = place.score}
            end)}
  end)}
end
