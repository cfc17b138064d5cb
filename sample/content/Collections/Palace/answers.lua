-- club.palace has the home team, the cards in each goal's slots, and the cards that the club lends.
local GOALS, MOST_LENT = 13, 3
local BORROWED_IDS, BORROWED_STARS = 9400000000, {4, 5, 7}

local function iconOf(goal) return goal == GOALS and 21000 or row("common_team_club", {id = goal}).icon end

local function goalOf(icon)
  for goal = 1, GOALS do
    if iconOf(goal) == icon then return goal end
  end
  refuse("殿堂里没有这家俱乐部")
end

-- Returns the player for each slot. The condition is a list: player, star, player, star ...
local function playersOf(goal)
  local condition = numbers(row("common_hall_honor_level", {id = goal, level = 1}).conditon)
  return list(range(1, #condition / 2), function(n) return condition[2 * n - 1] end)
end

local function offer(owner, card)
  return {ownerChannel = owner.channel, ownerUid = owner.uid, ownerName = owner.teamName, ownerKid = owner.sid,
          player = {id = tostring(card.id), playerId = card.playerId, level = card.level, star = card.star,
                    gradation = card.gradation or 0}}
end

local function borrowed(playerId, star)
  return offer(rival(star), {id = BORROWED_IDS + playerId * 10 + star, playerId = playerId, level = star * 10, star = star})
end

local function offersFor(club, playerId)
  local offers = list(BORROWED_STARS, function(star) return borrowed(playerId, star) end)
  for _, cards in ipairs{club.cards, club.honourPlayers} do
    for _, card in sorted(cards) do
      if card.playerId == playerId then offers[#offers + 1] = offer(club, card) end
    end
  end
  return offers
end

function start.palace(club)
  local function filled(goal, star)
    return list(playersOf(goal), function(playerId) return borrowed(playerId, star).player end)
  end
  local lent = {}
  for _, position in ipairs(by{newcomer = {}, manager = {}, veteran = {10, 11}}) do
    local card = find(club.cards, {position = position})
    lent[card.id] = card.playerId
  end
  return {home = club.icon, lent = lent, slots = by{newcomer = {}, manager = {[1] = filled(1, 5), [3] = filled(3, 4)}}}
end

local function levelOf(placed, goal)
  local reached = 4
  for slot in ipairs(playersOf(goal)) do reached = math.min(reached, placed[slot] and placed[slot].star - 3 or 0) end
  return reached
end

function login.palace(data, club)
  data.hallOfHonorAddDataList = list(club.palace.slots, function(placed, goal)
    local level = levelOf(placed, goal)
    if level > 0 then return {id = goal, level = level, main = flag(iconOf(goal) == club.palace.home)} end
  end)
end

local function slotsOf(club, goal)
  return list(club.palace.slots[goal] or {}, function(player, slot) return {index = slot - 1, player = player} end)
end

answer[2185] = function(_, club)
  return {mainClub = club.palace.home,
          clubList = list(range(1, GOALS), function(goal) return {id = goal, clubId = iconOf(goal), status = 0} end)}
end

answer[2186] = function(asked, club)
  local goal = goalOf(asked.club)
  local team = goal < GOALS and row("common_team_club", {id = goal})
  return {icon = table.concat(playersOf(goal), "#"), desc = team and team.desc or "没有主场的浪子，在哪里都是主角。",
          activeStatus = 1, playerIndexRespList = slotsOf(club, goal)}
end

answer[2187] = function(asked, club)
  club.palace.home = iconOf(goalOf(asked.club))
  return {mainClub = club.palace.home}
end

local function playerFor(asked) return playersOf(goalOf(asked.club))[asked.num + 1] or refuse("没有这个位置") end

answer[2191] = function(asked, club) return {playerList = offersFor(club, playerFor(asked))} end

answer[2192] = function(asked, club)
  local goal, chosen = goalOf(asked.club), nil
  for _, one in ipairs(offersFor(club, playerFor(asked))) do
    if tonumber(one.player.id) == tonumber(asked.id) then chosen = one.player end
  end
  club.palace.slots[goal] = club.palace.slots[goal] or {}
  club.palace.slots[goal][asked.num + 1] = asked.type == 1 and (chosen or refuse("这名球员已被召回")) or nil
  return {playerIndexRespList = slotsOf(club, goal)}
end

-- Cards with an even id find a borrower at once.
local function loans(club)
  return list(club.palace.lent, function(playerId, id)
    local loan, borrower = {id = tostring(id), playerId = playerId, status = flag(id % 2 == 0)}, rival(2)
    if loan.status == 0 then return loan end
    return merge(loan, {borUserName = borrower.teamName, borUserChannel = borrower.channel, borUserKid = borrower.sid})
  end)
end

answer[2188] = function(_, club) return {maxNum = MOST_LENT, num = #loans(club), lendInfoList = loans(club)} end

answer[2189] = function(asked, club)
  for entry in asked.id:gmatch("[^#]+") do
    local id = numbers(entry)[1]
    club.palace.lent[id] = (club.honourPlayers[id] or ownCard(id)).playerId
  end
  if #loans(club) > MOST_LENT then refuse("援助球员已达上限") end
  return {lendInfoList = loans(club)}
end

answer[2190] = function(asked, club)
  club.palace.lent[tonumber(asked.id)] = nil
  return {lendInfoList = loans(club)}
end

local palace = {}

-- Returns the ids of the cards that are lent or in a slot, including borrowed ones.
function palace.bound(club)
  local ids = copy(club.palace.lent)
  for _, placed in pairs(club.palace.slots) do
    for _, player in pairs(placed) do ids[tonumber(player.id)] = player.playerId end
  end
  return ids
end

return palace
