answer[2017] = function(_, club)
  return {diamond = club.diamond, awardStatus = 1, teamName = "赤岭流浪者", teamIcon = 2, passwordId = 0, maxCount = 10,
          awardCount = 1, remainDiamond = 188, myDiamond = 0,
          awardList = {{teamName = "银杉镇", teamIcon = 3, awardDiamond = 12, luckStatus = 1, updateDate = "2026-03-04",
                        updateTime = "09:58:00"}}}
end

answer[1760] = function()
  local sender = rival(2)
  return {status = 0, remainCount = 9, remainDiamond = 188, usedTeamName = sender.teamName, usedTeamIcon = sender.icon,
          totalCount = 10, minType = 2, diamond = 0, awardList = {}, honorList = {}}
end
