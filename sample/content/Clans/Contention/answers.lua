-- The stadium contention on the largest map. To make all of it playable at any hour, the own society's stadiums can be
-- arranged while the others can be attacked. The contention starts again each day, and each half of it lasts an hour.
local MAP, FIELDS, POSITIONS, DURABLE, BLOW = 4, 21, 10, 100, 20
local FREE, PAID, CHALLENGE_PRICE, REVENGE_PRICE, ROOTERS_PRICES = 5, 3, 20, 50, {20, 100, 200}
local TARGET, ATTACK, ACTIVATE, FOCUS = 0, 1, 2, 3
local ARRANGING, FIRST_HALF, SECOND_HALF = 2, 4, 6  -- what the countdown belongs to
local COMMANDS = {[TARGET] = {0, 0}, [ATTACK] = {3, 100}, [ACTIVATE] = {2, 0}, [FOCUS] = {3, 50}}  -- uses, price
local DIVISIONS, MY_RANK, SOCIETIES, BREACHED = {"超级组", "甲级组", "乙级组", "丙级组"}, 3, 24, 6

-- The societies have the numbers 1 to 4; the player's is 1.
local HOMES = {[1] = 1, [4] = 2, [18] = 3, [21] = 4}
local HOLDERS = {1, 1, 2, 2, 1, 2, 3, 0, 2, 3, 0, 4, 3, 0, 4, 3, 4, 3, 4, 4, 4}
local LEVELS = {3, 2, 1, 3, 1, 1, 2, 1, 2, 1, 3, 1, 2, 1, 2, 1, 1, 3, 1, 2, 3}
local NAMES = {"", "西郊基地", "河畔球场", "", "松林球场", "湖滨球场", "北山基地", "老城球场", "南湾基地", "学院球场", "中央体育场",
               "集市球场", "高岭基地", "车站球场", "东港基地", "白桦球场", "沙丘球场", "", "灯塔球场", "东郊基地", ""}

local function newContention()
  return {day = today(), notice = "先拿下中央体育场，再回防主场！", target = 11, challenges = 0, used = {}, activated = {},
          blows = {}, released = {}, limits = {}, rooters = {}, revenged = {[2] = true}}
end

function start.contention() return newContention() end
function login.contention(data) data.guildTypeStatus = 1 end

local function contention(club)
  if club.contention.day ~= today() then club.contention = newContention() end
  return club.contention
end

local function society(club, number)
  local team = number == 1 and row("common_team_club", {id = club.club}) or row("common_team_club", {id = rival(number - 1).club})
  local server = number == 1 and club or rival(number - 1)
  return {club = team.icon, name = team.name, sid = server.sid, channel = server.channel}
end

local function societyOfRank(club, rank) return society(club, rank == MY_RANK and 1 or rank < MY_RANK and rank + 1 or rank) end
local function division(rank) return DIVISIONS[math.min(#DIVISIONS, math.ceil(rank / 4))] end
local function scoreOf(rank) return 3020 - 115 * rank end

-- ---- the main page

local function record(club, rank)
  local one = societyOfRank(club, rank)
  return {club = one.club, dayStatus = 2, clubSid = one.sid, clubChannel = one.channel, type = MAP, typeName = division(rank),
          score = scoreOf(rank), chairmanName = rank == MY_RANK and club.teamName or rival(rank).teamName,
          chairmanSid = one.sid, chairmanChannel = one.channel, oneCount = math.max(0, 9 - 2 * rank), twoCount = 5,
          threeCount = rank + 1, fourCount = rank - 1, matchStatus = 1}
end

answer[1652] = function(_, club)
  return merge(record(club, MY_RANK), {matchDesc = "每日开放争夺，上下半场轮流进攻", clubList = list(range(1, 4), function(rank)
    local one = societyOfRank(club, rank)
    return {rank = rank, sid = one.sid, channel = one.channel, club = one.club, type = MAP, typeName = division(rank),
            myStatus = flag(rank == MY_RANK)}
  end)})
end

answer[1672] = function(asked, club) return record(club, math.max(1, asked.rank)) end

answer[1671] = function(_, club)
  return {myRank = MY_RANK, rankList = list(range(1, SOCIETIES), function(rank)
    return merge(societyOfRank(club, rank), {rank = rank, score = scoreOf(rank), typeName = division(rank),
                                             myStatus = flag(rank == MY_RANK)})
  end)}
end

-- ---- stadiums and their positions: 403 is the third of stadium 4

local function isOwn(field) return HOLDERS[field] == 1 end
local function fieldOf(position) return math.floor(position / 100) end
local function checked(field) return HOLDERS[field] and field or refuse("没有这座球场") end
local function positionsOf(field) return range(field * 100 + 1, field * 100 + POSITIONS) end
local function nameOf(club, field) return HOMES[field] and society(club, HOMES[field]).name .. "主场" or NAMES[field] end
local function holderOf(club, field) return HOLDERS[field] > 0 and society(club, HOLDERS[field]) or {club = 0, sid = 0, channel = 0} end

local function durability(state, position)
  local field, place = fieldOf(position), position % 100
  if isOwn(field) then return DURABLE end
  if field == BREACHED or (field == 4 and place == 4) then return 0 end
  local worn = place == 1 and 0 or field % 5 * BLOW - place % 2 * BLOW / 2
  return math.max(0, DURABLE - math.max(0, worn) - BLOW * (state.blows[position] or 0))
end

local function percentOf(state, field)
  local sum = 0
  for _, position in ipairs(positionsOf(field)) do sum = sum + durability(state, position) end
  return math.ceil(100 * sum / (POSITIONS * DURABLE))
end

-- Returns the club at a position. The guards of other societies are not in the own society's list of members, but as
-- strong as its best ones.
local function guardAt(position)
  local member = rival(position % 12 + 1)
  return isOwn(fieldOf(position)) and member or merge(rival(position % 12 + 25), {power = member.power})
end

local function defenderOf(club, position)
  local state = contention(club)
  if state.held == position then return club end
  if state.released[position] or (isOwn(fieldOf(position)) and position % 100 % 3 == 2) then return nil end
  return guardAt(position)
end

local function stateForm(state, arranging)
  local window = arranging and ARRANGING or clock().hour % 2 == 0 and FIRST_HALF or SECOND_HALF
  return {dayStatus = arranging and 1 or 2, remainTimeStatus = window,
          remainTime = arranging and secondsToMidnight() or HOUR - now() % HOUR,
          freeCount = math.max(0, FREE - state.challenges), diamondCount = math.min(PAID, FREE + PAID - state.challenges)}
end

local function defence(club, field)
  local state, holder, own = contention(club), holderOf(club, checked(field)), isOwn(field)
  local rooters = state.rooters[field] or own and 0 or 2
  return merge(stateForm(state, own), {
    name = nameOf(club, field), level = LEVELS[field], club = holder.club > 0 and holder.club or 21000, rootersLevel = rooters,
    clubAdd = 5 * rooters, filedStatus = flag(percentOf(state, field) < 1), guildStatus = flag(own), myStatus = flag(own),
    channel = holder.channel, serverId = holder.sid,
    positionList = list(positionsOf(field), function(id)
      local defender, limit = defenderOf(club, id), state.limits[id] or {level = 0, chairman = 0}
      return {id = id, uid = defender and defender.uid or "", teamName = defender and defender.teamName or "",
              channel = defender and defender.channel or 0, sid = defender and defender.sid or 0, durable = DURABLE,
              newDurable = durability(state, id), teamLelve = limit.level, clubStatus = limit.chairman,
              positionStatus = flag(own and not defender and not state.held and club.level >= limit.level),
              strikeStatus = flag(state.focus == id)}
    end)})
end

-- Returns by how many percent the orders to attack and the rooters of all stadiums make the society's members stronger.
local function societyBonus(state)
  local sum = 5 * (state.used[ATTACK] or 0)
  for _, level in pairs(state.rooters) do sum = sum + 2 * level end
  return sum
end

answer[1653] = function(_, club)
  local state = contention(club)
  return merge(stateForm(state), {
    type = MAP, clubAdd = 10 + societyBonus(state), title = state.notice, titleStatus = 1,
    fighting = "<row><c1>" .. rival(1).teamName .. "</c1><t>正在进攻</t><c4>松林球场</c4></row>",
    filedList = list(range(1, FIELDS), function(field)
      local holder = holderOf(club, field)
      return {id = field, name = nameOf(club, field), level = LEVELS[field], club = HOMES[field] and holder.club or 0,
              percent = percentOf(state, field), clickStatus = 1, targetStatus = flag(state.target == field),
              enemyStatus = flag(HOLDERS[field] == 2), strikeStatus = flag(state.focus and fieldOf(state.focus) == field),
              filedClub = holder.club, rank = HOLDERS[field], myStatus = flag(isOwn(field)), channel = holder.channel,
              serverId = holder.sid}
    end),
    typeList = list(range(TARGET, FOCUS), function(type)
      return {type = type, status = 1, maxCount = COMMANDS[type][1], count = state.used[type] or 0, diamond = COMMANDS[type][2]}
    end)})
end

answer[1656] = function(asked, club) return defence(club, asked.filedId) end

answer[1655] = function(asked, club)
  local rooters, field = contention(club).rooters, checked(asked.filedId)
  local level = (rooters[field] or 0) + 1
  spend{[DIAMOND] = ROOTERS_PRICES[level] or refuse("啦啦队已经是最高等级")}
  rooters[field] = level
  return {rooterLevel = level, clubAdd = 5 * level, diamond = club.diamond, coin = tostring(club.coin)}
end

answer[1657] = function(asked, club)
  local whole = asked.type == 2
  for _, id in ipairs(whole and positionsOf(asked.positionId) or {asked.positionId}) do
    contention(club).limits[id] = {level = asked.level, chairman = asked.clubStatus}
  end
  return defence(club, whole and asked.positionId or fieldOf(asked.positionId))
end

answer[1658] = function(asked, club)
  if contention(club).held then refuse("已经驻守了一个位置") end
  if defenderOf(club, asked.filedId) then refuse("这个位置已经有人驻守") end
  contention(club).held = asked.filedId
  return defence(club, fieldOf(asked.filedId))
end

answer[1659] = function(asked, club)
  local state = contention(club)
  if state.held == asked.positionId then state.held = nil end
  state.released[asked.positionId] = true
  return defence(club, fieldOf(asked.positionId))
end

local function foeOf(newsId) return newsId / 2 % 3 + 2 end  -- every second entry is a defeat

-- Returns the numbers of the societies on which revenge was declared, as keys.
local function foes(state)
  local all = {}
  for id in pairs(state.revenged) do all[foeOf(id)] = true end
  return all
end

answer[1669] = function(asked, club)
  local state, holder = contention(club), eleven(guardAt(asked.positionId))
  if state.challenges >= FREE + PAID then refuse("今日的挑战次数已用完") end
  if state.challenges >= FREE then spend{[DIAMOND] = CHALLENGE_PRICE} end
  -- Each side also has a bonus of 10 %, which makes no difference.
  local revenge = foes(state)[HOLDERS[fieldOf(asked.positionId)]] and 10 or 0
  local played = match(eleven(club, societyBonus(state) + revenge), holder)
  local blow = played.matchLog.atkScore < played.matchLog.defScore and 0.5 or 1  -- a defeat does half the damage
  state.challenges, state.blows[asked.positionId] = state.challenges + 1, (state.blows[asked.positionId] or 0) + blow
  club.contribution = club.contribution + 10
  return merge(played, {
    diamond = club.diamond, addScore = BLOW * blow, addProp = 10, privilege = 0, leagueRank = 0, nickName = holder.teamName,
    oppPlayerList = {formatId = holder.formatId, playerList = holder.players},
  })
end

-- ---- commands

local function command(club, type)
  local used, most, price = contention(club).used, COMMANDS[type][1], COMMANDS[type][2]
  if (used[type] or 0) >= most then refuse("这个命令的次数已用完") end
  if price > 0 then spend{[DIAMOND] = price} end
  used[type] = (used[type] or 0) + 1
  return {diamond = club.diamond}
end

answer[1654] = function(asked, club) contention(club).notice = tostring(asked.desc or "") end
answer[1662] = function(asked, club) contention(club).target = checked(asked.filedId) end
answer[1663] = function(_, club) return command(club, ATTACK) end

answer[1664] = function(asked, club)
  local activated = contention(club).activated
  if activated[checked(asked.filedId)] then refuse("这座球场已经激活") end
  activated[asked.filedId] = true
  command(club, ACTIVATE)
end

-- The other members attack the chosen guard at once, and win twice.
answer[1665] = function(asked, club)
  local state = contention(club)
  state.focus, state.blows[asked.position] = asked.position, (state.blows[asked.position] or 0) + 2
  return command(club, FOCUS)
end

-- ---- rankings, news and revenge

-- Returns the points that the club and its orders to focus have won in a stadium, or in all of them.
local function pointsIn(club, field)
  local sum = 0
  for position, blows in pairs(contention(club).blows) do
    if not field or fieldOf(position) == field then sum = sum + BLOW * blows end
  end
  return sum
end

local function ranked(all)
  table.sort(all, function(one, other) return one.score > other.score end)
  return {rankList = list(all, function(one, rank) return merge(one, {rank = rank}) end)}
end

answer[1660] = function(asked, club)
  local function attacker(team, score)
    return {name = team.teamName, score = score, channel = team.channel, sid = team.sid, club = team.icon}
  end
  local all, own = list(rivals(8), function(team, rank) return attacker(team, 200 - BLOW * rank) end), pointsIn(club, asked.filedId)
  if own > 0 then table.insert(all, attacker(club, own)) end
  return ranked(all)
end

answer[1661] = function(_, club)
  return ranked(list(range(1, 4), function(rank)
    return merge(societyOfRank(club, rank), {score = 900 - 140 * rank + (rank == MY_RANK and pointsIn(club) or 0)})
  end))
end

answer[1666] = function(_, club)
  return {clubStatus = 1, clubName = society(club, 1).name, list = list(range(1, 9), function(id)
    local defeat = id % 2 == 0
    local content = defeat and "<c1>" .. society(club, foeOf(id)).name .. "</c1><t>攻破了我们的</t><c4>" ..
                               NAMES[id + 7] .. "</c4><t>，等待复仇！</t>" or
                    "<player1>" .. rival(id).teamName .. "</player1><t>在</t><c4>中央体育场</c4><t>击败了一名守卫。</t>"
    return {id = id, type = defeat and 2 or 1, content = "<row>" .. content .. "</row>",
            updateTime = string.format("昨天 13:%02d", id * 6), matchStatus = flag(contention(club).revenged[id]),
            diamond = defeat and REVENGE_PRICE or 0}
  end)}
end

answer[1667] = function(asked, club)
  local revenged = contention(club).revenged
  if revenged[asked.id] then refuse("已经宣布过复仇") end
  spend{[DIAMOND] = REVENGE_PRICE}
  revenged[asked.id] = true
  return {diamond = club.diamond}
end

answer[1668] = function(_, club)
  local all = foes(contention(club))
  return {list = list(range(2, 4), function(number) return all[number] and society(club, number) or nil end)}
end
