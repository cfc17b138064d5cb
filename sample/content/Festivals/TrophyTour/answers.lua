-- The two tours of a trophy: one for tickets, one for diamonds. Each has four countries with ten kinds of prizes.
local EURO, AMERICA, TICKET, DRAW_PRICE, POINTS_A_TICKET = 214, 215, 560002, 50, 20
local NORMAL, SPECIAL, SPECIAL_COUNTRY = 1, 2, 4
local PRIZES = {"701-1", "717-10", "742-5", "732-3", "706-1", "713-10000", "981-5", "734-1", "714-10", "1135-1"}
local CHAMPION_PRIZES = {"701-20", "717-200", "742-50", "732-30", "706-20", "713-200000", "981-100", "734-20", "714-200", "1135-10"}
local IDS = {[5600 + EURO] = EURO, [5600 + AMERICA] = AMERICA}

for id, type in pairs(IDS) do activity[type] = id end

function start.tours()
  local function tour()
    local countries = {}
    for country = 1, 4 do
      countries[country] = {}
      for place = 1, #PRIZES do countries[country][place] = (place + country) % 4 == 0 and 2 or 12 end
    end
    return {points = by{newcomer = 0, manager = 26, veteran = 200}, exchanged = 0, special = by{newcomer = 0, manager = 1, veteran = 30},
            countries = countries, drawn = 0}
  end
  return {[EURO] = tour(), [AMERICA] = tour()}
end

function weekly.tours(club)
  club.tours = start.tours()
  for _, tour in pairs(club.tours) do tour.points, tour.special = 0, 0 end
end

local function prizesOf(country) return country == SPECIAL_COUNTRY and CHAMPION_PRIZES or PRIZES end

local function tourOf(asked, club)
  local type = IDS[asked.activityId] or refuse("活动已结束")
  return club.tours[type], type
end

local function state(tour, type, club)
  return {remainTime = secondsLeft(7), propNum = type == EURO and count(TICKET) or club.diamond, sumCount = tour.points,
          userCount = tour.exchanged, needCount = POINTS_A_TICKET, resetCount = 0, rePropNum = tour.special,
          propId = type == EURO and TICKET or DIAMOND, reducePropNum = type == EURO and 0 or DRAW_PRICE,
          countryAwardList = list(tour.countries, function(left, country)
            return {countryId = country, awardStatus = country == SPECIAL_COUNTRY and SPECIAL or NORMAL,
                    awardList = list(prizesOf(country), function(prize, place)
                      return {id = place, count = left[place], awardVo = goods(prize)[1]}
                    end)}
          end)}
end

answer[2325] = function(asked, club)
  local tour, type = tourOf(asked, club)
  return state(tour, type, club)
end

answer[2326] = function(asked, club)
  local tour, type = tourOf(asked, club)
  local left, won = tour.countries[asked.countryId] or refuse("没有这个国家"), {}
  if asked.countryId == SPECIAL_COUNTRY then
    if tour.special < asked.count then refuse("冠军券不足") end
    tour.special = tour.special - asked.count
  else
    spend(type == EURO and {[TICKET] = asked.count} or {[DIAMOND] = DRAW_PRICE * asked.count})
    tour.points = tour.points + asked.count
  end
  for _ = 1, asked.count do
    local place = tour.drawn % #PRIZES + 1
    for _ = 1, #PRIZES do if left[place] == 0 then place = place % #PRIZES + 1 end end
    if left[place] == 0 then refuse("奖品已经抽完") end
    tour.drawn, left[place] = tour.drawn + 1, left[place] - 1
    won[#won + 1] = {awardVo = gain(prizesOf(asked.countryId)[place])[1]}
  end
  return merge(state(tour, type, club), {awardList = won})
end

answer[2328] = function(asked, club)
  local tour, type = tourOf(asked, club)
  if tour.points - tour.exchanged < POINTS_A_TICKET then refuse("积分不足") end
  tour.exchanged, tour.special = tour.exchanged + POINTS_A_TICKET, tour.special + 1
  return state(tour, type, club)
end

extend(1627, function(data, _, club)
  for type, tip in pairs{[EURO] = "europeTourProp", [AMERICA] = "americaTourProp"} do
    local tour = club.tours[type]
    data[tip] = flag((type == EURO and count(TICKET) >= 10) or tour.special >= 10 or tour.points - tour.exchanged >= POINTS_A_TICKET)
  end
end)
