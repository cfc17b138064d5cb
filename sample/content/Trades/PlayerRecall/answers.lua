-- Calling old players back, and returning as one. The id of each activity is 5200 plus its type.
local CALL, BACK = 50, 51
local LOCKED, READY, TAKEN = 0, 1, 2
local STARTED, CODE_USED = 1, 2

activity[CALL] = 5200 + CALL
activity[BACK] = function() return by{newcomer = false, manager = 5200 + BACK} end  -- no new club can return

function start.recall()
  return {started = false, day = by{newcomer = 1, manager = 2}, taken = {}, friends = by{newcomer = 0, manager = 2},
          friendDays = by{newcomer = 0, manager = 6}}
end
local MOST_FRIENDS = 5

-- Each morning another friend returns. "friendDays" is the total number of days on which they have played.
local CALL_TASKS = {{"成功召回1名好友", "friends", 1, "714-100#717-10"}, {"成功召回3名好友", "friends", 3, "714-300#732-5#742-5"},
                    {"召回的好友累计登录5天", "friendDays", 5, "701-2#706-5"}, {"召回的好友累计登录15天", "friendDays", 15, "701-5#713-200000"},
                    {"成功召回5名好友", "friends", MOST_FRIENDS, "701-10#732-20#742-20"}}
-- text, deed, needed, award, where it is done
local BACK_TASKS = {
  {{"重新登录游戏", "login", 1, "714-50#717-5"}, {"完成3场生涯赛", "career", 3, "713-50000#742-5", 1}, {"升级1名球员", "training", 1, "717-10", 11}},
  {{"累计登录2天", "login", 2, "714-100#732-5"}, {"进行季前训练", "preTrain", 1, "742-10", 37}, {"强化1件装备", "equipment", 1, "706-2", 13},
   {"挑战1次世界排名", "ranking", 1, "732-5", 7}, {"招募1名球员", "recruit", 1, "701-1", 5}},
  {{"累计登录3天", "login", 3, "714-200#701-2"}, {"完成5场生涯赛", "career", 5, "706-5", 1}},
}

function daily.recall(club)
  local own = club.recall
  own.friends = math.min(MOST_FRIENDS, own.friends + 1)
  own.friendDays = own.friendDays + own.friends
  if own.started then own.day = math.min(#BACK_TASKS, own.day + 1) end
end

-- The tasks of a returned player count what was done this week, so they begin again with each week.
function weekly.recall(club)
  merge(club.recall, {started = false, day = 1})
  for id in pairs(club.recall.taken) do
    if id >= 100 * BACK then club.recall.taken[id] = nil end
  end
end

local function task(id, text, done, need, award, jump)
  return {id = id, desc = text, type = 1, newNum = done, needNum = need, propList = goods(award), jump = jump,
          awardStatus = theClub().recall.taken[id] and TAKEN or done >= need and READY or LOCKED}
end
local function callTasks(club)
  return list(CALL_TASKS, function(entry, place)
    local text, counted, need, award = unpack(entry)
    return task(100 * CALL + place, text, club.recall[counted], need, award)
  end)
end
local function backTasks(day)
  return list(BACK_TASKS[day], function(entry, place)
    local text, deed, need, award, jump = unpack(entry)
    return task(100 * BACK + 10 * day + place, text, timesDone(deed), need, award, jump or 0)
  end)
end

local function claim(tasks, id, club)
  local one = find(tasks, {id = id})
  if not one or one.awardStatus ~= READY then refuse("还不能领取") end
  club.recall.taken[id] = true
  return {awardList = gain(one.propList)}
end

local function codeOf(club) return "XH" .. club.uid:gsub("%D", "") end

answer[1628] = function(_, club)
  return {inviteCode = codeOf(club), remainingTime = secondsLeft(7), awardList = callTasks(club)}
end
answer[1629] = function(asked, club) return claim(callTasks(club), asked.id, club) end

answer[1630] = function(_, club)
  local own = club.recall
  return {remainingTime = secondsLeft(7), codeStatus = own.code and CODE_USED or 1, openStatus = own.started and STARTED or 0, newDay = own.day,
          inviteCode = own.code or "", awardList = list(BACK_TASKS, function(_, day) return {day = day, taskList = backTasks(day)} end)}
end
answer[1631] = function(_, club)
  club.recall.started = true
  return {remainingTime = secondsLeft(7)}
end
answer[1632] = function(asked, club)
  if club.recall.code then refuse("已经使用过邀请码") end
  if not tostring(asked.inviteCode):find("^XH%d+$") then refuse("邀请码不正确") end
  if asked.inviteCode == codeOf(club) then refuse("不能使用自己的邀请码") end
  club.recall.code = asked.inviteCode
  return {awardList = gain("714-100#717-20")}
end
answer[1633] = function(asked, club)
  local day = math.floor(asked.id / 10) % 10
  if not club.recall.started or day > club.recall.day or not BACK_TASKS[day] then refuse("还不能领取") end
  return claim(backTasks(day), asked.id, club)
end
