-- The contests beside the world cup. The player's votes are listed under the ids of the contests.
local CONTESTS, PRICE, VOTING = {1, 3, 4, 5}, 3, -1
local READY, LOCKED, TAKEN = 0, 1, 2
local NAMES = {"谁能捧杯", "最佳射手", "最佳球星", "最佳门将"}
local TEAMS = {{"巴西", 30002}, {"阿根廷", 30003}, {"法国", 30007}, {"德国", 30006}, {"西班牙", 30004}, {"英格兰", 30010}}

-- text, needed, seals, deed
local TASKS = {{"登录游戏", 1, 6, "login"}, {"完成5场生涯赛", 5, 9, "career"}, {"招募1名球员", 1, 12, "recruit"},
               {"升级球员3次", 3, 9, "training"}, {"挑战3次世界排名", 3, 15, "ranking"}}
-- type, text, needed votes, goods, winners; an award with winners is for clubs that voted for one of them last week
local AWARDS = {{1, "累计投出1票", 1, "714-50#717-10"}, {1, "累计投出10票", 10, "732-5#742-5"},
                {1, "累计投出50票", 50, "701-10#706-10"},
                {2, "猜中冠军球队", 0, "701-5#714-200", {101}}, {2, "支持的球队晋级", 0, "717-10#713-50000", {101, 102, 103, 104}},
                {3, "支持排名第一的球员", 0, "701-20", {301, 401, 501}}}

function start.wayAlong()
  return {seals = by{newcomer = 0, manager = 20, veteran = 60}, votes = {}, cast = 0, tasks = {}, awards = {},
          lastVotes = by{newcomer = {}, manager = {[102] = 5}}}
end
daily.wayAlong = {tasks = {}}
function weekly.wayAlong(club)
  merge(club.wayAlong, {lastVotes = club.wayAlong.votes, votes = {}, cast = 0, awards = {}})
end

local function candidates(guess, club)
  local players = sql(("select player_id, name from common_player_data where star >= 5 and player_id > 10030000 " ..
                       "order by player_id limit %d, 12"):format(guess * 4))
  local among = guess == 1 and list(TEAMS, function(team) return {icon = team[2], name = team[1]} end)
                or list(players, function(player) return {icon = player.player_id, name = player.name} end)
  return list(among, function(one, n)
    local id = 100 * guess + n
    local own = club.wayAlong.votes[id] or 0
    return {id = id, guessId = guess, flagIcon = one.icon, flagName = one.name, vote = 5200 - 310 * n + own,
            voteStatus = flag(own > 0)}
  end)
end

local function doneOf(task) return math.min(timesDoneToday(task[4]), task[2]) end
local function taskStatus(club, id)
  local task = TASKS[id]
  return club.wayAlong.tasks[id] and TAKEN or doneOf(task) >= task[2] and READY or LOCKED
end
local function isWon(own, award)
  if not award[5] then return own.cast >= award[3] end
  for _, winner in ipairs(award[5]) do
    if own.lastVotes[winner] then return true end
  end
  return false
end
local function awardStatus(club, id)
  local own = club.wayAlong
  return own.awards[id] and TAKEN or isWon(own, AWARDS[id]) and READY or LOCKED
end
local function waits(all, status, club)
  return flag(find(list(all, function(_, id) return {status = status(club, id)} end), {status = READY}))
end

answer[1817] = function(asked, club)
  local guess = asked.id == 0 and CONTESTS[1] or asked.id
  local clubs = rivals(8)
  local among = candidates(guess, club)
  return {sealNum = club.wayAlong.seals, stage = VOTING, activityTime = "活动时间：" .. thisWeek(),
          sealStatus = waits(TASKS, taskStatus, club), awardStatus = waits(AWARDS, awardStatus, club),
          openList = list(CONTESTS, function(id, n)
            return {id = id, name = NAMES[n], icon = n, title = NAMES[n], startStatus = flag(n < 4)}
          end),
          gameWayAloneGuessRespVo = {
            rankList = list({1, 2, 3}, function(n)
              return {rank = n, vote = among[n].vote, flagIcon = among[n].flagIcon, flagName = among[n].flagName}
            end),
            infoList = list(clubs, function(team, n)
              return {teamName = team.teamName, serverNo = team.sid, desName = among[n % #among + 1].flagName,
                      vote = n % 2 * 4 + 1, channel = 1}
            end)}}
end

answer[1818] = function(asked, club)
  return {sealNum = club.wayAlong.seals, perSealNum = PRICE, voteList = candidates(asked.id, club)}
end

answer[1819] = function(asked, club)
  local own = club.wayAlong
  if asked.count < 1 or own.seals < asked.count * PRICE then refuse("印章不足") end
  own.seals, own.cast = own.seals - asked.count * PRICE, own.cast + asked.count
  own.votes[asked.id] = (own.votes[asked.id] or 0) + asked.count
  return {sealNum = own.seals}
end

answer[1820] = function(_, club)
  return {guessVoteList = list(CONTESTS, function(guess)
    return {guessId = guess, userVoteList = list(candidates(guess, club), function(one)
      local own = club.wayAlong.votes[one.id]
      return own and {voteId = one.id, voteName = one.flagName, vote = own, status = 1} or nil
    end)}
  end)}
end

local function tasks(club)
  return {userSealTaskList = list(TASKS, function(task, id)
    return {taskId = id, taskDesc = task[1], count = doneOf(task), needCount = task[2], awardNum = task[3],
            taskStatus = taskStatus(club, id)}
  end)}
end
answer[1821] = function(_, club) return tasks(club) end
answer[1822] = function(asked, club)
  if not TASKS[asked.taskId] or taskStatus(club, asked.taskId) ~= READY then refuse("还不能领取") end
  club.wayAlong.tasks[asked.taskId] = true
  club.wayAlong.seals = club.wayAlong.seals + TASKS[asked.taskId][3]
  return tasks(club)
end

answer[1823] = function(_, club)
  return {awardList = list(AWARDS, function(award, id)
    local status = awardStatus(club, id)
    return {id = id, type = award[1], minType = 0, rank = 0, needCount = award[3], count = club.wayAlong.cast,
            awardStatus = status, awardCount = flag(status == READY), awardDesc = award[2], propList = goods(award[4])}
  end)}
end
answer[1824] = function(asked, club)
  if not AWARDS[asked.id] or awardStatus(club, asked.id) ~= READY then refuse("还不能领取") end
  club.wayAlong.awards[asked.id] = true
  return {propList = gain(AWARDS[asked.id][4])}
end

extend(1825, function(data, _, club)
  data.worldWayAloneOpenStatus = 1
  data.worldWayAlone = flag(waits(TASKS, taskStatus, club) + waits(AWARDS, awardStatus, club) > 0)
end)
