-- A wheel of eight sectors. The game knows before a spin on which sector it will stop. Ten spins at once stop on the
-- same one.
local SPIN, CLAIM = 1, 2
local READY, FINISHED, OPEN = 0, 1, 2
local SECTORS = {"717-10", "713-20000", "742-5", "701-1", "732-5", "714-30", "981-10", "706-1"}
local AWARDS = {[SPIN] = {id = 8801, demand = 10, total = 5, goods = "701-1#717-10"}, [CLAIM] = {id = 8802, demand = 2, total = 2, goods = "992-1#714-50"}}

activity[88] = 5688

function start.celebrationWheel()
  return {left = by{newcomer = 12, manager = 13, veteran = 60}, used = by{newcomer = 0, manager = 8, veteran = 0}, claims = {0, 0}}
end

local DIAMONDS_A_SPIN = 60  -- recharged diamonds
weekly.celebrationWheel = {left = 12, used = 0, claims = {0, 0}}
after("paid", function(diamonds, club)
  club.celebrationWheel.left = club.celebrationWheel.left + math.floor(diamonds / DIAMONDS_A_SPIN)
end)

local function sectorOf(wheel) return wheel.used * 3 % #SECTORS + 1 end

local function counted(wheel, kind) return kind == SPIN and wheel.used or wheel.claims[SPIN] end

-- Returns how often an award was reached.
local function reached(wheel, kind)
  return math.min(AWARDS[kind].total, math.floor(counted(wheel, kind) / AWARDS[kind].demand))
end

local function awards(wheel)
  return list(AWARDS, function(award, kind)
    local taken = wheel.claims[kind]
    local missing = (taken + 1) * award.demand - counted(wheel, kind)
    return {awardId = award.id, demand = math.max(0, missing), getNo = taken, totalNo = award.total, propList = goods(award.goods),
            status = taken >= award.total and FINISHED or reached(wheel, kind) > taken and READY or OPEN}
  end)
end

answer[1969] = function(_, club)
  local wheel = club.celebrationWheel
  return {countDown = secondsLeft(7), remainNum = wheel.left, useNum = wheel.used, dialNo = sectorOf(wheel),
          userAwardRespList = awards(wheel),
          dialRespList = list(SECTORS, function(prize, place) return {dialNo = place, icon = place, propList = goods(prize)} end)}
end

answer[1970] = function(asked, club)
  local wheel = club.celebrationWheel
  if asked.turnNum < 1 or wheel.left < asked.turnNum then refuse("转盘次数不足") end
  local won = {}
  for _ = 1, asked.turnNum do
    for _, one in ipairs(gain(SECTORS[sectorOf(wheel)])) do won[#won + 1] = one end
    wheel.left, wheel.used = wheel.left - 1, wheel.used + 1
  end
  return {propList = won}
end

answer[1971] = function(asked, club)
  local wheel = club.celebrationWheel
  for kind, award in ipairs(AWARDS) do
    if award.id == asked.awardId and reached(wheel, kind) > wheel.claims[kind] then
      wheel.claims[kind] = wheel.claims[kind] + 1
      return {userAwardRespList = awards(wheel), propList = gain(award.goods)}
    end
  end
  refuse("还不能领取")
end

extend(1627, function(data, _, club)
  data.anniversaryGiftsStatus = flag(find(awards(club.celebrationWheel), {status = READY}))
end)
