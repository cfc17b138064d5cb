-- A look at another club, and what can be done from there.
answer[1120] = function(asked) return (require("Lineup/shown").foreign(rival(tostring(asked.friendUid)))) end

answer[1121] = function(asked, club)
  local other = eleven(rival(tostring(asked.friendUid)))
  return merge(match(eleven(club), other), {
    jingli = club.jingli, addScore = 0, privilege = 0, leagueRank = 0, nickName = other.teamName,
    oppPlayerList = {formatId = other.formatId, playerList = other.players},
  })
end
