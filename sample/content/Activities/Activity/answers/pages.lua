-- The activities of one page each. The id of each is 5200 plus its type.
local SEVEN_DAYS, CAREER, DISCOUNT, WORLD_RANK, WEEK_STAR, NOBLE, MONTH_CARD, PEAK = 3, 9, 14, 15, 21, 34, 59, 64
local GOODS_SHOP = 2

for _, type in ipairs{SEVEN_DAYS, CAREER, DISCOUNT, WORLD_RANK, WEEK_STAR, NOBLE, MONTH_CARD, PEAK} do
  activity[type] = 5200 + type
end

local function head(title, desc) return {titile = title, desc = desc, remainingTime = secondsLeft(7), jump = 0} end

-- Events that double a reward at weekends.
for command, texts in pairs{
  [1177] = {"周末双倍欧元", "每周六和周日参加生涯赛，获得的欧元全部翻倍。扫荡同样有效，快去带领球队征战吧！"},
  [1254] = {"双倍积分", "每周六和周日参加世界排名挑战，每场比赛获得的积分翻倍。积分可以在积分商店兑换道具。"},
  [1747] = {"巅峰活动", "每周六和周日参加巅峰竞技，每场比赛获得的巅峰积分翻倍。\n组建最强的队伍，向更高的排名发起冲击吧！"},
} do
  answer[command] = function() return head(unpack(texts)) end
end

answer[1238] = function()
  return merge(head("限时折扣", "活动期间，道具商城的以下商品打折出售，数量有限，售完即止。"), {
    propList = require("Store/shops").discounted(GOODS_SHOP)})
end

answer[1698] = function()
  local card = require("Store/recharge").monthCard
  return {remainingTime = secondsLeft(7), desc = "购买月卡后，每天登录都可以领取钻石。", rechargeId = card.id, price = card.money,
          dayCount = card.day}
end

answer[1349] = function()
  return {title = "本周之星", desc = "", remainingTime = secondsLeft(7), startTime = dayAhead(1 - weekday()), endTime = dayAhead(7 - weekday()),
          formatId = theClub().formatId,
          list = list(range(1, 14), function(n)
            return {playerId = 10030000 + ((n + weeklySeason(0)) % 12 + 1) * 100 + (n - 1) % 11 + 1, position = n}
          end)}
end

-- ---- the seven-day login
local DAYS = {"714-50#713-20000", "714-80#706-2#717-5", "714-100#732-5#742-5", "714-150#713-100000#717-20",
              "714-200#706-5#981-20", "714-300#701-5#742-20", "1-10030210-1#3-714-500#3-701-10"}
local TO_COME, TAKEN, READY = 0, 1, 2

function start.sevenDays() return {taken = by{newcomer = 0, manager = 1, veteran = 2}} end

answer[1099] = function(_, club)
  local own = club.sevenDays
  return {day = own.taken, siginList = list(DAYS, function(awards, day)
    local ready = day == own.taken + 1 and own.last ~= today()
    return {id = day, day = day, status = day <= own.taken and TAKEN or ready and READY or TO_COME, awardList = goods(awards)}
  end)}
end

answer[1100] = function(_, club)
  local own = club.sevenDays
  if own.last == today() or own.taken == #DAYS then refuse("今天的奖励已经领取") end
  own.taken, own.last = own.taken + 1, today()
  return {list = list(goods(DAYS[own.taken]), function(one)
    if one.type == CARD then return {i = tostring(addCard(one.id).id), p = one.id, n = 1, t = CARD, l = 1} end
    return drops(gain(one))[1]
  end)}
end

-- ---- gift codes
local CODES = {GOAL2026 = "714-100#713-50000#706-3"}

function start.giftCodes() return {} end

answer[1060] = function(asked, club)
  local gift = CODES[asked.giftCode] or refuse("礼包码无效，试试 GOAL2026")
  if club.giftCodes[asked.giftCode] then refuse("这个礼包码已经使用过了") end
  club.giftCodes[asked.giftCode] = true
  return {list = gain(gift)}
end

-- ---- the limited recruitment
local LIMITED_RECRUIT = 66
activity[LIMITED_RECRUIT] = function() return by{newcomer = false, manager = 5200 + LIMITED_RECRUIT} end

answer[1750] = function() return {time = secondsLeft(7), propNum = 0, list = list({10030110, 10030107, 10030209, 10030306, 10030411, 10030501, 10030607},
  function(playerId) return {club = row("common_player_data", {player_id = playerId}).club, playerId = playerId} end)} end
