-- Matches that have been played, to watch again.

local function replay(home, away, score)
  return merge(match(home, away, score), {atkFormation = home.formatId, defFormation = away.formatId,
                                          atkPlayerList = home.players, defPlayerList = away.players})
end

answer[1104] = function(_, club)
  local home = eleven(rival(1))
  local data = merge(replay(home, eleven(club), "1:3"),
                     {luaMatchStatus = 1, atkNickName = home.teamName, defNickName = club.teamName})
  merge(data.matchLog, {atkName = home.nickName, defName = club.nickName})
  return data
end

answer[1108] = function(_, club) return replay(eleven(club), eleven(rival(2)), "2:1") end
