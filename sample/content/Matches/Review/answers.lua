-- The legend review. club.review.run is the present run: {senior, stars (to spend), passed (stars by node)}.

local NODES, SWEEP_PRICE, STAR_COINS = 12, 50, 1001
-- The percentages that are shown before each match: for the club's attack, defence and organisation, and for the opponent.
local ADDITIONS = {5, 0, 2, -3}
local ENTRIES = {[0] = {tickets = 1, diamonds = 30}, {tickets = 3, diamonds = 80}}

function start.review() return {tickets = 2, sweeps = 1, left = 3, canSweep = by{newcomer = 0, manager = 1, veteran = 1}} end
daily.review = {left = 3, sweeps = 1}

local function runOf(club) return club.review.run or refuse("回顾尚未开始") end

local function endRun(club, wins)
  local review = club.review
  local multiple = review.run.senior == 1 and 150 or 100
  local coins = math.floor(wins * 10 * multiple / 100)
  review.run = nil
  gain{[STAR_COINS] = coins}
  return {successNum = wins, oneAward = 10, allNum = wins * 10, multiple = multiple, znbAward = coins}
end

answer[1536] = function(asked, club)
  local review = club.review
  local senior = review.run and review.run.senior
  return {remaining = secondsLeft(7), desc = "", awardAdd = 10, fightNum = review.left, couponNum = review.tickets,
          znb = count(STAR_COINS), diamond = club.diamond,
          priCouNum = ENTRIES[0].tickets, priDiaNum = ENTRIES[0].diamonds, priContin = flag(senior == 0),
          senCouNum = ENTRIES[1].tickets, senDiaNum = ENTRIES[1].diamonds, senContin = flag(senior == 1),
          badgeList = list(range(1, 3), function(id) return {id = id, type = id, status = flag(id == 3), isFirst = flag(id == 1)} end)}
end

answer[1537] = function(asked, club)
  local review, entry = club.review, ENTRIES[asked.isSenior]
  if not review.run or review.run.senior ~= asked.isSenior then
    if review.left < 1 then refuse("今日次数已用完") end
    if review.tickets >= entry.tickets then review.tickets = review.tickets - entry.tickets else spend{[DIAMOND] = entry.diamonds} end
    review.left, review.run = review.left - 1, {senior = asked.isSenior, stars = 3, passed = {}}
  end
  local passed = review.run.passed
  return {userIn = #passed + 1, starNum = review.run.stars, cleanNum = review.sweeps, diamond = club.diamond,
          canClean = review.canSweep, barrierList = list(range(1, NODES), function(id)
            return {id = id, name = "第" .. id .. "关", starNum = 3, userStar = passed[id] or 0,
                    startStatus = passed[id] and 2 or flag(id == #passed + 1)}
          end)}
end

answer[1538] = function(asked, club)
  local run = runOf(club)
  return {userIn = #run.passed + 1, starNum = run.stars, diamond = club.diamond, sweep = club.review.sweeps,
          additionList = ADDITIONS, driveList = {1, 2, 3}}
end

answer[1539] = function(asked, club)
  local run, buff = runOf(club), row("common_story_army_drive", {type = asked.driveId})
  local away = eleven(rival(3 * (NODES - #run.passed) - 2), ADDITIONS[4])  -- the last one is the best rival
  local played = match(eleven(club, ADDITIONS[1] + ADDITIONS[2] + ADDITIONS[3] + (buff and buff.advance or 0)), away)
  local stars = played.matchLog.star
  local data = {matchLog = played.matchLog, statistics = played.statistics, Privilege = 0, nickName = away.teamName,
                leagueRank = 0, oppPlayerList = {formatId = away.formatId, playerList = away.players}, isFirst = 0,
                successNum = 0, oneAward = 0, allNum = 0, multiple = 0, znbAward = 0}
  run.stars = run.stars + stars - (buff and buff.need_star or 0)
  if stars > 0 then table.insert(run.passed, stars) end
  data.fall = flag(stars == 0 or #run.passed == NODES)
  return data.fall == 1 and merge(data, endRun(club, #run.passed)) or data
end

answer[1540] = function(asked, club)
  runOf(club)
  if club.review.sweeps > 0 then club.review.sweeps = club.review.sweeps - 1 else spend{[DIAMOND] = SWEEP_PRICE} end
  return endRun(club, NODES)
end
