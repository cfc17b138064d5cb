-- The squad of the club's country in the euro cup. The veteran leads it as head coach, the others can only see it.
-- require "EuroSquad" has own(club), which returns {leads, formatId, places = {[card id] = position}, worn = {[piece
-- id] = card id}, lent = {[card id] = card}, pieces = {[piece id] = piece}, friendly}. It also has functions for the
-- recruitment.
local squad = {PRICE = 20}
local COUNTRY, COUNTRY_NAME, STADIUM = 7, "法国", 6
local LENT, LAST_RESERVE = 1, 23
local LOANS = {{playerId = 10030810, lender = 3, position = 11}, {playerId = 10030707, lender = 2, position = 17},
               {playerId = 10030208, lender = 4}}
local RESERVES = {10030203, 10030306, 10030411, 10030510, 10030907}
local MEMBERS = {"i", "p", "e", "l", "t", "s", "g", "tq", "ts", "tc", "tg", "tj", "tqd", "td", "tp", "tv", "ps", "w", "d", "pw", "z"}

function start.euroCoaches()
  return list({20000010, 20000003, 20000204, 20000024, 20000017, 20000006}, function(id, place)
    return {coachId = id, level = 50 - 3 * place, star = 4, position = place % 6, num = 0}
  end)
end

function start.euroSquad() return {leads = by{newcomer = false, manager = false, veteran = true}} end

-- Returns a card with the development that another member has given it, and the equipment that it wears.
function squad.offered(playerId, lender)
  local star = math.min(7, row("common_player_data", {player_id = playerId}).star + lender % 2)
  local card = newCard(playerId, {star = star, level = math.max(1, 10 * star - playerId * 7 % 11), gradation = star + lender % 3,
                                  form = playerId % 5 + 1, stamina = 100 - playerId * 3 % 40, tq = 20 * star, ts = 6 + star, tc = 5 + star,
                                  tg = 5 + star, tj = 6 + star, tqd = 5 + star, td = 5 + star, tp = star, tv = star, lender = lender})
  local pieces = list({3114 + playerId % 3 * 100, 3414 + playerId % 2 * 100}, function(equipmentId)
    return newEquipment(equipmentId, {level = 10 * lender % 30 + 12, playerId = card.id, lender = lender})
  end)
  return card, pieces
end

function squad.take(own, card, pieces)
  own.lent[card.id] = card
  for _, piece in ipairs(pieces) do own.pieces[piece.id], own.worn[piece.id] = piece, card.id end
end

function squad.giveBack(own, id)
  own.lent[id], own.places[id] = nil, nil
  for pieceId, wearer in pairs(own.worn) do
    if wearer == id then own.worn[pieceId], own.pieces[pieceId] = nil, nil end
  end
end

-- A team that another member leads has only players of other clubs.
local function strangers(own)
  local places = list(eleven(rival(1)).players)
  for _, playerId in ipairs(RESERVES) do places[#places + 1] = {playerId = playerId} end
  for position, player in ipairs(places) do
    local card, pieces = squad.offered(player.playerId, 1)
    squad.take(own, card, pieces)
    own.places[card.id], card.own = position, true
  end
end

function squad.own(club)
  local own = club.euroSquad
  if own.places then return own end
  merge(own, {formatId = club.formatId, places = {}, worn = {}, lent = {}, pieces = {}, friendly = 2})
  if own.leads then
    for id, card in pairs(club.cards) do own.places[id] = card.position > 0 and card.position or nil end
    for id, piece in pairs(club.equipment) do own.worn[id] = piece.playerId ~= 0 and piece.playerId or nil end
  else
    strangers(own)
  end
  for _, loan in ipairs(LOANS) do
    local card, pieces = squad.offered(loan.playerId, loan.lender)
    squad.take(own, card, pieces)
    for id, position in pairs(own.places) do
      if position == loan.position then own.places[id] = nil end
    end
    own.places[card.id] = loan.position
  end
  return own
end

-- Returns a player in the form of the responses.
function squad.form(card, position)
  local full, form = cardForm(card), {}
  for _, name in ipairs(MEMBERS) do form[name] = full[name] or 0 end
  return merge(form, {t = position or 0, z = 400 * card.star + 22 * card.level})
end

function squad.remould(piece)
  return {id = tostring(piece.id), type = 1, lockStatus = 0, addLevel = 2, addType = 5 + piece.id % 5, addValue = 12,
          addType2 = 0, addValue2 = 0}
end

answer[1397] = function(_, club)
  local own, team = squad.own(club), club.euroSquad.leads and club or rival(1)
  local function cardOf(id) return own.lent[id] or club.cards[id] end
  local listed = merge({}, own.places)
  for id in pairs(own.lent) do listed[id] = listed[id] or 0 end
  local worn, remoulds = {}, list(own.pieces, squad.remould)
  login.equipRemoulds(worn, club)
  for _, line in ipairs(own.leads and worn.equipReformAtt or {}) do remoulds[#remoulds + 1] = line end
  return {countryName = COUNTRY_NAME, countryId = COUNTRY, countryIcon = 30000 + COUNTRY, channel = team.channel, sid = team.sid,
          teamName = team.teamName, uid = team.uid, tacit = 86, headCoach = flag(own.leads), atkTactics = 1, defTactics = 8,
          formatId = own.formatId, friendCount = own.friendly, friendDiamond = squad.PRICE, clubId = team.club,
          filedLevel = STADIUM, coachList = club.euroCoaches,
          recruitPlayerList = list(own.lent, function(card, id)
            local lender = rival(card.lender)
            return not card.own and {id = tostring(id), uid = lender.uid, channel = lender.channel, sid = lender.sid,
                                     provideUid = lender.uid, provideName = lender.teamName}
          end),
          equipReformAtt = remoulds,
          equipList = list(own.worn, function(wearer, id)
            local piece = own.pieces[id] or club.equipment[id]
            return piece and {id = tostring(id), equipmentId = piece.equipmentId, level = piece.level, playerId = tostring(wearer),
                              type = piece.type, ir = flag(own.pieces[id] and not own.lent[wearer].own), star = piece.star}
          end),
          playerList = list(listed, function(position, id)
            local card = cardOf(id)
            return card and merge(squad.form(card, position), {ir = flag(own.lent[id] and not card.own)})
          end)}
end

local function led(club)
  local own = squad.own(club)
  return own.leads and own or refuse("只有主教练可以调整阵容")
end
local function known(own, id) return own.lent[tonumber(id)] and tonumber(id) or ownCard(id).id end

answer[1401] = function(asked, club)
  local own, places = led(club), {}
  for position = 1, 11 do
    if asked["position" .. position] then places[known(own, asked["position" .. position])] = position end
  end
  for position, id in tostring(asked.alternate or ""):gmatch("(%d+)%-(%d+)") do places[known(own, id)] = tonumber(position) end
  own.formatId, own.places = asked.formatId, places
end

-- A free position on the bench is sent as its number. Equipment stays with the position, unless one of the two players
-- is lent.
answer[1402] = function(asked, club)
  local own = led(club)
  local places, second = own.places, known(own, asked.playerId2)
  local first = asked.playerId1 > LAST_RESERVE and known(own, asked.playerId1) or nil
  if not (places[second] and (not first or places[first])) and not own.lent[second] and not (first and own.lent[first]) then
    for id, wearer in pairs(own.worn) do
      if wearer == second then own.worn[id] = first elseif wearer == first then own.worn[id] = second end
    end
  end
  if first then
    places[first], places[second] = places[second], places[first]
  else
    places[second] = asked.playerId1
  end
end

answer[1403] = function(asked, club)
  local own, piece, player = led(club), ownEquipment(asked.eqId), known(led(club), asked.playerId)
  for id, wearer in pairs(own.worn) do
    if wearer == player and (own.pieces[id] or club.equipment[id]).type == piece.type then own.worn[id] = nil end
  end
  own.worn[piece.id] = player
end

local DRINK, A_DRINK, TOO_FEW = 742, 5, 207
answer[1404] = function(_, club)
  local own, needed, tired = led(club), 0, {}
  for id, position in pairs(own.places) do
    local card = own.lent[id] or club.cards[id]
    if position <= 11 and card.stamina < 100 then
      needed, tired[#tired + 1] = needed + math.ceil((100 - card.stamina) / A_DRINK), card
    end
  end
  if count(DRINK) < needed then refuse("体能饮料不足", TOO_FEW) end
  spend{[DRINK] = needed}
  for _, card in ipairs(tired) do card.stamina = 100 end
end

answer[1406] = function(asked, club) return require("Coach").place(club.euroCoaches, asked) end

return squad
