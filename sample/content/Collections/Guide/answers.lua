-- The handbook shows as collected what the club has now and, for the veteran, also what he no longer needs.
local PLAYERS, REMOULDED = 1, 3

local REMOULD, SENIOR, REFORM, BREACH, LAST_STEP = 1, 2, 3, 4, 6

function start.developed()  -- by player id: the development of players who have left the club
  local states = {}
  for place, player in ipairs(sql("select player_id from common_player_data where star >= 6 order by player_id")) do
    if place % 5 > 0 then states[player.player_id] = place % 5 end
  end
  return by{newcomer = {}, manager = {}, veteran = states}
end

local function developmentOf(card, club)
  if (card.counterStage or 0) > 0 then return BREACH end
  if club.reforms[card.id] then return REFORM end
  if numbers(card.reformSenior or "0")[1] == LAST_STEP then return SENIOR end
  return card.reformLevel == LAST_STEP and REMOULD or nil
end

local function developments(club)
  local states = copy(club.developed)
  for _, card in sorted(club.cards) do states[card.playerId] = developmentOf(card, club) or states[card.playerId] end
  return list(states, function(state, id) return {atlasId = id, type = state} end)
end

answer[1050] = function(asked, club)
  if asked.type == REMOULDED then return {type = asked.type, reformList = developments(club)} end
  if asked.type ~= PLAYERS then
    local pieces = list(club.equipment, function(piece) return piece.equipmentId end)
    for _, outgrown in ipairs(sql("select id from common_equipment_info where star <= " .. by{newcomer = 0, manager = 0, veteran = 2})) do
      pieces[#pieces + 1] = outgrown.id
    end
    return {type = asked.type, list = pieces}
  end
  local players = list(club.cards, function(card) return card.playerId end)
  local stars = list(club.honourPlayers, function(honour) return {player = honour.playerId, star = honour.star} end)
  for _, honour in ipairs(stars) do players[#players + 1] = honour.player end
  return {type = asked.type, list = players, honorStar = stars}
end
