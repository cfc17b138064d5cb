-- A board of 25 numbers out of 99. Tickets draw numbers, and full lines win. Once more than half of the 99 numbers were
-- drawn, the player can change to a new board.
local TICKET, SIDE, POOL, LEAST = 560001, 5, 99, 50
local READY, TAKEN, OPEN = 0, 1, 2
local PRIZES = {"717-10", "742-5", "706-2", "981-10", "732-5", "701-2", "713-8000", "734-3", "717-20", "1135-1", "992-1"}

activity[89] = 5689

local function newBoard(number)
  local panes = {}
  for place = 1, SIDE * SIDE do panes[place] = (place * 13 + number * 7) % POOL + 1 end
  return {number = number, panes = panes, drawn = {}, taken = {}, lastRow = -1, lastCol = -1}
end

-- Returns the n-th number that the machine draws.
local function numberAt(board, n) return (n * 37 + board.number * 5) % POOL + 1 end

local function draw(board, times)
  local numbers, hits = {}, {}
  for _ = 1, times do
    local number = numberAt(board, #board.drawn + 1)
    board.drawn[#board.drawn + 1], numbers[#numbers + 1] = number, number
    for place, printed in ipairs(board.panes) do
      if printed == number then
        hits[#hits + 1] = {row = math.floor((place - 1) / SIDE), col = (place - 1) % SIDE}
        board.lastRow, board.lastCol = hits[#hits].row, hits[#hits].col
      end
    end
  end
  return numbers, hits
end

function start.celebrationBingo()
  local board = newBoard(1)
  draw(board, by{newcomer = 0, manager = 44, veteran = 60})
  return board
end

local function awards(board)
  local all, drawn = {}, {}
  for _, number in ipairs(board.drawn) do drawn[number] = true end
  local function add(row, col, first, step)
    local isFull = true
    for i = 0, SIDE - 1 do isFull = isFull and drawn[board.panes[first + i * step]] end
    local id = #all + 1
    all[id] = {row = row, col = col, num = id, status = board.taken[id] and TAKEN or isFull and READY or OPEN,
               propList = goods(PRIZES[id])}
  end
  for row = 0, SIDE - 1 do add(row, SIDE, row * SIDE + 1, 1) end
  for col = 0, SIDE - 1 do add(SIDE, col, col + 1, SIDE) end
  add(SIDE, SIDE, 1, SIDE + 1)
  return all
end

local function waits(board)
  if count(TICKET) > 9 then return true end
  for _, award in ipairs(awards(board)) do if award.status == READY then return true end end
  return false
end

local function state(board)
  local drawn = {}
  for _, number in ipairs(board.drawn) do drawn[number] = true end
  return {countDown = secondsLeft(7), num = count(TICKET), getNum = table.concat(board.drawn, "-"), lastRow = board.lastRow,
          lastCol = board.lastCol, status = flag(count(TICKET) > 9), awardList = awards(board),
          paneList = list(board.panes, function(number, place)
            return {row = math.floor((place - 1) / SIDE), col = (place - 1) % SIDE, num = number, status = flag(drawn[number])}
          end)}
end

answer[1973] = function(_, club) return state(club.celebrationBingo) end

answer[1974] = function(asked, club)
  local board = club.celebrationBingo
  if asked.drawNum < 1 or asked.drawNum > POOL - #board.drawn then refuse("数量不对") end
  spend{[TICKET] = asked.drawNum}
  local numbers, hits = draw(board, asked.drawNum)
  local last = hits[#hits] or {row = -1, col = -1}
  return {curNumStr = table.concat(numbers, "-"), totalNumStr = table.concat(board.drawn, "-"), ticket = count(TICKET),
          lastRow = last.row, lastCol = last.col, coordinateList = hits, awardList = awards(board)}
end

answer[1975] = function(_, club)
  if #club.celebrationBingo.drawn < LEAST then refuse("还不能重置") end
  club.celebrationBingo = newBoard(club.celebrationBingo.number + 1)
  return state(club.celebrationBingo)
end

answer[1976] = function(asked, club)
  local board = club.celebrationBingo
  local award = find(awards(board), {row = asked.awardRow, col = asked.awardCol})
  if not award or award.status ~= READY then refuse("还不能领取") end
  board.taken[award.num] = true
  return {propList = gain(PRIZES[award.num])}
end

extend(1627, function(data, _, club) data.superBingoStatus = flag(waits(club.celebrationBingo)) end)
