-- Red envelopes. The id of each activity is 5200 plus its type. The player pays for sent envelopes from a separate
-- purse, so that the chat's envelopes cost no diamonds. "taken": when the player has taken his share, by the id of the
-- envelope's message; the id is negative if the envelope has a phrase.
local friends, chat = require "Friend/friends", require "Chat"
local DIAMONDS, PHRASES = 70, 97
local SHARE, PHRASE = 38, 3
local TYPED = {"绿茵场上见", "冠军属于我们", "进球进球再进球", "一路长虹", "永不言弃", "球场见真章", "胜利就在前方"}

activity[DIAMONDS], activity[PHRASES] = 5200 + DIAMONDS, 5200 + PHRASES

function start.envelopes() return {sent = 0, purse = 2600, taken = {}, shares = 0} end
daily.envelopes = {sent = 0}
after(DIAMOND, function(diamonds, club) club.envelopes.purse = club.envelopes.purse + math.floor(diamonds / 5) end)

-- ---- diamonds without a phrase
local function ranks(first)
  return list(range(1, 3), function(n)
    local team = rival(first + n)
    return {rank = n, uid = team.uid, teamName = team.teamName, diamond = math.floor(6000 / n), honorList = friends.honours(team),
            propList = goods{[717] = 60 / n}}
  end)
end

answer[1758] = function(_, club)
  local own = club.envelopes
  return {usedDiamond = 500 * own.sent, awardDiamond = own.shares, remainCount = 3 - own.sent, redBagDiamond = 500,
          countDown = secondsLeft(7), usedRankList = ranks(0), awardRankList = ranks(4)}
end

answer[1759] = function(asked, club)
  if club.envelopes.sent >= 3 then refuse("红包数量不足") end
  chat.sendEnvelope(club, asked.type == 1)
  club.envelopes.sent = club.envelopes.sent + 1
  return object()
end

local function taker(team, diamonds, at, lucky)
  return {awardUid = team.uid, awardTeamName = team.teamName, awardDiamond = diamonds, teamIcon = team.icon, luckStatus = flag(lucky),
          gainDate = date(at, "%Y-%m-%d"), gainTime = date(at, "%H:%M:%S"), honorList = friends.honours(team)}
end

local function envelope(asked, club)
  local sender, sentAt = chat.envelopeSender(club, asked.chatId, 2)
  local takenAt = club.envelopes.taken[asked.chatId]
  local share = takenAt and SHARE
  local takers = {taker(rival(3), 66, sentAt, true), taker(rival(4), 12, sentAt)}
  if share then takers[3] = taker(club, share, takenAt) end
  return {status = flag(share), remainCount = 10 - #takers, remainDiamond = 422 - (share or 0), usedTeamName = sender.teamName,
          usedTeamIcon = sender.icon, totalCount = 10, minType = 2, diamond = share or 0, awardList = takers,
          honorList = friends.honours(sender)}
end

answer[1760] = envelope

answer[1761] = function(asked, club)
  local own = club.envelopes
  if own.taken[asked.chatId] then refuse("已经领取过了") end
  own.taken[asked.chatId], own.shares = now(), own.shares + SHARE
  gain{[DIAMOND] = SHARE}
  return envelope(asked, club)
end

answer[1772] = function()
  return {newsList = list(range(1, 4), function(n)
    return {teamName = rival(n).teamName, awardTeamName = rival(n + 4).teamName, diamond = 20 * n}
  end)}
end

-- ---- envelopes with a phrase, and lucky ones
local function state(club)
  return {remainTime = secondsLeft(7), awardCount = 10, awardDiamond = 500, myDiamond = club.envelopes.purse, redueDiamond = 100,
          addDiamond = 20}
end

answer[2014] = function(_, club) return state(club) end

answer[2016] = function(asked, club)
  if asked.awardDiamond > club.envelopes.purse then refuse("红包钻石不足") end
  club.envelopes.purse = club.envelopes.purse - asked.awardDiamond
  chat.sendEnvelope(club, asked.type == 2, asked.passwordId)
  return state(club)
end

-- Returns an envelope of the chat. These have a phrase.
local function phraseEnvelope(asked, club)
  local takenAt, sent = club.envelopes.taken[-asked.chatId], chat.envelope(club, asked.chatId)
  local share, sender, sentAt = takenAt and SHARE, chat.envelopeSender(club, asked.chatId, 1)
  local function one(team, diamonds, at, lucky)
    return {teamName = team.teamName, teamIcon = team.icon, awardDiamond = diamonds, luckStatus = flag(lucky),
            updateDate = date(at, "%Y-%m-%d"), updateTime = date(at, "%H:%M:%S")}
  end
  local takers = {one(rival(5), 88, sentAt, true), one(rival(6), 12, sentAt)}
  if share then takers[3] = one(club, share, takenAt) end
  return {diamond = club.diamond, awardStatus = share and 2 or 1, teamName = sender.teamName, teamIcon = sender.icon,
          passwordId = sent and sent.phrase or PHRASE, maxCount = 10, awardCount = #takers, remainDiamond = 400 - (share or 0), myDiamond = share or 0,
          awardList = takers}
end

answer[2017] = phraseEnvelope

answer[2018] = function(asked, club)
  if club.envelopes.taken[-asked.chatId] then refuse("已经领取过了") end
  local sent = chat.envelope(club, asked.chatId)
  local phrase = TYPED[sent and sent.phrase or PHRASE]
  if phrase and tostring(asked.passwordDesc) ~= phrase then refuse("口令不正确") end
  club.envelopes.taken[-asked.chatId] = now()
  gain{[DIAMOND] = SHARE}
  return phraseEnvelope(asked, club)
end
