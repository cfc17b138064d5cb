-- How the competitions stand. A mode that keeps a state of its own adds it with extend(1026, ...).
answer[1026] = function()
  return {
    worldRank = {startTime = "09:00", endTime = "21:00"}, extend = {startTime = "10:00", endTime = "22:00"},
    richFamily = {recruitStatus = 0, remainingTime = 0, status = 0}, league = {remainingTime = 0, status = 1},
    gloryRoad = {status = 0}, richStatus = 0, towerStatus = 0, cupStatus = 0, storyStatus = 0, toukonHeatCount = 0,
    coachRich = 0, coachTower = 0, coachEurope = 0, coachPeak = 0, peakCoachSweepStauts = 0, peakCount = 2,
    openSeverFirstDay = 0, ladderStatus = 1, ladderTime = "10月1日-10月31日",
    greenGrassOpen = 0, tacticalMatchStage = 1, tacticalMatchTime = "每周一至周五",
    imBoardVo = {showStatus = -1, status = 0, activityTime = ""},
    globalLeagueBoardVo = {status = 1, season = 1, weekDay = 3, userLevel = 1, round = 5},
    qualifyingStatus = {season = 3, status = 1, time = 1062000},
  }
end
