-- The lineup and its bench.
local LAST_POSITION = 23

answer[1012] = function(asked, club)
  for _, card in pairs(club.cards) do card.position = 0 end
  for position = 1, 11 do
    if asked["position" .. position] then ownCard(asked["position" .. position]).position = position end
  end
  for position, id in tostring(asked.alternate or ""):gmatch("(%d+)%-(%d+)") do ownCard(id).position = tonumber(position) end
  club.formatId = asked.formatId
  require("Tutorial").done(club, "lineup")
end

answer[1107] = function(_, club)
  -- Level reached, by the type of a position's condition.
  local reached = {club.level, club.vip, (isNoble() or by{veteran = true}) and 3 or 0}
  return {valueStatus = 0, cardStatus = 0, alternateList = list(rows("common_player_alternate"), function(place)
    return {position = place.id, type = place.type, level = place.level, status = flag(reached[place.type] >= place.level)}
  end)}
end

-- A free position on the bench is sent as its number.
answer[1106] = function(asked, club)
  local function at(id) return club.cards[id] or id <= LAST_POSITION and {position = id} or ownCard(id) end
  local first, second = at(asked.playerId1), at(asked.playerId2)
  if first.id and second.id and math.min(first.position, second.position) == 0 then
    local heirs = {[first.id] = second.id, [second.id] = first.id}
    for _, piece in pairs(club.equipment) do piece.playerId = heirs[piece.playerId] or piece.playerId end
    for _, spirit in ipairs(club.spirits.owned) do spirit.playerId = heirs[spirit.playerId] or spirit.playerId end
    first.number, second.number = second.number, first.number
  end
  first.position, second.position = second.position, first.position
end

answer[1611] = function(asked, club)
  merge(ownCard(asked.playerId), {position = 0, number = -1})
  for _, piece in pairs(club.equipment) do
    if piece.playerId == asked.playerId then piece.playerId = 0 end
  end
end

answer[1581] = function(asked, club)
  for id, shirt in tostring(asked.number):gmatch("(%d+)%-(%d+)") do
    if club.cards[tonumber(id)] then ownCard(id).number = tonumber(shirt) end
  end
end

answer[1625] = function() return {valueStatus = 0, cardStatus = 0} end

answer[1300] = function(_, club)
  local DRINK = 742
  for _, card in pairs(club.cards) do
    if card.position >= 1 and card.position <= 11 and card.stamina < 100 then
      spend{[DRINK] = math.ceil((100 - card.stamina) / 5)}
      card.stamina = 100
    end
  end
end
