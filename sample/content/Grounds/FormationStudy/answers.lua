-- Two books of lessons: 1 formations, 2 football. club.study.books[book] has "done", the number of completed sections,
-- and "left", the section whose plot the player has left.
local FORMATIONS, FOOTBALL, BADGE = 1, 2, 14
local NOT_OPEN, OPEN, COMPLETED = 0, 1, 2
local RIGHT, WRONG, PAYS_GOODS, PAYS_BADGE = 2, 3, 1, 2
local TABLES = {"common_formation_chapter_match", "common_football_class_knowledge"}
local BADGES = {4, 7, 2, 9, 5}
local module = {}

-- The right answer comes first.
local QUESTIONS = {
  {"对手三前锋压上时，哪里最容易出现空当？", "中场与后卫线之间", "自己的球门里", "角旗区", "替补席"},
  {"边后卫助攻之后，谁来保护他的身后？", "靠近的后腰", "门将", "前锋", "没有人"},
  {"领先一球的最后十分钟，怎样更稳妥？", "收紧阵型，控制节奏", "全员压上", "只留一名后卫", "不停换阵型"},
  {"对手高位逼抢，怎样摆脱？", "快速转移到弱侧", "原地带球", "回传给裁判", "把球踢出场外"},
}

function start.study()
  return {books = by{newcomer = {{done = 0}, {done = 0}}, manager = {{done = 2}, {done = 1}},
                     veteran = {{done = 8}, {done = 4}}}}
end

local function count(book) return #rows(TABLES[book]) end

local function question(section, words)
  local asked = QUESTIONS[(section - 1) % #QUESTIONS + 1]
  local first = section % 4  -- position of the right answer
  return {title = asked[1], icon = 1, answers = list(range(1, 4), function(place)
    local id = (place + first - 2) % 4 + 1
    return {id = id, [words] = asked[id + 1]}
  end)}
end

-- Returns 1 if a reward for the whole book can be claimed.
function module.mission(club)
  return flag(club.study.books[FORMATIONS].done >= count(FORMATIONS) and not club.study.rewarded)
end

function login.study(data, club) data.formationStatus = module.mission(club) end

local function sections(book)
  return function(_, club)
    local study = club.study.books[book]
    local asked = study.left and question(study.left, "desc")
    return {formationChapterMission = module.mission(club), plotStatus = flag(study.left), plotId = study.left or 0,
            matchId = study.left or 0, question = asked and {title = asked.title, icon = "1", list = asked.answers} or 0,
            matchList = list(rows(TABLES[book]), function(section)
              local status = section.id <= study.done and COMPLETED or section.id == study.done + 1 and OPEN or NOT_OPEN
              return {id = section.id, status = status}
            end)}
  end
end

local function ask(book)
  return function(asked, club)
    club.study.books[book].left = asked.matchId
    local text = question(asked.matchId, book == FOOTBALL and "answer" or "desc")
    if book == FOOTBALL then return {question = {title = text.title, icon = 1, answerList = text.answers}} end
    return {question = {title = text.title, icon = "1", list = text.answers}}
  end
end

local function reply(book)
  return function(asked, club)
    local study, section = club.study.books[book], asked.matchId
    study.left = nil
    if asked.questionId ~= 1 then return {plotStatus = 0, type = WRONG, awardType = 0, openMatchId = 0} end
    if section ~= study.done + 1 then return {plotStatus = 0, type = RIGHT, awardType = 0, openMatchId = 0} end
    study.done = section
    local won = book == FORMATIONS and {type = BADGE, id = BADGES[(section - 1) % #BADGES + 1], num = 1} or {id = DIAMOND, num = 20}
    return {plotStatus = 0, type = RIGHT, awardType = book == FORMATIONS and PAYS_BADGE or PAYS_GOODS,
            openMatchId = section < count(book) and section + 1 or 0, awardList = gain(won)}
  end
end

answer[1587], answer[1946] = sections(FORMATIONS), sections(FOOTBALL)
answer[1588], answer[1947] = ask(FORMATIONS), ask(FOOTBALL)
answer[1589], answer[1948] = reply(FORMATIONS), reply(FOOTBALL)

local REWARD = {[DIAMOND] = 200}

answer[1590] = function(_, club)
  local done, last = club.study.books[FORMATIONS].done, count(FORMATIONS)
  return {awardStatus = club.study.rewarded and 2 or module.mission(club), awardList = goods(REWARD),
          matchList = list(range(last - 2, last), function(id) return {matchId = id, matchStatus = done >= id and 2 or 1} end)}
end

answer[1591] = function(_, club)
  if module.mission(club) == 0 then refuse("还不能领取") end
  club.study.rewarded = true
  return {awardList = gain(REWARD)}
end

return module
