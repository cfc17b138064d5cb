-- Goods that were missed on earlier days. "club.missed" has those that the player has got back.
activity[210] = 5410

-- A condition: name, needed, where it leads, deed.
local TASKS = {
  {name = "昨日训练奖励", diamond = 60, goods = "3-717-20#3-732-2", missions = {{"完成生涯赛", 3, 2, "career"}}},
  {name = "昨日挑战奖励", diamond = 100, goods = "3-714-30#3-713-20000#3-701-1", missions = {{"挑战世界排名", 3, 2, "ranking"}, {"升级球员", 6, 1, "training"}}},
  {name = "昨日招募奖励", diamond = 40, goods = "3-706-3", missions = {{"鼓舞好友", 5, 1, "cheer"}, {"强化装备", 1, 1, "equipment"}}},
}

function start.missed() return {} end
function daily.missed(club) club.missed = {} end

local function doneOf(mission) return math.min(timesDoneToday(mission[4]), mission[2]) end

local function isFree(task)
  for _, mission in ipairs(task.missions) do
    if doneOf(mission) < mission[2] then return false end
  end
  return true
end

local function waiting(club)
  return list(TASKS, function(task, id) return not club.missed[id] and merge({id = id}, task) end)
end

local function tip(club) return flag(list(waiting(club), function(task) return isFree(task) end)[1]) end

answer[1962] = function(_, club)
  return {missionStatus = tip(club), userTrick = list(waiting(club), function(task)
    return {trickId = task.id, name = task.name, diamond = task.diamond, awardList = goods(task.goods),
            missions = list(task.missions, function(mission)
              return {taskName = mission[1], points = doneOf(mission), demand = mission[2], jumpId = mission[3]}
            end)}
  end)}
end

answer[1963] = function(asked, club)
  local task = TASKS[asked.playId] or refuse("没有可以找回的资源")
  if club.missed[asked.playId] then refuse("已经找回") end
  if asked.type == 2 then
    spend{[DIAMOND] = task.diamond}
  elseif not isFree(task) then
    refuse("条件还没有完成")
  end
  club.missed[asked.playId] = true
  return {propList = gain(task.goods), diamond = club.diamond}
end

extend(1627, function(data, _, club) data.retrieveStatus = tip(club) end)
