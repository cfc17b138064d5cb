-- The stars league. club.stars.phase is the name of a phase. Each phase has the statuses that the hub and the
-- preparation get.
local ladder = require "EuroCup/ladder"

local PHASES = {
  announced = {match = 2, ladder = 2, cheer = 1, final = 1, legend = 2, status = 0},  -- the clubs can only be looked at
  preparation = {match = 2, ladder = 2, cheer = 1, final = 1, legend = 2, status = 1},
  results = {match = 3, ladder = 2, cheer = 1, final = 1, legend = 2, status = 2},
  missed = {match = 3, ladder = 1, cheer = 2, final = 2, legend = 2, status = 3},  -- the club has not taken part
  cheering = {match = 3, ladder = 2, cheer = 2, final = 1, legend = 2, status = 3},
  finals = {match = 3, ladder = 2, cheer = 2, final = 2, legend = 2, status = 3},
}
local PRICE, MOST, FREE, MATCH_PRICE, CLUBS = 50, 10, 3, 20, 12

function start.stars()
  return {phase = by{newcomer = "announced", manager = "preparation", veteran = "finals"}, team = by{newcomer = 1, manager = 1, veteran = 2}, country = by{newcomer = 0, manager = 4, veteran = 4},
          score = by{newcomer = 0, manager = 1100, veteran = 1100}, played = 0}
end
daily.stars = {played = 0}
function start.starsPoints() return by{newcomer = 0, manager = 40, veteran = 600} end

local function phase() return PHASES[theClub().stars.phase] or error("the stars league has no such phase") end
local function days() return ladder.days(phase(), {name = "stars", last = 6, over = "19:04"}) end

local function clubOf(n) return row("common_team_club", {id = n}) end

answer[1531] = function(_, club)
  local at, when = phase(), days()
  return {ladderStatus = at.ladder, matchStatus = at.match, ladderTeamStatus = club.stars.team, cheerStatus = at.cheer,
          finalStatus = at.final, legendStatus = at.legend, activityTime = when.all,
          ladderTime = when.ladder, finalMatchTime = when.finals,
          cheerTime = when.cheer, legendTime = when.all, propNum = club.starsPoints}
end

answer[1526] = function(_, club)
  local own = club.stars
  local chosen = own.country > 0 and clubOf(own.country)
  local ranks, rank = ladder.ranks(30, own.score, chosen and chosen.icon or 0, function(n) return clubOf(n % CLUBS + 1).icon end)
  return {diamond = club.diamond, matchStatus = phase().status, remainingTime = ladder.left(phase()), rank = chosen and rank or 0,
          score = own.score, shoppingStatus = 0, shoppingDiamond = 0, countryDiamond = PRICE, countryId = own.country,
          countryIcon = chosen and chosen.icon or 0, countryName = chosen and chosen.name or "", matchCount = own.played,
          maxCount = MOST, matchDiamond = MATCH_PRICE, freeCount = FREE, propNum = club.starsPoints, matchTime = "总决赛：" .. days().final .. "开始",
          countryList = list(range(1, CLUBS), function(id)
            return {id = id, countryId = id, name = clubOf(id).name, icon = clubOf(id).icon, count = 90 + id * 37 % 110}
          end), rankList = ranks}
end

local function whileOpen() if phase().status ~= 1 then refuse("备战未开启") end end

answer[1527] = function(asked, club)
  whileOpen()
  if not clubOf(asked.countryId) then refuse("没有这支球队") end
  club.stars.country = asked.countryId
  return ask(1526, {})
end

-- Gives up the present club, so that another can be chosen.
answer[1528] = function(_, club)
  whileOpen()
  spend{[DIAMOND] = PRICE}
  club.stars.country = 0
  return ask(1526, {})
end

answer[1529] = function(_, club)
  whileOpen()
  if club.stars.played >= MOST then refuse("今日比赛次数已用完") end
  return object()
end

answer[1530] = function(_, club)
  if club.stars.played >= FREE then spend{[DIAMOND] = MATCH_PRICE} end
  local match = ladder.play(club.stars)
  club.starsPoints = club.starsPoints + match.addProp
  return match
end

answer[1542] = ladder.awards
