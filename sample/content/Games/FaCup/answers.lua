-- The run with the ball: one of the legends' games, with rankings of its own for the week, the day and the month. The first
-- two have prizes, which come by mail.
local mails = require "Email"
local CUP, AWARDS = 550052, 1635
local WEEK, DAY_RANKS, MONTH = 1, 2, 3
local PRIZES = {{1, 1, "714-300#701-10#717-50"}, {2, 2, "714-200#701-5"}, {3, 3, "714-150#701-3"}, {4, 20, "714-100#717-20"}, {21, 100, "714-50"}}

activity[52] = CUP

answer[1634] = function() return {activityStatus = 1, remainingTime = secondsLeft(7), badgeStatus = 0} end
answer[1637] = function() return object() end

local bands = list(PRIZES, function(band) return {topRank = band[1], lastRank = band[2], propList = goods(band[3])} end)
answer[AWARDS] = {rankAwardList = list({WEEK, DAY_RANKS}, function(type) return {type = type, awardList = bands} end)}

-- The score of each ranking.
function start.faCup() return {0, 0, 0, month = monthlySeason(1)} end
extend(1793, function(_, asked, club)
  if asked.activityId ~= CUP then return end
  for type, score in ipairs(club.faCup) do club.faCup[type] = score + asked.score end
end)

local BEST = {[WEEK] = 2400, [DAY_RANKS] = 600, [MONTH] = 9000}  -- best scores of the other clubs
local function ranks(type, club)
  return ranking(list(range(1, 11), function(rank) return BEST[type] * (13 - rank) / 12 end), club.faCup[type])
end

mails.prize(AWARDS, "勇往直前")
local function settle(type, club)
  local _, rank = ranks(type, club)
  local won = mails.won(bands, rank)
  if won then mails.send(club, AWARDS, won) end
  club.faCup[type] = 0
end
function weekly.faCup(club) settle(WEEK, club) end
function daily.faCup(club)
  settle(DAY_RANKS, club)
  if club.faCup.month ~= monthlySeason(1) then club.faCup[MONTH], club.faCup.month = 0, monthlySeason(1) end
end

answer[1636] = function(_, club)
  local today, left = clock().day, math.floor(select(2, thisMonth()) / DAY)
  local spans = {[WEEK] = {1 - weekday(), 7 - weekday()}, [DAY_RANKS] = {0, 0}, [MONTH] = {1 - today, left}}
  return {list = list(spans, function(span, type)
    local places, ownRank = ranks(type, club)
    return {type = type, startTime = dayAhead(span[1]), endTime = dayAhead(span[2]), myRank = ownRank, myScore = club.faCup[type],
            rankList = list(places, function(place, rank)
              return {rank = rank, teamName = place.team.teamName, uid = place.team.uid, score = place.score}
            end)}
  end)}
end
