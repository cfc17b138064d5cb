-- The capricious cards. club.caprice has the tickets, souls, the cards of the collection, the number of draws, and the
-- claimed awards. "over" shows the final ranking.
local SOUL, TICKET_PRICES, DIAMOND_PRICES, SOULS = 570001, {1, 9}, {60, 540}, 3
local GIFT, EVERY_DRAWS, PLACES = 5, 10, 20
local LOCKED, READY, TAKEN = 0, 1, 2
local READY_AGAIN, LOCKED_AGAIN = 0, 1  -- after a claim, the response uses other numbers
local GIFTS = {{5, "717-10"}, {15, "714-50#701-2"}, {25, "717-30#701-5"}, {40, "714-200"}, {54, "714-500#701-20"}}
local SUITS = {{"黑桃", "701-5"}, {"红桃", "717-50"}, {"梅花", "713-100000"}, {"方块", "714-100"}}

activity[84] = 5284

function start.caprice()
  return merge({drawn = 0, rounds = 0, claimed = {}, over = false},
               by{newcomer = {tickets = 1, souls = 0, lit = {}}, manager = {tickets = 12, souls = 45, lit = {[103] = 1, [204] = 1, [305] = 1, [408] = 1}},
                  veteran = {tickets = 60, souls = 900, lit = {[103] = 1, [104] = 1, [105] = 1, [106] = 1, [212] = 1, [213] = 1, [315] = 1}}})
end

local function deck() return rows("common_capricious_card_info", {}, "sort") end
local function isLit(own, id) return own.lit[id] or own.lit[tostring(id)] end
local function collected(own)
  local sum = 0
  for _ in pairs(own.lit) do sum = sum + 1 end
  return sum
end

-- Returns the ranking, and the club's rank.
local function places(own)
  local all, ownRank = ranking(list(range(1, 12), function(n) return 55 - 3 * n end), collected(own))
  return list(range(1, PLACES), function(rank)
    local place = all[rank] or {team = {uid = "", teamName = "", icon = rival(rank).icon}, score = 0}
    return {rank = rank, uid = place.team.uid, teamName = place.team.teamName, icon = place.team.icon, collect = place.score,
            propList = goods(rank <= 3 and "714-" .. 800 - rank * 200 .. "#701-10" or "714-100")}
  end), ownRank
end

local mails, RANKS = require "Email", 1922
mails.prize(RANKS, "任性抽卡")
function weekly.caprice(club)
  local all, rank = places(club.caprice)
  if all[rank] then mails.send(club, RANKS, all[rank].propList) end
  merge(club.caprice, {drawn = 0, rounds = 0, claimed = {}, lit = {}})
end

answer[1916] = function(_, club)
  local own = club.caprice
  local all, ownRank = places(own)
  return {countDown = secondsLeft(7), diamond = club.diamond, ticketNum = own.tickets, showStatus = flag(own.over), ticketOne = TICKET_PRICES[1],
          ticketTen = TICKET_PRICES[2], diamondOne = DIAMOND_PRICES[1], diamondTen = DIAMOND_PRICES[2], myRanking = ownRank,
          myPropList = own.over and all[ownRank] and all[ownRank].propList or {}, rankingRespList = own.over and all or {}}
end

answer[1917] = function(_, club)
  local own, lit = club.caprice, {}
  for _, card in ipairs(deck()) do
    if isLit(own, card.id) then lit[#lit + 1] = {cardId = card.id} end
  end
  return {cardSoul = {type = ITEM, id = SOUL, num = own.souls}, showStatus = flag(own.over), collect = collected(own), userCardList = lit}
end

answer[1918] = function(asked, club)
  local own, cards, all, souls = club.caprice, {}, deck(), 0
  local size = asked.extractNum == 10 and 2 or 1
  if own.over then refuse("抽卡已经结束") end
  if asked.extractType == 0 then
    if own.tickets < TICKET_PRICES[size] then refuse("抽卡券不足") end
    own.tickets = own.tickets - TICKET_PRICES[size]
  else
    spend{[DIAMOND] = DIAMOND_PRICES[size]}
  end
  for n = 1, asked.extractNum do
    own.drawn = own.drawn + 1
    local card = all[own.drawn * 17 % #all + 1]
    cards[n] = {cardId = card.id, cardStatus = flag(not isLit(own, card.id))}
    souls = souls + (isLit(own, card.id) and card.decompose_num or SOULS)
    own.lit[card.id] = 1
  end
  own.souls = own.souls + souls
  return {diamond = club.diamond, ticketRemainNum = own.tickets, cardSoul = {type = ITEM, id = SOUL, num = souls}, getCardList = cards}
end

answer[1919] = function(asked, club)
  local own, card = club.caprice, row("common_capricious_card_info", {id = asked.cardId}) or refuse("没有这张纸牌")
  if isLit(own, card.id) or own.souls < card.compose_num then refuse("卡魂不足") end
  own.souls = own.souls - card.compose_num
  own.lit[card.id] = 1
  return {cardSoul = own.souls, collect = collected(own)}
end

local function awards(own)
  local all = {}
  local function add(id, type, text, have, need, prize)
    local state = own.claimed[id] and TAKEN or have >= need and READY or LOCKED
    all[#all + 1] = {id = id, type = type, desc = text, num = have, demand = need, packageStatus = state, propList = goods(prize)}
  end
  for id, gift in ipairs(GIFTS) do add(id, GIFT, "", collected(own), gift[1], gift[2]) end
  add(6, 1, "每抽取十张纸牌", own.drawn - own.rounds * EVERY_DRAWS, EVERY_DRAWS, "717-5#713-20000")
  for suit, award in ipairs(SUITS) do
    local have = 0
    for number = 3, 15 do have = have + flag(isLit(own, suit * 100 + number)) end
    add(6 + suit, 2, "集齐全部" .. award[1], have, 13, award[2])
  end
  return all
end

answer[1920] = function(_, club)
  return {collect = collected(club.caprice), maxCollectDemand = GIFTS[#GIFTS][1], awardRespList = awards(club.caprice)}
end

answer[1921] = function(asked, club)
  local own = club.caprice
  local award = awards(own)[asked.awardId] or refuse("没有这个奖励")
  if award.packageStatus ~= READY or award.type ~= asked.awardType then refuse("还不能领取") end
  if award.type ~= 1 then
    own.claimed[award.id] = true
    return {awardStatus = TAKEN, awardList = gain(award.propList)}
  end
  own.rounds = own.rounds + 1
  return {awardStatus = award.num - award.demand >= award.demand and READY_AGAIN or LOCKED_AGAIN, awardList = gain(award.propList)}
end

answer[RANKS] = function(_, club)
  local all, ownRank = places(club.caprice)
  return {myCollect = collected(club.caprice), myRanking = ownRank, rankingRespList = all}
end
