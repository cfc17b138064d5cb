-- The legend story. club.story.stars[story] lists the stars of its passed sections.

local STORIES, SECTIONS, PRICE, LEVEL, SIGNATURES = 6, 11, 20, 60, 20
local NAMES = {"第一声哨", "借来的球场", "雨中的德比", "队长袖标", "十人应战", "漫长的客场", "补时绝杀", "老将的告别", "重整旗鼓", "决战前夜", "捧杯时刻"}
local PAY, EXTRA, FIRST = {type = 3, id = 706, num = 2}, {type = 3, id = 717, num = 5}, {type = CARD, id = 10030104, num = 1}

function start.story()
  local stars = list(range(1, STORIES), function() return {} end)
  stars[1] = by{newcomer = {}, manager = {3, 3, 2}, veteran = {3, 3, 3, 2, 3, 3, 2, 3, 3, 3, 2}}
  stars[2] = by{newcomer = {}, manager = {}, veteran = {3, 2, 1}}
  return {left = 5, buys = 3, stars = stars, steps = {}, claimed = {}}
end
daily.story = {left = 5, buys = 3}

local function starsOf(club, story) return club.story.stars[story] or refuse("没有这个故事") end
local function key(asked) return asked.categoryId .. "-" .. asked.matchNumber end

local function total(club, story)
  local sum = 0
  for _, stars in ipairs(starsOf(club, story)) do sum = sum + stars end
  return sum
end

local function awards(club, story)
  return list({8, 20, 33}, function(stars)
    local id = story * 100 + stars
    return {id = id, star = stars, propList = goods{[DIAMOND] = stars * 5, [717] = stars, [706] = 3},
            awardStatus = club.story.claimed[tostring(id)] and 2 or flag(total(club, story) >= stars)}
  end)
end

local function awardStatus(club, story)
  for _, award in ipairs(awards(club, story)) do
    if award.awardStatus == 1 then return 1 end
  end
  return 0
end

-- Adds the signatures that each win gives, and returns its other awards. The second one needs a minimum level.
local function pay(club)
  club.clubSkills.signatures = club.clubSkills.signatures + SIGNATURES
  return {PAY, club.level >= LEVEL and EXTRA or nil}
end

local function needAttempt(club)
  if club.story.left < 1 then refuse("挑战次数不足") end
end

function login.story(data, club) data.legendPastStatus = flag(club.level >= 45 and club.story.left > 0) end

answer[1573] = function(asked, club)
  return {matchCount = club.story.left, categoryList = list(range(1, STORIES), function(story)
    local passed = #starsOf(club, story)
    return {categoryId = story, number = story, matchNumber = passed < SECTIONS and passed + 1 or 0,
            awardStatus = awardStatus(club, story), star = total(club, story), sumStar = 3 * SECTIONS,
            openStatus = flag(story == 1 or #starsOf(club, story - 1) == SECTIONS)}
  end)}
end

answer[1574] = function(asked, club)
  local stars = starsOf(club, asked.categoryId)
  return {openImgLogStatus = 1, matchList = list(range(1, SECTIONS), function(n)
    return {matchNumber = n, star = stars[n] or 0, matchStatus = stars[n] and 2 or flag(n == #stars + 1)}
  end)}
end

answer[1575] = function(asked, club)
  local n = asked.matchNumber
  local name, stars = NAMES[n] or refuse("没有这场比赛"), starsOf(club, asked.categoryId)[n]
  return {star = stars or 0, matchName = name, icon = "", poltId = 2 - n % 2,
          desc = "老球迷至今还会说起“" .. name .. "”。那一天没有人看好这支球队，可是十一个人谁也没有后退一步。现在，轮到你带着他们再踢一次。获胜可得" .. SIGNATURES .. "张传奇签名。",
          matchCondition1 = "首发阵容满11人", condition1 = 1, matchCondition2 = "球队等级达到" .. LEVEL .. "级", condition2 = flag(club.level >= LEVEL),
          step = club.story.steps[key(asked)] or stars and 100 or 0, buyCount = club.story.buys, buyProp = PRICE,
          awardvo = PAY, addAwardvo = EXTRA, oneAwardvo = FIRST}
end

answer[1576] = function(asked, club)
  club.story.steps[key(asked)] = asked.step
  return {step = asked.step}
end

answer[1577] = function(asked, club)
  needAttempt(club)
  local stars, n = starsOf(club, asked.categoryId), asked.matchNumber
  if n > #stars + 1 then refuse("这一节尚未开放") end
  local away = eleven(rival(20 + n))
  local data = match(eleven(club), away, "2:1")
  local won = pay(club)
  if not stars[n] then table.insert(won, FIRST) end
  data.awardList = gain(won)
  stars[n] = math.max(stars[n] or 0, data.matchLog.star)
  club.story.left = club.story.left - 1
  return merge(data, {awardStatus = awardStatus(club, asked.categoryId), Privilege = 0, nickName = away.teamName,
                      leagueRank = 0, oppPlayerList = {formatId = away.formatId, playerList = away.players}})
end

answer[1578] = function(asked, club)
  if club.story.buys < 1 then refuse("今日购买次数已用完") end
  spend{[DIAMOND] = PRICE}
  club.story.buys, club.story.left = club.story.buys - 1, club.story.left + 1
  return {diamond = club.diamond}
end

answer[1579] = function(asked, club) return {awardList = awards(club, asked.categoryId)} end

answer[1580] = function(asked, club)
  local story = math.floor(asked.Id / 100)
  for _, award in ipairs(awards(club, story)) do
    if award.id == asked.Id and award.awardStatus == 1 then
      club.story.claimed[tostring(award.id)] = true
      return {awardList = gain(award.propList), awardStatus = awardStatus(club, story)}
    end
  end
  refuse("还不能领取")
end

answer[1600] = function(asked, club)
  needAttempt(club)
  club.story.left = club.story.left - 1
  return {awardStatus = awardStatus(club, asked.categoryId), buyProp = PRICE, buyCount = club.story.buys,
          awardList = gain(pay(club))}
end
