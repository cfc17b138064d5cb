-- The saved sets of equipment: id, name and the ids of the pieces.
local wearing = require "Equip/wearing"

function start.wardrobe()
  return by{newcomer = {}, manager = {
    {id = 1, name = "主力射手", pieces = {9200000055, 9200000056, 9200000057}},
    {id = 2, name = "替补套装", pieces = {9200000066, 9200000069, 9200000072, 9200000075, 9200000078, 9200000081}},
  }}
end

function login.wardrobe(data, club)
  data.wardrobeList = list(club.wardrobe, function(set)
    return {id = set.id, name = set.name,
            equipmentList = list(set.pieces, function(id) return {eqIdStr = tostring(id)} end)}
  end)
end

local function placeOf(asked)
  for place, set in ipairs(theClub().wardrobe) do
    if set.id == asked.wardrobeId then return place end
  end
  refuse("没有这个方案")
end

local function setOf(asked) return theClub().wardrobe[placeOf(asked)] end

answer[2210] = function(asked, club)
  local set = asked.wardrobeId ~= 0 and setOf(asked)
  if not set then
    local last = club.wardrobe[#club.wardrobe]
    set = {id = last and last.id + 1 or 1, name = tostring(asked.name)}
    table.insert(club.wardrobe, set)
  end
  set.pieces = {}
  for id in tostring(asked.eqStr):gmatch("%d%-(%d+)") do table.insert(set.pieces, ownEquipment(id).id) end
  return {wardrobeId = set.id}
end

answer[2211] = function(asked)
  setOf(asked).name = tostring(asked.name)
  return {wardrobeId = asked.wardrobeId}
end

answer[2212] = function(asked, club)
  local card, wanted = ownCard(asked.playerId), {}
  for _, id in ipairs(setOf(asked).pieces) do wanted[id] = true end
  for id, piece in pairs(club.equipment) do
    if wanted[id] or piece.playerId == card.id then wearing.setWearer(piece, wanted[id] and card.id or 0) end
  end
end

answer[2213] = function(asked, club) table.remove(club.wardrobe, placeOf(asked)) end
