-- The flipped cards. "club.flip.over" shows the activity's result.
local deal = require "FlipCards/deal"
local FACES, PLACES, LEAST = 12, 10, 500
local PRIZES = {"3-701-20#3-714-500#3-717-50", "3-701-10#3-714-300", "3-701-5#3-714-200"}

activity[39] = 5239

function start.flip() return merge(deal.new(), {over = false}) end
function start.flipScore() return by{newcomer = 0, manager = 260, veteran = 5200} end

-- The places with their prizes, and the club's own.
local function ranks(club)
  local own = PLACES + 1
  local teams = list(rivals(PLACES - 1), function(team, n) return {teamName = team.teamName, score = 6400 - 520 * n} end)
  if club.flipScore >= LEAST then table.insert(teams, {teamName = club.teamName, score = club.flipScore, isOwn = true}) end
  table.sort(teams, function(a, b) return a.score > b.score end)
  return list(range(1, PLACES), function(place)
    local team = teams[place] or {teamName = "", score = 0}
    if team.isOwn then own = place end
    return {type = place, teamName = team.teamName, score = team.score, propList = goods(PRIZES[place] or "3-714-100#3-717-10")}
  end), own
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

answer[1514] = function(_, club)
  local places, own = ranks(club)
  return {myRank = own, maxRank = PLACES, maxScore = LEAST, score = club.flipScore, rankList = places}
end
