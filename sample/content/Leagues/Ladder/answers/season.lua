-- The ladder, whose season is a month. Until the manager's club reaches the ladder's level, it has only the result of a
-- past season. If a club has used matches, it gets one back each hour, the next at ladder.regainAt.
local TIERS = {"青铜", "白银", "精英", "黄金", "白金", "钻石", "大师", "王者"}
local FIRST_SCORE, TIER_SPAN, PRICE, MOST_MATCHES, MOST_BOUGHT, OPENING_LEVEL = 800, 200, 50, 10, 5, 60
local START, WIN, LOSS, REGULAR = 0, 1, 3, 2

function start.ladder()
  return {over = by{newcomer = false, manager = true, veteran = false}, count = 7, regainAt = now() + HOUR / 2, bought = 0,
          grading = by{newcomer = {1300}, manager = {1000, 1080, 1160, 1120, 1200, 1270, 1230, 1300}},
          regular = by{newcomer = {1300}, manager = {1300, 1345, 1390, 1350, 1410, 1475, 1430, 1460}}}
end
daily.ladder = {count = MOST_MATCHES, bought = 0}

local function present(club)
  local ladder = club.ladder
  ladder.regainAt = ladder.regainAt or now()
  while ladder.count < MOST_MATCHES and ladder.regainAt <= now() do
    ladder.count, ladder.regainAt = ladder.count + 1, ladder.regainAt + HOUR
  end
  return ladder
end

local function tierOf(score) return math.max(1, math.min(#TIERS, math.floor((score - FIRST_SCORE - 1) / TIER_SPAN) + 1)) end
local function scoreOf(club) return club.ladder.regular[#club.ladder.regular] end

-- The scores of the other clubs, and the club's rank among them.
local function scoreAt(rank) return 2480 - 17 * rank end
local function rankOf(club) return math.max(1, math.ceil((scoreAt(0) - scoreOf(club)) / 17)) end

local function tier(n)
  local low = FIRST_SCORE + (n - 1) * TIER_SPAN
  return TIERS[n] and {type = n, name = TIERS[n], topScore = low + 1, lastScore = n == #TIERS and -1 or low + TIER_SPAN}
end

local function log(type, scores)
  local form = {type = type, winNum = 0, failNum = 0, minScore = math.min(unpack(scores)),
                maxScore = math.max(unpack(scores)), matchList = {}}
  for n, score in ipairs(scores) do
    local status = n == 1 and START or score > scores[n - 1] and WIN or LOSS
    form.matchList[n] = {count = n, score = score, winStatus = status}
    if status == WIN then form.winNum = form.winNum + 1 elseif status == LOSS then form.failNum = form.failNum + 1 end
  end
  return form
end

local function prizes(band) return goods{{id = DIAMOND, num = 1000 - 100 * band}, {id = 717, num = 100 - 10 * band},
                                         {id = 1013, num = 50 - 5 * band}, {id = COIN, num = 100000 - 10000 * band}} end
-- Each band with its last rank.
local BANDS = {{1, "第1名"}, {2, "第2名"}, {3, "第3名"}, {10, "第4-10名"}, {50, "第11-50名"}, {200, "第51-200名"}, {500, "第201-500名"},
               {1000, "第501-1000名"}, {math.huge, "参与奖"}}

local function ownPrizes(club)
  for n, band in ipairs(BANDS) do
    if rankOf(club) <= band[1] then return prizes(n) end
  end
end
local function opponent(club) return rival(math.max(1, rankOf(club) - 1)) end  -- the next one in the ranking

answer[1639] = function(_, club)
  local ladder, score = present(club), scoreOf(club)
  local own = tierOf(score)
  return {activiytStatus = ladder.over and club.level < OPENING_LEVEL and 2 or 1, remainingTime = select(2, thisMonth()), matchStatus = REGULAR, newScore = score, newRank = own,
          rankDesc = TIERS[own], matchCount = ladder.count, maxMatchCount = MOST_MATCHES,
          countTime = ladder.count < MOST_MATCHES and ladder.regainAt - now() or 0, buyDiamond = PRICE,
          buyCount = ladder.bought, maxBuyCount = MOST_BOUGHT,
          rankList = list(range(own - 1, own + 1), function(n) return tier(n) end),
          matchLogList = {log(1, ladder.regular), log(2, ladder.grading)},
          myRank = rankOf(club), teamName = club.teamName, channel = club.channel, sid = club.sid, teamUid = club.uid, propList = ownPrizes(club)}
end

-- The ladder's card on the home screen.
extend(1627, function(data, _, club)
  local score, month, left = scoreOf(club), thisMonth()
  local own = tierOf(score)
  merge(data, {ladderStatus = flag(club.level >= OPENING_LEVEL and club.month.mode == "ladder"), ladderTime = month,
               ladderMatchStatus = REGULAR, ladderRank = own, ladderRankDesc = TIERS[own], ladderScore = score,
               ladderRemaining = left})
end)

answer[1640] = function(_, club)
  local own = rankOf(club)
  return {myRank = own, rankList = list(range(1, 50), function(n)
    local team = n == own and club or rival(n - flag(n > own))
    local score = n == own and scoreOf(club) or scoreAt(n - flag(n > own))
    return {rank = n, uid = team.uid, teamName = team.teamName, sid = team.sid, channel = team.channel, score = score,
            type = tierOf(score), typeDesc = TIERS[tierOf(score)]}
  end)}
end

answer[1641] = function()
  return {awardList = list(BANDS, function(band, n) return {id = n, name = band[2], propList = prizes(n)} end)}
end
require("Email").season(1641, "天梯赛", OPENING_LEVEL, function() return monthlySeason(1) end, function(club)
  local won, first = ownPrizes(club), club.ladder.regular[1]
  merge(club.ladder, {grading = {first}, regular = {first}})
  return won
end)

answer[1642] = function(_, club)
  if present(club).count < 1 then refuse("比赛次数不足") end
  local other, score = opponent(club), scoreOf(club)
  return {atkUid = club.uid, atkName = club.teamName, atkIcon = club.icon, atkChannel = club.channel, atkSid = club.sid, atkScore = score,
          atkRank = tierOf(score), defUid = other.uid, defName = other.teamName, defIcon = other.icon,
          defChannel = other.channel, defSid = other.sid, defScore = score + 24, defRank = tierOf(score + 24)}
end

answer[1643] = function(_, club)
  local ladder, away = present(club), eleven(opponent(club))
  if ladder.count < 1 then refuse("比赛次数不足") end
  local played = match(eleven(club), away, decided())
  local own, other = played.matchLog.atkScore, played.matchLog.defScore
  local change, points = own > other and 45 or -30, own > other and 20 or 5
  if ladder.count == MOST_MATCHES then ladder.regainAt = now() + HOUR end
  ladder.count, club.ladderPoints = ladder.count - 1, club.ladderPoints + points
  table.insert(ladder.regular, scoreOf(club) + change)
  played.matchLog.defName = away.nickName
  return merge(played, {score = scoreOf(club), addScore = change, addProp = points, atkScore = own, defScore = other,
                        defNickName = away.teamName, defPlayerList = {formatId = away.formatId, playerList = away.players}})
end

answer[1644] = function(_, club)
  local ladder = present(club)
  if ladder.bought >= MOST_BOUGHT then refuse("今日的购买次数已用完") end
  spend{[DIAMOND] = PRICE}
  ladder.count, ladder.bought = ladder.count + 1, ladder.bought + 1
  return {matchCount = ladder.count, buyCount = ladder.bought, diamond = club.diamond}
end

return {tier = tier, tierOf = tierOf}
