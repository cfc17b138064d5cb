-- The honour store, whose limits are reset each midnight, and the exchange of goods for its score.
local SCORE, PACK = 1142, 4
local OFFERS = {
  {propId = 1125, propNum = 10, price = 400, maxNum = 5},
  {propId = 754, propType = PACK, propName = "荣誉养成礼包", price = 900, maxNum = 1, number = 1, pack = {[1125] = 10, [1124] = 5, [717] = 20}},
  {propId = 1124, propNum = 5, price = 300, maxNum = 10},
  {propId = 717, propNum = 20, price = 100, maxNum = 0},
  {propId = 1045, propNum = 2, price = 250, maxNum = 20},
  {propId = 1143, propNum = 10, price = 200, maxNum = 10},
  {propId = 742, propNum = 5, price = 120, maxNum = 5},
  {propId = 714, propNum = 100, price = 800, maxNum = 2, vip = 6},
  {propId = 734, propNum = 5, price = 350, maxNum = 10},
  {propId = 1146, propNum = 1, price = 600, maxNum = 3},
}

function start.honourStore() return {} end  -- by offer: {day, count}

extend(1627, function(data) data.honorMallStatus = 1 end)

local function bought(id, club)
  local record = club.honourStore[id]
  return record and record.day == today() and record.count or 0
end

answer[2216] = function(_, club)
  return {remainTime = secondsToMidnight(), mallList = list(OFFERS, function(offer, id)
    local item = row("common_property", {type = offer.propId})
    local shown = merge({id = id, type = 2, club = 0, number = 0, propType = ITEM, propIcon = offer.propId, propNum = 1,
                         propName = item.name .. " ×" .. (offer.propNum or 1), prop = SCORE, vip = 0, sort = id,
                         buyNum = bought(id, club), icon = offer.propId, icon2 = 0, icon3 = "", cardName = item.name,
                         desc = item.desc}, copy(offer))
    shown.propList, shown.pack = offer.pack and goods(offer.pack), nil
    return shown
  end)}
end

answer[2217] = function(asked, club)
  local offer = OFFERS[asked.id] or refuse("商品已经下架")
  local total = bought(asked.id, club) + asked.num
  if asked.num < 1 or offer.maxNum > 0 and total > offer.maxNum then refuse("已达到购买上限") end
  spend{[SCORE] = offer.price * asked.num}
  club.honourStore[asked.id] = {day = today(), count = total}
  local awards = gain(offer.pack or {[offer.propId] = offer.propNum * asked.num})
  return {propNum = count(SCORE), awardList = awards}
end

answer[2215] = function(asked)
  local score, left = 0, {}
  for id, units in asked.mallId:gmatch("(%d+)-(%d+)") do
    local rate = row("common_honor_mall_info", {id = tonumber(id)}) or refuse("不能兑换")
    spend{[rate.prop_id] = rate.prop_num * units}
    score = score + rate.price * units
    left[#left + 1] = {propertyId = rate.prop_id, num = count(rate.prop_id)}
  end
  return {awardList = gain{[SCORE] = score}, userPropList = left}
end
