-- Wearing equipment, souls, locks and the sale.
local module = {}

answer[1030] = function(_, club)
  local data = require("Login").view(club)
  return {eqList = data.eqList, equipReformAtt = data.equipReformAtt}
end

local function playerForm(card) return {id = tostring(card.id), zhanli = powerOf(card), position = card.position} end

function module.wearer(piece)
  local card = theClub().cards[piece.playerId]
  return card and playerForm(card) or object()
end

local function release(soul) soul.secondEquipId, soul.secondPlayerId, soul.secondEquipSpace = nil, nil, nil end

local function soulsOf(host)
  return list(theClub().equipment, function(piece) return piece.secondEquipId == host.id and piece end)
end

-- The soul of a piece follows its host, and is removed if nobody wears the host.
local function setWearer(piece, playerId)
  piece.playerId = playerId
  for _, soul in ipairs(soulsOf(piece)) do
    if playerId > 0 then soul.secondPlayerId = playerId else release(soul) end
  end
end
module.setWearer = setWearer

-- Removes a piece that is sold or decomposed.
function module.consume(id)
  local piece = ownEquipment(id)
  if piece.lock == 1 or piece.playerId > 0 or piece.secondEquipId then refuse("这件装备正在使用或已锁定") end
  for _, soul in ipairs(soulsOf(piece)) do release(soul) end
  return removeEquipment(id)
end

answer[1005] = function(asked, club)
  local card, piece = ownCard(asked.playerId), ownEquipment(asked.eqId)
  local before, worn = club.cards[piece.playerId], find(club.equipment, {playerId = card.id, type = piece.type})
  if worn then setWearer(worn, piece.playerId) end
  setWearer(piece, card.id)
  return {playerList = list({card, before ~= card and before or nil}, playerForm)}
end

answer[1624] = function(asked) setWearer(ownEquipment(asked.eqId), 0) end

answer[2273] = function(asked, club)
  local host, soul = ownEquipment(asked.equipId), ownEquipment(asked.repeadEquipId)
  if soul == host or soul.playerId > 0 then refuse("这件装备正在使用") end
  local before = find(club.equipment, {secondEquipId = host.id, secondEquipSpace = asked.space})
  if before then release(before) end
  merge(soul, {secondEquipId = host.id, secondPlayerId = host.playerId, secondEquipSpace = asked.space})
  return {playerList = list({club.cards[host.playerId]}, playerForm)}
end

-- The request has the id of the soul or of its host.
answer[2274] = function(asked)
  local piece = ownEquipment(asked.equipId)
  for _, soul in ipairs(piece.secondEquipId and {piece} or soulsOf(piece)) do release(soul) end
end

-- The id of a piece that a club gets with levels that it has not paid for. The piece stays locked, because locked pieces
-- cannot be sold, decomposed or transferred: with level 60, its sale would bring five million euros.
module.KEEPSAKE = 9290000001

answer[2149] = function(asked)
  local piece = ownEquipment(asked.equipId)
  if piece.id == module.KEEPSAKE then refuse("这是球队的荣誉装备，不能解锁") end
  piece.lock = flag(piece.lock ~= 1)
  return {status = piece.lock}
end

function module.price(piece) return piece.star * 7 + 25 * piece.level ^ 3 * (1 - (8 - piece.star) * 0.03) end

answer[1052] = function(asked, club)
  for _, id in ipairs(numbers(asked.equipId)) do gain{[COIN] = math.floor(module.price(module.consume(id)))} end
  return {coin = tostring(club.coin)}
end

answer[1651] = {}

return module
