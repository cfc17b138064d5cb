-- The ranking of the player collection; that of the equipment has the same clubs.
local function ranking(tab, club, more)
  local own = 2 + 3 * tab
  return {kuafuStatus = 1, rankList = list(range(1, 30), function(rank)
    local team = rank == own and club or rival(rank + 12 * (tab - 1))
    return merge({rank = rank, uid = team.uid, teamName = team.teamName, channel = team.channel or 1, sid = team.sid or 1,
                  propNum = 9000 + 700 * tab - 240 * rank}, more(team, rank))
  end)}
end

answer[2251] = function(asked, club)
  return ranking(asked.type, club, function(team) return {icon = team.icon} end)
end

return ranking
