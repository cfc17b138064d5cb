-- The clan's league, its championship and its record. The player's clan is number 0 here.
local clans, formations = require "Clan", require "ClanCompetition/formations"
local SEASON, WEEK, OWN_RANK, CHEER = 5, "第3周 ", 4, 5
local SCORES = {150, 185, 170, 215, 250, 235, 280, 318}
local STAGES = list({"青铜", "白银", "黄金", "钻石"}, function(name, n)
  return {type = n, name = name, topScore = 100 * n + 1, lastScore = 100 * n + 100}
end)
-- By match id: level, group, home, visiting, and the score once it is played.
local LEAGUE = {
  [101] = {1, 1, 0, 1, 9, 6}, [102] = {1, 1, 2, 3, 4, 10}, [103] = {1, 2, 4, 5, 7, 7}, [104] = {1, 2, 6, 7, 12, 3},
  [201] = {2, 1, 0, 3}, [202] = {2, 1, 1, 2, 8, 5}, [203] = {2, 2, 4, 6}, [204] = {2, 2, 5, 7, 6, 9},
  [301] = {3, 1, 0}, [302] = {3, 1}, [303] = {3, 2}, [304] = {3, 2}, [401] = {4, 1}, [402] = {4, 2}}
local BRACKET = {{1, 1, 1, 8, 10, 4}, {1, 2, 4, 5, 6, 9}, {1, 3, 0, 7, 12, 3}, {1, 4, 3, 6, 5, 8},
                 {2, 1, 1, 5, 9, 6}, {2, 2, 0, 6}, {3, 1, 1}}
local DUELS = {{2, 1}, {1, 3}, {3, 2}, {1, 2}, {2, 1}}  -- the goals, by place in the batting order

local function clan(club, n)
  if n > 0 then return clans.other(n) end
  local own, leader = clans.own(club), clans.members(club)[1]
  return {id = own.id, corpsName = own.name, icon = own.icon, uid = leader.uid, teamName = leader.teamName,
          channel = leader.channel, sid = leader.sid}
end

local function prefixed(side, members)
  local form = {}
  for name, value in pairs(members) do form[side .. name] = value end
  return form
end

local function side(club, name, n, score)
  if not n then return {} end
  local playing = clan(club, n)
  return prefixed(name, {Id = playing.id, Name = playing.corpsName, Icon = playing.icon, Formation = n % 2 + 1,
                         Score = score or 0, Win = 6 - n % 4, Draw = n % 3, Fail = 2 + n % 4 - n % 3})
end

local function head(club, plan)
  local day = date(now() + (plan[5] and plan[1] - 3 or 0) * 86400, "%m-%d 20:00")
  return merge({matchDate = day, matchStatus = plan[5] and 2 or 0}, side(club, "home", plan[3], plan[5]),
               side(club, "visiting", plan[4], plan[6]))
end

local function listed(club, plan, id) return merge(head(club, plan), {id = id, matchLevel = plan[1], matchGroup = plan[2]}) end

extend(1708, function(data, _, club)
  if not club.clan.id then return end
  local function page(type, id)
    local match = listed(club, LEAGUE[id], id)
    for _, name in ipairs{"matchStatus", "homeDraw", "homeFail", "visitingDraw", "visitingFail"} do match[name] = nil end
    return merge(match, {type = type, seasonWeek = " 第3周", homeWin = "1-1-3-2-1", visitingWin = "3-1-2-1-3"})
  end
  merge(data, {matchStatus = 1, matchRank = 0, matchList = {page(1, 101), page(2, 201), {type = 3}},
               rankScore = SCORES[#SCORES], rankList = STAGES, corpsMatchStatus = flag(formations.of(club, club.uid) > 0),
               jinBiaoSaiIdList = {}})
end)

answer[1717] = function(asked, club)
  return {matchList = list(LEAGUE, function(plan, id)
    return plan[1] == asked.type and merge(listed(club, plan, id), {seasonWeek = WEEK}) or nil
  end)}
end

answer[1955] = function(_, club)
  local data = {matchLevel = 2, corpsId = clans.own(club).id}
  for id, plan in ipairs(BRACKET) do
    data["matchvo" .. id] = merge(listed(club, plan, id), {winStatus = not plan[5] and 0 or plan[5] > plan[6] and 1 or 2})
  end
  return data
end

local function cheers(club, id)
  local own = clans.own(club)
  own.cheers = own.cheers or {}
  own.cheers[id] = own.cheers[id] or {2 * CHEER, CHEER}
  return own.cheers[id]
end

local function duellist(club, n, place)
  local own = n == 0 and formations.batters(club, 1)[place]
  if own then return {Uid = own.teamUid, TeamName = own.teamName, Icon = own.teamIcon, Channel = own.teamChannel, Sid = own.teamSid} end
  local other = rival(30 + 5 * n + place)
  return {Uid = other.uid, TeamName = other.teamName, Icon = other.icon, Channel = other.channel, Sid = other.sid}
end

local function planOf(plans, id) return plans[id] and plans[id][4] and plans[id] or refuse("没有这场比赛") end

local function matchPage(plans)
  return function(asked, club)
    local plan = planOf(plans, asked.matchId)
    local inspired, taunted = unpack(cheers(club, asked.matchId))
    local duels = list(range(1, 5), function(place)
      local played = plan[5] ~= nil or place <= 2
      local home, visiting = unpack(DUELS[place])
      local function result(goals, conceded)
        local points = goals > conceded and 3 or 0
        return {Score = played and goals or 0, Add = played and points or 0, TopAdd = flag(played), Insprie = inspired,
                Taunt = taunted}
      end
      return merge({type = place, matchDate = "20:" .. place .. "0", matchStatus = flag(played),
                    matchLogId = played and 10 * asked.matchId + place or 0},
                   prefixed("home", merge(duellist(club, plan[3], place), result(home, visiting))),
                   prefixed("visiting", merge(duellist(club, plan[4], place), result(visiting, home))))
    end)
    return merge(head(club, plan), {seasonWeek = WEEK, inspireStatus = flag(plan[3] == 0 and not plan[5]), userMatchList = duels})
  end
end

local function cheer(plans)
  return function(asked, club)
    planOf(plans, asked.matchId)
    local given = cheers(club, asked.matchId)
    given[asked.type] = (given[asked.type] or refuse("没有这种助威")) + CHEER
  end
end

answer[1718], answer[1956] = matchPage(LEAGUE), matchPage(BRACKET)
answer[1719], answer[1957] = cheer(LEAGUE), cheer(BRACKET)
answer[1751] = function(asked, club)
  local goals = DUELS[asked.matchId % 10] or DUELS[1]
  return scriptedMatch(eleven(club), eleven(rival(asked.matchId % 12 + 1)), table.concat(goals, ":"))
end

answer[1725] = function(_, club)
  local own = clan(club, 0)
  return {id = own.id, coprsIcon = own.icon, coprsName = own.corpsName, rank = 3, rankDesc = "黄金", maxCount = 5,
          count = #formations.batters(club, 1), teamUid = own.uid, teamName = own.teamName, teamChannel = own.channel,
          teamSid = own.sid, oneCount = 2, twoCount = 3, threeCount = 1, fourCount = 4, season = SEASON, formation = 1,
          minScore = math.min(unpack(SCORES)), maxScore = math.max(unpack(SCORES)), rankList = STAGES,
          matchLogList = list(SCORES, function(score, n)
            return {count = n, score = score, winStatus = score > (SCORES[n - 1] or 0) and 1 or 2, fallStatus = flag(n % 4 == 0)}
          end)}
end

-- Ten clans with the player's own at that rank; "first" is the best of the others.
local function ranking(club, ownRank, first)
  return list(range(1, 10), function(rank)
    local ranked = clan(club, rank == ownRank and 0 or (first + rank - 2) % 10 + 1)
    return {id = ranked.id, rank = rank, corpsIcon = ranked.icon, corpsName = ranked.corpsName, teamUid = ranked.uid,
            teamName = ranked.teamName, teamChannel = ranked.channel, teamSid = ranked.sid,
            score = SCORES[#SCORES] + 23 * (ownRank - rank)}
  end)
end

answer[1726] = function(asked, club)
  local ownRank = asked.type == 1 and OWN_RANK or 2
  return {myRank = ownRank, rankList = list(ranking(club, ownRank, asked.type), function(entry)
    return merge(entry, {formation = asked.formation})
  end)}
end

answer[2162] = function(asked, club)
  local season = asked.curSeason > 0 and asked.curSeason or SEASON - 1
  return {rankList = list(ranking(club, SEASON + 1 - season, season), function(entry, place)
    local members = list(range(1, 5), function(n)
      local member = n > 1 and rival(5 * place + n) or entry.teamUid == club.uid and club or rival(entry.teamUid)
      local front, middle, back = clans.ratings(member)
      return {rank = n, teamIcon = member.icon, level = member.level, teamUid = member.uid, teamName = member.teamName,
              sid = member.sid or entry.teamSid, channel = member.channel or entry.teamChannel,
              memberType = ({1, 3})[n] or 0, score = 70 - 6 * n,
              forward = front, midfielder = middle, defender = back}
    end)
    local honoured = merge({corpsId = entry.id, icon = entry.corpsIcon, formation = 1, season = season, memeber = members}, entry)
    honoured.id, honoured.corpsIcon = nil, nil
    return honoured
  end)}
end

return {ranking = ranking}
