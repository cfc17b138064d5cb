-- Scratch cards. Tasks earn them, and they give their prizes in turn.
local SCRATCH, SPECIAL, TASK = 82, 100, 1
local MOST = 6  -- cards in a day
local PRIZES = {[0] = "", "714-500", "714-200", "713-100000", "717-10", "706-3", "742-5", "732-5", "701-1", "981-10", "713-20000"}

activity[SCRATCH] = 5200 + SCRATCH

-- text, needed, where it is done, deed
local TASKS = {{"完成3场生涯赛", 3, 1, "career"}, {"挑战2次世界排名", 2, 2, "ranking"}, {"升级1名球员", 1, 3, "training"},
               {"招募1名球员", 1, 6, "recruit"}, {"到商城购买1件商品", 1, 8, "purchase"}, {"参加1次门神挑战", 1, 9, "shooting"}}

function start.scratch() return {cards = by{newcomer = 0, manager = 2, veteran = 4}, earned = by{newcomer = 0, manager = 2}, next = 1} end
daily.scratch = {earned = 0}

local function done(task) return math.min(timesDoneToday(task[4]), task[2]) end

-- Returns the state, after adding the cards that tasks have earned since the last request.
local function state(club)
  local own, finished = club.scratch, 0
  for _, task in ipairs(TASKS) do finished = finished + flag(done(task) == task[2]) end
  own.cards, own.earned = own.cards + finished - own.earned, finished
  return own
end
extend(1627, function(data, _, club) data.scratchCardStatus = flag(state(club).cards > 0) end)

local function winners(first, count)
  return list(range(first, first + count - 1), function(n)
    return {teamName = rival(n).teamName, awardType = n % 5 + 1, awardName = ""}
  end)
end

answer[1883] = function(_, club)
  local own = state(club)
  return {remainingTime = secondsLeft(7), count = own.earned, remainingCount = MOST - own.earned, awardType = own.next,
          userCount = own.cards, teamListOne = winners(1, 3), teamListTwo = winners(4, 6)}
end

answer[1884] = function(_, club)
  local own = state(club)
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

answer[1886] = function(_, club)
  local earned = state(club).earned
  local tasks = list(TASKS, function(task)
    return {type = TASK, name = task[1], needCount = task[2], taskCount = done(task), jump = task[3]}
  end)
  tasks[#tasks + 1] = {type = 2, taskCount = earned, needCount = #TASKS, userCount = earned, awardCount = MOST}
  return {taskList = tasks}
end
