-- The society of the player's club, which he leads: its notice, maintenance, training, members and shop.
local CHAIRMAN, VICE, MEMBER, MOST_VICES, OTHERS, PAGE = 1, 2, 3, 3, 23, 10
local ACTIONS, STARTS, TRAINING_SECONDS, ACKNOWLEDGE = 5, 2, 7200, 4127
local KINDS = {{type = 1, propNum = 10, needProp = 20000}, {type = 2, propNum = 30, needProp = 20},
               {type = 3, propNum = 100, needProp = 60}}

function start.contribution() return by{newcomer = 0, manager = 1280, veteran = 96000} end

-- Returns the training of another member, for a club that is no noble and so can't start one itself.
local function morningTraining() return {ends = now() + 12 * HOUR} end

function start.society()
  return {notice = "欢迎加入协会！每天记得维护球场，争霸赛周三至周六21:30开球，请大家准时到场助威。",
          earned = by{newcomer = 9600, manager = 9600, veteran = 128000},
          vices = {[rival(1).uid] = true, [rival(2).uid] = true}, day = "", actions = 0, starts = 0,
          training = by{newcomer = morningTraining(), veteran = {ends = now() + 5400}}}
end

function daily.society(club)
  if club.privilege < 1 then club.society.training = morningTraining() end
end

local function societyToday(club)
  local society = club.society
  if society.day ~= today() then merge(society, {day = today(), actions = 0, starts = 0}) end
  return society
end

local function actionsLeft(club) return club.society.day == today() and ACTIONS - club.society.actions or ACTIONS end
local function startsMade(club) return club.society.day == today() and club.society.starts or 0 end
local function startPrice(club) return 100 * (startsMade(club) + 1) end

local function running(club)
  local training = club.society.training
  return training and training.ends > now() and training or nil
end

-- Returns the member whose training is running, or nil if there is none or the player has started it.
local function trainer(club)
  local training = running(club)
  return training and not training.isOwn and rival(1) or nil
end

local function trainingForm(club)
  local training = running(club)
  return {trainStatus = training and 1 or club.privilege > 0 and 2 or 0, trainCount = STARTS - startsMade(club),
          remainTime = training and training.ends - now() or 0, joinStatus = flag(training and training.joined),
          trainName = training and (trainer(club) or club).teamName or ""}
end

answer[1261] = function(_, club)
  return {title = club.society.notice, titleStatus = 1, chairman = club.teamName, teamUid = club.uid,
          guildCount = OTHERS + 1, actionCount = actionsLeft(club), trainStatus = trainingForm(club).trainStatus,
          fallCon = club.contribution, newCon = 0, matchStatus = 0, awardStatus = 0}
end

extend(1520, function(data, _, club) data.actionCount = actionsLeft(club) end)

answer[1272] = function(asked, club) club.society.notice = tostring(asked.desc or "") end

-- ---- maintenance

answer[1262] = function(_, club) return {count = actionsLeft(club), maxCount = ACTIONS, list = copy(KINDS)} end

answer[1263] = function(asked, club)
  local kind, society = KINDS[asked.type] or refuse("没有这种维护"), societyToday(club)
  if actionsLeft(club) < 1 then refuse("今天的行动力已经用完") end
  spend{[kind.type == 1 and COIN or DIAMOND] = kind.needProp}
  society.actions, society.earned = society.actions + 1, society.earned + kind.propNum
  club.contribution = club.contribution + kind.propNum
  local event = kind.type == 3 and {title = "球迷的礼物", propList = gain{[706] = 2, [717] = 5},
                                    desc = "焕然一新的球场让球迷们赞不绝口，他们为球队送来了一份心意。"} or nil
  return {coin = tostring(club.coin), diamond = club.diamond, count = actionsLeft(club), propNum = kind.propNum,
          fallPropNum = club.contribution, eventStatus = flag(event), event = event}
end

-- ---- training

answer[1264] = function(_, club) return merge(trainingForm(club), {diamond = startPrice(club)}) end

answer[1265] = function(_, club)
  local society = societyToday(club)
  if running(club) then refuse("已经有一场集训在进行", ACKNOWLEDGE) end
  if society.starts >= STARTS then refuse("今天不能再发起集训了") end
  spend{[DIAMOND] = startPrice(club)}
  society.starts = society.starts + 1
  society.training = {isOwn = true, ends = now() + TRAINING_SECONDS, joined = true}
  return merge(trainingForm(club), {awardList = gain{[COIN] = 100000, [717] = 10}, diamond = club.diamond,
                                    openDiamond = startPrice(club)})
end

answer[1266] = function(_, club)
  local training = running(club) or refuse("集训已经结束", ACKNOWLEDGE)
  if training.joined then refuse("已经参加过本次集训") end
  training.joined = true
  return {awardStatus = 1, awardList = gain{[COIN] = 30000, [717] = 3}}
end

-- ---- members

-- Returns the members, with the player first. The guild battle uses them, too.
local function members(club)
  local all = list(range(1, OTHERS), function(n)
    local team = rival(n)
    return merge(team, {con = 9000 - 370 * n, type = club.society.vices[team.uid] and VICE or MEMBER})
  end)
  local own = powers()
  table.insert(all, 1, {uid = club.uid, teamName = club.teamName, icon = club.icon, level = club.level, vip = club.vip,
                        power = own.power, front = own.front, mid = own.mid, back = own.back,
                        con = club.society.earned, type = CHAIRMAN})
  for number, one in ipairs(all) do all[number] = merge({number = number}, ratings(one), one) end
  return all
end

local function memberForm(one, more)
  local honours = one.number % 3 == 1 and {{id = 1, type = 1, minType = 1, status = 1, desc = "联赛冠军"}} or {}
  return merge({uid = one.uid, teamName = one.teamName, vip = one.vip, con = one.con, privilege = 0, guildStatus = 1,
                honorList = honours}, more)
end

answer[1274] = function(asked, club)
  local name, page = tostring(asked.teamName or ""), asked.page
  local found = list(members(club), function(one) return one.teamName:find(name, 1, true) and one or nil end)
  return {page = math.ceil(#found / PAGE), list = list(found, function(one, place)
    return math.ceil(place / PAGE) == page and memberForm(one, {icon = one.icon, level = one.level}) or nil
  end)}
end

answer[1275] = function(_, club)
  return {appointStatus = 1, list = list(members(club), function(one)
    return memberForm(one, {number = one.number, type = one.type, zhanli = one.power, front = one.front, mid = one.mid,
                            back = one.back})
  end)}
end

answer[1276] = function(asked, club)
  local vices, appoints = club.society.vices, asked.type == 1
  if appoints and #list(vices, flag) >= MOST_VICES then refuse("副会长的名额已满") end
  vices[rival(tostring(asked.appointUid)).uid] = appoints or nil
end

require("Store/shops").open(6, {purse = "contribution", goods = {
  {754, name = "协会礼包", price = 300, buyCount = 1, hotStatus = 1, packageList = {[982] = 10, [706] = 10}},
  {717, num = 10, price = 40, buyCount = 5}, {744, num = 5, price = 60, buyCount = 5}, {745, price = 120, buyCount = 3},
  {746, price = 240, buyCount = 1}, {1032, num = 2, price = 90, buyCount = 5}, {1045, price = 150, buyCount = 2},
  {735, price = 30}, {COIN, num = 50000, price = 80},
}})

return {members = members, trainer = trainer}
