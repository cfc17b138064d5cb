-- The veteran is in the middle of a contest, the manager can sign up, and the newcomer sees the last result.
local mails = require "Email"
local SIGN_UP, RUNNING, RESULT = 1, 2, 3
local SECONDS, LAST_CALL = {1800, 3600, 600}, 8
local FREE, PAID, INSPIRES, CHANGES, PRICE, GOAL_POINTS = 5, 10, 5, 3, 20, 10

local function contest(phase, side, points)
  return {phase = phase, ends = now() + SECONDS[phase], side = side, points = points, scores = {4820, 4655},
          inspired = 0, used = 0, bought = 0, opponent = 4, changes = 0, told = 0}
end

function start.peak()
  return contest(by{newcomer = RESULT, manager = SIGN_UP, veteran = RUNNING}, by{newcomer = 2, manager = 0, veteran = 1},
                 by{newcomer = 35, manager = 0, veteran = 180})
end
daily.peak = {bought = 0}

local function ownRank(peak) return peak.points == 0 and 0 or math.max(1, 50 - math.floor(peak.points / 15)) end

local function bands(share)
  return list({{1, 1}, {2, 2}, {3, 3}, {4, 10}, {11, 50}, {51, 100}, {101, 20000}}, function(band, n)
    local parts = (8 - n) * share
    return {topRank = band[1], lastRank = band[2],
            propList = goods{{id = DIAMOND, num = 20 * parts}, {id = COIN, num = 5000 * parts}, {id = 717, num = 5 * parts}}}
  end)
end

mails.prize(1352, "巅峰竞技")
local function pay(club, peak)
  local side, other = peak.scores[peak.side], peak.scores[3 - peak.side]
  local won = mails.won(bands(side > other and 2 or 1), ownRank(peak))
  if won then mails.send(club, 1352, won) end
end

-- Returns the present contest. The next one begins only when the club has signed up.
local function present(club)
  local peak = club.peak
  if now() < peak.ends then return peak end
  if peak.phase == RESULT or peak.side == 0 then
    club.peak = contest(SIGN_UP, 0, 0)
  else
    peak.phase = peak.phase + 1
    peak.ends = now() + SECONDS[peak.phase]
    if peak.phase == RESULT then pay(club, peak) end
  end
  return club.peak
end

local function inspirePrice(peak) return 10 * (peak.inspired + 1) end

local function ranking(side, count)
  return list(range(1, count), function(rank)
    local team = rival(2 * rank + side - 2)
    local lines = ratings(team)
    return {rank = rank, uid = team.uid, icon = team.icon, teamName = team.teamName, peakNum = 765 - 15 * rank - side,
            fw = lines.front, mf = lines.mid, df = lines.back}
  end)
end

local function report(peak, side, one, two, goals, against, streak)
  local lead = side == 1 and goals - against or against - goals
  local points = lead > 0 and 30 or lead == 0 and 15 or 5
  peak.scores[side] = peak.scores[side] + points
  return {atkUid = one.uid, atkIcon = one.icon, atkTeamName = one.teamName, atkScore = goals, defUid = two.uid,
          defIcon = two.icon, defTeamName = two.teamName, defScore = against, addScore = points, peakId = side,
          win = lead > 0 and streak or 0}
end

-- Returns the latest matches. Between two requests other clubs have played. The club's own last match comes after
-- theirs.
local function latest(peak, count)
  if peak.phase ~= RUNNING then return {} end
  local matches = list(range(1, count), function()
    local n = peak.told + 1
    peak.told = n
    return report(peak, 2 - n % 2, rival(2 * (n % 12) + 1), rival(2 * (n % 9) + 4), n * 3 % 4, n * 2 % 3, (n + 2) % 10)
  end)
  matches[#matches + 1], peak.own = peak.own, nil
  return matches
end

local function info(club, matches)
  local peak = present(club)
  local played = latest(peak, matches)
  return {openStatus = peak.phase, remaingTime = peak.ends - now(), peakId = peak.side, atkScore = peak.scores[1],
          defScore = peak.scores[2], inspire = INSPIRES - peak.inspired, inspireAdd = 5 * peak.inspired, matchTime = 0,
          myRank = ownRank(peak), myScore = peak.points, inspireDiamond = inspirePrice(peak), matchDiamond = PRICE,
          propNum = 0, peakCount = weekendTimes(), coachSweepStatus = 0, maxFreeCount = FREE, freeCount = peak.used,
          maxDiamondCount = PAID, diamondCount = peak.bought, rankList = ranking(1, 3), teamMatchList = played}
end

local function defender(peak)
  local team = rival(peak.opponent)
  local players, spare = eleven(team).players, eleven(rival(peak.opponent + 1)).players
  for position = 12, 16 do players[position] = merge(spare[2 * position - 22], {position = position, number = position}) end
  return {opponentStatus = flag(peak.changes >= CHANGES), icon = team.icon, name = team.teamName, vip = team.vip,
          level = team.level, privilege = 0, coachId = 0, formatId = team.formatId, playerReformAdd = {},
          playerList = list(players, function(player)
            return merge({id = tostring(400000 + player.position), uid = team.uid, status = 1 + player.position % 3}, player)
          end)}
end

extend(1627, function(data, _, club) data.peakStatus = club.peak.side end)

answer[1352] = function() return {succList = bands(2), failList = bands(1)} end

answer[1353] = function(_, club)
  local peak, sides = club.peak, {ranking(1, 50), ranking(2, 50)}
  local own = sides[peak.side] and sides[peak.side][ownRank(peak)]
  if own then
    local lines = ratings(club)
    merge(own, {uid = club.uid, icon = club.icon, teamName = club.teamName, peakNum = peak.points, fw = lines.front,
                mf = lines.mid, df = lines.back})
  end
  return {myRank = ownRank(peak), rankList = sides[1], peakList = sides[2]}
end

answer[1354] = function(asked, club) return info(club, asked.firstEnter == 1 and 4 or 1) end

answer[1355] = function(asked, club)
  local peak = present(club)
  if peak.phase ~= SIGN_UP then refuse("报名已经结束") end
  peak.side, peak.ends = asked.peakId, now() + LAST_CALL
  return info(club, 0)
end

answer[1356] = function(_, club)
  local peak = club.peak
  if peak.inspired >= INSPIRES then refuse("鼓舞次数已用完") end
  spend{[DIAMOND] = inspirePrice(peak)}
  peak.inspired = peak.inspired + 1
  return {inspire = INSPIRES - peak.inspired, inspireAdd = 5 * peak.inspired, inspireDiamond = inspirePrice(peak),
          diamond = club.diamond}
end

answer[1357] = function(_, club) return defender(club.peak) end

answer[1358] = function(_, club)
  local peak = club.peak
  if peak.changes >= CHANGES then refuse("不能再更换对手了") end
  peak.opponent, peak.changes = peak.opponent % 24 + 1, peak.changes + 1
  return defender(peak)
end

answer[1359] = function(_, club)
  local peak = present(club)
  if peak.phase ~= RUNNING then refuse("比赛不在进行中") end
  if peak.used >= FREE then refuse("挑战次数不足") end
  local away = eleven(rival(peak.opponent))
  local played = match(eleven(club, 5 * peak.inspired), away)
  did("peak", 1)
  local own, other = played.matchLog.atkScore, played.matchLog.defScore
  peak.own = peak.side == 1 and report(peak, 1, club, away, own, other, 1) or report(peak, 2, away, club, other, own, 1)
  local points, score = peak.own.addScore, own * GOAL_POINTS * weekendTimes()
  peak.used, peak.points, club.peakPoints = peak.used + 1, peak.points + points, club.peakPoints + score
  peak.opponent, peak.changes = peak.opponent % 24 + 1, 0
  return merge(played, {integral = points, score = score, privilege = 0, leagueRank = 0, nickName = away.teamName,
                        oppPlayerList = {formatId = away.formatId, playerList = away.players}})
end

answer[1360] = function(_, club)
  local peak = club.peak
  if peak.bought >= PAID then refuse("今日的购买次数已用完") end
  spend{[DIAMOND] = PRICE}
  peak.used, peak.bought = peak.used - 1, peak.bought + 1
  return {diamond = club.diamond, matchTime = 0}
end
