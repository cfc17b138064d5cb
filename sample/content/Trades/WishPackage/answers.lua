-- Packages with wishes. The first one is free.
local WISHES = {"3-701-2", "3-706-5", "3-717-20", "3-742-10", "3-981-20", "3-982-3", "3-992-1", "3-713-100000", "3-1013-5"}
local GEARS = {
  {gear = 1, money = 30, diamond = 300, slot = 5, totleCount = 2, rechargeId = 581, pid = "wish30"},
  {gear = 2, money = 0, diamond = 20, slot = 2, totleCount = 1, rechargeId = 0, pid = ""},
  {gear = 3, money = 6, diamond = 60, slot = 3, totleCount = 3, rechargeId = 582, pid = "wish6"}}
local PACKAGE = {wishId = 10, type = 4, id = 798, num = 1, icon1 = 798, icon2 = 0, icon3 = "", name = "神秘礼盒", desc = ""}

activity[212] = 5412

function start.wishes() return {chosen = {}, taken = {}} end
weekly.wishes = {chosen = {}, taken = {}}

local function wish(id)
  if id == PACKAGE.wishId then return goods("3-717-10#3-742-5") end
  return goods(WISHES[id] or refuse("没有这个愿望"))
end

local function candidates()
  local all = list(WISHES, function(prize, id) return merge({wishId = id}, goods(prize)[1]) end)
  all[#all + 1] = merge({propList = wish(PACKAGE.wishId)}, PACKAGE)
  return all
end

-- Gives the goods of the package, and counts it as taken.
local function take(club, gear)
  local own, all = club.wishes, {{id = DIAMOND, num = gear.diamond}}
  for _, id in ipairs(numbers(own.chosen[gear.gear] or refuse("请先选择愿望"))) do
    for _, one in ipairs(wish(id)) do all[#all + 1] = one end
  end
  own.taken[gear.gear] = (own.taken[gear.gear] or 0) + 1
  return gain(all)
end

local function gearOf(asked, club)
  local gear = find(GEARS, {gear = asked.gear}) or refuse("没有这个礼包")
  if (club.wishes.taken[gear.gear] or 0) >= gear.totleCount then refuse("已经购买过了") end
  return gear
end

answer[2290] = function(_, club)
  local own = club.wishes
  return {remainTime = secondsLeft(7), activityId = 5412, infoList = list(GEARS, function(gear)
    return merge({count = own.taken[gear.gear] or 0, idStr = own.chosen[gear.gear] or "", propList = candidates()}, gear)
  end)}
end
answer[2291] = function(asked, club) club.wishes.chosen[gearOf(asked, club).gear] = tostring(asked.idStr) end
answer[2292] = function(asked, club) gearOf(asked, club) end
answer[2309] = function(asked, club)
  local gear = gearOf(asked, club)
  if gear.money > 0 then refuse("这个礼包需要购买") end
  return {awardList = take(club, gear)}
end

for _, gear in ipairs(GEARS) do
  if gear.money > 0 then require("Store/order").sell(gear.rechargeId, gear.money, function(club) take(club, gear) end) end
end
