-- Fragments of players and of equipment. They are counted goods.
local PLAYERS = {type = 5, table = "common_debris_info", makes = CARD, column = "debris_id"}
local PIECES = {type = 10, table = "common_equip_debris_info", makes = EQUIPMENT, column = "equip_id"}
local EVOLVE_ITEM = 717

local HELD = {
  [PLAYERS] = {[10030210] = 85, [10030203] = 50, [10030704] = 12, [10030209] = 41, [10031303] = 7, [10030306] = 18,
               [10030411] = 3, [10030901] = 22, [10031207] = 36, [10030607] = 9},
  [PIECES] = {[3115] = 64, [3116] = 25, [3214] = 40, [3226] = 8, [3315] = 31, [3413] = 12, [3425] = 44, [3516] = 17,
              [3614] = 5, [3625] = 29},
}

function start.fragments()
  for family, held in pairs(by{newcomer = {}, manager = HELD}) do
    for id, num in pairs(held) do gain{type = family.type, id = id, num = num} end
  end
  return {souls = 0, explained = by{newcomer = {}, manager = {[PLAYERS.type] = 1, [PIECES.type] = 1}}}
end

local function stacks(family)
  return list(theClub().stock[family.type] or {}, function(num, id) return {debrisId = id, num = num} end)
end

local function kindOf(family, id) return row(family.table, {id = id}) or refuse("没有这种碎片") end

local function combine(family, id)
  local kind = kindOf(family, id)
  spend{type = family.type, id = id, num = kind.need_num}
  return gain{type = family.makes, id = tonumber(kind[family.column])}[1].id
end

local function listOf(family)
  return function(_, club)
    local explained = club.fragments.explained[family.type] or 0
    club.fragments.explained[family.type] = 1
    return {guideStatus = explained, debrisList = stacks(family)}
  end
end
answer[1093] = listOf(PLAYERS)
answer[1180] = listOf(PIECES)

-- The home screen's red dots.
local function canCombine(family)
  for _, stack in ipairs(stacks(family)) do
    if stack.num >= kindOf(family, stack.debrisId).need_num then return true end
  end
  return false
end
extend(1627, function(data)
  data.playerDebrisStatus, data.equipDebrisStatus = flag(canCombine(PLAYERS)), flag(canCombine(PIECES))
end)

answer[1094] = function(asked)
  combine(PLAYERS, asked.debrisId)
  return {debrisList = stacks(PLAYERS)}
end

answer[1181] = function(asked)
  local made = combine(PIECES, asked.debrisId)
  return {equipId = made, debrisList = stacks(PIECES)}
end

for number, family in ipairs{PLAYERS, PIECES} do
  when(1778, {type = number}, function()
    for _, stack in ipairs(stacks(family)) do
      for _ = 1, math.floor(stack.num / kindOf(family, stack.debrisId).need_num) do combine(family, stack.debrisId) end
    end
    return {debrisList = stacks(family)}
  end)
end

answer[1217] = function(asked, club)
  local souls = asked.num * kindOf(PLAYERS, asked.debrisId).star
  spend{type = PLAYERS.type, id = asked.debrisId, num = asked.num}
  club.fragments.souls = club.fragments.souls + souls
  return {propNum = club.fragments.souls, num = souls, debrisList = stacks(PLAYERS)}
end

answer[1645] = function(asked)
  spend{type = PIECES.type, id = asked.debrisId, num = asked.num}
  gain{[EVOLVE_ITEM] = 3 * asked.num}
  return {debrisList = stacks(PIECES)}
end
