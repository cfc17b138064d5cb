-- The honour rooms. require "Honour" gives worth(team), the club's worth that the game reckons there.

local WORTH = {kuafuCount = 30000, chamCup = 20000, superLeague = 10000, faCup = 8000, gradeALeague = 5000, uefaCup = 3500,
               gradeBLeague = 2500, gradeCLeague = 1000}  -- of each title

local function titles(team)
  return team.account and {chamCup = 2, faCup = 1, superLeague = 0, gradeALeague = 3, gradeBLeague = 1, gradeCLeague = 1,
                           uefaCup = 1, kuafuCount = 0} or
                          {chamCup = 1, faCup = 2, superLeague = 1, gradeALeague = 4, gradeBLeague = 2, gradeCLeague = 1,
                           uefaCup = 0, kuafuCount = 1}
end

local function worth(team)
  local sum = math.floor(ratings(team).rating ^ 2.5)
  for title, count in pairs(titles(team)) do sum = sum + count * WORTH[title] end
  return sum
end

local function headCoach(other)
  if other.account then return (find(other.coaches.list, {position = 1}) or {coachId = 0}).coachId end
  local coaches = rows("common_coach_info", {quality = 3}, "coach_id")
  return coaches[tonumber(other.uid:match("%d+$")) % #coaches + 1].coach_id
end

-- The room of another club, or of the club as others see it.
local function visit(asked, club)
  local isOwn = asked.friendUid == club.uid
  local other = isOwn and merge(rival(1), club) or rival(tostring(asked.friendUid))
  local rated = ratings(other)
  return merge(titles(other), {
    club = other.club, teamName = other.teamName, coachId = headCoach(other), zhanli = rated.rating, front = rated.front,
    mid = rated.mid, back = rated.back, regTime = "2020-08-16", formatId = 3, threeStatus = 0, leagueFall = 9,
    playerVo = {playerId = other.playerId, level = 58, gradation = 2, star = 6, zhanli2 = 21400, type = 1},
    playerList = {},
    badgeList = {{bageId = 5, uid = "1", num = 1, position = 1}, {bageId = 8, uid = "1", num = 3, position = 2}},
  })
end

answer[1289], answer[1933] = visit, visit

-- The club's own room: its badges with their places, and the player on show.
local SEASONS, ROUNDS = 7, 14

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

local function placed(club) return list(club.hall.badges, function(badge) return badge.position > 0 and badge or nil end) end

answer[1288] = function(_, club)
  local card = club.cards[club.hall.player or 0]
  return merge(titles(club), {
    regTime = "2019-05-01", threeStatus = 0, leagueFall = SEASONS, badgeList = placed(club),
    playerId = card and card.playerId or 10030210, playerInstanceId = tostring(card and card.id or 0)})
end

answer[2248] = function(_, club)
  if club.account == "newcomer" then
    return {equipAddLevel = 1, equipAddTitle = "装备学徒", equipAddProp = 0, equipAddPre = "0.0", achievementLevel = 1,
            achievementScore = 0, badgeList = placed(club)}
  end
  return {equipAddLevel = 7, equipAddTitle = "装备名匠", equipAddProp = 3260, equipAddPre = "12.5", achievementLevel = 4,
          achievementScore = 1850, badgeList = placed(club)}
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
  local season = asked.fall
  if season <= 1 then return {matchStatus = 0} end
  local function result(type, logStatus, level, win)
    return {type = type, logStatus = logStatus, matchLevel = level, matchGroup = season, matchRank = SEASONS + 1 - season,
            matchWeek = 30, win = win, draw = season % 3, fail = SEASONS - season}
  end
  local cards = powers().cards
  local function star(playerType, position, num)
    local card = find(club.cards, {position = position})
    return card and {playerType = playerType, num = num, type = 0, id = tostring(card.id), playerId = card.playerId,
                     level = card.level, star = card.star, gradation = card.gradation, skinId = 0,
                     zhanli = 100 * cards[card.id].rating, zhanli2 = cards[card.id].power} or {playerId = 0}
  end
  local league = result(1, 0, season > 4 and 2 or 3, 5 + season)
  league.fail = ROUNDS - league.win - league.draw
  local continental = season % 2 == 1 and result(3, 1, SEASONS + 1 - season, season + 2) or result(5, 0, season, season)
  return {matchStatus = 1, matchList = {league, result(2, season % 2, season - 1, season), continental},
          playerList = {star(1, 10, 12 + 3 * season), star(2, 7, 5 + 2 * season)}}
end

return {worth = worth}
