-- The tasks of the day, and the chests that their points open.
local REFRESH_PRICE = 20

local CHESTS = {
  {
    needScore = 20,
    awardList = {{type = 3, id = 706, num = 1}, {type = 3, id = 714, num = 5}, {type = 3, id = 701, num = 1}},
  },
  {
    needScore = 40,
    awardList = {{type = 3, id = 706, num = 2}, {type = 3, id = 714, num = 10}, {type = 3, id = 742, num = 1}},
  },
  {
    needScore = 60,
    awardList = {{type = 3, id = 713, num = 20000}, {type = 3, id = 714, num = 15}, {type = 3, id = 709, num = 20}},
  },
  {
    needScore = 80,
    awardList = {{type = 3, id = 706, num = 4}, {type = 3, id = 714, num = 20}, {type = 3, id = 717, num = 2}},
  },
  {
    needScore = 100,
    awardList = {{type = 3, id = 713, num = 50000}, {type = 3, id = 714, num = 25}, {type = 3, id = 1135, num = 1}},
  },
  {
    needScore = 120,
    awardList = {{type = 3, id = 734, num = 1}, {type = 3, id = 714, num = 30}, {type = 3, id = 798, num = 1}},
  },
}
local DEVELOP, EQUIPMENT, PEAK_MATCH = 15, 16, 32  -- features that open with a level
local function openingLevel(feature) return row("common_open_level", {type = feature}).level end
local FIXED = {
  {taskDesc = "完成生涯赛", deed = "career", needCount = 5, addScore = 10, jump = 1, level = 1},
  {taskDesc = "完成世界排名挑战", deed = "ranking", needCount = 3, addScore = 10, jump = 2, level = 10},
  {taskDesc = "升级球员", deed = "training", needCount = 5, addScore = 10, jump = 3, level = 1},
  {taskDesc = "强化装备", deed = "equipment", needCount = 3, addScore = 10, jump = 4, level = 15},
  {taskDesc = "鼓舞好友", deed = "cheer", needCount = 5, addScore = 10, jump = 5, level = 10},
  {taskDesc = "招募球员", deed = "recruit", needCount = 1, addScore = 10, jump = 6, level = 1},
  {taskDesc = "参加巅峰竞技", deed = "peak", needCount = 1, addScore = 20, jump = 2, level = openingLevel(PEAK_MATCH)},
}
local RANDOM = {
  {
    {taskDesc = "在生涯赛中取得三星", deed = "threeStars", needCount = 1, addScore = 15, jump = 1, level = 0},
    {taskDesc = "购买一件商城道具", deed = "purchase", needCount = 1, addScore = 15, jump = 8, level = 0},
    {taskDesc = "进行两次特训", deed = "trial", needCount = 2, addScore = 15, jump = 17, level = openingLevel(DEVELOP)},
  },
  {
    {taskDesc = "完成八场生涯赛", deed = "career", needCount = 8, addScore = 15, jump = 1, level = 0},
    {taskDesc = "强化五次装备", deed = "equipment", needCount = 5, addScore = 15, jump = 4, level = openingLevel(EQUIPMENT)},
    {taskDesc = "招募一名球员", deed = "recruit", needCount = 1, addScore = 15, jump = 6, level = 0},
  },
}

-- "week" is the number of points from the earlier days of this week.
function start.dailyTasks()
  return {refreshes = 0, opened = by{newcomer = {}, manager = {true}}, week = by{newcomer = 0, manager = 200}}
end

local function progress(tasks)
  return list(tasks, function(task)
    local done = math.min(timesDoneToday(task.deed), task.needCount)
    local shown = merge(copy(task), {count = done, taskStatus = flag(done >= task.needCount)})
    shown.deed = nil
    return shown
  end)
end

-- Returns the random tasks. They can't be shown as locked, so those that the club's level has not opened are left out.
local function randomTasks(club, refreshes)
  local tasks = RANDOM[(refreshes or club.dailyTasks.refreshes) % #RANDOM + 1]
  return progress(list(tasks, function(task) return club.level >= task.level and task end))
end

-- The points of random tasks still count after a refresh has replaced the tasks.
local function score(club)
  local sum, lists = 0, {progress(FIXED)}
  for refreshes = 0, math.min(club.dailyTasks.refreshes, #RANDOM - 1) do
    table.insert(lists, randomTasks(club, refreshes))
  end
  for _, tasks in ipairs(lists) do
    for _, task in ipairs(tasks) do sum = sum + task.taskStatus * task.addScore end
  end
  return sum
end

-- In a new week there is no login yet, so the points of the old week are dropped.
function daily.dailyTasks(club)
  local week = timesDone("login") > 0 and club.dailyTasks.week + score(club) or 0
  merge(club.dailyTasks, {refreshes = 0, opened = {}, week = week})
end

local function chestStatus(club, id)
  return club.dailyTasks.opened[id] and 2 or flag(score(club) >= CHESTS[id].needScore)
end

function login.dailyTasks(data, club)
  data.dayTaskCount = #list(CHESTS, function(_, id) return chestStatus(club, id) == 1 end)
end
extend(1037, function(data, _, club) login.dailyTasks(data, club) end)

answer[1128] = function(_, club)
  return {
    score = score(club), randomTaskCount = 0, maxRandomTaskCount = 3, refresh = flag(club.dailyTasks.refreshes > 0),
    refreshDiamond = REFRESH_PRICE, activityStatus = 0, fixedTaskList = progress(FIXED),
    randomTaskList = randomTasks(club),
    packgeList = list(CHESTS, function(chest, id)
      return merge({packageId = id, awardStatus = chestStatus(club, id)}, chest)
    end),
  }
end

answer[1129] = function(asked, club)
  if not CHESTS[asked.packageId] or chestStatus(club, asked.packageId) ~= 1 then refuse("现在不能领取") end
  club.dailyTasks.opened[asked.packageId] = true
  gain(CHESTS[asked.packageId].awardList)
end

answer[1130] = function(_, club)
  if club.dailyTasks.refreshes > 0 then spend{[DIAMOND] = REFRESH_PRICE} end
  club.dailyTasks.refreshes = club.dailyTasks.refreshes + 1
  return {diamond = club.diamond, randomTaskList = randomTasks(club)}
end

return {pointsThisWeek = function(club) return club.dailyTasks.week + score(club) end}
