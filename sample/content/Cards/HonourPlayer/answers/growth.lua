-- The growth of honour players. club.honourPlayers has them by id, with the member names of the responses.
local palace = require "Palace"
local module = {}
local GOODS = 4  -- type of the entries in a star's condition that need goods and no cards
local FIRST_ID, SPARES, FAILURE_BONUS = 9100000001, 2, 50

-- Returns an honour player as he is when drawn.
function module.new(id, playerId)
  local player = row("common_player_data", {player_id = playerId})
  return {
    id = id, bindPlayer = 0, honorInstanceId = 0, playerId = playerId, star = 1, gradation = 1, level = 1,
    skill1 = player.skill1, skillBreach = 0, shemen = player.shemen, chuanqiu = player.chuanqiu, guoren = player.daiqiu,
    jiewei = player.jiewei, qiangduan = player.qiangduan, dingren = player.dingren, pujiu = player.pujiu, vs = player.vs,
    playerType = player.player_type, skinAttr = "0-0#0-0"}
end

-- The manager has one honour player. The veteran also has some trained ones, and spare cards of every honour player.
function start.honourPlayers(club)
  local owned, id = by{newcomer = {}, manager = {[FIRST_ID] = {
    id = FIRST_ID, bindPlayer = 0, honorInstanceId = 0, playerId = 10021280, star = 2, gradation = 1, level = 12,
    skill1 = 8018, skillBreach = 1, shemen = 92, chuanqiu = 70, guoren = 84, jiewei = 20, qiangduan = 24, dingren = 20,
    pujiu = 5, vs = 5, playerType = 3, skinAttr = "0-0#0-0"}}}, FIRST_ID
  if club.account ~= "veteran" then return owned end
  local function add(playerId, members)
    id = id + 1
    owned[id] = merge(module.new(id, playerId), members)
  end
  add(10160110, {star = 4, level = 39, gradation = 1003, follow = 1})
  add(10161315, {star = 3, level = 25, gradation = 1001})
  for _, player in ipairs(sql("select player_id from common_player_data where honor_status = 1 order by player_id")) do
    for _ = 1, SPARES do add(player.player_id, {}) end
  end
  return owned
end

function module.own(id) return theClub().honourPlayers[tonumber(id)] or refuse("没有这名荣誉球员") end

function module.form(honour)
  return merge(copy(honour), {uid = theClub().uid, id = tostring(honour.id), bindPlayer = tostring(honour.bindPlayer),
                              honorInstanceId = tostring(honour.honorInstanceId)})
end

-- Returns the honour players for a response. hallStatus marks those that are lent or in a slot of the palace.
local function listed(club)
  local bound = palace.bound(club)
  return list(club.honourPlayers, function(honour)
    return merge(module.form(honour), {hallStatus = flag(bound[honour.id] ~= nil)})
  end)
end

function login.honourPlayers(data, club) data.honorPlayerList = listed(club) end
answer[2202] = function(_, club) return {honorPlayerList = listed(club)} end

-- Ends each step of growth. Also raises the cards with which bound honour players play in the squad.
local function grown(club, paid)
  for _, honour in pairs(club.honourPlayers) do
    local card = club.cards[honour.honorInstanceId]
    if card then merge(card, {level = honour.level, star = honour.star, gradation = honour.gradation}) end
  end
  return {diamond = club.diamond, coin = tostring(club.coin), propList = list(paid or {}, function(item)
    return {type = ITEM, id = item.id, num = count(item.id)}
  end)}
end

answer[2218] = function(asked, club)
  local honour = module.own(asked.honorId)
  local step = row("common_honor_player_level", {level = honour.level + 1}) or refuse("已经是最高等级")
  spend(step.level_prop .. "#" .. step.breach_prop)
  honour.level = step.level
  return grown(club)
end

local function useUp(club, materials)
  for _, id in ipairs(numbers(materials)) do club.honourPlayers[module.own(id).id] = nil end
  return merge(grown(club), {returnProp = {}})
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

-- By honour player: per mille that his failures have added to the next chance.
function start.honourChances() return {} end

answer[2232] = function(asked, club)
  return {prob = club.honourChances[module.own(asked.honorId).id] or 0, propList = counts(asked.propId)}
end

answer[2233] = function(asked, club)
  local honour, chances = module.own(asked.honorId), club.honourChances
  local step = row("common_honor_player_gradation", {gradation = honour.gradation}) or refuse("已经是最高阶")
  local breaks, more = step.breach_prop ~= "", chances[honour.id] or 0
  local cost = goods(breaks and step.breach_prop or step.level_prop)
  spend(cost)
  local succeeds = breaks or math.random(1000) <= step.prob + more
  honour.gradation = succeeds and step.next_gradation or step.fail_gradation
  chances[honour.id] = not succeeds and more + FAILURE_BONUS or nil
  return merge(grown(club, cost), {addProb = chances[honour.id] or 0, gradation = honour.gradation})
end

return module
