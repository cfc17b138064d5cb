-- Gifts for a player's bond with the club.
local BREAK_ITEM = 1081
local TALKS = {
  {"这是给你的，最近辛苦了。", "谢谢教练，下一场我会拼得更凶。"},
  {"训练里我都看在眼里。", "有您这句话，加练到天黑也值。"},
  {"球队离不开你。", "这里就是我的家，我哪儿也不去。"},
}

function start.bonds()  -- by player id
  return by{newcomer = {}, manager = {[10030110] = {level = 23, exp = 51000}, [10030107] = {level = 14, exp = 18300},
                                      [10030101] = {level = 8, exp = 5700}}}
end
function start.gifts() return {} end  -- by card id: the day, and the number given of each item

function login.bonds(data, club)
  data.playerFetterList = list(club.bonds, function(bond, playerId) return merge({playerId = playerId}, bond) end)
end

local function givenToday(club, card)
  if (club.gifts[card.id] or {}).day ~= today() then club.gifts[card.id] = {day = today(), counts = {}} end
  return club.gifts[card.id].counts
end

local function levelRow(level) return row("common_player_fetter_favor_level", {level = level}) end

-- A level is complete when the bond has its row's experience. At a level with a price the bond stops until the price is
-- paid.
local function rise(bond)
  while bond.exp >= levelRow(bond.level).exp do
    local now = levelRow(bond.level)
    if now.break_num > 0 or not levelRow(bond.level + 1) then
      bond.exp = now.exp
      return
    end
    bond.level = bond.level + 1
  end
end

local function give(club, card, item, num)
  club.bonds[card.playerId] = club.bonds[card.playerId] or {level = 1, exp = 0}
  local bond, given = club.bonds[card.playerId], givenToday(club, card)
  if item == BREAK_ITEM then
    local now = levelRow(bond.level)
    if now.break_num < 1 or bond.exp < now.exp or not levelRow(bond.level + 1) then refuse("还不能突破") end
    spend{[item] = now.break_num}
    bond.level = bond.level + 1
    return
  end
  local gift = row("common_player_fetter_gift", {prop_id = item}) or refuse("这不是礼物")
  if not levelRow(bond.level + 1) then refuse("好感已达到最高等级") end
  spend{[item] = num}
  local full = gift.num < 0 and num or math.max(0, math.min(num, gift.num - (given[item] or 0)))
  bond.exp, given[item] = bond.exp + full * gift.exp + (num - full) * gift.decay_num, (given[item] or 0) + num
  rise(bond)
end

local function thanks(asked, club, card)
  local bond, id = club.bonds[card.playerId] or refuse("请选择礼物"), asked.lastPlayerTalkId % #TALKS + 1
  return {awardStatus = 0, level = bond.level, exp = bond.exp, player = {zhanli = powerOf(card)},
          talk = {managerTalkId = id, managerTalk = TALKS[id][1], playerTalkId = id, playerTalk = TALKS[id][2]}}
end

answer[1968] = function(asked, club)
  local known = club.gifts[ownCard(asked.playerId).id]
  return {giftList = list(known and known.day == today() and known.counts or {},
                          function(num, item) return {propId = item, num = num} end)}
end

answer[1967] = function(asked, club)
  local card = ownCard(asked.playerId)
  give(club, card, asked.propId, asked.propNum)
  return merge(thanks(asked, club, card),
               {propTodayNum = givenToday(club, card)[asked.propId] or 0, remainPropNum = count(asked.propId)})
end

answer[1999] = function(asked, club)
  local card = ownCard(asked.playerId)
  local remaining = list(goods(tostring(asked.propStr)), function(gift)
    give(club, card, gift.id, gift.num)
    return {propId = gift.id, remainNum = count(gift.id), propTodayNum = givenToday(club, card)[gift.id]}
  end)
  return merge(thanks(asked, club, card), {remainPropList = remaining})
end
