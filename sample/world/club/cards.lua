-- Cards and equipment are in club.cards and club.equipment, by id. Ids are numbers there, and texts in responses.
--
-- Members of a card: id, playerId, exp, level, position (0: none, 1 to 11, the bench above), star, gradation, form,
-- stamina, wound, day. All others have the same name in the response: number, lock, tq, riseAtk, honorId ...
-- A piece of equipment has the same names as in the response: id, equipmentId, level, playerId (id of the card that
-- wears it, or 0), type, star, lock ...

local SHORT = {id = "i", playerId = "p", exp = "e", level = "l", position = "t", star = "s", gradation = "g",
               form = "ps", stamina = "pw", wound = "w", day = "d"}
local CARD_TEXTS = {"i", "academyId", "honorId", "injuryTime"}
local PIECE_TEXTS = {"id", "playerId", "secondPlayerId", "secondEquipId"}

local function withTexts(form, names)
  for _, name in ipairs(names) do form[name] = form[name] and tostring(form[name]) end
  return form
end

function cardForm(card)
  local form = {uid = theClub().uid}
  for name, value in pairs(card) do form[SHORT[name] or name] = value end
  return withTexts(form, CARD_TEXTS)
end

function equipmentForm(piece) return withTexts(copy(piece), PIECE_TEXTS) end

-- Return the club's card or piece of equipment, or refuse the request.
function ownCard(id) return theClub().cards[tonumber(id)] or refuse("没有这名球员") end
function ownEquipment(id) return theClub().equipment[tonumber(id)] or refuse("没有这件装备") end

-- Returns a card's row of the player table. Youth players are not in it, so they get the row of another player with the
-- same stars.
function playerRow(card)
  return row("common_player_data", card.academyId and tonumber(card.academyId) ~= 0 and {star = card.star, sex = 0} or {player_id = card.playerId})
end

-- The club keeps the equipment that the player wore.
function removeCard(id)
  local club, card = theClub(), ownCard(id)
  club.cards[card.id] = nil
  for _, piece in pairs(club.equipment) do
    if piece.playerId == card.id then piece.playerId = 0 end
  end
  for _, spirit in ipairs(club.spirits.owned) do
    if spirit.playerId == card.id then spirit.playerId = 0 end
  end
  return card
end

function removeEquipment(id)
  local piece = ownEquipment(id)
  theClub().equipment[piece.id] = nil
  return piece
end

local NO_SHIRT = -1

-- Returns a card that is not in the club yet. "members" replace the usual values of a new card.
function newCard(playerId, members)
  members = members or {}
  local star = members.star or (row("common_player_data", {player_id = playerId}) or error("no player " .. playerId)).star
  local level = members.level or 1
  return merge({id = members.id or newId(), playerId = playerId, level = level, star = star, gradation = 0, position = 0,
                exp = level > 1 and row("common_player_level", {level = level}).need_experience + 30 or 0,
                form = 3, stamina = 100, number = NO_SHIRT}, members)
end

function newEquipment(equipmentId, members)
  members = members or {}
  local kind = row("common_equipment_info", {id = equipmentId}) or error("no equipment " .. equipmentId)
  return merge({id = members.id or newId(), equipmentId = equipmentId, level = 1, playerId = 0, type = kind.category,
                star = kind.star, authType = 0, authCount = 0, authValue = 0, lock = 0}, members)
end

function addCard(playerId, members)
  local card = newCard(playerId, members)
  theClub().cards[card.id] = card
  return card
end

function addEquipment(equipmentId, members)
  local piece = newEquipment(equipmentId, members)
  theClub().equipment[piece.id] = piece
  return piece
end

gains[CARD] = function(playerId) return addCard(playerId) end
gains[EQUIPMENT] = function(equipmentId) return addEquipment(equipmentId) end

function start.cards() return require("club/squad").cards() end
function start.equipment() return require("club/squad").equipment() end
