-- Achievements measure the club as it is now. Each category has eight, with rising goals.
local wearing = require "Equip/wearing"
local OPEN, READY, TAKEN, TOO_MUCH_TILI = 1, 2, 3, 308
local MOST_TILI, POINTS_A_LEVEL, RANKED = 500, 200, 50
local GRADES = {"I", "II", "III", "IV", "V", "VI", "VII", "VIII"}

local function number(things)
  local sum = 0
  for _ in pairs(things) do sum = sum + 1 end
  return sum
end
local function most(things, member)
  local found = 0
  for _, thing in pairs(things) do found = math.max(found, thing[member] or 0) end
  return found
end

local function starsOfStarters(club)
  local stars = 0
  for _, card in pairs(club.cards) do stars = stars + (card.position >= 1 and card.position <= 11 and card.star or 0) end
  return stars
end

-- Name, text, the goal of the first grade (that of the eighth is eight times as high), and what is measured.
local CATEGORIES = {
  {"步步高升", "球队达到%d级", 15, function(club) return club.level end},
  {"广纳贤才", "拥有%d名球员", 18, function(club) return number(club.cards) end},
  {"百炼成钢", "将一名球员升到%d级", 8, function(club) return most(club.cards, "level") end},
  {"星光熠熠", "首发球员共有%d颗星", 9, starsOfStarters},
  {"更进一步", "将一名球员进阶到+%d", 2, function(club) return most(club.cards, "gradation") end},
  {"全副武装", "拥有%d件装备", 30, function(club) return number(club.equipment) end},
  {"精益求精", "将一件装备强化到%d级", 10, function(club) return most(club.equipment, "level") end},
  {"富甲一方", "持有%d万欧元", 100, function(club) return math.floor(club.coin / 10000) end},
  {"尊贵VIP", "达到VIP%d", 1, function(club) return club.vip end},
  {"珠光宝气", "持有%d颗钻石", 2000, function(club) return club.diamond end},
  {"荣耀加身", "拥有%d名荣誉球员", 2, function(club) return number(club.honourPlayers) end},
  {"琳琅满目", "在陈列室激活%d件藏品", 4, function(club) return number(club.showroom.activated) end},
}

-- The claimed achievements, by id. A developed club still has some to claim in every third category.
function start.achievements()
  local claimed = {}
  for type = 1, #CATEGORIES do
    for grade = 1, by{newcomer = 0, manager = type % 3 == 1 and 2 or #GRADES} do claimed[100 * type + grade] = true end
  end
  return claimed
end

-- Team level 60 also brings boots of that level with eight stars. They can be identified at once, and get a soul as soon
-- as the team has the level for that. To pay for such boots, a new club would have to save for more than a week.
local BOOTS_FOR, BOOTS, BOOTS_LEVEL, BOOTS_STARS = 104, {type = EQUIPMENT, id = 3116, num = 1}, 60, 8

-- Clubs that claimed the achievement before it brought boots can claim it again.
local function isClaimed(club, id)
  return club.achievements[id] and (id ~= BOOTS_FOR or club.equipment[wearing.KEEPSAKE])
end

-- Returns the status of each grade of a category, and what the club has reached there.
local function statuses(club, type)
  local _, _, step, measure = unpack(CATEGORIES[type])
  local reached = measure(club)
  return list(GRADES, function(_, grade)
    if reached < grade * step then return OPEN end
    return isClaimed(club, 100 * type + grade) and TAKEN or READY
  end), reached
end

local function awards(grade) return goods{[COIN] = 5000 * grade, [DIAMOND] = 10 * grade, [grade % 2 == 1 and TILI or 717] = 10} end

local function allAwards(id)
  local all = awards(id % 100)
  if id == BOOTS_FOR then table.insert(all, 1, BOOTS) end
  return all
end

local function categoryForm(club, type)
  local form, taken = {type = type, point = 0, awardStatus = OPEN}, 0
  for grade, status in ipairs((statuses(club, type))) do
    if status == READY then form.awardStatus = READY end
    if status == TAKEN then form.point, taken = form.point + 10 * grade, taken + 1 end
  end
  return merge(form, {percent = math.floor(100 * taken / #GRADES)})
end

local function levelOf(score) return 1 + math.floor(score / POINTS_A_LEVEL) end

local function overview(club)
  local categories, score = list(range(1, #CATEGORIES), function(type) return categoryForm(club, type) end), 0
  for _, category in ipairs(categories) do score = score + category.point end
  return {level = levelOf(score), score = score, levelPer = math.floor(100 * (score % POINTS_A_LEVEL) / POINTS_A_LEVEL),
          list = categories}
end

local function tellStatus(data, club)
  data.achievementStatus = OPEN
  for _, category in ipairs(overview(club).list) do
    data.achievementStatus = math.max(data.achievementStatus, category.awardStatus)
  end
end
login.achievements = tellStatus
extend(1037, function(data, _, club) tellStatus(data, club) end)

answer[1482] = function(_, club) return overview(club) end

answer[1483] = function(asked, club)
  local name, goal, step = unpack(CATEGORIES[asked.type] or refuse("没有这类成就"))
  local own, reached = statuses(club, asked.type)
  local all = {}
  for _, status in ipairs{READY, OPEN, TAKEN} do
    for grade, numeral in ipairs(GRADES) do
      if own[grade] == status then
        all[#all + 1] = {id = 100 * asked.type + grade, title = name .. " " .. numeral, desc = goal:format(grade * step),
                         score = 10 * grade, newCount = reached, count = grade * step, awardStatus = status,
                         propList = allAwards(100 * asked.type + grade)}
      end
    end
  end
  return {list = all}
end

local function claim(club, id, confirmed)
  local type, grade = math.floor(id / 100), id % 100
  if not (CATEGORIES[type] and statuses(club, type)[grade] == READY) then refuse("奖励不能领取") end
  if grade % 2 == 1 and club.tili >= MOST_TILI and not confirmed then refuse("体力已满", TOO_MUCH_TILI) end
  club.achievements[id] = true
  gain(awards(grade))
  if id == BOOTS_FOR then addEquipment(BOOTS.id, {id = wearing.KEEPSAKE, level = BOOTS_LEVEL, star = BOOTS_STARS, lock = 1}) end
  return {awardList = allAwards(id)}
end
answer[1484] = function(asked, club) return claim(club, asked.id, false) end
answer[1489] = function(asked, club) return claim(club, asked.id, true) end

answer[1485] = function(_, club)
  local own, myRank, ranks = overview(club).score, 0, {}
  for rank, other in ipairs(rivals(RANKED)) do
    local score = 3250 - 50 * rank
    if myRank == 0 and own >= score then myRank, other, score = rank, club, own end
    ranks[rank] = {rank = rank, icon = other.icon, uid = other.uid, teamName = other.teamName, level = levelOf(score),
                   score = score}
  end
  return {myRank = myRank, rankList = ranks}
end

return {overview = overview}
