-- The monthly sign-in.
-- Each day has an item, its number, and the VIP level from which it is doubled.
local DAYS = {
  {701, 1, 0}, {714, 20, 0}, {717, 3, 0}, {1135, 1, 0}, {706, 2, 0}, {709, 30, 0}, {714, 20, 1}, {742, 2, 0},
  {713, 50000, 0}, {1135, 1, 0}, {701, 2, 0}, {714, 40, 0}, {717, 6, 0}, {1135, 2, 2}, {706, 4, 0}, {709, 60, 0},
  {714, 40, 0}, {742, 4, 0}, {713, 100000, 0}, {1135, 2, 0}, {701, 3, 3}, {714, 60, 0}, {717, 9, 0}, {1135, 3, 0},
  {706, 6, 0}, {709, 90, 0}, {714, 60, 0}, {742, 6, 4}, {713, 150000, 0}, {1135, 3, 0}, {701, 4, 0},
}
local BOXES = {
  {
    count = 3,
    propList = {{id = 714, num = 30, type = 3}, {id = 706, num = 3, type = 3}, {id = 742, num = 2, type = 3}},
  },
  {
    count = 8,
    propList = {{id = 714, num = 80, type = 3}, {id = 706, num = 8, type = 3}, {id = 1135, num = 1, type = 3}},
  },
  {
    count = 15,
    propList = {{id = 714, num = 150, type = 3}, {id = 1135, num = 3, type = 3}, {id = 734, num = 2, type = 3}},
  },
  {
    count = 25,
    propList = {{id = 714, num = 300, type = 3}, {id = 1135, num = 5, type = 3}, {id = 798, num = 1, type = 3}},
  },
}
local LATE_PRICE = 20  -- price of the first day that is signed late; each further one costs that much more

local MOST_CHANCES = 5  -- to sign late; each recharge gives another

function start.signIn() return {month = clock().month, days = by{newcomer = 0, manager = 2}, late = 0, chances = 1, boxes = {}} end
function daily.signIn(club)
  if club.signIn.month ~= clock().month then club.signIn = {month = clock().month, days = 0, late = 0, chances = 1, boxes = {}} end
end
after("paid", function(_, club) club.signIn.chances = math.min(MOST_CHANCES, club.signIn.chances + 1) end)

local function signedToday(club) return club.signIn.last == today() end
local function latePrice(club) return LATE_PRICE * (club.signIn.late + 1) end

local function sign(club)
  club.signIn.days = club.signIn.days + 1
  local day = DAYS[club.signIn.days] or refuse("本月已经签满")
  local isDoubled = day[3] > 0 and club.vip >= day[3]
  return drops(gain{[day[1]] = isDoubled and 2 * day[2] or day[2]})
end

local function boxStatus(club, id) return club.signIn.boxes[id] and 2 or flag(club.signIn.days >= BOXES[id].count) end

extend(1520, function(data, _, club)
  data.signStatus = flag(#list(BOXES, function(_, id) return boxStatus(club, id) == 1 end) > 0)
end)
function login.signIn(data, club) data.dayStatus = flag(signedToday(club)) end

answer[1044] = function(_, club)
  return {
    type = flag(signedToday(club)), day = club.signIn.days, month = clock().month, newDay = clock().day,
    addCount = club.signIn.late, addSumCount = club.signIn.chances, maxSumCount = MOST_CHANCES, reduDiamond = latePrice(club),
    siginList = list(DAYS, function(day, n)
      return {id = n, day = n, status = flag(n <= club.signIn.days), propType = ITEM, propId = day[1], propNum = day[2],
              icon1 = 0, icon2 = 0, icon3 = "", vipLevel = day[3]}
    end),
    awardList = list(BOXES, function(box, id) return merge({id = id, awardStatus = boxStatus(club, id)}, box) end),
  }
end

answer[1045] = function(_, club)
  if signedToday(club) then refuse("今天已经签到") end
  club.signIn.last = today()
  return {list = sign(club)}
end

answer[1501] = function(_, club)
  if club.signIn.late >= club.signIn.chances then refuse("补签次数已用完") end
  spend{[DIAMOND] = latePrice(club)}
  club.signIn.late = club.signIn.late + 1
  return {list = sign(club), diamond = club.diamond, reduDiamond = latePrice(club)}
end

answer[1502] = function(asked, club)
  if not BOXES[asked.id] or boxStatus(club, asked.id) ~= 1 then refuse("现在不能领取") end
  club.signIn.boxes[asked.id] = true
  return {awardList = gain(BOXES[asked.id].propList)}
end
