-- The cross-server championship. On its season's first six days the groups play, from the eighth to the tenth the knock-out,
-- and on the twelfth the finals. Clubs that take part win every match. New ones have to reach the highest league first.
local play = require "Competition/play"
local shown = require "Lineup/shown"

local GROUPS, WEEKS, KNOCK_OUT_DAY, FINAL_DAY, KICK_OFF = 8, 6, 8, 12, "19:00"

-- Returns the season, its present day, and the number of days whose matches were played.
local function standing()
  return season{rounds = 14, season = 4, round = by{newcomer = 10, manager = 10, veteran = 13}, time = KICK_OFF}
end
local function stage()
  local _, today = standing()
  return today < KNOCK_OUT_DAY and 2 or today < FINAL_DAY and 3 or 4
end

function start.crossServerEntry() return by{newcomer = 0, manager = 1} end  -- the club's first season; 0: none yet
local function takesPart(ofSeason)
  local entry = theClub().crossServerEntry
  return entry > 0 and (ofSeason or standing()) >= entry
end
local function own(ofSeason) return takesPart(ofSeason) and play.OWN or 4 end  -- the club's side, or the rival in its place

-- The first season that the club has seen.
function start.crossServerFrom() return (standing()) end
local function champion(season) return play.team(season >= theClub().crossServerFrom and own(season) or season * 5 % 12 + 1) end
local function day(ofSeason) return dayAhead(ofSeason - select(2, standing()), "%m-%d") end

local function serverOf(side)
  if not side then return 0 end
  return side == play.OWN and tonumber(theClub().uid:match("^%d+")) or rival(side).sid
end

local function servers(home, away) return {homeSid = serverOf(home), visitingSid = serverOf(away)} end

local function weeksOf(group)
  return play.weeks({4 * group - 3, 4 * group - 2, 4 * group - 1, group == 1 and own() or 4 * group},
                    math.min(WEEKS, (select(3, standing()))), own())
end

local function withoutPreview(match)
  match.id = nil
  return match
end

-- The winners of four groups meet the second clubs of the other four. Returns the ties, their winner and its last
-- opponent.
local function half(which)
  local sides, finalists, _, today, played = {}, {}, standing()
  for n = 1, played >= WEEKS and 4 or 0 do
    sides[2 * n - 1] = select(2, play.table(weeksOf(4 * (which - 1) + n)))[1]
    sides[2 * n] = select(2, play.table(weeksOf(4 * (2 - which) + n)))[2]
  end
  local ties, winner = play.bracket(sides, math.max(0, math.min(3, played + 1 - KNOCK_OUT_DAY)), {
    time = KICK_OFF, first = KNOCK_OUT_DAY - today, favourite = own(), more = function(home, away)
      if away then finalists = {home, away} end
      return servers(home, away)
    end})
  for _, tie in pairs(ties) do withoutPreview(tie) end
  return ties, winner, winner and finalists[winner == finalists[1] and 2 or 1]
end

local function askedNumber(number, last)
  if type(number) ~= "number" or number < 1 or number > last then refuse("没有找到相关记录") end
  return number
end

answer[1336] = function()
  local CHAMPION, present, _, played = 5, standing()
  local reached = played >= FINAL_DAY and CHAMPION or stage() - 1
  return {fall = present, matchStatus = stage(), kuafuStatus = takesPart() and reached or -1, xzGroup = 1, ttGroup = 1}
end

answer[1330] = function(asked)
  local fall = askedNumber(asked.fall, standing() - 1)
  return {rankList = list(range(1, 16), function(rank)
    local team = rank == 1 and champion(fall) or rival((7 * rank + fall) % 20 + 13)
    return {kid = rank, serverId = team.sid, name = ({"绿茵传奇", "冠军之路", "黄金时代"})[team.sid], teamName = team.teamName}
  end)}
end

answer[1331] = function()
  local UNINVITED, QUALIFIED = 4, 5
  return {matchStatus = takesPart() and QUALIFIED or UNINVITED, dayTime = day(0) .. " " .. KICK_OFF, matchList = list(range(1, 10), function(week)
    local home, away = own(), 12 + week
    if week % 2 == 0 then home, away = away, home end
    local match = merge(play.match(home, away, week, true, false, own()), servers(home, away), {kuafuWeek = week})
    match.matchId, match.homeIcon, match.visitingIcon = nil, nil, nil
    return withoutPreview(match)
  end)}
end

answer[1332] = function(asked)
  local weeks, matches = weeksOf(askedNumber(asked.group, GROUPS)), {}
  local schedule = play.schedule(weeks, function(week, pairing)
    return merge(servers(pairing.home, pairing.away), {time = KICK_OFF, matchDate = day(week)})
  end)
  for _, week in ipairs(schedule) do
    for _, match in ipairs(week.matchList) do matches[#matches + 1] = withoutPreview(match) end
  end
  local rows, order = play.table(weeks)
  for rank, line in ipairs(rows) do
    line.teamSid, line.privilege, line.leagueRank, line.honorList = serverOf(order[rank]), nil, nil, nil
  end
  return {matchList = matches, rankList = rows}
end

answer[1333] = function(asked) return (half(askedNumber(asked.group, 2))) end

answer[1334] = function()
  local _, upper, upperSecond = half(1)
  local _, lower, lowerSecond = half(2)
  local function decide(home, away, time)
    return withoutPreview(merge(play.match(home, away, 4, select(3, standing()) >= FINAL_DAY, true, own()), servers(home, away),
                                {matchDate = day(FINAL_DAY), matchTime = time}))
  end
  return {matchvo1 = decide(upper, lower, "19:30"), matchvo2 = decide(upperSecond, lowerSecond, KICK_OFF)}
end

answer[1335] = function() return {cupAward = play.awards(8, "level", 4)} end
require("Email").season(1335, "足球王者", 0, standing, function(club, season)
  if takesPart(season) then return play.awards(8, "level", 4)[1].awardList end
  if club.league.level == 1 then club.crossServerEntry = season + 1 end
end)

play.replays(1337)

local function lineupOf(club)
  local lineup = shown.saved(club)
  for _, player in ipairs(lineup.playerList) do player.cardType, player.cardNum = nil, nil end
  return lineup
end

-- Until the player saves a lineup, this is the one that the club had at the first request.
answer[1338] = function(_, club)
  club.crossServerLineup = club.crossServerLineup or lineupOf(club)
  return merge({leagueStatus = 0}, club.crossServerLineup)
end

answer[1339] = function(_, club)
  club.crossServerLineup = lineupOf(club)
  return ask(1338, {})
end

answer[1340] = function() return {teamList = {{teamUid = "3-100777"}}} end

-- Returns how many championships a team has won.
local function championships(team)
  return #list(range(1, standing() - 1), function(season) return champion(season).uid == team.uid end)
end
return {championships = championships}
