-- The flipped cards. "club.flip.over" shows the activity's result.
local deal = require "FlipCards/deal"
local FACES, PLACES = 12, 10
local PRIZES = {"3-701-20#3-714-500#3-717-50", "3-701-10#3-714-300", "3-701-5#3-714-200"}

activity[39] = 5239

function start.flip() return merge(deal.new(), {over = false}) end
function start.flipScore() return by{newcomer = 0, manager = 260, veteran = 5200} end

local function ranks()
  return list(range(1, PLACES), function(place)
    return {type = place, teamName = place < PLACES and rival(place).teamName or "", score = place < PLACES and 6400 - 520 * place or 0,
            propList = goods(PRIZES[place] or "3-714-100#3-717-10")}
  end)
end

answer[1510] = function(_, club)
  return merge(deal.info(club.flip), {activityStatus = club.flip.over and 2 or 1, time = "3月1日至3月7日", remainingTime = 3 * DAY + 5 * HOUR,
                                      propScore = club.flipScore, rankList = ranks()})
end
answer[1511] = function(asked, club) return deal.start(club.flip, asked.matchType, FACES) end
answer[1512] = function(asked, club) return deal.exchange(club.flip, asked.matchType, FACES) end

answer[1513] = function(_, club)
  local same, deals = deal.finish(club.flip)
  local score = (10 + 20 * same) * deals
  club.flipScore = club.flipScore + score
  return {score = score}
end

answer[1514] = function(_, club)
  return {myRank = 36, maxRank = PLACES, maxScore = 500, score = club.flipScore, rankList = ranks()}
end
