-- The world tour. club.tour: the city, how far the club has come, and whose packages it has bought.
local CITIES = {"晨港", "雪松城", "琥珀湾", "白桦镇", "风车堡", "葡萄谷", "灯塔岛", "沙海城", "雨林港", "高原城", "星落湾"}

function start.tour() return {city = by{newcomer = 1, manager = 1, veteran = 4}, reached = by{newcomer = 1, manager = 1, veteran = 4}, bought = {[1] = true}} end

local function package(city) return {[COIN] = 20000 * city, [717] = 5 + city, [420001] = 10 * city} end
local function price(city) return 50 + 10 * city end

local function stateOf(own, city)
  return own.bought[city] and 2 or flag(city <= own.reached)
end

local function place(own)
  return {currCityId = own.city, price = price(own.city), packageName = CITIES[own.city] .. "纪念礼包", propList = goods(package(own.city))}
end

local function route(own)
  return merge(place(own), {userCityList = list(CITIES, function(name, id)
    return {id = id, name = name, nextId = id < #CITIES and id + 1 or 0, status = stateOf(own, id)}
  end)})
end

answer[1854] = function(_, club)
  return merge(route(club.tour), {firstEnterStatus = flag(club.tour.reached == 1)})
end

answer[1855] = function(_, club)
  local own = club.tour
  if own.city == #CITIES then refuse("已经到达旅途的终点") end
  local before = stateOf(own, own.city + 1)
  own.city = own.city + 1
  own.reached = math.max(own.reached, own.city)
  return merge(route(own), {nextStatus = before})
end

answer[1856] = function(asked, club)
  if asked.cityId > club.tour.reached then refuse("还没有到达这座城市") end
  club.tour.city = asked.cityId
  return place(club.tour)
end

answer[1857] = function(asked, club)
  local own = club.tour
  if stateOf(own, asked.cityId) ~= 1 then refuse("不能购买这份礼包") end
  spend{[DIAMOND] = price(asked.cityId)}
  own.bought[asked.cityId] = true
  return {propList = gain(package(asked.cityId)), diamond = club.diamond}
end
