-- The rankings of clubs. RANKINGS has, by type, the function that returns a club's score.
local OTHERS, FANS = 12, 1030
local worth = require("Honour").worth
local function level(team) return team.level end
local function power(team) return team.account and powers().power or team.power end
local function fans(team) return team.account and count(FANS) or 90 * team.level end
local function chapter(team)  -- last chapter of the career in which the club has won a match
  if not team.account then return 418 + team.level end
  local won = table.concat(list(team.career.stars, function(_, id) return tostring(id) end), ",")
  return sql("select max(category_id) last from common_player_pve_match where match_id in (" .. won .. ")")[1].last or 501
end
local RANKINGS = {worth, level, chapter, power, fans, worth}

-- Each Monday the rivals catch up: the best of them is then at least as strong as the club.
function weekly.rivalStrength(club)
  club.rivalStrength = club.rivalStrength * math.max(1, powers().power / rival(1).power)
end

answer[1684] = function(asked, club)
  local score, scores, mine = RANKINGS[asked.type] or refuse("没有这个排行榜"), {}, nil
  local teams = list(range(0, OTHERS - 1), function(n) return rival((n + asked.type - 1) % OTHERS + 1) end)
  teams[#teams + 1] = club
  for _, team in ipairs(teams) do scores[team] = score(team) end
  table.sort(teams, function(a, b) return scores[a] > scores[b] or scores[a] == scores[b] and a.uid < b.uid end)
  for rank, team in ipairs(teams) do mine = team == club and rank or mine end
  return {myRank = mine, rankList = list(teams, function(team, rank)
    return {rank = rank, uid = team.uid, icon = team.icon, teamName = team.teamName, sid = team.sid, channel = team.channel,
            rankScore = tostring(scores[team])}
  end)}
end
