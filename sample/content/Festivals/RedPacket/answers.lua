-- Red packets: those with a share of a pool, those of the new year, and one that no screen opens. The id of each
-- activity is 5200 plus its type.
local REBATE, NEW_YEAR = 41, 44
local WAITING, OPEN = 0, 1
local IN_A_PACKET = {"714-28", "717-2", "714-66", "713-8888", "706-1", "714-18", "732-2", "714-88"}

activity[REBATE], activity[NEW_YEAR] = 5200 + REBATE, 5200 + NEW_YEAR

-- ---- the pool
local DIAMONDS_AN_OPENING = 300  -- recharged diamonds that give one packet

function start.redRebate() return {status = OPEN, free = 9, used = by{newcomer = 0, manager = 1}, pool = 888888, opened = 0, won = {}} end
daily.redRebate = {free = 9}
weekly.redRebate = {used = 0, pool = 888888, won = {}}

local function earned() return math.floor(timesDone("paid") / DIAMONDS_AN_OPENING) end


local function counts(club)
  local own = club.redRebate
  return {freeNum = own.free, otherNumZ = earned(), otherNumK = earned() - own.used, diamondN = own.pool, recharge = timesDone("paid"),
          userAwardList = list({DIAMOND, 717, 706}, function(id) return {type = ITEM, id = id, num = own.won[id] or 0} end)}
end

answer[1523] = function(_, club)
  local own = club.redRebate
  return merge(counts(club), {
    status = own.status, remaining = own.status == WAITING and 3 * 3600 or 0, activityStr = "0:00-24:00", addNum = DIAMONDS_AN_OPENING,
    noticeList = {}, hbList = list(range(1, 8), function(n) return {id = n, name = "红包" .. n} end)})
end

answer[1524] = function(asked, club)
  local own = club.redRebate
  if own.status ~= OPEN then refuse("活动还未开始") end
  if own.free + earned() - own.used < asked.clickNum then refuse("次数不足") end
  local fromFree = math.min(own.free, asked.clickNum)
  own.free, own.used = own.free - fromFree, own.used + asked.clickNum - fromFree
  local won = list(range(1, asked.clickNum), function()
    own.opened = own.opened + 1
    local one = gain(IN_A_PACKET[(own.opened - 1) % #IN_A_PACKET + 1])[1]
    own.won[one.id] = (own.won[one.id] or 0) + one.num
    if one.id == DIAMOND then own.pool = own.pool - one.num end
    return one
  end)
  return merge(counts(club), {awardList = won})
end

answer[1525] = function(_, club)
  return {diamondN = club.redRebate.pool, noticeList = list(range(1, 5), function(n)
    local team = rival(n)
    return {name = team.teamName, hb = "", channel = team.channel, quFu = team.sid, afterStr = " 抢到了 " .. 66 * n .. " 钻石"}
  end)}
end

-- ---- the new year
local DAYS = 7
local READY, TAKEN, MISSED = 1, 2, 3

function start.newYear() return {opened = {}} end
weekly.newYear = {opened = {}}

local function festTip(club)
  local left = 0
  for n = 1, 3 do left = left + flag(not club.newYear.opened[10 * weekday() + n]) end
  return flag(left > 0)
end
extend(1037, function(data, _, club) data.festStatus = festTip(club) end)

local function packet(club, day, n)
  local id = 10 * day + n
  local status = club.newYear.opened[id] and TAKEN or day < weekday() and MISSED or READY
  return {id = id, awardType = n == 3 and 2 or 1, vipLevel = n == 2 and 12 or 0, awardStatus = status,
          propList = goods{[DIAMOND] = 20 * n * day, [717] = n}}
end

answer[1560] = function(_, club)
  return {dateTime = thisWeek(), newDay = weekday(), count = DAYS, dayList = list(range(1, weekday()), function(day)
    return {day = day, awardList = list(range(1, 3), function(n) return packet(club, day, n) end)}
  end)}
end

answer[1561] = function(asked, club)
  local one = packet(club, math.floor(asked.id / 10), asked.id % 10)
  if math.floor(asked.id / 10) > weekday() or one.awardStatus ~= READY or club.vip < one.vipLevel then refuse("红包不能打开") end
  club.newYear.opened[asked.id] = true
  return {awardList = gain(one.propList)}
end

-- ---- the package
function start.redPackage() return {taken = false} end
daily.redPackage = {taken = false}

answer[1223] = function(_, club) return {awardStatus = club.redPackage.taken and 2 or 1} end

answer[1224] = function(_, club)
  if club.redPackage.taken then refuse("已经领取过了") end
  club.redPackage.taken = true
  return {awardList = gain("714-188#717-8")}
end
