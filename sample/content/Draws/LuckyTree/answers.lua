-- The lucky tree: three trees with prizes, which fall in the order of the list.
local TREE = 102
local ONCE, TEN = 10, 90  -- legend points
local READY, NOT_REACHED, TAKEN = 0, 1, 2

-- Each tree has the number of draws that opens it, its VIP level and its prizes; "!" marks the rare ones. The prizes of
-- the earlier trees allow enough single draws to open it.
local TREES = {
  {0, 0, {"992-1!", "717-20", "706-3", "742-5", "701-3", "713-50000"}},
  {6, 0, {"1124-1!", "701-5", "717-30", "706-5", "982-5", "742-8", "732-3", "713-80000"}},
  {14, 6, {"992-3!", "1124-2!", "701-10", "717-50", "706-10", "982-10", "742-10", "732-5", "981-50", "713-200000"}},
}
local REWARDS = {{5, "701-2#717-10"}, {10, "706-5#742-5"}, {14, "992-1#701-5"}, {24, "992-2#1124-1"}}

activity[TREE] = 5200 + TREE

function start.luckyTree() return {draws = 0, fallen = {}, taken = {}} end
weekly.luckyTree = {draws = 0, fallen = {}, taken = {}}

local function isOpen(tree, club) return club.luckyTree.draws >= tree[1] and club.vip >= tree[2] end

local function rewards(club)
  return list(REWARDS, function(reward, id)
    return {awardId = id, demand = reward[1], propList = goods(reward[2]),
            status = club.luckyTree.taken[id] and TAKEN or club.luckyTree.draws >= reward[1] and READY or NOT_REACHED}
  end)
end
extend(1627, function(data, _, club) data.luckyTreeStatus = flag(find(rewards(club), {status = READY})) end)

answer[2087] = function(_, club)
  return {countDown = secondsLeft(7), drawNum = club.luckyTree.draws, awardList = rewards(club),
          costProp = {num = count(LEGEND_POINTS)},
          treeList = list(TREES, function(tree, id)
            return {treeId = id, demand = tree[1], vip = tree[2], onceCost = ONCE * id, tenTimesCost = TEN * id,
                    openStatus = flag(isOpen(tree, club)), propList = list(tree[3], function(prize, place)
                      return {desc = "", status = flag(club.luckyTree.fallen[10 * id + place]), quality = flag(prize:find("!")),
                              prop = goods(prize)[1]}
                    end)}
          end)}
end

-- Each prize can fall only once. If fewer than ten are left, the remaining ones of ten draws bring coins.
answer[2088] = function(asked, club)
  local tree, own = TREES[asked.treeId] or refuse("没有这棵树"), club.luckyTree
  if not isOpen(tree, club) then refuse("这棵树还没有开放") end
  spend{[LEGEND_POINTS] = (asked.drawType == 2 and TEN or ONCE) * asked.treeId}
  local won = {}
  for _ = 1, asked.drawType == 2 and 10 or 1 do
    local falls
    for place in ipairs(tree[3]) do
      if not own.fallen[10 * asked.treeId + place] then falls = falls or place end
    end
    own.draws = own.draws + 1
    if falls then own.fallen[10 * asked.treeId + falls] = true end
    won[#won + 1] = goods(falls and tree[3][falls] or {[COIN] = 1000})[1]
  end
  return {propList = gain(won)}
end

answer[2089] = function(asked, club)
  local reward = find(rewards(club), {awardId = asked.awardId})
  if not reward or reward.status ~= READY then refuse("还不能领取") end
  club.luckyTree.taken[reward.awardId] = true
  return {propList = gain(reward.propList)}
end
