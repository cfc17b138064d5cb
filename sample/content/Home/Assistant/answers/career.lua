-- Sweeps of the career: chores 1 (normal), 2 (elite) and 3 (quick).
local jobs, career = require "Assistant", require "Career"
local SERVICE, QUICK = 1, 3
local PRICES, PURCHASE_PRICE, PURCHASE, QUICK_SWEEPS, QUICK_STAMINA = {10, 20, 30}, 50, 120, 10, 3
local CARD_STARS = 3
-- A quick sweep takes three minutes, since the tests that go through all screens compare them for almost two.

local function isCareer(asked) return (tonumber(asked.type) or 0) <= QUICK end

local function levelOf(club, matchId)
  return row("common_player_pve_match", {club = club.club, match_id = matchId}) or refuse("没有这场比赛")
end

local function countsOf(club, level)
  local used, resets = club.careerResets[level.match_id] or 0, career.resets(club)
  local free = math.max(level.match_count - (club.career.played[level.match_id] or 0), 0)
  return {curNum = free, maxNum = free + level.match_count * (resets - used),
          diamondList = list(range(used + 1, resets), function(count)
            return row("common_player_pve_match_reset_count", {count = count}).diamond
          end)}
end

local function loot(sweeps)
  return goods{{id = COIN, num = 8600 * sweeps * weekendTimes()}, {id = 706, num = 3 * sweeps}, {id = 701, num = sweeps},
               {id = 747, num = sweeps}}
end

answer[2056] = function(_, club)
  local status, seconds, finished = jobs.state(club, SERVICE)
  local last = club.assistant.last[SERVICE]
  local function shown(type)
    if last and last.type == type then return countsOf(club, levelOf(club, last.matchId)) end
    local first = row("common_player_pve_match", {club = club.club, category_id = career.lastChapter(club, type), type = type})
    return first and countsOf(club, first)
  end
  local awards = finished and loot(finished.sweeps) or {}
  if finished then awards[#awards + 1] = {type = CARD, id = CARD_STARS, num = 1} end
  return {sweepStatus = status, sweepTime = seconds, awardStatus = flag(finished), stopType = flag(finished),
          normalDiamond = PRICES[1], creamDiamond = PRICES[2], quickDiamond = PRICES[3], tiliDiamond = PURCHASE_PRICE,
          quickOpenStatus = flag(club.vip >= 5), maxTiliBuyNum = 6, maxCategoryId = career.lastChapter(club, 1),
          maxEliteCategoryId = career.lastChapter(club, 2), propList = awards, reqVo = last, normalMatch = shown(1),
          eliteMatch = shown(2)}
end

answer[2060] = function(asked, club) return countsOf(club, levelOf(club, asked.matchId)) end

local function sweep(club, level, sweeps)
  local id, counts = level.match_id, countsOf(club, level)
  if club.career.stars[id] ~= 3 then refuse("三星通关后才能扫荡") end
  if sweeps < 1 or sweeps > counts.maxNum then refuse("扫荡次数不对") end
  local resets = math.max(math.ceil((sweeps - counts.curNum) / level.match_count), 0)
  for n = 1, resets do spend{[DIAMOND] = counts.diamondList[n]} end
  spend{[TILI] = level.match_tili * sweeps}
  club.careerResets[id] = (club.careerResets[id] or 0) + resets
  club.career.played[id] = (club.career.played[id] or 0) + sweeps - resets * level.match_count
end

when(2057, isCareer, function(asked, club)
  local sweeps = asked.sweepNum or QUICK_SWEEPS
  spend{[DIAMOND] = (PRICES[asked.type] or refuse("请选择扫荡方式")) + PURCHASE_PRICE * asked.buyNum}
  gain{[TILI] = PURCHASE * asked.buyNum}
  if asked.type == QUICK then
    spend{[TILI] = QUICK_STAMINA * sweeps}
  else
    sweep(club, levelOf(club, asked.matchId), sweeps)
  end
  return merge(jobs.begin(club, SERVICE, asked, sweeps, {sweeps = sweeps}), {tili = club.tili})
end)

when(2059, isCareer, function(_, club)
  local awards = loot(jobs.claim(club, SERVICE).sweeps)
  awards[#awards + 1] = {type = CARD, id = row("common_player_data", {star = CARD_STARS}).player_id, num = 1}
  return {status = 0, propList = gain(awards)}
end)
