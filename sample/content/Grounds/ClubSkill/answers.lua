-- club.clubSkills: levels by skill, the signatures that pay for them, and when the limit break ends.
local ROOT, OPENS_AT, BREAK_LEVEL, DAY_PRICE, NO_SIGNATURES = 1, 3, 10, 20, 9076

function start.clubSkills()
  return {levels = by{newcomer = {}, manager = {4, 5, 4, 4}}, signatures = by{newcomer = 0, manager = 180, veteran = 9000},
          breakEnds = by{veteran = now() + 2 * DAY} or 0, introduced = by{veteran = true}}
end

local function valuesOf(id, level) return row("common_club_skill_level", {skill_id = id, skill_level = level or 0}) end
local function isOpen(skill, state) return skill.pre_id1 == 0 or (state.levels[skill.pre_id1] or 0) >= OPENS_AT end
local function timeLeft(state) return math.max(0, state.breakEnds - now()) end

local function pay(state, signatures)
  if state.signatures < signatures then refuse("传奇签名不足", NO_SIGNATURES) end
  state.signatures = state.signatures - signatures
end

function login.clubSkills(data, club)
  local levels = club.clubSkills.levels
  local root = valuesOf(ROOT, levels[ROOT])
  data.clubSkillAdd = list(root and rows("common_club_skill_data") or {}, function(skill)
    local values = valuesOf(skill.id, levels[skill.id]) or {add_value1 = 0, add_value2 = 0}
    return skill.id ~= ROOT and {attType = skill.att_type, addValue1 = values.add_value1, addValue2 = values.add_value2,
                                 addClubValue = root.add_value1}
  end)
end

local function tree(state)
  local sum = 0
  for id, level in pairs(state.levels) do sum = sum + (id == ROOT and 0 or level) end
  return {skillLevel = sum, propNum = state.signatures, skillTime = timeLeft(state), openLevel = BREAK_LEVEL,
          skillList = list(rows("common_club_skill_data"), function(skill)
            local level = state.levels[skill.id] or 0
            return {skillId = skill.id, level = level, openStatus = flag(isOpen(skill, state)),
                    status = flag(skill.id ~= ROOT and level > 0 and timeLeft(state) > 0)}
          end)}
end

answer[1582] = function(_, club)
  local state = club.clubSkills
  local data = merge(tree(state), {skillProp = DAY_PRICE, guideStatus = flag(state.introduced)})
  state.introduced = true
  return data
end

answer[1583] = function(asked, club)
  local state, id = club.clubSkills, asked.skillId
  local values = valuesOf(id, (state.levels[id] or 0) + 1) or refuse("已经是最高等级")
  if not isOpen(row("common_club_skill_data", {id = id}), state) then refuse("技能还没有开启") end
  pay(state, values.prop_num1)
  spend{[COIN] = values.prop_num2}
  state.levels[id] = values.skill_level
  return merge(tree(state), {coin = tostring(club.coin)})
end

answer[1584] = function(asked, club)
  local state = club.clubSkills
  pay(state, asked.day * DAY_PRICE)
  state.breakEnds = now() + timeLeft(state) + asked.day * DAY
  return {propNum = state.signatures, skillTime = timeLeft(state)}
end
