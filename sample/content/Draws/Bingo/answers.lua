-- A board of 25 numbers; tickets draw numbers, full lines win.
local TICKET, SIDE, READY, TAKEN, LINE = 1168, 5, 1, 2, 1
local LINES = {}  -- in the game's order: rows, a diagonal, columns from the right, the other diagonal
for row = 1, SIDE do LINES[row] = list(range(1, SIDE), function(k) return SIDE * (row - 1) + k end) end
LINES[6] = {1, 7, 13, 19, 25}
for column = SIDE, 1, -1 do LINES[12 - column] = list(range(1, SIDE), function(k) return column + SIDE * (k - 1) end) end
LINES[12] = {5, 9, 13, 17, 21}

local PRIZES = {"717-5", "742-3", "706-2", "981-5", "732-5", "701-1"}
local SUMS = {{count = 3, prize = "714-100"}, {count = 6, prize = "701-5"}, {count = 12, prize = "701-20"}}

activity[211] = 5411

-- "drawn": how many of the numbers were drawn; they come in the order of the table.
function start.bingo()
  local numbers = {}
  for index = 1, SIDE * SIDE do numbers[index] = index * 17 % 97 + 1 end
  local marked = by{newcomer = {}, manager = {[11] = true, [12] = true, [13] = true, [14] = true, [1] = true, [7] = true}}
  return {numbers = numbers, marked = marked, drawn = 0, lines = {}, sums = {}}
end

weekly.bingo = {marked = {}, drawn = 0, lines = {}, sums = {}}

local function isFull(own, line)
  for _, index in ipairs(LINES[line]) do if not own.marked[index] then return false end end
  return true
end

local function fullLines(own)
  local full = 0
  for line in ipairs(LINES) do full = full + flag(isFull(own, line)) end
  return full
end

local function state(won, taken) return taken and TAKEN or won and READY or 0 end
local function prizeOf(line) return PRIZES[(line - 1) % #PRIZES + 1] end

answer[2269] = function(_, club)
  local own, full = club.bingo, fullLines(club.bingo)
  return {operation = secondsLeft(7), bingoCount = count(TICKET), speed = full,
          lattices = list(own.numbers, function(value, index) return {index = index, value = value, status = flag(own.marked[index])} end),
          linePrizes = list(LINES, function(_, line)
            return {index = line, status = state(isFull(own, line), own.lines[line]), awardList = goods(prizeOf(line))}
          end),
          sumPrizes = list(SUMS, function(sum, index)
            return {index = index, count = sum.count, status = state(full >= sum.count, own.sums[index]), awardList = goods(sum.prize)}
          end)}
end

answer[2270] = function(asked, club)
  local own, before, drawn, lines, sums = club.bingo, {}, {}, {}, {}
  if asked.type ~= 1 and asked.type ~= 10 then refuse("数量不对") end
  spend{[TICKET] = asked.type}
  for line in ipairs(LINES) do before[line] = isFull(own, line) end
  local full = fullLines(own)
  for _ = 1, asked.type do
    own.drawn = own.drawn + 1
    local index = (own.drawn * 7 + 7) % (SIDE * SIDE) + 1
    own.marked[index] = true
    drawn[#drawn + 1] = own.numbers[index]
  end
  for line in ipairs(LINES) do if isFull(own, line) and not before[line] then lines[#lines + 1] = line end end
  for index, sum in ipairs(SUMS) do if full < sum.count and fullLines(own) >= sum.count then sums[#sums + 1] = index end end
  return {lattice = table.concat(drawn, "-"), linePrize = table.concat(lines, "-"), sumPrize = table.concat(sums, "-"),
          bingoCount = count(TICKET), speed = fullLines(own), awardList = gain{[713] = 2000 * asked.type, [717] = asked.type}}
end

answer[2271] = function(asked, club)
  local own, place = club.bingo, asked.space
  local won, taken, prize
  if asked.type == LINE then
    won, taken, prize = LINES[place] and isFull(own, place), own.lines, prizeOf(place)
  else
    won, taken, prize = SUMS[place] and fullLines(own) >= SUMS[place].count, own.sums, SUMS[place] and SUMS[place].prize
  end
  if not won or taken[place] then refuse("还不能领取") end
  taken[place] = true
  return {awardList = gain(prize)}
end

extend(1627, function(data, _, club)
  local waits = false
  for line in ipairs(LINES) do waits = waits or isFull(club.bingo, line) and not club.bingo.lines[line] end
  for index, sum in ipairs(SUMS) do waits = waits or fullLines(club.bingo) >= sum.count and not club.bingo.sums[index] end
  data.superBingoPrize = flag(waits)
end)
