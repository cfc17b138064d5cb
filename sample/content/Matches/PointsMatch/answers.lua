-- The points match. Its stage is that of the month. The club plays the league, each evening at nine.
local play = require "Competition/play"
local shown = require "Lineup/shown"

local HOUR, CLUBS, ROUNDS, LAST_DAY, LEAGUE = 21, 16, 30, 5, 2

-- "state" is 1 if the club plays the league, 2 if it has not qualified, 0 if it can't take part. "seen": see
-- "activeStatus".
function start.pointsMatch() return {state = 1, seen = 0} end

local function present() return season{rounds = ROUNDS, season = 1, round = 4, time = HOUR .. ":00"} end
-- Returns today's round, and the number of rounds played.
local function standing() return select(2, present()) end
local function weeks(played)
  return play.weeks(merge(range(1, CLUBS - 1), {[CLUBS] = play.OWN}), played or (select(2, standing())))
end

local function user(side)
  local team, channel, sid = play.team(side), play.server(side)
  return {teamName = team.teamName, teamIcon = team.icon, channel = channel, sid = sid}
end

local function fixture(pairing, type, round, daysAhead)
  local match = pairing.match
  return {type = type, id = match.id, matchLog = match.matchId > 0 and play.SCRIPTED + match.matchId or 0, matchStatus = flag(match.matchId > 0), round = round,
          matchTime = HOUR .. ":00", watchTime = date(now() + daysAhead * DAY, "%Y-%m-%d " .. HOUR .. ":00:00"),
          homeUid = match.homeUid, homeScore = match.homeScore, homeUser = user(pairing.home),
          visitUid = match.visitingUid, visitScore = match.visitingScore, visitUser = user(pairing.away)}
end

local function phase(club)
  local stage = club.month.mode == "integral" and club.month.stage or 1
  return {status = stage, countDown = stage == LEAGUE and (ROUNDS - standing()) * DAY + secondsToMidnight() or secondsLeft(LAST_DAY),
          showStatus = club.pointsMatch.state, propList = ask(2142, {}).awardList[1].propList}
end

-- Returns a club's rank before the last round, in which the player's club has risen by three places.
local function before(rank, own, last)
  local from = math.min(own + 3, last)
  if rank == own then return from end
  if rank > own and rank <= from then return rank - 1 end
  return rank
end

local function ranking(club)
  local lines, sides = play.table(weeks())
  local own = find(lines, {uid = club.uid}).rank
  return list(lines, function(line, rank)
    local channel, sid = play.server(sides[rank])
    return {rank = rank, lastRank = before(rank, own, #lines), uid = line.uid, teamName = line.teamName, teamIcon = line.teamIcon,
            channel = channel, sid = sid, win = line.win, draw = line.draw, fail = line.fail, goal = line.goal, concede = line.fumble,
            score = line.score, activeStatus = club.pointsMatch.seen}
  end)
end

local function see(club, bit)
  local state = club.pointsMatch
  if math.floor(state.seen / bit) % 2 == 0 then state.seen = state.seen + bit end
end

answer[2141] = function(_, club) return phase(club) end

answer[2142] = function()
  local bands = {}
  for table = 1, 2 do
    for place, ranks in ipairs{{1, 1}, {2, 2}, {3, 3}, {4, 4}, {5, 8}, {9, 16}} do
      bands[#bands + 1] = {type = table, maxRank = ranks[1], minRank = ranks[2],
                           propList = goods{{id = DIAMOND, num = 100 * (7 - place) / table}, {id = 717, num = 10 * (7 - place)},
                                            {id = 706, num = 7 - place}}}
    end
  end
  return {awardList = bands}
end
-- The club has the same rank in both tables, and gets the prizes of both.
require("Email").season(2142, "积分赛", 0, present, function(club)
  if phase(club).status ~= LEAGUE or club.pointsMatch.state ~= 1 then return end
  local rank, won = find((play.table(weeks(ROUNDS))), {uid = club.uid}).rank, {}
  for _, band in ipairs(ask(2142, {}).awardList) do
    for _, one in ipairs(band.maxRank <= rank and rank <= band.minRank and band.propList or {}) do won[#won + 1] = one end
  end
  return won
end)

answer[2143] = function(_, club)
  local data = phase(club)
  local qualification = play.weeks({1, 2, 3, play.OWN}, 1)
  data.matchList = {}
  for round, daysAhead in ipairs{-1, flag(clock().hour >= HOUR)} do
    for _, pairing in ipairs(qualification[round]) do
      data.matchList[#data.matchList + 1] = fixture(pairing, 1, round, daysAhead)
    end
  end
  data.rankList = ranking(club)
  see(club, 1)
  return data
end

answer[2144] = function(_, club)
  local rows = ranking(club)
  for _, row in ipairs(rows) do
    merge(row, {otherRank = row.rank, lastOtherRank = row.lastRank, singleScore = row.win + 1, otherScore = 3 * (CLUBS + 1 - row.rank)})
  end
  see(club, 2)
  return {rankList = list(rows, function(row)
    return {otherRank = row.otherRank, lastOtherRank = row.lastOtherRank, uid = row.uid, teamName = row.teamName, teamIcon = row.teamIcon,
            channel = row.channel, sid = row.sid, singleScore = row.singleScore, win = row.win, otherScore = row.otherScore,
            activeStatus = row.activeStatus}
  end)}
end

answer[2145] = function()
  local fixtures = {}
  for round, pairings in ipairs(weeks()) do
    for _, pairing in ipairs(pairings) do fixtures[#fixtures + 1] = fixture(pairing, 2, round, round - standing()) end
  end
  return {round = (standing()), matchList = fixtures}
end

answer[2146] = function(asked) return play.strengths(math.floor(asked.matchId / 1000) % 1000, asked.matchId % 1000) end

-- Until the player saves a lineup, this is the one that the club had at the first request.
answer[2147] = function(_, club)
  local state = club.pointsMatch
  state.lineup = state.lineup or shown.saved(club)
  local data = merge(copy(state.lineup), {leagueStatus = 0})
  data.atkTactics, data.defTactics = nil, nil
  return data
end

answer[2148] = function(_, club)
  club.pointsMatch.lineup = shown.saved(club)
  return object()
end
