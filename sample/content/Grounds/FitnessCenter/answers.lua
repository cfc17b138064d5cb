-- club.fitness[item] is its level; -1: it can be activated; nil: it is locked.
local mails = require "Email"
local CARD_ITEM = 1555

function start.fitness() return by{newcomer = {-1}, manager = {14, 10, 8, 5, -1}} end

local function infoList(levels) return list(levels, function(grade, type) return {type = type, grade = grade} end) end

function login.fitness(data, club) data.fitnessCenterList = infoList(club.fitness) end

local function pay(item, level)
  if level == 0 then return spend(item.active_prop_one .. "#" .. item.active_prop_two) end
  local first = level % 10 == 0 and level or level - level % 10 + 1
  local band = row("common_fitness_center_grade", {type = item.id, grade_min = first}) or refuse("已经是最高等级")
  spend(band.expend_prop_one)
  if level % 10 == 0 then return spend(band.expend_prop_two) end
  for _ = first, level do spend(band.add_prop_one) end
end

answer[2287] = function(asked, club)
  local level = (club.fitness[asked.type] or refuse("还没有开启")) + 1
  pay(row("common_fitness_center_active", {id = asked.type}), level)
  local changed = {[asked.type] = level}
  local opened = row("common_fitness_center_active", {active_id = asked.type, active_num = level})
  if opened and not club.fitness[opened.id] then changed[opened.id] = -1 end
  merge(club.fitness, changed)
  return {coin = tostring(club.coin), propList = counts{CARD_ITEM}, infoList = infoList(changed)}
end

answer[2293] = function(_, club)
  local mine, myRank = 0, 0
  for _, level in pairs(club.fitness) do mine = mine + math.max(0, level) end
  local ranks = list(rivals(30), function(team, n) return merge(team, {ranking = 92 - 3 * n}) end)
  for rank, team in ipairs(ranks) do
    if myRank == 0 and team.ranking < mine then
      myRank = rank
      merge(team, {uid = club.uid, nickName = club.nickName, icon = club.icon, ranking = mine})
    end
  end
  return {myRank = myRank, myLevel = mine,
          rankList = list(ranks, function(team)
            return {uid = team.uid, nickName = team.nickName, icon = team.icon, channel = team.channel, serverId = team.sid,
                    ranking = team.ranking}
          end),
          succList = list({{1, 1}, {2, 2}, {3, 3}, {4, 10}, {11, 50}, {51, 10000}}, function(band, n)
            return {topRank = band[1], lastRank = band[2],
                    propList = goods{[COIN] = (7 - n) * 10000, [DIAMOND] = (7 - n) * 30, [CARD_ITEM] = (7 - n) * 10}}
          end)}
end

mails.season(2293, "健身排行", 0, function() return weeklySeason(1) end, function()
  local ranking = ask(2293)
  return mails.won(ranking.succList, ranking.myRank)
end)
