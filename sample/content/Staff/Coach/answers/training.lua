-- The training slots: club.coachTraining[train id] = {coachId, ends}.

local Coach = require "Coach"

function start.coachTraining(club)
  return club.account == "newcomer" and {} or {[21] = {coachId = 20000107, ends = now() + 4 * 3600}}
end

local function left(training) return math.max(0, training.ends - now()) end

answer[1208] = function(_, club)
  return {studyFormatDiamond = 50, trainList = list(Coach.openPlaces(2), function(place)
    local training = club.coachTraining[place.id]
    if not training then return {trainId = place.id, coachId = 0, levelTime = 0, coachLevel = 0} end
    return {trainId = place.id, coachId = training.coachId, levelTime = left(training),
            coachLevel = Coach.own(training.coachId).level}
  end)}
end

answer[1209] = function(asked, club)
  if club.coachTraining[asked.trainId] or find(club.coachTraining, {coachId = asked.coachId}) then refuse("正在进修中") end
  local level = Coach.own(asked.coachId).level
  if level >= club.level then refuse("教练等级不能超过俱乐部等级") end
  local seconds = (level - 1) * 1620 + 60
  club.coachTraining[asked.trainId] = {coachId = asked.coachId, ends = now() + seconds}
  return {levelTime = seconds}
end

local function collect(asked, club, mayPay)
  local training = club.coachTraining[asked.trainId] or refuse("这里没有教练在进修")
  if left(training) > 0 and not mayPay then refuse("进修还没有结束") end
  spend{[DIAMOND] = math.ceil(left(training) / 60)}
  local coach = Coach.own(training.coachId)
  coach.level = coach.level + 1
  club.coachTraining[asked.trainId] = nil
end

answer[1210] = function(asked, club)
  collect(asked, club, true)
  return {diamond = club.diamond}
end

answer[1211] = function(asked, club)
  collect(asked, club, false)
  return object()
end
