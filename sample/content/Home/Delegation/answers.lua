-- Shared by the services with clerks. club.delegation[name] describes a daily piece of work: "doneOn" is the last day
-- on which it was done, and "ends" the end of its last automatic day.
local jobs = require "Assistant"
local module = {CARD = 1119}

function start.delegation() return {} end

function module.cards() return {type = ITEM, id = module.CARD, num = count(module.CARD)} end

function module.daily(club, name)
  local work = club.delegation[name] or {}
  return {todayStatus = flag(work.doneOn == today()), day = math.max(math.floor(((work.ends or 0) - now()) / DAY), 0)}
end

-- Does today's work and adds automatic days. Returns the number of days to be paid.
function module.order(club, name, days)
  local before = module.daily(club, name)
  club.delegation[name] = {doneOn = today(), ends = now() + secondsToMidnight() + (before.day + days) * DAY}
  return 1 - before.todayStatus + days
end

-- Returns the number of automatic days on which the work was done since the last call, or nil.
function module.worked(club, name)
  local work = club.delegation[name]
  if not work then return end
  local days = daysSince(work.doneOn) - math.max(0, math.floor((now() - work.ends) / DAY) + 1)
  if days < 1 then return end
  work.doneOn = date(math.min(now(), work.ends - 1), "%Y-%m-%d")
  return days
end

function module.earned(text, days) return list(goods(text), function(one) return merge(one, {num = one.num * days}) end) end

function module.employ(club, released, ids, position)
  for _, clerk in ipairs(club.clerks.list) do
    if clerk.managerId == released or clerk.position == position and not released then clerk.position = 0 end
  end
  for _, id in ipairs(ids) do (find(club.clerks.list, {managerId = id}) or refuse("没有这名职员")).position = position end
end

-- Returns the members of a response that describe a job, and the job.
function module.job(club, service)
  local _, seconds, finished = jobs.state(club, service)
  local job = club.assistant.jobs[service]
  return {sweepStatus = job and not finished and 2 or 1, sweepTime = seconds, prop = module.cards()}, job
end

return module
