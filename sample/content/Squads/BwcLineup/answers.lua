-- The squad of the best world cup: the club's own cards and pieces at other positions, and players whom a country
-- lends. require "BwcLineup" has own(club), eleven(club), and choose(club, countryId, playerIds), which ends the loans
-- of the previous country.
local LENT, STADIUM_LEVEL, EXTRA = 1, 4, 100
local STAR = {level = 80, star = 8, gradation = 9, riseAtk = 50, riseDef = 50, riseGk = 50, skillBreach = 40, form = 6,
              rentStatus = LENT}
local STAR_BOND = {level = 70, exp = 999999999}
local WORN = {"playerId", "secondPlayerId", "secondEquipId", "secondEquipSpace"}
local squad = {}

function start.bwcLineup() return {} end

local function worn(piece)
  local state = {}
  for _, name in ipairs(WORN) do state[name] = piece[name] end
  return state
end

function squad.own(club)
  local own = club.bwcLineup
  if own.places then return own end
  merge(own, {countryId = 0, formatId = club.formatId, kit = club.kits.worn, tactic = copy(club.tactic), lent = {},
              places = {}, pieces = {}, spirits = {}})
  for id, card in pairs(club.cards) do own.places[id] = {position = card.position, number = card.number} end
  for id, piece in pairs(club.equipment) do own.pieces[id] = worn(piece) end
  for _, spirit in ipairs(club.spirits.owned) do own.spirits[spirit.id] = spirit.playerId end
  return own
end

function squad.choose(club, countryId, playerIds)
  local own = squad.own(club)
  for id in pairs(own.lent) do own.places[id] = nil end
  own.countryId, own.lent = countryId, {}
  for _, playerId in ipairs(playerIds) do
    local card = newCard(playerId, copy(STAR))
    own.lent[card.id] = card
  end
end

-- Swaps the states of club and squad: what a card or a piece has in one, it then has in the other.
local function exchange(club, own, comes)
  club.formatId, own.formatId = own.formatId, club.formatId
  club.tactic, own.tactic = own.tactic, club.tactic
  club.kits.worn, own.kit = own.kit, club.kits.worn
  for id, card in pairs(own.lent) do club.cards[id] = comes and card or nil end
  for id, card in pairs(merge({}, club.cards, own.lent)) do
    local there = own.places[id] or {position = 0, number = -1}
    own.places[id] = {position = card.position, number = card.number}
    card.position, card.number = there.position, there.number
  end
  for id, piece in pairs(club.equipment) do
    local there = own.pieces[id] or {playerId = 0}
    own.pieces[id] = worn(piece)
    for _, name in ipairs(WORN) do piece[name] = there[name] end
  end
  for _, spirit in ipairs(club.spirits.owned) do
    spirit.playerId, own.spirits[spirit.id] = own.spirits[spirit.id] or 0, spirit.playerId
  end
end

-- Returns a handler in which the squad takes the place of the club.
local function inSquad(give)
  return function(asked, club)
    local own = squad.own(club)
    exchange(club, own, true)
    local data = give(asked, club, own)
    exchange(club, own, false)
    return data
  end
end

function squad.eleven(club)
  return inSquad(function() return merge(eleven(club), {power = powers().power}) end)(nil, club)
end

local function kitForm(club)
  local data = {}
  login.kit(data, club)
  return data.jerseysvo
end

-- The squad's entries lack some members of the club's entries.
local function without(name, entries, more)
  return list(entries, function(entry)
    entry = merge(copy(entry), more or {})
    entry[name] = nil
    return entry
  end)
end

answer[2080] = inSquad(function(_, club, own)
  local data = withPowers(require("Login").view(club))
  local kit = kitForm(club)
  local bonds = list(club.bonds, function(bond, playerId) return merge({playerId = playerId, uid = club.uid}, bond) end)
  for _, card in sorted(own.lent) do
    table.insert(bonds, merge({playerId = card.playerId, uid = club.uid}, STAR_BOND))
  end
  return {
    lineupStatus = 0, formatId = club.formatId, clubAdd = 0, clubAddId = 0, clubId = club.club, countryId = own.countryId,
    filedLevel = STADIUM_LEVEL, playerFetterList = bonds, eqList = without("lock", data.eqList),
    equipReformAtt = data.equipReformAtt, playerReformAdd = data.playerReformAdd,
    userSkinReformList = data.userSkinReformList,
    jerseysvo = {addList = kit.addList, vo = kit.vo}, heatList = data.heatList,
    academyBaseData = list(data.academyBaseData, function(player) return merge({extraAdd = EXTRA}, player) end),
    honorBaseData = without("honorInstanceId", data.honorPlayerList, {extraAdd = EXTRA}),
    playerBattleInstance = without("lock", list(data.player.playerBattleInstance, function(card)
      return (card.t > 0 or card.rentStatus == LENT) and card
    end)),
  }
end)

-- A player who comes to a free position on the bench from outside takes off all that he wears, and gets a shirt.
answer[2082] = inSquad(function(asked, club)
  local card = club.cards[asked.playerId2]
  local comesIn = card and card.position == 0 and not club.cards[asked.playerId1]
  if comesIn then
    ask(1611, {playerId = card.id})
    for _, spirit in ipairs(club.spirits.owned) do
      if spirit.playerId == card.id then spirit.playerId = 0 end
    end
  end
  ask(1106, asked)
  if not comesIn then return {} end
  local shirt = card.position
  while find(club.cards, {number = shirt}) do shirt = shirt + 1 end
  card.number = shirt
  return {number = shirt}
end)

answer[2083] = inSquad(function(asked)
  ask(1611, asked)
  ownCard(asked.playerId).number = -1
end)

answer[2079] = inSquad(function(asked, club)
  ask(1609, asked)
  return {jerseysvo = kitForm(club)}
end)

-- The piece that the player wore becomes free, even if the new piece belonged to another player.
answer[2085] = inSquad(function(asked, club)
  local piece = ownEquipment(asked.eqId)
  local worn = find(club.equipment, {playerId = ownCard(asked.playerId).id, type = piece.type})
  if worn and worn ~= piece then ask(1624, {eqId = worn.id}) end
  ask(1005, asked)
end)

-- These requests are the club's own, used for this squad.
for command, clubs in pairs{[2077] = 1491, [2078] = 1492, [2214] = 2212, [2275] = 2273} do
  answer[command] = inSquad(function(asked) return ask(clubs, asked) end)
end
for command, clubs in pairs{[2081] = 1012, [2084] = 1581, [2086] = 1624, [2276] = 2274} do
  answer[command] = inSquad(function(asked) ask(clubs, asked) end)
end
for _, command in ipairs{2265, 2267} do
  when(command, {layerType = 1}, inSquad(function(asked) return ask(command, merge(copy(asked), {layerType = 0})) end))
end

return squad
