-- Payments with real money. A feature defines what its product delivers when the store channel has reported the
-- payment:
--   require("Store/order").sell(301, 6, function(club) gain{[717] = 5} end)  -- the recharge id, its price
local DIAMONDS_A_YUAN = 10  -- number of diamonds that count towards the VIP level
local orders, products = {}, {}

function orders.sell(rechargeId, money, deliver)
  assert(not products[rechargeId], "recharge id " .. rechargeId .. " is sold already")
  products[rechargeId] = {money = money, deliver = deliver}
end

function start.orders() return {} end  -- the recharge id of each order; false once it is paid

answer[1162] = function(asked, club)
  table.insert(club.orders, asked.rechargeId)
  return {orderId = "sample-" .. milliseconds(), notifyUrl = address() .. "game/paid?order=" .. #club.orders}
end

local function lastUnpaid(club)
  for order = #club.orders, 1, -1 do
    if club.orders[order] then return order end
  end
end

-- The store channel reports a payment. Without a number it is for the last order that is not paid.
function answer.paid(asked, club)
  local order, diamonds = asked.order or lastUnpaid(club) or 0, club.diamond
  local product = products[club.orders[order]]
  if not product then return object() end
  club.orders[order] = false
  product.deliver(club)
  club.vipDiamond = club.vipDiamond + product.money * DIAMONDS_A_YUAN
  gain{[LEGEND_POINTS] = product.money}
  did("paid", product.money * DIAMONDS_A_YUAN)
  diamonds = club.diamond - diamonds
  for _, level in ipairs(rows("common_vip", {}, "level")) do
    if club.vipDiamond >= level.diamond then club.vip = math.max(club.vip, level.level) end
  end
  return bare{code = 200, data = object(), msg = "示例支付，未扣真钱：" .. (diamonds > 0 and "钻石 +" .. diamonds or "礼包已送达") .. "，传奇点 +" .. product.money}
end

return orders
