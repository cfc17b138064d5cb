-- The draw at twelve prizes. One edition costs diamonds, the other the score that recharging gives.
local DIAMONDS, SCORE = 1, 2
local DRAWING, RESULT = 1, 2
local SINGLE, TEN = 1, 2
local LOCKED, READY, TAKEN = 0, 1, 2
local KINDS = {
  [DIAMONDS] = {type = 1, name = "巴神转盘", command = 1124, one = 20, ten = 180},
  [SCORE] = {type = 111, name = "宇宙巴神", command = 2254, one = 10, ten = 90},
}
local PRIZES = {{COIN, 20000}, {717, 5}, {732, 2}, {DIAMOND, 30}, {742, 3}, {981, 5}, {706, 1}, {701, 2}, {COIN, 100000},
                {732, 10}, {DIAMOND, 100}, {717, 20}}
local CHESTS = {{10, "713-50000#717-5"}, {30, "714-50#732-5"}, {60, "714-100#706-3"}, {100, "714-200#701-5"},
                {150, "714-500#701-10#706-5"}}
local PLACES = {"714-2000#701-50", "714-1000#701-30", "714-800#701-20", "714-500", "714-300"}
-- Numbers of draws of the other clubs. A club that overtakes one of them for its prize pays more diamonds than it wins.
local DRAWS = {480, 390, 300, 240, 190, 62, 44, 26}

after("paid", function(diamonds, club) club.bashen[SCORE].score = club.bashen[SCORE].score + diamonds / 10 end)

activity[KINDS[DIAMONDS].type], activity[KINDS[SCORE].type] = 550001, 550111

function start.bashen()
  return {{draws = by{newcomer = 0, manager = 25, veteran = 96}, free = 1, taken = {}, phase = DRAWING},
          {draws = by{newcomer = 0, manager = 8, veteran = 62}, free = 0, taken = {}, phase = DRAWING,
           score = by{newcomer = 0, manager = 30, veteran = 800}}}
end
function daily.bashen(club) club.bashen[1].free = 1 end

local function chest(id, own)
  local need, prize = CHESTS[id][1], CHESTS[id][2]
  return {id = id, count = need, awardList = goods(prize),
          status = own.taken[id] and TAKEN or own.draws >= need and READY or LOCKED}
end

local function waits(own)
  for id = 1, #CHESTS do if chest(id, own).status == READY then return true end end
  return own.phase == DRAWING and own.free > 0
end

local function places(own)
  local places, ownRank = ranking(DRAWS, own.draws)
  places[#places + 1] = {team = {teamName = "", icon = 0}, score = 0}
  return list(places, function(place, rank)
    return {rank = rank, name = place.team.teamName, icon = place.team.icon, matchCount = place.score, type = flag(place.score > 0),
            awardList = goods(PLACES[rank] or "")}
  end), ownRank
end

local mails, RANKS = require "Email", 3  -- command of the ranking, minus the edition's first command
for _, kind in ipairs(KINDS) do mails.prize(kind.command + RANKS, kind.name) end
function weekly.bashen(club)
  for edition, own in ipairs(club.bashen) do
    local _, rank = places(own)
    if PLACES[rank] then mails.send(club, KINDS[edition].command + RANKS, goods(PLACES[rank])) end
    own.draws, own.taken = 0, {}
  end
end

for edition, kind in ipairs(KINDS) do
  answer[kind.command] = function(_, club)
    local own = club.bashen[edition]
    local all, rank = places(own)
    return {remainingType = own.phase, remainingTime = secondsLeft(7), firstName = all[1].name, teamRank = rank,
            matchCount = own.draws, freeCount = own.free, freeDiamond = kind.one, tenDiamond = kind.ten,
            propNum = own.score or 0, firstAwardList = goods(PLACES[1]),
            countAwardList = list(range(1, #CHESTS), function(id) return chest(id, own) end),
            propList = list(PRIZES, function(prize, id) return {id = id, type = ITEM, num = prize[2], icon = prize[1]} end)}
  end

  answer[kind.command + 1] = function(asked, club)
    local own, times = club.bashen[edition], asked.type == TEN and 10 or 1
    if own.phase ~= DRAWING then refuse("活动已经变化", 301) end
    if times == 1 and own.free > 0 then
      own.free = own.free - 1
    elseif edition == DIAMONDS then
      spend{[DIAMOND] = times == 1 and kind.one or kind.ten}
    else
      own.score = own.score - (times == 1 and kind.one or kind.ten)
      if own.score < 0 then refuse("积分不足") end
    end
    local left = edition == DIAMONDS and club.diamond or own.score
    local won = list(range(1, times), function(n)
      local id = (own.draws + n) * 5 % #PRIZES + 1
      return {id = id, type = ITEM, num = PRIZES[id][2], propId = PRIZES[id][1]}
    end)
    for _, one in ipairs(won) do gain{[one.propId] = one.num} end
    own.draws = own.draws + times
    return {matchCount = own.draws, freecount = own.free, diamond = left, awardList = won}
  end

  answer[kind.command + 2] = function(asked, club)
    local own = club.bashen[edition]
    if not CHESTS[asked.id] or chest(asked.id, own).status ~= READY then refuse("现在不能领取") end
    own.taken[asked.id] = true
    return {awardList = gain(CHESTS[asked.id][2])}
  end

  answer[kind.command + RANKS] = function(_, club) return {rankList = (places(club.bashen[edition]))} end
end

for _, poll in ipairs{1520, 1521} do
  extend(poll, function(data, _, club) data.bootStatus = flag(waits(club.bashen[DIAMONDS])) end)
end
extend(1627, function(data, _, club) data.bashenTwoAward = flag(waits(club.bashen[SCORE])) end)
