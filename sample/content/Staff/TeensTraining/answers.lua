-- The training and the assessments of the followed youth player.
local academy = require "Teens"
local NEEDED, MOST_BREAKS, POINTS_A_BREAK, MOST_POINTS, MOST_INTIMACY = 500, 40, 60, 300, 100
local MISSIONS, MATCH_VALUE = {career = 5, ranking = 3}, 20
local PLACE_OF_KIND = {[5] = 1, [7] = 2, [6] = 3, [8] = 4, [10] = 5, [9] = 6, [14] = 7, [15] = 8}

local function followed()
  local youth = academy.followed(theClub()) or refuse("请先关注一名青训球员")
  if youth.contract < 1 then refuse("合同已到期", 9620) end
  return youth
end

local function mostIntimacy(youth) return youth.supervisorId == "" and -1 or MOST_INTIMACY end

local function train(youth, value)
  youth.trainValue, youth.totalTrainVal = youth.trainValue + value, youth.totalTrainVal + value
end

-- Each career match and ranking match brings the followed player training value, also when the day's mission is complete.
local function trainByMatches(matches, club)
  local youth = academy.followed(club)
  if youth and youth.contract > 0 then train(youth, MATCH_VALUE * matches) end
end
for deed in pairs(MISSIONS) do after(deed, trainByMatches) end
function daily.cupMission(club) trainByMatches(1, club) end  -- for the cup match of the last evening

local function mission(deed) return {num = math.min(timesDoneToday(deed), MISSIONS[deed]), maxNum = MISSIONS[deed]} end

local function day(youth)
  return {countDown = secondsLeft(7), maxTrainNum = MOST_BREAKS, maxTrain = NEEDED, intimacy = youth.intimacy,
          maxIntimacy = mostIntimacy(youth),
          seasonTarget = {num = math.min(timesDone("career"), 20), maxNum = 20, text = "生涯赛", type = 1},
          careerMission = mission("career"), confrontationMission = mission("ranking"),
          seasonMission = {num = flag(hasStruck("20:00")), maxNum = 1},
          playerInfo = {trainValue = youth.trainValue, trainNum = youth.trainNum, bigIcon = youth.bigIcon, contract = youth.contract,
                        templateDesc = youth.templateDesc, name = youth.name, trainType = youth.trainType}}
end

answer[2113] = function() return day(followed()) end
answer[2121] = function(asked) followed().trainType = asked.trainType end

answer[2114] = function()
  local youth = followed()
  if youth.trainValue < NEEDED then refuse("训练值不足") end
  return day(merge(youth, {trainValue = youth.trainValue - NEEDED, trainNum = youth.trainNum + 1, potential = youth.potential + POINTS_A_BREAK}))
end

answer[2115] = function(asked)
  local youth = followed()
  local prop = row("common_academy_player_train_prop", {id = asked.trainProp}) or refuse("没有这种道具")
  local value = prop.value * asked.propNum
  spend{[prop.prop_id] = asked.propNum}
  if prop.type == 1 then
    train(youth, value)
  else
    youth.intimacy = math.min(MOST_INTIMACY, youth.intimacy + value)
  end
  return {trainVal = youth.trainValue, intimacy = youth.intimacy, maxIntimacy = mostIntimacy(youth),
          prop = {type = 3, id = prop.prop_id, num = count(prop.prop_id)}}
end

local function report(youth, paid)
  local player, now, spent = academy.form(youth, "report"), {base = academy.rating(youth), grow = youth.grow}, {}
  for i, name in ipairs(academy.attributes) do now[name], spent[name] = player[name], youth.points[i] end
  return {coin = tostring(theClub().coin), maxAttr = MOST_POINTS, assessmentId = youth.assessmentId,
          freedomAttr = academy.freePoints(youth), maxFreeAttr = youth.potential, maxGrow = youth.quality + 6,
          text = "他的进步很快。把潜力点加在没达标的属性上，就可以参加考核了。", curAttVo = now, maxAttVo = spent,
          playerVo = merge(player, {maxAttr = 5}), propList = paid}
end

answer[2116] = function() return report(followed()) end
answer[2118] = function() return report(merge(followed(), {points = {0, 0, 0, 0, 0, 0, 0, 0}})) end

answer[2117] = function(asked)
  local youth, spread = followed(), numbers(asked.playerAttr)
  for i = 1, #spread, 2 do
    local place = PLACE_OF_KIND[spread[i]]
    youth.points[place] = youth.points[place] + spread[i + 1]
  end
  if academy.freePoints(youth) < 0 then refuse("潜力点不足") end
  return report(youth)
end

answer[2123] = function(asked)
  followed()[asked.assessmentType == 1 and "assessmentTemp" or "reassessmentTemp"] = tostring(asked.assessmentTemp)
end

-- Pays the price in an assessment's row, and gives the player what was chosen.
local function buy(youth, offer, code)
  local kind, first, second = offer.min_type, unpack(numbers(tostring(code)))
  local bond = kind < 90 and 1 or 2
  spend(offer.prop .. "#" .. COIN .. "-" .. offer.coin)
  if kind == 70 or kind == 90 then
    youth["equip" .. bond] = row("common_equipment_info", {relation_id = second}).icon
  elseif kind == 80 or kind == 100 then
    youth["equipAttr" .. bond], youth["equipVal" .. bond] = first, second
  else
    youth[({[1] = "club", [20] = "position", [30] = "skill", [40] = "playerType"})[kind]] = first
  end
  return report(youth, counts(list(goods(offer.prop), function(item) return item.id end)))
end

answer[2119] = function(asked)
  local youth = followed()
  local offer = row("common_academy_reassessment", {pre_id = youth.assessmentId}) or refuse("已通过全部考核")
  return buy(merge(youth, {assessmentId = offer.assessment_id, assessmentTemp = ""}), offer, asked.assessmentId)
end

answer[2120] = function(asked)
  local offer = row("common_academy_reassessment_reset", {id = asked.id}) or refuse("不能修改这一项")
  return buy(merge(followed(), {reassessmentTemp = ""}), offer, asked.assessmentId)
end
