-- The picture of sixteen cells, its pieces, and their exchange with friends.
local CELLS = 16
local GIFT, DAILY = {[DIAMOND] = 100, [717] = 10, [420002] = 5}, {[COIN] = 30000, [420001] = 10}

function start.puzzle()
  local pieces = {}
  for id = 1, CELLS do pieces[id] = by{newcomer = 1, manager = id % 3, veteran = 1 + id % 3} end
  return {filled = {[1] = true, [2] = true, [6] = true}, pieces = pieces, daily = true, offer = nil, taken = {}}
end

-- By the next morning a friend has accepted the offered piece.
function daily.puzzle(club)
  club.puzzle.daily = true
  if club.puzzle.offer then club.puzzle.offer.taken = true end
end

local function give(own, id, num) own.pieces[id] = own.pieces[id] + num end

function weekly.puzzle(club)
  merge(club.puzzle, {filled = {}, taken = {}})
  for id = 1, CELLS do give(club.puzzle, id, 1) end
end

activity[79] = 4279

local function isWhole(own)
  for id = 1, CELLS do if not own.filled[id] then return false end end
  return true
end

answer[1845] = function(_, club)
  local own = club.puzzle
  return {dayPackageStatus = flag(own.daily), zhuliPackageStatus = flag(isWhole(own)), countDown = secondsLeft(7),
          userWorldJigsawInfoResp = list(range(1, CELLS), function(id)
            return {debrisId = id, position = id, status = flag(own.filled[id])}
          end),
          userWorldJigsawDebrisInfoResp = list(own.pieces, function(num, id) return {debrisId = id, num = num} end),
          zhuliPackage = goods(GIFT)}
end

answer[1853] = function(asked, club)
  local own, id = club.puzzle, asked.clickDebrisID
  if own.filled[id] or (own.pieces[id] or 0) < 1 then refuse("碎片不足") end
  give(own, id, -1)
  did("puzzle", 1)
  own.filled[id] = true
end

answer[1851] = function(_, club)
  if not club.puzzle.daily then refuse("今天已经领取过了") end
  club.puzzle.daily = false
  return {awardList = gain(DAILY)}
end

answer[1852] = function(_, club)
  if not isWhole(club.puzzle) then refuse("拼图还没有完成") end
  club.puzzle.filled = {}
  return {awardList = gain(GIFT)}
end

-- ---- exchange

local OFFERS = {{7, 3}, {12, 4}, {5, 9}, {16, 1}, {10, 14}}  -- a friend's piece, and the one that he wants

answer[1846] = function(_, club)
  return {publishStatus = flag(not club.puzzle.offer), userFriendDebrisChangeInfoVoRespList = list(OFFERS, function(offer, id)
    local friend = rival(id + 2)
    return not club.puzzle.taken[id] and {id = id, icon = friend.icon, teamName = friend.teamName, debrisId = offer[1], friendDebrisId = offer[2]}
  end)}
end

answer[1847] = function(asked, club)
  local own, offer = club.puzzle, OFFERS[asked.publishID] or refuse("交换已经结束")
  if own.taken[asked.publishID] then refuse("交换已经结束") end
  if own.pieces[offer[2]] < 1 then refuse("你没有对方想要的碎片") end
  give(own, offer[2], -1)
  give(own, offer[1], 1)
  own.taken[asked.publishID] = true
end

answer[1848] = function(asked, club)
  local own = club.puzzle
  if own.offer then refuse("你已经发布了交换") end
  if own.pieces[asked.giveDebrisID] < 1 then refuse("碎片不足") end
  give(own, asked.giveDebrisID, -1)
  own.offer = {give = asked.giveDebrisID, get = asked.getDebrisID, taken = false}
end

answer[1849] = function(_, club)
  local offer = club.puzzle.offer
  if not offer then return {status = 1, publishId = 0} end
  return {status = 0, publishId = 1, userFriendDebrisChangeInfoRespVo = {
    friendName = offer.taken and rival(3).teamName or "", changeStatus = flag(offer.taken), giveDebrisInfo = {id = offer.give},
    getDebrisInfo = {id = offer.get}}}
end

answer[1850] = function(asked, club)
  local own = club.puzzle
  if not own.offer then refuse("没有发布交换") end
  if flag(own.offer.taken) ~= asked.changeStatus then refuse("好友刚刚接受了你的交换", 9422) end
  give(own, own.offer.taken and own.offer.get or own.offer.give, 1)
  own.offer = nil
end
