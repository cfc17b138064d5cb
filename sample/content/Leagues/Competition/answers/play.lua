-- Matches of leagues and cups whose fixtures, tables, brackets and replays agree. A side is a number: 0 is the club, n is
-- rival(n), up to 999. A match's id contains both sides and the score, so a replay needs nothing else.
--   local play = require "Competition/play"
--   local weeks = play.weeks({1, 2, 3, 0}, 4)                      -- six weeks, four of them played
--   return {chamCupMatch = play.schedule(weeks, {time = "20:00"}), chamCupRank = play.table(weeks),
--           chamCupFinalMatch = play.bracket({1, 2, 3, 4, 5, 6, 7, 0}, 2, {legs = 2}), cupAward = play.awards(6)}
--   play.replays(1337)                                             -- another request that replays a match by its "matchId"
--   play.previews(1314, {"pfMatch", "finalMatch", "matchvo"})      -- its knock-out stages, in the order of play
local show = require "Show"
local shown = require "Lineup/shown"

local play = {OWN = 0, OPENING_LEVEL = 20, SCRIPTED = 50000000}

local SCORES = {"2:1", "1:1", "3:2", "1:3", "1:2"}
local DRAW, FIRST_ID, ROUND_ID = 2, 10000000, 1000000
local LEAST_POWER = 85  -- in percent; a weaker club plays as if it had this power, and so still wins some matches

function play.team(side) return side == play.OWN and theClub() or rival(side) end

-- Returns the channel and the server of a side.
function play.server(side)
  local team = play.team(side)
  return team.channel or 1, team.sid or tonumber(team.uid:match("^%d+"))
end

local function named(prefix, side)
  if not side then return {[prefix .. "Uid"] = "0", [prefix .. "Name"] = "", [prefix .. "Icon"] = 0} end
  local team = play.team(side)
  return {[prefix .. "Uid"] = team.uid, [prefix .. "Name"] = team.teamName, [prefix .. "Icon"] = team.icon}
end

-- Returns homeUid, homeName, homeIcon, and the same for the visitors. A side that is not known yet is nil.
function play.sides(home, away) return merge(named("home", home), named("visiting", away)) end

-- Returns matchId, homeScore and visitingScore, which are all 0 until the match is played. The round decides the score.
-- "decisive" rules out a draw. "favourite" is a side that always wins, or a function(home, away, round) that returns it.
function play.result(home, away, round, played, decisive, favourite)
  if not played then return {matchId = 0, homeScore = 0, visitingScore = 0} end
  if type(favourite) == "function" then favourite = favourite(home, away, round) end
  local score = (home * 7 + away * 3 + home * away + round) % #SCORES + 1
  if decisive and score == DRAW then score = 1 end
  if home == favourite then score = ({1, 3})[score % 2 + 1] elseif away == favourite then score = 4 + score % 2 end
  local goals = numbers(SCORES[score])
  return {matchId = FIRST_ID + home * 10000 + away * 10 + score, homeScore = goals[1], visitingScore = goals[2]}
end

-- Returns the sides and the result, with the "id" for the match's preview.
function play.match(home, away, round, played, decisive, favourite)
  return merge({id = round * ROUND_ID + (home or 0) * 1000 + (away or 0)}, play.sides(home, away),
               play.result(home, away, round, played, decisive, favourite))
end

-- The league and the cups have a round each day. "round" is the competition's round on the calendar's first day.
-- Returns the season, today's round, and the number of rounds played.
function play.season(round, time) return season{rounds = 14, season = 13, round = round, time = time} end

-- ---- strength

-- The club's power on each morning on which the player came, in percent of the best rival's. The keys are days, counted
-- from 4 March 2026. A match uses the value of its day, or else the last one before it, so its result never changes.
local function dayNumber(ahead) return daysSince("2026-03-04") + ahead end
function start.morningPower() return {} end
function daily.morningPower(club)
  -- The first value is for the next day, since an older version may already have shown today's results.
  local day = dayNumber(next(club.morningPower) and 0 or 1)
  club.morningPower[day] = math.floor(100 * powers().power / rival(1).power)
end

-- Returns the side that wins the club's match in "ahead" days: the stronger one, but luck is worth up to a fifth.
-- Returns nil if both are equally strong, or if the club does not play. If the club's power on that day is not known,
-- returns "unknown".
function play.stronger(home, away, ahead, unknown)
  if home ~= play.OWN and away ~= play.OWN then return nil end
  local day, other, latest, power = dayNumber(ahead), home + away, nil, nil
  for morning, percent in pairs(theClub().morningPower) do
    if morning <= day and (not latest or morning > latest) then latest, power = morning, percent end
  end
  if not latest then return unknown end
  local luck, rivalPower = 4 * ((2 * day + other) % 10) - 18, 101 - 1.2 * other  -- each rival has 1.2 % less than the last
  local lead = math.max(LEAST_POWER, power) + luck - rivalPower
  return math.abs(lead) > 3 and (lead > 0 and play.OWN or other) or nil
end

-- ---- groups

-- Every side meets each other side twice. Returns a list of {home, away, match} for each week. The number of sides must
-- be even. The last side meets the others in their order.
function play.weeks(sides, weeksPlayed, favourite)
  local others, weeks = #sides - 1, {}
  for week = 1, 2 * others do
    local turn = (week - 1) % others
    weeks[week] = list(range(0, (others - 1) / 2), function(apart)
      local home = apart == 0 and sides[#sides] or sides[(turn + apart) % others + 1]
      local away = sides[(turn - apart) % others + 1]
      if (turn % 2 == 0) ~= (week > others) then home, away = away, home end
      return {home = home, away = away, match = play.match(home, away, week, week <= weeksPlayed, false, favourite)}
    end)
  end
  return weeks
end

-- Returns {week, matchList} for each week. "more" has additional members of a fixture, or is a function(week, pairing)
-- that returns them.
function play.schedule(weeks, more)
  return list(weeks, function(pairings, week)
    return {week = week, matchList = list(pairings, function(pairing)
      return merge({status = flag(pairing.home == play.OWN or pairing.away == play.OWN)}, pairing.match,
                   type(more) == "function" and more(week, pairing) or more)
    end)}
  end)
end

-- Returns the table after the weeks that were played, and the side of each row.
function play.table(weeks)
  local lines = {}
  local function count(side, goals, against, played)
    if not lines[side] then
      local team = play.team(side)
      lines[side] = {uid = team.uid, teamName = team.teamName, teamIcon = team.icon, win = 0, draw = 0, fail = 0, goal = 0,
                     fumble = 0, privilege = 0, leagueRank = 0,
                     honorList = side % 4 == 1 and {{id = 1, type = 1, minType = 1, status = 1, desc = "联赛冠军"}} or {}}
    end
    local line, outcome = lines[side], goals > against and "win" or goals < against and "fail" or "draw"
    line[outcome], line.goal, line.fumble = line[outcome] + flag(played), line.goal + goals, line.fumble + against
    line.clean, line.score = line.goal - line.fumble, 3 * line.win + line.draw
  end
  for _, pairings in ipairs(weeks) do
    for _, pairing in ipairs(pairings) do
      local match = pairing.match
      count(pairing.home, match.homeScore, match.visitingScore, match.matchId > 0)
      count(pairing.away, match.visitingScore, match.homeScore, match.matchId > 0)
    end
  end
  local order = list(lines, function(_, side) return side end)
  table.sort(order, function(a, b)
    if lines[a].score ~= lines[b].score then return lines[a].score > lines[b].score end
    if lines[a].clean ~= lines[b].clean then return lines[a].clean > lines[b].clean end
    return a < b
  end)
  return list(order, function(side, rank) return merge(lines[side], {rank = rank}) end), order
end

-- ---- knock-out

-- The two kinds of tie: one match, or two legs and, if necessary, penalties. Each function returns the list of matches,
-- the tie and its winner.
local function single(home, away, round, share, favourite)
  local match = play.match(home, away, round, share >= 1, true, favourite)
  return {match}, copy(match), share >= 1 and (match.homeScore > match.visitingScore and home or away) or nil
end

local function twoLegs(home, away, round, share, favourite)
  local tie = merge(play.sides(home, away), {matchId3 = 0, homeScore3 = 0, visitingScore3 = 0, matchDate3 = "", matchTime3 = ""})
  local legs = {play.match(home, away, 2 * round, share > 0, false, favourite),
                play.match(away, home, 2 * round + 1, share >= 1, false, favourite)}
  for leg, match in ipairs(legs) do
    for _, name in ipairs{"matchId", "homeScore", "visitingScore"} do tie[name .. leg] = match[name] end
  end
  if share < 1 then return legs, tie end
  local lead = tie.homeScore1 + tie.visitingScore2 - tie.visitingScore1 - tie.homeScore2
  if lead == 0 then lead = tie.visitingScore2 - tie.visitingScore1 end
  if lead == 0 then merge(tie, {matchId3 = 1, homeScore3 = 5, visitingScore3 = 4}) end
  return legs, tie, lead >= 0 and home or away
end

-- Returns {matchvo1 ... matchvo8} of eight sides after 0 to 3 rounds, the winner if there is one, and the club's own
-- matches in their order. Half a round is the first of two legs.
-- how: {legs = 2, time = "20:00", favourite = side, first = number of days until the first round,
--       more = function(home, away) that returns additional members of a tie}.
function play.bracket(sides, roundsPlayed, how)
  how = how or {}
  local legs, time = how.legs or 1, how.time or "20:00"
  local first = how.first or -roundsPlayed * legs
  local entrants, ties, own = {unpack(sides, 1, 8)}, {}, {}
  for place = 1, 8 do
    local round = place <= 4 and 1 or place <= 6 and 2 or place - 4
    local home, away = entrants[2 * place - 1], entrants[2 * place]
    local share = round > 3 and 0 or roundsPlayed - round + 1  -- part of this round that was played
    local matches, tie, winner = (legs == 2 and twoLegs or single)(home, away, round, share, how.favourite)
    for leg, match in ipairs(matches) do
      local day = dayAhead(first + legs * (round - 1) + leg - 1, "%m-%d")
      merge(tie, legs == 2 and {["matchDate" .. leg] = day, ["matchTime" .. leg] = time} or {matchDate = day, matchTime = time})
      if home == play.OWN or away == play.OWN then own[#own + 1] = match end
    end
    ties["matchvo" .. place], entrants[8 + place] = merge(tie, how.more and how.more(home, away) or {}), winner
  end
  return ties, entrants[15], own
end

-- ---- previews

local function strength(prefix, team)
  local formatId, lines = team.formatId, nil
  if team.account then
    local lineup = team.leagueLineup or shown.saved(team)
    formatId, lines = lineup.formatId, {fw = lineup.front, mf = lineup.mid, df = lineup.back}
  else
    lines = select(2, shown.foreign(team))
  end
  return {[prefix .. "FormatId"] = formatId, [prefix .. "Fw"] = lines.fw, [prefix .. "Mf"] = lines.mf,
          [prefix .. "Df"] = lines.df}
end

function play.strengths(home, away) return merge(strength("home", play.team(home)), strength("visiting", play.team(away))) end

when(1647, function(asked) return type(asked.matchId) == "number" and asked.matchId >= ROUND_ID end, function(asked)
  return merge({matchType = asked.matchType, matchLevel = math.floor(asked.matchId / ROUND_ID), topMatchStatus = 0},
               play.strengths(math.floor(asked.matchId / 1000) % 1000, asked.matchId % 1000))
end)

-- club.knockOut has the last pairing of each club in the cup that was opened last. A stage is a bracket or a match.
function play.previews(command, stages)
  extend(command, function(data, _, club)
    club.knockOut = {}
    for _, name in ipairs(stages) do
      for place = 1, 7 do
        local tie = data[name]["matchvo" .. place] or data[name]
        if tie.homeName ~= "" and tie.visitingName ~= "" then
          local pairing = {home = tie.homeUid, away = tie.visitingUid}
          club.knockOut[pairing.home], club.knockOut[pairing.away] = pairing, copy(pairing)
        end
      end
    end
  end)
end

-- If the club is not in club.knockOut, a rival meets the player's club, and the player's club meets the second rival.
answer[1691] = function(asked, club)
  local uid = tostring(asked.matchUid)
  local pairing = (club.knockOut or {})[uid] or {home = club.uid, away = uid == club.uid and 2 or uid}
  local function side(who) return who == club.uid and play.OWN or who end
  return merge(play.sides(side(pairing.home), side(pairing.away)), play.strengths(side(pairing.home), side(pairing.away)))
end

-- ---- awards and replays

-- Returns a number of bands {level, awardList}, with ever smaller awards. "key" is another name for "level".
function play.awards(bands, key, worth)
  return list(range(1, bands), function(level)
    local share = (bands + 1 - level) * (worth or 1)
    local given = {{id = DIAMOND, num = 50 * share}, {id = COIN, num = 20000 * share}, {id = 717, num = 5 * share},
                   {id = 706, num = share}, {id = 701, num = share}}
    return {[key or "level"] = level, awardList = goods{unpack(given, 1, math.max(2, 6 - level))}}
  end)
end

-- Returns both elevens and the score.
function play.played(matchId)
  local code = matchId - FIRST_ID
  local home, away = play.team(math.floor(code / 10000)), play.team(math.floor(code / 10) % 1000)
  return eleven(home), eleven(away), SCORES[code % 10] or refuse("没有这场比赛")
end

function play.replay(matchId) return show.watch(play.played(matchId)) end

function play.replays(command)
  when(command, function(asked) return type(asked.matchId) == "number" and asked.matchId >= FIRST_ID and asked.matchId < 2 * FIRST_ID end,
       function(asked) return play.replay(asked.matchId) end)
end

play.replays(1104)

-- Some replays are played only by the scripts. Their ids are above play.SCRIPTED.
when(1751, function(asked) return type(asked.matchId) == "number" and asked.matchId > play.SCRIPTED end,
     function(asked) return scriptedMatch(play.played(asked.matchId - play.SCRIPTED)) end)

return play
