-- Ten lanterns make a batch, with a poem of their own. Lighting one brings a gift.
local LANTERNS, BATCHES = 10, 3
local GIFTS = {"717-5", "742-3", "706-1", "713-10000", "732-2", "981-5", "701-1", "714-20", "717-10", "1135-1"}

activity[73] = 5673

function start.lanterns() return {batch = 1, lit = by{newcomer = {}, manager = {}, veteran = {true, true, [7] = true}}, left = by{newcomer = 5, manager = 12, veteran = 14}} end

function daily.lanterns(club) club.lanterns.left = club.lanterns.left + 5 end
weekly.lanterns = {batch = 1, lit = {}}

local function isFinished(own) return own.batch > BATCHES end

answer[1779] = function(_, club)
  local own = club.lanterns
  local batch = math.min(own.batch, BATCHES)
  return {activityTime = thisWeek(), number = batch, remainCount = own.left, verseId = batch, finishStatus = flag(isFinished(own)),
          awardDesc = isFinished(own) and "" or "招募券",
          lanternList = list(range(1, LANTERNS), function(id) return {id = id, status = flag(isFinished(own) or own.lit[id])} end)}
end

answer[1780] = function(asked, club)
  local own = club.lanterns
  if isFinished(own) or own.lit[asked.lanternId] or own.left < 1 or not GIFTS[asked.lanternId] then refuse("不能点亮") end
  own.lit[asked.lanternId], own.left = true, own.left - 1
  local gift = gain(GIFTS[asked.lanternId])
  for id = 1, LANTERNS do if not own.lit[id] then return {propList = gift} end end
  own.batch, own.lit = own.batch + 1, {}
  return {propList = gift}
end

answer[1781] = function(_, club)
  local own, awards = club.lanterns, {}
  for batch = 1, BATCHES do
    for id, gift in ipairs(GIFTS) do
      local isReceived = batch < own.batch or batch == own.batch and own.lit[id]
      awards[#awards + 1] = {number = batch, status = flag(isReceived), propList = goods(gift)}
    end
  end
  return {awardList = awards}
end
