-- The football trials. The id of the activity is 5200 plus its type.
local TYPE, SHOT, RUN, FULL, GOAL_LINE = 104, 20, 60, 100, 4
local MORALE_AWARD = "701-5"
local PRIZES = {{3, 0, "701-10"}, {10, 0, "714-50"}, {10, 0, "717-20"}, {0, 0, "1-10030209-1"}, {5, 3, "732-10#742-10"}, {2, 6, "706-10"},
                {-1, 0, "713-50000"}, {8, 0, "742-5"}}
local WON = {"717-5#713-20000", "742-2", "706-1", "701-2#717-10"}

activity[TYPE] = 5200 + TYPE

function start.footballTrials() return {line = 1, position = 2, morale = by{newcomer = 0, manager = 65, veteran = 90}, free = 1, goals = 0, won = {}} end
daily.footballTrials = {free = 1}
weekly.footballTrials = {won = {}}

-- Returns how many of a prize are left; -1: no limit.
local function left(own, place)
  local all = PRIZES[place][1]
  return all < 0 and all or math.max(0, all - (own.won[place] or 0))
end

local function info(club)
  local own = club.footballTrials
  return {countDown = secondsLeft(7), diamond = club.diamond, challengeDiamond = SHOT, autoDiamond = RUN, autoNum = GOAL_LINE + 1 - own.line,
          morale = own.morale, text = own.line == GOAL_LINE and "球门就在眼前，起脚射门吧！" or "选择一条路线，把球带到球门前。", line = own.line,
          position = own.position, freeStatus = own.free, moraleAward = goods(MORALE_AWARD),
          awardList = list(PRIZES, function(prize, place) return {num = left(own, place), vip = prize[2], propList = goods(prize[3])} end)}
end

answer[2096] = function(_, club) return info(club) end

-- Each goal brings the next of the prizes that are left.
local function takePrize(own)
  local places = list(PRIZES, function(prize, place) return left(own, place) ~= 0 and theClub().vip >= prize[2] and place end)
  local place = places[own.goals % #places + 1]
  own.won[place] = (own.won[place] or 0) + 1
  return PRIZES[place][3]
end

-- The balances in the response don't include what is won.
local function won(club, steps, scored, text)
  local own, gains, prizes = club.footballTrials, {unpack(WON, 1, steps)}, {}
  if scored then own.goals, gains[steps + 1] = own.goals + 1, takePrize(own) end
  local state, awards = info(club), nil
  if own.morale >= FULL then own.morale, state.morale, awards = 0, 0, gain(MORALE_AWARD) end
  for _, given in ipairs(gains) do
    for _, one in ipairs(gain(given)) do table.insert(prizes, one) end
  end
  return {text = text, moraleAward = awards, propList = prizes, mainInfo = state}
end

answer[2097] = function(asked, club)
  local own = club.footballTrials
  if not row("common_ball_park_trial_position", {line = own.line, position = own.position, next_position = asked.position}) then refuse("这条路线走不通") end
  if own.free == 1 then own.free = 0 else spend{[DIAMOND] = SHOT} end
  local scored = own.line == GOAL_LINE
  own.morale = math.min(FULL, own.morale + 10)
  own.line, own.position = scored and 1 or own.line + 1, scored and 2 or asked.position
  return won(club, 1, scored, scored and "球进了！全场为你欢呼！" or "漂亮的突破，继续向前！")
end

answer[2098] = function(_, club)
  local own = club.footballTrials
  spend{[DIAMOND] = RUN}
  local steps = GOAL_LINE + 1 - own.line
  own.morale = math.min(FULL, own.morale + 10 * steps)
  own.line, own.position = 1, 2
  return won(club, steps, true, "一气呵成，球进了！")
end
