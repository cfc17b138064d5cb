-- club.posters has the records by poster, and the time of the next free draw. The pieces are items in the bag.
local TICKETS, MAX_STAGE, TOP_QUALITY, STAGE_ROW = {1684, 1685}, 20, 5, 10
local FREE, TEN = 1, 3

local function piecesOf(poster) return {poster.part1, poster.part2, poster.part3, poster.part4} end

local function whole(id, quality) return {id = id, compose = 1, position = "1-2-3-4", quality = quality, stage = 0} end
local function begun(id, quality, position) return merge(whole(id, quality), {compose = 0, position = position}) end

function start.posters(club)
  for _, poster in ipairs(by{newcomer = {}, manager = {}, veteran = rows("common_poster_data", {})}) do
    for _, piece in ipairs(piecesOf(poster)) do club.bag[piece] = 14 + piece % 9 end
  end
  local owned = {}
  for _, record in ipairs(by{newcomer = {}, manager = {whole(1, 2), begun(4, 2, "1-3")},
                             veteran = {whole(1, 2), whole(2, 3), begun(3, 1, "2"), begun(4, 2, "1-3"), whole(5, 4),
                                        whole(6, 2), whole(7, 3), begun(8, 3, "1-2-4")}}) do
    owned[record.id] = record
  end
  return {freeAt = 0, drawn = 0, owned = owned}
end

local function form(record) return merge({uid = theClub().uid}, record) end

local function home(club)
  return {freeTime = date(club.posters.freeAt), maxStage = MAX_STAGE, mustCount = "10", propNum1 = count(TICKETS[1]),
          propNum2 = count(TICKETS[2]), remainingTime = math.max(0, club.posters.freeAt - now())}
end

function login.posters(data, club) data.posterInfoList = list(club.posters.owned, form) end
answer[2310] = function(_, club) return {infoList = list(club.posters.owned, form), recruitHome = home(club)} end
answer[2311] = function(_, club) return {recruitHome = home(club)} end

-- The normal pool gives the pieces of the two lower qualities in turn, the special pool those of the others.
answer[2312] = function(asked, club)
  local times = asked.type == TEN and 10 or 1
  if asked.type ~= FREE then
    spend{[TICKETS[asked.pool]] = times}
  elseif club.posters.freeAt > now() then
    refuse("免费招募还没有恢复")
  else
    club.posters.freeAt = now() + DAY
  end
  return {recruitHome = home(club), propList = list(range(1, times), function()
    club.posters.drawn = club.posters.drawn + 1
    return gain{[1564 + (asked.pool - 1) * 24 + club.posters.drawn * 7 % 24] = 1}[1]
  end)}
end

local function action(change)
  return function(asked, club)
    local poster = row("common_poster_data", {id = asked.id}) or refuse("没有这张海报")
    local record = club.posters.owned[poster.id] or
                   {id = poster.id, compose = 0, position = "", quality = poster.quality, stage = 0}
    club.posters.owned[poster.id] = record
    change(record, poster, asked)
    return {info = form(record), propNumList = counts(piecesOf(poster))}
  end
end

-- Raises a poster by one step. Returns false if the pieces don't suffice or the last stage was reached.
local function advance(record, poster)
  local rises = record.quality < TOP_QUALITY
  local cost = row("common_poster_quality_up",
                   {base_quality = poster.quality, up_quality = rises and record.quality + 1 or STAGE_ROW}).cost
  local price = {}
  for _, piece in ipairs(piecesOf(poster)) do
    price[piece] = math.min(cost, count(piece))
    cost = cost - price[piece]
  end
  if cost > 0 or record.stage >= MAX_STAGE or record.compose == 0 then return false end
  spend(price)
  if rises then record.quality = record.quality + 1 else record.stage = record.stage + 1 end
  return true
end

answer[2313] = action(function(record, poster, asked)
  if record.position:find(asked.position) then refuse("这个部位已经激活") end
  spend{[piecesOf(poster)[asked.position]] = 1}
  record.position = record.position .. (record.position == "" and "" or "-") .. asked.position
end)

answer[2314] = action(function(record)
  if #numbers(record.position) < 4 then refuse("还有部位没有激活") end
  record.compose = 1
end)

answer[2315] = action(function(record, poster)
  if not advance(record, poster) then refuse("现在不能进阶") end
end)

answer[2327] = action(function(record, poster)
  if not advance(record, poster) then refuse("现在不能进阶") end
  while advance(record, poster) do end
end)
