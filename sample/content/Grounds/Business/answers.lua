-- The business game. For each map the club stores which cells it has opened and settled, and which awards it has
-- claimed. Everything else is derived from that.
local mails, shown = require "Email", require "Lineup/shown"

local EMPTY, ADMINISTRATION, COMMUNITY, REST, ADVENTURE = 0, 1, 3, 4, 5
local TYPES = {EMPTY, 1, REST, EMPTY, 2, ADVENTURE, EMPTY, 3, 1, EMPTY, 2, REST, 3}
local OLYMPIC, FIRST = 3, {3, 3, 119}
local SIDE, IN_COLUMN = 11, 6
local SHARES, MEDAL = {20, 50, 90}, 737
local PAID, FOUND = 4, 1200
local SETTLED = {{}, {}, {108, 118}}  -- cells of each map that are settled when it begins anew

local function newArea(first, conquered)
  local area = {opened = {}, settled = {[first] = true}, claimed = {}, boxes = {}, here = first, visited = conquered ~= nil}
  for _, id in ipairs(conquered or {}) do area.settled[id], area.claimed[id] = true, true end
  return area
end

local function inTwoWeeks() return now() + 13 * DAY + secondsToMidnight() end

function start.business()
  return {
    areas = {newArea(FIRST[1], by{newcomer = false, manager = {9, 10}, veteran = {4, 9, 10, 11, 14, 15, 16, 21, 22, 23, 24, 27, 28, 29}} or nil),
             newArea(FIRST[2], by{newcomer = false, manager = {}, veteran = {9, 10}} or nil), newArea(FIRST[3], SETTLED[3])},
    ends = inTwoWeeks(), adventures = by{newcomer = {}, manager = {true, true}, veteran = {true, true, true, true, true, true}}, lastAdventure = 6,
    pet = {level = by{newcomer = 1, manager = 6, veteran = 20}, type = 1,
           given = by{newcomer = {0, 0, 0, 0, 0, 0, 0}, manager = {4, 2, 0, 3, 0, 0, 1}}},
  }
end

-- ---- the maps

local function cells(number)
  return rows("common_extend", {type = number}, "grid_id")
end

local function typeOf(number, id) return id == FIRST[number] and EMPTY or TYPES[(id * 5 + number) % #TYPES + 1] end
local function isEvent(number, id)
  local type = typeOf(number, id)
  return type >= ADMINISTRATION and type <= COMMUNITY
end

local function beside(number, id)
  if number == OLYMPIC then
    local column, row, near = math.floor(id / SIDE), id % SIDE, {}
    if column > 0 then near[#near + 1] = id - SIDE end
    if column < SIDE - 1 then near[#near + 1] = id + SIDE end
    if row > 0 then near[#near + 1] = id - 1 end
    if row < SIDE - 1 then near[#near + 1] = id + 1 end
    return near
  end
  local column = math.ceil(id / IN_COLUMN)
  local shift = column % 2
  return list({id - 6 + shift, id - 7 + shift, id + 6 + shift, id + 5 + shift}, function(other, n)
    return math.ceil(other / IN_COLUMN) == column + (n <= 2 and -1 or 1) and other
  end)
end

local function statusOf(area, number, id)
  if area.settled[id] then return 3 end
  if area.opened[id] then return 2 end
  for _, near in ipairs(beside(number, id)) do
    if area.settled[near] then return 1 end
  end
  return 0
end

local function awardOf(area, number, id)
  if not area.settled[id] or not isEvent(number, id) then return 0 end
  return area.claimed[id] and 2 or 1
end

local function earned(number)
  local area = theClub().business.areas[number]
  return list(area.settled, function(_, id) return awardOf(area, number, id) == 1 and id end)
end

local function share(number)
  local area, all, settled = theClub().business.areas[number], 0, 0
  for _, cell in ipairs(cells(number)) do
    if cell.grid_status ~= -1 then all, settled = all + 1, settled + flag(area.settled[cell.grid_id]) end
  end
  return math.floor(settled * 100 / all)
end

local function boxStatus(number, box)
  if theClub().business.areas[number].boxes[box] then return 2 end
  return flag(share(number) >= SHARES[box])
end

local function boxGoods(box) return goods{{id = DIAMOND, num = 30 * box}, {id = MEDAL, num = 20 * box}, {id = 717, num = 10 * box}} end

local function medals(id) return 4 + id % 4 end

-- The maps last two weeks. Then all awards that the club has not claimed come by mail, and the maps begin anew.
mails.prize(1550, "商业大亨", "地图已经重新开放，这是你在上一轮没有领取的奖励。")
function daily.business(club)
  local business, won = club.business, {}
  if business.ends > now() then return end
  local function add(one) won[one.id] = (won[one.id] or 0) + one.num end
  for number, area in ipairs(business.areas) do
    for _, id in ipairs(earned(number)) do add{id = MEDAL, num = medals(id)} end
    for box in ipairs(SHARES) do
      if boxStatus(number, box) == 1 then list(boxGoods(box), add) end
    end
    business.areas[number] = newArea(FIRST[number], area.visited and SETTLED[number] or nil)
  end
  if next(won) then mails.send(club, 1550, goods(won)) end
  business.ends = inTwoWeeks()
end

answer[1239] = function(asked, club)
  local number = asked.type
  local area = club.business.areas[number]
  return {
    remainTime = math.max(0, club.business.ends - now()), guideStatus = flag(area.visited), status = flag(#earned(number) > 0),
    list = list(cells(number), function(cell)
      local id = cell.grid_id
      return {gridId = id, gridType = typeOf(number, id), adventure = 0, gridAdventureType = id % 4,
              gridStatus = cell.grid_status == -1 and -1 or statusOf(area, number, id), bossStatus = awardOf(area, number, id),
              clickStatus = flag(id == area.here)}
    end),
    awardList = list(SHARES, function(percent, box)
      return {id = number * 10 + box, gridNum = percent, awardStatus = boxStatus(number, box), propList = boxGoods(box)}
    end),
  }
end

-- Returns the area of the request, if its cell has this status.
local function at(asked, status)
  local area = theClub().business.areas[asked.type]
  if statusOf(area, asked.type, asked.gridId) ~= status then refuse("地图已经变化，请重新进入") end
  area.here = asked.gridId
  return area
end

answer[1240] = function(asked, club)
  local area = at(asked, 1)
  spend{[JINGLI] = 1}
  area.visited = true
  local isEmpty = typeOf(asked.type, asked.gridId) == EMPTY
  area[isEmpty and "settled" or "opened"][asked.gridId] = true
  if isEmpty then gain{[COIN] = FOUND} end
  return {jingli = club.jingli, addCoin = isEmpty and FOUND or 0, coin = tostring(club.coin)}
end

-- ---- rests and adventures

-- type, goods, price, text
local ADVENTURES = {
  {2, {id = 717, num = 20}, 30, "一位老球迷带来了收藏多年的装备精华，他只想看到俱乐部走得更远。再添一些钻石，他愿意把另一半也交给你。"},
  {1, {type = EQUIPMENT, id = 3115}, 120, "装备商打算清掉最后一件样品，开价120钻石。要不要把它买下来？"},
  {3, {id = MEDAL, num = 15}, 20, "广场上的号角声引来了整条街的人，他们把挑战勋章塞进了你的手里。"},
  {10, {id = 981, num = 10}, 25, "周年庆典的队伍正好经过，每个人都分到了一份经验手册。"},
  {9, {id = 734, num = 6}, 40, "推开旧仓库的门，角落里躺着一只上锁的箱子。"},
  {4, {id = COIN, num = 30000}, 15, "商会的宴席上，会长为你的俱乐部举起了酒杯，还有一张支票。"},
}

local function kindOf(adventure) return ADVENTURES[(adventure - 1) % #ADVENTURES + 1] end

local function meetAdventure()
  local business = theClub().business
  business.lastAdventure = business.lastAdventure + 1
  business.adventures[business.lastAdventure] = true
end

answer[1241] = function(asked, club)
  at(asked, 2).settled[asked.gridId] = true
  local isRest = typeOf(asked.type, asked.gridId) == REST
  if isRest then gain{[JINGLI] = 3} else meetAdventure() end
  return {jingli = club.jingli, addJingli = isRest and 3 or 0}
end

answer[1246] = function(_, club)
  return {list = list(club.business.adventures, function(_, id)
    local kind = kindOf(id)
    local found = goods(kind[2])[1]
    return {adventureId = id, adventureType = kind[1], adventureDesc = kind[4], propType = found.type, propId = found.id,
            propNum = found.num, diamond = kind[3]}
  end)}
end

answer[1247] = function(asked, club)
  local adventure = club.business.adventures[asked.adventureId] or refuse("这份奇遇已经不在了")
  local kind, times = kindOf(asked.adventureId), ({1, 2, 0})[asked.type]
  if times == 2 or times == 1 and kind[1] == 1 then spend{[DIAMOND] = kind[3]} end
  club.business.adventures[asked.adventureId] = nil
  local found = goods(kind[2])[1]
  local diamond = club.diamond
  return {diamond = diamond, propList = times > 0 and gain{{type = found.type, id = found.id, num = found.num * times}} or {}}
end

-- ---- the clubs that hold a cell

local function holder(asked) return rival(asked.type == OLYMPIC and 1 + asked.gridId % 12 or 10 + asked.gridId) end
local function prize(asked) return {[717] = 2 + asked.gridId % 3, [706] = 1} end

answer[1242] = function(asked)
  at(asked, 2)
  return {winDesc = holder(asked).teamName, awardList = goods(prize(asked))}
end

answer[1243] = function(asked, club)
  local area = at(asked, 2)
  spend{[JINGLI] = PAID}
  area.settled[asked.gridId] = true
  return {propNum = 0, status = 1, jingli = club.jingli, awardList = gain(prize(asked))}
end

answer[1244] = function(asked, club)
  local area = at(asked, 2)
  spend{[JINGLI] = 1}
  local away = eleven(holder(asked))
  local played = match(eleven(club), away, decided())
  local isWon = played.matchLog.atkScore > played.matchLog.defScore
  area.settled[asked.gridId] = isWon or nil
  return merge(played, {matchStatus = flag(isWon), jingli = club.jingli, privilege = 0, leagueRank = 0, nickName = away.teamName, propNum = 0,
                        status = flag(isWon), awardList = isWon and gain(prize(asked)) or {},
                        oppPlayerList = {formatId = away.formatId, playerList = away.players}})
end

answer[1519] = function(asked)
  local team = holder(asked)
  local away = shown.foreign(team)
  local players, spare = eleven(team).players, eleven(rival(asked.gridId % 12 + 1)).players
  for position = 12, 16 do players[position] = merge(spare[2 * position - 22], {position = position, number = position}) end
  return {icon = team.icon, vip = team.vip, userLevel = team.level, privilege = 0, nickName = team.teamName,
          coachId = away.coachId, formatId = team.formatId, jerseysId = away.jerseysId, playerReformAdd = {},
          playerList = list(players, function(player)
            return merge({id = tostring(490000 + player.position), uid = team.uid, status = 1 + player.position % 3}, player)
          end)}
end

-- ---- awards

answer[1248] = function(asked, club)
  local area = club.business.areas[asked.type]
  if awardOf(area, asked.type, asked.gridId) ~= 1 then refuse("没有可以领取的奖励") end
  area.claimed[asked.gridId] = true
  return {status = flag(#earned(asked.type) > 0), propList = gain{[MEDAL] = medals(asked.gridId)}}
end

answer[1550] = function(asked, club)
  local sum = 0
  for _, id in ipairs(earned(asked.type)) do
    club.business.areas[asked.type].claimed[id] = true
    sum = sum + medals(id)
  end
  return {propList = sum > 0 and gain{[MEDAL] = sum} or {}}
end

answer[1270] = function(asked, club)
  local number, box = math.floor(asked.id / 10), asked.id % 10
  if boxStatus(number, box) ~= 1 then refuse("还不能领取") end
  club.business.areas[number].boxes[box] = true
  return {awardList = gain(boxGoods(box))}
end

-- ---- the mascot

local ATTRIBUTES, POINTS, MOST, RESET, TOP_LEVEL = {"射门", "传球", "过人", "抢断", "盯人", "解围", "扑救"}, 3, 30, 50, 100
local MASCOTS = {{"球球", 0}, {"杯杯", 0}, {"星仔", 0, 40}, {"火火", 0, 80}, {"谜蛋", 1, 999}}  -- name, road, level

local function needed(pet) return 10 * pet.level end
local function points(pet)
  local free = POINTS * pet.level
  for _, given in ipairs(pet.given) do free = free - given end
  return free
end

local function attribute(pet, type)
  local given = pet.given[type]
  return {type = type, name = ATTRIBUTES[type], att = 5 * given, lastAtt = 5 * given + 5, attStatus = flag(given >= MOST)}
end
local function attributes(pet) return list(pet.given, function(_, type) return attribute(pet, type) end) end

local function level(pet)
  return {level = pet.level, needProp = needed(pet), newProp = count(MEDAL), lastAddAtt = POINTS, remainAtt = points(pet), maxLevel = TOP_LEVEL}
end

answer[1249] = function(_, club)
  local business = club.business
  local OPEN = 2
  local function waits(number) return flag(#earned(number) > 0) end
  return {level = business.pet.level, masCotType = business.pet.type, activityStatus = OPEN,
          awardStatus1 = waits(1), awardStatus2 = waits(2), awardStatus3 = waits(3), americaStatus = waits(1), europeStatus = waits(2),
          adventureStatus = flag(next(business.adventures)),
          masCotLevelStatus = flag(business.pet.level < TOP_LEVEL and count(MEDAL) >= needed(business.pet)),
          time = date(business.ends - 1, "%m月%d日结束")}
end

answer[1250] = function(_, club)
  local pet = club.business.pet
  return merge(level(pet), {masCotType = pet.type, attList = attributes(pet)})
end

answer[1251] = function(_, club)
  local pet = club.business.pet
  if pet.level >= TOP_LEVEL then refuse("吉祥物已达到最高等级") end
  spend{[MEDAL] = needed(pet)}
  pet.level = pet.level + 1
  return level(pet)
end

answer[1252] = function(asked, club)
  local pet = club.business.pet
  if points(pet) < 1 then refuse("没有剩余的属性点") end
  if pet.given[asked.type] >= MOST then refuse("这项属性已满") end
  pet.given[asked.type] = pet.given[asked.type] + 1
  local grown = attribute(pet, asked.type)
  return {type = grown.type, remainAtt = points(pet), att = grown.att, lastAtt = grown.lastAtt, attStatus = grown.attStatus}
end

answer[1253] = function(_, club)
  local pet = club.business.pet
  if points(pet) == POINTS * pet.level then refuse("没有分配过属性点") end
  spend{[DIAMOND] = RESET}
  for type in ipairs(pet.given) do pet.given[type] = 0 end
  return {diamond = club.diamond, remainAtt = points(pet), attList = attributes(pet)}
end

local function mascots(pet)
  return {mascotList = list(MASCOTS, function(mascot, type)
    local isOwned = theClub().level >= (mascot[3] or 0)
    return {type = type, name = mascot[1], road = mascot[2], masStatus = type == pet.type and 3 or isOwned and 2 or 1}
  end)}
end

answer[1467] = function(_, club) return mascots(club.business.pet) end
answer[1468] = function(asked, club)
  if not find(mascots(club.business.pet).mascotList, {type = asked.type, masStatus = 2}) then refuse("还没有这个吉祥物") end
  club.business.pet.type = asked.type
  return mascots(club.business.pet)
end

extend(1520, function(data) data.businessStatus = flag(#earned(1) + #earned(2) > 0) end)

extend(1026, function(data, _, club)
  local ends = club.business.ends
  data.extend = {startTime = date(ends - 14 * DAY, "%m-%d"), endTime = date(ends - 1, "%m-%d")}
end)
