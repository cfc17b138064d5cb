-- Calling players back, and coming back. The id of each activity is 5200 plus its type.
local CALL, BACK = 50, 51
local LAST_DAY = 2  -- a weekday
local LOCKED, READY, TAKEN = 0, 1, 2
local STARTED, CODE_USED = 1, 2

activity[CALL], activity[BACK] = 5200 + CALL, 5200 + BACK

function start.recall() return {started = false, day = by{newcomer = 1, manager = 2}, taken = {}} end

local CALL_TASKS = {{"成功召回1名好友", 2, 1, "714-100#717-10"}, {"成功召回3名好友", 2, 3, "714-300#732-5#742-5"},
                    {"召回的好友累计登录5天", 6, 5, "701-2#706-5"}, {"召回的好友达到50级", 0, 1, "701-5#713-200000"},
                    {"成功召回5名好友", 2, 5, "701-10#732-20#742-20"}}
-- text, done, needed, award, where it is done
local BACK_TASKS = {
  {{"重新登录游戏", 1, 1, "714-50#717-5"}, {"完成3场生涯比赛", 1, 3, "713-50000#742-5", 1}, {"升级1名球员", 0, 1, "717-10", 11}},
  {{"累计登录2天", 2, 2, "714-100#732-5"}, {"进行季前训练", 0, 1, "742-10", 37}, {"学习阵型战术", 0, 1, "706-2", 36},
   {"挑战传奇故事", 0, 1, "732-5", 35}, {"招募1名球员", 0, 1, "701-1", 5}},
  {{"累计登录3天", 2, 3, "714-200#701-2"}, {"赢得5场比赛", 1, 5, "706-5", 6}},
}

local function task(entry, id, club)
  local done, need = entry[2], entry[3]
  return {id = id, desc = entry[1], type = 1, newNum = done, needNum = need, propList = goods(entry[4]), jump = entry[5],
          awardStatus = club.recall.taken[id] and TAKEN or done >= need and READY or LOCKED}
end
local function callTasks(club)
  return list(CALL_TASKS, function(entry, place)
    return task({entry[1], timesDone(nil, entry[2]), entry[3], entry[4]}, 100 * CALL + place, club)
  end)
end
local function backTasks(day, club)
  return list(BACK_TASKS[day], function(entry, place)
    return merge({jump = 0}, task(entry, 100 * BACK + 10 * day + place, club))
  end)
end

local function claim(tasks, id, club)
  local one = find(tasks, {id = id})
  if not one or one.awardStatus ~= READY then refuse("还不能领取") end
  club.recall.taken[id] = true
  return {awardList = gain(one.propList)}
end

answer[1628] = function(_, club)
  return {inviteCode = "XH" .. club.uid:gsub("%D", ""), remainingTime = secondsLeft(LAST_DAY), awardList = callTasks(club)}
end
answer[1629] = function(asked, club) return claim(callTasks(club), asked.id, club) end

answer[1630] = function(_, club)
  local own = club.recall
  return {remainingTime = secondsLeft(LAST_DAY), codeStatus = own.code and CODE_USED or 1, openStatus = own.started and STARTED or 0, newDay = own.day,
          inviteCode = own.code or "", awardList = list(BACK_TASKS, function(_, day) return {day = day, taskList = backTasks(day, club)} end)}
end
answer[1631] = function(_, club)
  club.recall.started = true
  return {remainingTime = secondsLeft(LAST_DAY)}
end
answer[1632] = function(asked, club)
  if club.recall.code then refuse("已经使用过邀请码") end
  if not tostring(asked.inviteCode):find("^XH%d+$") then refuse("邀请码不正确") end
  club.recall.code = asked.inviteCode
  return {awardList = gain("714-100#717-20")}
end
answer[1633] = function(asked, club)
  local day = math.floor(asked.id / 10) % 10
  if not club.recall.started or day > club.recall.day or not BACK_TASKS[day] then refuse("还不能领取") end
  return claim(backTasks(day, club), asked.id, club)
end
