-- The rankings of the two collections have the same clubs.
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

answer[2246] = function(asked, club)
  return ranking(asked.type, club, function(_, rank)
    local prizes = {[DIAMOND] = 620 - 20 * rank, [717] = rank <= 10 and 20 or nil}
    return {pre = ("%.1f"):format(96 - 2.3 * rank), propList = goods(prizes)}
  end)
end
