-- The slogan: words are drawn, and exchanged for other words or for goods.
local market = require "Words"

local SLOGAN, ONE_PRICE, TEN_PRICE, DRAWN = 5400, 50, 450, {1502, 1517}
local WORDS, TASK, GOODS = 1, 2, 3
local MISSIONS = {  -- type, text, needed, progress if there is no deed, goods, deed
  {TASK, "登录游戏", 1, 0, "714-20#717-5", "login"}, {TASK, "完成生涯赛", 5, 0, "717-10", "career"}, {WORDS, "三个字换一个新字", 1, 1, ""},
  {GOODS, "每个字换两万欧元", 1, 1, "713-20000"}, {GOODS, "每个字换一枚宝石", 1, 1, "701-1"}}

activity[100] = SLOGAN
market.new("sloganMarket")
market.open("sloganMarket", {offers = 2048, take = 2052, own = 2051, publish = 2053, back = 2054})

function start.slogan() return {claimed = {}, draws = 0} end
daily.slogan = {claimed = {}}

local function doneOf(mission) return mission[6] and math.min(timesDoneToday(mission[6]), mission[3]) or mission[4] end

local function state(club)
  local own = club.slogan
  return {diamond = club.diamond, countDown = secondsLeft(7), startTime = dayAhead(1 - weekday()), endTime = dayAhead(7 - weekday()), singleDiamond = ONE_PRICE, tenDiamond = TEN_PRICE,
          freeStatus = flag(own.freeDay ~= today()), wordList = market.words(), missionList = list(MISSIONS, function(mission, id)
            local type, text, need, _, won = unpack(mission)
            local done = doneOf(mission)
            return {missionId = id, type = type, desc = text, num = done, maxNum = need, remainGetNum = 1, propList = goods(won),
                    status = type == TASK and (own.claimed[id] and 2 or done < need and 1) or 0}
          end)}
end

local function draw(club)
  club.slogan.draws = club.slogan.draws + 1
  return DRAWN[1] + club.slogan.draws * 5 % (DRAWN[2] - DRAWN[1] + 1)
end

answer[2047] = function(_, club) return state(club) end

answer[2049] = function(asked, club)
  local mission = MISSIONS[asked.missionId] or refuse("没有这个任务")
  local won = {}
  if mission[1] == TASK then
    if club.slogan.claimed[asked.missionId] or doneOf(mission) < mission[3] then refuse("还不能领取") end
    club.slogan.claimed[asked.missionId] = true
    won = gain(mission[5])
  else
    local handed = 0
    for _, word in ipairs(goods(asked.propStr)) do
      spend{word}
      handed = handed + word.num
    end
    if mission[1] == WORDS then
      for _ = 1, math.floor(handed / 3) do won[#won + 1] = gain{[draw(club)] = 1}[1] end
    else
      local each = goods(mission[5])[1]
      won = gain{[each.id] = each.num * handed}
    end
  end
  return {remainNum = 0, mainInfo = state(club), propList = won}
end

answer[2050] = function(asked, club)
  local count = asked.type == 2 and 10 or 1
  if count == 1 and club.slogan.freeDay ~= today() then
    club.slogan.freeDay = today()
  else
    spend{[DIAMOND] = count == 1 and ONE_PRICE or TEN_PRICE}
  end
  local won = {}
  for _ = 1, count do won[#won + 1] = gain{[draw(club)] = 1}[1] end
  return {propList = won}
end
