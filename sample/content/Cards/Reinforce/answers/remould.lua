-- The three remoulds of players, and the skins that they grant.
local module = {}
local MAIN_STEPS, SKIN_STEP, SKIN_CHOICE, SKIN_ATTRIBUTES = 6, 6, 8, 9
local NO_SENIOR = "0-0-0#0-0-0#0-0-0#0-0-0#0-0-0#0-0-0"

function start.reforms() return {} end  -- by card id, or by player id for skins; then by "type-addValue1"
function start.skinChoices() return {} end  -- by skin id

local function skinForm(skin, id) return merge({uid = theClub().uid, skinId = id}, skin) end

local function grantSkin(club, id)
  club.skins[id] = merge(club.skins[id] or {skinNum = 0}, {debrisStatus = 1})
  return skinForm(club.skins[id], id)
end

function module.choices(club, card)
  return list(club.reforms[card.id] or {}, function(choice) return merge({uid = club.uid, playerId = tostring(card.id)}, choice) end)
end

local function allChoices(club)
  local all = {}
  for id in sorted(club.reforms) do
    for _, choice in ipairs(module.choices(club, {id = id})) do
      if club.cards[id] or choice.type == SKIN_CHOICE then table.insert(all, choice) end
    end
  end
  return all
end

local function chooseAttributes(club, card, skinId, asked)
  club.skinChoices[skinId] = {playerId = card.playerId, first = asked.reformValue, second = asked.reformValue2}
end

function login.remould(data, club)
  data.playerSkinList, data.playerReformAdd, data.userSkinReformList = list(club.skins, skinForm), allChoices(club), {}
  for skinId, chosen in sorted(club.skinChoices) do
    for type, attr in ipairs{chosen.first, chosen.second} do
      table.insert(data.userSkinReformList, {uid = club.uid, playerId = chosen.playerId, skinId = skinId, type = type, attr = attr})
    end
  end
end

-- Returns the next level of a main step. The player has reached "level" of the step at the position "reached".
local function nextLevel(position, reached, level, maxLevel)
  local upcoming = position == reached and level + 1 or 1
  if position < reached or upcoming > maxLevel then refuse("这一步已经完成") end
  return upcoming
end

answer[1816] = function(asked, club)
  local card = ownCard(asked.playerId)
  local step = row("common_player_data_reform", {player_id = card.playerId, position = asked.position}) or refuse("不能改造")
  local effect = row("common_player_data_reform_add", {id = step.reform_id})
  spend{{id = step.prop_id1, num = step.prop_num1}, {id = step.prop_id2, num = step.prop_num2}}
  local level
  if step.position <= MAIN_STEPS then
    level = nextLevel(step.position, card.reformLevel or 0, card.reformCount or 0, effect.max_level)
    card.reformLevel, card.reformCount = step.position, level
  else
    local name = "reformLevel" .. step.position
    level = nextLevel(step.position, step.position, card[name] or 0, effect.max_level)
    card[name] = level
  end
  if effect.min_type == SKIN_STEP and level == effect.max_level then grantSkin(club, effect.add_value1) end
  return {propNum1 = count(step.prop_id1), propNum2 = count(step.prop_id2), playerSkinList = list(club.skins, skinForm)}
end

answer[2099] = function(asked, club)
  local card = ownCard(asked.playerId)
  local kind = row("common_player_data_reform_senior", {player_id = card.playerId}) or refuse("不能高阶改造")
  local step = row("common_player_data_reform_senior_add", {type = kind.reform_type, position = asked.position}) or
               refuse("没有这一步")
  spend(step.prop_redue)
  spend{[COIN] = step.coin}
  local groups = {}
  for group in (card.reformSenior or NO_SENIOR):gmatch("[^#]+") do groups[#groups + 1] = group end
  if step.position <= MAIN_STEPS then
    local reached, level = unpack(numbers(groups[1]))
    groups[1] = ("%d-%d-0"):format(step.position, nextLevel(step.position, reached, level, step.max_level))
  elseif groups[step.position - 5] then
    groups[step.position - 5] = ("%d-%d-%d"):format(step.min_type, asked.reformValue, step.position <= 9 and step.add_value1 or 0)
  else
    chooseAttributes(club, card, row("common_player_skin", {icon = card.playerId, type = 1}).id, asked)
  end
  card.reformSenior = table.concat(groups, "#")
  return {coin = tostring(club.coin),
          propList = list(goods(step.prop_redue), function(item) return {propertyId = item.id, num = count(item.id)} end)}
end

answer[2066] = function(asked, club)
  local card = ownCard(asked.playerId)
  local option = row("common_player_data_reform_two", {id = asked.reformId, player_id = card.playerId}) or refuse("不能改造")
  spend{[option.prop_id1] = option.prop_num1, [COIN] = option.coin}
  local owner, first, second = card.id, asked.reformValue, option.add_value3
  if option.type == SKIN_CHOICE then  -- attribute and percent are stored in one number
    owner, first, second = card.playerId, first * 10000 + second, asked.reformValue2 * 10000 + second
  end
  if option.type == SKIN_ATTRIBUTES then
    chooseAttributes(club, card, option.add_value1, asked)
  else
    club.reforms[owner] = club.reforms[owner] or {}
    club.reforms[owner][option.type .. "-" .. option.add_value1] = {type = option.type, addValue1 = option.add_value1,
                                                                    addValue2 = first, addValue3 = second}
  end
  return {propNum = count(option.prop_id1), coin = tostring(club.coin), playerReformAdd = allChoices(club),
          skin = option.type == SKIN_CHOICE and grantSkin(club, option.add_value1) or nil}
end

return module
