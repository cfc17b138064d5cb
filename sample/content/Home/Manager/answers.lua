local NAME_PRICE = 200

answer[1291] = function(asked, club)
  spend{[DIAMOND] = NAME_PRICE}
  require("Login").nameTeam(club, asked.teamName)
end

-- ---- titles of honour
local NOT_GAINED, GAINED, DISPLAYED = 0, 2, 3

local function won(...)
  local names = {...}
  return function(club)
    local all, sum = require("Competition/seasons").titles(club), 0
    for _, name in ipairs(names) do sum = sum + all[name] end
    return sum
  end
end

local TITLES = {
  {desc = "联赛冠军", minType = 1, has = won("superLeague", "gradeALeague", "gradeBLeague", "gradeCLeague"), needs = 5, from = 1},
  {desc = "杯赛之王", minType = 2, has = won("faCup", "chamCup"), needs = 3, from = 1},
  {desc = "传奇主帅", minType = 1, has = function(club) return club.level end, needs = 60, from = 60},
  {desc = "天梯王者", minType = 1, has = 2, needs = 4, gained = true},
  {desc = "慈善大使", minType = 2, has = 12, needs = 20},
  {desc = "金靴之师", minType = 1, has = 88, needs = 100},
  {desc = "铁壁防线", minType = 1, has = 21, needs = 30},
}

local function numberOf(one, club) return type(one.has) == "function" and one.has(club) or by{newcomer = 0, manager = one.has} end
local function hasGained(id, club)
  local one = TITLES[id]
  return one and (one.from and numberOf(one, club) >= one.from or one.gained and club.account ~= "newcomer")
end

local function title(id, status)
  return {id = id, type = id, minType = TITLES[id].minType, status = status, desc = TITLES[id].desc}
end

local function showTitles(data, club) data.honorList = list(club.titles, function(id) return title(id, 1) end) end

function start.titles() return by{newcomer = {}, manager = {1, 2}} end
login.titles = showTitles
extend(1627, function(data, _, club) showTitles(data, club) end)

answer[1702] = function(_, club)
  local displayed = {}
  for _, id in ipairs(club.titles) do displayed[id] = true end
  return {honorList = list(TITLES, function(one, id)
    return merge(title(id, displayed[id] and DISPLAYED or hasGained(id, club) and GAINED or NOT_GAINED),
                 {userAccumulativeNum = numberOf(one, club), accumulativeLevelUpNum = one.needs})
  end)}
end

answer[1703] = function(asked, club)
  club.titles = list(numbers(tostring(asked.honorId or "")), function(id)
    return hasGained(id, club) and id or refuse("还没有获得这个称号")
  end)
end
