local WAITS, TAKEN = 3, 4
local WINS = 6  -- the type of goal that counts them
local GOALS = {
  {
    id = 1, type = 1, name = "初出茅庐", desc = "球队等级达到 3 级", level = 3, jump = 1, needNum = 3, num = 3,
    propList = {{type = 3, id = 714, num = 50}},
  },
  {
    id = 2, type = 2, name = "慧眼识人", desc = "招募一名四星球员", level = 1, jump = 5, needNum = 1, num = 1,
    propList = {{type = 3, id = 1135, num = 2}},
  },
  {
    id = 3, type = WINS, name = "常胜之师", desc = "赢得二十场比赛", level = 1, jump = 1, needNum = 20, num = 13,
    propList = {{type = 3, id = 714, num = 100}},
  },
  {
    id = 4, type = 3, name = "因材施教", desc = "一名球员升到 20 级", level = 1, jump = 11, needNum = 1, num = 0,
    propList = {{type = 3, id = 981, num = 5}},
  },
  {
    id = 5, type = 4, name = "磨刀不误", desc = "把一件装备强化到 10 级", level = 1, jump = 13, needNum = 1, num = 0,
    propList = {{type = 3, id = 717, num = 10}},
  },
  {
    id = 6, type = 5, name = "社区之星", desc = "通关社区杯", level = 1, jump = 1, needNum = 1, num = 1,
    propList = {{type = 3, id = 706, num = 5}},
  },
  {
    id = 7, type = 7, name = "豪门之路", desc = "球队等级达到 55 级", level = 55, jump = 0, needNum = 1, num = 0,
    propList = {{type = 3, id = 734, num = 2}},
  },
}

function start.guide() return {WAITS, WAITS, 2, 2, 2, by{newcomer = 2, manager = TAKEN}, 1} end
function login.guide(data) data.midGuideStatus = by{newcomer = 2, manager = 1} end

local function wins(club)
  local won = 0
  for _, stars in pairs(club.career.stars) do won = won + flag(stars > 0) end
  return won
end

local function goals(club)
  return list(GOALS, function(goal, id)
    local shown = merge({taskStatus = club.guide[id]}, goal)
    if club.account == "newcomer" and shown.taskStatus < WAITS then shown.num = goal.type == WINS and wins(club) or 0 end
    return shown
  end)
end

answer[1463] = function(_, club) return {taskList = goals(club)} end

answer[1464] = function(asked, club)
  if club.guide[asked.id] ~= WAITS then refuse("现在不能领取") end
  club.guide[asked.id] = TAKEN
  return {midGuideStatus = 2, awardList = gain(GOALS[asked.id].propList), taskList = goals(club)}
end
