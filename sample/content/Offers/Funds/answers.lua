-- Offers that pay later: the daily fund, the growth fund, the packages that become cheaper, and the luxury sign-in.
local DAILY, GROWTH, WORTHY, LUXURY = 58, 16, 69, 40
local LOCKED, READY, TAKEN = 0, 1, 2

for _, type in ipairs{DAILY, GROWTH, WORTHY, LUXURY} do activity[type] = 5200 + type end

function start.funds()
  local day = clock().day  -- of the month, with which the luxury sign-in begins
  return {drawn = 0, paid = 0, draws = 0, taken = {}, bought = {}, cost = {}, signed = by{newcomer = 0, manager = math.min(2, day - 1)},
          reached = by{newcomer = 0, manager = math.min(4, day)}}
end

local function midnight()
  local time = clock()
  return now() - time.hour * 3600 - time.min * 60 - time.sec
end

-- ---- the daily fund pays on the three days after the investment
local OPEN, WAITING, DUE = 0, 1, 2
local INVESTMENT, DAYS = 10000, 3
local FUNDS = {{name = "钻石基金", goods = "714-30"}, {name = "欧元基金", goods = "713-8000"}, {name = "训练基金", goods = "717-10#732-2"},
               {name = "装备基金", goods = "742-5"}, {name = "招募基金", goods = "706-2"}, {name = "至尊基金", goods = "714-50#713-5000#701-1"}}

local function daysPassed(funds) return math.floor((midnight() - funds.since) / 86400 + 0.5) end

local function statusOf(funds)
  if funds.drawn == 0 then return OPEN end
  return funds.paid < math.min(daysPassed(funds), DAYS) and DUE or WAITING
end

answer[1687] = function(_, club)
  local funds = club.funds
  return {status = statusOf(funds), countDown = midnight() + 86400 - now(), id = funds.drawn, coin = tostring(club.coin),
          fundList = list(FUNDS, function(fund, id) return {id = id, icon = id, name = fund.name, propList = goods(fund.goods)} end)}
end

answer[1688] = function(_, club)
  local funds = club.funds
  if funds.drawn > 0 then refuse("已经投资过了") end
  spend{[COIN] = INVESTMENT}
  funds.drawn, funds.paid, funds.since, funds.draws = funds.draws * 5 % #FUNDS + 1, 0, midnight(), funds.draws + 1
  return {id = funds.drawn, coin = tostring(club.coin)}
end

answer[1689] = function(asked, club)
  local funds = club.funds
  if statusOf(funds) ~= DUE or asked.id ~= funds.drawn then refuse("现在不能领取") end
  local paid = FUNDS[funds.drawn].goods
  funds.paid = funds.paid + 1
  if funds.paid == DAYS then funds.drawn = 0 end
  return {awardList = gain(paid)}
end

answer[1690] = function()
  return {newsList = list(range(1, 8), function(n)
    return {teamName = rival(n).teamName, fundName = " 投资获得了 ", colorName = FUNDS[n % #FUNDS + 1].name}
  end)}
end

-- ---- the growth fund
local KINDS = {{price = 300, gives = 1320}, {price = 1000, gives = 4400}, {price = 2000, gives = 8800}}
local LEVELS = {10, 20, 30, 40, 50, 60, 70, 80}

local function steps(club, kind)
  return list(LEVELS, function(level, place)
    local id = 100 * kind + place
    local reached = club.funds.growth == kind and club.level >= level
    return {id = id, type = kind, level = level, diamond = math.floor(KINDS[kind].gives / #LEVELS),
            awardStatus = club.funds.taken[id] and TAKEN or reached and READY or LOCKED}
  end)
end

answer[1267] = function(_, club)
  return {type = club.funds.growth or 0, remainTime = club.funds.growth and 0 or secondsLeft(7),
          primary = steps(club, 1), middle = steps(club, 2), senior = steps(club, 3)}
end

answer[1268] = function(asked, club)
  local kind = KINDS[asked.type] or refuse("没有这支基金")
  if club.funds.growth then refuse("已经购买过基金") end
  spend{[DIAMOND] = kind.price}
  club.funds.growth = asked.type
  return {diamond = club.diamond}
end

answer[1269] = function(asked, club)
  local step = find(steps(club, math.floor(asked.id / 100)), {id = asked.id})
  if step.awardStatus ~= READY then refuse("还不能领取") end
  club.funds.taken[asked.id] = true
  gain{[DIAMOND] = step.diamond}
  return {diamond = club.diamond}
end

extend(1037, function(data, _, club) data.growStatus = flag(club.funds.growth) end)

-- ---- packages that become cheaper
local PACKAGES = {{name = "训练礼包", price = 200, goods = "717-20#732-5#742-5", sold = 260}, {name = "招募礼包", price = 500, goods = "701-5#706-10", sold = 120, most = 3},
                  {name = "补给礼包", price = 100, goods = "713-50000#717-5", sold = 30}, {name = "至尊礼包", price = 1000, goods = "701-10#732-20#742-20", sold = 430},
                  {name = "装备礼包", price = 300, goods = "742-30", sold = 0}}
local DISCOUNTS = {{off = 9, from = 50}, {off = 8, from = 100}, {off = 7, from = 200}, {off = 5, from = 400}}

local function package(club, id)
  local one, bought = PACKAGES[id], club.funds.bought[id] or 0
  local sold, discount = one.sold + bought, 0
  for _, level in ipairs(DISCOUNTS) do
    if sold >= level.from then discount = level.off end
  end
  local price = discount > 0 and math.floor(one.price * discount / 10) or one.price
  local left = one.most and one.most - bought or -1
  return {pakcageId = id, packageName = one.name, discount = discount, status = flag(left == 0), buyStatus = flag(left == 0), buyCount = sold,
          price = one.price, nowPrice = price, buyPrice = price, remainBuyCount = left, propList = goods(one.goods),
          discountList = list(DISCOUNTS, function(level, place)
            local following = DISCOUNTS[place + 1]
            return {desDisCount = level.off, needCount = level.from, limitCount = following and following.from or 600}
          end)}
end

-- At the end, the club gets back what it has paid above the final price. Older clubs have no record of what they paid.
local function refund(club)
  local diamonds = 0
  for id, bought in pairs(club.funds.bought) do
    diamonds = diamonds + math.max(0, (club.funds.cost[id] or 0) - bought * package(club, id).nowPrice)
  end
  return diamonds
end

local mails, SALE = require "Email", 1756
mails.prize(SALE, "超值购", "礼包降价了，多付的钻石已经返还。")
function weekly.funds(club)
  local diamonds = refund(club)
  if diamonds > 0 then mails.send(club, SALE, goods{[DIAMOND] = diamonds}) end
  merge(club.funds, {bought = {}, cost = {}})
end

answer[SALE] = function(_, club)
  return {countDown = secondsLeft(7), remissionDiamond = refund(club), diamond = club.diamond, status = flag(club.funds.saleOver),
          packageList = list(PACKAGES, function(_, id) return package(club, id) end)}
end

answer[1757] = function(asked, club)
  local one = package(club, PACKAGES[asked.mallId] and asked.mallId or refuse("没有这个礼包"))
  if one.status ~= 0 then refuse("购买次数不足") end
  spend{[DIAMOND] = one.buyPrice}
  local funds, id = club.funds, asked.mallId
  funds.bought[id], funds.cost[id] = (funds.bought[id] or 0) + 1, (funds.cost[id] or 0) + one.buyPrice
  return {diamond = club.diamond, propList = gain(one.propList)}
end

-- ---- the luxury sign-in
local SIGN_PRIZES = {"714-50", "717-20", "732-10", "742-10", "701-5"}
local SIGN_DAYS = 15

function start.paidThisMonth() return timesDone("paid") end  -- in diamonds

-- The event begins again with each month.
function daily.paidThisMonth(club, days)
  if clock().day > days then return end
  merge(club.funds, {signed = 0, reached = 0})
  club.paidThisMonth = 0
end

-- Each day with a recharge counts.
after("paid", function(diamonds, club)
  local funds = club.funds
  club.paidThisMonth = club.paidThisMonth + diamonds
  if funds.paidOn ~= today() then funds.paidOn, funds.reached = today(), math.min(SIGN_DAYS, funds.reached + 1) end
end)

answer[1515] = function(_, club)
  local signed = club.funds.signed
  return {count = club.funds.reached, awardNum = signed, remainingTime = select(2, thisMonth()), sumMoney = club.paidThisMonth / 10, awardList = list(range(1, SIGN_DAYS), function(day)
    return {day = day, awardStatus = day <= signed and TAKEN or day == signed + 1 and day <= club.funds.reached and READY or LOCKED,
            propList = goods(SIGN_PRIZES[(day - 1) % #SIGN_PRIZES + 1])}
  end)}
end

answer[1516] = function(_, club)
  if club.funds.signed >= club.funds.reached then refuse("今天还不能领取") end
  club.funds.signed = club.funds.signed + 1
  return {awardList = gain(SIGN_PRIZES[(club.funds.signed - 1) % #SIGN_PRIZES + 1])}
end

extend(1627, function(data, _, club)
  data.fundStatus = flag(statusOf(club.funds) == DUE)
  data.rechargeActivityStatus = flag(club.funds.signed < club.funds.reached)
end)
