-- The veteran cheers in the second stage, the manager sees that the visitors have won, and the newcomer waits for the
-- start.
local CLOSED, RUNNING, ENDED = 1, 2, 3
local PRICE, WAIT, PHASE, OWN_RANK = 20, 60, 1800, 12
local BOXES, CHEERS = {6000, 18000, 50000}, {2400, 3000, 3600}

function start.smackdown()
  return {status = by{newcomer = CLOSED, manager = ENDED, veteran = RUNNING}, stage = by{newcomer = 0, manager = 3, veteran = 2},
          points = by{newcomer = 0, manager = 21600, veteran = 16200}, freeAt = 0, cheers = 0, told = 0, taken = {0, 0, 0}}
end

local function visitor() return rival(2) end
local function rankOf(event) return event.points > 0 and OWN_RANK or 0 end
local function boxGoods(n) return {{id = DIAMOND, num = 20 * n}, {id = COIN, num = 10000 * n}, {id = 717, num = 5 * n}} end
local function boxStatus(event, n) return event.taken[n] == 1 and 2 or flag(event.points >= BOXES[n]) end

local function state(event)
  local news = list(range(1, event.status == RUNNING and 3 or 0), function()
    event.told = event.told + 1
    return rival(event.told % 24 + 1).teamName .. " 助威成功"
  end)
  return {bossStatus = event.status, stage = event.stage, remainTime = PHASE - now() % PHASE, count = event.cheers,
          visitingScore = event.status == RUNNING and event.stage - 1 or event.stage, newScore = event.points,
          myScore = event.points, myRank = rankOf(event), freeTime = math.max(0, event.freeAt - now()), teamList = news}
end

local function poll(event)
  local ended = event.status == ENDED
  return merge(state(event), {clubId = visitor().club, visitingName = visitor().teamName, visitingIcon = visitor().icon,
                              sumScore = 860000 + event.points, finalTeamName = ended and rival(5).teamName or "",
                              oneTeamName = ended and rival(1).teamName or ""})
end

answer[1293] = function(_, club)
  local event = club.smackdown
  return merge(poll(event), {homeIcon = 20999, homeScore = 2, scoreList = list(BOXES, function(points, n)
    return {id = n, gridNum = points, awardStatus = boxStatus(event, n), propList = goods(boxGoods(n))}
  end)})
end

answer[1294] = function(_, club)
  local event = club.smackdown
  local rows = list(range(event.status == RUNNING and 1 or 0, 30), function(rank)
    local own = rank > 0 and rank == rankOf(event)
    local team = own and club or rival(rank == 0 and 5 or rank)
    return {rank = rank, teamName = team.teamName, teamUid = team.uid, club = team.icon,
            score = math.max(event.points, 16200) + 700 * (OWN_RANK - (rank == 0 and 5 or rank))}
  end)
  return {teamName = rows[1].teamName, club = rows[1].club, score = rows[1].score, myRank = rankOf(event),
          myScore = event.points, rankList = rows}
end

answer[1295] = function()
  local function bands(goals)
    local ranks = {{1, 1}, {2, 2}, {3, 3}, {4, 10}, {11, 20}, {21, 50}, {51, 100}, {101, 200}, {201, 500},
                   {501, 1000}, {1001, 2000}}
    if goals == 3 then table.insert(ranks, 1, {0, 0}) end
    return list(ranks, function(band, n)
      return {topRank = band[1], lastRank = band[2], propList = goods(boxGoods((13 - n) * (goals + 1)))}
    end)
  end
  return {oneList = bands(0), twoList = bands(1), threeList = bands(2), fourList = bands(3)}
end

-- Each week the ranks get their prizes, which depend on the goals against the visitors. Then the cheering starts again.
local mails = require "Email"
mails.season(1295, "挑战传奇", 0, function() return weeklySeason(1) end, function(club)
  local event = club.smackdown
  local won = mails.won(ask(1295)[({"oneList", "twoList", "threeList", "fourList"})[event.stage + 1]], rankOf(event))
  merge(event, {points = 0, taken = {0, 0, 0}})
  return won
end)

answer[1296] = function(asked, club)
  local event, points = club.smackdown, CHEERS[asked.type] or refuse("没有这种助威")
  if event.status ~= RUNNING then refuse("活动不在进行中") end
  if now() < event.freeAt then spend{[DIAMOND] = PRICE} else event.freeAt = now() + WAIT end
  event.points, event.cheers = event.points + points, event.cheers + 1
  local home, away = eleven(club), merge(eleven(rival(1)), {teamName = "传奇明星队", icon = 20999})
  local played, won = match(home, away), gain{[DIAMOND] = 2, [701] = asked.type}
  return merge(state(event), {diamond = club.diamond, addScore = points, propList = won, matchLog = played.matchLog,
                              statistics = played.statistics, atkPlayer = {formatId = home.formatId, playerList = home.players},
                              defPlayer = {formatId = away.formatId, playerList = away.players}})
end

answer[1297] = function(_, club) return poll(club.smackdown) end

answer[1298] = function(asked, club)
  local event = club.smackdown
  if not BOXES[asked.id] or boxStatus(event, asked.id) ~= 1 then refuse("现在不能领取") end
  event.taken[asked.id] = 1
  return {awardList = gain(boxGoods(asked.id))}
end
