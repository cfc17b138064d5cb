local NAME_PRICE = 200

answer[1291] = function(asked, club)
  spend{[DIAMOND] = NAME_PRICE}
  require("Login").nameTeam(club, asked.teamName)
end

-- ---- titles of honour
local NOT_GAINED, GAINED, DISPLAYED = 0, 2, 3
local TITLES = {
  {desc = "联赛冠军", minType = 1, has = 3, needs = 5, gained = true},
  {desc = "杯赛之王", minType = 2, has = 1, needs = 3, gained = true},
  {desc = "传奇主帅", minType = 1, has = 46, needs = 60},
  {desc = "天梯王者", minType = 1, has = 2, needs = 4, gained = true},
  {desc = "慈善大使", minType = 2, has = 12, needs = 20},
  {desc = "金靴之师", minType = 1, has = 88, needs = 100},
  {desc = "铁壁防线", minType = 1, has = 21, needs = 30},
}

local function hasGained(id, club) return club.account ~= "newcomer" and TITLES[id] and TITLES[id].gained end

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
                 {userAccumulativeNum = by{newcomer = 0, manager = one.has}, accumulativeLevelUpNum = one.needs})
  end)}
end

answer[1703] = function(asked, club)
  club.titles = list(numbers(tostring(asked.honorId or "")), function(id)
    return hasGained(id, club) and id or refuse("还没有获得这个称号")
  end)
end
