-- The surprise conversion. "club.conversion" counts the conversions of each offer.
local wearing, cards = require "Equip/wearing", require "Reinforce/cards"
local PLAYER, PIECE, RECHARGED, SPENT = 1, 2, 1, 2

activity[46] = 5246

local OFFERS = {
  {type = RECHARGED, amount = 500, count = 3, {PLAYER, star = 5}, {PIECE, star = 4}, costs = {id = 717, num = 20}, gives = "3-714-100"},
  {type = SPENT, amount = 1000, count = 2, {PIECE, star = 5}, costs = {id = 713, num = 30000}, gives = "2-3126-1"},
  {type = SPENT, amount = 300, count = 5, {PLAYER, star = 6}, {PLAYER, star = 5}, costs = {id = 732, num = 5}, gives = "3-701-10"},
  {type = RECHARGED, amount = 3000, count = 1, {PIECE, star = 6}, {PIECE, star = 6}, costs = {id = 742, num = 10}, gives = "2-3127-1"},
}

local function amount(type) return timesDone(type == SPENT and DIAMOND or "paid") end

function start.conversion() return {0, 0, 0, 0} end
weekly.conversion = {0, 0, 0, 0}

local function form(club, offer, id)
  local first, second, ANY_PIECE = offer[1], offer[2] or {0, star = 0}, 2
  return {id = id, type = offer.type, diamondCount = offer.amount, filedStatus = flag(amount(offer.type) >= offer.amount),
          exchangeCount = club.conversion[id], count = offer.count,
          type1 = first[1], eqType1 = first[1] == PIECE and ANY_PIECE or 0, star1 = first.star, position1 = 0,
          type2 = second[1], eqType2 = second[1] == PIECE and ANY_PIECE or 0, star2 = second.star, position2 = 0,
          type3 = ITEM, id3 = offer.costs.id, num3 = offer.costs.num, prop = goods(offer.gives)[1]}
end

answer[1565] = function(_, club)
  return {remainTime = secondsLeft(7), recharegeNum = amount(RECHARGED), redueNum = amount(SPENT),
          exchangeList = list(OFFERS, function(offer, id) return form(club, offer, id) end)}
end

local function give(wanted, id)
  if wanted[1] == PIECE then
    if ownEquipment(id).star ~= wanted.star then refuse("星级不符") end
    return wearing.consume(id)
  end
  if playerRow(ownCard(id)).star ~= wanted.star then refuse("星级不符") end
  return cards.consume(id)
end

answer[1566] = function(asked, club)
  local offer = OFFERS[asked.id] or refuse("没有这项兑换")
  if amount(offer.type) < offer.amount or club.conversion[asked.id] >= offer.count then refuse("不能兑换") end
  for place, wanted in ipairs(offer) do give(wanted, tonumber(asked["eqId" .. place])) end
  spend{offer.costs}
  club.conversion[asked.id] = club.conversion[asked.id] + 1
  local diamonds = club.diamond  -- without the gained goods, which the game adds itself
  return {diamond = diamonds, awardList = gain(offer.gives)}
end

extend(1037, function(data, _, club)
  data.eqExchangeStatus = flag(list(OFFERS, function(offer, id)
    return amount(offer.type) >= offer.amount and club.conversion[id] < offer.count
  end)[1])
end)
