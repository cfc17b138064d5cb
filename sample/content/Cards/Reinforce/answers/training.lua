-- Levels, promotion, special training, skill, awakening, breakthrough and decomposition.
local cards = require "Reinforce/cards"

local GEM, TRAINING_ITEM, PROMOTION_ITEM, SUPER_ITEM, AWAKENING_ITEM = 701, 706, 734, 784, 1095
local SKILL_ITEMS = {1015, 1016}

-- ---- levels

-- For each book or player that is used, by the card's stars.
local PRICES = {150, 350, 500, 800, 1500, 2000, 3000, 10000}
local TRAINEE_BONUS = {[2] = 6000, [3] = 30000}

answer[1008] = function(asked, club)
  local card, gained, used = ownCard(asked.playerId), 0, 0
  for _, book in ipairs(goods(asked.propStuffId or "")) do
    spend(book)
    gained, used = gained + book.num * row("common_property", {type = book.id}).price, used + book.num
  end
  for _, id in ipairs(numbers(asked.playerStuffId)) do
    local material = cards.consume(id)
    local isTrainee = playerRow(material).sex == 1
    gained = gained + row("common_player_experience", {level = material.level, star = material.star}).experience +
             (isTrainee and TRAINEE_BONUS[material.star] or 0)
    used = used + 1
  end
  spend{[COIN] = used * (PRICES[card.star] or 0)}
  local before = card.level
  cards.setExperience(card, card.exp + gained)
  require("Tutorial").done(club, "training")
  did("training", 1)
  return {experience = card.exp, level = flag(card.level > before), coin = tostring(club.coin), qianli = card.tq,
          player = card.level > before and cards.form(card) or nil}
end

-- ---- promotion: a failure costs grades. If grade 5 or more was tried, it also raises the next chance

local LUCK, FIRST_WITH_LUCK = 50, 5  -- tenths of a percent

function start.promotionLuck() return {} end  -- by card id

local function nextGrade(card) return row("common_player_gradation_cost", {grade = card.gradation + 1}) end
local function chance(card, club)
  return {prob = (nextGrade(card) or {prob = 0}).prob, addProb = club.promotionLuck[card.id] or 0}
end

answer[1343] = function(asked, club) return chance(ownCard(asked.playerId), club) end

answer[1225] = function(asked, club)
  local card = ownCard(asked.playerId)
  for attempt = 1, math.min(asked.addCount, 5) do
    local step, luck = nextGrade(card), club.promotionLuck[card.id] or 0
    if attempt > 1 and (not step or count(PROMOTION_ITEM) < step.need_num) then break end
    spend{[PROMOTION_ITEM] = (step or refuse("已经是最高阶")).need_num}
    local rises = math.random(1000) <= 10 * step.prob + luck
    card.gradation = rises and step.grade or step.fail_grade
    club.promotionLuck[card.id] = not rises and step.grade >= FIRST_WITH_LUCK and luck + LUCK or nil
  end
  return merge(chance(card, club), {propNum = count(PROMOTION_ITEM), gradation = card.gradation, player = {zhanli = powerOf(card)}})
end

-- ---- special training: a trial moves potential into attributes, and is kept or not

local RISES, FALLS, WITH_DIAMONDS, DIAMONDS_EACH = 1, 2, 2, 3

function start.trials() return {} end  -- by card id: the changes by "attType"

answer[1674] = function(asked) return {num = count(asked.propId)} end

answer[1146] = function(asked, club)
  local card = ownCard(asked.id)
  local left, trial = card.tq or 0, {}
  if left < 1 then refuse("潜力不足，球员升级后会增加") end
  spend{[TRAINING_ITEM] = asked.num, [DIAMOND] = asked.type == WITH_DIAMONDS and DIAMONDS_EACH * asked.num or 0}
  for _ = 1, asked.num do
    for _, change in ipairs{asked.type + 1, -1} do
      local kind = math.random(#cards.TRAINED)
      change = math.max(math.min(change, left), -(card[cards.TRAINED[kind]] or 0) - (trial[kind] or 0))
      trial[kind], left = (trial[kind] or 0) + change, left - change
    end
  end
  club.trials[card.id] = trial
  did("trial", 1)
  return {diamond = club.diamond, propNum = count(TRAINING_ITEM), attList = list(trial, function(change, kind)
    return change ~= 0 and {type = change > 0 and RISES or FALLS, attType = kind, num = math.abs(change)}
  end)}
end

answer[1147] = function(asked, club)
  local card = ownCard(asked.id)
  for kind, change in pairs(club.trials[card.id] or refuse("还没有特训")) do
    local name = cards.TRAINED[kind]
    card[name], card.tq = (card[name] or 0) + change, card.tq - change
  end
  club.trials[card.id] = nil
  return {qianli = card.tq, player = cards.form(card)}
end

answer[2272] = function(asked)
  local card, name = ownCard(asked.playerId), ({"attack", "defend", "gatekeeper"})[asked.type] or refuse("没有这种特训")
  local step = row("common_super_train", {type = asked.type, level = (card[name] or 0) + 1}) or refuse("已经是最高等级")
  spend{[TRAINING_ITEM] = step.prop_one_count, [SUPER_ITEM] = step.prop_two_count}
  card[name] = step.level
  return {propOne = count(TRAINING_ITEM), propTwo = count(SUPER_ITEM), level = step.level, zhanli = powerOf(card)}
end

-- ---- skill, awakening, breakthrough

answer[1755] = function(asked, club)
  local card = ownCard(asked.playerId)
  local step = row("common_player_skill_prop", {level = (card.skillBreach or 0) + 1}) or refuse("已经是最高等级")
  spend{[SKILL_ITEMS[1]] = step.prop1, [SKILL_ITEMS[2]] = step.prop2, [COIN] = step.coin}
  card.skillBreach = step.level
  return {skillBreach = step.level, prop1 = count(SKILL_ITEMS[1]), prop2 = count(SKILL_ITEMS[2]), coin = tostring(club.coin)}
end

answer[2065] = function(asked, club)
  local card = ownCard(asked.playerId1)
  if card.star ~= 7 then refuse("只有七星球员可以觉醒") end
  local cost = row("common_player_star_levelup_cost", {base_star_3 = 0, star = 8})
  spend((cost.prop:gsub("|", "-")))
  spend{[COIN] = cost.gold_num}
  card.star, card.tq = 8, (card.tq or 0) + 40
  return {qianli = card.tq, coin = tostring(club.coin), propList = counts{GEM, AWAKENING_ITEM}}
end

answer[2161] = function(asked)
  local card = ownCard(asked.playerId1)
  local stage = row("common_legendary_counter_stage", {player_id = card.playerId, stage = (card.counterStage or 0) + 1})
  spend((stage or refuse("不能再突破了")).prop_str)
  card.counterStage = stage.stage
end

-- ---- decomposition

local GEMS = {[4] = 5, [5] = 15, [6] = 50, [7] = 150, [8] = 150}  -- number of gems that a card gives back, by its stars

local RISE_GEM = 992

local function share(part, query, ...) return math.floor((sql(query:format(...))[1].spent or 0) * part / 10) end

-- Gives back some tenths of the items spent on super training, sublimation and the skill.
local function refundTraining(card)
  for type, name in ipairs{"attack", "defend", "gatekeeper"} do
    local query = "select sum(%s) spent from common_super_train where type = %d and level <= %d"
    gain{[TRAINING_ITEM] = share(5, query, "prop_one_count", type, card[name] or 0),
         [SUPER_ITEM] = share(5, query, "prop_two_count", type, card[name] or 0)}
  end
  gain{[RISE_GEM] = share(3, [[select sum(rise_prop * ((level <= %d) + (level <= %d) + (level <= %d))) spent
                               from common_player_rise where status = 1]],
                          card.riseAtk or 0, card.riseDef or 0, card.riseGk or 0)}
  for n, item in ipairs(SKILL_ITEMS) do
    gain{[item] = share(6, "select sum(prop%d) spent from common_player_skill_prop where level <= %d", n,
                        card.skillBreach or 0)}
  end
end

-- Gives the materials that depend on the player's class. The breakthrough screen sends the player here to get them.
local function refundClass(card)
  for _, class in ipairs(sql(([[select prop_str from common_player_decompose_prop, common_player_data
      where player_id = %d and comment_base between min_score and max_score]]):format(card.playerId))) do
    gain(class.prop_str)
  end
end

answer[1136] = function(asked, club)
  local promotionItems = 0
  for _, id in ipairs(numbers(asked.playerId)) do
    local card, trained = cards.consume(id), 0
    for _, name in ipairs(cards.TRAINED) do trained = trained + (card[name] or 0) end
    local grade = card.gradation > 0 and row("common_player_gradation_cost", {grade = card.gradation})
    promotionItems = promotionItems + (grade and grade.sell_num or 0)
    gain{[GEM] = GEMS[card.star] or 0, [TRAINING_ITEM] = trained,
         [COIN] = math.floor(row("common_player_experience", {level = card.level, star = card.star}).price * 7 / 10)}
    refundTraining(card)
    refundClass(card)
  end
  gain{[PROMOTION_ITEM] = promotionItems}
  return {coin = tostring(club.coin), prop = count(GEM), gradeProp = promotionItems}
end
