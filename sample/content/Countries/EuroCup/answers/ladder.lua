-- Shared by the ladder of the euro cup and the preparation of the stars league. Their phases are states of the club, so
-- that an errand or a test can choose one.
local finals = require "CupFinals/finals"
local server = require("Nation/cup").server
local show = require "Show"

local ladder = {WON = 25, LOST = -10}

-- Returns the dates of a cup's parts, based on the club's present phase: a week of the ladder, a week of the teams,
-- then the finals. "cup" is {name, last, over}, as in CupFinals.
function ladder.days(phase, cup)
  local first = phase.final == 2 and 1 - finals.level(cup) or ({[0] = 22, 15})[phase.status] or 8
  if phase.final ~= 2 then first = first - weekday() end
  local function span(from, to) return dayAhead(first + from) .. "-" .. dayAhead(first + to) end
  local last = cup.last - 1
  return {ladder = span(-14, -8), teams = span(-7, -1), finals = span(0, last), cheer = span(-7, last), all = span(-14, last),
          final = dayAhead(first)}
end

-- Returns the seconds until the ladder begins or ends. Afterwards returns those until midnight.
function ladder.left(phase) return phase.status < 2 and secondsLeft(7) or secondsToMidnight() end

-- Returns a ranking with this number of places. The club's score decides its place. "iconOf" returns the country of the
-- n-th rival.
function ladder.ranks(places, score, icon, iconOf)
  local own = theClub()
  local ownChannel, ownServer = server(0)
  local rows = list(range(1, places - 1), function(n)
    local club = rival(n)
    return {serverId = club.sid, teamName = club.teamName, uid = club.uid, score = 1315 - 17 * n, icon = iconOf(n),
            channel = club.channel, myStatus = 0}
  end)
  rows[#rows + 1] = {serverId = ownServer, teamName = own.teamName, uid = own.uid, score = score, icon = icon,
                     channel = ownChannel, myStatus = 1}
  table.sort(rows, function(a, b) return a.score > b.score end)
  local ownRank
  for rank, row in ipairs(rows) do
    row.rank = rank
    if row.myStatus == 1 then ownRank = rank end
  end
  return rows, ownRank
end

-- Plays a match against the next rival, and adds the score that it brings.
function ladder.play(state, bonus)
  state.played = state.played + 1
  local match = show.watch(eleven(theClub()), eleven(rival(state.played % 20 + 1)), decided())
  merge(match.matchLog, {atkName = match.atkNickName, defName = match.defNickName})  -- the result shows these names
  local won = match.matchLog.atkScore > match.matchLog.defScore
  local score = (won and ladder.WON or ladder.LOST) * (bonus or 1)
  state.score = state.score + score
  return merge(match, {addScore = score, addProp = won and 8 or 2})
end

local BANDS = {{1, 1}, {2, 2}, {3, 3}, {4, 10}, {11, 20}, {21, 50}, {51, -1}}

function ladder.awards()
  return {awardList = list(BANDS, function(band, place)
    local share = #BANDS + 1 - place
    return {topRank = band[1], lastRank = band[2], propList = goods{{id = DIAMOND, num = 60 * share},
            {id = COIN, num = 40000 * share}, {id = 717, num = 4 * share}, {id = 706, num = share}}}
  end)}
end

return ladder
