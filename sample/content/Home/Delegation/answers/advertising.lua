-- The advertising clerk.
local jobs, clerks = require "Assistant", require "Delegation"
local SERVICE, PRICE, POSITION, GOODS = 5, 5, 101, "713-80000#701-6#981-8"
local VETERANS_LAST = {autoDayD = 7, manager = "30019-1-0"}

local function lastOrder(club) return club.assistant.last[SERVICE] or club.account == "veteran" and VETERANS_LAST or nil end

local function info(club)
  local days = not club.assistant.jobs[SERVICE] and clerks.worked(club, "advertising")
  if days then jobs.begin(club, SERVICE, lastOrder(club), 1, {days = days}) end
  local data, job = clerks.job(club, SERVICE)
  local last = lastOrder(club)
  return merge(data, {awardStatus = flag(job), costDiamond = PRICE, level = by{newcomer = 0, manager = 2, veteran = 5},
                      adCenterAuto = clerks.daily(club, "advertising"), adCenterAward = job and clerks.earned(GOODS, job.days or 1),
                      reqVo = last and {autoDayD = last.autoDayD, manager = last.manager}})
end

answer[2157] = function(_, club) return info(club) end

when(2135, {type = 32}, function(asked, club)
  local clerk, kind, settlement = unpack(numbers(asked.manager))
  local last = lastOrder(club)
  local isDone = clerks.daily(club, "advertising").todayStatus == 1
  local days = clerks.order(club, "advertising", asked.autoDayD)
  spend{[DIAMOND] = PRICE, [clerks.CARD] = days * (1 + flag(kind > 0) + settlement)}
  clerks.employ(club, last and numbers(last.manager)[1] or 0, {clerk}, POSITION)
  if isDone then club.assistant.last[SERVICE] = copy(asked) else jobs.begin(club, SERVICE, asked, 2) end
  return info(club)
end)

answer[2158] = function(_, club)
  local gained = gain(clerks.earned(GOODS, jobs.claim(club, SERVICE).days or 1))
  return {mainInfo = info(club), propList = gained}
end
