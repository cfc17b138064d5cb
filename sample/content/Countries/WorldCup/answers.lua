-- The world cup's hub with its cup, its shop and its eggs.
local BADGE, LEAF = 420001, 420002
local FIRST_CUP, FULL, NEEDED, FOR_AN_EGG = 2, 6, 40, 10
local BOOTS = 3110  -- plus the number of stars: id of the boots

local TASKS = {  -- name, needed, deed, goods
  {"登录游戏", 1, "login", "3-420001-20#3-713-20000"}, {"完成生涯赛", 3, "career", "3-420001-30#3-717-5"},
  {"招募球员", 5, "recruit", "3-420002-5#3-714-50"}, {"为主播送出礼物", 3, "anchorGift", "3-420002-5#3-701-10"},
  {"点亮拼图", 4, "puzzle", "3-420001-30#3-981-10"}}

-- Each level also gives boots with one star more.
local LEVELS = {"点亮奖杯，战靴升至三星", "三星奖杯，战靴升至四星", "四星奖杯，战靴升至五星", "五星奖杯，战靴升至六星", "六星奖杯，战靴升至七星"}

local OFFERS = {  -- player, the better one, limit, price
  {10030209, nil, 2, {BADGE, 60}}, {10030606, nil, 3, {BADGE, 40}}, {10030808, nil, 1, {BADGE, 80, LEAF, 10}},
  {10031111, nil, 2, {BADGE, 50}}, {10031208, nil, 1, {BADGE, 100, LEAF, 20}}, {10030207, 10021498, 1, {LEAF, 30}},
  {10030306, 10007938, 1, {BADGE, 100, LEAF, 40}}, {10030505, 10008660, 1, {LEAF, 30}}}

local EGGS = {{LEAF, 5}, {COIN, 50000}, {717, 5}, {DIAMOND, 30}, {BADGE, 20}, {701, 10}}
local LUCKY, EGGS_A_DAY = 10, 5  -- the factor for the content of a lucky egg, and the number of eggs per day

function start.worldCup()
  return {level = by{newcomer = 0, manager = 0, veteran = 4}, points = by{newcomer = 0, manager = 0, veteran = 40}, tasks = {},
          shop = 1, bought = {}, score = 260, egg = {smashed = {}, luck = 60, left = EGGS_A_DAY}}
end
function daily.worldCup(club) club.worldCup.egg.left = EGGS_A_DAY end

local function isTaskDone(own, id) return own.level > 0 or timesDone(TASKS[id][3]) >= TASKS[id][2] end

answer[1825] = function(_, club)
  local own, waiting = club.worldCup, 0
  for id in ipairs(TASKS) do waiting = waiting + flag(isTaskDone(own, id) and not own.tasks[id]) end
  return {startTime = (thisMonth()), trophyLevel = own.level, lastLevel = own.level, lastProp = NEEDED, propNum = own.points,
          awardStatus = flag(own.points >= NEEDED and own.level < FULL), taskAward = flag(own.level == 0 and waiting > 0),
          worldAnchorStatus = 1, worldAnchorOpenStatus = 1,
          eggsOpenStatus = 1, jigsawOpenStatus = 1, tourOpenStatus = 1,
          matchStatus = club.topMatch.stage, britishOpenStatus = 1, matchUrl = address() .. "worldcup/schedule.html"}
end

answer[1830] = function(_, club)
  local own = club.worldCup
  return {awardList = list(TASKS, function(task, id)
    local name, needed, deed, prize = unpack(task)
    return {id = id, type = 1, name = name, needNum = needed, taskCoun = isTaskDone(own, id) and needed or timesDone(deed),
            awardStatus = own.tasks[id] and 2 or flag(isTaskDone(own, id)), propList = goods(prize)}
  end)}
end

-- Each task also gives points for the first cup.
answer[1831] = function(asked, club)
  local own, task = club.worldCup, TASKS[asked.taskId] or refuse("没有这个任务")
  if own.tasks[asked.taskId] or not isTaskDone(own, asked.taskId) then refuse("任务尚未完成") end
  own.tasks[asked.taskId], own.points = true, own.points + NEEDED / 2
  return {awardList = gain(task[4])}
end

answer[1826] = function(_, club)
  return {awardList = list(LEVELS, function(name, n)
    local level = n + 1
    local state = club.worldCup.level >= level and 2 or flag(club.worldCup.level == level - 1 and club.worldCup.points >= NEEDED)
    return {id = n, name = name, propId1 = BOOTS + level, propNum1 = 1, userNum1 = flag(state > 0), propId2 = BADGE,
            propNum2 = 100 * n, userNum2 = count(BADGE), propId3 = LEAF, propNum3 = 20 * n, userNum3 = count(LEAF),
            propId4 = BOOTS + level + 1, propNum4 = 1, awardStatus = state}
  end)}
end

answer[1827] = function(_, club)
  local own = club.worldCup
  if own.points < NEEDED or own.level >= FULL then refuse("条件尚未达成") end
  own.level, own.points = math.max(own.level + 1, FIRST_CUP), own.points - NEEDED
  gain{type = EQUIPMENT, id = BOOTS + own.level + 1}
  return {level = own.level}
end

-- ---- the shop. club.worldCup.shop is its phase: 1 cards, 2 waiting, 3 upgrades.

answer[1828] = function(_, club)
  local own = club.worldCup
  return {score = own.score, mallStatus = own.shop, remainTime = secondsLeft(5), mallList = list(OFFERS, function(offer, id)
    local player, better, limit, price = unpack(offer, 1, 4)
    return {mallId = id, buyPlayerId = player, advancedPlayerId = better or 0, advancedStatus = flag(better),
            propId1 = price[1], propNum1 = price[2], userNum1 = count(price[1]), propId2 = price[3] or 0,
            propNum2 = price[4] or 0, userNum2 = price[3] and count(price[3]) or 0, maxBuyCount = limit,
            buyCount = own.bought[id] or 0}
  end)}
end

answer[1829] = function(asked, club)
  local own = club.worldCup
  local player, better, limit, price = unpack(OFFERS[asked.mallId] or refuse("没有这件商品"), 1, 4)
  if own.shop == 2 or (own.bought[asked.mallId] or 0) >= limit then refuse("现在不能购买") end
  local card = better and (find(club.cards, {playerId = player}) or refuse("没有可以进阶的球员"))
  spend{[price[1]] = price[2]}
  if price[3] then spend{[price[3]] = price[4]} end
  if better then card.playerId = better else addCard(player) end
  own.bought[asked.mallId], own.score = (own.bought[asked.mallId] or 0) + 1, own.score + price[2]
  return {id = tostring(card and card.id or 0), score = own.score}
end

-- ---- the eggs

answer[1858] = function(_, club)
  local egg = club.worldCup.egg
  return {activityTime = (thisMonth()), propNum = egg.luck, maxPropNum = 100, sumCount = egg.left, useCount = 0, amount = 888888,
          awardList = list(range(1, 9), function(n) return {position = n, awardStatus = flag(egg.smashed[n])} end),
          teamNameList = list(rivals(7), function(team, n)
            local item, num = unpack(EGGS[n % #EGGS + 1])
            local isLucky = n % 3 == 0
            return {awardType = 1 + flag(isLucky), channel = team.channel, serverId = team.sid, teamName = team.teamName,
                    awardName = row("common_property", {type = item}).name .. "x" .. num * (isLucky and LUCKY or 1)}
          end)}
end

answer[1859] = function(asked, club)
  local own, egg = club.worldCup, club.worldCup.egg
  if egg.left < 1 then refuse("砸蛋次数已用完") end
  local position = math.max(asked.position, 1)
  while egg.smashed[position] do position = position % 9 + 1 end
  egg.smashed[position], egg.left = true, egg.left - 1
  local isLucky = egg.luck >= 100
  egg.luck = isLucky and 0 or egg.luck + FOR_AN_EGG
  own.points = own.points + FOR_AN_EGG
  if #egg.smashed == 9 then egg.smashed = {} end
  local item, num = unpack(EGGS[position % #EGGS + 1])
  return {awardList = gain{[item] = num * (isLucky and LUCKY or 1)}}
end
