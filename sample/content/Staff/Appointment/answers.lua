-- club.appointments.tasks[position] = {taskId}. A started task also has "players" and "ends".
local DAILY, FREE_REFRESHES, REFRESH_PRICE, KINDS = 5, 2, 20, 8
local OPEN, UNDER_WAY, COMPLETED = 0, 1, 2

function start.appointments()
  return {tasks = list({1, 3, 5, 7, 8}, function(id) return {taskId = id} end)}
end

local function kindOf(task) return row("common_player_delegate_task", {task_id = task.taskId}) end
local function statusOf(task) return not task.ends and OPEN or task.ends > now() and UNDER_WAY or COMPLETED end

local function office(club)
  local state = club.appointments
  if state.day ~= today() then merge(state, {day = today(), completed = 0, free = FREE_REFRESHES}) end
  return state
end

local function taskAt(asked, club) return office(club).tasks[asked.position] or refuse("没有这个任务") end

local function begin(task, players, seconds)
  for _, id in ipairs(players) do ownCard(id).outStatus = 1 end
  merge(task, {players = players, ends = now() + seconds})
end

local function release(task, club)
  for _, id in ipairs(task.players or {}) do
    if club.cards[id] then club.cards[id].outStatus = nil end
  end
  task.players, task.ends = nil, nil
end

local function offerAnother(task) task.taskId = task.taskId % KINDS + 1 end

-- At the first visit, the veteran has one completed task and one in progress.
local function busyVeteran(state, club)
  if state.visited or not by{veteran = true} then return end
  local spare = list(club.cards, function(card) return card.position == 0 and card.star == 6 and card.id end)
  state.visited = true
  if #spare < 5 then return end
  begin(state.tasks[1], {spare[1], spare[2]}, 0)
  begin(state.tasks[3], {spare[3], spare[4], spare[5]}, HOUR)
end

local function form(task)
  return {taskStatus = statusOf(task), countDown = math.max(0, (task.ends or 0) - now()),
          playerId = table.concat(list(task.players or {}, function(id) return tostring(id) end), "#")}
end

answer[1949] = function(_, club)
  local state = office(club)
  busyVeteran(state, club)
  return {tili = {num = club.tili}, diamond = club.diamond, completeTaskNum = state.completed, maxTaskNum = DAILY,
          freeFreshNum = state.free, freshDiamond = REFRESH_PRICE,
          taskList = list(state.tasks, function(task, position)
            return merge(form(task), {taskId = task.taskId, position = position})
          end)}
end

answer[1951] = function(_, club)
  local state = office(club)
  if state.free > 0 then state.free = state.free - 1 else spend{[DIAMOND] = REFRESH_PRICE} end
  for _, task in ipairs(state.tasks) do
    if statusOf(task) == OPEN then offerAnother(task) end
  end
  return ask(1949, {})
end

answer[1950] = function(asked, club)
  local task = taskAt(asked, club)
  local kind = kindOf(task)
  return merge(form(task), {tili = {num = club.tili}, basicPropList = goods(kind.base_award),
                            morePropList = goods(kind.more_award)})
end

answer[1952] = function(asked, club)
  local task, players = taskAt(asked, club), numbers(asked.playerId)
  local kind = kindOf(task)
  if statusOf(task) ~= OPEN then refuse("任务已经开始") end
  if club.appointments.completed >= DAILY then refuse("今天的任务已经全部完成") end
  if #players ~= kind.player_num then refuse("球员人数不对") end
  spend{[TILI] = kind.cost_energy}
  begin(task, players, kind.cost_time)
  return {tili = {num = club.tili}, countDown = kind.cost_time}
end

answer[1953] = function(asked, club)
  release(taskAt(asked, club), club)
  return object()
end

-- Returns the percentage by which these players complete the task, as the game calculates it for its page.
local function rateOf(task)
  local adds, rate = row("common_player_delegate_addition", {task_id = task.taskId}), 0
  for _, id in ipairs(task.players) do
    local card = theClub().cards[id]
    if card then
      local suits = bit.band(playerRow(card).position, adds.position) ~= 0
      rate = rate + (adds["star" .. card.star] or 0) + (adds["level" .. math.max(50, math.ceil(card.level / 10) * 10)] or 0) +
             (suits and adds.specific_position or adds.other_position)
    end
  end
  return rate
end

answer[1954] = function(asked, club)
  local task = taskAt(asked, club)
  if statusOf(task) ~= COMPLETED then refuse("任务还没有完成") end
  local kind, rate = kindOf(task), rateOf(task)
  local grade = rate >= 100 and 3 or rate >= 60 and 2 or 1
  release(task, club)
  offerAnother(task)
  club.appointments.completed = club.appointments.completed + 1
  return {taskCompleteStatus = grade, basicAward = gain(kind.base_award), extraAward = grade == 3 and gain(kind.more_award) or {}}
end

extend(1627, function(data, _, club)
  data.playerAppoint = flag(#list(club.appointments.tasks, function(task) return statusOf(task) == COMPLETED end) > 0)
end)
