-- The games of the legends: hitting voles, tapping tiles, and the cup's run with the ball, whose activity is its own.
local GAMES, VOLES, TILES, CUP = 209, 205, 206, 52
local DAY_PRIZES = {"714-300#701-10", "714-200#701-5", "714-150#701-3", "714-100", "714-80", "714-60", "714-50"}

local function idOf(type) return 550000 + type end

for _, type in ipairs{GAMES, VOLES, TILES} do activity[type] = idOf(type) end

function start.legendGames()
  return {[idOf(VOLES)] = {day = 0, top = by{newcomer = 0, manager = 210, veteran = 380}, low = by{newcomer = 0, manager = -30}},
          [idOf(CUP)] = {day = 0, top = 0, low = 0},
          [idOf(TILES)] = {day = 0, top = by{newcomer = 0, manager = 46, veteran = 88}, low = 0},
          [0] = {day = 0, top = 0, low = 0}}  -- games of the daily hub, which sends no activity id
end

local function scores(asked, club)
  local game = club.legendGames[asked.activityId] or refuse("活动尚未开放")
  return {dayScore = game.day, topScore = game.top, lowScore = game.low}
end

local function total(club)
  local sum = 0
  for _, game in pairs(club.legendGames) do sum = sum + game.day end
  return sum
end

answer[1795] = function(_, club) return {totalScore = total(club), assistantStatus = 0} end
answer[1796] = scores

answer[1793] = function(asked, club)
  scores(asked, club)
  local game, score = club.legendGames[asked.activityId], asked.type == 2 and -asked.score or asked.score
  game.day, game.top, game.low = game.day + score, math.max(game.top, score), math.min(game.low, score)
  return scores(asked, club)
end

local function ranks(own) return ranking(list(range(1, 9), function(n) return 640 - 62 * n end), own) end

local mails, RANKS = require "Email", 1794
mails.prize(RANKS, "传奇游戏")
function daily.legendGames(club)
  local _, rank = ranks(total(club))
  if DAY_PRIZES[rank] then mails.send(club, RANKS, goods(DAY_PRIZES[rank])) end
  for _, game in pairs(club.legendGames) do game.day = 0 end
end

answer[RANKS] = function(_, club)
  local own = total(club)
  local places, ownRank = ranks(own)
  places[#places + 1] = {team = {uid = "", teamName = ""}, score = 0}
  return {rank = ownRank, score = own, rankList = list(places, function(place, rank)
    return {rank = rank, uid = place.team.uid, teamName = place.team.teamName, score = place.score, propList = goods(DAY_PRIZES[rank] or "")}
  end)}
end
