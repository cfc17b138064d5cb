-- The cards and the equipment with which the three accounts begin.
local squad = {}

-- Added to a card's or piece's index, these give its id.
local CARD_IDS, BEGINNER_IDS, PIECE_IDS = 9000000000, 9100000000, 9200000000

local BEGINNERS = {10031301, 10031308, 10031302, 10031304, 10031303, 10031305, 10031309, 10031310, 10031306, 10031307,
                   10031311}

-- player, level, star, gradation, position, shirt, form, stamina, further members
local GROWN = {
  {10030101, 49, 5, 7, 1, 1, 5, 92,
   {tq = 140, ts = 8, tc = 7, tg = 7, tj = 8, tqd = 7, td = 7, skillBreach = 5, tp = 12, tv = 10}},
  {10030102, 36, 4, 6, 2, 2, 4, 88,
   {tq = 126, ts = 7, tc = 7, tg = 7, tj = 7, tqd = 7, td = 6, skillBreach = 5}},
  {10030103, 46, 5, 7, 3, 5, 4, 90,
   {tq = 136, ts = 8, tc = 7, tg = 7, tj = 8, tqd = 7, td = 6, skillBreach = 5}},
  {10030104, 35, 4, 6, 4, 4, 3, 76,
   {tq = 128, ts = 8, tc = 7, tg = 7, tj = 8, tqd = 7, td = 6, skillBreach = 5, wound = 1, day = 1}},
  {10030105, 27, 3, 5, 5, 3, 5, 95,
   {tq = 114, ts = 7, tc = 6, tg = 6, tj = 7, tqd = 6, td = 5, skillBreach = 4}},
  {10030108, 36, 4, 6, 6, 8, 2, 70,
   {tq = 126, ts = 7, tc = 7, tg = 7, tj = 7, tqd = 7, td = 6, skillBreach = 5}},
  {10030107, 58, 6, 8, 7, 10, 5, 93,
   {tq = 152, ts = 9, tc = 8, tg = 8, tj = 9, tqd = 8, td = 7, skillBreach = 6}},
  {10030106, 46, 5, 7, 8, 6, 4, 81,
   {tq = 136, ts = 8, tc = 7, tg = 7, tj = 8, tqd = 7, td = 6, skillBreach = 5}},
  {10030111, 59, 6, 8, 9, 11, 3, 60,
   {tq = 150, ts = 9, tc = 8, tg = 8, tj = 9, tqd = 8, td = 7, skillBreach = 6}},
  {10030110, 67, 7, 9, 10, 9, 5, 97,
   {tq = 164, ts = 10, tc = 9, tg = 9, tj = 10, tqd = 9, td = 8, skillBreach = 6, riseAtk = 5, attack = 8, lock = 1}},
  {10030109, 46, 5, 7, 11, 7, 4, 85,
   {tq = 136, ts = 8, tc = 7, tg = 7, tj = 8, tqd = 7, td = 6, skillBreach = 5}},
  {10031312, 27, 3, 3, 12, 12, 4, 100},
  {10031308, 16, 2, 3, 13, 13, 3, 100},
  {10031309, 29, 3, 4, 14, 14, 5, 100},
  {10031310, 25, 3, 2, 15, 15, 2, 100},
  {10031311, 15, 2, 2, 16, 16, 3, 100},
  {10030203, 20, 5, 0, 0, 0, 1, 100},
  {10030207, 27, 5, 3, 0, 0, 2, 100},
  {10030209, 34, 6, 1, 0, 0, 3, 100},
  {10030306, 41, 6, 4, 0, 0, 4, 100},
  {10030310, 48, 5, 2, 0, 0, 5, 100},
  {10030411, 20, 6, 0, 0, 0, 1, 100},
  {10030501, 27, 6, 3, 0, 0, 2, 100},
  {10030510, 34, 5, 1, 0, 0, 3, 100},
  {10030607, 41, 6, 4, 0, 0, 4, 100},
  {10030709, 48, 6, 2, 0, 0, 5, 100},
  {10030802, 20, 6, 0, 0, 0, 1, 100},
  {10030901, 27, 3, 3, 0, 0, 2, 100},
  {10030908, 34, 6, 1, 0, 0, 3, 100},
  {10031011, 41, 6, 4, 0, 0, 4, 100},
  {10031106, 48, 6, 2, 0, 0, 5, 100},
  {10031208, 20, 6, 0, 0, 0, 1, 100},
  {10031207, 27, 5, 3, 0, 0, 2, 100},
  {10030704, 34, 4, 1, 0, 0, 3, 100},
  {10030403, 41, 5, 4, 0, 0, 4, 100},
  {10030601, 36, 4, 2, 0, 0, 5, 100},
  {10031303, 20, 2, 0, 0, 0, 1, 100},
  {10031305, 17, 2, 3, 0, 0, 2, 100},
  {10031307, 15, 2, 1, 0, 0, 3, 100},
  {10007915, 41, 7, 4, 0, 0, 4, 100},
}

-- Equipment, level, index of the wearer in GROWN, number of appraisals, type and value of their bonus, lock.
local PIECES = {
  {3125, 46, 1, 1, 0, 0}, {3215, 46, 1, 1, 5, 15}, {3325, 46, 1, 1, 6, 15}, {3415, 46, 1, 1, 8, 15},
  {3525, 46, 1, 1, 14, 15}, {3615, 46, 1, 1, 7, 15}, {3114, 36, 2}, {3224, 36, 2}, {3314, 36, 2}, {3424, 36, 2},
  {3514, 36, 2}, {3624, 36, 2}, {3125, 46, 3, 1, 0, 0}, {3215, 46, 3, 1, 5, 15}, {3325, 46, 3, 1, 6, 15},
  {3415, 46, 3, 1, 8, 15}, {3525, 46, 3, 1, 14, 15}, {3615, 46, 3, 1, 7, 15}, {3114, 36, 4}, {3224, 36, 4},
  {3314, 36, 4}, {3424, 36, 4}, {3514, 36, 4}, {3624, 36, 4}, {3124, 36, 5}, {3214, 36, 5}, {3324, 36, 5},
  {3414, 36, 5}, {3524, 36, 5}, {3614, 36, 5}, {3114, 36, 6}, {3224, 36, 6}, {3314, 36, 6}, {3424, 36, 6},
  {3514, 36, 6}, {3624, 36, 6}, {3126, 56, 7, 1, 0, 0}, {3216, 56, 7, 1, 5, 18}, {3326, 56, 7, 1, 6, 18},
  {3416, 56, 7, 1, 8, 18}, {3526, 56, 7, 1, 14, 18}, {3616, 56, 7, 1, 7, 18}, {3115, 46, 8, 1, 0, 0},
  {3225, 46, 8, 1, 5, 15}, {3315, 46, 8, 1, 6, 15}, {3425, 46, 8, 1, 8, 15}, {3515, 46, 8, 1, 14, 15},
  {3625, 46, 8, 1, 7, 15}, {3126, 56, 9, 1, 0, 0}, {3216, 56, 9, 1, 5, 18}, {3326, 56, 9, 1, 6, 18},
  {3416, 56, 9, 1, 8, 18}, {3526, 56, 9, 1, 14, 18}, {3117, 66, 10, 1, 0, 0, 1}, {3227, 66, 10, 1, 5, 21, 1},
  {3317, 66, 10, 1, 6, 21, 1}, {3427, 66, 10, 1, 8, 21, 1}, {3517, 66, 10, 1, 14, 21, 1}, {3125, 46, 11, 1, 0, 0},
  {3215, 46, 11, 1, 5, 15}, {3325, 46, 11, 1, 6, 15}, {3415, 46, 11, 1, 8, 15}, {3525, 46, 11, 1, 14, 15}, {3113, 4, 0},
  {3114, 5, 0}, {3115, 6, 0}, {3213, 4, 0}, {3214, 5, 0}, {3215, 6, 0}, {3313, 4, 0}, {3314, 5, 0}, {3315, 6, 0},
  {3413, 4, 0}, {3414, 5, 0}, {3415, 6, 0}, {3513, 4, 0}, {3514, 5, 0}, {3515, 6, 0}, {3613, 4, 0}, {3614, 5, 0},
  {3615, 6, 0},
}

local function grownCard(n, playerId, level, star, gradation, position, number, form, stamina, more)
  return newCard(playerId, merge({id = CARD_IDS + n, level = level, star = star, gradation = gradation, position = position,
                                  number = number > 0 and number or nil, form = form, stamina = stamina,
                                  injuryTime = more and more.wound and now() + 5 * 3600}, more or {}))
end

-- Adds spare cards for the veteran: three of each player who starts or has seven stars or more, and six of each with
-- one or two stars.
local function spareCards(add)
  local starters = {}
  for n = 1, 11 do starters[GROWN[n][1]] = true end
  for _, known in ipairs(sql("select player_id, star from common_player_data where player_id / 100 in (100301, 100313) " ..
                             "or star >= 7 and player_id < 10031400 and honor_status = 0 order by player_id")) do
    local spares = (starters[known.player_id] or known.star >= 7) and 3 or known.star <= 2 and 6 or 0
    for _ = 1, spares do add(newCard(known.player_id)) end
  end
end

-- Returns the cards by id. A newcomer has beginners, and four players that the presentation of his club shows. The star
-- of the club comes with his first draw.
function squad.cards()
  local cards = {}
  local function add(card) cards[card.id] = card end
  if by{newcomer = true} then
    local team, core = row("common_team_club", {id = theClub().club}), {}
    for _, playerId in ipairs{team.one, team.three, team.five, team.six} do core[playerId % 100] = playerId end
    for n, playerId in ipairs(BEGINNERS) do
      add(newCard(core[n] or playerId, {id = BEGINNER_IDS + n, position = n, number = n}))
    end
    return cards
  end
  for n, card in ipairs(GROWN) do add(grownCard(n, unpack(card))) end
  if by{veteran = true} then spareCards(add) end
  return cards
end

function squad.equipment()
  local pieces = {}
  local function add(piece) pieces[piece.id] = piece end
  for n, piece in ipairs(by{newcomer = {}, manager = PIECES}) do
    local equipmentId, level, wearer, authCount, authType, authValue, lock = unpack(piece)
    add(newEquipment(equipmentId, {id = PIECE_IDS + n, level = level, playerId = wearer > 0 and CARD_IDS + wearer or 0,
                                   authCount = authCount, authType = authType, authValue = authValue, lock = lock}))
  end
  if by{veteran = true} then
    for _, kind in ipairs(sql("select id from common_equipment_info where id between 3100 and 3699 and star >= 4")) do
      for _ = 1, 2 do add(newEquipment(kind.id)) end
    end
  end
  return pieces
end

return squad
