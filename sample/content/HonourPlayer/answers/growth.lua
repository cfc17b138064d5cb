-- club.honourPlayers, by id, with the names of their answer; and how they grow.
local module = {}
local GOODS = 4  -- the type of entry in a star's condition that asks for no cards

function start.honourPlayers()
  return by{newcomer = {}, manager = {[9100000001] = {
    id = 9100000001, bindPlayer = 0, honorInstanceId = 0, playerId = 10021280, star = 2, gradation = 1, level = 12,
    skill1 = 8018, skillBreach = 1, shemen = 92, chuanqiu = 70, guoren = 84, jiewei = 20, qiangduan = 24, dingren = 20,
    pujiu = 5, vs = 5, playerType = 3, skinAttr = "0-0#0-0"}}}
end

function module.own(id) return theClub().honourPlayers[tonumber(id)] or refuse("没有这名荣誉球员") end

function module.form(honour)
  return merge(copy(honour), {uid = theClub().uid, id = tostring(honour.id), bindPlayer = tostring(honour.bindPlayer),
                              honorInstanceId = tostring(honour.honorInstanceId)})
end

function login.honourPlayers(data, club) data.honorPlayerList = list(club.honourPlayers, module.form) end
answer[2202] = function(_, club) return {honorPlayerList = list(club.honourPlayers, module.form)} end

local function purse(club) return {diamond = club.diamond, coin = tostring(club.coin), propList = {}} end

answer[2218] = function(asked, club)
  local honour = module.own(asked.honorId)
  local step = row("common_honor_player_level", {level = honour.level + 1}) or refuse("已经是最高等级")
  spend(step.level_prop .. "#" .. step.breach_prop)
  honour.level = step.level
  return purse(club)
end

local function useUp(club, materials)
  for _, id in ipairs(numbers(materials)) do club.honourPlayers[module.own(id).id] = nil end
  return merge(purse(club), {returnProp = {}})
end

local function raiseStar(honour)
  local step = row("common_honor_player_star", {star = honour.star})
  if not step or step.next_star == 0 then refuse("已经是最高星级") end
  for entry in step.condition:gmatch("[^#]+") do
    local kind, item, num = unpack(numbers(entry))
    if num and kind == GOODS then spend{[item] = num} end
  end
  honour.star = step.next_star
end

answer[2219] = function(asked, club)
  raiseStar(module.own(asked.honorId))
  return useUp(club, asked.condition)
end

answer[2238] = function(asked, club)
  for _, id in ipairs(numbers(asked.honorId)) do
    while module.own(id).star < asked.star do raiseStar(module.own(id)) end
  end
  return useUp(club, asked.condition)
end

-- An advance never fails here, so no chance is ever added.
answer[2232] = function(asked)
  module.own(asked.honorId)
  return {prob = 0, propList = counts(asked.propId)}
end

answer[2233] = function(asked, club)
  local honour = module.own(asked.honorId)
  local step = row("common_honor_player_gradation", {gradation = honour.gradation}) or refuse("已经是最高阶")
  local cost = goods(step.level_prop .. "#" .. step.breach_prop)
  spend(cost)
  honour.gradation = step.next_gradation
  return merge(purse(club), {addProb = 0, gradation = honour.gradation, propList = list(cost, function(item)
    return {type = ITEM, id = item.id, num = count(item.id)}
  end)})
end

return module
