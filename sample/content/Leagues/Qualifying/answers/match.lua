-- A qualifying match, from the search for an opponent to the kick-off. It advances with each poll.
local NONE, SEARCHING, PICKING, LINING_UP = 0, 1, 2, 3
local WAITING, READY = 1, 3
local GONE, TOO_LATE = 9635, 8560
local SEARCH_TIME, TURN_TIME, THINKING_TIME, LINEUP_TIME = 4, 30, 3, 90
local OPPONENT, TURNS = 7, 6

local POOL = {}
for _, team in ipairs{2, 3, 4} do
  for position = team == 4 and 9 or 1, 11 do POOL[#POOL + 1] = 10030000 + team * 100 + position end
end

local function indexOf(ids, wanted)
  for index, id in ipairs(ids) do
    if id == wanted then return index end
  end
end

local function isFree(match, id) return indexOf(POOL, id) and not indexOf(match.mine, id) and not indexOf(match.theirs, id) end

local function picksDue(match) return match.turn == (match.myTurn and 1 or TURNS) and 1 or 2 end

local function endTurn(match)
  if not match.myTurn then match.turn = match.turn + 1 end
  match.myTurn, match.since = not match.myTurn, now()
  if match.turn > TURNS then match.status, match.turn, match.myTurn = LINING_UP, TURNS, false end
end

-- Picks players for the opponent, or for the club if its time is over: the first free ones, from either end of the
-- pool.
local function pickAny(match)
  local side = match.myTurn and match.mine or match.theirs
  local wanted = #side + picksDue(match)
  for n = 1, #POOL do
    local id = POOL[match.myTurn and n or #POOL + 1 - n]
    if #side < wanted and isFree(match, id) then side[#side + 1] = id end
  end
  endTurn(match)
end

local function newMatch(status)
  return {status = status, since = now(), turn = 1, myTurn = true, mine = {}, theirs = {}, formation = 1, prepare = 0}
end

-- The newcomer and the manager are in the middle of picking players, at different turns. The turn's time begins with
-- the first request.
function start.qualifyingMatch()
  local turnsDone = by{newcomer = 9, manager = 4, veteran = 0}
  local match = newMatch(turnsDone > 0 and PICKING or NONE)
  for _ = 1, turnsDone do pickAny(match) end
  match.since = nil
  return match
end

-- The newcomer's match only serves to show its screen. His first one begins after he has founded his club.
extend(1003, function(_, _, club)
  if club.account == "newcomer" then club.qualifyingMatch = newMatch(NONE) end
end)

function start.qualifyingTactic(club) return start.tactic(club) end

local function moveOn(match)
  match.since = match.since or now() - (match.myTurn and 8 or 0)
  local passed = now() - match.since
  if match.status == SEARCHING and passed >= SEARCH_TIME then
    match.status, match.since = PICKING, now()
  elseif match.status == PICKING and passed >= (match.myTurn and TURN_TIME or THINKING_TIME) then
    pickAny(match)
  elseif match.status == LINING_UP and (match.prepare == WAITING or passed >= LINEUP_TIME) then
    match.prepare = READY
  end
end

local function matchIn(status, club)
  return club.qualifyingMatch.status == status and club.qualifyingMatch or refuse("本场比赛已经结束", GONE)
end

answer[2277] = function(_, club)
  local match, rank, other = club.qualifyingMatch, club.qualifying, rival(OPPONENT)
  moveOn(match)
  if match.status < PICKING then return {matchstatus = match.status} end
  local time = match.status == PICKING and TURN_TIME or LINEUP_TIME
  return {matchstatus = match.status, remainTime = math.max(0, match.since + time - now()), myFirst = 1,
          isMyTurn = flag(match.myTurn), turn = match.turn, myPlayerIds = table.concat(match.mine, ","),
          oppositionsPlayersIds = table.concat(match.theirs, ","), playerList = table.concat(POOL, ","),
          formation = match.formation, myDan1 = rank.grade, myDan2 = rank.level, myStar = rank.star, mySid = club.sid, myChannel = club.channel,
          oppoDan1 = rank.grade, oppoDan2 = 1, oppoStar = 1, oppoIcon = other.icon, oppoSid = other.sid,
          oppoChannel = other.channel, oppoTeamName = other.teamName, escape = 0, matchId = 400001, prepare = match.prepare}
end

answer[2279] = function(asked, club)
  if club.qualifyingMatch.status > SEARCHING then refuse("已经匹配到对手", TOO_LATE) end
  club.qualifyingMatch = newMatch(asked.type == 1 and SEARCHING or NONE)
  return object()
end

answer[2280] = function(asked, club)
  local match = matchIn(PICKING, club)
  if not match.myTurn then refuse("还没有轮到你") end
  for _, id in ipairs{asked.playerA, picksDue(match) > 1 and asked.playerB or nil} do
    if not isFree(match, id) then refuse("这名球员已被选走") end
    match.mine[#match.mine + 1] = id
  end
  endTurn(match)
  return object()
end

answer[2281] = function(_, club)
  matchIn(PICKING, club).status = NONE
  require("Qualifying/season").lose(club.qualifying)
  return object()
end

answer[2282] = function(asked, club)
  local match = matchIn(LINING_UP, club)
  match.formation = asked.formatId
  match.mine = list(range(1, 11), function(position) return asked["position" .. position] end)
  return object()
end

answer[2286] = function(_, club) return club.qualifyingTactic end
answer[2283] = function(asked, club) return require("Lineup/tactics").change(club.qualifyingTactic, asked) end

local function side(team, ids, formation)
  local result = eleven(team)
  result.formatId = formation
  for position, player in ipairs(result.players) do player.playerId = ids[position] end
  return result
end

answer[2284] = function(_, club)
  local match, rank, other = matchIn(LINING_UP, club), club.qualifying, rival(OPPONENT)
  if match.prepare ~= READY then
    match.prepare = WAITING
    return {prepare = WAITING}
  end
  match.status = NONE
  require("Qualifying/season").win(rank)
  return merge(scriptedMatch(side(club, match.mine, match.formation), side(other, match.theirs, other.formatId), "2:1"),
               {prepare = READY, grade = rank.grade, level = rank.level, star = rank.star, win = 1})
end

answer[2289] = object()
