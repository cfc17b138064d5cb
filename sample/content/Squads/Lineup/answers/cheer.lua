-- The cheers of the stands: each line (1, 2, 4, 8) has three bonuses with their levels.

local BREACH = 780

function start.cheers()
  return by{newcomer = {}, manager = {
    {boostSplace = 1, pos = 1, level = 6}, {boostSplace = 1, pos = 2, level = 4}, {boostSplace = 2, pos = 1, level = 5},
    {boostSplace = 4, pos = 1, level = 5}, {boostSplace = 8, pos = 1, level = 4}}}
end

function login.cheers(data, club) data.courtBoost = club.cheers end

local function cheerOf(club, line, type)
  for _, cheer in ipairs(club.cheers) do
    if cheer.boostSplace == line and cheer.pos == type then return cheer end
  end
  table.insert(club.cheers, {boostSplace = line, pos = type, level = 0})
  return club.cheers[#club.cheers]
end

local function raise(asked, club)
  local cheer, reached = cheerOf(club, asked.boostSplace, asked.growthType)
  for _ = 1, asked.addLevel or 1 do
    local level = row("common_court_boost",
                      {boost_splace = cheer.boostSplace, growth_type = cheer.pos, growth_grade = cheer.level + 1})
    if not level or count(level.upgrade_prop) < level.upgrade_num or count(BREACH) < level.breach_num or
       club.coin < level.coin_num then break end
    spend{[level.upgrade_prop] = level.upgrade_num, [BREACH] = level.breach_num, [COIN] = level.coin_num}
    cheer.level, reached = cheer.level + 1, level
  end
  if not reached then refuse("现在不能升级") end
  return {id = reached.id, growthNum = count(reached.upgrade_prop), breachNum = count(BREACH), coinNum = tostring(club.coin)}
end
answer[2259] = raise
answer[2317] = raise
