-- club.talks has the numbers of free and paid talks on a day. A player's form of 1 is the best.
local FREE, GROUP_PRICE, SQUAD_PRICE = 3, 30, 80

function start.talks() return {day = today(), free = 0, paid = 0} end

local function talks(club)
  if club.talks.day ~= today() then club.talks = {day = today(), free = 0, paid = 0} end
  return club.talks
end
local function price(club) return 10 + 5 * talks(club).paid end
local function mostPaid(club) return 2 + club.vip end

local function improve(card, steps)
  card.form = math.max(1, math.min(5, card.form - steps))
  return card.form
end

answer[1183] = function(_, club)
  return {count = talks(club).free, sumCount = FREE, diamond = SQUAD_PRICE, activityCount = 0,
          positionDiamond = GROUP_PRICE, buyDiamond = price(club), diamondMaxCount = mostPaid(club),
          diamondCount = talks(club).paid, rechargeStatus = club.vip == 0 and 1 or 0, vipStatus = club.vip < 12 and 1 or 0}
end

answer[1815] = function(asked)
  local card = ownCard(asked.playerId)
  return {type = card.stamina < 70 and 100 or card.position > 11 and 200 or card.form == 5 and 300 or card.form == 1 and 400 or 1}
end

-- Praise always helps. Hard words help only a player in poor form. The special line helps most.
answer[1184] = function(asked, club)
  local card, held = ownCard(asked.playerId), talks(club)
  if held.free < FREE then
    held.free = held.free + 1
  else
    if held.paid >= mostPaid(club) then refuse("今天的谈话次数用完了") end
    spend{[DIAMOND] = price(club)}
    held.paid = held.paid + 1
  end
  local steps = asked.wordsId >= 100 and 2 or (asked.wordsId == 1 or card.form >= 4) and 1 or -1
  return {playerStatus = improve(card, steps), diamond = club.diamond, consDiamond = price(club)}
end

local function talkTo(club, cost, first, last)
  spend{[DIAMOND] = cost}
  return {diamond = club.diamond, list = list(club.cards, function(card)
    return card.position >= first and card.position <= last and {id = tostring(card.id), status = improve(card, 1)}
  end)}
end

answer[1185] = function(_, club) return talkTo(club, SQUAD_PRICE, 1, math.huge) end

answer[1749] = function(asked, club)
  local name = row("common_formation_info", {id = club.formatId}).name
  local defence = 1 + tonumber(name:sub(1, 1))
  local midfield = defence + tonumber(name:sub(2, 2))
  local places = ({[4] = {2, defence}, [2] = {defence + 1, midfield}, [1] = {midfield + 1, 11}})[asked.type]
  return talkTo(club, GROUP_PRICE, unpack(places or refuse("没有这条线")))
end
