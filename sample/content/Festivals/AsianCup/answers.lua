-- The forecasts of a cup. "club.forecast.phase" is 1 to 4: open, changes for diamonds, closed, results.
local FORECAST, CHANGE, RESULTS = 5292, 100, 4
-- Phase of each weekday, and last weekday of each phase.
local PHASES, LAST_DAYS = {1, 1, 1, 2, 2, 3, RESULTS}, {3, 5, 6, 7}
local COUNTRIES = {  -- name, tier, icon
  {"日本", 1, 30015}, {"韩国", 1, 30041}, {"伊朗", 1, 30042}, {"卡塔尔", 1, 30043}, {"中国", 2, 30001}, {"乌兹别克", 2, 30044},
  {"阿联酋", 2, 30045}, {"约旦", 3, 30046}, {"泰国", 3, 30047}, {"越南", 3, 30048}, {"巴林", 4, 30049}, {"印尼", 4, 30050}}
local TASKS = {{1, "亚军"}, {1, "冠军"}, {1, "季军"}, {2, "A组第一"}, {2, "B组第一"}, {2, "C组第一"}, {2, "D组第一"}, {3, "揭幕战"}, {3, "半决赛"}, {3, "决赛"}}
local AWARDS = {{"完成冠军预测", 3, "714-60#717-10"}, {"完成小组预测", 4, "701-2#713-20000"}, {"完成对决预测", 3, "706-2#732-5"}}
local GIFTS = {{1, "714-20"}, {3, "717-10"}, {5, "701-2"}, {7, "732-10"}, {9, "742-10"}, {10, "714-200#701-10"}}
local GIFT = 100

activity[92] = FORECAST

function start.forecast() return {phase = by{newcomer = 1, manager = 1, veteran = 4}, chosen = by{newcomer = {}, manager = {}, veteran = {2, 1, 5, 1, 6, 3, 8, 4, 9, 2}}, taken = {}} end

-- The forecasts are open from Monday to Wednesday. The results are known on Sunday.
function daily.forecast(club) club.forecast.phase = PHASES[weekday()] end
weekly.forecast = {chosen = {}, taken = {}}

local function chosen(own, group)
  local count = 0
  for task in pairs(own.chosen) do
    if not group or TASKS[task][1] == group then count = count + 1 end
  end
  return count
end

local function stateOf(own, id, num, need) return own.taken[id] and 2 or num >= need and 1 or 0 end

local function awards(own)
  return list(AWARDS, function(award, group)
    local num = chosen(own, group)
    return {id = group, type = 1, num = num, needNum = award[2], desc = award[1], awardStatus = stateOf(own, group, num, award[2]), propList = goods(award[3])}
  end)
end

local function gifts(own)
  return list(GIFTS, function(gift, place)
    local num = chosen(own)
    return {id = GIFT + place, type = 2, num = num, needNum = gift[1], desc = "", awardStatus = stateOf(own, GIFT + place, num, gift[1]), propList = goods(gift[2])}
  end)
end

local function waits(own) return flag(find(awards(own), {awardStatus = 1}) or find(gifts(own), {awardStatus = 1})) end
local function iconOf(country) return COUNTRIES[country][3] end

answer[1992] = function(_, club)
  local own = club.forecast
  return {remainTime = own.phase == PHASES[weekday()] and secondsLeft(LAST_DAYS[own.phase]) or secondsToMidnight(), activityStatus = own.phase, diamond = CHANGE, asianCupStatus = waits(own),
          countryList = list(TASKS, function(task, id)
            local country = own.chosen[id] or 0
            return {id = id, type = task[1], minType = 0, countryId = country, icon = country > 0 and iconOf(country) or 0,
                    awardId = own.phase == RESULTS and (id % 3 == 0 and 12 or country) or 0, name = task[2]}
          end)}
end

answer[1993] = {countryList = list(COUNTRIES, function(country, id) return {id = id, type = country[2], icon = iconOf(id), name = country[1]} end)}

answer[1994] = function(asked, club)
  local own = club.forecast
  if own.phase > 2 then refuse("预测已经结束") end
  if own.phase == 2 then spend{[DIAMOND] = CHANGE} end
  own.chosen[asked.taskId] = asked.countryId
  return {diamond = club.diamond}
end

answer[1995] = function(_, club) return {awardList = awards(club.forecast), countList = gifts(club.forecast)} end

answer[1996] = function(asked, club)
  local own = club.forecast
  local award = find(asked.awardId > GIFT and gifts(own) or awards(own), {id = asked.awardId})
  if not award or award.awardStatus ~= 1 then refuse("还不能领取") end
  own.taken[asked.awardId] = true
  return {awardList = gain(award.propList)}
end

answer[1997] = function(asked)
  return {rankList = list(range(1, 9), function(rank) return {rank = rank, teamName = rival(rank + asked.type).teamName, count = 10 - rank} end)}
end

extend(1627, function(data, _, club) data.asianCupStatus = waits(club.forecast) end)
