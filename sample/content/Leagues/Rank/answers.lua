local worth = require("Honour").worth
local function level(team) return team.level end

-- By type: what orders the clubs; or the club's rank (0: none), the first one's score, and by how much each is behind
-- the one above.
local RANKINGS = {
  {by = worth},
  {by = level},
  {mine = 7, best = 512, step = 0.833333},
  {mine = 5, best = 188000, step = 2255},
  {mine = 9, best = 5200000, step = 54450},
  {by = worth},
}
local OTHERS = 12

answer[1684] = function(asked, club)
  local ranking = RANKINGS[asked.type] or refuse("没有这个排行榜")
  local teams = list(range(0, OTHERS - 1), function(n) return rival((n + asked.type - 1) % OTHERS + 1) end)
  local own, mine, scores = club, by{newcomer = 0, manager = ranking.mine}, {}
  if ranking.by then
    teams[#teams + 1] = own
    for _, team in ipairs(teams) do scores[team] = ranking.by(team) end
    table.sort(teams, function(a, b) return scores[a] > scores[b] or scores[a] == scores[b] and a.uid < b.uid end)
    for rank, team in ipairs(teams) do mine = team == own and rank or mine end
  elseif mine > 0 then
    table.insert(teams, mine, own)
  end
  return {myRank = mine, rankList = list(teams, function(team, rank)
    return {rank = rank, uid = team.uid, icon = team.icon, teamName = team.teamName, sid = team.sid, channel = team.channel,
            rankScore = tostring(scores[team] or math.ceil(ranking.best - (rank - 1) * ranking.step))}
  end)}
end
