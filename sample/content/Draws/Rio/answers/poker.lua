-- The poker of the Rio games. "club.rio.over" shows the activity's result.
local deal = require "FlipCards/deal"
local SPORTS, RANKINGS, OWN, SECOND = 8, 5, 100, 101
local PRIZE = "3-701-3#3-714-100"
local GOLDS = list(range(1, 20), function(rank) return 60 - 2 * rank end)  -- gold medals of the other clubs

activity[27] = 5227

function start.rio() return merge(deal.new(), {over = false, medals = by{newcomer = {0, 0, 0}, manager = {3, 5, 8}, veteran = {42, 5, 8}}}) end
function start.rioScore() return by{newcomer = 0, manager = 180, veteran = 4800} end

local function medals(gold, silver, bronze) return {jin = gold, yin = silver, tong = bronze} end

local function head(type, team, won, prize)
  return merge({type = type, channel = team.channel or 1, sid = team.sid or 0, teamName = team.teamName, matchType = 0,
                propList = goods(prize)}, won)
end

-- Returns the ranking of a sport, and the club's rank. The gold medals decide.
local function places(type, club)
  local own = club.rio.medals
  local all, place = ranking(GOLDS, own[1], type)
  return list(range(1, #GOLDS), function(rank)
    local team, golds = all[rank].team, all[rank].score
    return merge({rank = rank, channel = team.channel, sid = team.sid, teamName = team.teamName},
                 team == club and medals(unpack(own)) or medals(golds, golds - 8, 40))
  end), place <= #GOLDS and place or 0
end

local function heads(club)
  local all = list(range(1, RANKINGS), function(type)
    local first = places(type, club)[1]
    return head(type, first, medals(first.jin, first.yin, first.tong), PRIZE)
  end)
  all[#all + 1] = head(SECOND, {teamName = "参赛球队"}, medals(0, 0, 0), "3-717-10#3-713-50000")
  return all
end

local mails, RANKS = require "Email", 1473
mails.prize(RANKS, "里约扑克")
function weekly.rio(club)
  for type = 1, RANKINGS do
    if select(2, places(type, club)) == 1 then mails.send(club, RANKS, goods(PRIZE)) end
  end
  club.rio.medals = {0, 0, 0}
end

answer[1469] = function(_, club)
  local own, all = club.rio, heads(club)
  all[#all + 1] = head(OWN, {teamName = club.teamName}, medals(unpack(own.medals)), "3-701-5#3-714-200")
  return merge(deal.info(own), medals(unpack(own.medals)),
               {activityStatus = own.over and 2 or 1, time = thisWeek(), propScore = club.rioScore, rankList = all})
end
answer[1470] = function(asked, club) return deal.start(club.rio, asked.matchType, SPORTS) end
answer[1471] = function(asked, club) return deal.exchange(club.rio, asked.matchType, SPORTS) end

answer[1472] = function(_, club)
  local same, deals = deal.finish(club.rio)
  local won = {same > 3 and deals or 0, same > 1 and deals or 0, deals}
  for kind, count in ipairs(won) do club.rio.medals[kind] = club.rio.medals[kind] + count end
  club.rioScore = club.rioScore + 20 * deals
  return merge(medals(unpack(won)), {score = 20 * deals})
end

answer[RANKS] = function(_, club)
  return {rankList = heads(club), userList = list(range(1, RANKINGS), function(type)
    return merge({type = type}, medals(unpack(club.rio.medals)))
  end)}
end

answer[1474] = function(asked, club)
  local all, own = places(asked.type, club)
  return {rank = own, maxRank = #GOLDS, rankList = all}
end
