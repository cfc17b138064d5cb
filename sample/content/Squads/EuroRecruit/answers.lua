-- Players whom the country's team is looking for, and those whom its members offer. own.events[id] = {playerId, offers
-- = {{provideId, card, pieces, lender}}}.
local squad = require "EuroSquad"
local WANTED = {{playerId = 10030110, lenders = {3, 5, 8}}, {playerId = 10031106, lenders = {}}, {playerId = 10030709, lenders = {6}}}

local function own(club)
  local own = squad.own(club)
  if own.events then return own end
  own.events, own.wanted, own.lastOffer = {}, {}, 0
  for id, wish in ipairs(WANTED) do
    own.events[id], own.wanted[id] = {playerId = wish.playerId, offers = {}}, wish.playerId
    for _, lender in ipairs(wish.lenders) do
      local card, pieces = squad.offered(wish.playerId, lender)
      own.lastOffer = own.lastOffer + 1
      table.insert(own.events[id].offers, {provideId = own.lastOffer, card = card, pieces = pieces, lender = lender})
    end
  end
  return own
end

local function event(club, id) return own(club).events[id] or refuse("招募已经结束") end

answer[1412] = function(_, club)
  local used = 0
  for _, card in pairs(own(club).lent) do used = used + flag(not card.own) end
  return {num = used, recruitList = list(own(club).events, function(wish, id)
    return {id = id, playerId = wish.playerId, num = #wish.offers}
  end)}
end

answer[1413] = function(asked, club)
  local team = own(club)
  for _, playerId in ipairs(team.wanted) do
    if playerId == asked.playerId then refuse("已经招募过这名球员") end
  end
  table.insert(team.wanted, asked.playerId)
  team.events[#team.wanted] = {playerId = asked.playerId, offers = {}}
end

answer[1414] = function(asked, club)
  local team, card = own(club), ownCard(asked.pid)
  for _, offer in ipairs(event(club, asked.eventId).offers) do
    if offer.card.id == card.id then refuse("这名球员已经提供过了") end
  end
  team.lastOffer = team.lastOffer + 1
  table.insert(event(club, asked.eventId).offers, {provideId = team.lastOffer, card = copy(card), pieces = {}, lender = 0})
end

-- The two lists name some members differently.
local function lentPlayers(offers, names)
  local data = {playerList = {}, [names.pieces] = {}, [names.remoulds] = {}}
  for _, offer in ipairs(offers) do
    local lender = offer.lender > 0 and rival(offer.lender) or theClub()
    local form = squad.form(offer.card)
    table.insert(data.playerList, merge(form, {channel = lender.channel, sid = lender.sid, uid = lender.uid,
                                               provideId = offer.provideId, [names.lender] = lender.teamName}))
    for _, piece in ipairs(offer.pieces) do
      table.insert(data[names.pieces], {id = tostring(piece.id), equipmentId = piece.equipmentId, level = piece.level,
                                        playerId = tostring(offer.card.id), type = piece.type, uid = lender.uid,
                                        provideId = offer.provideId, star = piece.star})
      table.insert(data[names.remoulds], merge(squad.remould(piece), {uid = lender.uid}))
    end
  end
  return data
end

answer[1415] = function(asked, club)
  return lentPlayers(event(club, asked.eventId).offers, {lender = "teamName", pieces = "equipList", remoulds = "equipAddList"})
end

answer[1416] = function(asked, club)
  event(club, asked.eventId)
  own(club).events[asked.eventId] = nil
end

answer[1417] = function(asked, club)
  local team = own(club)
  for _, wish in pairs(team.events) do
    for place, offer in ipairs(wish.offers) do
      if offer.provideId == asked.provideId then
        offer.card.lender = offer.lender
        squad.take(team, offer.card, offer.pieces)
        table.remove(wish.offers, place)
        return
      end
    end
  end
  refuse("这名球员已经被收回")
end

answer[1418] = function(asked, club)
  local team = own(club)
  if not team.lent[asked.pid] then refuse("这名球员不在队中") end
  squad.giveBack(team, asked.pid)
end

answer[1419] = function(_, club)
  return {list = list(own(club).wanted, function(playerId) return {playerId = playerId} end)}
end

answer[1423] = function(_, club)
  local offers = list(own(club).lent, function(card, id)
    if card.own then return end
    return {provideId = id % 1000, card = card, lender = card.lender, pieces = list(own(club).pieces, function(piece, pieceId)
      return own(club).worn[pieceId] == id and piece
    end)}
  end)
  return lentPlayers(offers, {lender = "provideName", pieces = "eqList", remoulds = "equipReformAtt"})
end
