-- The honour room of another club.
local function visit(asked, club)
  local other = asked.friendUid == club.uid and merge(rival(1), {club = club.club, teamName = club.teamName}) or
                rival(tostring(asked.friendUid))
  return {
    club = other.club, teamName = other.teamName, coachId = 20000010, zhanli = 212, front = 231, mid = 208, back = 197,
    regTime = "2020-08-16", chamCup = 1, faCup = 2, superLeague = 1, gradeALeague = 4, gradeBLeague = 2,
    gradeCLeague = 1, uefaCup = 0, kuafuCount = 1, formatId = 3, threeStatus = 0, leagueFall = 9,
    playerVo = {playerId = other.playerId, level = 58, gradation = 2, star = 6, zhanli2 = 21400, type = 1},
    playerList = {},
    badgeList = {{bageId = 5, uid = "1", num = 1, position = 1}, {bageId = 8, uid = "1", num = 3, position = 2}},
  }
end

answer[1289], answer[1933] = visit, visit
