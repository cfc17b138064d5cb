-- The delegation of the daily activities, each once a day. job.today[name] is the number of days on which the activity
-- was done.
local jobs, clerks = require "Assistant", require "Delegation"
local SERVICE, PRICE, POSITION = 4, 10, 100
local ACTIVITIES = {
  {name = "games", bit = 1, days = "autoDayA", cards = 0, goods = "713-30000#701-5#706-4#717-3"},
  {name = "footballQA", bit = 2, week = 8, days = "autoDayB", cards = 1, goods = "713-20000#981-10#982-2"},
  {name = "footballClass", bit = 4, week = 16, days = "autoDayC", cards = 1, goods = "734-3#747-2#744-1"},
}
local VETERANS_LAST = {type = 3, weekAward = 0, manager = "30006-30008", autoDayA = 0, autoDayB = 7, autoDayC = 0}

local function has(set, bit) return bit and math.floor(set / bit) % 2 == 1 end
local function chosen(asked) return list(ACTIVITIES, function(one) return has(asked.type, one.bit) and one or nil end) end

local function info(club)
  if not club.assistant.jobs[SERVICE] then
    local works = {}
    for _, one in ipairs(ACTIVITIES) do works[one.name] = clerks.worked(club, one.name) end
    if next(works) then jobs.begin(club, SERVICE, club.assistant.last[SERVICE], 1, {today = works}) end
  end
  local data, job = clerks.job(club, SERVICE)
  local last = club.assistant.last[SERVICE] or club.account == "veteran" and VETERANS_LAST or nil
  for _, one in ipairs(ACTIVITIES) do
    local daily = clerks.daily(club, one.name)
    data[one.name .. "Auto"] = merge(daily, {openStatus = flag(daily.day > 0), maxDay = 28, awardStatus = 0,
                                             weekAward = flag(last and has(last.weekAward, one.week)),
                                             manager = last and one.bit == 1 and last.manager or ""})
    data[one.name .. "Cost"] = {diamond = PRICE, autoDiamond = 0, prop = {type = ITEM, id = clerks.CARD, num = one.cards}}
    local days = job and (job.today or {})[one.name]
    if days then data[one.name .. "Award"] = clerks.earned(one.goods, days) end
  end
  return merge(data, {awardStatus = flag(job), costDiamond = PRICE, reqVo = last})
end

answer[2132] = function(_, club) return info(club) end

-- Only the games take time.
answer[2135] = function(asked, club)
  local cards, works = 0, {}
  for _, one in ipairs(chosen(asked)) do
    works[one.name] = clerks.daily(club, one.name).todayStatus == 0 and 1 or nil
    cards = cards + one.cards * clerks.order(club, one.name, asked[one.days])
  end
  spend{[DIAMOND] = PRICE, [clerks.CARD] = cards}
  clerks.employ(club, nil, numbers(asked.manager), POSITION)
  if next(works) then
    jobs.begin(club, SERVICE, asked, 1 + flag(works.games), {today = works})
  else
    club.assistant.last[SERVICE] = copy(asked)
  end
  return info(club)
end

answer[2136] = function(_, club)
  local all = {}
  local works = jobs.claim(club, SERVICE).today or {}
  for _, activity in ipairs(ACTIVITIES) do
    for _, one in ipairs(works[activity.name] and gain(clerks.earned(activity.goods, works[activity.name])) or {}) do all[#all + 1] = one end
  end
  return {mainInfo = info(club), propList = all}
end

return {info = info}
