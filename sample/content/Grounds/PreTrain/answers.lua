-- club.preTrain: gains by attribute type, trainings done by item, awards activated. Gains last until the day ends.
local TYPES, DAILY, CEILING, DRINK, PER_DRINK, NO_DRINKS = {5, 6, 7, 8, 9, 10, 14, 15}, 10, 200, 742, 5, 207

function start.preTrain()
  return {gains = by{veteran = {[5] = 124, [6] = 86, [7] = 158, [8] = 62, [9] = 35, [10] = 97, [14] = 48, [15] = 20}} or {},
          done = by{veteran = {[1] = 6, [4] = 3, [6] = 2}} or {}, activated = by{veteran = {true}} or {}}
end

local function camp(club)
  local state = club.preTrain
  if state.day ~= today() then merge(state, {gains = state.day and {} or state.gains, day = today(), left = DAILY}) end
  return state
end

answer[1615] = function(_, club)
  local state, all, time = camp(club), 0, clock()
  for _, gain in pairs(state.gains) do all = all + gain end
  return {count = state.left, addAll = all, propNum = count(DRINK),
          remainingTime = all > 0 and DAY - time.hour * HOUR - time.min * 60 - time.sec or 0,
          attList = list(TYPES, function(type) return {type = type, addValue = state.gains[type] or 0} end)}
end

answer[1616] = function(asked, club)
  local state = camp(club)
  return {count = state.left, itemList = list(rows("common_pre_competition_train", {type = asked.type}), function(item)
    local num = state.done[item.pre_id] or 0
    return {id = item.id, num = num, status = flag(num >= item.pre_num)}
  end)}
end

local function awards(state)
  local done = 0
  for _, times in pairs(state.done) do done = done + times end
  return list(rows("common_pre_competition_train_award"), function(award)
    return {id = award.id, newNum = math.min(done, award.need_num), needNum = award.need_num,
            status = state.activated[award.id] and 2 or flag(done >= award.need_num)}
  end)
end

answer[1617] = function(_, club) return {awardList = awards(camp(club))} end

answer[1618] = function(asked, club)
  local state = camp(club)
  if not find(awards(state), {id = asked.id, status = 1}) then refuse("还不能激活") end
  state.activated[asked.id] = true
  return {awardList = awards(state)}
end

answer[1619] = function(_, club)
  return {minValue = 100, rate = 20, curvature = 5, baoDi = 1, minAttValue = 150, propNum = count(DRINK),
          count = camp(club).left, frontMin = -30, frontMax = -10, backMin = 10, backMax = 40,
          countList = list(range(4, 8), function(players) return {count = players, addValue = 60 + 10 * players} end)}
end

answer[1620] = function(asked)
  for _, id in ipairs(numbers(asked.playerId)) do
    local card = ownCard(id)
    local drinks = math.ceil((100 - card.stamina) / PER_DRINK)
    if drinks > count(DRINK) then refuse("体能饮料不足", NO_DRINKS) end
    spend{[DRINK] = drinks}
    card.stamina = 100
  end
  return {propNum = count(DRINK)}
end

-- Each attribute gains the middle of its range.
answer[1621] = function(asked, club)
  local state = camp(club)
  local item = row("common_pre_competition_train", {id = asked.id}) or refuse("没有这个项目")
  if state.left < 1 then refuse("今天的特训次数已用完") end
  spend{[COIN] = item.redue_coin}
  for _, id in ipairs(numbers(asked.playerId)) do
    local card = ownCard(id)
    card.stamina = math.max(0, card.stamina - item.redue_tili)
  end
  did("preTrain", 1)
  state.left, state.done[item.id] = state.left - 1, (state.done[item.id] or 0) + 1
  local granted = {}
  for type, low, high in tostring(asked.addValue):gmatch("(%d+)-(%d+)-(%d+),") do
    local before = state.gains[tonumber(type)] or 0
    local gain = math.min(CEILING - before, math.ceil((low + high) / 2))
    state.gains[tonumber(type)] = before + gain
    granted[#granted + 1] = {type = tonumber(type), addValue = gain}
  end
  return {coin = tostring(club.coin), attList = granted}
end
