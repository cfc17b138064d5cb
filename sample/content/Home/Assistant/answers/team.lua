-- Chores 4 (special training) and 5 (new bonuses of a relation).
local jobs = require "Assistant"
local cards = require "Reinforce/cards"
local SERVICE, TRAINING, RELATION, POTENTIAL = 3, 4, 5, 9
local ITEMS, PRICES = {[TRAINING] = 706, [RELATION] = 747}, {[TRAINING] = 20, [RELATION] = 30}
local BONUS_CODES = {7, 9, 6, 8, 14, 10, 5, 15}
local ITEMS_A_STEP = 1000

local function isTeam(asked) return (tonumber(asked.type) or 0) >= TRAINING end

local function stageOf(club, asked)
  return club.relations.members[ownCard(asked.playerId).playerId .. "-" .. asked.specify] or refuse("这名球员没有羁绊")
end

-- Returns the number of items used. Each gives a point, as long as there is potential, or up to five. Unused items stay
-- in the bag.
local function usedOf(asked)
  return math.min(asked.buyNum, asked.specify == POTENTIAL and (ownCard(asked.playerId).tq or 0) or 5)
end

local function trained(asked)
  local card, gained = ownCard(asked.playerId), asked.buyNum
  local target = asked.specify == POTENTIAL and 7 or asked.specify
  local values = list(cards.TRAINED, function(name, attr)
    return {attr = attr, value = (card[name] or 0) + (attr == target and gained or 0)}
  end)
  values[POTENTIAL] = {attr = POTENTIAL, value = math.max((card.tq or 0) - gained, 0)}
  return values
end

local function redrawn(club, asked)
  local stage = stageOf(club, asked)
  local first, second = BONUS_CODES[asked.mainProperty] or stage.addType1, BONUS_CODES[asked.secondProperty]
  return {{attr = first, value = stage.addValue1 + 15}, second ~= first and second and {attr = second, value = stage.addValue2 + 5} or nil}
end

answer[2058] = function(_, club)
  local status, seconds, finished = jobs.state(club, SERVICE)
  local job = club.assistant.jobs[SERVICE]
  return {openStatus = flag(club.vip >= 3), playerDiamond = PRICES[TRAINING], relationDiamond = PRICES[RELATION],
          sweepStatus = status, sweepTime = seconds, awardStatus = flag(finished),
          trainProp = {num = count(ITEMS[TRAINING])}, relationProp = {num = count(ITEMS[RELATION])},
          prop = job and {num = job.asked.buyNum}, attrList = finished and finished.values,
          reqVo = job and merge(copy(job.asked), {playerId = tostring(job.asked.playerId)})}
end

when(2057, isTeam, function(asked, club)
  if not ITEMS[asked.type] or asked.buyNum < 1 then refuse("请选择使用数量") end
  if asked.type == TRAINING then asked = merge(copy(asked), {buyNum = usedOf(asked)}) end
  spend{[DIAMOND] = PRICES[asked.type], [ITEMS[asked.type]] = asked.buyNum}
  local values = asked.type == TRAINING and trained(asked) or redrawn(club, asked)
  local steps = math.ceil(asked.buyNum / ITEMS_A_STEP)
  return merge(jobs.begin(club, SERVICE, asked, steps, {values = values}), {tili = club.tili})
end)

when(2059, isTeam, function(_, club)
  local job = jobs.claim(club, SERVICE)
  local card, values = club.cards[tonumber(job.asked.playerId)], job.values
  if not card then return {status = 0} end
  if job.asked.type == RELATION then
    local second = values[2] or {attr = 0, value = 0}
    merge(stageOf(club, job.asked),
          {addType1 = values[1].attr, addValue1 = values[1].value, addType2 = second.attr, addValue2 = second.value})
    return {status = 0}
  end
  for attr, name in ipairs(cards.TRAINED) do card[name] = values[attr].value end
  card.tq = values[POTENTIAL].value
  return {status = 0, playerResp = {qianli = card.tq, player = {id = tostring(card.id), zhanli = powerOf(card)}}}
end)
