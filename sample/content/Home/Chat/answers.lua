-- The chat. The other clubs say the lines of a script, one more with each poll. A national team's room has three
-- requests:
--   require("Chat").room(1902, 1904, 1903)  -- first messages, poll, send
local friends, society = require "Friend/friends", require "Society"
local HORN, HORN_OFFER, HORN_PRICE, FIRST_LINES = 1002, 460001, 10, 20
local NOTICE, DIAMOND_ENVELOPE, PHRASE_ENVELOPE, LUCKY_ENVELOPE = 1, 2, 50000, 50001
local TRAINING = 32  -- the jump to the training of the society
local chat = {}

local WORLD = {
  "今晚八点半联赛开球，都来看啊", "刚抽到一张五星中锋，手气不错！", "433 打 442 该用什么战术？", "边路突破加高位逼抢，试试就知道了",
  {" 在招募中获得了传奇球员，实力大增！", type = NOTICE}, "战队还有三个空位，每天活跃的来",
  "门将的装备先强化手套还是护腿？我试了两天也没看出差别，有没有懂的朋友讲一讲", "先手套，扑救加得多",
  {"夺冠了，给大家发个红包", type = DIAMOND_ENVELOPE}, "谢谢老板🌹", "互加好友，每天鼓舞",
  {" 开启了球员集训，快来参加吧！", type = NOTICE, jump = TRAINING}, "天梯又掉了两名，太难了",
  {"口令红包：进球进球再进球", type = PHRASE_ENVELOPE}, "补时绝杀⚽，心脏受不了😂",
}
local CLUB = {"大家好，记得维护球场", "争霸赛九点半开球，别忘了助威", "收到，阵容已经调好", "谁有多余的中卫碎片？", "我这里有，等下给你",
              {" 开启了球员集训，快来参加吧！", type = NOTICE, jump = TRAINING}, "球场争夺还有免费次数，没打的抓紧", "欢迎新来的朋友！"}
local TEAM = {"下一轮的对手中场很强", "那我换成五中场", "我的前锋伤了，先借一个", "签到别忘了", "这周的目标是前八",
              {" 为战队赢得了一场胜利！", type = NOTICE}, "漂亮👍🏽，继续保持"}
local NATION = {"下一场的对手中场很强", "那就换成五中场", "友谊赛还有次数，谁来踢一场？", "我的前锋伤了，先上替补", "为国家队加油！",
                "这次的目标是四强", "漂亮，继续保持"}

-- "sent": the messages that stay in their room until the day ends: the club's own, and the envelopes of the scripts.
function start.chat() return {said = 0, unread = by{newcomer = 0, manager = 5}, heard = {}, sent = {}} end
daily.chat = {sent = {}}

extend(1037, function(data, _, club) data.chatCount = club.chat.unread end)

local function message(club, sender, more, secondsAgo)
  club.chat.said = club.chat.said + 1
  return merge({newsId = club.chat.said, uid = sender.uid, teamName = sender.teamName, teamIcon = sender.icon, level = sender.level,
                privilege = 1, leagueRank = 0, guildStatus = 0, type = 0, jump = 0, honorList = friends.honours(sender),
                time = date(now() - (secondsAgo or 0), "%H:%M:%S")}, more)
end

local PAUSE = 47  -- seconds between two lines of a script

-- Adds the messages that stay in this room, each behind the lines that are as old or older. "anew": also those that were
-- added before.
local function addSent(club, room, lines, anew)
  for _, sent in ipairs(club.chat.sent) do
    if sent.channel == room and (anew or sent.isNew) and not friends.isShielded(club, sent.message.uid) then
      local place, at = #lines + 1, sent.at or 0  -- older clubs have no time
      while lines[place - 1] and lines[place - 1].at > at do place = place - 1 end
      table.insert(lines, place, {at = at, message = copy(sent.message)})
      sent.isNew = false
    end
  end
  return list(lines, function(line) return line.message end)
end

-- Returns the next lines of a script, or its first ones if "anew" is true, and among them the messages that stay in the
-- room. The first lines were said before the chat was opened, a later one is said now. Each envelope is sent once a day.
local function hear(club, room, script, howMany, anew)
  local first = anew and 0 or club.chat.heard[room] or 0
  club.chat.heard[room] = first + howMany
  return addSent(club, room, list(range(first + 1, first + howMany), function(n)
    local place, sender = (n - 1) % #script + 1, rival(n * 5 % 11 + 1)
    local line = script[place]
    if type(line) == "table" and line.jump == TRAINING then sender = society.trainer(club) end
    if not sender or friends.isShielded(club, sender.uid) then return end
    local said = type(line) == "table" and {desc = line[1], type = line.type, jump = line.jump} or {desc = line}
    if script == TEAM or script == NATION then merge(said, {sid = sender.sid, channel = sender.channel}) end
    local isEnvelope = (said.type or NOTICE) ~= NOTICE
    if isEnvelope and find(club.chat.sent, {channel = room, envelope = place}) then return end
    local secondsAgo = anew and (howMany + 1 - n) * PAUSE or 0
    local heard = {at = now() - secondsAgo, message = message(club, sender, said, secondsAgo)}
    if not isEnvelope then return heard end
    table.insert(club.chat.sent, merge(heard, {channel = room, isNew = true, envelope = place}))
  end), anew)
end

local function keepSent(club, room, isNew, said, phrase)
  table.insert(club.chat.sent, {channel = room, isNew = isNew, at = now(), message = said, phrase = phrase})
  return said
end

-- The club's envelopes and messages stay in their channel until the day ends. "phrase" is the number of a phrase, or 0
-- for a lucky envelope.
function chat.sendEnvelope(club, toClub, phrase)
  local type = not phrase and DIAMOND_ENVELOPE or phrase > 0 and PHRASE_ENVELOPE or LUCKY_ENVELOPE
  keepSent(club, toClub and "clubNewsList" or "worldNewsList", true, message(club, club, {type = type, desc = "给大家发个红包"}),
           phrase or 0)
end

-- Returns an envelope of today as {message, at, phrase}, or nil. Those of other clubs have no "phrase".
function chat.envelope(club, newsId)
  for _, sent in ipairs(club.chat.sent) do
    if sent.message.newsId == newsId then return sent end
  end
end

-- Returns the club that has sent an envelope, and when, or the n-th rival and the present time if it isn't of today.
function chat.envelopeSender(club, newsId, n)
  local sent = chat.envelope(club, newsId)
  if not sent then return rival(n), now() end
  return sent.message.uid == club.uid and club or rival(sent.message.uid), sent.at
end

local function channels(club, howMany, anew)
  return {propNum = count(HORN), worldNewsList = hear(club, "worldNewsList", WORLD, howMany, anew),
          clubNewsList = hear(club, "clubNewsList", CLUB, howMany, anew)}
end

answer[1143] = function(_, club)
  club.chat.unread = 0
  return channels(club, FIRST_LINES, true)
end

answer[1145] = function(_, club) return channels(club, 1) end

answer[1144] = function(asked, club)
  if asked.type == 0 then
    if count(HORN) < 1 then refuse("喇叭不足", 306, {goodsId = HORN_OFFER, diamond = HORN_PRICE, num = 1, count = 99}) end
    spend{[HORN] = 1}
  end
  local data, channel = channels(club, 0), asked.type == 0 and "worldNewsList" or "clubNewsList"
  table.insert(data[channel], keepSent(club, channel, false, message(club, club, {desc = tostring(asked.desc)})))
  return data
end

when(1034, {goodsId = HORN_OFFER}, function(_, club)
  spend{[DIAMOND] = HORN_PRICE}
  gain{[HORN] = 1}
  return {coin = tostring(club.coin), diamond = club.diamond, score = club.score}
end)

function chat.room(first, poll, send, script)
  script = script or NATION
  local room = "room" .. first
  answer[first] = function(_, club) return {propNum = count(HORN), list = hear(club, room, script, FIRST_LINES, true)} end
  answer[poll] = function(_, club) return {propNum = count(HORN), list = hear(club, room, script, 1)} end
  answer[send] = function(asked, club)
    local said = message(club, club, {desc = tostring(asked.desc), sid = club.sid, channel = club.channel})
    return {propNum = count(HORN), list = {keepSent(club, room, false, said)}}
  end
end

chat.room(1740, 1742, 1741, TEAM)

return chat
