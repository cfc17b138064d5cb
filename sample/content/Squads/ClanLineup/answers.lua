-- The lineup with which the player plays for the clan. It begins as the club's lineup. Clubs other than a newcomer's
-- begin with two borrowed players, too. require "ClanLineup" has own(club), which returns {formatId, kit, tactic,
-- places = {[card id] = {position, number}}, borrowed = {[card id] = card}, lentOut = {card id ...}}.
local LAST_POSITION, BORROWED = 23, 1
local LOANS = {{playerId = 10030610, lender = 1, position = 11}, {playerId = 10030707, lender = 2}}
local lineup = {}

function start.clanLineup() return {} end

-- Returns a card with the development that a team-mate has given it before lending it.
function lineup.lentCard(playerId)
  local star = 6 - playerId % 5 % 3
  local level = 10 * star - playerId * 7 % 11
  return {playerId = playerId, level = level, star = star, gradation = star + 2}
end

function lineup.borrow(own, playerId, lenderUid)
  local card = newCard(playerId, merge(lineup.lentCard(playerId), {uid = lenderUid, rentOutUid = lenderUid, rentStatus = BORROWED}))
  own.borrowed[card.id] = card
  return card
end

function lineup.own(club)
  require("Clan").own(club)
  local own = club.clanLineup
  if own.places then return own end
  merge(own, {formatId = club.formatId, kit = club.kits.worn, tactic = copy(club.tactic), places = {}, borrowed = {},
              lentOut = {}})
  for id, card in pairs(club.cards) do
    if card.position > 0 then own.places[id] = {position = card.position, number = card.number} end
  end
  for _, loan in ipairs(by{newcomer = {}, manager = LOANS}) do
    local card = lineup.borrow(own, loan.playerId, rival(loan.lender).uid)
    if loan.position then
      local place, id = find(own.places, {position = loan.position})
      if place then own.places[id], own.places[card.id] = nil, place end
    end
  end
  return own
end

local function known(own, id) return (own.borrowed[tonumber(id)] or ownCard(id)).id end

local function wornKit(club)
  local kits = {}
  login.kit(kits, club)
  kits.jerseysvo.vo = find(ask(1607, {}).jerseysList, {debrisId = club.clanLineup.kit}) or kits.jerseysvo.vo
  return kits.jerseysvo
end

answer[1735] = function(_, club)
  local own, players, owners, unfit = lineup.own(club), {}, {}, false
  for id, card in sorted(merge({}, club.cards, own.borrowed)) do
    if own.places[id] or own.borrowed[id] then
      players[#players + 1] = cardForm(merge(copy(card), own.places[id] or {position = 0, number = -1}))
      unfit = unfit or own.places[id] and (card.rentStatus or 0) > BORROWED
    end
  end
  login.remould(owners, club)
  login.honourPlayers(owners, club)
  return withClanPowers{lineupStatus = flag(unfit), formatId = own.formatId, clubAdd = 0, clubAddId = 0, jerseysvo = wornKit(club),
          playerFetterList = list(club.bonds, function(bond, playerId)
            return {playerId = playerId, level = bond.level, exp = bond.exp, rentOutUid = club.uid}
          end),
          playerReformAdd = owners.playerReformAdd, userSkinReformList = owners.userSkinReformList, academyBaseData = {},
          honorBaseData = owners.honorPlayerList, playerBattleInstance = players,
          corpsList = list(own.lentOut, function(id) return {id = tostring(id)} end)}
end

answer[1736] = function(asked, club)
  local own, places = lineup.own(club), {}
  local function put(id, position)
    id = known(own, id)
    places[id] = {position = position, number = (own.places[id] or {}).number or position}
  end
  for position = 1, 11 do
    if asked["position" .. position] then put(asked["position" .. position], position) end
  end
  for position, id in tostring(asked.alternate or ""):gmatch("(%d+)%-(%d+)") do put(id, tonumber(position)) end
  own.formatId, own.places = asked.formatId, places
end

-- A free position on the bench is sent as its number. A player who comes in from outside gets the shirt of the
-- position.
answer[1737] = function(asked, club)
  local own = lineup.own(club)
  local places, second = own.places, known(own, asked.playerId2)
  if asked.playerId1 <= LAST_POSITION then
    local shirt = asked.playerId1
    while find(places, {number = shirt}) do shirt = shirt + 1 end
    places[second] = {position = asked.playerId1, number = shirt}
    return {number = shirt}
  end
  local first = known(own, asked.playerId1)
  if places[first] and places[second] then
    places[first].position, places[second].position = places[second].position, places[first].position
  else
    places[first], places[second] = places[second], places[first]
  end
end

answer[1738] = function(asked, club)
  local own = lineup.own(club)
  own.places[known(own, asked.playerId)] = nil
end

answer[1739] = function(asked, club)
  local places = lineup.own(club).places
  for id, shirt in tostring(asked.number):gmatch("(%d+)%-(%d+)") do
    if places[tonumber(id)] then places[tonumber(id)].number = tonumber(shirt) end
  end
end

answer[1748] = function(asked, club)
  if (club.kits.levels[asked.debrisId] or -1) < 0 then refuse("没有这件球衣") end
  lineup.own(club).kit = asked.debrisId
  return {jerseysvo = wornKit(club)}
end

answer[1730] = function(_, club) return lineup.own(club).tactic end
answer[1731] = function(asked, club) return require("Lineup/tactics").change(lineup.own(club).tactic, asked) end

return lineup
