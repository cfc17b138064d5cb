local orders = require "Store/order"

local MONTH_CARD, DOUBLED, DAY, MOST_EXCHANGED = 1, 2, 86400, 1000
local PACKS = {
  {id = 1, money = 25, amount = 250, largess = 100, icon = 753, type = MONTH_CARD, day = 30},
  {id = 2, money = 6, amount = 60, largess = 60, icon = 714, type = DOUBLED},
  {id = 3, money = 30, amount = 300, largess = 30, icon = 714},
  {id = 4, money = 68, amount = 680, largess = 100, icon = 751},
  {id = 5, money = 98, amount = 980, largess = 160, icon = 751},
  {id = 6, money = 128, amount = 1280, largess = 240, icon = 752},
  {id = 7, money = 198, amount = 1980, largess = 450, icon = 752},
  {id = 8, money = 328, amount = 3280, largess = 800, icon = 753},
  {id = 9, money = 648, amount = 6480, largess = 2000, icon = 753},
}

function start.recharge()
  return {points = by{newcomer = 0, manager = 300, veteran = 2000}, exchanged = 0,
          cardEnds = by{newcomer = 0, manager = now() + 6 * DAY + 5000, veteran = now() + 20 * DAY}}
end

for _, pack in ipairs(PACKS) do
  orders.sell(pack.id, pack.money, function(club)
    if pack.type == MONTH_CARD then club.recharge.cardEnds = math.max(club.recharge.cardEnds, now()) + pack.day * DAY end
    gain{[DIAMOND] = pack.amount + (pack.type == MONTH_CARD and 0 or pack.largess)}
  end)
end

answer[1054] = function(_, club)
  return {legendPointNum = club.recharge.points, changedChips = club.recharge.exchanged,
          list = list(PACKS, function(pack) return merge({type = 0, day = 0, remainDay = 0, pid = "pack" .. pack.id}, pack) end)}
end

answer[1701] = function(_, club)
  local left = math.max(0, club.recharge.cardEnds - now())
  return {rechargeId = PACKS[1].id, remainingTime = left, dayCount = math.floor(left / DAY)}
end

answer[2159] = function(asked, club)
  local own = club.recharge
  if asked.chips < 1 or asked.chips > math.min(own.points, MOST_EXCHANGED - own.exchanged) then refuse("传奇点不足") end
  own.points, own.exchanged = own.points - asked.chips, own.exchanged + asked.chips
  gain{[DIAMOND] = asked.chips}
  return {chips = own.points, diamond = club.diamond, changedChips = own.exchanged}
end
