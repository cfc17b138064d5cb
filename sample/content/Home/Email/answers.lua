-- The mail box. A club stores the numbers of its open mails, the time at which each came, and the prizes that each
-- brought. Functions of require "Email":
--   mails.prize(1352, "巅峰竞技")    adds a kind of mail; its number is that of the request for its list of prizes
--   mails.prize(1756, "超值购", "...")    the same with a text of its own
--   mails.send(club, 1352, goods)
--   mails.season(1033, "世界排名", 10, present, settle)
--       On the first day after a season, clubs of that level get its prize. present(club) returns the season's number.
--       settle(club, number) ends a season and returns the goods won, if any; it is also called for seasons in which
--       the player was away.
--   mails.won(bands, 7)              goods for a rank, from a response's list of {lastRank, propList}; none for rank 0
local friends, show, attempt = require "Friend/friends", require "Show", require("club/registry").attempt
local SYSTEM, MINE, FRIENDS, SEASON = 1, 2, 3, 4
local LETTER, GOODS, REPORT, FRIEND_REQUEST, FRIEND_MESSAGE, WELCOME, CLAN_REQUEST = 1, 2, 3, 4, 5, 6, 7

local function prize(tab, title, desc, given, more) return merge({type = tab, annex = GOODS, title = title, desc = desc, goods = given}, more or {}) end
local function gift(from) return prize(FRIENDS, "好友的鼓舞", "%s 为你加油，送来体力。", {[TILI] = 2}, {from = from}) end

-- "from" is a rival, whose name replaces %s.
local MAILS = {
  prize(MINE, "新赛季礼包", "新赛季开始了，球迷送来了一份礼物。", {[COIN] = 20000, [981] = 5}),
  prize(MINE, "每日登录礼包", "欢迎回来，请收下今天的礼物。", {[742] = 3}, {days = 7}),
  prize(MINE, "杯赛晋级奖励", "球队在杯赛中晋级，球迷送来了贺礼。", {[DIAMOND] = 50, [717] = 10, [982] = 2, [1002] = 3}, {minType = 2}),
  gift(1), gift(2),
  {type = MINE, annex = REPORT, from = 1, special = "4601", title = "天梯战报", desc = "%s 前来挑战，你以 3:1 获胜。"},
  {type = MINE, annex = CLAN_REQUEST, from = 21, title = "战队申请", desc = "%s 申请加入战队。"},
  {type = MINE, annex = REPORT, from = 3, title = "友谊赛战报", desc = "%s 与你的球队 1:1 握手言和。"},
  {type = MINE, annex = LETTER, title = "球探的来信", desc = "球探发现了几名值得关注的新人。",
   text = "主教练，这一周我跑了六座城市，看了十一场青年比赛。\n\n有一名左边锋速度惊人，还有一名门将扑出了两个点球。别的俱乐部也在打听他们，请尽早到招募大厅看一看。"},
  prize(MINE, "商业大亨奖励", "你在商业大亨中获得的奖励已送达。", {[737] = 20, [COIN] = 5000}, {days = 3}),
  prize(MINE, "充值返利", "感谢支持，返还的钻石请查收。", {[DIAMOND] = 120}),
  {type = FRIENDS, annex = FRIEND_REQUEST, from = 17, title = "好友申请", desc = "%s 想和你成为好友。"},
  {type = FRIENDS, annex = FRIEND_MESSAGE, from = 4, title = "%s", desc = "今晚来踢场友谊赛吧"},
  {type = FRIENDS, annex = FRIEND_REQUEST, from = 18, title = "好友申请", desc = "%s 想和你成为好友。"},
  gift(5), gift(6), gift(7),
  prize(SEASON, "赛季结算奖励", "上个赛季已经结束，这是你应得的奖励。", {[DIAMOND] = 200, [754] = 1}, {days = 14}),
  {type = SEASON, annex = LETTER, title = "新赛季开幕", desc = "新赛季今天开幕，祝你旗开得胜。",
   text = "新赛季今天开幕，联赛积分已经清零，各队重新站在同一条起跑线上。\n\n赛季结束时将按最终排名发放奖励。调整好阵容，祝你的球队旗开得胜！"},
  {type = SYSTEM, annex = LETTER, minType = 106, title = "版本更新说明", desc = "新版本带来了这些变化。",
   text = ("各位教练：\n\n本次更新调整了联赛的赛程，每晚20:30进行一轮，业余联赛为每天14:00。\n\n杯赛的奖励有所提高，夺冠即可获得大量钻石。\n\n" ..
           "赛季结束后的第一天早上，奖励会通过邮件送达。\n\n好友每天可以互相鼓舞十次。\n\n聊天中可以屏蔽和举报不当的发言。\n\n感谢你一直以来的支持！")},
  {type = SYSTEM, annex = WELCOME, title = "给新教练的信", desc = "欢迎来到俱乐部，先读一读这封信吧。"},
}

local FIRST = range(1, #MAILS)  -- those that a club may begin with
local seasons, mails = {}, {}

function start.mails() return by{newcomer = {#FIRST}, manager = range(1, 5), veteran = FIRST} end

function start.mailTimes()
  local between = by{newcomer = 0, manager = 5400}
  return list(FIRST, function(id) return now() - id * between end)
end
function start.mailGoods() return {} end

function mails.prize(id, name, desc)
  MAILS[id] = prize(MINE, name .. "奖励", desc or "你在" .. name .. "中获得的奖励已送达。", {})
end

local function timeLeft(club, id) return MAILS[id].days and club.mailTimes[id] + MAILS[id].days * DAY - now() end

local function removeExpired(club)
  club.mails = list(club.mails, function(id) return (timeLeft(club, id) or 1) > 0 and id or nil end)
end

-- If the club still has this mail, the goods are added to it.
function mails.send(club, id, won)
  if not find(list(club.mails, function(held) return {id = held} end), {id = id}) then
    table.insert(club.mails, id)
    club.mailTimes[id], club.mailGoods[id] = now(), nil
  end
  for _, one in ipairs(won or {}) do
    club.mailGoods[id] = club.mailGoods[id] or {}
    table.insert(club.mailGoods[id], one)
  end
end

function mails.won(bands, rank)
  for _, band in ipairs(rank > 0 and bands or {}) do
    if rank <= band.lastRank then return band.propList end
  end
end

function mails.season(id, name, level, present, settle)
  mails.prize(id, name)
  MAILS[id].type = SEASON
  seasons[id] = {level = level, present = present, settle = settle}
end
function start.seasonsPaid(club)
  local paid = {}
  for id, season in pairs(seasons) do paid[id] = season.present(club) end
  return paid
end

-- Each morning brings the gift of the day, and those of the friends.
function daily.mails(club)
  removeExpired(club)
  for _, id in ipairs(by{newcomer = {2}, manager = {2, 4, 5}}) do mails.send(club, id) end
  for id, season in sorted(seasons) do
    attempt({place = "the season of " .. id}, function()
      local present = season.present(club)
      local first = club.level >= season.level and club.seasonsPaid[id] or present
      club.seasonsPaid[id] = present
      for number = first, present - 1 do
        local won = season.settle(club, number)
        if won then mails.send(club, id, won) end
      end
    end)
  end
end

function login.mails(data, club) data.newCount = #club.mails end
extend(1037, function(data, _, club) data.count = #club.mails end)

-- An application to the clan shows the ratings of the club's three lines.
local function signature(mail, sender)
  if mail.annex ~= CLAN_REQUEST then return sender.teamName end
  local lines = ratings(sender)
  return lines.front .. "-" .. lines.mid .. "-" .. lines.back
end

local function worded(mail, text) return mail.from and text:format(rival(mail.from).teamName) or text end

local function take(club, id)
  for place, held in ipairs(club.mails) do
    if held == tonumber(id) then return merge({}, MAILS[table.remove(club.mails, place)], {goods = club.mailGoods[held]}) end
  end
  refuse("这封邮件已经过期")
end

-- A mail that brings the prizes of several seasons lists each kind of goods once.
local function pay(mail)
  local all = {}
  for _, one in ipairs(goods(mail.goods or {})) do
    local same = find(all, {type = one.type, id = one.id})
    if same then same.num = same.num + one.num else table.insert(all, one) end
  end
  return list(gain(all), function(one) return merge(one, {icon1 = 0, icon2 = 0, icon3 = "", desc = ""}) end)
end

answer[1039] = function(_, club)
  removeExpired(club)
  return bare{code = 200, msg = "", data = list(club.mails, function(id)
    local mail = MAILS[id]
    local sender = mail.from and rival(mail.from) or {uid = "0", teamName = ""}
    return {id = tostring(id), type = mail.type, minType = mail.minType or 0, fromId = sender.uid, toId = club.uid,
            fromName = signature(mail, sender), toName = club.teamName, title = worded(mail, mail.title), annex = mail.annex,
            addTime = date(club.mailTimes[id], "%m-%d %H:%M"), desc = worded(mail, mail.desc), special = mail.special or "0",
            ignore = flag(mail.goods), remainingTime = timeLeft(club, id) or 0}
  end)}
end

local function open(asked, club)
  local mail = take(club, asked.newsId)
  return {desc = mail.text or worded(mail, mail.desc), list = pay(mail)}
end
answer[1040] = open
answer[1041] = open

answer[1610] = function(asked, club)
  local data = {awardList = {}, newsIdList = {}}
  for _, id in ipairs(numbers(tostring(asked.newsId))) do
    if MAILS[id] and MAILS[id].goods then
      for _, one in ipairs(pay(take(club, id))) do table.insert(data.awardList, one) end
      table.insert(data.newsIdList, tostring(id))
    end
  end
  return data
end

local function discard(asked, club) take(club, asked.newsId) end
answer[1109] = discard
answer[1117] = discard

answer[1746] = function(asked, club) require("Clan").decide(club, take(club, asked.newsId).from, asked.type == 1) end

answer[1116] = function(asked, club) friends.add(club, rival(take(club, asked.newsId).from).uid) end

local function discardAll(club, goes)
  club.mails = list(club.mails, function(id) return not goes(MAILS[id]) and id or nil end)
end

answer[1122] = function(asked, club) discardAll(club, function(mail) return mail.type == asked.type and not mail.goods end) end

extend(1622, function(_, asked, club)
  discardAll(club, function(mail) return mail.annex == FRIEND_REQUEST and rival(mail.from).uid == asked.toId end)
end)

answer[1164] = function(asked, club)
  discardAll(club, function(mail) return mail.special == tostring(asked.matchId) end)
  return show.watch(eleven(rival(1)), eleven(club), "1:3")
end

return mails
