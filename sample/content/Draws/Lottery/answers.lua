-- The match lottery, and its shop.
local OPEN, ENDED = 1, 2
local READY, TAKEN = 1, 2
local CHIP_PRICE = 2
local LOTTERY = 201

activity[LOTTERY] = 5200 + LOTTERY

function start.chips() return by{newcomer = 0, manager = 320, veteran = 9000} end

local TEAMS = {"维尔登城", "石湾联队", "北港流浪者", "湖心竞技", "赤岭", "银杉镇", "西川皇家体育俱乐部", "松原", "海角联", "东坡城"}

-- Each week's matches: {quiz type, variant, odds of its outcomes, in how many of 52 weeks each outcome wins}. No outcome
-- wins so often that it pays to bet on it each week. Below: a score for each outcome of a type.
local MATCHES = {{1, 0, {1.85, 3.4, 4.1}, {26, 14, 12}}, {4, 1, {1.75, 2.05}, {28, 24}},
                 {2, 1, {9.5, 5.2, 3.6, 3.9, 6.8, 8.5}, {5, 9, 13, 12, 7, 6}}, {3, 1, {2.35, 3.2, 2.6}, {20, 14, 18}},
                 {5, 1, {1.5, 2.4}, {32, 20}}, {1, 0, {1.35, 3.9, 20.0}, {37, 13, 2}}}
local SCORES = {{"2:0", "0:0", "1:3"}, {"0:0", "0:1", "1:1", "2:1", "1:3", "4:2"}, {"3:1", "2:1", "0:0"}, {"1:2", "0:1"}, {"3:1", "1:0"}}

-- Returns the outcome of last week's match. "number" has each value from 1 to 52 once in 52 weeks.
local function outcomeOf(place)
  local number = place
  for _ = 1, weeklySeason(0) % 52 do number = number * 34 % 53 end
  for outcome, weeks in ipairs(MATCHES[place][4]) do
    number = number - weeks
    if number <= 0 then return outcome end
  end
end

local function keyOf(place, outcome) return 10 * (100 * OPEN + place) + outcome end

local function winningsOf(stake, odds) return math.ceil((stake or 0) * odds - 0.000001) end

-- "stakes" are this week's. "before" are last week's, whose winnings can be claimed, and "results" the outcomes of last
-- week's matches. In a club's first results the outcomes win in turn, since a club from an earlier version has seen these.
function start.lottery()
  local function log(chips, matches, hits) return {propNum = chips, sumCount = matches, winCount = hits} end
  local results = list(MATCHES, function(match, place) return (place + weeklySeason(-1)) % #match[3] + 1 end)
  local none, missed = log(0, 0, 0), results[3] % 6 + 1
  local before = {[keyOf(1, results[1])] = 100, [keyOf(2, results[2])] = 60, [keyOf(3, missed)] = 40}
  local won = winningsOf(100, MATCHES[1][3][results[1]]) + winningsOf(60, MATCHES[2][3][results[2]])
  return {stakes = {}, claimed = {}, results = results, log = by{newcomer = none, manager = log(185, 6, 4)},
          before = by{newcomer = {}, manager = before}, last = by{newcomer = none, manager = log(won - 200, 3, 2)}}
end

local function currentOdds() return list(MATCHES, function(match) return match[3] end) end

-- The odds of this week's and of last week's matches: bets keep the odds at which they were placed. Clubs from earlier
-- versions have bet at other odds on the last two matches.
function start.lotteryOdds(club)
  local older = merge(currentOdds(), {[5] = {1.5, 4.0}, [6] = {1.5, 4.0, 20.0}})
  return {[OPEN] = next(club.lottery.stakes) and older or currentOdds(), [ENDED] = older}
end

-- Returns what last week's stakes on a match have won.
local function winnings(club, place)
  local outcome = club.lottery.results[place]
  return winningsOf(club.lottery.before[keyOf(place, outcome)], club.lotteryOdds[ENDED][place][outcome])
end

local function quiz(type, place, club)
  local match, id, ended = MATCHES[place], 100 * type + place, type == ENDED
  local odds, outcome = club.lotteryOdds[type][place], ended and club.lottery.results[place] or 0
  local score = numbers(ended and SCORES[match[1]][outcome] or "0:0")
  local function odd(n) return ("%.2f"):format(odds[n] or 0) end
  local function stake(n) return club.lottery[ended and "before" or "stakes"][keyOf(place, n)] or 0 end
  return {id = id, startTime = dayAhead((ended and 0 or 7) - weekday(), "%m-%d") .. " 20:00", leagueName = "大陆冠军联赛",
          homeName = TEAMS[place], visitingName = TEAMS[#TEAMS + 1 - place], homeRank = place, visitingRank = 12 - place,
          letTheBall = 0, quizRemainTime = math.max(0, secondsLeft(7) - 4 * HOUR), num = 0, type = -1, matchStatus = outcome, homeScore = score[1],
          visitingScore = score[2], awardStatus = not (ended and winnings(club, place) > 0) and 0 or club.lottery.claimed[id] and TAKEN or READY,
          quizType = match[1], minType = match[2],
          homeWin = odd(1), draw = odd(2), visitingWin = odd(3), fourWin = odd(4), fiveWin = odd(5), sixWin = odd(6),
          homeNum = stake(1), drawNum = stake(2), visitingNum = stake(3), fourNum = stake(4), fiveNum = stake(5), sixNum = stake(6)}
end

local function quizzes(type, club)
  return list(MATCHES, function(_, place) return quiz(type, place, club) end)
end

local function ready(club)
  return #list(quizzes(ENDED, club), function(one) return one.awardStatus == READY and one or nil end)
end

local function logs(club)
  return {lastLog = copy(club.lottery.last), newLog = {propNum = 0, sumCount = #list(club.lottery.stakes), winCount = 0},
          sumLog = copy(club.lottery.log)}
end

local function balances(club) return {diamond = club.diamond, chips = club.chips} end

-- On Monday the matches of the week are over.
function weekly.lottery(club)
  local own = club.lottery
  own.before, own.stakes, own.claimed, own.last = own.stakes, {}, {}, {propNum = 0, sumCount = 0, winCount = 0}
  own.results = list(MATCHES, function(_, place) return outcomeOf(place) end)
  club.lotteryOdds = {[OPEN] = currentOdds(), [ENDED] = club.lotteryOdds[OPEN]}
  for key, staked in pairs(own.before) do
    local place, outcome = math.floor(key / 10) % 100, key % 10
    local hit = outcome == own.results[place]
    for _, log in ipairs{own.last, own.log} do
      log.propNum, log.sumCount, log.winCount = log.propNum - staked, log.sumCount + 1, log.winCount + flag(hit)
    end
    if hit then own.last.propNum = own.last.propNum + winnings(club, place) end
  end
end

answer[1055] = function(asked, club)
  return merge(balances(club), logs(club),
               {count = ready(club), newDay = dayAhead(8 - weekday()) .. " 0:00", list = quizzes(asked.type == ENDED and ENDED or OPEN, club)})
end

answer[1056] = function(asked, club)
  local match = MATCHES[asked.quizId - 100 * OPEN]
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
  local won = winnings(club, asked.quizId - 100 * ENDED)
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
