-- The handbook counts as collected what the club has now.
local PLAYERS, REMOULDED = 1, 3

answer[1050] = function(asked, club)
  if asked.type == REMOULDED then return {type = asked.type, reformList = {}} end
  if asked.type ~= PLAYERS then
    return {type = asked.type, list = list(club.equipment, function(piece) return piece.equipmentId end)}
  end
  local players = list(club.cards, function(card) return card.playerId end)
  local stars = list(club.honourPlayers, function(honour) return {player = honour.playerId, star = honour.star} end)
  for _, honour in ipairs(stars) do players[#players + 1] = honour.player end
  return {type = asked.type, list = players, honorStar = stars}
end
