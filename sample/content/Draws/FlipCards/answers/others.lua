-- The daily choice of goods, and the big wheel.
local CHOICES = {{701, 2, 1}, {717, 20}, {706, 3}, {732, 10, 2}, {742, 10}, {981, 10}, {713, 100000}, {714, 50, 1}, {982, 5}}

activity[95] = 5295

function start.necessities() return {day = "", taken = 0} end

local function page(club)
  local own = club.necessities
  local taken = own.day == today() and own.taken or 0
  return {countDown = secondsLeft(7), status = flag(taken > 0), day = 3, goodsList = list(CHOICES, function(one, id)
    return {id = id, propId = one[1], propNum = one[2], hotStatus = one[3] or 0, status = flag(id == taken)}
  end)}
end

answer[2010] = function(_, club) return page(club) end
answer[2011] = function(asked, club)
  local own, one = club.necessities, CHOICES[asked.goodsId] or refuse("没有这件商品")
  if own.day == today() then refuse("今天已经领取过了") end
  own.day, own.taken = today(), asked.goodsId
  return {goodsResp = page(club), propList = gain{[one[1]] = one[2]}}
end

local TRY_AGAIN, SEGMENTS = 2, {"714-20", "713-20000", "717-5", "", "706-1", "742-2", "981-3", "701-1"}

function start.bigWheel() return {left = 3, spun = 0} end
daily.bigWheel = {left = 3}

answer[1081] = function(_, club) return {count = club.bigWheel.left} end
answer[1082] = function(_, club)
  local own = club.bigWheel
  if own.left < 1 then refuse("今天的次数已经用完") end
  own.left, own.spun = own.left - 1, own.spun + 1
  local segment = own.spun * 3 % #SEGMENTS + 1
  return {count = own.left, id = segment, type = SEGMENTS[segment] == "" and TRY_AGAIN or 1, awardList = gain(SEGMENTS[segment])}
end
