-- Journeys. club.tourism has the areas' experience, the known stories by type, and the last area.
local mails = require "Email"
local TICKET, POINT, DIAMONDS, POINTS, EXPERIENCE, GOODS_SHOP = 1556, 1557, 50, 10, 30, 2
local STORY_LISTS = {"sceneryList", "richFamilyList"}

function start.tourism()
  return merge({space = 1}, by{newcomer = {areas = {0, 0, 0, 0, 0, 0, 0}, told = {{}, {}}},
                               manager = {areas = {430, 150, 0, 0, 0, 0, 0}, told = {{1}, {}}},
                               veteran = {areas = {4200, 1200, 600, 430, 150, 30, 130}, told = {{1, 2}, {1}}}})
end

local function levelOf(area, experience)
  local reached = sql(("select max(level) as level from common_cultural_exchange_info where type = %d and exp <= %d"):format(area, experience))
  return reached[1] and reached[1].level or 0
end

local function held(item) return {id = item, num = count(item)} end

function login.tourism(data, club)
  data.culturalExchangeList = list(club.tourism.areas, function(experience, area)
    local level = levelOf(area, experience)
    return level > 0 and {type = 1, level = level, space = area} or nil
  end)
  for type, places in ipairs(club.tourism.told) do
    for _, place in ipairs(places) do table.insert(data.culturalExchangeList, {type = type + 1, level = 1, space = place}) end
  end
end

answer[2294] = function(_, club)
  local sale = find(ask(1569, {mallType = GOODS_SHOP}).propList, {goodsId = TICKET})
  return {planeTicket = held(TICKET), seeAndHear = held(POINT), space = club.tourism.space, buyCount = sale.toBuyCount,
          sumCount = sale.buyCount, propCount = POINTS, culturalList = list(club.tourism.areas, function(experience, area)
            return {type = area, level = levelOf(area, experience), exper = experience}
          end)}
end

answer[2295] = function(asked, club)
  local tourism, area, times = club.tourism, asked.type, asked.space
  if not tourism.areas[area] or (times ~= 1 and times ~= 10) then refuse("没有这个目的地") end
  spend{[TICKET] = times}
  local before = levelOf(area, tourism.areas[area])
  tourism.areas[area], tourism.space = tourism.areas[area] + times * EXPERIENCE, area
  local grade = levelOf(area, tourism.areas[area])
  return {attack = (grade - before) * 2, attExper = times * EXPERIENCE, sumExper = tourism.areas[area], grade = grade,
          receivedProps = gain{[POINT] = times}[1], planeTicket = held(TICKET), seeAndHear = held(POINT)}
end

local function stories(_, club)
  local data = {seeAndHear = held(POINT), diamonds = club.diamond, consume = DIAMONDS, propCount = POINTS}
  for type, name in ipairs(STORY_LISTS) do
    data[name] = list(club.tourism.told[type], function(place) return {type = type, level = place} end)
  end
  return data
end

answer[2296] = stories

answer[2297] = function(asked, club)
  local told = club.tourism.told[asked.type - 1] or refuse("没有这段见闻")
  for _, place in ipairs(told) do
    if place == asked.space then refuse("已经激活") end
  end
  spend{[POINT] = POINTS, [DIAMOND] = DIAMONDS}
  table.insert(told, asked.space)
  return stories(asked, club)
end

answer[2298] = function(_, club)
  local mine = #club.tourism.told[1] + #club.tourism.told[2]
  return {myRank = mine > 0 and 12 or 0, myLevel = mine, rankList = list(rivals(20), function(team, place)
    if mine > 0 and place == 12 then team = club end
    return {uid = team.uid, nickName = team.nickName, icon = team.icon, channel = team.channel, serverId = team.sid,
            ranking = math.max(1, 9 - math.floor(place / 3))}
  end), succList = list({{1, 1}, {2, 2}, {3, 3}, {4, 10}, {11, 50}, {51, 10000}}, function(band, n)
    return {topRank = band[1], lastRank = band[2], propList = goods{[TICKET] = (7 - n) * 2, [DIAMOND] = (7 - n) * 30}}
  end)}
end

mails.season(2298, "见闻排行", 0, function() return weeklySeason(1) end, function()
  local ranking = ask(2298)
  return mails.won(ranking.succList, ranking.myRank)
end)
