-- The tasks of the Rio games.
local PEAK_MATCH = 32
local CLOSED, RUNNING, READY, TAKEN = 1, 2, 3, 4
local TASKS = {  -- name, needed, deed, where, prizes, level
  {"完成生涯赛", 3, "career", 1, "3-714-30#3-717-5"}, {"累计登录2天", 2, "login", 0, "3-706-1"}, {"招募球员", 3, "recruit", 5, "3-701-1"},
  {"训练球员", 10, "training", 11, "3-717-10"}, {"挑战世界排名", 5, "ranking", 7, "3-714-50"},
  {"参加巅峰竞技", 1, "peak", 27, "3-701-2", row("common_open_level", {type = PEAK_MATCH}).level}}

activity[43] = 5243

function start.rioTasks() return {} end  -- claimed tasks, by id
function weekly.rioTasks(club) club.rioTasks = {} end

local function tasks(club)
  return list(TASKS, function(task, id)
    local name, need, deed, jump, prizes, level = unpack(task, 1, 6)
    local done = math.min(timesDone(deed), need)
    return {id = id, type = 1, name = name, desc = "", level = level or 1, jump = jump, count = need, newCount = done, propList = goods(prizes),
            awardStatus = (level or 1) > club.level and CLOSED or club.rioTasks[id] and TAKEN or done >= need and READY or RUNNING}
  end)
end

answer[1465] = function(_, club) return {taskList = tasks(club)} end
answer[1466] = function(asked, club)
  local task = tasks(club)[asked.id] or refuse("没有这个任务")
  if task.awardStatus ~= READY then refuse("还不能领取") end
  club.rioTasks[asked.id] = true
  return {awardList = gain(task.propList), taskList = tasks(club)}
end

extend(1037, function(data, _, club)
  data.activityOlypics = find(tasks(club), {awardStatus = READY}) and 2 or 1
end)
