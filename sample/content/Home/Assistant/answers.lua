-- club.assistant.jobs[service]: {asked, ends, ...} from the order until the claim; last[service]: the last order.
local module = {}
local SECONDS_A_STEP = 20
local IDLE, RUNNING, FINISHED = 1, 2, 3

function start.assistant() return {jobs = {}, last = {}} end

-- The first step of a job takes no time.
function module.begin(club, service, asked, steps, more)
  if club.assistant.jobs[service] then refuse("助理正在处理这项工作") end
  local seconds = SECONDS_A_STEP * math.max(steps - 1, 0)
  club.assistant.jobs[service] = merge({asked = copy(asked), ends = now() + seconds}, more)
  club.assistant.last[service] = copy(asked)
  return {matchStatus = RUNNING, matchTime = seconds, diamond = club.diamond}
end

-- Returns the service's status, the seconds left, and the job if it is finished.
function module.state(club, service)
  local job = club.assistant.jobs[service]
  if not job then return IDLE, 0 end
  if job.ends > now() then return RUNNING, job.ends - now() end
  return FINISHED, 0, job
end

function module.claim(club, service)
  local job = select(3, module.state(club, service)) or refuse("没有可以领取的奖励")
  club.assistant.jobs[service] = nil
  return job
end

local function waiting(club)
  local bits = 0
  for service = 1, 6 do bits = bits + flag(module.state(club, service) == FINISHED) * 2 ^ (service - 1) end
  return bits
end

answer[2055] = function(_, club) return {openTab = waiting(club)} end

extend(1627, function(data, _, club)
  local team = club.assistant.jobs[3]
  data.assistantAwardStatus = flag(waiting(club) > 0)
  data.newAssistantStatus = flag(module.state(club, 1) == RUNNING) + (team and (team.asked.type == 4 and 2 or 4) or 0)
end)

return module
