-- The flipped cards. Tests set "club.flip.over" to end the activity: the game then shows its final result.
local deal = require "FlipCards/deal"
local FACES, PLACES, LEAST = 12, 10, 500
local SCORES = list(range(1, PLACES - 1), function(n) return 6400 - 520 * n end)  -- scores of the other clubs
local PRIZES = {"3-701-20#3-714-500#3-717-50", "3-701-10#3-714-300", "3-701-5#3-714-200"}

activity[39] = 5239

function start.flip() return merge(deal.new(), {over = false}) end
function start.flipScore() return by{newcomer = 0, manager = 260, veteran = 5200} end

-- Returns the places with their prizes, and the club's own place.
local function ranks(club)
  local places, own = ranking(SCORES, club.flipScore >= LEAST and club.flipScore or 0)
  return list(range(1, PLACES), function(n)
    local place = places[n] or {team = {teamName = ""}, score = 0}
    return {type = n, teamName = place.team.teamName, score = place.score, propList = goods(PRIZES[n] or "3-714-100#3-717-10")}
  end), own > 0 and own or PLACES + 1
end

local mails, RANKS = require "Email", 1514
mails.prize(RANKS, "翻牌积分")
function weekly.flip(club)
  local places, own = ranks(club)
  if places[own] then mails.send(club, RANKS, places[own].propList) end
  club.flipScore = 0
end

answer[1510] = function(_, club)
  return merge(deal.info(club.flip), {activityStatus = club.flip.over and 2 or 1, time = thisWeek(), remainingTime = secondsLeft(7),
                                      propScore = club.flipScore, rankList = (ranks(club))})
end
answer[1511] = function(asked, club) return deal.start(club.flip, asked.matchType, FACES) end
answer[1512] = function(asked, club) return deal.exchange(club.flip, asked.matchType, FACES) end

answer[1513] = function(_, club)
  local same, deals = deal.finish(club.flip)
  local score = (10 + 20 * same) * deals
  club.flipScore = club.flipScore + score
  return {score = score}
end

answer[RANKS] = function(_, club)
  local places, own = ranks(club)
  return {myRank = own, maxRank = PLACES, maxScore = LEAST, score = club.flipScore, rankList = places}
end
