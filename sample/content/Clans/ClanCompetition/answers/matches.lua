-- The clan's league, its championship and its record. The player's clan is number 0 here.
local clans, formations = require "Clan", require "ClanCompetition/formations"
local OWN_RANK, CHEER, DECIDED = 4, 5, "20:50"
local SCORES = {150, 185, 170, 215, 250, 235, 280, 318}
local STAGES = list({"青铜", "白银", "黄金", "钻石"}, function(name, n)
  return {type = n, name = name, topScore = 100 * n + 1, lastScore = 100 * n + 100}
end)
-- Each week's matches by id: level, group, weekday, home, visiting, and how many of the five duels the home clan wins.
local LEAGUE = {
  [101] = {1, 1, 1, 0, 1, 3}, [102] = {1, 1, 1, 2, 3, 1}, [103] = {1, 2, 1, 4, 5, 2}, [104] = {1, 2, 1, 6, 7, 4},
  [201] = {2, 1, 3, 0, 3, 3}, [202] = {2, 1, 3, 1, 2, 3}, [203] = {2, 2, 3, 4, 6, 2}, [204] = {2, 2, 3, 5, 7, 2},
  [301] = {3, 1, 4, 0, 6, 3}, [302] = {3, 1, 4, 1, 7, 2}, [303] = {3, 2, 4, 3, 4, 4}, [304] = {3, 2, 4, 2, 5, 2},
  [401] = {4, 1, 5, 0, 7, 3}, [402] = {4, 2, 5, 3, 5, 2}}
-- The honours championship has the clan's days without a league match.
local BRACKET = {{1, 1, 2, 1, 8, 4}, {1, 2, 2, 5, 4, 2}, {1, 3, 2, 0, 7, 4}, {1, 4, 2, 3, 6, 2},
                 {2, 1, 5, 1, 4, 3}, {2, 2, 6, 0, 6, 3}, {3, 1, 7, 1, 0, 2}}

-- Returns the goals of a duel, by its position in the batting order. The home clan wins "wins" of the five duels.
local function duel(id, wins, place)
  local goals = place % 2 == 1 and {2, 1} or {3, 1}
  if (2 * place + id + 2) % 5 < wins then return goals[1], goals[2] end
  return 1, goals[1]
end

-- The season has four weeks.
local function standing()
  local number, day = season{rounds = 28, season = 5, round = 17, time = DECIDED}
  return number, "第" .. math.ceil(day / 7) .. "周"
end

-- Returns this week's state of a match. The clans are known once the previous level's matches are over, the score once
-- the match was played.
local function present(plans, id)
  local plan = plans[id]
  if not plan then return end
  local function isOver(other) return other[3] < weekday() or other[3] == weekday() and hasStruck(DECIDED) end
  local state = {level = plan[1], group = plan[2], day = plan[3], home = plan[4], visiting = plan[5]}
  if isOver(plan) then state.homeScore, state.visitingScore = 3 * plan[6], 15 - 3 * plan[6] end
  for _, other in pairs(plans) do
    if other[1] == plan[1] - 1 and not isOver(other) then
      if other[4] == plan[4] or other[5] == plan[4] then state.home = nil end
      if other[4] == plan[5] or other[5] == plan[5] then state.visiting = nil end
    end
  end
  return state
end

local function clan(club, n)
  if n > 0 then return clans.opponent(club, n) end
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

local function head(club, match)
  return merge({matchDate = dayAhead(match.day - weekday(), "%m-%d 20:00"), matchStatus = match.homeScore and 2 or 0},
               side(club, "home", match.home, match.homeScore), side(club, "visiting", match.visiting, match.visitingScore))
end

local function listed(club, match, id)
  return merge(head(club, match), {id = id, matchLevel = match.level, matchGroup = match.group})
end

extend(1708, function(data, _, club)
  if not club.clan.id then return end
  local _, week = standing()
  local pages = {{type = 3}}
  for id in sorted(LEAGUE) do  -- the last match played, and the next one
    local match = present(LEAGUE, id)
    local type = match.homeScore and 1 or 2
    if match.home == 0 and match.visiting and (type == 1 or not find(pages, {type = 2})) then
      local page = merge(listed(club, match, id), {type = type, seasonWeek = " " .. week, homeWin = "1-1-3-2-1", visitingWin = "3-1-2-1-3"})
      for _, name in ipairs{"matchStatus", "homeDraw", "homeFail", "visitingDraw", "visitingFail"} do page[name] = nil end
      local _, before = find(pages, {type = type})
      pages[before or #pages + 1] = page
    end
  end
  merge(data, {matchStatus = 1, matchRank = 0, matchList = pages,
               rankScore = SCORES[#SCORES], rankList = STAGES, corpsMatchStatus = flag(formations.of(club, club.uid) > 0),
               jinBiaoSaiIdList = {}})
end)

answer[1717] = function(asked, club)
  local _, week = standing()
  return {matchList = list(LEAGUE, function(plan, id)
    return plan[1] == asked.type and merge(listed(club, present(LEAGUE, id), id), {seasonWeek = week .. " "}) or nil
  end)}
end

answer[1955] = function(_, club)
  local data = {matchLevel = weekday() > 6 and 3 or weekday() > 2 and 2 or 1, corpsId = clans.own(club).id}
  for id in ipairs(BRACKET) do
    local match = present(BRACKET, id)
    data["matchvo" .. id] = merge(listed(club, match, id), {
      winStatus = not match.homeScore and 0 or match.homeScore > match.visitingScore and 1 or 2})
  end
  return data
end

local function cheers(club, id)
  local own = clans.own(club)
  own.cheers = own.cheers or {}
  own.cheers[id] = own.cheers[id] or {2 * CHEER, CHEER}
  return own.cheers[id]
end

function weekly.clanCheers(club) merge(club.clan, {cheers = {}, played = {}}) end

-- Returns the uids of the clan's own players in a match. After its kick-off they stay the same.
local function ownBatters(club, id, hasBegun)
  local own = clans.own(club)
  own.played = own.played or {}
  local order = own.played[id] or list(formations.batters(club, 1), function(batter) return batter.teamUid end)
  if hasBegun then own.played[id] = order end
  return order
end

local function duellistOf(club, n, place, order)
  local own = n == 0 and order[place]
  if own then return own == club.uid and club or rival(own) end
  return n > 0 and place == 1 and rival(clan(club, n).uid) or rival(42 + (4 * n + place) % 19)
end

local function duellist(club, n, place, order)
  local team = duellistOf(club, n, place, order)
  return {Uid = team.uid, TeamName = team.teamName, Icon = team.icon, Channel = team.channel, Sid = team.sid}
end

local function known(plans, id)
  local match = present(plans, id)
  return match and match.home and match.visiting and match or refuse("没有这场比赛")
end

-- The page of a match. Its five duels are played one after the other, every ten minutes.
local function matchPage(plans)
  return function(asked, club)
    local match, _, week = known(plans, asked.matchId), standing()
    local inspired, taunted = unpack(cheers(club, asked.matchId))
    local hasBegun = match.homeScore ~= nil or match.day == weekday() and hasStruck("20:10")
    local order = ownBatters(club, asked.matchId, hasBegun)
    local duels = list(range(1, 5), function(place)
      local time = "20:" .. place .. "0"
      local played = match.homeScore ~= nil or match.day == weekday() and hasStruck(time)
      local home, visiting = duel(asked.matchId, plans[asked.matchId][6], place)
      local function result(goals, conceded)
        local points = goals > conceded and 3 or 0
        return {Score = played and goals or 0, Add = played and points or 0, TopAdd = flag(played), Insprie = inspired,
                Taunt = taunted}
      end
      return merge({type = place, matchDate = time, matchStatus = flag(played),
                    matchLogId = played and 10 * asked.matchId + place or 0},
                   prefixed("home", merge(duellist(club, match.home, place, order), result(home, visiting))),
                   prefixed("visiting", merge(duellist(club, match.visiting, place, order), result(visiting, home))))
    end)
    return merge(head(club, match), {seasonWeek = week .. " ", inspireStatus = flag(match.home == 0 and not match.homeScore), userMatchList = duels})
  end
end

local function cheer(plans)
  return function(asked, club)
    known(plans, asked.matchId)
    local given = cheers(club, asked.matchId)
    given[asked.type] = (given[asked.type] or refuse("没有这种助威")) + CHEER
  end
end

answer[1718], answer[1956] = matchPage(LEAGUE), matchPage(BRACKET)
answer[1719], answer[1957] = cheer(LEAGUE), cheer(BRACKET)
answer[1751] = function(asked, club)
  local id, place = math.floor(asked.matchId / 10), asked.matchId % 10
  local plan = LEAGUE[id] or BRACKET[id] or refuse("没有这场比赛")
  local order, home, visiting = ownBatters(club, id, true), duel(id, plan[6], place)
  local function side(n) return eleven(duellistOf(club, n, place, order)) end
  return scriptedMatch(side(plan[4]), side(plan[5]), home .. ":" .. visiting)
end

answer[1725] = function(_, club)
  local own = clan(club, 0)
  return {id = own.id, coprsIcon = own.icon, coprsName = own.corpsName, rank = 3, rankDesc = "黄金", maxCount = 5,
          count = #formations.batters(club, 1), teamUid = own.uid, teamName = own.teamName, teamChannel = own.channel,
          teamSid = own.sid, oneCount = 2, twoCount = 3, threeCount = 1, fourCount = 4, season = (standing()), formation = 1,
          minScore = math.min(unpack(SCORES)), maxScore = math.max(unpack(SCORES)), rankList = STAGES,
          matchLogList = list(SCORES, function(score, n)
            return {count = n, score = score, winStatus = score > (SCORES[n - 1] or 0) and 1 or 2, fallStatus = flag(n % 4 == 0)}
          end)}
end

-- Returns ten clans, with the player's own at the given rank. "first" is the number of the best other clan.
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
  local present = standing()
  local season = asked.curSeason > 0 and asked.curSeason or present - 1
  return {rankList = list(ranking(club, present + 1 - season, season), function(entry, place)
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
