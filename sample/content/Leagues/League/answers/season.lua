-- The league, on the twelfth day of its season, and the cup hub. The cups add their state to the hub with extend(1195).
local play = require "Competition/play"

local FALL, WEEK, AMATEURS, PLAYING = 13, 12, 5, 2
local GROUPS, KICK_OFF = {1, 2, 4, 8}, {time = "20:30"}

function start.league() return {level = by{newcomer = AMATEURS, manager = 1, veteran = 1}, group = 1} end

local function weeksOf(club, level, group)
  if level == club.league.level and group == club.league.group then return play.weeks({5, 6, 7, 1, 2, 3, 4, play.OWN}, WEEK - 1) end
  local first = 8 * (2 ^ (level - 1) + group - 2) + 1
  return play.weeks(range(first, first + 7), WEEK - 1)
end

local function ownWeeks(club) return weeksOf(club, club.league.level, club.league.group) end
local function ownRank(club) return find((play.table(ownWeeks(club))), {uid = club.uid}).rank end

local function askedWeeks(asked, club)
  local groups, group = GROUPS[asked.leagueLevel], asked.leagueGroup
  if not groups or type(group) ~= "number" or group < 1 or group > groups then refuse("没有这个分组") end
  return weeksOf(club, asked.leagueLevel, group)
end

answer[1195] = function(_, club)
  local amateur = club.league.level == AMATEURS
  local today = merge({type = amateur and 2 or 1, homeStatus = 1}, ownWeeks(club)[WEEK][1].match, KICK_OFF)
  return {fall = FALL, day = WEEK, initStatus = 1, leagueLevel = club.league.level, leagueGroup = club.league.group,
          leagueRank = ownRank(club), rankStatus = 0, faCupStatus = -1, championCupStatus = -1, uefaCupStatus = -1,
          league = club.level >= play.OPENING_LEVEL and today or nil}
end

-- The home screen previews the same fixture, unless the club is still among the amateurs.
extend(1627, function(data, _, club)
  local fixture = find(data.matchList, {matchWeek = WEEK})
  if fixture and club.league.level ~= AMATEURS then fixture.matchId = ownWeeks(club)[WEEK][1].match.id end
end)

answer[1133] = function()
  local function winners(first)
    return list(range(1, 12), function(n)
      local winner = rival(first + n * 5 % 12)
      return {fall = FALL - n, teamName = winner.teamName, clubName = winner.teamName, clubIcon = winner.icon,
              score = 30 + (n * 7 + first) % 9, serverId = winner.sid}
    end)
  end
  return {rankList = winners(1), faCupList = winners(2), chamCupList = winners(3)}
end

answer[1101] = function(_, club)
  return {leagueStatus = PLAYING, leagueLevel = club.league.level, leagueGrup = club.league.group, leagueWeek = WEEK,
          leagueFall = FALL, leagueRank = ownRank(club)}
end

answer[1102] = function(asked, club)
  local weeks = askedWeeks(asked, club)
  return {leagueLevelMaxGroup = GROUPS[asked.leagueLevel], leagueMatch = play.schedule(weeks, KICK_OFF),
          leagueRank = (play.table(weeks))}
end

answer[1103] = function(asked, club) return {leagueRank = (play.table(askedWeeks(asked, club)))} end

answer[1105] = function()
  return {leagueAwardList = list(GROUPS, function(_, level)
    return {leagueLevel = level, leagueList = play.awards(8, "id", 5 - level)}
  end)}
end

answer[1200] = function(_, club)
  local weeks = ownWeeks(club)
  return {schedulerList = play.schedule(weeks, KICK_OFF), rankList = (play.table(weeks))}
end

answer[1201] = function() return {leagueList = play.awards(6, "id")} end
