local PRESTIGE = 718

answer[1153] = function()
  return {dayStatus = 0, prestige = count(PRESTIGE), coachSweepStatus = 0, matchList = {}, eventList = {}, goalList = {}}
end
