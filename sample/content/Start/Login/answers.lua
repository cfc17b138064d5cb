-- The game's login, and the first steps of a new player.
local STEP_CLUB_CHOSEN, STEP_TUTORIAL, STEP_DONE = 2, 3, 100
local NAMED_RIVALS = 60  -- later ones have the same names again
local module = {}

function start.founded() return by{newcomer = today(), manager = "2025-03-18"} end

-- Returns the data of the login's response, without powers. Other responses repeat parts of it.
function module.view(club)
  local isNew = club.account == "newcomer"
  local data = {
    step = club.step, legendStep = club.legendStep, club = club.club, teamName = club.teamName,
    serverTime = tostring(milliseconds()), realNameStatus = 1, antiAddictionStatus = 0, antiAddictionBranchStatus = 0,
    dayPlayTime = 0, totalPlayTime = 0, luaMatchStatus = club.tactic.luaMatchStatus, resourcesStatus = 1,
    myResourcesStatus = flag(club.choosesPictures), newSkinType = club.homeSkin or 1, corpsTwoOpen = 1, formationOpen = 1,
    score = club.score, gem = count(701), privilege = club.privilege, activityList = activityList(club),
    teamInfo = {
      level = club.level, newExperience = tostring(club.experience), tili = club.tili, jingli = club.jingli,
      teamName = club.teamName, nickName = club.nickName, icon = club.icon, club = club.club, gold = 0,
      newCoin = tostring(club.coin), diamond = club.diamond, vip = club.vip, amountDiamond = club.vipDiamond,
      formatId = club.formatId, regDate = club.founded,
    },
    player = {playerBattleInstance = list(club.cards, cardForm)},
    eqList = list(club.equipment, equipmentForm),
  }
  if not isNew then require("Login/grown")(data, club) end
  if club.account == "veteran" then merge(data, {europeStatus = 1, worldHomeOpenStatus = 1}) end
  return loginParts(data, club)
end

answer[1001] = function(asked, club)
  club.uid = asked.uid or club.uid
  require("Tutorial").beginAgain(club)
  return withPowers(module.view(club))
end

answer[1518] = function(asked, club)
  club.legendStep = asked.legendStep
  return {step = club.step, legendStep = club.legendStep, club = club.club}
end

answer[1003] = function(asked, club)
  local team = row("common_team_club", {id = asked.clubId}) or refuse("没有这家俱乐部")
  club.club, club.icon, club.teamName, club.step = team.id, team.icon, team.name, STEP_CLUB_CHOSEN
  if by{newcomer = true} then club.cards = start.cards() end
end

function module.nameTeam(club, name)
  club.teamName = tostring(name)
  if not club.teamName:find("%S") then refuse("请输入球队名称") end
  if find(rivals(NAMED_RIVALS), {teamName = club.teamName}) then refuse("这个名称已被使用") end
end

answer[1002] = function(asked, club)
  module.nameTeam(club, asked.teamName)
  club.step = by{newcomer = STEP_TUTORIAL, manager = STEP_DONE}
end

answer[1626] = {}  -- accepts any name as a real one
answer[1670] = function(_, club) club.step = STEP_DONE end

return module
