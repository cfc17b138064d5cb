-- The champions' visit, in months of the mode "champion". A club comes each day. club.champions has the players beaten
-- at each club since its last reset and at best, the resets used, the number of challenges and the claimed awards.
local ACTIVITY, TEAMS, FREE, PAID, PRICE, ELEVEN = 600101, 5, 1, 2, 100, 11
local READY, LOCKED, TAKEN = 0, 1, 2
local COUNTS = {{1, "713-20000"}, {3, "717-5"}, {6, "714-30"}, {10, "701-2"}, {15, "717-20"}, {22, "714-100"}, {33, "701-10#714-200"}}

function start.champions()
  return {beaten = by{newcomer = {0, 0, 0}, manager = {11, 4, 0}, veteran = {11, 11, 9}}, resets = {0, 0, 0}, best = by{newcomer = {0, 0, 0}, manager = {11, 4, 0}, veteran = {11, 11, 9}},
          played = by{newcomer = 0, manager = 15, veteran = 31}, claimed = {}}
end

function daily.champions(club, days)
  local own = club.champions
  for team = #own.beaten + 1, math.min(TEAMS, #own.beaten + days) do own.beaten[team], own.resets[team] = 0, 0 end
end

local function awards(own)
  local counts, teams = {}, {}
  local function award(id, team, text, have, need, prize)
    return {awardId = id, teamId = team, desc = text, num = have, demand = need, awardStatus = own.claimed[id] and TAKEN or have >= need and READY or LOCKED,
            propList = goods(prize)}
  end
  for id, count in ipairs(COUNTS) do counts[id] = award(id, 0, "", own.played, count[1], count[2]) end
  for team = 1, TEAMS do
    teams[team] = award(100 + team, team, "击败" .. rival(team + 1).teamName .. "全队", own.best[team] or 0, ELEVEN, "714-" .. 50 * team .. "#717-20")
  end
  return counts, teams
end

local function anyReady(own)
  for _, part in ipairs{awards(own)} do
    for _, award in ipairs(part) do
      if award.awardStatus == READY then return true end
    end
  end
  return false
end

for _, command in ipairs{1026, 1627} do
  extend(command, function(data, _, club)
    if club.month.mode == "champion" then data.championIncomingAwardStatus = flag(anyReady(club.champions)) end
  end)
end

local function main(club)
  local own = club.champions
  local come = #own.beaten
  local first, last = thisMonth():match("(.*)-(.*)")
  return {activityId = ACTIVITY, todayTeamId = come, awardStatus = flag(anyReady(own)), diamond = club.diamond, startTime = first, endTime = last,
          countDown = 0, teamList = list(range(1, TEAMS), function(id)
            local team, beaten = rival(id + 1), own.beaten[id]
            return {teamId = id, icon = team.icon, desc = team.teamName, formationId = team.formatId, comingTime = id > come + 1 and dayAhead(id - come) or "",
                    openStatus = id <= come and 1 or id == come + 1 and 2 or 0, challengeNo = (beaten or 0) + 1,
                    challengeStatus = flag(beaten and beaten < ELEVEN), useResetNum = own.resets[id] or 0, totalFreeNum = FREE, totalDiamondNum = PAID, diamond = PRICE,
                    playerList = list(eleven(team).players, function(player, place)
                      return {championPlayerId = id * 100 + place, playerId = player.playerId, position = player.position, level = player.level, star = player.star,
                              zhanli = 0, sequence = place, propList = place % 3 == 0 and goods("717-2#713-5000") or goods("713-5000")}
                    end)}
          end)}
end

answer[2001] = function(_, club) return main(club) end

answer[2002] = function(asked, club)
  local own, id, place = club.champions, math.floor(asked.championPlayerId / 100), asked.championPlayerId % 100
  if not own.beaten[id] or own.beaten[id] + 1 ~= place or place > ELEVEN then refuse("还不能挑战这名球员") end
  own.beaten[id], own.played = place, own.played + 1
  own.best[id] = math.max(own.best[id] or 0, place)
  return scriptedMatch(eleven(club), eleven(rival(id + 1)), "2:1")
end

answer[2003] = function(asked, club)
  local own, id = club.champions, asked.teamId
  local used = own.resets[id] or refuse("这支球队还没有到来")
  if used >= FREE + PAID then refuse("重置次数已用完") end
  if used >= FREE then spend{[DIAMOND] = PRICE} end
  own.resets[id], own.beaten[id] = used + 1, 0
  return main(club)
end

answer[2004] = function(_, club)
  local counts, teams = awards(club.champions)
  return {num = club.champions.played, countAward = counts, teamAward = teams}
end

answer[2005] = function(asked, club)
  local own = club.champions
  for _, part in ipairs{awards(own)} do
    for _, award in ipairs(part) do
      if award.awardId == asked.awardId and award.awardStatus == READY then
        own.claimed[award.awardId] = true
        return {propList = gain(award.propList)}
      end
    end
  end
  refuse("还不能领取")
end
