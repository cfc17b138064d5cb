-- The treasure map. "club.treasure.over" shows its end.
local ONE, TEN, SQUARES = 60, 540, 20
local BOARD = {
  "3-713-5000", "3-717-5", "3-742-2", "3-1008-1", "3-706-1", "3-981-5", "3-714-10", "3-701-1", "3-713-20000", "3-717-10",
  "3-1009-1", "3-982-2", "3-742-5", "3-714-30", "3-706-3", "3-717-20", "3-713-50000", "3-981-20", "3-701-2", "3-714-100"}
local BLESSINGS = {[1008] = "first", [1009] = "second"}  -- each doubles the next prize

activity[56] = 5256

function start.treasure()
  return {square = 1, free = by{newcomer = 1, manager = 1, veteran = 25}, thrown = 0, over = false, first = 0, second = 0}
end
function daily.treasure(club) club.treasure.free = math.max(club.treasure.free, 1) end

local function state(club)
  local own = club.treasure
  return {caiSProp = own.first, fSProp = own.second, score = club.treasurePoints, freeCount = own.free,
          awardCount = own.thrown, activityHuntStatus = flag(own.free > 0 and not own.over)}
end

answer[1678] = function(_, club)
  local own = club.treasure
  return merge(state(club), {remainingTime = secondsLeft(7), activityStatus = own.over and 2 or 1, oneDiamond = ONE,
                             tenDiamond = TEN, myCount = own.square,
                             awardList = list(BOARD, function(prize) return goods(prize)[1] end), newList = {}})
end

answer[1679] = function(asked, club)
  local own, count = club.treasure, asked.count
  if own.over then refuse("活动已经结束") end
  if own.free >= count then own.free = own.free - count else spend{[DIAMOND] = count == 10 and TEN or ONE} end
  local dice = list(range(1, count), function()
    own.thrown = own.thrown + 1
    local number = own.thrown * 5 % 6 + 1
    own.square = (own.square + number - 1) % SQUARES + 1
    local prize = goods(BOARD[own.square])
    local blessing = BLESSINGS[prize[1].id]
    if blessing then own[blessing] = own[blessing] + 1 end
    for _, held in pairs(blessing and {} or BLESSINGS) do
      if own[held] > 0 then own[held], prize[1].num = own[held] - 1, 2 * prize[1].num end
    end
    return {number = number, propList = gain(prize)}
  end)
  club.treasurePoints = club.treasurePoints + 10 * count
  return merge(state(club), {awardList = dice, diamond = club.diamond})
end

answer[1680] = function()
  return {newList = list(rivals(5), function(club, n)
    return {teamName = club.teamName, desc = " 在寻宝中获得了 ", propDesc = n % 2 == 0 and "钻石x100" or "球星宝石x2"}
  end)}
end

function login.treasure(data, club) data.activityHuntStatus = state(club).activityHuntStatus end
extend(1627, function(data, _, club)
  data.activityHuntStatus, data.huntScore = state(club).activityHuntStatus, club.treasurePoints
end)
