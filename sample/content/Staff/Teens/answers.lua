-- The youth academy. A youth player has the member names of the responses. "born" and "points" are his eight
-- attributes.
local IN_ACADEMY, PROMOTED, RETIRED = 2, 3, 4
local MOST, REFRESH_PRICE, RENAME_PRICE, FIRST_ID = 8, 30, 200, 7000000000
local ATTRIBUTES = {"shemen", "chuanqiu", "guoren", "jiewei", "qiangduan", "dingren", "pujiu", "vs"}
local TEMPLATES = {
  {"禁区杀手", 1, 1, 8011, {196, 150, 155, 110, 110, 110, 110, 110}},
  {"中场大脑", 2, 4, 8021, {120, 170, 125, 90, 92, 88, 80, 80}},
  {"后防铁闸", 4, 7, 8031, {80, 85, 78, 165, 130, 128, 80, 80}},
  {"门线卫士", 8, 10, 8041, {70, 72, 70, 80, 80, 80, 170, 140}},
  {"边路快马", 3, 2, 8013, {125, 120, 168, 85, 82, 80, 80, 80}},
}
-- Portraits without a beard or grey hair.
local FACES = {10240014, 10240039, 10240066, 10240069, 10240084, 10240256, 10240328, 10240539, 10240561, 10240573, 10240583}
local FREE_CLUB, RETIREMENT_AGE = 21000, 25
local module = {attributes = ATTRIBUTES}

local function newYouth(academy, quality)
  academy.made = academy.made + 1
  local n = academy.made
  local name, position, playerType, skill, born = unpack(TEMPLATES[(n - 1) % #TEMPLATES + 1])
  return {id = FIRST_ID + n, fetterId = 240000 + n, bigIcon = FACES[(n - 1) % #FACES + 1], name = "", templateDesc = name,
          text = "球探眼中的下一位" .. name .. "，还需要时间打磨。", position = position, playerType = playerType, skill = skill,
          quality = quality, star = math.max(4, quality), grow = quality + 2, club = FREE_CLUB, sign = 0, age = 16, contract = 3,
          supervisorId = "", assessmentId = 0, totalTrainVal = 0, skinStr = "", assessmentTemp = "", reassessmentTemp = "",
          born = copy(born), points = {0, 0, 0, 0, 0, 0, 0, 0}, potential = 10, trainValue = 0, trainNum = 0, trainType = 0,
          intimacy = 0, report = {{id = 1, season = 1, text = "通过试训，加入青训学院。"}}}
end

local function newOffer(academy)
  academy.offer = list({3, 5, 4}, function(quality) return newYouth(academy, quality) end)
end

function start.academy(club)
  local academy = {made = 0, players = {}, retired = {}, free = 1}
  if club.account == "veteran" then
    for i, name in ipairs {"林一鸣", "周子墨", "高远", "许星河", "方小舟"} do
      academy.players[i] = merge(newYouth(academy, ({5, 4, 3, 4, 5})[i]), {name = name, sign = IN_ACADEMY, age = 16 + i})
    end
    local first = merge(academy.players[1], {
      assessmentId = 4, totalTrainVal = 2600, trainValue = 240, trainNum = 5, potential = 30, skinStr = "240001", club = club.icon,
      equip1 = 31150, equipAttr1 = 5, equipVal1 = 10, reassessmentTemp = "2#3#40#全能前锋"})
    first.report[2] = {id = 2, season = 1, text = "在青年联赛中上演帽子戏法。"}
    first.report[3] = {id = 3, season = 2, text = "通过第四次考核，射术日渐成熟，一线队的教练开始留意他，点名让他随队参加了赛前的合练。"}
    academy.focus = first.id
  end
  newOffer(academy)
  return academy
end

function daily.academy(club)
  club.academy.free = 1
  newOffer(club.academy)
end

-- Each Monday youth players become a year older, until they are old enough to retire. Weeks in which the club was not
-- played do not count.
function weekly.academy(club)
  for _, youth in ipairs(club.academy.players) do
    youth.age, youth.contract = math.min(RETIREMENT_AGE, youth.age + 1), math.max(0, youth.contract - 1)
  end
end

function module.rating(youth)
  local sum = 0
  for i in ipairs(ATTRIBUTES) do sum = sum + youth.born[i] + youth.points[i] end
  return math.floor(3.65 * sum ^ 0.515 + 5)
end

-- The members that every response has for a youth player, and those that each kind of response adds.
local CARD = "id name templateDesc star grow text club position playerType skill bigIcon "
local BONDS = " equip1 equipAttr1 equipVal1 equip2 equipAttr2 equipVal2"
local BASE = "fetterId sign skinStr clubAdd commentBase" .. BONDS
local SIGNED = "fetterId sign skinStr focus age contract supervisorId quality assessmentId totalTrainVal" .. BONDS
local TOLD = {trial = "sign quality", base = BASE, home = BASE .. " focus assessmentId assessmentTemp reassessmentTemp",
              heir = SIGNED, squad = SIGNED .. " report", report = "quality clubAdd assessmentTemp" .. BONDS}

function module.form(youth, kind)
  local form, derived = {}, {id = tostring(youth.id), focus = flag(theClub().academy.focus == youth.id),
                             clubAdd = youth.club, commentBase = module.rating(youth)}
  for name in (CARD .. TOLD[kind]):gmatch("%S+") do form[name] = derived[name] or youth[name] end
  for i, name in ipairs(ATTRIBUTES) do form[name] = youth.born[i] + youth.points[i] end
  return form
end

local function forms(youths, kind) return list(youths, function(youth) return module.form(youth, kind) end) end

function module.followed(club) return find(club.academy.players, {id = club.academy.focus or 0}) end

function module.freePoints(youth)
  local free = youth.potential
  for _, points in ipairs(youth.points) do free = free - points end
  return free
end

function module.tip(club)
  local youth = module.followed(club)
  return flag(youth and module.freePoints(youth) > 0)
end

local function own(id)
  local youth, place = find(theClub().academy.players, {id = tonumber(id)})
  return youth or refuse("没有这名青训球员"), place
end

function login.academy(data, club)
  data.academyBaseData = forms(club.academy.retired, "base")
  data.supervisorList = {}
  for _, youth in ipairs(club.academy.players) do
    if youth.sign == PROMOTED then table.insert(data.academyBaseData, module.form(youth, "base")) end
    if youth.supervisorId ~= "" then table.insert(data.supervisorList, youth.supervisorId) end
  end
end

extend(1627, function(data, _, club) data.academyFreedomStatus = module.tip(club) end)

answer[2122] = function(_, club)
  local youth = module.followed(club)
  return {focusStatus = not youth and 0 or youth.contract > 0 and 1 or 2, academyFreedomStatus = module.tip(club),
          focusPlayer = youth and module.form(youth, "home") or 0,
          textList = {{id = 1, type = 39, text = "技能决定他最擅长的属性，要选得慎重。"},
                      {id = 2, type = 49, text = "球员类型决定他升级时各项属性的成长。"},
                      {id = 3, type = 79, text = "穿上有缘分的装备，他会发挥得更好。"},
                      {id = 4, type = 89, text = "让装备缘分提升他最需要的属性吧。"}}}
end

-- ---- trial players

local function offer(club)
  local academy = club.academy
  return {playerNum = #academy.players, maxPlayerNum = MOST, text = "今天有三名少年前来试训，挑一个最有潜力的签下吧。",
          costDiamond = REFRESH_PRICE, diamond = club.diamond, freeStatus = academy.free, freshClock = 0,
          playerList = forms(academy.offer, "trial")}
end

answer[2105] = function(_, club) return offer(club) end

answer[2106] = function(_, club)
  if club.academy.free == 0 then spend{[DIAMOND] = REFRESH_PRICE} end
  club.academy.free = 0
  newOffer(club.academy)
  return offer(club)
end

answer[2107] = function(asked, club)
  local academy = club.academy
  local youth = find(academy.offer, {id = tonumber(asked.playerId), sign = 0}) or refuse("这名球员已经签约")
  if #academy.players >= MOST then refuse("青训学院已满员") end
  youth.sign = IN_ACADEMY
  table.insert(academy.players, merge(copy(youth), {name = tostring(asked.name)}))
  academy.focus = academy.focus or youth.id
  return offer(club)
end

-- ---- signed players

local function squad(club, skins)
  return {coin = tostring(club.coin), diamond = club.diamond, skinStr = skins or "",
          playerList = forms(club.academy.players, "squad")}
end

local function joinFirstTeam(youth, sign)
  youth.sign = sign
  addCard(youth.fetterId, {star = youth.star, academyId = youth.id})
end

local function leaveFirstTeam(youth)
  local card = find(theClub().cards, {academyId = youth.id})
  if card and card.position > 0 then refuse("请先把青训球员换下场") end
  if card then removeCard(card.id) end
  youth.sign = IN_ACADEMY
end

answer[2108] = function(_, club) return squad(club) end

answer[2112] = function(asked, club)
  club.academy.focus = own(asked.playerId).id
  return squad(club)
end

answer[2111] = function(asked, club)
  local academy, youth, place = club.academy, own(asked.playerId)
  local contract = row("common_academy_player_contract", {id = asked.contractId}) or refuse("没有这种合同")
  spend{[COIN] = contract.coin, [DIAMOND] = contract.diamond}
  youth.contract = youth.contract + contract.year
  if contract.type == 1 then return squad(club) end
  if youth.sign == PROMOTED then refuse("请先让球员回到青训学院") end
  table.remove(academy.players, place)
  if academy.focus == youth.id then academy.focus = academy.players[1] and academy.players[1].id end
  if contract.type == 2 then return squad(club) end
  table.insert(academy.retired, youth)
  joinFirstTeam(youth, RETIRED)
  return squad(club, youth.skinStr)
end

answer[2124] = function(asked, club)
  for _, other in ipairs(club.academy.players) do leaveFirstTeam(other) end
  joinFirstTeam(own(asked.playerId), PROMOTED)
end

answer[2125] = function(asked) leaveFirstTeam((own(asked.playerId))) end

answer[2204] = function(asked, club)
  spend{[DIAMOND] = RENAME_PRICE}
  own(asked.id).name = tostring(asked.name)
  return {name = tostring(asked.name), diamond = club.diamond}
end

answer[2164] = function(asked, club)
  local source, target = own(asked.sourceId), own(asked.targetId)
  local cost = row("common_player_inherit_consume", {id = source.assessmentId < 4 and 240001 or 240002})
  spend(cost.prop_str .. "#" .. COIN .. "-" .. cost.coin)
  local refund = {}
  for passed = 1, source.assessmentId do
    for _, paid in ipairs(goods(row("common_academy_reassessment", {assessment_id = passed}).prop)) do
      refund[paid.id] = (refund[paid.id] or 0) + paid.num
    end
  end
  target.totalTrainVal = math.max(target.totalTrainVal, source.totalTrainVal)
  merge(source, {totalTrainVal = 0, assessmentId = 0, assessmentTemp = "", reassessmentTemp = ""})
  return {coin = tostring(club.coin), sourcePlayer = module.form(source, "heir"), targetPlayer = module.form(target, "heir"),
          propList = gain(refund)}
end

-- ---- tutors

answer[2109] = function(asked, club)
  local youth = own(asked.playerId)
  return {supervisorList = list(club.cards, function(card)
    local tutors = youth.supervisorId == tostring(card.id)
    return (tutors or card.position > 0 and card.position <= 11) and {
      playerId = tostring(card.id), attr = card.position == 1 and 14 or 5 + card.position % 6, growValue = card.star * 2,
      intimacy = tutors and youth.intimacy or 0, focus = flag(tutors)}
  end)}
end

answer[2110] = function(asked)
  local youth = own(asked.playerId)
  youth.supervisorId, youth.intimacy = tostring(ownCard(asked.supervisorId).id), 10
  return {player = module.form(youth, "squad")}
end

return module
