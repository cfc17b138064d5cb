-- Matches, tables and rankings in the form of the nation cup and the top match. Sides are numbered as in
-- Competition/play.
local play = require "Competition/play"

local cup = {server = play.server}

-- Returns a match of Competition/play in this form, with its round and its number in that round. A side without a club
-- has no server.
function cup.match(match, home, away, round, number, when)
  local form = {matchType = round, matchNumber = number, matchDate = when}
  for prefix, side in pairs{home = home or -1, visiting = away or -1} do
    local channel, sid = 0, 0
    if side >= 0 then channel, sid = cup.server(side) end
    form[prefix .. "Channel"], form[prefix .. "Sid"] = channel, sid
  end
  merge(form, match)
  if form.matchId > 0 then form.matchId = play.SCRIPTED + form.matchId end
  return form
end

local KICK_OFF = "20:00"
local function evening(daysAhead) return dayAhead(daysAhead, "%m月%d日 " .. KICK_OFF) end

-- Returns {groupList, matchList} of four sides, and today's round. "last" is the number of rounds. "played" is the
-- number of rounds that were over on the calendar's first day; since then each day has had one.
function cup.group(sides, played, last)
  local today = last + 1
  if played < last then today, played = select(2, season{rounds = last, season = 1, round = played + 1, time = KICK_OFF}) end
  local weeks, matches = play.weeks(sides, played), {}
  for round = 1, last do
    for number, pairing in ipairs(weeks[round]) do
      matches[#matches + 1] = cup.match(pairing.match, pairing.home, pairing.away, round, number, evening(round - today))
    end
  end
  local lines, order = play.table(list(range(1, last), function(round) return weeks[round] end))
  return {matchList = matches, groupList = list(lines, function(line, rank)
    local channel, sid = cup.server(order[rank])
    return {rank = rank, icon = line.teamIcon, uid = line.uid, teamName = line.teamName, channel = channel, sid = sid,
            score = line.score, win = line.win, draw = line.draw, fail = line.fail, goal = line.goal, fumble = line.fumble,
            clean = line.clean}
  end)}, today
end

-- Returns a match that always has a winner, on an evening some days ahead, and then the winner and the loser.
function cup.single(home, away, round, number, daysAhead)
  local played = daysAhead < 0 or daysAhead == 0 and hasStruck(KICK_OFF)
  local match = play.match(home, away, 100 + 10 * round + number, played, true)
  local winner, loser
  if played then
    winner, loser = home, away
    if match.homeScore < match.visitingScore then winner, loser = away, home end
  end
  return cup.match(match, home, away, round, number, evening(daysAhead)), winner, loser
end

-- Returns {matchvo1 ... matchvo7} of eight sides after a number of rounds.
function cup.bracket(sides, played, favourite)
  local places = {}
  local ties = play.bracket(sides, played, {favourite = favourite, more = function(home, away)
    places[#places + 1] = {home, away}
    return {}
  end})
  local form = {}
  for place = 1, 7 do
    local round = place <= 4 and 1 or place <= 6 and 2 or 3
    local tie = ties["matchvo" .. place]
    tie.matchTime, tie.matchDate = nil, nil
    form["matchvo" .. place] = cup.match(tie, places[place][1], places[place][2], round, place - ({0, 4, 6})[round],
                                         evening(round - played - 1))
  end
  return form
end

function cup.preview(asked)
  return merge(ask(1647, {matchId = asked.matchId, matchType = 0}), {topHomeScore = 0, topVisitingScore = 0})
end

-- A ranking by scores. The rivals keep theirs, so the club rises and falls with its own score. "top" is the first
-- rival's score.
local APART = 35
local function scoreOf(top, n) return math.max(0, top - APART * (n - 1)) end
function cup.rank(top, score) return 1 + math.max(0, math.ceil((top - score) / APART)) end

-- Returns the best clubs, including the player's. "more" returns additional members of a row. The last row stands for
-- all other clubs.
function cup.ranks(howMany, top, score, more)
  local own = cup.rank(top, score)
  local rows = list(range(1, howMany), function(rank)
    local side = rank == own and play.OWN or rank < own and rank or rank - 1
    local team, channel, sid = play.team(side), cup.server(side)
    return merge({rank = rank, uid = team.uid, sid = sid, channel = channel, teamName = team.teamName,
                  teamIcon = team.icon, score = side == play.OWN and score or scoreOf(top, side)}, more(rank))
  end)
  rows[howMany + 1] = merge({rank = howMany + 1, uid = "0", sid = 0, channel = 0, teamName = "", teamIcon = 0, score = 0},
                            more(howMany + 1))
  return rows
end

function cup.prizes(rank)
  local share = math.max(1, 12 - rank)
  return goods{{id = DIAMOND, num = 50 * share}, {id = 717, num = 5 * share}, {id = 706, num = share}}
end

-- Returns the log of the qualifying: the score after each match, and whether the match was won.
function cup.log(scores)
  return list(scores, function(score, day)
    return {count = day, score = score, winStatus = day == 1 and 0 or score > scores[day - 1] and 1 or 2}
  end)
end

-- Returns the next rival, whose rank is near the club's.
function cup.opponent(top, scores) return math.max(1, cup.rank(top, scores[#scores]) - 2 + #scores % 4) end

function cup.pair(club, top, scores)
  local channel, sid = cup.server(play.OWN)
  local n = cup.opponent(top, scores)
  local other = rival(n)
  return {atkUid = club.uid, atkName = club.teamName, atkIcon = club.icon, atkChannel = channel, atkSid = sid,
          atkScore = scores[#scores], atkRank = 0, defUid = other.uid, defName = other.teamName, defIcon = other.icon,
          defChannel = other.channel, defSid = other.sid, defScore = scoreOf(top, n), defRank = 0}
end

return cup
