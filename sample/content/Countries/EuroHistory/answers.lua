-- The history of the euro cup: categories are won one after the other, and each brings a draw at the prize wheel.
local CHALLENGES, PRICE, POINTS = 3, 50, 10
local WHEEL = {{DIAMOND, 100}, {717, 5}, {COIN, 50000}, {706, 2}, {701, 10}, {DIAMOND, 20}, {713, 20000}, {717, 10}, {706, 5},
               {DIAMOND, 50}, {701, 5}, {COIN, 100000}}

-- "current" is the category that is being played, or 0. "score" is the result of all the club's matches.
function start.euroHistory()
  return {open = by{newcomer = 1, manager = 1, veteran = 3}, current = 0, left = CHALLENGES, bought = 0, points = 0, scores = {},
          draws = by{newcomer = 0, manager = 1, veteran = 5}, drawn = 0, score = "2:1"}
end
daily.euroHistory = {left = CHALLENGES, bought = 0}

local function matchesOf(category) return rows("common_europe_cup_history_match", {category_id = category}, "sort") end
local function scoreOf(own, id) return own.scores[tostring(id)] end

-- Returns the first match without a result.
local function nextMatch(own, category)
  for _, match in ipairs(matchesOf(category)) do
    if not scoreOf(own, match.id) then return match end
  end
end

answer[1371] = function(_, club)
  local own = club.euroHistory
  return {resetCount = own.bought, matchCount = own.left, diamond = PRICE, list = list(
    rows("common_europe_cup_history_category", {}, "sort"), function(category)
      local underWay, scores = own.current == category.id, {}
      for _, match in ipairs(underWay and matchesOf(category.id) or {}) do
        local score = scoreOf(own, match.id)
        if score then scores[#scores + 1] = {matchId = match.id, atkScore = score[1], defScore = score[2]} end
      end
      return {categoryId = category.id, status = flag(underWay), lockStatus = flag(category.id <= own.open),
              matchId = underWay and nextMatch(own, category.id).id or 0, scoreList = scores}
    end)}
end

answer[1372] = function(asked, club)
  local own = club.euroHistory
  if own.current > 0 then refuse("已经有正在进行的挑战") end
  if asked.categoryId > own.open then refuse("尚未解锁") end
  if own.left < 1 then refuse("挑战次数不足") end
  own.left, own.current, own.scores, own.points = own.left - 1, asked.categoryId, {}, 0
  return object()
end

answer[1373] = function(asked, club)
  local own = club.euroHistory
  local game = row("common_europe_cup_history_match", {id = asked.matchId})
  if own.current == 0 or nextMatch(own, own.current).id ~= game.id then refuse("现在不能进行这场比赛") end
  local played = match(merge(eleven(club), {teamName = game.team1, icon = game.icon1}),
                       merge(computerEleven(game.robot_id), {teamName = game.team2, icon = game.icon2}), own.score)
  local log, nextCategory = played.matchLog, 0
  if log.atkScore > log.defScore then
    own.scores[tostring(game.id)], own.points = {log.atkScore, log.defScore}, own.points + POINTS
    if not nextMatch(own, own.current) then
      nextCategory = own.current + 1
      own.open, own.draws, own.current = math.max(own.open, nextCategory), own.draws + 1, 0
    end
  else
    own.current = 0
  end
  local following = own.current > 0 and nextMatch(own, own.current)
  return {count = POINTS, nextMatchId = following and following.id or 0, nextCategoryId = nextCategory,
          status = flag(own.current > 0), sumCount = own.points, score = 0, integral = 0, privilege = 0, nickName = log.defName,
          leagueRank = 0, matchLog = log, statistics = played.statistics}
end

answer[1376] = function(_, club)
  local own = club.euroHistory
  if own.left > 0 then refuse("还有挑战次数") end
  spend{[DIAMOND] = PRICE}
  own.left, own.bought = 1, own.bought + 1
  return {diamond = club.diamond}
end

-- ---- the prize wheel

local function prize(place) return merge(goods{{id = WHEEL[place][1], num = WHEEL[place][2]}}[1], {sort = place}) end

answer[1374] = function(_, club)
  return {count = club.euroHistory.draws, awardList = list(range(1, #WHEEL), prize)}
end

answer[1375] = function(_, club)
  local own = club.euroHistory
  if own.draws < 1 then refuse("抽奖次数不足") end
  own.draws, own.drawn = own.draws - 1, own.drawn + 1
  local place = own.drawn * 5 % #WHEEL + 1
  gain{[WHEEL[place][1]] = WHEEL[place][2]}
  return {count = own.draws, propResp = prize(place)}
end
