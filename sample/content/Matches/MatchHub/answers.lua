-- Each month one of these competitions is played: "ladder", "nation", "champion", "bestWorldCup" or "integral". The hub
-- and the home screen show the club's month, so an errand or a test can choose mode and stage:
--   {"NationXiaoZuLayer", "cup, ...", "club.month = {mode = 'nation', stage = 3}"}
function start.month() return {mode = "ladder", stage = 1} end

local function monthly(club)
  local month, time = club.month, thisMonth()
  local function stageOf(mode) return month.mode == mode and month.stage or 0 end
  return {
    ladder = {ladderStatus = flag(month.mode == "ladder"), ladderTime = time},
    nation = {countryLeagueStatus = stageOf("nation"), countryLeagueTime = time},
    champion = {championIncomingStatus = stageOf("champion"), championIncomingTime = time},
    bestWorldCup = {swcBoardVo = {openStatus = flag(stageOf("bestWorldCup") > 0), startTime = time,
                                  awardStatus = require("BestWorldCup").board(club).awardStatus}},
    integral = {imBoardVo = {showStatus = month.mode == "integral" and 1 or -1, status = stageOf("integral"),
                             activityTime = time}},
  }
end

extend(1627, function(data, _, club)
  if club.month.mode == "ladder" then return end
  merge(data, monthly(club)[club.month.mode])
  if data.swcBoardVo then merge(data.swcBoardVo, require("BestWorldCup").board(club)) end
end)

-- The states of the competitions. A mode with a state of its own adds it with extend(1026, ...).
answer[1026] = function(_, club)
  local status = {
    worldRank = {startTime = dayAhead(1 - weekday(), "%m-%d"), endTime = dayAhead(7 - weekday(), "%m-%d")},
    richFamily = {recruitStatus = 0, remainingTime = 0, status = 0}, league = {remainingTime = 0, status = 1},
    gloryRoad = {status = 0}, richStatus = 0, towerStatus = 0, cupStatus = 0, storyStatus = 0, toukonHeatCount = 0,
    coachRich = 0, coachTower = 0, coachEurope = 0, coachPeak = 0, peakCoachSweepStauts = 0, peakCount = weekendTimes(),
    openSeverFirstDay = 0,
    greenGrassOpen = 0, greenGrassTime = "",
    globalLeagueBoardVo = {status = 1, season = 1, weekDay = 3, userLevel = 1, round = 5},
    qualifyingStatus = {season = monthlySeason(3), status = 1, time = select(2, thisMonth())},
  }
  for _, members in pairs(monthly(club)) do merge(status, members) end
  return status
end
