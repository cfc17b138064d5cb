-- A player is turned into another one, or gives away a relation. The id of each activity is 5200 plus its type.
local TRANSFER, RELATIONS = 18, 55
local PAIRS = {{10030203, 10030110}, {10030207, 10030106}, {10030107, 10030109}, {10030110, 10030409}, {10030111, 10030411},
               {10030306, 10030410}, {10030310, 10030406}, {10030411, 10030709}, {10030501, 10030706}, {10030510, 10030710}}

activity[TRANSFER], activity[RELATIONS] = 5200 + TRANSFER, 5200 + RELATIONS

local function head(desc)
  return function() return {titile = "球员转会", desc = desc, remainingTime = secondsLeft(7)} end
end

when(1312, {activityId = 5200 + TRANSFER}, head("活动期间，可以让一名球员转会成为指定球员，等级、星级和训练成果全部保留。"))
when(1312, {activityId = 5200 + RELATIONS}, head("活动期间，可以把一名球员的羁绊转给指定球员。"))

answer[1311] = {transferList = list(PAIRS, function(pair)
  return {fromId = pair[1], toId = pair[2], toClubId = row("common_player_data", {player_id = pair[2]}).club}
end)}

local function targetOf(playerId)
  for _, pair in ipairs(PAIRS) do
    if pair[1] == playerId then return pair[2] end
  end
  refuse("这名球员不能转会")
end

local TRAINED = {"ts", "tc", "tg", "tj", "tqd", "td", "tp", "tv"}
local LEFT_BEHIND = {"skinId", "skinAttr", "counterStage", "honorId", "honorPlayer", "bind", "academyId", "reformLevel10", "cardType"}

answer[1306] = function(asked, club)
  local card = ownCard(asked.pid)
  local before, now = card.playerId, targetOf(card.playerId)
  if card.position > 0 then refuse("请先让球员离开阵容") end
  card.playerId, card.star = now, math.max(card.star, row("common_player_data", {player_id = now}).star)
  card.form, card.stamina, card.wound, card.day = 3, 100, 0, 0
  for _, name in ipairs(LEFT_BEHIND) do card[name] = nil end
  if club.bonds[before] then club.bonds[before], club.bonds[now] = club.bonds[now], club.bonds[before] end
  local points = card.tq or 0
  for _, name in ipairs(TRAINED) do points = points + (card[name] or 0) end
  return {pid = tostring(card.id), playerId = now, power = card.stamina, playerStatus = card.form, wound = 0, day = 0, injuryTime = "0",
          star = card.star, qianli = points, zhanli = 0, reformLevel10 = 0}
end

answer[1677] = function(asked, club)
  local relations, now = club.relations, targetOf(asked.playerId)
  local group = relations.groups[asked.relationId] or refuse("没有这个羁绊")
  local function held(playerId, stage) return relations.members[playerId .. "-" .. stage] end
  local given = find(list({1, 2}, function(stage) return held(asked.playerId, stage) end), {relationId = group.relationId}) or refuse("没有这个羁绊")
  local free = find(list({1, 2}, function(stage)
    local other = held(now, stage)
    return {stage = stage, taken = other and other.relationId > 0 or false}
  end), {taken = false}) or refuse("这名球员没有空闲的羁绊")
  relations.members[now .. "-" .. free.stage] = merge(copy(given), {playerId = now, type = free.stage})
  given.relationId = 0
  for n = 1, 6 do
    if group["playerId" .. n] == asked.playerId then group["playerId" .. n] = now end
  end
  return {relationList = list(relations.groups), playerRelation = list(relations.members)}
end
