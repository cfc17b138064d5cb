-- The two maps of the tactical campaign. For each map the club stores where its hero has been, what he has used up and
-- whom he has beaten. Events and opponents follow from a block's number.
--   club.campaign.stage = 2 opens the second map; club.maps.second.all = 2 puts an opponent on each of its blocks.
local team, mails = require "TacticalLineup", require "Email"
local PLAIN, OPPONENT, TACTICS, RENT, STATE, CHEERS, INFIRMARY, APPEAL, BOSS, PRIZE, FORTRESS, STRONGHOLD, OBSTACLE, ROAD, REST =
  0, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15
local MOST_MORALE, COST, REFILL, STRENGTH = 12000, 600, 50, 2000
local FIRST_BLOCK, ACROSS, HOME = 41, 16, 128  -- first block, width and the hero's first block on the second map

-- ---- the first map, from its second block on

local FIRST = {OPPONENT, PRIZE, TACTICS, OPPONENT, RENT, OPPONENT, STATE, CHEERS, OPPONENT, PRIZE, INFIRMARY, OPPONENT, APPEAL, TACTICS,
  OPPONENT, OPPONENT, PRIZE, RENT, OPPONENT, STATE, OPPONENT, CHEERS, OPPONENT, TACTICS, PRIZE, OPPONENT, INFIRMARY, PRIZE, OPPONENT, RENT,
  OPPONENT, TACTICS, OPPONENT, CHEERS, PRIZE, OPPONENT, RENT, BOSS, PRIZE}

-- ---- the second map: around the hero's first block there is one event of each kind

local NEAR = {[124] = OBSTACLE}
for offset, event in pairs{[-2] = PRIZE, [-1] = ROAD, [1] = ROAD, [2] = RENT, [-17] = OBSTACLE, [-16] = TACTICS, [-15] = ROAD, [-14] = REST,
                           [15] = ROAD, [16] = OPPONENT, [17] = ROAD, [18] = STATE, [-33] = CHEERS, [-32] = INFIRMARY, [-31] = APPEAL,
                           [31] = STRONGHOLD, [32] = ROAD, [33] = FORTRESS, [0] = ROAD} do
  NEAR[HOME + offset] = event
end
local FAR = {[0] = OPPONENT, [3] = PRIZE, [5] = TACTICS, [8] = BOSS, [11] = CHEERS, [13] = OPPONENT, [16] = REST, [18] = RENT}

local function point(id) return row("common_tactical_match_point", {id = id}) end

local function newMap(here) return {here = here, route = {here}, done = {}, morale = MOST_MORALE, buys = 3, moves = 20, moveBuys = 3, beaten = {}, last = 0} end

function start.maps() return {first = newMap(1), second = newMap(HOME)} end

local function mapOf(club, id) return club.maps[id < FIRST_BLOCK and "first" or "second"] end

local function eventOf(club, id)
  local map = mapOf(club, id)
  if id < FIRST_BLOCK then
    local floor, reached = point(id).floor, point(map.here).floor
    local fought = map.fought and point(map.fought).floor == floor and map.fought ~= id
    return (floor <= reached or fought) and PLAIN or FIRST[id - 1]
  end
  if map.done[id] then return ROAD end
  if map.all and id ~= map.here then return map.all end
  local place = id - FIRST_BLOCK
  return NEAR[id] or FAR[(math.floor(place / ACROSS) * 7 + place % ACROSS * 5) % 23] or ROAD
end

local function fights(event) return event == OPPONENT or event == BOSS end
local function held(event) return event == FORTRESS or event == STRONGHOLD end
local function robotOf(id) return 1 + id % 12 end

local function offerOf(event, id)
  if fights(event) then return "51#52#55" end
  if event == TACTICS then return "61#63#65" end
  if event == STATE then return "56" end
  if event == RENT then
    return table.concat(list({10030310, 10030411, 10030709, 10030908, 10031011, 10031106}, function(playerId, n)
      return (n + id) % 2 == 0 and playerId
    end), "#")
  end
  return ""
end

local function prizeOf(event, id)
  if event == PRIZE then return {[717] = 2 + id % 4, [1133] = 50 + id % 5 * 10} end
  if held(event) then return {[1133] = 300, [DIAMOND] = 50} end
  return fights(event) and {[1133] = 30} or {}
end

-- At first, strongholds belong to another club.
local function holderOf(club, id)
  local own = club.maps.second.beaten[id]
  local other = own and club or rival(2 + id % 3)
  return {
    worth = 900000 + id * 1000, challengeStatus = flag(own),
    bossInfo = {pointId = id, robotStatus = 0, uid = other.uid, channel = 1, sid = other.sid or 2, teamName = other.teamName,
                nickName = other.nickName, teamIcon = other.icon, club = other.club, formatId = own and club.campaign.formatId or other.formatId,
                buff = "51@2@1#54@1@1", morale = own and 0 or 2 * STRENGTH, num = 3},
  }
end

local function points(club, from, to)
  return list(range(from, to), function(id)
    local event = eventOf(club, id)
    if event == ROAD then return nil end
    return {pointId = id, eventId = event, num = 1, optItem = offerOf(event, id), robotId = robotOf(id),
            morale = fights(event) and not mapOf(club, id).beaten[id] and STRENGTH or 0, selectBuff = 0}
  end)
end

local function mapForm(club, map)
  return {stage = club.campaign.stage, showStatus = 0, countDown = team.countDown(), curMorale = map.morale, maxMorale = MOST_MORALE,
          buyNum = map.buys, route = table.concat(map.route, "#"), lastOrderId = map.last, initVal = team.value(club), challengeId = 0}
end

answer[2182] = function(_, club)
  return merge(mapForm(club, club.maps.first), {pointList = points(club, 1, FIRST_BLOCK - 1)})
end

answer[2194] = function(_, club)
  local map = club.maps.second
  local strongholds = {}
  for id, event in sorted(NEAR) do
    if held(event) then table.insert(strongholds, holderOf(club, id)) end
  end
  return merge(mapForm(club, map), {
    moveNum = map.moves, buyMove = map.moveBuys, openStr = table.concat(map.route, "#"), autoAdd = map.autoAdd or 0, kidVal = 0,
    curPointId = map.here, challengePoint = HOME + 31, bossList = strongholds,
    pointList = points(club, FIRST_BLOCK, FIRST_BLOCK + ACROSS * ACROSS - 1),
  })
end

-- ---- events

local function robotPlayers(id)
  local players = {}
  for playerId, type in row("common_tactical_match_robot", {id = robotOf(id)}).player_str:gmatch("(%d+)%-(%d+)") do
    local place = #players + 1
    players[place] = {indexId = tostring(800000 + place), playerId = tonumber(playerId), uid = "", position = place, playerStatus = 1 + place % 5,
                      injuryStatus = 0, number = place, buff = "", playerType = tonumber(type), param = 1000, cardStatus = 0}
  end
  return players
end

answer[2183] = function(asked, club)
  local id = asked.pointId
  local event = eventOf(club, id)
  local data = {robotMorale = STRENGTH, robotList = robotPlayers(id), propList = goods(prizeOf(event, id))}
  return held(event) and merge(data, holderOf(club, id)) or data
end

local function addBuff(club, id) club.campaign.buffs[id] = (club.campaign.buffs[id] or 0) + 1 end

local effects = {
  [OPPONENT] = addBuff,
  [BOSS] = addBuff,
  [TACTICS] = function(club, option, map)
    addBuff(club, option)
    map.last = option
  end,
  [RENT] = function(club, option, _, id) team.join(club, option, {rent = point(id).rent_param}) end,
  [STATE] = function(club, option)
    for _, player in ipairs(club.campaign.players) do player.buff = option .. "@1@2" end
  end,
  [CHEERS] = function(_, _, map) map.morale = math.min(MOST_MORALE, map.morale + MOST_MORALE / 5) end,
  [INFIRMARY] = function(club)
    for _, player in ipairs(club.campaign.players) do player.wound = 0 end
  end,
  [APPEAL] = function(club)
    for _, player in ipairs(club.campaign.players) do player.bookings = 0 end
  end,
  [REST] = function(_, _, map) map.morale = math.min(MOST_MORALE, map.morale + MOST_MORALE * 3 / 10) end,
}

local function refill(map)
  spend{[DIAMOND] = REFILL}
  map.morale, map.buys = MOST_MORALE, map.buys - 1
end

local function handle(asked, club)
  local id, map = asked.pointId, mapOf(club, asked.pointId)
  local event, paid = eventOf(club, id), false
  if event ~= ROAD then
    if map.morale <= 0 then
      if map.autoAdd ~= 1 or map.buys < 1 then refuse("士气不足") end
      refill(map)
      paid = true
    end
    map.morale = math.max(0, map.morale - COST)
    map.moves = map.moves - 1
  end
  if effects[event] then effects[event](club, asked.buffId, map, id) end
  map.here, map.done[id] = id, true
  table.insert(map.route, id)
  return {curMorale = map.morale, maxMorale = MOST_MORALE, curMove = map.moves,
          propList = event == PRIZE and gain(prizeOf(event, id)) or {}, diamond = paid and club.diamond or nil}
end

-- ---- matches

local function side(players)
  return list(players, function(player)
    return player.position >= 1 and player.position <= 11 and
           {playerId = player.playerId, level = 1, star = 5, position = player.position, number = player.number}
  end)
end

local function sorts(first, second) return first.position < second.position end

-- Every third opponent injures a player, and every second one provokes a yellow card.
local function attack(asked, club)
  local id, map = asked.pointId, mapOf(club, asked.pointId)
  local event = eventOf(club, id)
  local holder = held(event) and holderOf(club, id)
  if holder and holder.bossInfo.uid ~= asked.lookUid then refuse("据点已经易主", 8546, holder) end
  local players = copy(club.campaign.players)
  table.sort(players, sorts)
  local robot = row("common_tactical_match_robot", {id = robotOf(id)})
  local home = {uid = club.uid, teamName = club.teamName, nickName = club.nickName, icon = club.icon, formatId = club.campaign.formatId, players = side(players)}
  local away = {uid = "0-2", teamName = robot.team_name, nickName = robot.nick_name, icon = robot.team_icon, formatId = robot.format_id,
                players = side(robotPlayers(id))}
  local played = scriptedMatch(home, away, "2:1")
  map.beaten[id], map.fought = true, id
  map.morale, map.moves = math.max(0, map.morale - COST), map.moves - 1
  local hurt = id % 3 == 2 and find(club.campaign.players, {position = 4})
  local booked = id % 2 == 0 and find(club.campaign.players, {position = 6})
  if hurt then hurt.wound = 1 end
  if booked then booked.bookings = 1 end
  gain(prizeOf(event, id))
  local function told(player) return player and {team.form(player, player.buff)} or {} end
  return merge(played, {curMorale = map.morale, robotMorale = 0, curMove = map.moves, robotList = {}, cardList = told(booked),
                        injuryList = told(hurt)}, holder and holderOf(club, id) or {})
end

answer[2184] = function(asked, club) return (asked.lookUid and attack or handle)(asked, club) end

-- ---- purchases

answer[2181] = function(asked, club)
  local map = club.maps[club.campaign.stage == 2 and "second" or "first"]
  refill(map)
  map.autoAdd = asked.autoAdd
  return {curMorale = map.morale, remainNum = map.buys, autoAdd = map.autoAdd, curMove = map.moves, diamond = club.diamond}
end

answer[2196] = function(_, club)
  local map = club.maps.second
  spend{[DIAMOND] = REFILL}
  map.moves, map.moveBuys = map.moves + 5, map.moveBuys - 1
  return {curMorale = map.morale, remainNum = map.moveBuys, curMove = map.moves, diamond = club.diamond}
end

-- ---- the ranking of a stronghold

local OWN_RANK = 6  -- of a club that has beaten the holder
mails.prize(2195, "据点争夺")
local function prizes(rank) return goods{[1133] = 1100 - 100 * rank, [DIAMOND] = 110 - 10 * rank} end

-- Pays for the strongholds on the second map, when the campaign ends.
function team.settle(club)
  for id, event in pairs(NEAR) do
    if held(event) and club.maps.second.beaten[id] then mails.send(club, 2195, prizes(OWN_RANK)) end
  end
end

answer[2195] = function(asked, club)
  return {curNum = 1, rankList = list(range(1, 3), function(stage)
    local isRanked = stage == 1 and club.maps.second.beaten[asked.pointId]
    return {num = stage, myRank = isRanked and OWN_RANK or -1, rankList = list(range(1, 10), function(place)
      local other = isRanked and place == OWN_RANK and club or rival(place + stage + asked.pointId % 5)
      return {icon = other.icon, morale = 88000 - 7300 * place, rank = place, channel = other.channel, teamName = other.teamName, sid = other.sid,
              uid = other.uid, propList = prizes(place)}
    end)}
  end)}
end
