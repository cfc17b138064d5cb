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
  scene:text(log.atkName or getTeamInfo().teamName, 95, middle + 200, 26)
  scene:text(log.defName or "", 545, middle + 200, 26)
  local score = {scene:text("0", 260, middle + 200, 64), scene:text("0", 380, middle + 200, 64)}
  local news = scene:text("比赛开始", 320, middle + 80, 30)

  local goals = (match.data.statistics or {}).goalList or {}
  local count = {0, 0}
  for turn, goal in ipairs(goals) do
    scene:after(turn, function()
      local side = goal.type == 1 and 1 or 2
      count[side] = count[side] + 1
      score[side]:setText(count[side])
      news:setText(math.floor(goal.time / 60) .. "′ " .. (getPlayerInfoById(goal.playerId).name or "") .. " 进球！")
    end)
  end
  scene:after(#goals + 1, function()
    score[1]:setText(number(log.atkScore))
    score[2]:setText(number(log.defScore))
    news:setText("比赛结束")
    scene:button("jieshu000", 320, middle - 120, closing)
  end)
  scene:add(LuaHelp:getInstance():getTouchEffectLayer(), 0, 0, 10000)
  pushScene(scene)
end

function enterMatch(text)
  local match = parseJson(text)
  show(match, function()
    showLevelupTips(match.oldLevel, getTeamInfo().level)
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
