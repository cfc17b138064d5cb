-- Equipment is turned into better equipment, by the recipes in the table. "club.jerseyUpgrades" is the number of
-- upgrades.
local MOST = 5

activity[105] = 5305

function start.jerseyUpgrades() return 0 end
function weekly.jerseyUpgrades(club) club.jerseyUpgrades = 0 end

local function state(club) return {countDown = secondsLeft(7), maxNum = MOST, curNum = club.jerseyUpgrades} end

answer[2101] = function(_, club) return state(club) end

answer[2102] = function(asked, club)
  local piece = ownEquipment(asked.eqId)
  local recipe = row("common_equipment_upgrade_info", {id = asked.changeId}) or refuse("没有这个配方")
  if piece.playerId ~= 0 or piece.lock == 1 then refuse("这件装备正在使用或已锁定") end
  if recipe.out_equip ~= piece.equipmentId or recipe.out_star ~= piece.star then refuse("配方不符") end
  if club.jerseyUpgrades >= MOST then refuse("升级次数已用完") end
  spend(recipe.prop)
  piece.equipmentId, piece.star = recipe.in_equip, recipe.in_star
  piece.type = row("common_equipment_info", {id = recipe.in_equip}).category
  club.jerseyUpgrades = club.jerseyUpgrades + 1
  local diamonds = club.diamond  -- without the gained goods, which the game adds itself
  return merge(state(club), {diamond = diamonds, propList = gain("3-742-2"),
    getEquip = {id = tostring(piece.id), equipmentId = piece.equipmentId, level = piece.level, type = piece.type, star = piece.star, ir = piece.ir or 0}})
end
