-- Lending players. The clan's state has "lent", ids of the player's cards, and "borrowed", numbers of offers.
local clans = require "Clan"
local OFFERS, PAGE, MAY_BORROW, MAY_LEND = 22, 9, 3, 4

local function leases(club)
  local clan = clans.own(club)
  clan.borrowed = clan.borrowed or {2}
  clan.lent = list(clan.lent or list({10, 9}, function(position) return (find(club.cards, {position = position}) or {}).id end),
                   function(id) return club.cards[id] and id end)
  return clan
end

local function placeOf(numbers, wanted)
  for place, number in ipairs(numbers) do
    if number == wanted then return place end
  end
end

local function change(numbers, number, wanted, most)
  local place = placeOf(numbers, number)
  if not wanted then return table.remove(numbers, place or refuse("没有这名球员")) end
  if place then refuse("这名球员已经在名单中") end
  if #numbers >= most then refuse("名额已满") end
  table.insert(numbers, number)
end

local function isTaken(n) return n % 7 == 5 end  -- by another member

local function offer(club, n)
  local owner = rival(n % 12 + 1)
  local borrower = placeOf(leases(club).borrowed, n) and club or isTaken(n) and rival(13)
  return {id = tostring(250000 + n), uid = owner.uid, indexId = n, playerId = 10030000 + owner.club * 100 + 11 - n % 11,
          level = 60 - n, star = 6 - n % 3, gradation = 0, skinId = 0, comment = 2100 - 35 * n, status = flag(borrower),
          rentUid = borrower and borrower.uid or "", rentName = borrower and borrower.teamName or ""}
end

answer[1721] = function(asked, club)
  local borrowed = leases(club).borrowed
  local function form(n) return offer(club, n) end
  return {currNum = #borrowed, limitNum = MAY_BORROW, maxPage = math.ceil(OFFERS / PAGE), rentInList = list(borrowed, form),
          rentList = list(range(PAGE * (asked.page - 1) + 1, math.min(OFFERS, PAGE * asked.page)), form), playerReformAdd = {}}
end

answer[1723] = function(asked, club)
  if isTaken(asked.indexId) then refuse("这名球员已被租走") end
  change(leases(club).borrowed, asked.indexId, asked.status == 1, MAY_BORROW)
end

answer[1720] = function(_, club)
  local lent = leases(club).lent
  return {currNum = #lent, limitNum = MAY_LEND, playerReformAdd = {}, rentOutList = list(lent, function(id, place)
    local card, borrower = ownCard(id), place == 1 and rival(1)
    return {id = tostring(id), uid = club.uid, indexId = OFFERS + place, playerId = card.playerId, level = card.level,
            star = card.star, gradation = card.gradation, skinId = card.skinId, comment = 30 * card.level,
            status = flag(borrower), rentUid = borrower and borrower.uid or "", rentName = borrower and borrower.teamName or ""}
  end)}
end

answer[1722] = function(asked, club) change(leases(club).lent, ownCard(asked.id).id, asked.status == 1, MAY_LEND) end
answer[1724] = function(_, club) clans.own(club) end
