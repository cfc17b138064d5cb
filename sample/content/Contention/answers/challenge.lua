-- The challenge of whoever holds a position in a stadium.
answer[1669] = function(asked, club)
  local holder = eleven(rival(asked.positionId % 12 + 1))
  return merge(match(eleven(club), holder), {
    diamond = club.diamond, addScore = 20, addProp = 10, privilege = 0, leagueRank = 0, nickName = holder.nickName,
    oppPlayerList = {formatId = holder.formatId, playerList = holder.players},
  })
end
