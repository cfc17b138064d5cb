-- The elite-club day: twelve clubs and the boss, most with an event before the match.
local PRESTIGE, BOSS = 718, 13
local ALL_STARS = {teamName = "全明星队", icon = 20999}
local WON, LOST, CURRENT = 1, 2, 3
local REST, EXTRA_AWARD = 1, 4  -- the choice that brings no event, and the event that brings an award
local NOT_DRAWN, EFFECTS_OFF, SETTLED, OPEN, NO_EVENT = 0, 1, 2, 3, 4
local TRICKS = {[1157] = "opponent", [1158] = "laxative", [1159] = "mobilize"}
-- What counts, and the awards that it brings: one for each of these numbers that the club reaches in a day. The goals are
-- those of both sides, since no club scores 45 in 13 matches.
local GOALS = {{"wins", {4, 7, 10, 12}}, {"streak", {4, 8}}, {"goals", {45}}, {"lead", {15}}, {"close", {6}}}
local HONOURS = {{id = 1, type = 1, minType = 1, status = 1, desc = "联赛冠军"}}
local EVENTS = {
  {type = 1, addPosition = 1, addType = 5, icon = 1, desc = "前锋们在酒店的草坪上加练到深夜，脚感越来越好。"},
  {type = 2, addPosition = 3, addType = 13, icon = 2, desc = "后卫们在夜市里逛得太久，第二天双腿发沉。"},
  {type = 1, addPosition = 2, addType = 7, icon = 3, desc = "一位老教练路过训练场，指点了中场的传球线路。"},
  {type = 3, addPosition = 0, addType = 0, icon = 4, desc = "当地的赞助商看好球队，追加了一份奖励。"},
}

-- "results" has {status, goals, conceded, rival} for each match played. "events" has how often each event has happened.
function start.haomen()
  local results = list(by{newcomer = {}, manager = {}, veteran = {"3-0", "2-1", "0-1", "4-1", "2-0", "3-2", "1-0"}},
                       function(score, n)
    local goals, conceded = score:match("(%d)%-(%d)")
    return {status = goals > conceded and WON or LOST, goals = tonumber(goals), conceded = tonumber(conceded), rival = n}
  end)
  return {status = flag(#results > 0), results = results, event = NOT_DRAWN, events = {}, drawn = 0, trick = "", claimed = 0}
end
daily.haomen = {status = 0, results = {}, event = NOT_DRAWN, events = {}, drawn = 0, trick = "", claimed = 0}

local function current(day) return math.min(#day.results + 1, BOSS) end

-- In the last match the rival plays as the all-stars.
local function inMatch(n, other) return n == BOSS and merge(other, ALL_STARS) or other end

-- The opponents become stronger from match to match. The trick replaces one by a weaker club.
local function opponent(day)
  local n, further = current(day), day.trick == "opponent" and 12 or 0
  return inMatch(n, merge(rival(n + further), {power = rival(2 * (BOSS - n) + 1 + further).power}))
end

-- Returns the number on the map of the club in the n-th match.
local function clubAt(n) return n == BOSS and BOSS or rival(n).club end

local function underWay(club)
  if club.haomen.status ~= 1 then refuse("今日的挑战已经结束", 4188) end
  return club.haomen
end

local function tricks(day)
  local states = {}
  for _, name in pairs(TRICKS) do states[name] = day.trick == "" and 0 or day.trick == name and 2 or 1 end
  return states
end

local function effects(day)
  local all = {}
  for id, times in ipairs(day.events) do
    local event = EVENTS[id]
    all[id] = {id = id, type = event.type, addPosition = event.addPosition, addType = event.addType, num = times,
               addCount = times}
  end
  return all
end

-- Returns by how many percent a trick and the day's events make the club stronger.
local function bonus(day)
  local sum = (day.trick == "laxative" or day.trick == "mobilize") and 10 or 0
  for id, times in ipairs(day.event == EFFECTS_OFF and {} or day.events) do
    sum = sum + ({5, -5, 0})[EVENTS[id].type] * times
  end
  return sum
end

local function tally(day)
  local sum = {wins = 0, goals = 0, lead = 0, streak = 0, run = 0, close = 0}
  for _, result in ipairs(day.results) do
    local won = result.status == WON
    sum.wins, sum.goals = sum.wins + flag(won), sum.goals + result.goals + result.conceded
    sum.lead, sum.close = sum.lead + result.goals - result.conceded, sum.close + flag(result.conceded <= 1)
    sum.run = won and sum.run + 1 or 0
    sum.streak = math.max(sum.streak, sum.run)
  end
  return sum
end

local function standing(day)
  local sum, boss, goals, awards = tally(day), day.results[BOSS], {}, 0
  for type, goal in ipairs(GOALS) do
    local num = sum[goal[1]]
    goals[type] = {type = type, num = num, awardStatus = #list(goal[2], function(needed) return num >= needed end)}
    awards = awards + goals[type].awardStatus
  end
  goals[6] = {type = 6, num = boss and (boss.status == WON and 2 or -1) or 0, awardStatus = boss and boss.status or 0}
  return {winNum = sum.wins, failNum = #day.results - sum.wins,
          awardNum = math.max(awards + goals[6].num, 0) + (day.events[EXTRA_AWARD] or 0),
          awardStatus = day.claimed, goalList = goals}
end

local function state(day)
  local clubs = list(range(1, current(day)), function(n)
    local result = day.results[n]
    return {club = clubAt(n), matchStatus = result and result.status or CURRENT, matchEventStatus = result and SETTLED or day.event}
  end)
  local other = opponent(day)
  return merge(merge(standing(day), tricks(day)), {
    matchList = clubs, mtchIcon = other.icon, matchName = other.teamName, matchClub = clubAt(current(day)),
    addId1 = "对手前锋射门提升5%", addId2 = "对手后卫抢断提升5%", prestige = count(PRESTIGE),
  })
end

answer[1153] = function(_, club)
  local day = club.haomen
  return merge(state(day), {dayStatus = day.status, matchUid = opponent(day).uid, coachSweepStatus = 0,
                            eventList = effects(day), honorList = HONOURS})
end

answer[1462] = function(_, club)
  if club.haomen.status ~= 0 then refuse("今日的挑战已经开始") end
  club.haomen.status = 1
  return object()
end

answer[1458] = function(asked, club)
  local day = underWay(club)
  if asked.type == REST then
    day.event = SETTLED
    return {type = 0, addPosition = 0, addType = 0, icon = 5, desc = "全队早早休息，第二天精神饱满地走进球场。", eventList = effects(day)}
  end
  local id = day.drawn % #EVENTS + 1
  day.drawn, day.event, day.events[id] = day.drawn + 1, SETTLED, (day.events[id] or 0) + 1
  return merge(copy(EVENTS[id]), {eventList = effects(day)})
end

answer[1459] = function(asked, club)
  underWay(club).event = asked.type == 1 and EFFECTS_OFF or NOT_DRAWN
  return object()
end

for command, name in pairs(TRICKS) do
  answer[command] = function(_, club)
    local day = underWay(club)
    if day.trick ~= "" then refuse("本场已经使用过计策") end
    day.trick = name
    if name ~= "opponent" then return tricks(day) end
    return merge(tricks(day), {name = opponent(day).teamName, icon = opponent(day).icon, honorList = HONOURS})
  end
end

answer[1154] = function(_, club)
  local day = underWay(club)
  local other = opponent(day)
  local away = eleven(other)
  local played = match(eleven(club, bonus(day)), away, decided())
  local log = played.matchLog
  local won = log.atkScore > log.defScore
  local prestige = won and 30 or 10
  gain{[PRESTIGE] = prestige}
  table.insert(day.results, {status = won and WON or LOST, goals = log.atkScore, conceded = log.defScore, rival = other.uid})
  local following = #day.results + 1
  day.trick, day.event = "", following == BOSS and OPEN or following % 4 == 0 and NO_EVENT or NOT_DRAWN
  if following > BOSS then day.status = 2 end
  return merge(merge(played, state(day)), {
    matchStatu = flag(day.status == 2), addPrestige = prestige, leagueRank = 0, privilege = 0, nickName = other.teamName,
    oppPlayerList = {formatId = away.formatId, playerList = away.players},
  })
end

answer[1156] = function(_, club)
  local day = club.haomen
  local sum, counts, matches, goals = tally(day), standing(day), {}, {}
  for n = 1, current(day) do
    local result = day.results[n]
    local other = result and inMatch(n, rival(result.rival)) or opponent(day)
    matches[n] = {teamIcon = other.icon, teamName = other.teamName, teamUid = other.uid,
                  matchStatus = result and result.status or CURRENT}
  end
  for _, goal in ipairs(GOALS) do
    for _, needed in ipairs(goal[2]) do
      table.insert(goals, {type = #goals + 1, num = sum[goal[1]], awardStatus = flag(sum[goal[1]] >= needed)})
    end
  end
  return {matchList = matches, awardGoalList = goals, winNum = counts.winNum, failNum = counts.failNum,
          awardNum = counts.awardNum, newStreakNum = sum.streak}
end

answer[1155] = function(_, club)
  local day = club.haomen
  if day.status ~= 2 or day.claimed == 1 then refuse("没有可以领取的奖励") end
  day.claimed = 1
  return {awardList = gain{[PRESTIGE] = 200, [COIN] = 50000},
          addAawardList = gain{[701] = standing(day).awardNum + 1, [717] = 5}}
end

return {opponent = opponent}
