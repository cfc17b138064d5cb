-- The responses to the polls, and those for the home screen. Features add their own flags with extend().
local STRENGTHS = {
  newcomer = {
    homeFormatId = 3, homeFw = 63, homeMf = 63, homeDf = 54, visitingFormatId = 12, visitingFw = 61, visitingMf = 57,
    visitingDf = 60,
  },
  manager = {
    homeFormatId = 3, homeFw = 265, homeMf = 232, homeDf = 213, visitingFormatId = 12, visitingFw = 248,
    visitingMf = 226, visitingDf = 240,
  },
}

-- Features that only the server can open. For the veteran all of them are open. Events last a week, competitions a month.
local function open()
  local week, month = thisWeek(), (thisMonth())
  return {
    huntStatus = 1, activityHuntTime = week, anniversaryOpenStatus = 1, anniversaryOpenTime = week,
    anniversaryStatus4 = 1, anniversaryTime4 = week, countryLeagueStatus = 1, countryLeagueTime = month,
    pmTime = month, myJoinStatus = 0, worldHomeOpenStatus = 1, tourOpenStatus = 1, eggsOpenStatus = 1,
    swcBoardVo = {openStatus = 1, startTime = month, competeStatus = 1, score = 0, awardStatus = 0},
    imBoardVo = {showStatus = 1, activityTime = month, status = 1},
    globalLeagueBoardVo = {status = 1, season = 1, weekDay = 3},
    greenBoardVo = {openStatus = 1, awardStatus = 0},
    gloryRoad = {status = 1},
  }
end

answer[1627] = function(_, club)
  return merge({
    matchType = 0, matchRank = 0, resourcesStatus = 1,
    myResourcesStatus = flag(club.choosesPictures), newAssistantStatus = 0, imBoardVo = {showStatus = -1},
    matchList = {},
    honorRoom = merge(require("Competition/seasons").titles(club), {cost = 0}),
    talkCount = 2,
    teamExpPropNum = count(1147), teamExpPropTime = club.packages.expCardsEnd > 0 and date(club.packages.expCardsEnd) or "",
    doubleElevenTimeList = {},
  }, by{veteran = open()} or {})
end

-- Stamina and energy: their full numbers, and the seconds in which a point comes back. Every morning both are full.
local STRENGTH = {tili = {item = TILI, full = 120, seconds = 360}, jingli = {item = JINGLI, full = 10, seconds = 3600}}

function start.strength() return {tili = now(), jingli = now()} end  -- when the last point came

for member, kind in pairs(STRENGTH) do
  after(kind.item, function(spent, club)
    if club[member] + spent >= kind.full then club.strength[member] = now() end
  end)
end

function daily.strength(club)
  for member, kind in pairs(STRENGTH) do club[member] = math.max(club[member], kind.full) end
end

function login.strength(data, club)
  for member, kind in pairs(STRENGTH) do
    local missing, since = kind.full - club[member], club.strength[member]
    local points = math.max(0, math.min(missing, math.floor((now() - since) / kind.seconds)))
    if points > 0 then club[member], club.strength[member] = club[member] + points, since + points * kind.seconds end
    data[member] = club[member]
    data[member .. "Time"] = missing > points and (missing - points) * kind.seconds + club.strength[member] - now() or 0
  end
end

answer[1037] = function(_, club)
  local data = {
    diamond = club.diamond, vip = club.vip, coin = tostring(club.coin), vipDiamond = club.vipDiamond,
    woundCount = 0, dayAwardStatus = 0, clubStatus = 1, growStatus = 0, newAssistantStatus = 0,
    privilege = club.privilege, list = {},
  }
  login.strength(data, club)
  return data
end

local NOTHING = 30 * DAY  -- the time of a countdown that is not running: its red dot stays away

answer[1520] = function(_, club)
  local grown = by{newcomer = 0, manager = 1}
  local built = now() + NOTHING
  for _, ends in pairs(club.grounds.ends) do built = math.min(built, ends) end
  return {
    richStatus = 0, towerStatus = grown, cupStatus = 0, pveStatus = grown,
    filedTime = math.max(0, built - now()), coinTime = require("Stadium/grounds").timeToFull() or NOTHING, rechargeStatus = 0, consStatus = 0, bootStatus = 0,
    eqStatus = grown, playerStatus = grown, actionCount = 0, coachStatus = 0, businessStatus = 0, coachAwakenStatus = 0,
    coachList = list(club.coachTraining, function(training) return math.max(0, training.ends - now()) end),
  }
end

answer[1131] = function(_, club) return {activityList = activityList(club), anniversaryStatus = 0} end
answer[1132] = function() return {serverTime = tostring(milliseconds())} end

answer[1135] = function()
  local hour = clock().hour
  return {addTiliStatus = 0, addTiliType = hour < 18 and 1 or hour < 20 and 2 or 3}
end

answer[1647] = function() return merge({matchType = 1, matchLevel = 1, topMatchStatus = 0}, by(STRENGTHS)) end

answer[1301] = {}  -- allows the player to enter any building
