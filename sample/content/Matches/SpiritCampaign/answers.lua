local LOWER, HIGHER, SPIRIT, CHALLENGE = 782, 783, 21, 50

function start.spiritCampaign(club)
  return {grade = by{newcomer = 1, manager = 1, veteran = 4}, left = 3, buyable = 5}
end
daily.spiritCampaign = {left = 3, buyable = 5}

local function prize(grade) return 50141 + grade % 4 * 100 + grade % 6 end

answer[2261] = function(asked, club)
  local awards = {}
  for grade = 1, 20 do
    for place, prop in ipairs{{type = SPIRIT, id = prize(grade)}, {type = 3, id = LOWER}, {type = 3, id = HIGHER}} do
      prop.num = 1
      awards[#awards + 1] = {index = grade, probability = place == 1 and 2 or 1, prop = prop}
    end
  end
  local state = club.spiritCampaign
  return {challengeCount = state.left, shopCount = state.buyable, diamond = CHALLENGE, diffGrade = state.grade, propList = awards}
end

answer[2262] = function(asked, club)
  local state = club.spiritCampaign
  if state.left < 1 then refuse("挑战次数不足") end
  state.left = state.left - 1
  state.grade = math.min(20, math.max(state.grade, asked.diffGrade + 1))
  local played = scriptedMatch(eleven(club), eleven(rival(asked.diffGrade)), "2:1")
  -- Every third challenge of a day brings the better stone, no matter when more challenges are bought.
  local stone = (state.left + state.buyable) % 3 == 2 and HIGHER or LOWER
  played.luaMatchvo.dropOutList = drops(gain{{type = SPIRIT, id = prize(asked.diffGrade), num = 1}, {type = ITEM, id = stone, num = 1}})
  return played
end

answer[2263] = function(asked, club)
  local state = club.spiritCampaign
  if state.buyable < 1 then refuse("今日购买次数已用完") end
  spend{[DIAMOND] = CHALLENGE}
  state.left, state.buyable = state.left + 1, state.buyable - 1
  return {challengeCount = state.left, shopCount = state.buyable, shopDiamong = CHALLENGE, diamond = club.diamond}
end
