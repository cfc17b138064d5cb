local own = require("Coach").own
local AWAKENING_ITEM, VOUCHER, TRANSFER_ITEMS = 776, 781, {1105, 1132}
local SLOTS = {"mastery", "adept"}

local function useCards(coach, cards)
  if coach.num < cards then refuse("教练卡不足") end
  coach.num = coach.num - cards
end

local function cardsAt(coach, star)
  local quality = row("common_coach_info", {coach_id = coach.coachId}).quality
  return row("common_coach_grow", {add_type = quality, star = star}).need_star
end

answer[1213] = function(asked)
  local coach = own(asked.coachId)
  if coach.star >= 7 then refuse("已经是最高星级") end
  useCards(coach, cardsAt(coach, coach.star))
  coach.star = coach.star + 1
  return {num = coach.num}
end

answer[2258] = function(asked)
  local coach = own(asked.coachId)
  local cost = row("common_coach_awaken", {level = coach.awaken + 1}) or refuse("已经完全觉醒")
  useCards(coach, cost.need_count)
  spend(cost.level_prop)
  coach.awaken = coach.awaken + 1
  return {num = coach.num, propList = counts{AWAKENING_ITEM}}
end

answer[2302] = function(asked)
  local coach, cards, items = own(asked.coachId), 0, 0
  if not row("common_coach_info", {coach_id = coach.coachId, quality = 3}) then refuse("只有最高品质的教练可以重置") end
  if asked.reduceStar >= coach.star or asked.reduceAwaken > coach.awaken then refuse("不能重置这么多") end
  for _ = 1, asked.reduceStar do
    coach.star = coach.star - 1
    cards = cards + cardsAt(coach, coach.star)
  end
  for _ = 1, asked.reduceAwaken do
    local cost = row("common_coach_awaken", {level = coach.awaken})
    cards, items, coach.awaken = cards + cost.need_count, items + goods(cost.level_prop)[1].num, coach.awaken - 1
  end
  return {num = coach.num, coachRespVo = coach,
          propList = gain{[VOUCHER] = 400 * cards, [AWAKENING_ITEM] = items > 0 and math.ceil(items * 4 / 5) or nil}}
end

-- ---- formations

local function slotOf(asked) return own(asked.coachId), SLOTS[asked.position] or refuse("没有这个栏位") end

answer[1934] = function(asked)
  local coach, slot = slotOf(asked)
  coach[slot .. "Format"], coach[slot .. "Level"] = asked.formatId, 0
  return object()
end

answer[1935] = function(asked)
  local coach, slot = slotOf(asked)
  local cost = row("common_coach_study", {level = coach[slot .. "Level"] + 1}) or refuse("已经是最高等级")
  spend{[cost.prop_id1] = cost.prop_num1, [cost.prop_id2] = cost.prop_num2}
  coach[slot .. "Level"] = cost.level
  return {propNum1 = count(cost.prop_id1), propNum2 = count(cost.prop_id2)}
end

answer[1937] = function(asked, club)
  local coach, slot = slotOf(asked)
  spend{[DIAMOND] = 50}
  coach[slot .. "Format"] = asked.formatId
  return {diamond = club.diamond}
end

-- ---- transfer

local function pay(bit, value)
  local price = sql(("select * from common_player_inherit_consume where inherit_type = %d and grow_type_max >= %d " ..
                     "order by grow_type_max"):format(bit, value))[1]
  spend(price.prop_str)
  spend{[COIN] = price.coin}
end

local function transferForm(coach)
  return {coachId = coach.coachId, position = coach.position, coachLevel = coach.level, coachStar = coach.star,
          coachNum = coach.num, masteryFormat = coach.masteryFormat, masteryLevel = coach.masteryLevel,
          adeptFormat = coach.adeptFormat, adeptLevel = coach.adeptLevel}
end

answer[2167] = function(asked, club)
  local source, target, returned = own(asked.sourceId), own(asked.targetId), {}
  local function wants(bit) return math.floor(asked.optionNum / bit) % 2 == 1 end
  local function seconds(coach) return row("common_coach_level", {level = coach.level}).level_time end
  if wants(32768) and source.level > 1 then
    pay(32768, source.level)
    local reached = sql("select max(level) as level from common_coach_level where level_time <= " .. seconds(source) + seconds(target))[1]
    source.level, target.level = 1, math.min(reached.level, club.level)
  end
  for slot, bit in sorted{mastery = 65536, adept = 131072} do
    if wants(bit) and source[slot .. "Level"] > 0 then
      pay(bit, source[slot .. "Level"])
      for _, step in ipairs(sql("select * from common_coach_study where level <= " .. source[slot .. "Level"])) do
        returned[step.prop_id1] = (returned[step.prop_id1] or 0) + step.prop_num1
        if step.prop_num2 > 0 then returned[step.prop_id2] = (returned[step.prop_id2] or 0) + step.prop_num2 end
      end
      source[slot .. "Format"], source[slot .. "Level"] = 0, 0
    end
  end
  return {coin = tostring(club.coin), sourceCoach = transferForm(source), targetCoach = transferForm(target),
          costPropList = list(TRANSFER_ITEMS, function(item) return {type = ITEM, id = item, num = count(item)} end),
          returnPropList = gain(returned)}
end
