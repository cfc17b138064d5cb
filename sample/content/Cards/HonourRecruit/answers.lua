-- Drawing honour players. A pool gives its players in turn, and every second time one of the wished players.
local honours = require "HonourPlayer/growth"
local ORDINARY, ONE = 1, 1
local COUPON, SOUL, BADGE = 1135, 1125, 1146
-- Price of one draw and of ten: diamonds in the ordinary pool, legend points in the other.
local PRICES = {{300, 2700}, {30, 270}}
local FULL_BAR, PRIZE = 40, {[BADGE] = 5}
local WISHES = {[20888] = "worldPlayer", [21000] = "neutralPlayer"}

-- Number of players that can be drawn each week, by pool.
local WEEKLY_DRAWS = {200, 60}

local function returned(cards) return {[SOUL] = 2 * cards, [1142] = 10 * cards, [717] = cards} end

function start.honourRecruit()
  return {luck = 28, left = WEEKLY_DRAWS, drawn = {0, 0}, knowsWishes = by{newcomer = false, veteran = true},
          wishes = {teamPlayer = 0, worldPlayer = 10161313, neutralPlayer = 0}}
end
weekly.honourRecruit = {left = WEEKLY_DRAWS}

answer[2205] = function(asked, club)
  local state, prices = club.honourRecruit, PRICES[asked.jackpotType]
  return {luckyVal = state.luck, maxLuckyVal = FULL_BAR, luckyAward = goods(PRIZE), returnAward = goods(returned(1)),
          diamond = club.diamond, legendProp = count(LEGEND_POINTS), cardProp = {num = count(COUPON)},
          num = state.left[asked.jackpotType], guideStatus = state.knowsWishes and 1 or 0,
          oneCost = {originProp = {num = prices[1]}}, tenCost = {originProp = {num = prices[2]}}}
end

answer[2206] = function(_, club)
  local state = club.honourRecruit
  if state.luck < FULL_BAR then refuse("幸运值还没有满") end
  state.luck = state.luck - FULL_BAR
  return {awardList = gain(PRIZE), luckyVal = state.luck, maxNum = FULL_BAR, luckyAward = goods(PRIZE)}
end

answer[2207] = function(_, club)
  club.honourRecruit.knowsWishes = true
  return club.honourRecruit.wishes
end

answer[2208] = function(asked, club)
  local wished = row("common_honor_card_jackpot", {id = asked.jackpotId}) or refuse("没有这名球员")
  club.honourRecruit.wishes[WISHES[asked.clubId] or "teamPlayer"] = wished.player_id
  return club.honourRecruit.wishes
end

local function pay(pool, draw, cards)
  local price = PRICES[pool][draw]
  if pool == ORDINARY then return spend{[DIAMOND] = price} end
  if count(COUPON) >= cards then return spend{[COUPON] = cards} end
  spend{[LEGEND_POINTS] = price}
end

local function sign(club, playerId)
  local id = newId()
  club.honourPlayers[id] = honours.new(id, playerId)
end

answer[2209] = function(asked, club)
  local state, pool, cards = club.honourRecruit, asked.jackpotType, asked.drawType == ONE and 1 or 10
  if state.left[pool] < cards then refuse("剩余的招募次数不够了") end
  pay(pool, asked.drawType, cards)
  state.knowsWishes = true  -- otherwise the hint would cover the drawn players
  local players, drawn = rows("common_honor_card_jackpot", {jackpot_type = pool, type = 1}), {}
  local wishes = list(state.wishes, function(id) return find(players, {player_id = id}) end)
  for place = 1, cards do
    state.left[pool], state.drawn[pool], state.luck = state.left[pool] - 1, state.drawn[pool] + 1, state.luck + 1
    local from = state.drawn[pool] % 2 == 0 and #wishes > 0 and wishes or players
    local card = from[math.floor(state.drawn[pool] / 2) % #from + 1]
    sign(club, card.player_id)
    drawn[place] = {type = card.type, playerId = card.player_id, highlight = card.highlight}
  end
  return {playerList = drawn, propList = gain(returned(cards))}
end
