-- club.relations has the groups by id, and the members by "player-stage". A dissolved group leaves its members with
-- relationId 0.
local CRYSTAL, FINE_CRYSTAL, DEBRIS, SECOND_STAGE_LEVEL, RENAME_PRICE = 747, 748, 140001, 65, 20
local COMBINE = {[2] = {2, 0, 0}, [3] = {2, 1, 0}, [4] = {3, 1, 0}, [5] = {3, 1, 1}, [6] = {3, 2, 1}}
local DISSOLVE = {[2] = 2, [3] = 12, [4] = 13, [5] = 83, [6] = 93}
local NAMES = {[2] = "最佳拍档", [3] = "铁三角", [4] = "四大天王", [5] = "五虎上将", [6] = "六芒星"}

local function key(playerId, stage) return playerId .. "-" .. stage end

local function players(group)
  return list(range(1, 6), function(n) return (group["playerId" .. n] or 0) > 0 and group["playerId" .. n] or nil end)
end

function start.relations(club)
  local relations = {groups = {}, members = {}, last = 11, combined = 0}
  if by{newcomer = true} then return relations end
  relations.groups[11] = {relationId = 11, uid = club.uid, name = "星河双星", playerId1 = 10030110, playerId2 = 10030111}
  for _, playerId in ipairs(players(relations.groups[11])) do
    relations.members[key(playerId, 1)] = {playerId = playerId, type = 1, relationId = 11, addType1 = 5, addValue1 = 20,
                                           addType2 = 6, addValue2 = 10, add1 = 12, add2 = 8, clubAdd1 = 4, clubAdd2 = 2}
  end
  return relations
end

function login.relations(data, club)
  data.relationList, data.playerRelation = list(club.relations.groups), list(club.relations.members)
end

local function freeStage(club, playerId)
  for stage = 1, club.level >= SECOND_STAGE_LEVEL and 2 or 1 do
    local member = club.relations.members[key(playerId, stage)]
    if not member or member.relationId == 0 then return stage end
  end
  refuse("有球员已经结成了羁绊")
end

local function special(ids)
  local columns = "player_id1, player_id2, player_id3, player_id4"
  local where = list(ids, function(id) return ("%d in (%s)"):format(id, columns) end)
  return sql(("select * from common_player_relation_add where %s and (player_id3 > 0) * 2 + 2 = %d")
               :format(table.concat(where, " and "), #ids))[1]
end

answer[1305] = function(asked, club)
  local relations, ids = club.relations, players(asked)
  local cost = COMBINE[#ids] or refuse("请选择两到六名球员")
  spend{[744] = cost[1], [745] = cost[2], [746] = cost[3]}
  relations.last, relations.combined = relations.last + 1, relations.combined + 1
  local known, sameClub = special(ids) or {}, true
  for _, id in ipairs(ids) do sameClub = sameClub and math.floor(id / 100) == math.floor(ids[1] / 100) end
  local group = {relationId = relations.last, uid = club.uid, name = known.name or NAMES[#ids]}
  relations.groups[group.relationId] = group
  local members = list(ids, function(id, n)
    local stage = freeStage(club, id)
    local member = relations.members[key(id, stage)] or
      {playerId = id, type = stage, addType1 = 7, addValue1 = 20 * #ids, addType2 = #ids > 2 and 13 or 0,
       addValue2 = 15 * (#ids - 2)}
    group["playerId" .. n], relations.members[key(id, stage)] = id, member
    return merge(member, {relationId = group.relationId, add1 = known.add_value1 or 0, add2 = known.add_value2 or 0,
                          clubAdd1 = sameClub and 10 or 0, clubAdd2 = sameClub and 5 or 0})
  end)
  return {name = group.name, propNum1 = count(744), propNum2 = count(745), propNum3 = count(746),
          relationStatus = flag(relations.combined > 1), playerList = members}
end

local function memberOf(asked, club)
  local member = club.relations.members[key(asked.playerId, asked.relationType)]
  return member and member.relationId > 0 and member or refuse("这名球员没有羁绊")
end

-- Type 1 changes the attribute, type 2 the values.
answer[1307] = function(asked, club)
  local member, values = memberOf(asked, club), asked.type == 2
  spend{[CRYSTAL] = values and 4 or 1}
  club.relations.washed = {addType1 = values and member.addType1 or 5 + (member.addType1 - 4) % 9,
                           addValue1 = values and 15 or 0, addType2 = member.addType2,
                           addValue2 = values and member.addValue2 > 5 and -5 or 0}
  return merge({diamond = club.diamond, propNum = count(CRYSTAL)}, club.relations.washed)
end

answer[1308] = function(asked, club)
  local member, washed = memberOf(asked, club), club.relations.washed or refuse("没有可以保存的结果")
  club.relations.washed = nil
  return merge(member, {addType1 = washed.addType1, addValue1 = member.addValue1 + washed.addValue1,
                        addValue2 = member.addValue2 + washed.addValue2})
end

local function groupOf(asked, club) return club.relations.groups[asked.relationId] or refuse("没有这个羁绊") end

answer[1309] = function(asked, club)
  local group = groupOf(asked, club)
  spend{[DIAMOND] = RENAME_PRICE}
  group.name = tostring(asked.name)
  return {diamond = club.diamond, name = group.name}
end

answer[1310] = function(asked, club)
  local group = groupOf(asked, club)
  spend{[FINE_CRYSTAL] = DISSOLVE[#players(group)]}
  gain{[DEBRIS] = 10 * #players(group)}
  for _, member in pairs(club.relations.members) do
    if member.relationId == group.relationId then member.relationId = 0 end
  end
  club.relations.groups[group.relationId] = nil
  return {diamond = club.diamond, name = group.name}
end

-- Also grants the gift at the end of the lesson, with which a new club can buy something in the shop for relations.
answer[1318] = function(asked, club)
  if not club.relations.taught then gain{[744] = 2, [DEBRIS] = 40} end
  club.relations.taught = true
  return {list = counts(asked.propId)}
end

require("Store/shops").open(8, {currency = DEBRIS, isOpen = function(club) return club.level >= 23 end, goods = {
  {744, price = 10, buyCount = 10, hotStatus = 1},
  {745, price = 20, buyCount = 5},
  {746, price = 40, buyCount = 1},
  {CRYSTAL, num = 5, price = 15},
  {FINE_CRYSTAL, num = 2, price = 20, buyCount = 20},
  {754, name = "羁绊礼包", price = 90, buyCount = 3, packageList = {[744] = 3, [745] = 2, [746] = 1}},
  {1082, num = 10, price = 10, buyCount = 5},
  {1083, num = 2, price = 15, buyCount = 5},
  {1081, price = 60, buyCount = 1},
}})
