-- Saving: in stage 1 (club.zoruv.stage) missions fill a box with diamonds, and in stage 3 a ticket takes them out. The
-- game also knows the stages 2 and 4, which this server doesn't use.
local READY, RUNNING, TAKEN = 0, 1, 2
local LAST, LOGIN = 3, 2
local PRICE = 200  -- of new missions; more than they save
local MISSIONS = {  -- text, needed, where, type, prizes, diamonds saved, deed
  {"完成生涯赛", 3, 1, 1, "3-717-5#3-713-10000", 30, "career"}, {"登录游戏", 1, 0, 0, "3-714-20", 20, "login"}, {"招募球员", 3, 6, 1, "3-706-1", 40, "recruit"},
  {"升级球员", 10, 3, 1, "3-717-10", 40, "training"}, {"强化装备", 5, 4, 1, "3-742-3", 50, "equipment"}, {"参加门神挑战", 2, 9, 1, "3-981-5", 30, "shooting"}}

activity[103] = 5303

-- "before" is how often the deed of each mission was done today before the missions were refreshed.
function start.zoruv()
  return {stage = by{newcomer = 1, manager = 1, veteran = 3}, saved = by{newcomer = 0, manager = 260, veteran = 1380},
          tickets = by{newcomer = 0, manager = 1, veteran = 3}, taken = {}, round = 0, before = {}}
end

-- On workdays diamonds are saved. At weekends they can be taken out.
local function stageOfDay() return weekday() > 5 and LAST or 1 end
function daily.zoruv(club) merge(club.zoruv, {stage = stageOfDay(), round = 0, taken = {}, before = {}}) end

-- On Monday, savings that were not taken out come by mail, if there is a ticket for the week.
local mails, SAVINGS = require "Email", 2093
mails.prize(SAVINGS, "存钱罐")
function weekly.zoruv(club)
  local own = club.zoruv
  if own.saved > 0 and own.tickets > 0 then
    mails.send(club, SAVINGS, goods{[DIAMOND] = own.saved})
    own.saved, own.tickets = 0, own.tickets - 1
  end
  own.tickets = math.max(1, own.tickets)
end

local function missions(own)
  return list(MISSIONS, function(mission, id)
    local text, need, jump, type, prizes, _, deed = unpack(mission)
    local done = math.min(timesDoneToday(deed) - (own.before[id] or 0), need)
    return {missionId = id, desc = text, demand = need, curNum = done, jump = jump, minType = type, propList = goods(prizes),
            status = own.taken[id] and TAKEN or done >= need and READY or RUNNING}
  end)
end

local function savings(own)
  return {diamond = theClub().diamond, extractTicket = {num = own.tickets}, savingDiamond = {num = own.saved}}
end

local function state(own)
  local left = own.stage == stageOfDay() and secondsLeft(own.stage < LAST and 5 or 7) or secondsToMidnight()
  return merge(savings(own), {countDown = left, stage = own.stage, freshDiamond = own.round > 0 and PRICE or 0,
                              missionList = missions(own)})
end

answer[2090] = function(_, club) return state(club.zoruv) end
answer[2091] = function(asked, club)
  local own, mission = club.zoruv, missions(club.zoruv)[asked.missionId] or refuse("没有这个任务")
  if mission.status ~= READY then refuse("还不能领取") end
  own.taken[asked.missionId] = true
  own.saved = own.saved + MISSIONS[asked.missionId][6]
  return {getNum = 1, remainNum = 0, propList = gain(mission.propList)}
end

answer[2092] = function(_, club)
  local own = club.zoruv
  if own.round > 0 then spend{[DIAMOND] = PRICE} end
  own.round, own.taken = own.round + 1, {[LOGIN] = own.taken[LOGIN]}
  for id, mission in ipairs(MISSIONS) do own.before[id] = id ~= LOGIN and timesDoneToday(mission[7]) or 0 end
  return state(own)
end

answer[2093] = function(_, club)
  local own, saved = club.zoruv, club.zoruv.saved
  if own.stage < LAST or own.tickets < 1 or saved < 1 then refuse("还不能提取") end
  own.tickets, own.saved = own.tickets - 1, 0
  gain{[DIAMOND] = saved}
  return merge(savings(own), {getDiamond = saved})
end

extend(1627, function(data, _, club)
  local own = club.zoruv
  data.legendGoldJadeStatus = flag(find(missions(own), {status = READY}) or own.stage >= LAST and own.saved > 0 and own.tickets > 0)
end)
