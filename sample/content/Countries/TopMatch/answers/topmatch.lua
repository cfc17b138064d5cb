-- The world cup's top match. club.topMatch.stage is its phase: 1 and 2 the preliminary, 3 after it, 4 the groups, 5 the
-- knock-out, 6 the final.
local cup = require "Nation/cup"
local play = require "Competition/play"

local PRICE, MOST_BOUGHT, TOP, ROUNDS, GROUPS, SECTIONS = 50, 5, 1465, 3, 8, 4

function start.topMatch()
  return {stage = 1, group = by{newcomer = 0, manager = 0, veteran = 3}, count = 3, bought = 0, round = 0, wins = 14,
          cheers = {}, scores = {1100, 1060, 1120, 1100, 1180, 1240, 1215, 1290}}
end
daily.topMatch = {count = 3, bought = 0}

local function scoreOf(own) return own.scores[#own.scores] end

local function statusOf(own)
  if own.stage > 2 then return 3 end
  return own.round > 0 and own.round < ROUNDS and 2 or 1
end

local function none() return {} end

answer[1860] = function(_, club)
  local own = club.topMatch
  if own.round == ROUNDS and own.count > 0 then own.round = 0 end
  return {activityTime = (thisMonth()), groupStatus = own.group, matchStatus = statusOf(own), matchCount = own.count,
          buyCount = own.bought, maxBuyCount = MOST_BOUGHT, buyDiamond = PRICE * (own.bought + 1),
          maxScore = math.max(unpack(own.scores)), minScore = math.min(unpack(own.scores)), myScore = scoreOf(own),
          myRank = own.group > 0 and cup.rank(TOP, scoreOf(own)) or 0, rankList = list(cup.ranks(3, TOP, scoreOf(own), none), function(row)
            return row.rank <= 3 and row or nil
          end), dayScoreList = cup.log(own.scores)}
end

answer[1861] = function(asked, club)
  if statusOf(club.topMatch) ~= 1 then refuse("现在不能更换分组") end
  club.topMatch.group = asked.matchGroup
  return ask(1860, {})
end

answer[1862] = function(asked, club)
  local score = scoreOf(club.topMatch)
  local ranks = cup.ranks(asked.type == 1 and 20 or 100, TOP, score, function(rank)
    return {matchRank = flag(asked.type == 0 and rank <= 32), propList = asked.type == 1 and cup.prizes(rank) or {}}
  end)
  if asked.type == 0 then ranks[#ranks] = nil end
  return {myRank = cup.rank(TOP, score), myScore = score, rankList = ranks}
end

answer[1866] = function(_, club)
  local own = club.topMatch
  if own.bought >= MOST_BOUGHT then refuse("今日的购买次数已用完") end
  spend{[DIAMOND] = PRICE * (own.bought + 1)}
  own.count, own.bought = own.count + 1, own.bought + 1
  return {matchCount = own.count, buyCount = own.bought, diamond = club.diamond, buyDiamond = PRICE * (own.bought + 1)}
end

answer[1868] = cup.preview
answer[1869] = function() return object() end

-- ---- the preliminary, which the club always wins

local function preliminary(round)
  local sides = range(13, 20)
  sides[4] = play.OWN
  return cup.bracket(sides, round, play.OWN)
end

answer[1871] = function(_, club)
  local own = club.topMatch
  return merge(preliminary(own.round), {matchStatus = own.round + 1, score = 60, matchWin = own.wins})
end

answer[1870] = function(_, club)
  local own = club.topMatch
  if own.round == ROUNDS then refuse("本次预选赛已经结束") end
  if own.round == 0 then
    if own.count < 1 then refuse("参赛次数不足") end
    own.count = own.count - 1
  end
  own.round, own.wins = own.round + 1, own.wins + 1
  if own.round == ROUNDS then table.insert(own.scores, scoreOf(own) + 60) end
  for _, match in pairs(preliminary(own.round)) do
    if match.matchType == own.round and (match.homeUid == club.uid or match.visitingUid == club.uid) then
      return ask(1751, {matchId = match.matchId})
    end
  end
end

-- ---- groups, knock-out and final

local function withCheers(match, club)
  local cheered = club.topMatch.cheers[tostring(match.id)] or 0
  return merge(match, {homeCount = 214 + match.id % 97 + flag(cheered == 1), visitingCount = 187 + match.id % 89 + flag(cheered == 2),
                       cheerStatus = flag(cheered > 0)})
end

answer[1863] = function(asked, club)
  local group = asked.matchGroup > 0 and asked.matchGroup or 2
  if group > GROUPS then refuse("没有这个分组") end
  local sides = range(4 * group + 10, 4 * group + 13)
  if group == 2 then sides[4] = play.OWN end
  local played = club.topMatch.stage > 4 and ROUNDS or 2
  local form = cup.group(sides, played, ROUNDS)
  for _, match in ipairs(form.matchList) do withCheers(match, club) end
  return merge(form, {matchType = ROUNDS, matchGroup = group, maxGroup = GROUPS})
end

answer[1864] = function(asked, club)
  local section = asked.matchGroup > 0 and asked.matchGroup or 1
  if section > SECTIONS then refuse("没有这个分区") end
  local sides = range(8 * section + 5, 8 * section + 12)
  if section == 1 then sides[3] = play.OWN end
  local played = club.topMatch.stage > 5 and ROUNDS or club.topMatch.stage == 5 and 1 or 0
  local form = cup.bracket(sides, played, play.OWN)
  for _, match in pairs(form) do withCheers(match, club) end
  return merge(form, {matchType = played + 1, matchGroup = section, maxGroup = SECTIONS})
end

answer[1865] = function(_, club)
  local ahead = 6 - club.topMatch.stage
  return {matchType = 2, matchvo1 = withCheers(cup.single(play.OWN, 21, 1, 1, ahead), club),
          matchvo2 = withCheers(cup.single(29, 37, 1, 2, ahead - 1), club)}
end

answer[1867] = function(asked, club)
  local cheers, id = club.topMatch.cheers, tostring(asked.matchId)
  if cheers[id] then refuse("已经助威过了") end
  cheers[id] = asked.type
  local counted = withCheers({id = asked.matchId}, club)
  return {homeCount = counted.homeCount, visitingCount = counted.visitingCount, awardList = gain{[COIN] = 20000, [717] = 2}}
end
