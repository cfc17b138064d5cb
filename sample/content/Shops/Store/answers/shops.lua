-- The shops of the store. A feature opens its own with a few lines in its answers.lua:
--   local shops = require "Store/shops"
--   shops.open(15, {currency = 1133, closes = true, goods = {  -- the mall type; it closes each Sunday
--     {717, num = 10, price = 50, buyCount = 5},  -- an item, then any members of its entry in the response
--     {10030101, type = CARD, name = "...", price = 900, buyCount = 1, buyType = 2},
--     {754, name = "...", price = 200, packageList = {[717] = 5, [742] = 1}},
--     {992, price = 120, disCountPrice = 90, activityType = 2, remainingTime = 7},  -- reduced until Sunday, each week
--     {742, price = 60, buyCount = 1, moreFromVip = 7},  -- one more can be bought from this VIP level on
--   }})
-- With closes = "monthly" the shop closes at the end of the month, and without "closes" it stays open.
-- The n-th entry has the id 1000 * mall type + 100000 + n. "isOpen = function(club)" can hide a shop. A shop with requests
-- of its own has no "goods" here. If the currency isn't an item but a number in the club's state, write purse = "yinji" in
-- place of "currency".
local PACKAGE, PER_ACCOUNT, CLOSED, RESET_PRICE = 4, 2, 9068, 50
local shops, all, entries = {}, {}, {}

function shops.open(mallType, shop)
  assert(not all[mallType], "mall type " .. mallType .. " has a shop already")
  all[mallType] = shop
  for place, entry in ipairs(shop.goods or {}) do
    entry.id, entry.mallType = 100000 + 1000 * mallType + place, mallType
    entries[entry.id] = entry
  end
end

function start.purchases() return {} end  -- by entry id: {day, count}

local function isOpen(shop, club) return shop and (not shop.isOpen or shop.isOpen(club)) end

local function balance(shop, club) return shop.purse and club[shop.purse] or count(shop.currency) end

local function pay(shop, club, price)
  if not shop.purse then return spend{[shop.currency] = price} end
  if club[shop.purse] < price then refuse("余额不足") end
  club[shop.purse] = club[shop.purse] - price
end

local function bought(entry, club)
  local record = club.purchases[entry.id]
  return record and (entry.buyType == PER_ACCOUNT or record.day == today()) and record.count or 0
end

local function limit(entry, vip) return (entry.buyCount or 0) + flag(entry.moreFromVip and vip >= entry.moreFromVip) end

local function form(entry, club)
  local item = (entry.type or ITEM) == ITEM and row("common_property", {type = entry[1]}) or {}
  local name = item.name and entry.num and item.name .. " ×" .. entry.num or item.name
  local shown = merge({type = ITEM, goodsId = entry[1], goodsNum = entry.num or 1, icon = entry[1], name = name,
                       cardName = entry.name or item.name, desc = item.desc, buyCount = 0, buyType = 1,
                       resetDiamond = RESET_PRICE, toBuyCount = bought(entry, club)}, copy(entry))
  shown[1], shown.num = nil, nil
  if entry.moreFromVip then
    shown.buyCount, shown.nextVipNum, shown.moreFromVip = limit(entry, club.vip), limit(entry, club.vip + 1), nil
  end
  for _, time in ipairs{"remainingTime", "timeRemainingTime"} do shown[time] = entry[time] and secondsLeft(entry[time]) end
  if entry.packageList then shown.type, shown.packageList = entry.type or PACKAGE, goods(entry.packageList) end
  return shown
end

-- Returns the items that are sold at a reduced price.
function shops.discounted(mallType)
  return list(all[mallType].goods, function(entry)
    return entry.disCountPrice and not entry.packageList and
           {type = ITEM, id = entry[1], num = entry.num or 1, price = entry.price, discountPrice = entry.disCountPrice} or nil
  end)
end

answer[1568] = function(_, club)
  return {list = list(all, function(shop, mallType)
    return isOpen(shop, club) and {mallType = mallType, status = 1} or nil
  end)}
end

answer[1569] = function(asked, club)
  local shop = all[asked.mallType]
  if not isOpen(shop, club) then refuse("商店已经关闭", CLOSED) end
  local closes = shop.closes == "monthly" and select(2, thisMonth()) or shop.closes and secondsLeft(7) or 0
  return {propNum = balance(shop, club), remainingTime = closes,
          propList = list(shop.goods, function(entry) return form(entry, club) end)}
end

when(1034, function(asked) return entries[asked.goodsId] end, function(asked, club)
  local entry, num = entries[asked.goodsId], asked.num or 1
  local shop, total = all[entry.mallType], bought(entry, club) + num
  local most = limit(entry, club.vip)
  if most > 0 and total > most then refuse("已达到购买上限", 4127) end
  pay(shop, club, (entry.disCountPrice or entry.price) * num)
  for _ = 1, num do gain(entry.packageList or {id = entry[1], type = entry.type, num = entry.num}) end
  did("purchase", 1)
  club.purchases[entry.id] = {day = today(), count = total}
  return {coin = tostring(club.coin), diamond = club.diamond, id = entry.id, toBuyCount = total,
          score = shop.currency == DIAMOND and club.score or balance(shop, club)}
end)

answer[1182] = function(asked, club)
  spend{[DIAMOND] = RESET_PRICE}
  club.purchases[asked.goodsId] = nil
  return {resetDiamond = RESET_PRICE, remainDiamon = club.diamond}
end

return shops
