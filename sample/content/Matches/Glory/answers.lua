-- The glory road. STORIES has, for each stage, the stages that can follow it. At an event, the first of them keeps the
-- lineup.
local STORIES = {
  {{2}, {3}, {4, 5}, {6}, {6}, {7}, {8}, {9, 10}, {10}, {11}, {}},
  {{2}, {3}, {4, 5}, {6}, {6}, {7}, {8}, {9}, {}},
}
local NAMES = {"揭幕之战", "客场考验", "密集赛程", "主力出击", "青春风暴", "半程冠军", "雨夜鏖战", "强敌当前", "争冠关键战", "德比之战", "冠军决战"}
local REWARDS = {"714-200#717-10#706-5", "714-100#717-5", "713-50000#701-3#706-2"}
local DROPS, FIRST_ID = "713-5000#706-1#701-1", 440000

-- Each line has the progress of its three rewards, and which of them were claimed.
function start.glory()
  return {story = 1, line = 0, at = 0, cleared = {},
          lines = {{counts = by{newcomer = {0, 0, 0}, manager = {0, 0, 0}, veteran = {0, 1, 11}}, taken = {0, 0, 0}},
                   {counts = {0, 0, 0}, taken = {0, 0, 0}}}}
end

local function rule(glory, line, category)
  return row("common_glory_road_award_desc", {drama_id = glory.story, match_type = line, type = category})
end
local function lineOf(glory, line) return glory.lines[line + 1] or refuse("没有这条道路") end
local function isEvent(glory, at) return #STORIES[glory.story][at] == 2 end

local function rewardStatus(glory, line, category)
  local state = lineOf(glory, line)
  if state.taken[category] == 1 then return 2 end
  return flag(state.counts[category] >= rule(glory, line, category).need_num)
end

-- Each Monday the other story begins. Rewards that were reached but not claimed come by mail.
require("Email").season(1692, "荣耀之路", 0, function() return weeklySeason(1) end, function(club)
  local glory, won = club.glory, {}
  for line = 0, 1 do
    for category, reward in ipairs(REWARDS) do
      for _, one in ipairs(rewardStatus(glory, line, category) == 1 and goods(reward) or {}) do table.insert(won, one) end
    end
  end
  club.glory = {story = 3 - glory.story, line = 0, at = 0, cleared = {},
                lines = list(range(1, 2), function() return {counts = {0, 0, 0}, taken = {0, 0, 0}} end)}
  return won[1] and won
end)

local function stages(glory)
  local story, cleared = STORIES[glory.story], {}
  for _, at in ipairs(glory.cleared) do cleared[at] = true end
  return list(story, function(following, at)
    local previous = {}
    for from, ways in ipairs(story) do
      if ways[1] == at or ways[2] == at then previous[#previous + 1] = from end
    end
    return {id = FIRST_ID + at, storyId = glory.story, matchId = at, name = NAMES[at], matchStar = 1,
            type = isEvent(glory, at) and 2 or 1, status = at == glory.at and 3 or 0, matchType = glory.line,
            nextMatchId = following[1] or 0, previousMatchId1 = previous[1] or 0, previousMatchId2 = previous[2] or 0,
            wholeStatus = cleared[at] and 4 or 0}
  end)
end

local function goOn(glory, way)
  table.insert(glory.cleared, glory.at)
  glory.at = STORIES[glory.story][glory.at][way] or 0
end

local function standing(glory, id)
  if glory.at == 0 or id ~= FIRST_ID + glory.at then refuse("还没有到达这一关") end
  return glory.at
end

answer[1692] = function(_, club)
  local glory = club.glory
  local function beaten(line) return {bigBoss = flag(line.counts[1] > 0), smallBoss = flag(line.counts[2] > 0)} end
  return {
    name = "荣耀之路", storyId = glory.story, matchStatus = flag(glory.at > 0),
    eliteStatus = flag(glory.lines[1].counts[1] > 0),
    startTime = dayAhead(1 - weekday()), endTime = dayAhead(7 - weekday()),
    matchOpen = beaten(glory.lines[1]), eliteOpen = beaten(glory.lines[2]),
    matchList = glory.at > 0 and stages(glory) or {},
    awardList = list({0, 1}, function(line)
      return {matchType = line, awardList = list(REWARDS, function(reward, category)
        return {bossCategory = category, status = rewardStatus(glory, line, category),
                num = lineOf(glory, line).counts[category], propList = goods(reward)}
      end)}
    end),
  }
end

answer[1693] = function(asked, club)
  local glory = club.glory
  local at = standing(glory, asked.id)
  local info = {id = asked.id, matchId = at, storyId = glory.story, matchType = glory.line, name = NAMES[at],
                isEnd = flag(at == #STORIES[glory.story])}
  if isEvent(glory, at) then
    return merge(info, {type = 2, gloryName1 = 1, gloryName2 = 2, conditions = {}, awardList = {},
                        desc = "一周双赛，主力们已经显出疲态。队医提醒，再踢满全场恐怕有人受伤。\n\n" ..
                               "更衣室的另一头，替补们加练了整整一周，只等一个上场的机会。\n\n" ..
                               "助理教练递来两份名单：是继续信任这套阵容，还是让替补们证明自己？"})
  end
  return merge(info, {type = 1, gloryName1 = 0, gloryName2 = 0, awardList = goods(DROPS),
                      desc = "看台早已座无虚席。对手近来状态正佳，只有拿下这场比赛，球队才能继续向冠军前进。",
                      conditions = {{desc = "赢得比赛", status = 0}, {desc = "至少打进 2 球", status = 0},
                                    {desc = "失球不多于 2 个", status = 0}}})
end

when(1694, function(asked) return asked.matchId > FIRST_ID end, function(asked, club)
  local glory = club.glory
  local at = standing(glory, asked.matchId)
  spend{[TILI] = glory.line == 1 and 15 or 10}
  local played = scriptedMatch(eleven(club), eleven(rival(34 - 3 * at)))  -- each is stronger than the one before
  local log = played.luaMatchvo.matchlog
  if log.atkScore > log.defScore then
    local counts, fromEnd = lineOf(glory, glory.line).counts, #STORIES[glory.story] - at
    counts[3] = counts[3] + 1
    if fromEnd < 2 then counts[fromEnd + 1] = counts[fromEnd + 1] + 1 end
    gain(DROPS)
    goOn(glory, 1)
  end
  return merge(played, {tili = club.tili})
end)

answer[1695] = function(asked, club)
  local reward = REWARDS[asked.bossCategory] or refuse("没有这项奖励")
  if rewardStatus(club.glory, asked.matchType, asked.bossCategory) ~= 1 then refuse("现在不能领取") end
  lineOf(club.glory, asked.matchType).taken[asked.bossCategory] = 1
  return {awardList = gain(reward)}
end

answer[1696] = function(_, club)
  club.glory.at = 0
  return object()
end

answer[1697] = function(asked, club)
  lineOf(club.glory, asked.matchType)
  merge(club.glory, {line = asked.matchType, at = 1, cleared = {}})
  return {matchList = stages(club.glory)}
end

answer[1700] = function(asked, club)
  local glory = club.glory
  if glory.at == 0 or not isEvent(glory, glory.at) then refuse("这里没有抉择") end
  goOn(glory, asked.status == 2 and 1 or 2)
  return object()
end

answer[1964] = function(asked, club)
  local glory = club.glory
  if (lineOf(glory, asked.matchType).counts[asked.bossCategory] or 0) == 0 then refuse("还没有击败这位对手") end
  spend{[TILI] = rule(glory, asked.matchType, asked.bossCategory).need_tili}
  local results = list(range(1, asked.bossCategory == 1 and 8 or 5), function(n)
    return {num = n, awardList = n % 3 == 2 and {} or gain(DROPS)}
  end)
  return {tili = club.tili, awardList = results}
end
