-- The tactical campaign: its stage (0 recruiting, 1 first map, 2 second map), the players recruited for it, who are no
-- cards of the club, and the buffs of the team. require "TacticalLineup" has what the maps need.
--   {"TacticalRescruitLayer", "cup, ...", "club.campaign.stage = 0"}
local STARTERS, MOST, CARD_IDS = 11, 23, 9300000000
local EXPERIENCED = {10030101, 10030102, 10030103, 10030104, 10030105, 10030106, 10030107, 10030108, 10030109, 10030110,
                     10030111, 10030201, 10030306, 10030411, 10030510, 10030607}
local VALUE_OF_A_POINT = 130
local team = {}

local function info(playerId) return row("common_tactical_match_player_info", {player_id = playerId}) end

local function newPlayer(id, playerId, members)
  return merge({id = id, playerId = playerId, type = info(playerId).player_type, position = 0, number = -1, form = 3,
                wound = 0, bookings = 0, rent = 1000, buff = ""}, members)
end

function start.campaign()
  local players = {}
  for n, playerId in ipairs(by{veteran = EXPERIENCED} or {}) do
    players[n] = newPlayer(CARD_IDS + n, playerId, {position = n, number = n, form = 1 + n * 3 % 5})
  end
  return {stage = by{newcomer = 0, manager = 0, veteran = 1}, formatId = 3, players = players, buffs = {[8] = 2, [51] = 1, [61] = 1, [62] = 2, [63] = 1, [64] = 1, [65] = 3}}
end

-- Each Saturday the next stage begins. After the second map comes a new campaign, for which the club recruits again. It
-- goes on recruiting until it has eleven players.
function daily.campaign(club, days)
  if not hasCome(6, days) then return end
  local campaign = club.campaign
  if campaign.stage == 2 then
    team.settle(club)
    merge(campaign, start.campaign(), {stage = 0})
    club.maps = start.maps()
  else
    campaign.stage = #campaign.players < STARTERS and 0 or campaign.stage + 1
  end
end

extend(1026, function(data, _, club)
  data.tacticalMatchStage = club.campaign.stage
  data.tacticalMatchTime = dayAhead(-((weekday() - 6) % 7)) .. "-" .. dayAhead((5 - weekday()) % 7)
end)

function team.countDown() return secondsLeft(5) end

-- Returns the value of the eleven.
function team.value(club)
  local sum = 0
  for _, player in ipairs(club.campaign.players) do
    if player.position >= 1 and player.position <= STARTERS then sum = sum + info(player.playerId).base end
  end
  return sum * VALUE_OF_A_POINT
end

function team.form(player, buff)
  return {indexId = tostring(player.id), playerId = player.playerId, uid = theClub().uid, position = player.position,
          playerStatus = player.form, injuryStatus = player.wound, number = player.number, buff = buff, playerType = player.type,
          param = player.rent, cardStatus = player.bookings}
end

local function recruits(club)
  return list(club.campaign.players, function(player)
    return team.form(player, row("common_tactical_match_player_type", {type = player.type}).buff)
  end)
end

local function at(club, position) return find(club.campaign.players, {position = position}) end
local function placeFor(club)
  for position = 1, STARTERS + 5 do
    if not at(club, position) then return position end
  end
  return 0
end

-- Adds a player to the team, with the shirt of his position. "members" are additional members for a rented player.
function team.join(club, playerId, members)
  local place = placeFor(club)
  local player = newPlayer(newId(), playerId, merge({position = place, number = place > 0 and place or -1}, members or {}))
  table.insert(club.campaign.players, player)
  return player
end

-- ---- recruiting

answer[2173] = function(_, club)
  return {stage = club.campaign.stage, showStatus = 0, countDown = team.countDown(), maxPlayerNum = MOST, playerList = recruits(club)}
end

answer[2174] = function(asked, club)
  local player = find(club.campaign.players, {playerId = asked.playerId})
  if not player and #club.campaign.players >= MOST then refuse("阵容已满") end
  player = player or team.join(club, asked.playerId)
  player.type = asked.playerType
  return {playerList = recruits(club)}
end

answer[2175] = function(asked, club)
  local player, place = find(club.campaign.players, {playerId = asked.playerId})
  if not player then refuse("没有这名球员") end
  table.remove(club.campaign.players, place)
  local heir = player.position <= STARTERS and find(club.campaign.players, {position = STARTERS + 1})
  if heir then heir.position = player.position end
end

-- ---- the lineup

local function teamForm(club)
  return {initVal = team.value(club),
          buffList = list(club.campaign.buffs, function(level, id) return {buffId = id, level = level, num = 1} end)}
end

local function own(club, id) return find(club.campaign.players, {id = tonumber(id)}) end

answer[2176] = function(_, club)
  return merge(teamForm(club), {formatId = club.campaign.formatId, playerList = list(club.campaign.players, function(player)
    return team.form(player, player.buff)
  end)})
end

answer[2177] = function(asked, club)
  club.campaign.formatId = asked.formatId
  for id, position in tostring(asked.playerBattle):gmatch("(%d+)%-(%d+)") do own(club, id).position = tonumber(position) end
  return teamForm(club)
end

answer[2178] = function(asked, club)
  for id, number in tostring(asked.playerBattle):gmatch("(%d+)%-(%d+)") do own(club, id).number = tonumber(number) end
end

answer[2179] = function(asked, club)
  local first, second = own(club, asked.playerA), own(club, asked.playerB)
  local comesIn = asked.positionA == 0 and first or asked.positionB == 0 and second
  if first then first.position = asked.positionB end
  if second then second.position = asked.positionA end
  if not comesIn then return {} end
  local shirt = comesIn.position
  while find(club.campaign.players, {number = shirt}) do shirt = shirt + 1 end
  for _, player in pairs{first, second} do
    if player.position == 0 then player.number = -1 end
  end
  comesIn.number = shirt
  return {number = shirt}
end

answer[2180] = function(asked, club)
  local player = own(club, asked.playerA) or refuse("没有这名球员")
  player.position, player.number = 0, -1
end

-- ---- the shop

local SCORE = 1133
require("Store/shops").open(24, {currency = SCORE, closes = true, goods = {
  {717, num = 10, price = 60, buyCount = 5},
  {706, num = 5, price = 80, buyCount = 3, hotStatus = 1},
  {10030110, type = CARD, name = "陈啸天", price = 2400, buyCount = 1, buyType = 2, icon = 10030110},
  {754, name = "征程补给箱", price = 300, packageList = {[717] = 5, [742] = 1}, buyCount = 2, buyType = 3},
  {981, num = 20, price = 100},
}})

return team
