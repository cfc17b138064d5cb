-- The football class. club.class has rank, star, coin, streak, suppliedAt, the homework done and claimed, the
-- running duel, and the last response that was told in one of this week's duels.
local study = require "FormationStudy"
local SUPPLY, SUPPLY_TIME, QUESTIONS, RIGHT, LOST, DRAWN, WON = 60, 4 * HOUR, 5, 1, 0, 1, 2

local QUIZ = {
  {"一场正式比赛中，每队最多有几名球员同时在场上？", "11名", "10名", "12名", "9名"},
  {"比赛的上半场有多长？", "45分钟", "40分钟", "50分钟", "30分钟"},
  {"点球点离球门线有多远？", "11米", "9米", "12米", "16米"},
  {"下列哪种情况没有越位？", "直接接到界外球", "接到队友直塞", "站在门将身后接球", "接到队友头球摆渡"},
  {"一名球员得到两张黄牌会怎样？", "被罚下场", "继续比赛", "罚点球", "换人"},
  {"角球由谁来罚？", "进攻方", "防守方", "裁判指定的球员", "门将"},
  {"门将可以在哪里用手触球？", "本方禁区内", "整个半场", "中圈", "角旗区"},
  {"帽子戏法指的是什么？", "单场攻入三球", "单场三次助攻", "连胜三场", "三次扑救"},
}
local HOMEWORK = {{1, "完成知识对决", 1, {[DIAMOND] = 10}}, {2, "答对问题", 5, {[COIN] = 20000}}, {3, "赢得知识对决", 2, {[DIAMOND] = 20}}}

function start.class(club)
  return merge({streak = 0, done = {0, 0, 0}, claimed = {}, suppliedAt = 0},
               by{newcomer = {rank = 0, star = 0, coin = 50}, manager = {rank = 2, star = 1, coin = 180},
                  veteran = {rank = 5, star = 3, coin = 900}})
end
daily.class = {done = {0, 0, 0}, claimed = {}}

local function rankOf(id) return row("common_football_class_rank", {id = id}) end
local function highest() return #rows("common_football_class_rank") - 1 end
local function status(class, work) return class.claimed[work[1]] and 2 or flag(class.done[work[1]] >= work[3]) end
local function homeworkWaits(club)
  for _, work in ipairs(HOMEWORK) do
    if status(club.class, work) == 1 then return 1 end
  end
  return 0
end

local function side(club)
  local class = club.class
  return {icon = club.icon, teamName = club.teamName, rankId = class.rank, rankDesc = rankOf(class.rank).rank_desc,
          star = class.star}
end

answer[1938] = function(_, club)
  local class = club.class
  return merge(side(club), {
    levelStar = math.max(0, rankOf(class.rank).level_star), footballCoin = class.coin, supplyCoin = SUPPLY,
    coinCountDown = math.max(0, class.suppliedAt + SUPPLY_TIME - now()), footballClassMission = homeworkWaits(club),
    formationChapterMission = study.mission(club), assistantStatus = 0})
end

answer[1939] = function(_, club)
  local class = club.class
  if class.suppliedAt + SUPPLY_TIME > now() then refuse("还没有到领取时间") end
  class.coin, class.suppliedAt = class.coin + SUPPLY, now()
  return {getNum = SUPPLY, nextCoinTime = SUPPLY_TIME, footballClassMission = homeworkWaits(club)}
end

answer[1940] = function(_, club)
  return list(HOMEWORK, function(work)
    return {homeworkId = work[1], homeworkDesc = work[2], completeNum = math.min(club.class.done[work[1]], work[3]),
            awardNum = work[3], homeworkStatus = status(club.class, work), propList = goods(work[4])}
  end)
end

answer[1941] = function(asked, club)
  local work = HOMEWORK[asked.homeworkId]
  if not work or status(club.class, work) ~= 1 then refuse("作业还没有完成") end
  club.class.claimed[work[1]] = true
  return {awardStatus = 2, awardList = gain(work[4])}
end

local function scoreAt(question, time)
  for _, entry in ipairs(rows("common_football_class_score", {question_no = question})) do
    if entry.min_seconds <= time and time < entry.max_seconds then return entry.score end
  end
  return 0
end

-- Returns the question of a round, with the right answer at another position each time. Also sets the points that the
-- robot gains.
local function round(duel)
  local quiz = QUIZ[(duel.first + duel.no - 1) % #QUIZ + 1]
  local time, knows = 7500 - duel.no * 900, duel.no % 3 ~= 0
  duel.robotGain = knows and scoreAt(duel.no, time) or 0
  return {
    questionNo = duel.no,
    qaInfo = {questionId = (duel.first + duel.no - 1) % #QUIZ + 1, icon = 1, title = quiz[1],
              answerList = list(range(1, 4), function(place)
                local id = (place + duel.no) % 4 + 1
                return {id = id, answer = quiz[id + 1]}
              end)},
    robotAnswerInfo = {answerId = knows and RIGHT or 3, answerSeconds = time, answerStatus = flag(knows),
                       correctNum = duel.robotRight, score = duel.robotGain}}
end

answer[1942] = function(asked, club)
  local class, rank = club.class, rankOf(asked.rankId)
  if not rank or rank.id > class.rank then refuse("段位尚未开启") end
  if class.coin < rank.consume_coin then refuse("足球币不足") end
  class.coin, class.told = class.coin - rank.consume_coin, {no = 0}
  class.duel = {rank = rank.id, no = 1, first = class.done[1] * QUESTIONS, mine = 0, robot = 0, right = 0, robotRight = 0}
  local other = rival(5 + rank.id)
  local self = merge(side(club), {rankId = rank.id, sucessiveWin = class.streak, sid = club.sid, channel = club.channel})
  return merge({coin = class.coin, userInfo = self,
                robotInfo = {icon = other.icon, teamName = other.teamName, rankId = rank.id, rankDesc = rank.rank_desc,
                             star = 2, sucessiveWin = 1, maxLevel = 0, sid = other.sid, channel = other.channel}},
               round(class.duel))
end

local function finish(club, duel)
  local class, rank = club.class, rankOf(duel.rank)
  local outcome = duel.mine > duel.robot and WON or duel.mine == duel.robot and DRAWN or LOST
  local won = outcome == WON
  local star, levelUp = flag(won and duel.rank == class.rank), 0
  class.done = {class.done[1] + 1, class.done[2] + duel.right, class.done[3] + flag(won)}
  class.streak = won and class.streak + 1 or 0
  class.coin, class.star = class.coin + (won and rank.award_coin or 0), class.star + star
  if class.rank < highest() and class.star >= rankOf(class.rank).level_star then
    class.rank, class.star, levelUp = class.rank + 1, 0, 1
  end
  class.duel = nil
  return {sucessiveWin = class.streak, sucessive = duel.right, earnCoin = won and rank.award_coin or 0, getStar = star,
          robotSucessive = duel.robotRight, resultStatus = outcome, levelUpStatus = levelUp}
end

local function reply(asked, club)
  local duel = club.class.duel or refuse("对决已经结束")
  if asked.questionNo ~= duel.no then refuse("问题已经结束") end
  if asked.answerId == RIGHT then
    local score = row("common_football_class_score", {id = asked.scoreId, question_no = duel.no}) or refuse("答案无效")
    duel.mine, duel.right = duel.mine + score.score, duel.right + 1
  end
  duel.robot, duel.robotRight = duel.robot + duel.robotGain, duel.robotRight + flag(duel.robotGain > 0)
  local over = duel.no == QUESTIONS
  local scores = {score = duel.mine, robotScore = duel.robot, qaStatus = flag(over), questionNo = duel.no}
  if over then return merge(scores, {account = finish(club, duel)}) end
  duel.no = duel.no + 1
  return merge(scores, round(duel))
end

-- A repeated request gets the same response again, since the first response may have been lost.
answer[1943] = function(asked, club)
  local class = club.class
  if not class.told or class.told.no ~= asked.questionNo then class.told = {no = asked.questionNo, reply = reply(asked, club)} end
  return class.told.reply
end

answer[1944] = function(_, club)
  return merge(side(club), {footballCoin = club.class.coin, maxLevel = flag(club.class.rank == highest())})
end

-- Seven clubs in the ranking hold each rank, with fewer and fewer stars. The prize behind the last listed club is the
-- one for taking part.
local HOLDERS, LISTED = 7, 50
local function mostStars(rank)
  local needed = rankOf(rank).level_star
  return needed > 0 and needed - 1 or HOLDERS
end

answer[1945] = function(_, club)
  local class = club.class
  local behind = math.max(0, math.min(HOLDERS - 1, mostStars(class.rank) - class.star))
  local own = class.rank > 0 and HOLDERS * (highest() - class.rank) + behind + 1 or 0
  return {myRank = own, rankList = list(rivals(LISTED + 1), function(team, place)
    local mine, rank = place == own, math.max(0, highest() - math.floor((place - 1) / HOLDERS))
    return {rank = place, icon = mine and club.icon or team.icon, teamName = mine and club.teamName or team.teamName,
            rankName = rankOf(rank).rank_desc, star = mine and class.star or math.max(0, mostStars(rank) - (place - 1) % HOLDERS),
            channel = mine and club.channel or team.channel, sid = mine and club.sid or team.sid, uid = mine and club.uid or team.uid,
            propList = goods{[DIAMOND] = math.max(10, 300 - place * 5), [COIN] = 200000 - place * 3000}}
  end)}
end

-- Only clubs that have begun a duel in this week get a prize.
require("Email").season(1945, "足球课堂", 0, function() return weeklySeason(1) end, function(club)
  if not club.class.told then return end
  club.class.told = nil
  local page = ask(1945)
  return (page.rankList[page.myRank] or page.rankList[LISTED + 1]).propList
end)
