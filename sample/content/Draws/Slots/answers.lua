-- The slot machine and the lucky cat. The id of each activity is 5200 plus its type.
local SLOTS, CAT = 17, 74
local BETTING, RESULTS = 1, 2
local BETS, SYMBOLS, PLACES = {50, 100, 150}, 10, 10  -- PLACES: those in the ranking that bring a prize

activity[SLOTS], activity[CAT] = 5200 + SLOTS, 5200 + CAT

function start.fruit() return by{newcomer = 0, manager = 240, veteran = 9000} end  -- the points of the slot machine
function start.slots() return {phase = BETTING, spins = 0, pot = 1284650} end

local function prizes(rank) return goods{[DIAMOND] = math.floor(2000 / rank), [717] = math.floor(100 / rank), [706] = math.floor(20 / rank)} end

local function places(club) return ranking(list(range(1, PLACES), function(n) return math.floor(90000 / n) end), club.fruit) end

local mails, RANKS = require "Email", 1304
mails.prize(RANKS, "老虎机")
function weekly.slots(club)
  local _, rank = places(club)
  if rank > 0 and rank <= PLACES then mails.send(club, RANKS, prizes(rank)) end
  club.fruit = 0
end

answer[1302] = function(_, club)
  local own, all, rank = club.slots, places(club)
  local first = all[1].team
  return {activityStatus = own.phase, remainingTime = secondsLeft(7), sumFruit = own.pot, propNum = club.fruit,
          teamRank = own.phase == RESULTS and rank or 0, firstName = first.teamName, firstUid = first.uid,
          firstAwardList = prizes(1)}
end

-- Every third spin earns more than its stake, and every fifth nothing.
answer[1303] = function(asked, club)
  local own, stake = club.slots, BETS[asked.type] or refuse("请选择下注数量")
  if own.phase ~= BETTING then refuse("下注已经结束") end
  spend{[DIAMOND] = stake}
  own.spins = own.spins + 1
  local symbol = own.spins * 3 % SYMBOLS + 1
  local won = own.spins % 5 == 0 and 0 or own.spins % 3 == 0 and 3 * stake or stake
  club.fruit, own.pot = club.fruit + won, own.pot + won
  local function other(n) return (symbol + n - 1) % SYMBOLS + 1 end
  return {one = symbol, two = won > 0 and symbol or other(2), three = won > stake and symbol or other(1),
          diamond = club.diamond, propNum = club.fruit, sumFruit = own.pot, addPropNum = won}
end

answer[RANKS] = function(_, club)
  local all = places(club)
  return {propNum = club.fruit, rankList = list(range(1, PLACES), function(n)
    local held = all[n]
    return {rank = n, type = 1, icon = held.team.icon, name = held.team.teamName, matchCount = held.score, awardList = prizes(n)}
  end)}
end

-- ---- the lucky cat: its prizes come in turn, the stake grows. In all they never exceed the stakes.
local WON = {96, 196, 60, 588, 420, 599}

function start.cat() return {tries = 0} end
daily.cat = {tries = 0}

local function most(club) return club.vip >= 8 and #WON or 4 end
local function stake(tries) return 100 + 100 * tries end

answer[1813] = function(_, club)
  return {remainingTime = secondsLeft(7), count = club.cat.tries, maxCount = most(club), diamond = stake(club.cat.tries),
          maxDiamond = 3 * stake(club.cat.tries), vip = most(club) < #WON and 8 or 0,
          newList = list(range(1, 7), function(n) return {name = rival(n).teamName, diamond = math.floor(1788 / n)} end)}
end

answer[1814] = function(_, club)
  if club.cat.tries >= most(club) then refuse("今日次数已用完") end
  spend{[DIAMOND] = stake(club.cat.tries)}
  club.cat.tries = club.cat.tries + 1
  local won = WON[club.cat.tries]
  gain{[DIAMOND] = won}
  return {diamond = club.diamond, addDiamond = won}
end
