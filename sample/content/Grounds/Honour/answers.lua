-- The honour rooms. require "Honour" has worth(team), which returns the club's value that the game shows there.
local seasons, shown = require "Competition/seasons", require "Lineup/shown"

local WORTH = {kuafuCount = 30000, chamCup = 20000, superLeague = 10000, faCup = 8000, gradeALeague = 5000, uefaCup = 3500,
               gradeBLeague = 2500, gradeCLeague = 1000}  -- of each title

local function worth(team)
  local sum = math.floor(ratings(team).rating ^ 2.5)
  for title, count in pairs(seasons.titles(team)) do sum = sum + count * WORTH[title] end
  return sum
end

-- Returns the latest season that is over.
local function lastSeason() return seasons.progress("league") - 1 end

local function placed(club) return list(club.hall.badges, function(badge) return badge.position > 0 and badge or nil end) end

-- Returns the card of the player on show.
local function shownCard(club) return club.cards[club.hall.player or 0] or find(club.cards, {position = 10}) end

-- Returns the room of another club, or the own room as others see it.
local function visit(asked, club)
  local isOwn = asked.friendUid == club.uid
  local other = isOwn and club or rival(tostring(asked.friendUid))
  local rated = ratings(other)
  local card = isOwn and shownCard(club) or eleven(other).players[10]
  return merge(seasons.titles(other), {
    club = other.club, teamName = other.teamName, coachId = shown.headCoach(other), zhanli = rated.rating, front = rated.front,
    mid = rated.mid, back = rated.back, regTime = isOwn and club.founded or "2020-08-16", formatId = other.formatId,
    threeStatus = flag(isOwn and seasons.hasTreble(club)),
    leagueFall = lastSeason(),
    playerVo = {playerId = card.playerId, level = card.level, gradation = card.gradation or 2, star = card.star,
                zhanli2 = 100 * (isOwn and rated.cards[card.id] or rated).rating, type = 1},
    playerList = {},
    badgeList = isOwn and placed(club) or {{bageId = 5, uid = "1", num = 1, position = 1}, {bageId = 8, uid = "1", num = 3, position = 2}},
  })
end

answer[1289], answer[1933] = visit, visit

-- The club's own room: its badges with their places, and the player on show.
function start.hall(club)
  if club.account == "newcomer" then return {badges = {}} end
  return {badges = {{bageId = 4, uid = "1", num = 2, position = 1}, {bageId = 7, uid = "1", num = 1, position = 3},
                    {bageId = 2, uid = "1", num = 5, position = 0}, {bageId = 9, uid = "1", num = 1, position = 0},
                    {bageId = 5, uid = "1", num = 1, position = 0}}}
end

gains[14] = function(id, club)
  local badge = find(club.hall.badges, {bageId = id})
  if badge then badge.num = badge.num + 1 else table.insert(club.hall.badges, {bageId = id, uid = "1", num = 1, position = 0}) end
end

-- Each badge counts once, for its line of the team.
function login.hall(data, club)
  local ids = table.concat(list(club.hall.badges, function(badge) return badge.bageId end), ",")
  local sums = sql("select position, attr, sum(attr_value) as value from common_badge_info where id in (" .. ids ..
                   ") group by position, attr")
  data.badgeAttr = {}
  for _, sum in ipairs(sums) do
    if not find(data.badgeAttr, {line = sum.position}) then table.insert(data.badgeAttr, {line = sum.position, attrVo = {}}) end
    table.insert(find(data.badgeAttr, {line = sum.position}).attrVo, {attr = sum.attr, value = sum.value})
  end
end

answer[1288] = function(_, club)
  local card = shownCard(club)
  return merge(seasons.titles(club), {
    regTime = club.founded, threeStatus = flag(seasons.hasTreble(club)), leagueFall = lastSeason(), badgeList = placed(club),
    playerId = card and card.playerId or 0, playerInstanceId = tostring(card and card.id or 0)})
end

answer[2248] = function(_, club)
  local showroom, achieved = require "Collection/equipment", require("Achieve").overview(club)
  local collected, level = showroom.summary(club), showroom.levelOf(club)
  return {equipAddLevel = level.id, equipAddTitle = level.name, equipAddProp = collected.propNum, equipAddPre = collected.pre,
          achievementLevel = achieved.level, achievementScore = achieved.score, badgeList = placed(club)}
end

answer[1486] = function(_, club) return {status = 0, list = club.hall.badges} end

answer[1487] = function(asked, club)
  for _, badge in ipairs(club.hall.badges) do
    badge.position = tonumber(("|" .. asked.position):match("|" .. badge.bageId .. "%-(%d)")) or 0
  end
  return {status = 1}
end

answer[1685] = function(asked, club)
  club.hall.player = ownCard(asked.id).id
  return {status = 1}
end

answer[1686] = function(asked, club)
  local own = seasons.own(club, asked.fall)
  if not own.league then return {matchStatus = 0} end
  local function result(type, part)
    return {type = type, logStatus = flag(type > 1), matchLevel = part.level or part.place, matchGroup = 1, matchRank = part.place,
            matchWeek = 14, win = part.win, draw = part.draw or 0, fail = part.fail or 0}
  end
  local cards = powers().cards
  local function star(playerType, position, num)
    local card = find(club.cards, {position = position})
    return card and {playerType = playerType, num = num, type = 0, id = tostring(card.id), playerId = card.playerId,
                     level = card.level, star = card.star, gradation = card.gradation, skinId = 0,
                     zhanli = 100 * cards[card.id].rating, zhanli2 = cards[card.id].power} or {playerId = 0}
  end
  return {matchStatus = 1, matchList = list({own.league, own.faCup or false, own.chamCup or false}, function(part, type)
    return part and result(type, part)
  end), playerList = {star(1, 10, own.league.goals), star(2, 7, own.league.assists)}}
end

return {worth = worth}
