local orders = require "Store/order"

local MONTH_CARD, DOUBLED, MOST_EXCHANGED = 1, 2, 1000
local NOBLE_BADGE = 1148  -- icon of the noble card
local PACKS = {
  {id = 1, money = 18, amount = 250, largess = 100, icon = 753, type = MONTH_CARD, day = 30},
  {id = 2, money = 6, amount = 60, largess = 60, icon = 714, type = DOUBLED},
  {id = 3, money = 30, amount = 300, largess = 30, icon = 714},
  {id = 4, money = 68, amount = 680, largess = 100, icon = 751},
  {id = 5, money = 98, amount = 980, largess = 160, icon = 751},
  {id = 6, money = 128, amount = 1280, largess = 240, icon = 752},
  {id = 7, money = 198, amount = 1980, largess = 450, icon = 752},
  {id = 8, money = 328, amount = 3280, largess = 800, icon = 753},
  {id = 9, money = 648, amount = 6480, largess = 2000, icon = 753},
  {id = 10, money = 88, amount = 880, largess = 60, icon = NOBLE_BADGE, type = MONTH_CARD, day = 30},
  {id = 11, money = 238, amount = 2380, largess = 60, icon = NOBLE_BADGE, type = MONTH_CARD, day = 90},
  {id = 12, money = 888, amount = 8880, largess = 60, icon = NOBLE_BADGE, type = MONTH_CARD, day = 365},
}

function start.recharge()
  return {exchanged = 0, cardEnds = by{newcomer = 0, manager = now() + 6 * DAY + 5000, veteran = now() + 20 * DAY},
          nobleEnds = by{newcomer = 0, manager = now() + secondsToMidnight() + 11 * DAY, veteran = 0}}
end

-- The privileges 2 and 4 are those of nobles.
local function setNoble(club, isNoble)
  club.privilege = club.privilege > 2 and 3 + flag(isNoble) or isNoble and 2 or 0
end

local function lengthen(own, ends, days) own[ends] = math.max(own[ends], now()) + days * DAY end

for _, pack in ipairs(PACKS) do
  orders.sell(pack.id, pack.money, function(club)
    gain{[DIAMOND] = pack.amount + (pack.type == MONTH_CARD and 0 or pack.largess)}
    if pack.icon == NOBLE_BADGE then
      lengthen(club.recharge, "nobleEnds", pack.day)
      setNoble(club, true)
    elseif pack.type == MONTH_CARD then
      lengthen(club.recharge, "cardEnds", pack.day)
    end
  end)
end

local function morning() return now() + secondsToMidnight() - DAY end

-- Each day of a card gives its diamonds, also the day on which it ends.
function daily.recharge(club)
  local own = club.recharge
  if own.cardEnds >= morning() then gain{[DIAMOND] = PACKS[1].largess} end
  if own.nobleEnds >= morning() then gain{[DIAMOND] = PACKS[10].largess} end
  if own.nobleEnds <= now() then setNoble(club, false) end
end

function login.recharge(data, club) data.privilegeDay = math.max(0, math.ceil((club.recharge.nobleEnds - now()) / DAY)) end
extend(1037, function(data, _, club) login.recharge(data, club) end)

answer[1054] = function(_, club)
  return {legendPointNum = count(LEGEND_POINTS), changedChips = club.recharge.exchanged,
          list = list(PACKS, function(pack) return merge({type = 0, day = 0, remainDay = 0, pid = "pack" .. pack.id}, pack) end)}
end

answer[1701] = function(_, club)
  local ends = club.recharge.cardEnds
  return {rechargeId = PACKS[1].id, remainingTime = math.max(0, ends - now()), dayCount = math.max(0, math.floor((ends - morning()) / DAY))}
end

answer[2159] = function(asked, club)
  local own = club.recharge
  if asked.chips < 1 or asked.chips > MOST_EXCHANGED - own.exchanged then refuse("兑换次数不足") end
  spend{[LEGEND_POINTS] = asked.chips}
  own.exchanged = own.exchanged + asked.chips
  gain{[DIAMOND] = asked.chips}
  return {chips = count(LEGEND_POINTS), diamond = club.diamond, changedChips = own.exchanged}
end

return {monthCard = PACKS[1]}
