-- The ranking shows the best three clubs, and those around the player's rank. After a won challenge, the player takes
-- the opponent's rank.
local SPAR_POINTS, WIN_POINTS, WORSHIP_POINTS, SPAR_GIFT, FEATURE = 10, 30, 50, 717, 14
local WORSHIP, CHALLENGE, OWN, SPAR = 1, 2, 3, 4
local BINGO_TICKET, BADGE = 560001, 560003  -- of the anniversary

-- The list also has the four clubs behind the player's, and there are names for only 60 clubs.
local LAST_RANK = 56

local function startRank() return by{newcomer = LAST_RANK, manager = 24, veteran = 9} end

function start.worldRank() return {rank = startRank(), worshipped = ""} end
function start.worldRankMoved() return {} end  -- rivals that the club has beaten, by their present rank

local OPENING_LEVEL = row("common_open_level", {type = FEATURE}).level

-- Returns the points that a rank gives each day.
local function pointsOf(rank) return math.max(50, 1000 - 15 * rank) end
function daily.worldRank(club, days)
  if club.level >= OPENING_LEVEL then gain{[SCORE] = pointsOf(club.worldRank.rank) * days} end
  -- A club that was saved by an older version can have a lower rank.
  if club.worldRank.rank > LAST_RANK then club.worldRank.rank, club.worldRankMoved = LAST_RANK, {} end
end

local function holder(club, rank) return rival(club.worldRankMoved[rank] or rank) end

local function entry(team, rank, type)
  local lines = ratings(team)
  return {uid = team.uid, name = team.teamName, icon = team.icon, level = team.level, rank = rank, type = type,
          zhanli = lines.power or team.power, score = pointsOf(rank),
          front = lines.front, mid = lines.mid, back = lines.back}
end

local function present() return weeklySeason(12) end

answer[1027] = function(_, club)
  local own, clubs = club.worldRank.rank, {}
  for rank = 1, own + 4 do
    if rank == own then
      clubs[#clubs + 1] = entry(club, rank, OWN)
    elseif rank <= 3 or rank >= own - 4 then
      clubs[#clubs + 1] = entry(holder(club, rank), rank, rank > own and SPAR or rank >= own - 4 and CHALLENGE or WORSHIP)
    end
  end
  return {season = present(), settlementTime = 0, remainingTime = secondsLeft(7), list = clubs,
          myInfo = {score = club.score, rank = own, worshipCount = flag(club.worldRank.worshipped == today()),
                    worshipTime = "", getScore = 0}}
end

answer[1029] = function(_, club)
  if club.worldRank.worshipped == today() then refuse("今天已经膜拜过了") end
  club.worldRank.worshipped = today()
  gain{[SCORE] = WORSHIP_POINTS}
  return {score = club.score}
end

local function spar(asked, club)
  local times = asked.matchCount or 1
  local points = SPAR_POINTS * times * weekendTimes()
  spend{[JINGLI] = times}
  gain{[SCORE] = points}
  did("ranking", times)  -- the first club can only spar
  return {socre = club.score, activityNum = 0, jingli = club.jingli, addScore = points,
          nickName = rival(asked.oppUid).teamName, atkScore = 3, defScore = 1, propList = gain{[SPAR_GIFT] = times}}
end
answer[1567] = spar
answer[2061] = spar

answer[1028] = function(asked, club)
  spend{[JINGLI] = 1}
  did("ranking", 1)
  local away = eleven(rival(asked.oppUid))
  local played = match(eleven(club), away)
  local won = played.matchLog.atkScore > played.matchLog.defScore
  local own = club.worldRank.rank
  for rank = 1, own - 1 do
    if won and holder(club, rank).uid == asked.oppUid then
      club.worldRankMoved[own], club.worldRankMoved[rank] = club.worldRankMoved[rank] or rank, nil
      club.worldRank.rank = rank
      break
    end
  end
  local points = (won and WIN_POINTS or SPAR_POINTS) * weekendTimes()
  gain{[SCORE] = points}
  return merge(played, {activityNum = 0, jingli = club.jingli, addScore = points, privilege = 0, leagueRank = 0,
                        nickName = away.teamName, propList = gain{[SPAR_GIFT] = 2, [BINGO_TICKET] = 5, [BADGE] = 5},
                        oppPlayerList = {formatId = away.formatId, playerList = away.players}})
end

local function prizes()
  local bands = {{1, 1}, {2, 2}, {3, 3}, {4, 10}, {11, 20}, {21, 50}, {51, 100}, {101, 300}, {301, 999}, {1000, 0}}
  return list(range(1, #bands), function(n)
    return {id = n, topRank = bands[n][1], lastRank = bands[n][2],
            propList = goods{{id = DIAMOND, num = 550 - 50 * n}, {id = SCORE, num = 2200 - 200 * n}, {id = COIN, num = 110000 - 10000 * n}}}
  end)
end

answer[1033] = prizes

-- Each Monday the first ten begin behind the tenth rank, so that they have clubs to challenge again.
local mails = require "Email"
mails.season(1033, "世界排名", OPENING_LEVEL, present, function(club)
  local rank = club.worldRank.rank
  if rank <= 10 then club.worldRank.rank, club.worldRankMoved = 11, {} end
  return mails.won(prizes(), rank)
end)
