-- Bags for team levels, the opening gift, and the red packet of diamonds.
local LEVEL_BAGS, OPENING, PACKET = 35, 68, 45
local LEVELS = {5, 10, 15, 20, 25, 30, 35, 40, 45, 50, 60, 70}
local READY, TAKEN, TO_COME = 0, 1, 2

for _, type in ipairs{LEVEL_BAGS, OPENING, PACKET} do activity[type] = 5200 + type end

-- ---- the bags
function start.levelBags()
  local first = by{newcomer = 0, manager = 6, veteran = 8}
  return {taken = list(range(1, first), function() return true end)}
end

local function bags(club, withLevel)
  return list(LEVELS, function(level, id)
    return {id = id, name = "球队达到" .. level .. "级", level = withLevel and level or nil,
            status = club.levelBags.taken[id] and TAKEN or club.level >= level and READY or TO_COME,
            propList = goods(("713-%d#981-%d#717-%d"):format(1000 * level, level, math.floor(level / 5) + 1))}
  end)
end

function login.levelBags(data, club)
  data.levelPackageCount = #list(bags(club), function(bag) return bag.status == READY and bag or nil end)
end

answer[1042] = function(_, club) return bags(club, true) end

local function open(asked, club)
  local bag = find(bags(club), {id = asked.levelId}) or refuse("没有这个礼包")
  if bag.status ~= READY then refuse("还不能领取") end
  club.levelBags.taken[bag.id] = true
  return {list = drops(gain(bag.propList)), levelList = bags(club)}
end

answer[1043] = open
answer[1488] = open

-- ---- the opening gift
local COMMON, EXTRA = "713-50000#981-10", "701-3#706-3#742-5"

function start.openingGift() return {taken = false} end
daily.openingGift = {taken = false}
extend(1627, function(data, _, club) data.startPackageStatus = flag(not club.openingGift.taken) end)

answer[1753] = function(_, club)
  return {awardStatus = club.openingGift.taken and 2 or 1, doubleStatus = 1, pubPropList = goods(COMMON),
          extPropList = goods(EXTRA)}
end

answer[1754] = function(_, club)
  if club.openingGift.taken then refuse("今天的礼包已经领取") end
  club.openingGift.taken = true
  return {desc = "鸿运当头，奖励翻倍！", doubleStatus = 1, propList = gain("713-100000#981-20#701-3")}
end

-- ---- the red packet
local NAMES = {"第一天", "第二天", "第三天", "第四天", "第五天", "第六天", "第七天"}
local DIAMONDS, SHOWN = {50, 60, 100, 80, 150, 100, 200}, 4  -- the page has room for today and the days around it

function start.diamondPacket() return {taken = false} end
daily.diamondPacket = {taken = false}
extend(1037, function(data, _, club) data.diamondStatus = flag(not club.diamondPacket.taken) end)

answer[1563] = function(_, club)
  local taken, first = club.diamondPacket.taken, math.min(weekday(), #NAMES - SHOWN + 1)
  return {activityStatus = 2, timeDesc = thisWeek(), desc = "",
          awardTime = taken and "今天的红包已领取，明天再来吧" or "今天可以领取" .. NAMES[weekday()] .. "的红包",
          awardNewTime = "明天可以领取下一个红包", awardStatus = taken and 2 or 1,
          awardList = list(range(first, first + SHOWN - 1), function(day)
            return {dayTime = NAMES[day], type = ITEM, propId = DIAMOND, propNum = DIAMONDS[day]}
          end)}
end

answer[1564] = function(_, club)
  if club.diamondPacket.taken then refuse("今天的红包已经领取") end
  club.diamondPacket.taken = true
  return {awardStatus = 2, awardList = gain{[DIAMOND] = DIAMONDS[weekday()]}}
end
