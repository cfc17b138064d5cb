-- The old glory road. A run goes through the nodes of its route, one after the other.
local ROADS = {{size = 8, route = {2, 4, 5, 6, 8}}, {size = 12, route = {2, 5, 7, 10, 12}}}
local TITLES = {"启程", "小组首战", "爆冷出局", "生死之战", "十六强", "八强战", "半决赛", "巅峰对决", "加时苦战", "点球大战", "季军争夺", "冠军之夜"}
local AWARDS = {boss = "714-200#717-10", match = "713-50000#706-5#701-2", star = "714-100"}
local ORDER, STEP = {"boss", "match", "star"}, 10

-- "steps" is the number of nodes reached, and "won" the number of their matches that were won.
function start.oldGlory() return {status = 0, type = 0, steps = 0, won = 0, awards = {{1, 2, 0}, {0, 0, 0}}} end

local function stop(run) merge(run, {status = 0, steps = 0, won = 0}) end
local function routeOf(type) return (ROADS[type + 1] or refuse("没有这条道路")).route end

local function roadForm(run, type)
  local states = {}
  for step = 1, run.type == type and run.steps or 0 do states[routeOf(type)[step]] = step <= run.won and 2 or 1 end
  local form = {gloryType = type, openStatus = 1, gloryNodeRespVos = list(range(1, ROADS[type + 1].size), function(id)
    return {nodeId = id, nodeStatus = states[id] or 0, nodeStar = states[id] == 2 and 2 or 0, name = TITLES[id],
            desc = "全队已经集结完毕。前方的每一步都通向不同的对手，赢下比赛才能继续前进。"}
  end)}
  for place, name in ipairs(ORDER) do
    form[name .. "AwardStatus"], form[name .. "AwardList"] = run.awards[type + 1][place], goods(AWARDS[name])
  end
  return form
end

answer[1361] = function(_, club)
  local run = club.oldGlory
  return {huoli = STEP, gloryStatus = run.status, gloryType = run.type, dramaId = 1,
          startTime = dayAhead(1 - weekday()), endTime = dayAhead(7 - weekday()),
          list = {roadForm(run, 0), roadForm(run, 1)}}
end

answer[1362] = function(asked, club)
  routeOf(asked.type)
  merge(club.oldGlory, {status = 1, type = asked.type, steps = 0, won = 0})
  return object()
end

answer[1363] = function(_, club)
  local run = club.oldGlory
  if run.status == 0 or run.steps > run.won then refuse("现在不能前进") end
  spend{[TILI] = STEP}
  run.steps = run.steps + 1
  local ways = {{title = "稳扎稳打", desc = "球队按部就班，走向下一个对手", check = 1}}
  if run.steps % 2 == 0 then
    table.insert(ways, 1, {title = "伤病来袭", desc = "主力中锋在训练中拉伤", check = 0})
    table.insert(ways, {title = "抽中强敌", desc = "下一轮将面对夺冠热门", check = 0})
  end
  return {nextNodeId = routeOf(run.type)[run.steps], huoli = club.tili, forwardVos = ways}
end

answer[1364] = function(_, club)
  stop(club.oldGlory)
  return object()
end

answer[1366] = function(asked, club)
  local states, place = club.oldGlory.awards[asked.type + 1] or {}, asked.awardType + 1
  if states[place] ~= 1 then refuse("现在不能领取") end
  states[place] = 2
  return {list = gain(AWARDS[ORDER[place]])}
end

answer[1509] = function(asked)
  return {name = TITLES[asked.nodeId], probability = "60%", conditions = "赢下上一场比赛", awardList = goods("713-5000#706-1")}
end

-- The old road sends its own number as "matchId", in place of a stage's.
answer[1694] = function(_, club)
  local run = club.oldGlory
  if run.steps == run.won then refuse("现在没有比赛") end
  local played = scriptedMatch(eleven(club), eleven(rival(run.steps)))
  local log, states = played.luaMatchvo.matchlog, run.awards[run.type + 1]
  run.won = run.steps
  if log.atkScore <= log.defScore then
    stop(run)
  elseif run.won == #routeOf(run.type) then
    states[1] = math.max(states[1], 1)
    stop(run)
  end
  return merge(played, {tili = club.tili})
end
