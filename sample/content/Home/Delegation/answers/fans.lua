-- The fans' clerk. His job runs until midnight. "due" means that its gains have not been claimed yet.
local jobs, clerks, activities = require "Assistant", require "Delegation", require "Delegation/activities"
local SERVICE, FANS, CARDS, MOST_REFRESHES = 6, 1030, 2, 12
local VETERANS_LAST = {manager = 30022, type = 3, refreshCount = 2}

local function quote(order)
  local rounds = 1 + order.refreshCount
  return {reduCoin = 8000 * rounds, reduDiamond = 5 * order.refreshCount, maxRefreshCount = MOST_REFRESHES,
          coin = ({12000, 24000, 18000})[order.type] * rounds, fans = ({90, 30, 60})[order.type] * rounds}
end

local function gains(job)
  local offer = quote(job.asked)
  return goods{{id = FANS, num = job.due and offer.fans or 0}, {id = COIN, num = job.due and offer.coin or 0}}
end

local function info(club)
  local finished = select(3, jobs.state(club, SERVICE))
  if finished and not finished.due then jobs.claim(club, SERVICE) end
  local data, job = clerks.job(club, SERVICE)
  local last = club.assistant.last[SERVICE] or club.account == "veteran" and VETERANS_LAST or nil
  local offer = quote(last or {type = 3, refreshCount = 0})
  return merge(data, {
    reqParamvo = last and {manager = last.manager, type = last.type, refreshCount = last.refreshCount},
    openStatus = flag(club.delegation.fansDaily), level = require("Stadium/grounds").level("fanShop"),
    redueCoin = offer.reduCoin, redueDiamond = offer.reduDiamond, awardCoin = offer.coin, awardFans = offer.fans,
    maxRefreshCount = MOST_REFRESHES, coin = tostring(club.coin), costProp = {num = CARDS},
    awardList = job and list(gains(job), function(one) return {type = one.type, id = one.id, bigNum = tostring(one.num)} end)})
end

answer[2234] = function(_, club) return info(club) end
answer[2235] = quote

answer[2236] = function(asked, club)
  local offer, time = quote(asked), clock(now())
  spend{[COIN] = offer.reduCoin, [DIAMOND] = offer.reduDiamond, [clerks.CARD] = CARDS}
  jobs.begin(club, SERVICE, asked, 1, {due = true, ends = now() + 86400 - time.hour * 3600 - time.min * 60 - time.sec})
  return info(club)
end

answer[2237] = function(_, club)
  local job = club.assistant.jobs[SERVICE] or refuse("没有可以领取的奖励")
  local gained = gain(gains(job))
  job.due = false
  return {awardList = gained}
end

-- The daily repetition ends the previous day's job and begins the next one, as long as the club can pay for it.
function daily.delegation(club)
  local job, last = select(3, jobs.state(club, SERVICE)), club.assistant.last[SERVICE]
  if not (club.delegation.fansDaily and last) or club.assistant.jobs[SERVICE] and not job then return end
  if job then gain(gains(jobs.claim(club, SERVICE))) end
  local offer = quote(last)
  if count(COIN) >= offer.reduCoin and count(DIAMOND) >= offer.reduDiamond and count(clerks.CARD) >= CARDS then ask(2236, last) end
end

for command, on in pairs{[2133] = true, [2134] = false} do
  answer[command] = function(_, club)
    club.delegation.fansDaily = on
    return activities.info(club)
  end
end
