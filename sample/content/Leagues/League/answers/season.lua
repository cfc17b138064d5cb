-- The league, and the cup hub. The cups add their state to the hub with extend(1195).
local play, seasons = require "Competition/play", require "Competition/seasons"

local AMATEURS, PLAYING, WEEKS, PROMOTED, LAST, NEXT = 5, 2, 14, 4, 1, 2
local GROUPS, KICK_OFF, AMATEUR_KICK_OFF = {1, 2, 4, 8}, {time = "20:30"}, {time = "14:00"}

function start.league() return {level = by{newcomer = AMATEURS, manager = 1, veteran = 1}, group = 1} end

local function kickOff(level) return level == AMATEURS and AMATEUR_KICK_OFF or KICK_OFF end
local function standing() return play.season(12, KICK_OFF.time) end
seasons.runs("league", WEEKS, standing)

-- Returns the weeks of a group in the present season, or in the past one with that number.
local function weeksOf(club, level, group, played, season)
  played = played or select(3, play.season(12, kickOff(level).time))
  if level == club.league.level and group == club.league.group then
    local fall, today = standing()
    local before = WEEKS * ((season or fall) - fall) - today  -- days from today to the one before the season's first week
    return play.weeks({5, 6, 7, 1, 2, 3, 4, play.OWN}, played, function(home, away, week)
      return play.stronger(home, away, before + week)
    end)
  end
  local first = 8 * (2 ^ (level - 1) + group - 2) + 1
  return play.weeks(range(first, first + 7), played)
end

local function ownWeeks(club, played, season) return weeksOf(club, club.league.level, club.league.group, played, season) end
local function ownRank(club) return find((play.table(ownWeeks(club))), {uid = club.uid}).rank end

local function prizes(level) return level == AMATEURS and play.awards(6, "id") or play.awards(8, "id", 5 - level) end

-- The first half of a group is promoted. The last clubs of the amateur league get no prize.
require("Email").season(1105, "联赛", play.OPENING_LEVEL, standing, function(club, season)
  local level, own = club.league.level, find((play.table(ownWeeks(club, WEEKS, season))), {uid = club.uid})
  local highest, sides = play.table(weeksOf(club, 1, 1, WEEKS, season))
  seasons.ended("league", season, sides[1],
                merge({level = level, place = own.rank, win = own.win, draw = own.draw, fail = own.fail},
                      require("Cups/statistics").ofSeason(own.goal)), highest[1].score)
  if own.rank <= PROMOTED then club.league.level = math.max(1, level - 1) end
  return (prizes(level)[own.rank] or {}).awardList
end)

local function askedWeeks(asked, club)
  local groups, group = GROUPS[asked.leagueLevel], asked.leagueGroup
  if not groups or type(group) ~= "number" or group < 1 or group > groups then refuse("没有这个分组") end
  return weeksOf(club, asked.leagueLevel, group)
end

answer[1195] = function(_, club)
  local amateur, fall, week = club.league.level == AMATEURS, standing()
  local today = merge({type = amateur and 2 or 1, homeStatus = 1}, ownWeeks(club)[week][1].match, kickOff(club.league.level))
  return {fall = fall, day = week, initStatus = 1, leagueLevel = club.league.level, leagueGroup = club.league.group,
          leagueRank = ownRank(club), rankStatus = 0, faCupStatus = -1, championCupStatus = -1, uefaCupStatus = -1,
          league = club.level >= play.OPENING_LEVEL and today or nil}
end

-- Returns the last five results of a side before a week, if necessary from the previous season: 1 won, 2 drawn, 3 lost.
local function form(allPlayed, side, week)
  return table.concat(list(range(1, 5), function(n)
    for _, pairing in ipairs(allPlayed[(week + n - 7) % WEEKS + 1]) do
      local lead = pairing.match.homeScore - pairing.match.visitingScore
      if pairing.away == side then lead = -lead end
      if pairing.home == side or pairing.away == side then return lead > 0 and 1 or lead == 0 and 2 or 3 end
    end
  end), "-")
end

-- The home screen shows the last match and the next one.
extend(1627, function(data, _, club)
  if club.level < play.OPENING_LEVEL or club.league.level == AMATEURS then return end
  local fall, today, played = standing()
  local present, past = ownWeeks(club), ownWeeks(club, WEEKS, fall - 1)
  local allPlayed = list(range(1, WEEKS), function(week) return (week <= played and present or past)[week] end)
  local function fixture(type, number)
    local week, ahead = (number - 1) % WEEKS + 1, number - today
    local pairing = (type == LAST and allPlayed or ownWeeks(club, 0))[week][1]
    local match, after = pairing.match, week + flag(type == LAST)
    return merge(play.sides(pairing.home, pairing.away), {
      type = type, fall = fall + math.floor((number - 1) / WEEKS), matchType = 1, matchLevel = club.league.level,
      matchGroup = club.league.group, matchId = match.id, matchLogId = match.matchId, matchWeek = week,
      matchDate = type == NEXT and (ahead == 0 and "今晚" or "明晚") or dayAhead(ahead), matchTime = KICK_OFF.time,
      homeScore = match.homeScore, homeWin = form(allPlayed, pairing.home, after), visitingScore = match.visitingScore,
      visitingWin = form(allPlayed, pairing.away, after)})
  end
  data.matchList = {fixture(LAST, played), fixture(NEXT, played + 1)}
end)

answer[1133] = function()
  return {rankList = seasons.winners("league"), faCupList = seasons.winners("faCup"), chamCupList = seasons.winners("chamCup")}
end

answer[1101] = function(_, club)
  local fall, week = standing()
  return {leagueStatus = PLAYING, leagueLevel = club.league.level, leagueGrup = club.league.group, leagueWeek = week,
          leagueFall = fall, leagueRank = ownRank(club)}
end

answer[1102] = function(asked, club)
  local weeks = askedWeeks(asked, club)
  return {leagueLevelMaxGroup = GROUPS[asked.leagueLevel], leagueMatch = play.schedule(weeks, KICK_OFF),
          leagueRank = (play.table(weeks))}
end

answer[1103] = function(asked, club) return {leagueRank = (play.table(askedWeeks(asked, club)))} end

answer[1105] = function()
  return {leagueAwardList = list(GROUPS, function(_, level)
    return {leagueLevel = level, leagueList = prizes(level)}
  end)}
end

answer[1200] = function(_, club)
  local weeks = ownWeeks(club)
  return {schedulerList = play.schedule(weeks, AMATEUR_KICK_OFF), rankList = (play.table(weeks))}
end

answer[1201] = function() return {leagueList = prizes(AMATEURS)} end
