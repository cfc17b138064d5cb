-- Only a win passes a stage. The stages of the best run have three stars, and can be swept.
local ATTEMPTS, PRICE, COINS, EXPERIENCE = 3, 20, 2000, 60

function start.tower() return {stage = 1, attempts = ATTEMPTS, best = by{newcomer = 0, manager = 6, veteran = 40}} end
daily.tower = {stage = 1, attempts = ATTEMPTS}

-- The last of the attempts is for nobles.
local function attemptsOf(club) return math.max(0, club.tower.attempts - flag(not isNoble())) end

local function starsOf(tower) return tower.stage <= tower.best and 3 or 0 end

-- The ranking is by the stages passed in the best run. Among equal clubs, the player's comes last.
local function bestOf(tower) return math.max(tower.best, tower.stage - 1) end
local function rankOf(tower) return math.max(1, 62 - bestOf(tower)) end

local function ranking(club, howMany)
  local own = rankOf(club.tower)
  return list(range(1, howMany), function(n)
    local team = n == own and club or rival(n - flag(n > own))
    return {rank = n, name = team.teamName, uid = team.uid, icon = team.icon,
            matchCount = n == own and bestOf(club.tower) or 61 - n + flag(n > own)}
  end)
end

local function add(awards, kind, item, number)
  local same = find(awards, {type = kind, id = item})
  if same then same.num = same.num + number else awards[#awards + 1] = {type = kind, id = item, num = number} end
end

-- Gives the rewards of a number of stages, beginning with the present one, and passes them.
local function pass(club, stages)
  local tower, awards, marks = club.tower, {}, 0
  for id = tower.stage, tower.stage + stages - 1 do
    local stage = row("common_pve_match_climbing_tower", {id = id}) or refuse("已经通关")
    marks = marks + stage.match_award_count
    if id % 5 == 0 then
      add(awards, stage.prop_type1, stage.prop_id1, tonumber(stage.prop_random1))
      add(awards, stage.prop_type2, stage.prop_id2, tonumber(stage.prop_random2))
    end
  end
  local coin, experience = matchPay(COINS * stages), matchPay(EXPERIENCE * stages)
  gain{[COIN] = coin}
  gainExperience(experience)
  tower.stage, club.yinji = tower.stage + stages, club.yinji + marks
  tower.best = bestOf(tower)
  local prize = awards[1] or {id = 0, type = 0}
  return {propList = gain(awards), propId = prize.id, propType = prize.type, propNum = club.yinji,
          coin = coin, experience = experience,
          newMatchId = tower.stage, newMatchStar = starsOf(tower),
          teaminfo = {tili = club.tili, coin = tostring(club.coin), experience = tostring(club.experience), level = club.level}}
end

local function present(asked, club)
  if attemptsOf(club) < 1 then refuse("今日的挑战已经结束") end
  if asked.matchId ~= club.tower.stage then refuse("不是当前的关卡") end
  return row("common_pve_match_climbing_tower", {id = asked.matchId}) or refuse("已经通关")
end

answer[1089] = function(_, club)
  local tower, attempts = club.tower, attemptsOf(club)
  return {propNum = club.yinji, count = tower.stage - 1, newMatchCount = attempts, matchStatus = flag(attempts < 1),
          matchCount = bestOf(tower), newMatchId = tower.stage, newMatchStar = starsOf(tower),
          rank = rankOf(tower), sweepStatus = flag(attempts > 0 and tower.stage <= tower.best), sweepMatchId = tower.best,
          diamond = PRICE, list = ranking(club, 3), rankList = ranking(club, 30)}
end

answer[1090] = function(asked, club)
  local played = match(eleven(club), computerEleven(present(asked, club).match_player))
  local won = played.matchLog.atkScore > played.matchLog.defScore
  if not won then club.tower.attempts = club.tower.attempts - 1 end
  return merge(played, pass(club, won and 1 or 0))
end

answer[1091] = function(asked, club)
  present(asked, club)
  if starsOf(club.tower) < 3 then refuse("三星通关后才能扫荡") end
  return merge(pass(club, 1), {matchLog = {atkScore = 3, defScore = 0, star = 3}})
end

answer[1199] = function(_, club)
  local stages = club.tower.best - club.tower.stage + 1
  if stages < 1 then refuse("没有可以扫荡的关卡") end
  spend{[DIAMOND] = PRICE}
  return merge(pass(club, stages), {diamond = club.diamond})
end
