-- The match lottery, and its shop.
local OPEN, ENDED = 1, 2
local READY, TAKEN = 1, 2
local CHIP_PRICE = 2
local LOTTERY = 201

activity[LOTTERY] = 5200 + LOTTERY

function start.chips() return by{newcomer = 0, manager = 320, veteran = 9000} end
function start.lottery()
  return {stakes = {}, claimed = {}, log = by{newcomer = {propNum = 0, sumCount = 0, winCount = 0}, manager = {propNum = 185, sumCount = 6, winCount = 2}},
          last = by{newcomer = {propNum = 0, sumCount = 0, winCount = 0}, manager = {propNum = 148, sumCount = 3, winCount = 2}}}
end

local TEAMS = {"维尔登城", "石湾联队", "北港流浪者", "湖心竞技", "赤岭", "银杉镇", "西川皇家体育俱乐部", "松原", "海角联", "东坡城"}

-- {quiz type, variant, odds of its outcomes, the outcome that has won}
local MATCHES = {
  [OPEN] = {
    {1, 0, {1.85, 3.4, 4.1}}, {2, 1, {9.5, 5.2, 3.6, 3.9, 6.8, 8.5}}, {3, 1, {2.35, 3.2, 2.6}}, {4, 1, {1.75, 2.05}},
    {5, 1, {1.5, 4.0}}, {1, 0, {1.5, 4.0, 20.0}},
  },
  [ENDED] = {
    {1, 0, {1.85, 3.4, 4.1}, 1, 100, "2:0"}, {4, 1, {1.75, 2.05}, 2, 60, "0:1"}, {1, 0, {2.1, 3.3, 3.0}, 3, 0, "1:3"},
    {1, 0, {2.4, 3.1, 2.7}, 0, 40, "0:0"},
  },
}

local function stakesOn(type, place, id, club)
  local match, result = MATCHES[type][place], {}
  for outcome in ipairs(match[3]) do
    result[outcome] = type == OPEN and (club.lottery.stakes[10 * id + outcome] or 0) or outcome == match[4] and by{newcomer = 0, manager = match[5]} or 0
  end
  return result
end

local function quiz(type, place, club)
  local match, id = MATCHES[type][place], 100 * type + place
  local odds, stakes, score = match[3], stakesOn(type, place, id, club), numbers(match[6] or "0:0")
  local won = type == ENDED and (stakes[match[4]] or 0) > 0
  local function odd(n) return ("%.2f"):format(odds[n] or 0) end
  return {id = id, startTime = dayAhead((type == OPEN and 7 or 0) - weekday(), "%m-%d") .. " 20:00", leagueName = "大陆冠军联赛",
          homeName = TEAMS[place], visitingName = TEAMS[#TEAMS + 1 - place], homeRank = place, visitingRank = 12 - place,
          letTheBall = 0, quizRemainTime = math.max(0, secondsLeft(7) - 4 * HOUR), num = 0, type = -1, matchStatus = match[4] or 0, homeScore = score[1],
          visitingScore = score[2], awardStatus = not won and 0 or club.lottery.claimed[id] and TAKEN or READY,
          quizType = match[1], minType = match[2],
          homeWin = odd(1), draw = odd(2), visitingWin = odd(3), fourWin = odd(4), fiveWin = odd(5), sixWin = odd(6),
          homeNum = stakes[1] or 0, drawNum = stakes[2] or 0, visitingNum = stakes[3] or 0, fourNum = stakes[4] or 0,
          fiveNum = stakes[5] or 0, sixNum = stakes[6] or 0}
end

local function quizzes(type, club)
  return list(MATCHES[type], function(_, place) return quiz(type, place, club) end)
end

local function ready(club)
  return #list(quizzes(ENDED, club), function(one) return one.awardStatus == READY and one or nil end)
end

local function logs(club)
  return {lastLog = copy(club.lottery.last), newLog = {propNum = 0, sumCount = 0, winCount = 0},
          sumLog = copy(club.lottery.log)}
end

local function balances(club) return {diamond = club.diamond, chips = club.chips} end

-- On Monday the stakes of the week are settled: who has chosen the outcome gets his chips.
function weekly.lottery(club)
  local own = club.lottery
  own.last = {propNum = 0, sumCount = 0, winCount = 0}
  for key, staked in pairs(own.stakes) do
    local place, outcome = math.floor(key / 10) % 100, key % 10
    local odds = MATCHES[OPEN][place][3]
    local won = outcome == (place + weeklySeason(0)) % #odds + 1 and math.ceil(staked * odds[outcome] - 0.000001) or 0
    club.chips = club.chips + won
    for _, log in ipairs{own.last, own.log} do
      log.propNum, log.sumCount, log.winCount = log.propNum + won - staked, log.sumCount + 1, log.winCount + flag(won > 0)
    end
  end
  own.stakes, own.claimed = {}, {}
end

answer[1055] = function(asked, club)
  return merge(balances(club), logs(club),
               {count = ready(club), newDay = dayAhead(8 - weekday()) .. " 0:00", list = quizzes(asked.type == ENDED and ENDED or OPEN, club)})
end

answer[1056] = function(asked, club)
  local match = MATCHES[OPEN][asked.quizId - 100 * OPEN]
  if not match or not match[3][asked.type] then refuse("没有这场比赛") end
  if asked.num < 1 or club.chips < asked.num then refuse("筹码不足") end
  club.chips = club.chips - asked.num
  local stakes, key = club.lottery.stakes, 10 * asked.quizId + asked.type
  stakes[key] = (stakes[key] or 0) + asked.num
  return balances(club)
end

answer[1057] = function(asked, club)
  spend{[DIAMOND] = CHIP_PRICE * asked.chips}
  club.chips = club.chips + asked.chips
  return balances(club)
end

answer[1220] = function(asked, club)
  local one = find(quizzes(ENDED, club), {id = asked.quizId})
  if not one or one.awardStatus ~= READY then refuse("没有可以领取的奖励") end
  local match = MATCHES[ENDED][asked.quizId - 100 * ENDED]
  local won = math.ceil(match[5] * match[3][match[4]] - 0.000001)
  club.lottery.claimed[one.id] = true
  club.chips, club.lottery.log.propNum = club.chips + won, club.lottery.log.propNum + won
  return merge(logs(club), {propNum = club.chips})
end

extend(1627, function(data, _, club) data.quizAwardStatus = flag(ready(club) > 0) end)

local shops = require "Store/shops"
shops.open(5, {currency = 715, goods = {
  {701, num = 2, price = 40, buyCount = 5}, {992, price = 300, disCountPrice = 240, buyCount = 1, buyType = 2},
  {717, num = 10, price = 30, buyCount = 10, buyType = 3}, {706, num = 2, price = 25}, {742, num = 5, price = 20},
}})
