-- The finals of the euro cup and the stars league. Each day has one level; after the last one new finals begin.
-- club.finals.euro and club.finals.stars are the levels of the calendar's first day. Sides are numbered as in
-- Competition/play. The club plays in the second group.
local play = require "Competition/play"
local server = require("Nation/cup").server

local ROUNDS, GROUP = 3, 4

function start.finals()
  return {euro = by{newcomer = 1, manager = 3, veteran = 7}, stars = by{newcomer = 1, manager = 3, veteran = 6}}
end

-- A cup has name, last (its last level), groups (the number of groups), time (the kick-off that its matches show) and
-- over (the time of day from which the day's level counts as played). level, group and iconName hold the names of
-- members of a match, such as "europeLevel"; "home" or "visiting" is put before iconName. icon(side) returns a side's
-- icon. more(match, home, away) can add members to a match.
local finals = {}

-- Returns today's level and the number of levels played.
local function standing(cup)
  return select(2, season{rounds = cup.last, season = 1, round = theClub().finals[cup.name], time = cup.over})
end
function finals.level(cup) return (standing(cup)) end
function finals.played(cup) return (select(2, standing(cup))) end
function finals.day(cup, level) return now() + (level - standing(cup)) * DAY end

-- Returns the round from which the score is derived. With the level alone, most matches of a group would end alike.
local function roundOf(home, away, level) return 2 * away + 4 * home * away + 2 * level + 4 end

function finals.winsAtHome(home, away, level)
  local result = play.result(home, away, roundOf(home, away, level), true, true)
  return result.homeScore > result.visitingScore
end

-- Returns a match in the cup's form, and its winner. A side that is not known yet is nil.
function finals.match(cup, home, away, level, group)
  local played = level <= finals.played(cup) and home ~= nil and away ~= nil
  local match = play.match(home, away, played and roundOf(home, away, level) or level, played, true)
  local winner = played and (match.homeScore > match.visitingScore and home or away) or nil
  local day = finals.day(cup, level)
  merge(match, {time = cup.time, timeWeek = (clock(day).wday + 5) % 7 + 1, matchDate = date(day, "%m-%d"),
                cheerStatus = played and 3 or level == finals.level(cup) and 2 or 0, [cup.group] = group, [cup.level] = level})
  for prefix, side in pairs{home = home or -1, visiting = away or -1} do
    local channel, sid = 0, 0
    if side >= 0 then channel, sid = server(side) end
    match[prefix .. "Icon"] = nil
    merge(match, {[prefix .. "Channel"] = channel, [prefix .. "Sid"] = sid,
                  [prefix .. cup.iconName] = side >= 0 and cup.icon(side) or 0,
                  [prefix .. "CheerValue"] = tostring(side >= 0 and 1200 + side * 137 % 900 or 0)})
  end
  match.id = nil
  if cup.more then cup.more(match, home, away) end
  return match, winner
end

-- Returns the rounds of a group as lists of matches, the rows of its table, and its sides by rank.
function finals.group(cup, group)
  local sides = range(GROUP * (group - 1) + 1, GROUP * group)
  if group == 2 then sides[GROUP] = play.OWN end
  local weeks = list(range(1, ROUNDS), function(round) return play.weeks(sides, 0)[round] end)
  local rounds = list(weeks, function(pairings, round)
    return list(pairings, function(pairing)
      local match = finals.match(cup, pairing.home, pairing.away, round, group)
      local isOver = match.homeScore + match.visitingScore > 0  -- a running match does not count yet
      pairing.match = isOver and match or merge(copy(match), {matchId = 0})
      return match
    end)
  end)
  local rows, order = play.table(weeks)
  return rounds, list(rows, function(row, rank)
    local channel, sid = server(order[rank])
    return {uid = row.uid, teamSid = sid, channel = channel, rank = rank, win = row.win, draw = row.draw, fail = row.fail,
            goal = row.goal, fumble = row.fumble, clean = row.clean, score = row.score, name = row.teamName,
            icon = cup.icon(order[rank])}
  end), order
end

-- Returns the sides that have reached the knock-out. The place 12 means the second side of the first group.
function finals.entrants(cup, places)
  if finals.played(cup) < ROUNDS then return {} end
  return list(places, function(place)
    return select(3, finals.group(cup, math.floor(place / 10)))[place % 10]
  end)
end

-- Returns {matchvo1 ... matchvo4} for up to four sides: two matches, the match of their winners, and its winner's next
-- match. Also returns the winners.
function finals.four(cup, sides, level, group)
  local first, firstWinner = finals.match(cup, sides[1], sides[2], level, group)
  local second, secondWinner = finals.match(cup, sides[3], sides[4], level, group)
  local last, winner = finals.match(cup, firstWinner, secondWinner, level + 1, group)
  return {matchvo1 = first, matchvo2 = second, matchvo3 = last, matchvo4 = finals.match(cup, winner, nil, level + 2, group)},
         {firstWinner, secondWinner, winner}
end

-- Returns all matches of a level: those of the groups, or those that "knockOut" returns.
function finals.matches(cup, level, knockOut)
  if level > ROUNDS then return knockOut(level) end
  local matches = {}
  for group = 1, cup.groups do
    for _, match in ipairs(finals.group(cup, group)[level]) do matches[#matches + 1] = match end
  end
  return matches
end

function finals.page(cup, level, knockOut)
  if level < 1 or level > cup.last then refuse("没有这个比赛日") end
  local day = finals.day(cup, level)
  return {matchDate = date(day, "%m月%d日"), timeWeek = (clock(day).wday + 5) % 7 + 1, topStatus = flag(level > 1),
          lastStatus = flag(level < cup.last), matchLevel = finals.level(cup), groupGroup = 2, elGroup = 1, matchDay = level,
          matchList = finals.matches(cup, level, knockOut)}
end

function finals.awards(bands)
  return {awardList = list(bands, function(band, place)
    local share = #bands + 1 - place
    return {topRank = band[1], lastRank = band[2], propList = goods{{id = DIAMOND, num = 100 * share},
            {id = COIN, num = 50000 * share}, {id = 717, num = 5 * share}, {id = 706, num = share}}}
  end)}
end

return finals
