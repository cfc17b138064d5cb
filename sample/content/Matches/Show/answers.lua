-- Replays of matches.

local function replay(home, away, score)
  return merge(match(home, away, score), {atkFormation = home.formatId, defFormation = away.formatId,
                                          atkPlayerList = home.players, defPlayerList = away.players})
end

local function watch(home, away, score)
  local data = merge(replay(home, away, score), {atkNickName = home.teamName, defNickName = away.teamName})
  merge(data.matchLog, {atkName = home.nickName, defName = away.nickName})
  return data
end

answer[1104] = function(_, club) return merge(watch(eleven(rival(1)), eleven(club), "1:3"), {luaMatchStatus = 1}) end

answer[1108] = function(_, club) return replay(eleven(club), eleven(rival(2)), "2:1") end

return {watch = watch}
