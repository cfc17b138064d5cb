-- The football quiz. Option 1 of each question is the right one; they come in another order each time.
local TRIVIA = 207
local IDLE, ASKING, OVER = 0, 2, 3
local SECONDS, POINTS = 120, 10
local HISTORY, RULES, PLAYERS = 1, 2, 3
local QUESTIONS = {
  {RULES, "一场正式的足球比赛，每队最多有几名球员同时在场上？", {"11 名", "9 名", "10 名", "12 名"}},
  {RULES, "点球点到球门线的距离是多少？", {"11 米", "9.15 米", "12 米", "16.5 米"}},
  {HISTORY, "第一届世界杯在哪个国家举行？", {"乌拉圭", "巴西", "意大利", "法国"}},
  {PLAYERS, "一名球员在一场比赛中攻入三球，这叫做什么？", {"帽子戏法", "大四喜", "梅开二度", "乌龙球"}},
  {RULES, "守门员在哪个区域内可以用手触球？", {"本方禁区", "中圈", "角球区", "整个半场"}},
  {HISTORY, "黄牌和红牌在哪一届世界杯上首次使用？", {"1970 年", "1950 年", "1962 年", "1982 年"}},
  {PLAYERS, "传统上，哪个号码最常由首发门将穿着？", {"1 号", "7 号", "9 号", "10 号"}},
  {RULES, "常规时间的比赛一共多少分钟？", {"90 分钟", "80 分钟", "100 分钟", "120 分钟"}},
  {RULES, "哪种情况下没有越位？", {"直接接到界外球", "接到长传", "接到直塞", "接到回传后的传中"}},
  {HISTORY, "世界杯每隔几年举行一届？", {"4 年", "2 年", "3 年", "5 年"}},
}
local TIERS = {{20, "713-20000#717-2"}, {40, "714-30#732-2"}, {60, "714-50#706-1"}, {90, "714-100#701-2"}}
local CLOSED, READY, TAKEN = 0, 1, 2
local DAY_PRIZES, WEEK_PRIZES = {"714-100#717-5", "714-80#717-3", "714-60"}, {"714-500#701-10", "714-300#701-5", "714-200#701-3"}

activity[TRIVIA] = 550207

function start.trivia()
  return {state = IDLE, score = 0, asked = 0, ends = 0, best = by{newcomer = 0, manager = 40, veteran = 90}, day = 0, taken = {},
          before = by{newcomer = 0, manager = 120}}  -- the points of the week's other days
end

local function tier(id, own)
  local need, prize = TIERS[id][1], TIERS[id][2]
  return {id = id, score1 = 0, score2 = need, awardList = goods(prize),
          status = own.taken[id] and TAKEN or own.best >= need and READY or CLOSED}
end

local function waiting(own)
  local number = 0
  for id = 1, #TIERS do number = number + flag(tier(id, own).status == READY) end
  return number
end

-- The options begin with another one for each question.
local function options(texts, turn)
  return list(range(0, #texts - 1), function(place)
    local id = (place + turn) % #texts + 1
    return {id = id, answer = texts[id]}
  end)
end

local function question(own)
  if own.state == ASKING and now() >= own.ends then own.state = OVER end
  local data = {answerStatus = own.state, score = own.score, countDown = 0, title = "", type = 0, list = {}}
  if own.state ~= ASKING then return data end
  local type, title, texts = QUESTIONS[own.asked][1], QUESTIONS[own.asked][2], QUESTIONS[own.asked][3]
  return merge(data, {countDown = own.ends - now(), title = title, type = type, list = options(texts, own.asked)})
end

answer[1784] = function(_, club)
  local own = club.trivia
  return merge(question(own), {activityAnswerStatus = waiting(own),
                               awardList = list(range(1, #TIERS), function(id) return tier(id, own) end)})
end

answer[1785] = function(_, club)
  local own = club.trivia
  if own.state == ASKING and now() < own.ends then refuse("答题正在进行") end
  own.state, own.score, own.asked, own.ends = ASKING, 0, 1, now() + SECONDS
  return question(own)
end

answer[1786] = function(asked, club)
  local own = club.trivia
  if own.state ~= ASKING or now() >= own.ends then refuse("答题时间已经结束", 9201) end
  if asked.answer == 1 then own.score = own.score + POINTS end
  own.best, own.day = math.max(own.best, own.score), math.max(own.day, own.score)
  if own.asked == #QUESTIONS then own.state = OVER else own.asked = own.asked + 1 end
  return question(own)
end

answer[1787] = function(asked, club)
  local own = club.trivia
  if not TIERS[asked.id] or tier(asked.id, own).status ~= READY then refuse("现在不能领取") end
  own.taken[asked.id] = true
  gain(tier(asked.id, own).awardList)
  return {activityAnswerStatus = waiting(own)}
end

local function places(own, prizes, first)
  local all, ownRank = ranking(list(range(1, 8), function(n) return first - 10 * n end), own)
  all[#all + 1] = {team = {uid = "", teamName = ""}, score = 0}
  return list(all, function(place, rank)
    return {rank = rank, uid = place.team.uid, teamName = place.team.teamName, score = place.score, list = goods(prizes[rank] or "")}
  end), ownRank
end

local function ofDay(own) return places(own.day, DAY_PRIZES, 100) end
local function ofWeek(own) return places(own.day + own.before, WEEK_PRIZES, 420) end

local function pay(all, rank)
  if all[rank] then gain(all[rank].list) end
end
function daily.trivia(club)
  local own = club.trivia
  pay(ofDay(own))
  merge(own, {state = IDLE, score = 0, best = 0, taken = {}, before = own.before + own.day, day = 0})
end
function weekly.trivia(club)
  pay(ofWeek(club.trivia))
  club.trivia.before = -club.trivia.day  -- becomes 0 when the daily reset adds the last day's points
end

answer[1788] = function(_, club)
  local own = club.trivia
  local day, week = own.day, own.day + own.before
  local dayList, dayRank = ofDay(own)
  local weekList, weekRank = ofWeek(own)
  return {dayRank = dayRank, dayScore = day, weekRank = weekRank, weekScore = week, dayRankList = dayList, weekRankList = weekList}
end

extend(1627, function(data, _, club) data.activityAnswerStatus = waiting(club.trivia) end)
