-- The bag: packages, which are counted goods of their own types, and then the items.
local PACKAGE, GIFT_BOX, CHOICE = 9, 13, 16
local EXP_CARD, DAY = 1147, 24 * 60 * 60

-- A package gives its contents in turn. From a package of choices the player takes one thing.
local PACKAGES = {
  {type = PACKAGE, id = 100001, held = 12, icon = 752, name = "球星卡包", desc = "开出一名四星以上的球员。",
   contents = goods "1-10030704-1#1-10030203-1#1-10030601-1#1-10030209-1"},
  {type = PACKAGE, id = 100002, held = 3, icon = 751, name = "装备补给包", desc = "开出一件装备。",
   contents = goods "2-3114-1#2-3215-1#2-3314-1"},
  {type = PACKAGE, id = 100003, held = 1, icon = 798, name = "赞助商礼包", desc = "里面有一笔运营资金。",
   contents = goods "713-50000"},
  {type = GIFT_BOX, id = 798, held = 2, icon = 798, name = "球迷礼盒", desc = "球迷们送来的心意。", contents = goods "714-20"},
  {type = CHOICE, id = 100004, held = 4, icon = 754, name = "自选材料包", desc = "从六种材料中选择一种。",
   contents = goods "701-5#706-10#717-20#734-3#754-5#981-10"},
}

-- Items that can be opened. Opening a key gives the content of its chest.
local BOXES = {
  [730] = goods "713-2000#981-1", [731] = goods "713-5000#981-2#717-1", [732] = goods "713-10000#742-1#717-2#706-1",
  [751] = goods "714-10", [752] = goods "714-50", [753] = goods "714-200", [798] = goods "713-20000#982-1#742-3#706-2",
}

function start.packages()
  for _, package in ipairs(by{newcomer = {}, manager = PACKAGES}) do
    gain{type = package.type, id = package.id, num = package.held}
  end
  return {opened = 0, expCardsEnd = 0}
end

local function itemForm(id, num)
  local item = row("common_property", {type = id})
  return item and {type = ITEM, id = id, num = num, name = item.name, desc = item.desc, status = flag(id == EXP_CARD or BOXES[id])}
end

local function packageForm(package, num)
  return {
    type = package.type, id = package.id, num = num, icon1 = package.icon, icon2 = package.id, icon3 = "",
    name = package.name, desc = package.desc, status = 1,
    propList = package.type == CHOICE and list(package.contents, function(one, place)
      local form = itemForm(one.id, one.num)
      return {type = one.type, id = one.id, num = one.num, name = form.name, desc = form.desc, optionalId = place}
    end) or nil,
  }
end

local function bag()
  local entries = list(PACKAGES, function(package)
    local num = count(package.id, package.type)
    return num > 0 and packageForm(package, num)
  end)
  for _, item in ipairs(list(theClub().bag, function(num, id) return itemForm(id, num) end)) do
    entries[#entries + 1] = item
  end
  return entries
end

local function take(type, id, num)
  local contents = type == ITEM and BOXES[id] or (find(PACKAGES, {type = type, id = id}) or refuse("这个物品不能打开")).contents
  spend{type = type, id = id, num = num}
  return contents
end

local function give(awards)
  awards = gain(awards)
  return {list = awards, proplist = bag()}
end

local function open(type, id, num)
  local contents, state, awards = take(type, id, num), theClub().packages, {}
  for place = 1, num do
    awards[place] = contents[state.opened % #contents + 1]
    state.opened = state.opened + 1
  end
  return give(awards)
end

answer[1171] = function() return {list = bag()} end
answer[1172] = function(asked) return open(asked.type, asked.id, 1) end
answer[1218] = function(asked) return open(asked.type, asked.id, asked.num) end
answer[1287] = function(asked) return open(GIFT_BOX, asked.id, 1) end

answer[1612] = function(asked)
  local chosen = take(CHOICE, asked.id, asked.num)[asked.optionalId] or refuse("没有这个选项")
  return give{type = chosen.type, id = chosen.id, num = chosen.num * asked.num}
end

answer[2253] = function(asked, club)
  for _, sold in ipairs(goods(asked.propId)) do
    local item = row("common_property", {type = sold.id, sell_status = 1}) or refuse("这个道具不能出售")
    spend(sold)
    gain{[COIN] = item.sell_price * sold.num}
  end
  return {coin = tostring(club.coin)}
end

answer[2239] = function(asked, club)
  spend{[EXP_CARD] = asked.day}
  club.packages.expCardsEnd = math.max(club.packages.expCardsEnd, now()) + asked.day * DAY
  return {teamEndTime = date(club.packages.expCardsEnd)}
end

-- Returns the package of choices as goods for other responses.
return {choice = function(num) return packageForm(find(PACKAGES, {type = CHOICE}), num) end}
