-- The match player: both teams on a pitch, the ball moving between them, the growing score, and the button to leave.

require "pitch"

-- Texts for the actions of the match log, by their number's thousands.
local words = {
  {"传球推进", "寻找空当", "组织进攻"}, {"过人！", "晃开防守！"}, {"抢断！", "拦截成功！"}, {"射门！门将扑出！", "射门！被挡出！"},
  {"射门偏出！", "打偏了！"}, {"定位球机会", "全场助威"}, {"发动绝技！"}
}

local function number(value)
  return tonumber(value) or 0
end

local function isGoal(act)
  return (act >= 9801 and act <= 9999) or act >= 11000
end

-- Returns the lines of the log in their order: {time, act, player, side}.
local function linesOf(log)
  local lines = {}
  for _, round in ipairs(log.list or {}) do
    local home = round.type == 1 or (round.type == 0 and round.id % 2 == 1)
    for _, line in ipairs(round.list or {}) do
      local values = {}
      for value in line:gmatch("-?%d+") do values[#values + 1] = tonumber(value) end
      if #values >= 3 then
        lines[#lines + 1] = {time = values[1], act = values[2], player = values[3], side = home and 1 or 2}
      end
    end
  end
  return lines
end

-- If a match is played only by the scripts, the response has all of it in "luaMatchvo".
local function matchOf(text)
  local match = parseJson(text)
  local data = match.data
  if type(data.luaMatchvo) == "table" then
    for name, value in pairs(data.luaMatchvo) do data[name == "matchlog" and "matchLog" or name] = value end
  end
  return match
end

local function opponents(match)
  if match.matchTypeName == "career" then return getCareerPveOppPlayer(match.matchId).playerList end
  if match.matchTypeName == "legend" then return getLegendPveOppPlayer(match.matchId).playerList end
  local team = match.data.defPlayerList or match.data.oppPlayerList or {}
  return team.playerList or team
end

local function crestOf(log, side)
  local icon = number(side == 1 and log.atkIcon or log.defIcon)
  return icon > 0 and icon .. ".png" or "matchicon00" .. side .. ".png"
end

local function addHeader(scene, match)
  local log = match.data.matchLog or {}
  local top = windowHeight()
  scene:picture("showbkg.png", 320, top - 86)
  local names = {
    match.data.atkNickName or log.atkName or getTeamInfo().teamName,
    match.data.defNickName or match.data.nickName or log.defName or ""
  }
  for side, x in ipairs({96, 544}) do
    scene:picture(crestOf(log, side), x, top - 66):stretch(95, 95)
    scene:text(names[side], x, top - 133, 22)
  end
  local board = scene:picture("scorebkg001.png", 320, top - 76)
  local function digits(text, x) return board:digits(text, "score001.png", x, 52, 51, 78, "/") end
  digits("/", 135)
  return {digits("0", 75), digits("0", 195)}, names
end

-- Returns the result's picture, as seen by the player's own team. For a match between others it is a neutral one.
local function wordOf(match, log)
  local uid, lead = getTeamInfo().teamUid, number(log.atkScore) - number(log.defScore)
  if log.defUid == uid then
    lead = -lead
  elseif log.atkUid and log.atkUid ~= uid and not match.data.experience then
    return "tv_word1.png"
  end
  return lead > 0 and "showwin.png" or lead == 0 and "pingju.png" or "showfail.png"
end

-- "below" is the distance from the top of the board, as for all heights on it.
local function addGoals(board, goals, below)
  local rows = {0, 0}
  for _, goal in ipairs(goals or {}) do
    local side = goal.type == 1 and 1 or 2
    local text = math.floor(number(goal.time) / 60) .. "′ " .. (getPlayerInfoById(number(goal.playerId)).name or "")
    if rows[side] < 4 then
      local band = board:picture("tongjibkg" .. side .. ".png", side == 1 and 166 or 474, 760 - below - 35 * rows[side])
      band:picture("qiu.png", side == 1 and 26 or 274, 16):stretch(24, 24)
      band:text(text, 150, 16, 22)
    end
    rows[side] = rows[side] + 1
  end
end

local function addFigures(board, statistics)
  for place, figure in ipairs({{"KongQiu", "%"}, {"SheMen", ""}, {"SheZheng", ""}}) do
    local band = board:picture("match_figure.png", 320, 330 - 54 * place)
    band:picture("tongji" .. place .. ".png", 220, 22)
    band:text(number(statistics["atk" .. figure[1]]) .. figure[2], 100, 22, 24)
    band:text(number(statistics["def" .. figure[1]]) .. figure[2], 340, 22, 24)
  end
end

local function addRewards(board, match)
  local data, level = match.data, getTeamInfo().level
  local ribbon = board:picture("starbkg.png", 320, 783)
  for star = 1, 3 do
    local won = star <= number((data.matchLog or {}).star)
    ribbon:picture(won and "star002_2t.png" or "star002_1t.png", 85.5 + 80 * star, 65.5)
  end
  for place, caption in ipairs({"hdjy001.png", "hdjb001.png"}) do
    local x, value = 260 * place - 135, tostring(number(place == 1 and data.experience or data.coin))
    board:picture(caption, x, 492)
    board:digits(value, "num003.png", x + 66 + 8.75 * #value, 492, 35, 62, "0"):scaleTo(0.5, 0)
  end
  if level > (match.oldLevel or level) then board:text("球队升到 " .. level .. " 级！", 320, 448, 26):setColor(255, 224, 138) end
  local drops = data.dropOutList or {}
  for place, drop in ipairs(drops) do
    local icon = LuaHelp:getInstance():createProperty(drop.p, drop.t, drop.n)
    if icon then
      board:add(icon, 320 + 112 * (place - (#drops + 1) / 2), 220, 1)
      icon:scaleTo(0.8, 0)
    end
  end
end

local function addResult(scene, match, names)
  local log = match.data.matchLog or {}
  scene:picture("showmask.png", 320, windowHeight() / 2):stretch(640, windowHeight())
  local board = scene:picture("jiesuan_board.png", 320, windowHeight() / 2)
  board:scaleTo(0.5, 0)
  board:scaleTo(1, 0.3)
  for side, x in ipairs({115, 525}) do
    board:picture(crestOf(log, side), x, 660):stretch(96, 96)
    board:text(names[side], x, 594, 24)
  end
  board:digits(number(log.atkScore) .. "/" .. number(log.defScore), "score001.png", 320, 648, 51, 78, "/"):scaleTo(0.7, 0)
  board:picture(wordOf(match, log), 320, 555)
  local rewarded = number(match.data.experience) > 0
  if rewarded then
    addRewards(board, match)
  elseif match.data.statistics then
    addFigures(board, match.data.statistics)
  end
  addGoals(board, (match.data.statistics or {}).goalList, rewarded and 360 or 300)
  board:button("jieshu000", 520, 64, exitMatch)  -- the lessons point at this button's position
end

-- "ended" is called when the result is shown.
local function show(match, ended)
  local log = match.data.matchLog or {}
  local scene = newScene()
  scene:picture("bkg010.jpg", 320, windowHeight() / 2)
  scene:picture("match_foot.png", 320, 60)
  local pitch = newPitch(scene, match.data.atkPlayerList or getTeamBattlePlayer().playerList, opponents(match))
  local score, names = addHeader(scene, match)
  local news = scene:picture("df_img12.png", 320, 150):text("双方入场", 280, 40, 30)
  local clock = scene:text("00:00", 320, windowHeight() - 150, 24)
  clock:setColor(255, 208, 97)

  local lines, goals, over = linesOf(log), {0, 0}, false
  local skip
  local function finish()
    if over then return end
    over, pitch.over = true, true
    skip:remove()
    score[1]:setText(number(log.atkScore))
    score[2]:setText(number(log.defScore))
    addResult(scene, match, names)
    if ended then ended() end
  end

  local turn = 0
  local function play()
    if over then return end
    turn = turn + 1
    local line = lines[turn]
    if not line then
      news:setText("比赛结束")
      scene:after(1.2, finish)
      return
    end
    clock:setText(string.format("%02d:%02d", math.floor(line.time / 60), line.time % 60))
    local name = getPlayerInfoById(line.player).name or ""
    pitch:attack(line.side)
    if isGoal(line.act) then
      news:setText(name .. " 起脚射门……")
      pitch:shoot(line.side, line.player, function()
        if over then return end
        goals[line.side] = goals[line.side] + 1
        score[line.side]:setText(goals[line.side])
        score[line.side]:scaleTo(1.5, 0.2)
        scene:after(0.5, function() score[line.side]:scaleTo(1, 0.2) end)
        news:setText("进球！" .. name .. " 破门！")
        scene:after(2, function() pitch:kickOff() end)
        scene:after(2.6, play)
      end)
      return
    end
    local choices = words[math.floor(line.act / 1000)] or words[1]
    news:setText(name .. "　" .. choices[turn % #choices + 1])
    pitch:play(line.side, line.player, math.floor(line.act / 1000))
    scene:after(1.1, play)
  end

  skip = scene:button("tiaoguo000", 518, 75, finish)
  scene:add(LuaHelp:getInstance():getTouchEffectLayer(), 0, 0, 10000)
  pushScene(scene)
  scene:after(0, function() playMusic("match.mp3") end)  -- after the previous screen's music has stopped
  pitch:kickOff()
  scene:after(1.2, play)
end

function enterMatch(text)
  local match = matchOf(text)
  show(match, function()
    for _, drop in ipairs(match.data.dropOutList or {}) do
      if match.matchTypeName == "fightSpirit" then
        updateProperty(drop.t, drop.p, drop.n)
      else
        updateCardData(drop.t, number(drop.i), drop.p)
      end
    end
    if match.oldLevel then showLevelupTips(match.oldLevel, getTeamInfo().level) end
    if match.matchTypeName == "career" then checkStepGuideCareerMatch() end
  end)
  return 1
end

function enterReportMatch(text)
  getReportMatchInfo()
  show(matchOf(text))
  return 1
end
