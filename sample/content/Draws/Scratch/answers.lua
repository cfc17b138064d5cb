-- Scratch cards. Tasks earn them; what each hides comes in turn.
local SCRATCH, SPECIAL, TASK = 82, 100, 1
local MOST = 6  -- cards in a day
local PRIZES = {[0] = "", "714-500", "714-200", "713-100000", "717-10", "706-3", "742-5", "732-5", "701-1", "981-10", "713-20000"}

activity[SCRATCH] = 5200 + SCRATCH

function start.scratch() return {cards = by{newcomer = 0, manager = 2, veteran = 4}, earned = by{newcomer = 0, manager = 2, veteran = 4}, next = 1} end
daily.scratch = {earned = 0}
extend(1627, function(data, _, club) data.scratchCardStatus = flag(club.scratch.cards > 0) end)

local function winners(first, count)
  return list(range(first, first + count - 1), function(n)
    return {teamName = rival(n).teamName, awardType = n % 5 + 1, awardName = ""}
  end)
end

answer[1883] = function(_, club)
  local own = club.scratch
  return {remainingTime = secondsLeft(7), count = own.earned, remainingCount = MOST - own.earned, awardType = own.next,
          userCount = own.cards, teamListOne = winners(1, 3), teamListTwo = winners(4, 6)}
end

answer[1884] = function(_, club)
  local own = club.scratch
  if own.cards < 1 then refuse("没有刮刮卡") end
  local won = gain(PRIZES[own.next])
  own.cards, own.next = own.cards - 1, own.next % 10 + 1
  return {awardList = won}
end

answer[1885] = function()
  local all = list(range(1, 6), function(n) return {type = n, count = 10 * n, useCount = 10 * n - n, propList = goods(PRIZES[n])} end)
  all[#all + 1] = {type = SPECIAL, useCount = 3, propList = goods("713-5000")}
  return {awardList = all}
end

local TASKS = {{"完成3场生涯比赛", 3, 1}, {"完成2场竞技比赛", 2, 2}, {"强化球员1次", 1, 3}, {"招募球员1次", 1, 6}, {"到商城购买道具", 1, 8},
               {"参观经理人办公室", 1, 20}}

answer[1886] = function(_, club)
  local earned = club.scratch.earned
  local tasks = list(TASKS, function(task, n)
    return {type = TASK, name = task[1], needCount = task[2], taskCount = n <= earned and task[2] or 0, jump = task[3]}
  end)
  tasks[#tasks + 1] = {type = 2, taskCount = earned, needCount = #TASKS, userCount = earned, awardCount = MOST}
  return {taskList = tasks}
end
