-- The shop of the stars league, and the lineup with which the club plays there.
require("EuroCup/lineup").cup(1532, 1533, "stars")
local server = require("Nation/cup").server

require("Store/shops").open(14, {purse = "starsPoints", closes = true, isOpen = function() return by{newcomer = false, manager = true} end, goods = {
  {717, num = 10, price = 80, buyCount = 5, hotStatus = 1},
  {340001, num = 1, price = 10, buyCount = 1},
  {706, num = 5, price = 50, buyCount = 3},
  {754, name = "星联赛礼包", price = 150, buyCount = 2, packageList = {[717] = 5, [742] = 1}},
  {742, num = 2, price = 100, buyCount = 2},
  {701, num = 20, price = 30},
}})

-- The numbers of the clubs that play on each line; 0 is the player's. After the three lines come clubs without a line,
-- whose types begin at 6.
local LINES, SHIFT = 3, 2
function start.starsLines() return {0, -1, 8, 14, 21} end

local function positions(club)
  return {positionStatus = 2, matchStatus = 1, matchLevel = 3, clubIcon = row("common_team_club", {id = math.max(club.stars.country, 1)}).icon,
          playerStatus = 1, teamList = list(range(1, #club.starsLines), function(place)
            local n = club.starsLines[place]
            if n < 0 then return end
            local team = n == 0 and club or rival(n)
            local lines, channel, sid = ratings(team), server(n)
            return {clubId = n + 1, type = place > LINES and place + SHIFT or place, teamUid = team.uid, level = team.level, teamName = team.teamName,
                    fw = lines.front, mf = lines.mid, df = lines.back, teamIcon = team.icon, channel = channel, sid = sid}
          end)}
end

answer[1534] = function(_, club) return positions(club) end

answer[1535] = function(asked, club)
  local lines = club.starsLines
  local function placeOf(type)
    local place = type > LINES and type - SHIFT or type
    return (lines[place] or -1) >= 0 and place or refuse("这个位置没有球队")
  end
  local one, two = placeOf(asked.oneType), placeOf(asked.twoType)
  lines[one], lines[two] = lines[two], lines[one]
  return positions(club)
end
