-- The bus: missions give words, and all copies of a word can be exchanged for goods.
local market = require "Words"

local TASK, VIEWABLE, EXCHANGE = 2, 3, 4
-- type, text, needed, progress if there is no deed, goods, deed
local MISSIONS = {{1, "登录游戏", 1, 1, "1503-2"}, {TASK, "累计充值", 100, 0, "714-60", "paid"}, {VIEWABLE, "<t>邀请好友</t>", 3, 1, "1504-3#717-10#714-20#732-2"},
                  {EXCHANGE, "每个字换一本手册", 1, 1, "981-1"}}

market.new("busMarket")
market.open("busMarket", {offers = 1986, take = 1987, own = 1988, publish = 1989, back = 1990})

function start.bus() return {claimed = {}} end
weekly.bus = {claimed = {}}

local function doneOf(mission) return mission[6] and math.min(timesDone(mission[6]), mission[3]) or mission[4] end

local function state(club, diamond)
  local waits = false
  local missions = list(MISSIONS, function(mission, id)
    local type, text, need, _, won = unpack(mission)
    local done = doneOf(mission)
    local ready = type ~= EXCHANGE and done >= need and not club.bus.claimed[id]
    waits = waits or ready
    return {missionId = id, type = type, desc = text, getNum = done, maxNum = need, remainGetNum = 2, propList = goods(won),
            status = ready and 0 or club.bus.claimed[id] and 2 or 1}
  end)
  return {diamond = diamond or club.diamond, countDown = secondsLeft(7), startTime = dayAhead(1 - weekday()), endTime = dayAhead(7 - weekday()), sloganStatus = flag(waits),
          wordList = market.words(), missionList = missions}
end

answer[1985] = function(_, club) return state(club) end

-- The balance in the response is the one before the goods are added.
answer[1991] = function(asked, club)
  local mission, diamond = MISSIONS[asked.missionId] or refuse("没有这个任务"), club.diamond
  if club.bus.claimed[asked.missionId] or doneOf(mission) < mission[3] then refuse("还不能领取") end
  club.bus.claimed[asked.missionId] = true
  local won = gain(mission[5])
  return {mainInfo = state(club, diamond), propList = won}
end

answer[2000] = function(asked, club)
  local each, diamond, handed = goods(MISSIONS[asked.missionId][5])[1], club.diamond, count(asked.outPropId)
  spend{[asked.outPropId] = handed}
  local won = gain{[each.id] = each.num * handed}
  return {mainInfo = state(club, diamond), propList = won}
end
