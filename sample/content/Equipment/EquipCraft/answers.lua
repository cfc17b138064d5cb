-- Identification. club.washed[piece] is the roll of its last wash, until that is saved.
local ATTRIBUTES, LEAST, MOST = {5, 6, 7, 8, 9, 10, 14, 15}, 12, 40
local WASH_PRICES, FIXED = 500, 2

function start.washed() return {} end

local function roll(piece, price, attribute)
  local cost = row("common_equipment_auth_cost", {type = price}) or refuse("不能这样认证")
  spend{[cost.prop_id] = cost.prop_num, [COIN] = cost.coin}
  piece.authCount = (piece.authCount or 0) + 1
  return {addType = attribute or ATTRIBUTES[math.random(#ATTRIBUTES)], addValue = math.random(LEAST, MOST), maxValue = MOST,
          washCount = piece.authCount, coin = tostring(theClub().coin), propNum = count(cost.prop_id)}
end

local function isIdentified(piece) return (piece.authType or 0) > 0 end

answer[2019] = function(asked)
  local piece = ownEquipment(asked.eqId)
  if isIdentified(piece) then refuse("这件装备已经认证") end
  local data = roll(piece, piece.type)
  piece.authType, piece.authValue = data.addType, data.addValue
  return data
end

answer[2020] = function(asked, club)
  local piece = ownEquipment(asked.eqId)
  if not isIdentified(piece) then refuse("这件装备还没有认证") end
  local data = roll(piece, WASH_PRICES + asked.type, asked.type == FIXED and piece.authType)
  club.washed[piece.id] = {addType = data.addType, addValue = data.addValue}
  return data
end

answer[2021] = function(asked, club)
  local piece = ownEquipment(asked.eqId)
  local washed = club.washed[piece.id] or refuse("没有可以保存的属性")
  piece.authType, piece.authValue, club.washed[piece.id] = washed.addType, washed.addValue, nil
  return washed
end
