-- Lending players. Borrowed and lent players are stored with the clan's lineup. An offer has its player's number.
local lineup, palace = require "ClanLineup", require "Palace"
local OFFERS, PAGE, MAY_BORROW, MAY_LEND = 22, 9, 3, 4
local LENT, IN_PALACE = 8, 16

local function lease(id, card, owner, borrower)
  return {id = tostring(id), uid = owner, indexId = card.playerId, playerId = card.playerId, level = card.level,
          star = card.star, gradation = card.gradation, skinId = card.skinId or 0,
          comment = 100 + 6 * card.star + 2 * card.level,
          status = flag(borrower), rentUid = borrower and borrower.uid or "", rentName = borrower and borrower.teamName or ""}
end

local function offers(club)
  local borrowed = lineup.own(club).borrowed
  return list(range(1, OFFERS), function(n)
    local owner = rival(n % 12 + 1)
    local card = lineup.lentCard(10030000 + owner.club * 100 + 11 - n % 11)
    return lease(250000 + n, card, owner.uid, find(borrowed, {playerId = card.playerId}) and club or n % 7 == 6 and rival(13))
  end)
end

local function borrowed(club)
  return list(lineup.own(club).borrowed, function(card, id) return lease(id, card, card.uid, club) end)
end

answer[1721] = function(asked, club)
  return {currNum = #borrowed(club), limitNum = MAY_BORROW, maxPage = math.ceil(OFFERS / PAGE), rentInList = borrowed(club),
          rentList = list(offers(club), function(offer, n) return math.ceil(n / PAGE) == asked.page and offer or nil end),
          playerReformAdd = {}}
end

answer[1723] = function(asked, club)
  local own = lineup.own(club)
  if asked.status == 1 then
    local offer = find(offers(club), {indexId = asked.indexId, status = 0}) or refuse("这名球员已被租走")
    if #borrowed(club) >= MAY_BORROW then refuse("名额已满") end
    lineup.borrow(own, offer.playerId, offer.uid)
    return
  end
  local card = find(own.borrowed, {playerId = asked.indexId}) or refuse("没有这名球员")
  local place = own.places[card.id]
  own.borrowed[card.id], own.places[card.id] = nil, nil
  if not place then return end
  for id in sorted(club.cards) do  -- one of the club's own players takes the position
    if not own.places[id] then
      own.places[id] = place
      return
    end
  end
end

-- At first, two players from outside the lineup are on offer.
local function lentOut(club)
  local own = lineup.own(club)
  if not own.hasLent then
    local spare = list(club.cards, function(_, id) return not own.places[id] and id or nil end)
    own.hasLent, own.lentOut = true, {spare[1], spare[2]}
  end
  own.lentOut = list(own.lentOut, function(id) return club.cards[id] and id end)
  return own.lentOut
end

-- The cards that the clan or the palace is using. The login, the clan's home and the list of offers have them in this
-- form.
local function committed(club)
  local types = {}
  for _, id in ipairs(club.clan.id and club.clanLineup.lentOut or {}) do types[id] = LENT end
  for id in pairs(palace.bound(club)) do types[id] = (types[id] or 0) + IN_PALACE end
  return list(types, function(type, id)
    return (club.cards[id] or club.honourPlayers[id]) and {id = tostring(id), type = type} or nil
  end)
end

function login.clanLease(data, club) data.corpsList = committed(club) end
extend(1708, function(data, _, club) data.idList = committed(club) end)

answer[1720] = function(_, club)
  local lent = lentOut(club)
  return {currNum = #lent, limitNum = MAY_LEND, playerReformAdd = {}, idList = committed(club),
          rentOutList = list(lent, function(id, place) return lease(id, ownCard(id), club.uid, place == 1 and rival(1)) end)}
end

answer[1722] = function(asked, club)
  local id = ownCard(asked.id).id
  local lent = list(lentOut(club), function(other) return other ~= id and other or nil end)
  if asked.status == 1 then table.insert(lent, #lent < MAY_LEND and id or refuse("名额已满")) end
  lineup.own(club).lentOut = lent
end

answer[1724] = function(_, club) lineup.own(club) end
