-- Cards in the form that the responses about training have.
local module = {}

-- The eight trained attributes in the order of their "attType", and their names in responses.
module.TRAINED = {"tc", "td", "tg", "tj", "tp", "tqd", "ts", "tv"}
local TRAIN_NAMES = {tq = "qianli", ts = "shemen", tc = "chuanqiu", tg = "guoren", tj = "jiewei", tqd = "qiangduan",
                     td = "dingren", tp = "pujiu", tv = "vs"}

local PROGRESS = {"playerId", "level", "position", "star", "wound", "day", "gradation", "number", "reformLevel",
                  "reformCount", "reformLevel7", "reformLevel8", "reformLevel9", "reformLevel10", "reformSenior",
                  "counterStage", "bind"}
local WHOLE = {"academyId", "riseAtk", "riseDef", "riseGk", "attack", "defend", "gatekeeper", "cardType", "cardNum",
               "skinId", "skinAttr", "skillBreach", "outStatus"}

local function with(form, card, names)
  for _, name in ipairs(names) do form[name] = card[name] end
  return form
end

function module.form(card) return with({id = tostring(card.id), experience = card.exp, zhanli = powerOf(card)}, card, PROGRESS) end

function module.wholeForm(card)
  local form = {experience = card.exp, playerStatus = card.form, power = card.stamina, isRecruit = card.ir,
                injuryTime = tostring(card.injuryTime or "")}
  return with(with(form, card, PROGRESS), card, WHOLE)
end

function module.trainForm(card)
  local form = {}
  for short, name in pairs(TRAIN_NAMES) do form[name] = card[short] or 0 end
  return form
end

-- Ten levels for each star; every level brings potential.
function module.setExperience(card, experience)
  local cap = row("common_player_level", {level = card.star * 10 + 1})
  card.exp = math.floor(cap and math.min(experience, cap.need_experience - 1) or experience)
  local level = sql("select max(level) level from common_player_level where need_experience <= " .. card.exp)[1].level
  card.tq = math.max(0, (card.tq or 0) + 2 * (level - card.level))
  card.level = level
end

-- Removes a card that is used up as material.
function module.consume(id)
  local card = ownCard(id)
  if card.position > 0 or card.lock == 1 then refuse("这名球员不能作为材料") end
  return removeCard(id)
end

return module
