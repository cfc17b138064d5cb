-- The coaches on offer. Each refresh shows the next ones of the catalogue.

local Coach = require "Coach"
local VOUCHER, SENIOR_PRICE, REFRESH_PRICE = 781, 400, 20
local SENIOR_ONLY = "高级猎头"

function start.coachOffers() return {round = 0, signed = {}} end

local function offers(club)
  local catalogue = list(rows("common_coach_info", {atlas_open = 1}), function(info)
    if info.road ~= SENIOR_ONLY then return info end
  end)
  local places = Coach.openPlaces(3)
  return list(places, function(place, index)
    local info = catalogue[(club.coachOffers.round * #places + index) * 3 % #catalogue + 1]
    local owned = find(club.coaches.list, {coachId = info.coach_id})
    local star, best = owned and owned.star or 1, info.quality == 3
    return {
      recruitId = place.id, coachId = info.coach_id, coachStatus = flag(not owned), coachStar = star,
      coachNum = owned and owned.num or 0,
      needStarNum = row("common_coach_grow", {add_type = info.quality, star = star}).need_star,
      buyType = best and 1 or 2, price = best and 200 or 20000 * info.quality,
      recruitStatus = flag(club.coachOffers.signed[place.id]),
    }
  end)
end

answer[1205] = function(_, club)
  return {diamond = club.diamond, usePropCount = SENIOR_PRICE, propNum = count(VOUCHER), recrutiList = offers(club)}
end

answer[1206] = function(_, club)
  spend{[DIAMOND] = REFRESH_PRICE}
  club.coachOffers = {round = club.coachOffers.round + 1, signed = {}}
  return {diamond = club.diamond, recrutiList = offers(club)}
end

answer[1207] = function(asked, club)
  local offer = find(offers(club), {recruitId = asked.recruitId, recruitStatus = 0}) or refuse("名单已经更新", 4206)
  spend{[offer.buyType == 1 and DIAMOND or COIN] = offer.price}
  gain{type = Coach.GOODS, id = offer.coachId}
  club.coachOffers.signed[offer.recruitId] = true
  return {diamond = club.diamond, coin = tostring(club.coin), recrutiList = offers(club)}
end

answer[1245] = function()
  return {list = list({20000003, 20000006, 20000010, 20000107}, function(id) return {coachId = id} end)}
end

answer[2260] = function(asked)
  if not row("common_coach_info", {coach_id = asked.coachId, quality = 3}) then refuse("没有这名教练") end
  spend{[VOUCHER] = SENIOR_PRICE * asked.count}
  gain{type = Coach.GOODS, id = asked.coachId, num = asked.count}
  return {property = count(VOUCHER)}
end
