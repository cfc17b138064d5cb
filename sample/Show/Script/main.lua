-- The match player: the two teams, the score as it grows, and the way back.

local function number(value)
  return tonumber(value) or 0
end

-- Each goal in its turn, then the final whistle.
local function show(match, closing)
  local log = match.data.matchLog or {}
  local middle = windowHeight() / 2
  local scene = newScene()
  scene:picture("bkg010.jpg", 320, middle)
  scene:picture("scorebkg001.png", 320, middle + 200)
  scene:text(log.atkName or getTeamInfo().teamName, 320, middle + 320, 34)
  scene:text("vs", 320, middle + 280, 24)
  scene:text(log.defName or "", 320, middle + 240, 34)
  local score = scene:text("0 : 0", 320, middle + 140, 60)
  local news = scene:text("比赛开始", 320, middle + 40, 26)

  local goals = (match.data.statistics or {}).goalList or {}
  local home, away = 0, 0
  for turn, goal in ipairs(goals) do
    scene:after(turn, function()
      if goal.type == 1 then home = home + 1 else away = away + 1 end
      score:setText(home .. " : " .. away)
      news:setText(math.floor(goal.time / 60) .. "′ " .. (getPlayerInfoById(goal.playerId).name or "") .. " 进球！")
    end)
  end
  scene:after(#goals + 1, function()
    score:setText(number(log.atkScore) .. " : " .. number(log.defScore))
    news:setText("比赛结束")
    scene:button("jieshu000", 320, middle - 120, closing)
  end)
  scene:add(LuaHelp:getInstance():getTouchEffectLayer(), 0, 0, 10000)
  pushScene(scene)
end

function enterMatch(text)
  local match = parseJson(text)
  show(match, function()
    local team = getTeamInfo()
    local before = team.experience - number(match.data.experience)
    if before < getLevelMinMaxExp(team.level).min then showLevelupTips(team.level - 1, team.level) end
    checkStepGuideCareerMatch()
    exitMatch()
  end)
  return 1
end

function enterReportMatch(text)
  getReportMatchInfo()
  show(parseJson(text), exitMatch)
  return 1
end
