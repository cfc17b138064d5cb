-- The green training. When it is open, it replaces the glory road in the hub of matches. club.green has the challenges
-- left today, whether more were bought, and for each boss the progress and the claimed gift.
local TIMES, MORE, PRICE, GOAL, STEP = 5, 3, 50, 100, 25
local READY, LOCKED, TAKEN = 0, 1, 2
local BOSSES = {{"晨雾青年", 5, "他们从不停下脚步，先追上他们再说。"}, {"钢铁防线", 3, "密不透风的防守，需要耐心和速度。"}, {"闪电侧翼", 8, "两条边路像风一样。"},
                {"王者之师", 10, "最后的考验，胜利只属于准备好的人。"}}

function start.green()
  return merge({open = false, times = TIMES, bought = false, claimed = {}}, by{newcomer = {progress = {0, 0, 0, 0}}, manager = {progress = {50, 0, 0, 0}},
                                                                veteran = {progress = {100, 75, 0, 0}}})
end
daily.green = {times = TIMES, bought = false}

local function gift(place) return {[COIN] = place * 20000, [DIAMOND] = place * 20} end

local function board(club)
  local green = club.green
  return {remainNum = green.times, totalNum = TIMES, activityTime = "活动时间：" .. thisMonth(), buyStatus = flag(green.bought),
          buyDiamond = PRICE, diamond = club.diamond, bossList = list(BOSSES, function(boss, place)
            local status = green.claimed[place] and TAKEN or green.progress[place] >= GOAL and READY or LOCKED
            return {bossId = place, name = boss[1], icon = row("common_team_club", {id = boss[2]}).icon, desc = boss[3],
                    curValue = green.progress[place], sumValue = GOAL, awardStatus = status, awardList = goods(gift(place))}
          end)}
end

extend(1026, function(data, _, club)
  if club.green.open then data.greenBoardVo = {openStatus = 1, awardStatus = 0, activityTime = (thisMonth())} end
end)

answer[2168] = function(_, club) return board(club) end

answer[2169] = function(asked, club)
  local own = club.green.progress[asked.bossId] or 0
  local teams = list(range(1, 8), function(n) return merge(rival(n), {val = 104 - n * 4}) end)
  if own > 0 then table.insert(teams, {account = club.account, icon = club.icon, teamName = club.teamName, uid = club.uid, val = own}) end
  table.sort(teams, function(a, b) return a.val > b.val or a.val == b.val and a.account ~= nil and b.account == nil end)
  return {val = own, rankList = list(range(1, 10), function(place)
    local team = teams[place] or {icon = 0, teamName = "", uid = "", val = 0}
    return {rank = place, icon = team.icon, name = team.teamName, uid = team.uid, val = team.val,
            propList = goods{[DIAMOND] = 220 - place * 20, [COIN] = 110000 - place * 10000}}
  end)}
end

answer[2170] = function(_, club)
  if club.green.bought then refuse("今日购买次数已用完") end
  spend{[DIAMOND] = PRICE}
  club.green.bought, club.green.times = true, club.green.times + MORE
  return board(club)
end

answer[2171] = function(asked, club)
  local green, place = club.green, asked.bossId
  if green.claimed[place] or (green.progress[place] or 0) < GOAL then refuse("还不能领取") end
  green.claimed[place] = true
  local prizes = gain(gift(place))
  return {mainInfo = board(club), propList = prizes}
end

answer[2172] = function(asked, club)
  local green, place = club.green, asked.bossId
  if green.times < 1 then refuse("挑战次数不足", 9680) end
  green.times = green.times - 1
  if asked.type == 1 then green.progress[place] = math.min(GOAL, green.progress[place] + STEP) end
  return scriptedMatch(eleven(club), eleven(rival(place + 3)), "2:1")
end
