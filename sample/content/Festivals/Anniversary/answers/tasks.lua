-- The tasks of the anniversary, with the rankings of their points; and the shop for its badges.
local READY, OPEN, TAKEN = 0, 1, 2
local ORDINARY, SPECIAL, ALL, DISTRICT = 1, 2, 3, 4
local TASKS = {
  {type = ORDINARY, taskDesc = "完成3场生涯赛", deed = "career", target = 3, score = 10, jump = 1, prize = "560001-50"},
  {type = ORDINARY, taskDesc = "强化装备3次", deed = "equipment", target = 3, score = 10, jump = 4, prize = "742-3"},
  {type = ORDINARY, taskDesc = "在商城购买1件商品", deed = "purchase", target = 1, score = 20, jump = 8, prize = "560002-10"},
  {type = SPECIAL, taskDesc = "招募10名球员", deed = "recruit", target = 10, score = 50, remainCount = 88, jump = 6, prize = "1135-2"},
  {type = ORDINARY, taskDesc = "球员升级10次", deed = "training", target = 10, score = 15, jump = 3, prize = "560003-50"},
  {type = ORDINARY, taskDesc = "参加门神挑战", deed = "shooting", target = 1, score = 15, jump = 9, prize = "732-2"},
  {type = ALL, taskDesc = "完成全部任务", target = 6, score = 0, jump = 0, prize = "701-5"},
  {type = DISTRICT, taskDesc = "全区完成任务", have = 1000, target = 1000, score = 0, jump = 0, prize = "714-100"},
}
local SCORES, PLACES = {110, 95, 80, 60, 45, 35, 20, 10}, 10  -- daily scores of the other clubs

activity[63] = 5663

function start.celebrationTasks() return {} end  -- claimed tasks
function start.celebrationScore() return {day = 0, sum = by{newcomer = 0, manager = 180}} end

local function doneOf(task)
  if task.type == DISTRICT then return task.have end
  if task.type ~= ALL then return math.min(timesDoneToday(task.deed), task.target) end
  local sum = 0
  for _, other in ipairs(TASKS) do sum = sum + flag(other.type < ALL and doneOf(other) >= other.target) end
  return sum
end

local function stateOf(club, id)
  return club.celebrationTasks[id] and TAKEN or doneOf(TASKS[id]) >= TASKS[id].target and READY or OPEN
end

answer[1729] = function(_, club)
  return {countDown = secondsLeft(7), anniversaryTaskList = list(TASKS, function(task, id)
    local prize = goods(task.prize)[1]
    return {taskId = id, type = task.type, taskDesc = task.taskDesc, userCount = doneOf(task), target = task.target, score = task.score,
            remainCount = task.remainCount or 0, jump = task.jump, status = stateOf(club, id), propId = prize.id, propType = prize.type,
            propNum = prize.num}
  end)}
end

answer[1732] = function(asked, club)
  local task, own = TASKS[asked.taskId], club.celebrationScore
  if not task or stateOf(club, asked.taskId) ~= READY then refuse("还不能领取") end
  club.celebrationTasks[asked.taskId] = true
  own.day, own.sum = own.day + task.score, own.sum + task.score
  return {propList = gain(task.prize)}
end

local function ranks(own, days)
  local places, rank = ranking(list(SCORES, function(score) return score * days end), own)
  return rank, list(range(1, PLACES), function(n)
    local place = places[n] or {team = {teamName = ""}, score = 0}
    return {rank = n, teamName = place.team.teamName, score = place.score,
            propList = goods(n == 1 and "701-5#714-100" or n < 4 and "701-2#714-50" or "714-20")}
  end)
end

local mails, RANKS = require "Email", 1733
mails.prize(RANKS, "周年庆典")
local function pay(club, rank, places)
  if places[rank] then mails.send(club, RANKS, places[rank].propList) end
end
function daily.celebrationTasks(club)
  pay(club, ranks(club.celebrationScore.day, 1))
  club.celebrationTasks, club.celebrationScore.day = {}, 0
end
function weekly.celebrationScore(club)
  pay(club, ranks(club.celebrationScore.sum, 6))
  club.celebrationScore.sum = 0
end

answer[RANKS] = function(_, club)
  local own = club.celebrationScore
  local dayRank, days = ranks(own.day, 1)
  local areaRank, areas = ranks(own.sum, 6)
  return {userDayRank = dayRank, userDayScore = own.day, userAreaRank = areaRank, userAreaScore = own.sum, dayRankList = days,
          areaRankList = areas}
end

extend(1627, function(data, _, club)
  local ready = 0
  for id in ipairs(TASKS) do if stateOf(club, id) == READY then ready = 1 end end
  data.anniversaryTaskStatus = ready
end)

local BADGE = 560003
require("Store/shops").open(23, {currency = BADGE, closes = true, goods = {
  {701, num = 2, price = 30, buyCount = 5}, {992, price = 100, buyCount = 1, buyType = 2},
  {754, name = "庆典礼包", price = 50, buyCount = 3, packageList = {[717] = 20, [742] = 10}, hotStatus = 1},
  {706, num = 2, price = 15}, {982, num = 3, price = 20, buyCount = 20, buyType = 3},
}})
