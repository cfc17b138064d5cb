-- The fan shop. A shelf is {goods, num, price, since}, and a window of the warehouse is {goods, num, arrives, takes}.
-- "goods" is an index of GOODS. An empty shelf or window is {}.
local FIRST_ID = 90009
local GOODS = list({  -- name, type, quality, price when bought and when sold, fashion, description
  {"主场球衣", 1, 4, 400, 720, 6, "本赛季的主场战袍，每位球迷都想拥有一件。"},
  {"助威花球", 2, 2, 80, 140, 2, "高高举起，看台就成了一片海洋。"},
  {"纪念足球", 3, 3, 240, 420, 4, "印有全队签名的比赛用球。"},
  {"客场球衣", 1, 3, 320, 560, 5, "跟随球队远征时的最佳选择。"},
  {"球星战靴", 2, 4, 600, 1050, 8, "与当家射手同款的球鞋。"},
  {"助威喇叭", 3, 1, 40, 0, 3, "免费发给到店的球迷，只为赢得人气。"},
  {"训练背心", 1, 1, 60, 100, 1, "轻便透气，周末踢球正合适。"},
  {"门将手套", 2, 3, 200, 350, 3, "戴上它，你也能一夫当关。"},
  {"冠军奖杯", 3, 4, 800, 1400, 10, "按原样缩小的奖杯模型。"},
  {"复古球衣", 1, 2, 180, 310, 3, "重现建队第一年的经典设计。"},
  {"护腿板", 2, 1, 50, 90, 1, "印着队徽的轻质护腿板。"},
  {"队旗", 3, 2, 100, 180, 2, "挂在窗前，让整条街都知道。"},
}, function(goods, n)
  return {id = FIRST_ID + n, name = goods[1], type = goods[2], quality = goods[3], cost = goods[4], price = goods[5],
          fashion = goods[6], desc = goods[7], stockTime = 10 * goods[3], sellTime = 50 * goods[3]}
end)
local WINDOW_LEVELS = {1, 1, 1, 2, 3, 4, 5, 7, 9}
local ROOM, OFFERED, OFFERS, FREE_CHANGES, CHANGE_PRICE = 100, 60, 8, 3, 20
local MESSAGES = {{"新球衣太帅了，全家一人一件！", "老球迷"}, {"花球质量很好，下一场看台见。", "北看台"}, {"排了半小时队，值了！", "小前锋"}}

function start.fanShop()
  local shop = {shelves = list(WINDOW_LEVELS, function() return {} end), store = list(WINDOW_LEVELS, function() return {} end),
                bought = list(GOODS, function() return 0 end), changes = 0, fans = 0, dayFans = 0, dayIncome = 0, sold = 0, due = 0}
  if by{newcomer = true} then return shop end
  for n = 1, 5 do shop.shelves[n] = {goods = n, num = 95 - 15 * n, price = GOODS[n].price, since = now()} end
  for n, goods in ipairs{1, 2, 6, 9} do shop.store[n] = {goods = goods, num = 55 - 10 * n, arrives = 0} end
  shop.store[5] = {goods = 3, num = 40, arrives = now() + 900, takes = 1200}
  return merge(shop, {fans = 12600, dayFans = 186, dayIncome = 28400, sold = 3120})
end
daily.fanShop = {changes = 0, bought = list(GOODS, function() return 0 end), dayFans = 0, dayIncome = 0}

local function level() return require("Stadium/grounds").level("fanShop") end

-- Returns the seconds in which one piece is sold: four percent more for each five percent by which the price is raised.
-- They are whole numbers, since each sellTime is a multiple of 25.
local function secondsFor(shelf)
  local goods = GOODS[shelf.goods]
  local steps = goods.price > 0 and math.floor(20 * (shelf.price / goods.price - 1) + 0.5) or 0
  return goods.sellTime * (100 + 4 * steps) / 100
end

local function sell(shop, n, pieces)
  local shelf = shop.shelves[n]
  local goods = GOODS[shelf.goods]
  local coins, fans = pieces * shelf.price, pieces * goods.fashion
  merge(shop, {due = shop.due + coins, dayIncome = shop.dayIncome + coins, fans = shop.fans + fans,
               dayFans = shop.dayFans + fans, sold = shop.sold + pieces})
  shelf.num, shelf.since = shelf.num - pieces, shelf.since + pieces * secondsFor(shelf)
  if shelf.num == 0 then shop.shelves[n] = {} end
end

-- Returns the shop, after taking away the goods that were sold meanwhile.
local function open()
  local shop = theClub().fanShop
  for n, shelf in ipairs(shop.shelves) do
    if shelf.goods then sell(shop, n, math.min(shelf.num, math.floor((now() - shelf.since) / secondsFor(shelf)))) end
  end
  return shop
end

local function arrived(place) return place.goods and place.arrives <= now() end

local function vacant(windows)
  for n, window in ipairs(windows) do
    if not window.goods and WINDOW_LEVELS[n] <= level() then return n end
  end
end

local function stored(shop, goods, hasArrived)
  for n, place in ipairs(shop.store) do
    if place.goods == goods and arrived(place) == hasArrived then return place, n end
  end
end

local function takeFromStore(shop, n, pieces)
  local place = shop.store[n]
  if not place or not arrived(place) or pieces < 1 or pieces > place.num then refuse("仓库里没有这么多商品") end
  place.num = place.num - pieces
  if place.num == 0 then shop.store[n] = {} end
end

local function filledShelf(shop, id)
  return shop.shelves[id] and shop.shelves[id].goods and shop.shelves[id] or refuse("这个橱窗没有商品")
end

local function windowForm(window, n)
  local form = {windowId = n, position = n, windowLevel = WINDOW_LEVELS[n], windowStatus = flag(WINDOW_LEVELS[n] <= level())}
  local goods = GOODS[window.goods]
  if not goods then return form end
  local seconds = window.price and secondsFor(window) or goods.sellTime
  return merge(form, {
    windowStatus = 2, goodsId = goods.id, icon = goods.id, num = window.num, name = goods.name, desc = goods.desc,
    fanshionDegree = goods.fashion, quality = goods.quality, stockPrice = goods.cost, sellPrice = window.price or goods.price,
    defaultSellPrice = goods.price, minPrice = math.floor(goods.price * 0.9), maxPrice = math.floor(goods.price * 1.1),
    maxNum = ROOM, singleSellTime = seconds, totalCostTime = ("%d分钟"):format(window.num * seconds / 60),
    sellPercent = 0, coinPercent = 0})
end

local function board(shop)
  local function filled(windows) return #list(windows, function(window) return window.goods end) end
  local windows, seconds, customers = #list(WINDOW_LEVELS, function(needed) return needed <= level() end), 0, 0
  for _, shelf in ipairs(shop.shelves) do
    if shelf.goods then
      seconds = math.max(seconds, shelf.since + shelf.num * secondsFor(shelf) - now())
      customers = customers + HOUR / secondsFor(shelf)  -- in an hour; each buys one piece
    end
  end
  return {level = level(), dayIncome = tostring(shop.dayIncome), totalFans = tostring(shop.fans), dayFans = tostring(shop.dayFans),
          nextLevelFansNum = (row("common_fans_shop", {level = level() + 1}) or {}).require_fans or 0,
          customerFlow = math.floor(customers), saleGoodsNum = shop.sold,
          saleGoodsWindow = filled(shop.shelves), saleTotalWindow = windows, warehouseGoodsWindow = filled(shop.store),
          warehouseTotalWindow = windows, saleTime = math.ceil(seconds / 60), coin = tostring(theClub().coin)}
end

-- ---- the shelves

local function shopState(shop)
  local income = shop.due > 0 and gain{[COIN] = shop.due} or {}
  shop.due = 0
  return {
    account = {awardList = income}, boardInfo = board(shop),
    messagelist = list(shop.sold > 0 and MESSAGES or {}, function(message, n)
      return {msgId = n, type = 1, desc = message[1], name = message[2], addTime = date(now() - n * 600)}
    end),
    sellWindowInfo = list(shop.shelves, function(shelf, n)
      return merge(windowForm(shelf, n), {sellTime = shelf.goods and shelf.num * secondsFor(shelf)})
    end),
  }
end

answer[1875] = function() return shopState(open()) end

answer[1877] = function(asked, club)
  local shop = open()
  local shelf = filledShelf(shop, asked.windowId)
  spend{[DIAMOND] = math.ceil(shelf.num * 100 / ROOM)}
  sell(shop, asked.windowId, shelf.num)
  return {diamond = club.diamond, fansShopInfo = shopState(shop)}
end

answer[1888] = function(asked)
  local shop = open()
  local shelf = filledShelf(shop, asked.windowId)
  local place = stored(shop, shelf.goods, true) or refuse("仓库里没有这种商品")
  return {num = math.min(place.num, ROOM - shelf.num), userPriviligePercent = 0, sellPercent = 0, coinPercent = 0}
end

answer[1876] = function(asked)
  local shop = open()
  local shelf = filledShelf(shop, asked.windowId)
  if shelf.num + asked.goodsNum > ROOM then refuse("橱窗放不下了") end
  takeFromStore(shop, select(2, stored(shop, shelf.goods, true)), asked.goodsNum)
  shelf.num = shelf.num + asked.goodsNum
  return object()
end

answer[1880] = function(asked)
  local shop = open()
  local shelf = filledShelf(shop, asked.windowId)
  local place = stored(shop, shelf.goods, true)
  if place and place.num + shelf.num <= ROOM then
    place.num = place.num + shelf.num
  else
    shop.store[vacant(shop.store) or refuse("仓库已满")] = {goods = shelf.goods, num = shelf.num, arrives = 0}
  end
  shop.shelves[asked.windowId] = {}
  return object()
end

-- ---- the warehouse

answer[1878] = function()
  return {userPriviligePercent = 0, wharehouseWindowInfo = list(open().store, function(place, n)
    return merge(windowForm(place, n), place.goods and {type = GOODS[place.goods].type, windowStatus = arrived(place) and 2 or 3} or {})
  end)}
end

answer[1879] = function(asked)
  local shop = open()
  local n = asked.windowId > 0 and asked.windowId or vacant(shop.shelves) or refuse("没有空闲的橱窗")
  if shop.shelves[n].goods then refuse("这个橱窗已经有商品了") end
  takeFromStore(shop, asked.wharehouseWindowId, asked.goodsNum)
  shop.shelves[n] = {goods = asked.goodsId - FIRST_ID, num = asked.goodsNum, price = asked.goodsPrice, since = now()}
  return object()
end

-- ---- the stock market

local function offers(shop)
  local first = 4 * shop.changes + 5 * daysSince("2026-03-04")  -- others after each change, and each morning
  return list(range(first, first + OFFERS - 1), function(at)
    local n = at % #GOODS + 1
    local goods, coming = GOODS[n], stored(shop, n, false)
    return {goods = {id = goods.id, icon = goods.id, name = goods.name, type = goods.type, priceType = 1, stockPrice = goods.cost,
                     stockTime = goods.stockTime, fashionDegree = goods.fashion, desc = goods.desc, quality = goods.quality},
            remainNum = OFFERED - shop.bought[n], status = flag(coming), time = coming and coming.arrives - now() or 0,
            totalStockTime = coming and coming.takes or 0, incomeNum = vacant(shop.store) and ROOM or 0,
            incomeNum2 = math.floor(theClub().coin / goods.cost), effectPercent = 0}
  end)
end

local function freeChanges(shop) return math.max(0, FREE_CHANGES - shop.changes) end

answer[1881] = function()
  local shop = open()
  return {time = secondsToMidnight(), boardInfo = board(shop), freeNum = freeChanges(shop), nextDiamond = CHANGE_PRICE,
          userPriviligePercent = 0, goodsList = offers(shop)}
end

answer[1882] = function(_, club)
  local shop = open()
  if freeChanges(shop) == 0 then spend{[DIAMOND] = CHANGE_PRICE} end
  shop.changes, shop.bought = shop.changes + 1, list(GOODS, function() return 0 end)
  return {freeNum = freeChanges(shop), diamond = CHANGE_PRICE, userPriviligePercent = 0, incomePercent = 0,
          userDiamond = club.diamond, stockList = offers(shop)}
end

answer[1887] = function(asked, club)
  local shop, n = open(), asked.goodsId - FIRST_ID
  local goods = GOODS[n] or refuse("没有这种商品")
  if asked.goodsNum < 1 or shop.bought[n] + asked.goodsNum > OFFERED then refuse("没有这么多货") end
  spend{[COIN] = goods.cost * asked.goodsNum}
  local takes = goods.stockTime * asked.goodsNum
  shop.store[vacant(shop.store) or refuse("仓库已满")] = {goods = n, num = asked.goodsNum, arrives = now() + takes, takes = takes}
  shop.bought[n] = shop.bought[n] + asked.goodsNum
  return {coin = tostring(club.coin)}
end

answer[1889] = function(asked, club)
  local place = stored(open(), asked.goodsId - FIRST_ID, false) or refuse("商品已经到货")
  spend{[DIAMOND] = math.ceil((place.arrives - now()) * 100 / place.takes)}
  place.arrives = 0
  return {diamond = club.diamond}
end

return {fans = function() return open().fans end}
