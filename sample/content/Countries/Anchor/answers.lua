-- The anchor room. club.anchors.status: 1 it runs, 2 it is over.
local ANCHORS, RUNNING = {1, 2, 3, 4}, 1
local GIFTS = {{id = 1, propId = 1041, price = 0, score = 10}, {id = 2, propId = 1042, price = 0, score = 30},
               {id = 3, propId = 1043, price = 20, score = 100}, {id = 4, propId = 1044, price = 100, score = 600}}
local THANKS = {"谢谢你的支持", "今晚的比赛一起看吧", "你是我最忠实的球迷", "冲鸭，冠军属于我们"}
local MOST_LINES, MOST_PRAISES = 4, 20

function start.anchors()
  return {status = RUNNING, praises = {328, 256, 197, 143}, left = MOST_PRAISES, scores = {0, 0, 0, 0}, bags = {normal = 2, middle = 1, high = 0},
          chat = {{"星语", "欢迎来到世界杯主播间！"}, {"白桦岭", "今晚谁会赢？"}, {"星语", "我看好防守更稳的一方。"}}}
end
function daily.anchors(club)
  club.anchors.left = MOST_PRAISES
  gain{[GIFTS[1].propId] = 3, [GIFTS[2].propId] = 1}
end

local PRIZES, RANK = {"3-714-500#3-420002-30", "3-714-300#3-420002-20", "3-714-200#3-420002-10", "3-713-50000"}, 6
local function prize(rank) return PRIZES[math.min(rank, #PRIZES)] end

function weekly.anchors(club)
  for id, score in ipairs(club.anchors.scores) do
    if score > 0 then gain(prize(RANK)) end
    club.anchors.scores[id] = 0
  end
end

local function say(own, name, words)
  table.insert(own.chat, {name, words})
  if #own.chat > MOST_LINES then table.remove(own.chat, 1) end
end

local function room(own, ...)
  return merge({
    anchorList = list(ANCHORS, function(id) return {anchorId = id, type = 1} end),
    chatList = list(own.chat, function(line)
      return {fromType = flag(line[1] == ""), fromName = line[1], talkDesc = line[2]}
    end)}, ...)
end

local function bags(own)
  return {hignPackageNum = own.bags.high, middlePackageNum = own.bags.middle, normalPackageNum = own.bags.normal}
end

local function giftList()
  return list(GIFTS, function(gift) return {id = gift.id, propId = gift.propId, price = gift.price, giftNum = count(gift.propId)} end)
end

local function thanks(own) return THANKS[own.left % #THANKS + 1] end
local function known(id) return ANCHORS[id] or refuse("没有这位主播") end

answer[1832] = function(asked, club)
  local own = club.anchors
  local id = asked.id > 0 and known(asked.id) or 1
  return room(own, bags(own), {activityStatus = own.status, anchorStatus = 0, countDown = secondsLeft(7), bestNum = own.praises[id],
                               remainNum = own.left, giftList = giftList(), anchorSettleList = own.status == RUNNING and {} or list(ANCHORS, function(n)
    local fan = rival(n + 1)
    return {anchorId = n, serverId = fan.sid, channelId = fan.channel, teamName = fan.teamName}
  end)})
end

answer[1833] = function(asked, club)
  local own, id = club.anchors, known(asked.id)
  if own.left < 1 then refuse("今天的点赞次数已用完") end
  own.left, own.praises[id] = own.left - 1, own.praises[id] + 1
  return room(own, {bestNum = own.praises[id], remainNum = own.left, touchStatus = 1, chatDesc = thanks(own)})
end

answer[1834] = function(asked, club)
  if asked.chatDesc == "" then refuse("请输入聊天内容") end
  say(club.anchors, "", asked.chatDesc)
  say(club.anchors, "星语", thanks(club.anchors))
  return {chatList = room(club.anchors).chatList}
end

answer[1836] = function(asked, club)
  local own, id, gift = club.anchors, known(asked.id), GIFTS[asked.giftId] or refuse("没有这件礼物")
  spend{[gift.price > 0 and DIAMOND or gift.propId] = gift.price > 0 and gift.price or 1}
  did("anchorGift", 1)
  own.scores[id] = own.scores[id] + gift.score
  local kind = gift.id == 4 and "high" or gift.id == 3 and "middle" or "normal"
  own.bags[kind] = own.bags[kind] + 1
  return room(own, bags(own), {touchStatus = 1, chatDesc = thanks(own), anchorShape = gift.id > 2 and gift.id - 1 or 1,
                               addScore = gift.score, diamond = club.diamond, giftList = giftList()})
end

answer[1837] = function(asked, club)
  local own = club.anchors
  known(asked.id)
  local coins = 20000 * own.bags.normal + 50000 * own.bags.middle + 100000 * own.bags.high
  if coins == 0 then refuse("没有可以打开的福袋") end
  own.bags = {normal = 0, middle = 0, high = 0}
  return merge(bags(own), {propList = gain{[COIN] = coins, [717] = 2}})
end

answer[1835] = function(asked, club)
  local id = known(asked.id)
  local own = club.anchors.scores[id]
  local ranks = list(range(1, 20), function(n)
    local fan = rival(n + id)
    return {anchorId = id, channelId = fan.channel, serverId = fan.sid, rank = n, uid = fan.uid, teamIcon = fan.icon, teamName = fan.teamName,
            score = 21000 - 1000 * n, propList = goods(prize(n))}
  end)
  if own > 0 then
    merge(ranks[RANK], {uid = club.uid, teamIcon = club.icon, teamName = club.teamName, channelId = club.channel, serverId = club.sid,
                     score = own})
  end
  return {userRank = own > 0 and RANK or 0, userScore = own, rankList = ranks}
end
