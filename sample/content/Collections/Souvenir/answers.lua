local MATERIAL, OPENS_AT, WEEKLY_TICKETS = 1688, 110, 10

-- Kind, level and first cell on the board.
local MANAGER = {{3, 4, 1}, {5, 2, 3}, {1, 1}, {2, 1}}
local VETERAN = {
  {10, 12, 1}, {7, 9, 8}, {12, 10, 6}, {9, 6, 4}, {14, 15, 5}, {11, 8, 18}, {3, 7, 22}, {6, 11, 12}, {8, 4, 27},
  {12, 3}, {10, 1}, {14, 1}, {7, 2}, {8, 1}, {9, 1}, {5, 1}, {13, 1}, {4, 3}, {6, 2}, {6, 1}, {3, 1}, {1, 2}, {2, 1}, {1, 1},
}

local function add(all, kind, level, position)
  all.lastId = all.lastId + 1
  all.owned[all.lastId] = {id = all.lastId, commonId = kind, level = level or 1, position = position or 0}
  return all.owned[all.lastId]
end

function start.souvenirs()
  local all = {owned = {}, lastId = 0, tickets = by{newcomer = 0, manager = 3, veteran = 36}}
  for _, one in ipairs(by{newcomer = {}, manager = MANAGER, veteran = VETERAN}) do add(all, unpack(one)) end
  return all
end

function weekly.souvenirs(club, days)  -- "days" is 1 if the clock was set back
  club.souvenirs.tickets = club.souvenirs.tickets + WEEKLY_TICKETS * math.ceil(days / 7)
end

local function form(one, club)
  return merge({uid = club.uid, positionStr = one.position > 0 and tostring(one.position) or ""}, one)
end

local function forms(souvenirs, club) return list(souvenirs, function(one) return form(one, club) end) end
local function owned(id, club) return club.souvenirs.owned[id] or refuse("没有这件纪念品") end
local function kindOf(one) return row("common_souvenir_data", {id = one.commonId}) end

local function levelOf(one, level)
  local kind = kindOf(one)
  return row("common_souvenir_level", {quality = kind.quality, cell = kind.cell, level = level})
end

local function recruitHome(club)
  return {propNum = club.souvenirs.tickets, freeStatus = flag(club.souvenirs.freeDay ~= today())}
end

local function giveUp(id, club)
  local one = owned(id, club)
  if one.position > 0 then refuse("这件纪念品正在陈列") end
  club.souvenirs.owned[id] = nil
  return one
end

function login.souvenirs(data, club) data.souvenirInfoList = forms(club.souvenirs.owned, club) end

extend(1627, function(data, _, club)
  local home = recruitHome(club)
  data.souvenirRecruit = flag(club.level >= OPENS_AT and (home.freeStatus == 1 or home.propNum >= 10))
end)

answer[2318] = function(_, club)
  return {recruitHome = recruitHome(club), souvenirInfoList = forms(club.souvenirs.owned, club)}
end

answer[2319] = function(asked, club)
  local all, draws = club.souvenirs, asked.type == 3 and 10 or 1
  if asked.type == 1 then
    if all.freeDay == today() then refuse("今天已经免费抽取过了") end
    all.freeDay = today()
  else
    if all.tickets < draws then refuse("纪念品券不足") end
    all.tickets = all.tickets - draws
  end
  local kinds, drawn = rows("common_souvenir_data", {}, "id"), {}
  for i = 1, draws do drawn[i] = add(all, kinds[all.lastId * 5 % #kinds + 1].id) end
  return {recruitHome = recruitHome(club), addInfoList = forms(drawn, club)}
end

answer[2320] = function(asked, club)
  local one = owned(asked.id, club)
  if not levelOf(one, one.level + 1) then refuse("已经是最高等级") end
  for _ = 1, asked.addLevel do
    local above = levelOf(one, one.level + 1)
    if not above then break end
    spend{[MATERIAL] = above.need}
    one.level = above.level
  end
  return {info = form(one, club), propNum = count(MATERIAL)}
end

answer[2321] = function(asked, club)
  local kind = kindOf(giveUp(asked.id, club))
  giveUp(asked.stuffId, club)
  spend{[COIN] = kind.trade_euro}
  local kinds = rows("common_souvenir_data", {quality = kind.quality}, "id")
  local gained = add(club.souvenirs, kinds[club.souvenirs.lastId % #kinds + 1].id)
  return {coin = tostring(club.coin), info = form(gained, club)}
end

answer[2322] = function(asked, club)
  for id in tostring(asked.sellId):gmatch("%d+") do
    local one = giveUp(tonumber(id), club)
    gain{[MATERIAL] = levelOf(one, one.level).total + kindOf(one).sell}
  end
  return {propNum = count(MATERIAL)}
end

answer[2323] = function(asked, club)
  owned(asked.id, club).position = asked.position
  return object()
end

answer[2324] = function(asked, club)
  owned(asked.id, club).position = 0
  return object()
end
