-- The growth guide: goals that the club reaches as it plays.
local CLOSED, OPEN, WAITS, TAKEN = 1, 2, 3, 4
local FIRST_FINAL = 10024  -- the last match of the career's first chapter
local EQUIPMENT = 16       -- the feature that strengthens equipment

-- Returns how many of the things have at least this number in a member.
local function atLeast(least, member, things) return #list(things, function(thing) return thing[member] >= least end) end

local GOALS = {
  {type = 1, name = "初出茅庐", desc = "球队等级达到 3 级", level = 1, jump = 1, needNum = 3, prize = {[DIAMOND] = 50},
   num = function(club) return club.level end},
  {type = 2, name = "慧眼识人", desc = "拥有五名四星球员", level = 1, jump = 5, needNum = 5, prize = {[1135] = 2},
   num = function(club) return atLeast(4, "star", club.cards) end},
  {type = 6, name = "通过二十关生涯赛", desc = "", level = 1, jump = 1, needNum = 20, prize = {[DIAMOND] = 100},
   num = function(club) return #list(club.career.stars, function(stars) return stars > 0 end) end},
  {type = 3, name = "因材施教", desc = "一名球员升到 20 级", level = 1, jump = 11, needNum = 1, prize = {[981] = 5},
   num = function(club) return atLeast(20, "level", club.cards) end},
  {type = 4, name = "精益求精", desc = "把一件装备强化到 10 级", level = row("common_open_level", {type = EQUIPMENT}).level, jump = 13,
   needNum = 1, prize = {[717] = 10}, num = function(club) return atLeast(10, "level", club.equipment) end},
  {type = 5, name = "社区之星", desc = "通关社区杯", level = 1, jump = 1, needNum = 1, prize = {[706] = 5},
   num = function(club) return club.career.stars[FIRST_FINAL] or 0 end},
  {type = 7, name = "豪门之路", desc = "球队等级达到 55 级", level = 55, jump = 0, needNum = 55, prize = {[734] = 2},
   num = function(club) return club.level end},
}

-- Older clubs have club.guide, with a status for each goal.
function start.guideTaken(club)
  local taken = by{newcomer = {}, manager = {[3] = true, [4] = true, [5] = true, [6] = true}}
  for id, status in pairs(club.guide or {}) do taken[id] = status == TAKEN or nil end
  return taken
end

local function status(goal, id, club, num)
  if club.guideTaken[id] then return TAKEN end
  return club.level < goal.level and CLOSED or num < goal.needNum and OPEN or WAITS
end

local function goals(club)
  return list(GOALS, function(goal, id)
    local num = math.min(goal.needNum, goal.num(club))
    return {id = id, type = goal.type, name = goal.name, desc = goal.desc, level = goal.level, jump = goal.jump, num = num,
            needNum = goal.needNum, taskStatus = status(goal, id, club, num), propList = goods(goal.prize)}
  end)
end

function login.guide(data) data.midGuideStatus = by{newcomer = 2, manager = 1} end
extend(1037, function(data, _, club) data.midGuideStatus = find(goals(club), {taskStatus = WAITS}) and 2 or 1 end)

answer[1463] = function(_, club) return {taskList = goals(club)} end

answer[1464] = function(asked, club)
  if (goals(club)[asked.id] or {}).taskStatus ~= WAITS then refuse("现在不能领取") end
  club.guideTaken[asked.id] = true
  return {midGuideStatus = 2, awardList = gain(GOALS[asked.id].prize), taskList = goals(club)}
end
