-- The challenge of the goalkeeper: three difficulties, each with its own awards behind the goal.
local EASY, HARD, HARDEST = 1, 2, 3
local PRICES = {[EASY] = {[COIN] = 20000}, [HARD] = {[DIAMOND] = 30}, [HARDEST] = {[DIAMOND] = 80}}
local LUCK, FULL, REFRESH_PRICE = 12, 100, 50
local KEEPERS = {10030101, 10030201, 10030301}
local AWARDS = {
  [EASY] = {{COIN, 10000}, {717, 2}, {732, 1}, {742, 2}, {981, 3}, {706, 1}, {COIN, 20000}, {DIAMOND, 10}},
  [HARD] = {{DIAMOND, 50}, {717, 10}, {732, 5}, {742, 5}, {981, 10}, {706, 3}, {COIN, 50000}, {701, 2}},
  [HARDEST] = {{DIAMOND, 100}, {717, 50}, {732, 20}, {742, 20}, {981, 50}, {706, 10}, {COIN, 200000}, {701, 10}},
}

function start.shooting() return {luck = by{newcomer = 0, manager = 64, veteran = FULL}, free = {2, 1, 0}, shots = 0, offered = 0} end
daily.shooting = {free = {2, 1, 0}}

local function price(type) return list(goods(PRICES[type]), function(one) return one.num end)[1] end

answer[1086] = function(_, club)
  local own = club.shooting
  return {score = own.luck, maxScore = FULL, diamond = REFRESH_PRICE, list = list(range(1, 3), function(type)
    return {type = type, count = own.free[type], status = flag(own.free[type] > 0), num = price(type)}
  end)}
end

-- After a refresh the goal offers more of the same goods.
local function awards(type, offered)
  return list(AWARDS[type], function(one, id)
    return {id = type * 100 + id, propType = ITEM, propId = one[1], propNum = one[2] * (1 + offered)}
  end)
end

answer[1087] = function(asked, club)
  if not PRICES[asked.type] then refuse("请选择难度") end
  club.shooting.offered = 0
  return {payerId = KEEPERS[asked.type], list = awards(asked.type, 0)}
end

answer[1517] = function(_, club)
  if club.shooting.luck < FULL then refuse("幸运值还没有满") end
  spend{[DIAMOND] = REFRESH_PRICE}
  club.shooting.offered = 1
  return {list = awards(HARDEST, 1)}
end

local function shoot(type, club)
  local own = club.shooting
  if own.free[type] > 0 then
    own.free[type] = own.free[type] - 1
  elseif type == HARDEST and own.luck >= FULL then
    own.luck = 0
  else
    spend(PRICES[type])
  end
  did("shooting", 1)
  own.shots, own.luck = own.shots + 1, math.min(FULL, own.luck + LUCK)
  local won = awards(type, own.offered)[own.shots * 3 % 8 + 1]
  return won.id, drops(gain{[won.propId] = won.propNum})[1]
end

local function result(id, drop, club)
  return {id = id, coin = tostring(club.coin), diamond = club.diamond, score = club.shooting.luck, list = drop}
end

answer[1088] = function(asked, club)
  if not PRICES[asked.type] then refuse("请选择难度") end
  local id, drop = shoot(asked.type, club)
  return result(id, {drop}, club)
end

answer[2045] = function(_, club)
  club.shooting.offered = 0
  return result(0, list(range(1, 10), function() return (select(2, shoot(EASY, club))) end), club)
end
