-- club.equipRemoulds[piece] has the piece's slots, its slots before the last roll, and the kind of that roll.
local module = {}
local SLOTS, LOCK_PRICES, MATERIAL_PRICES = 5, 1, 2
local BEST_GRADE, PER_MILLE = 3, 1000
local ATTRIBUTES = {5, 6, 7, 8, 9, 10, 14, 15}

local function slot(addLevel, addType, lockStatus)
  return {lockStatus = lockStatus or 0, addLevel = addLevel, addType = addType, addValue = 6 * addLevel, addType2 = 0, addValue2 = 0}
end

function start.equipRemoulds() return by{newcomer = {}, manager = {[9200000055] = {slots = {slot(2, 5), slot(3, 6, 1)}}}} end

local function stateOf(piece) return theClub().equipRemoulds[piece.id] or {slots = {}} end

function module.slots(piece)
  return list(stateOf(piece).slots, function(line, type) return merge({id = tostring(piece.id), type = type}, line) end)
end

function module.points(piece)
  local sum = 0
  for _, line in pairs(stateOf(piece).slots) do sum = sum + 2 ^ (line.addLevel - 1) end
  return sum
end

local function slotsOpen(piece) return piece.star < 4 and 0 or math.min(SLOTS, piece.star - 2) end

-- Removes the slots that are closed because the piece has lost stars.
function module.fit(piece)
  local slots = stateOf(piece).slots
  for type = slotsOpen(piece) + 1, #slots do slots[type] = nil end
end

-- Moves the slots to another piece. Lines that raised the main attribute of the source then raise that of the target.
-- The target's locks stay.
function module.move(source, target)
  local function main(piece) return row("common_equipment_info", {id = piece.equipmentId}).add_type1 end
  local before, moved = stateOf(target).slots, stateOf(source).slots
  for type, line in ipairs(moved) do
    if line.addType == main(source) then line.addType = main(target) end
    line.lockStatus = before[type] and before[type].lockStatus or 0
  end
  local all = theClub().equipRemoulds
  all[source.id], all[target.id] = nil, {slots = moved}
  module.fit(target)
end

function login.equipRemoulds(data, club)
  data.equipReformAtt = {}
  for id in sorted(club.equipRemoulds) do
    for _, line in ipairs(club.equipment[id] and module.slots(club.equipment[id]) or {}) do
      table.insert(data.equipReformAtt, line)
    end
  end
end

answer[2104] = function(asked) return {type = stateOf(ownEquipment(asked.eqId)).kind or 0} end

answer[1347] = function(asked)
  local line = stateOf(ownEquipment(asked.eqId)).slots[asked.type] or refuse("这条属性还没有洗练")
  line.lockStatus = asked.lockStatus
end

-- A roll fills one more of the open slots, and rolls all unlocked ones again.
answer[2103] = function(asked, club)
  local piece, locked = ownEquipment(asked.eqId), numbers(asked.lockType)
  local materials = row("common_equipment_reform_prop", {type = MATERIAL_PRICES, min_type = asked.type}) or refuse("没有这种洗练")
  local locks = row("common_equipment_reform_prop", {type = LOCK_PRICES, min_type = #locked}) or refuse("不能锁定全部属性")
  local cost = goods(materials.prop_redue .. "#" .. locks.prop_redue)
  spend(cost)
  spend{[COIN] = locks.coin}
  local before, slots = stateOf(piece).slots, {}
  for type = 1, math.min(#before + 1, slotsOpen(piece)) do
    local grade = math.max(1, math.min(BEST_GRADE, math.random(3) + asked.type - 2))
    slots[type] = slot(grade, ATTRIBUTES[math.random(#ATTRIBUTES)])
    if grade == BEST_GRADE then merge(slots[type], {addType2 = PER_MILLE, addValue2 = 25}) end
  end
  for _, type in ipairs(locked) do
    if before[type] then slots[type] = merge(copy(before[type]), {lockStatus = 1}) end
  end
  club.equipRemoulds[piece.id] = {slots = slots, before = before, kind = asked.type}
  return {coin = tostring(club.coin), attList = module.slots(piece),
          propList = list(cost, function(item) return {propertyId = item.id, num = count(item.id)} end)}
end

answer[1348] = function(asked, club)
  local piece = ownEquipment(asked.eqId)
  local state = stateOf(piece)
  state.slots, state.before = state.before or refuse("没有可以还原的属性"), nil
  return {propNum = 0, coin = tostring(club.coin), attList = module.slots(piece)}
end

return module
