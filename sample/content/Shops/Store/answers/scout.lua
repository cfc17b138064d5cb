local shops = require "Store/shops"

local COINS, DIAMONDS, DISCOUNT = 1, 2, 6  -- discounted price in tenths of the old one
local SWEEPS_A_VISIT = 5
local OFFERS = {
  {id = 1901, priceType = DIAMONDS, price = 500, propList = {{id = 717, num = 100}, {id = 706, num = 2}}},
  {id = 1902, priceType = COINS, price = 200000, propList = {[742] = 5}},
  {id = 1903, priceType = DIAMONDS, price = 1200, propList = {[1135] = 10}},
  {id = 1904, priceType = DIAMONDS, price = 300, propList = {[1013] = 10}},
  {id = 1905, priceType = COINS, price = 80000, propList = {[1121] = 3}},
  {id = 1906, priceType = DIAMONDS, price = 800, propList = {[734] = 10}},
  {id = 1907, priceType = DIAMONDS, price = 450, propList = {[1147] = 10}},
  {id = 1908, priceType = COINS, price = 500000, propList = {[992] = 2}},
  {id = 1909, priceType = DIAMONDS, price = 780, propList = {[1124] = 3}},
}

shops.open(19, {})

function start.scoutShop() return {day = "", bought = {}} end  -- "day" is the day on which the discount was drawn

local function isDrawn(club) return club.scoutShop.day == today() end
local function priceOf(offer) return offer.price * DISCOUNT / 10 end

function start.scoutSweeps() return 0 end

-- After every few sweeps in the career the scout invites the player, unless today's discount was already drawn.
extend(1683, function(data, _, club)
  club.scoutSweeps = club.scoutSweeps + 1
  data.scoutMallStatus = flag(club.scoutSweeps % SWEEPS_A_VISIT == 0 and not isDrawn(club))
end)

answer[1774] = function(_, club)
  return {discount = isDrawn(club) and DISCOUNT or 0, countDown = secondsToMidnight(),
          goodsList = list(OFFERS, function(offer)
            return merge(copy(offer), {discountPrice = priceOf(offer), propList = goods(offer.propList),
                                       status = flag(isDrawn(club) and club.scoutShop.bought[offer.id])})
          end)}
end

answer[1775] = function(_, club)
  if isDrawn(club) then refuse("今天已经抽过折扣了") end
  club.scoutShop = {day = today(), bought = {}}
  return ask(1774)
end

answer[1776] = function(asked, club)
  local offer = find(OFFERS, {id = asked.goodsId})
  if not offer or not isDrawn(club) or club.scoutShop.bought[offer.id] then refuse("这件商品不能购买") end
  spend{[offer.priceType == COINS and COIN or DIAMOND] = priceOf(offer)}
  gain(offer.propList)
  club.scoutShop.bought[offer.id] = true
  return {diamond = club.diamond, coin = tostring(club.coin)}
end
