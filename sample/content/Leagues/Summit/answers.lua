-- The summit. Each evening at eight a round is played; cheer and adjustments last a day. A new club enters the lowest
-- level in the season after it has reached the highest league.
local play = require "Competition/play"
local shown = require "Lineup/shown"

local ROUNDS, HOUR, CLUBS, GROUPS = 18, 20, 10, {1, 2, 4}
local FLAG, FLAGS_A_CHEER, ADJUSTMENTS, NO_MATCH = 410001, 5, 99, 2
local PERFORMANCES = {"一般", "良好", "出色"}

function start.summit()
  return {level = by{newcomer = 0, manager = 3, veteran = 2}, group = by{newcomer = 0, manager = 2, veteran = 1},
          buffs = {3, 1, 2}}
end

local function stateOf(club)
  local state = club.summit
  if state.day ~= today() then merge(state, {day = today(), cheer = 0, left = ADJUSTMENTS}) end
  return state
end

-- Returns the season, today's round, and the number of rounds played.
local function standing() return season{rounds = ROUNDS, season = 13, round = 9, time = HOUR .. ":00"} end

local function weeksOf(level, group, club, played)
  if not GROUPS[level] or group < 1 or group > GROUPS[level] then refuse("没有这个分组") end
  local before = (GROUPS[level] + group - 2) * CLUBS
  local sides = range(before + 1, before + CLUBS)
  if level == club.summit.level and group == club.summit.group then sides[CLUBS] = play.OWN end
  return play.weeks(sides, played or select(3, standing()))
end

local function fixture(pairing, level, group, round)
  local match, _, today = pairing.match, standing()
  local entry = {id = match.id, matchId = match.matchId, matchStatus = flag(match.matchId > 0), level = level, group = group,
                 round = round, showTime = HOUR .. ":00", time = dayAhead(round - today, "%Y-%m-%d " .. HOUR .. ":00:00"),
                 homeUid = match.homeUid, homeName = match.homeName, homeIcon = match.homeIcon, homeScore = match.homeScore,
                 visitUid = match.visitingUid, visitName = match.visitingName, visitIcon = match.visitingIcon,
                 visitScore = match.visitingScore}
  entry.homeChannel, entry.homeSid = play.server(pairing.home)
  entry.visitChannel, entry.visitSid = play.server(pairing.away)
  return entry
end

local function todaysFixture(club)
  local level, group = club.summit.level, club.summit.group
  if level == 0 then return {matchStatus = NO_MATCH} end
  local _, round = standing()
  return fixture(weeksOf(level, group, club)[round][1], level, group, round)
end

local function beforeKickOff(club)
  if todaysFixture(club).matchStatus ~= 0 then refuse("现在没有等待开赛的比赛") end
  return stateOf(club)
end

-- Returns the performance in the next match. Each adjustment raises it, up to the best one.
local function comingPerformance(club) return PERFORMANCES[math.min(#PERFORMANCES, ADJUSTMENTS - stateOf(club).left + 2)] end

local function board(data, _, club)
  local number, round = standing()
  data.globalLeagueBoardVo = {status = 1, season = number, weekDay = weekday(), userLevel = club.summit.level, round = round}
end
extend(1026, board)
extend(1627, function(data, asked, club)
  if by{manager = false, veteran = true} then board(data, asked, club) end
end)

answer[2220] = function(_, club)
  return {level = club.summit.level, group = club.summit.group, season = (standing()), performance = PERFORMANCES[1],
          toPerformance = comingPerformance(club), matchInfo = todaysFixture(club)}
end

-- ---- the lineup; until the player saves one, it is the one that the club had at the first request

local function savedLineup(club)
  club.summit.lineup = club.summit.lineup or shown.saved(club)
  return club.summit.lineup
end

answer[2221] = function(_, club)
  local data = merge(copy(savedLineup(club)), {leagueStatus = 0})
  data.atkTactics, data.defTactics = nil, nil
  return data
end

answer[2222] = function(_, club)
  club.summit.lineup = shown.saved(club)
  return object()
end

-- ---- buffs

answer[2223] = function(_, club)
  local state = stateOf(club)
  return {matchInfo = todaysFixture(club), num = state.left, adjustStatus = flag(state.level > 0),
          beforePerformance = PERFORMANCES[1], afterPerformance = comingPerformance(club),
          buffList = list(state.buffs, function(id, type) return {type = type, buffId = id} end)}
end

answer[2224] = function(asked, club)
  local state = beforeKickOff(club)
  local held = state.buffs[asked.buffNo] or refuse("没有这项加成")
  if state.left < 1 then refuse("调整次数已用完") end
  if state.left < ADJUSTMENTS then spend{[DIAMOND] = math.min(500, 50 * (ADJUSTMENTS - state.left))} end
  for _, buff in ipairs(rows("common_global_league_buff", {type = asked.buffNo})) do
    if buff.id ~= held then state.buffs[asked.buffNo] = buff.id end
  end
  state.left = state.left - 1
  return {buffId = state.buffs[asked.buffNo], num = state.left, afterPerformance = comingPerformance(club)}
end

-- ---- cheering

answer[2230] = function(_, club)
  local choice = stateOf(club).cheer
  return {matchVo = todaysFixture(club), propId = FLAG, propNum = FLAGS_A_CHEER, propRemainNum = count(FLAG), cheerType = choice,
          homeSupport = 112 + flag(choice == 1), visitSupport = 64 + flag(choice == 2), otherSupport = 23 + flag(choice == 3)}
end

answer[2231] = function(asked, club)
  local state = beforeKickOff(club)
  if state.cheer ~= 0 then refuse("今天已经助威过了") end
  spend{[FLAG] = FLAGS_A_CHEER}
  state.cheer = asked.cheerStatus
  return ask(2230, {})
end

-- ---- schedule, table, prizes and honours

answer[2229] = function(asked, club)
  local fixtures = {}
  for round, pairings in ipairs(weeksOf(asked.level, asked.group, club)) do
    for _, pairing in ipairs(pairings) do fixtures[#fixtures + 1] = fixture(pairing, asked.level, asked.group, round) end
  end
  local number, round = standing()
  return {season = number, todayRound = round, scheduleList = fixtures}
end

answer[2228] = function(asked, club)
  local lines, sides = play.table(weeksOf(asked.level, asked.group, club))
  return {rankList = list(lines, function(line, rank)
    local channel, sid = play.server(sides[rank])
    return {rank = rank, teamName = line.teamName, uid = line.uid, win = line.win, draw = line.draw, fail = line.fail,
            goal = line.goal, concede = line.fumble, score = line.score, club = line.teamIcon, channel = channel, sid = sid}
  end)}
end

answer[2226] = function(asked, club)
  local data = {matchType = 6, matchLevel = club.summit.level}
  for prefix, side in pairs{home = math.floor(asked.matchId / 1000) % 1000, visiting = asked.matchId % 1000} do
    local lineup, lines
    if side == play.OWN then
      lineup = savedLineup(club)
      lines = {fw = lineup.front, mf = lineup.mid, df = lineup.back}
    else
      lineup, lines = shown.foreign(rival(side))
    end
    merge(data, {[prefix .. "FormatId"] = lineup.formatId, [prefix .. "Fw"] = lines.fw, [prefix .. "Mf"] = lines.mf,
                 [prefix .. "Df"] = lines.df})
  end
  return data
end

local function awards(level) return play.awards(CLUBS, nil, 4 - level) end

require("Email").season(2225, "巅峰联赛", 0, standing, function(club)
  local level, group = club.summit.level, club.summit.group
  if level == 0 and club.league.level == 1 then merge(club.summit, {level = #GROUPS, group = 1}) end
  return level > 0 and awards(level)[find((play.table(weeksOf(level, group, club, ROUNDS))), {uid = club.uid}).rank].awardList
end)

answer[2225] = function()
  local prizes = {}
  for level = 1, #GROUPS do
    for place, band in ipairs(awards(level)) do
      prizes[#prizes + 1] = {level = level, no = place, propList = band.awardList}
    end
  end
  return {awardList = prizes}
end

answer[2227] = function()
  local present = standing()
  return {rankList = list(range(1, present - 1), function(ago)
    local season = present - ago
    local winner = rival(season * 3 % 5 + 1)
    return {id = ago, season = season, teamName = winner.teamName, uid = winner.uid, icon = winner.icon,
            score = 38 + season * 7 % 9, channel = winner.channel, sid = winner.sid}
  end)}
end

play.replays(1751)
