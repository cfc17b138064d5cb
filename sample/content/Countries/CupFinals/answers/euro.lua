-- The finals of the euro cup: six groups, four sections of the knock-out.
local finals = require "CupFinals/finals"

require "Competition/play".replays(1410)

local COUNTRIES = {10, 4, 6, 7, 5, 8, 9, 11, 12, 16}
local SECTIONS = {{11, 22, 51, 13}, {21, 12, 61, 23}, {31, 42, 52, 33}, {41, 32, 62, 43}}
local FIRST, SEMI_FINAL = 4, 6

local euro = {name = "euro", last = 7, time = "20:00", over = "20:00", groups = 6, level = "europeLevel", group = "europeGroup", iconName = "CountryIcon",
              icon = function(side) return 30000 + COUNTRIES[side % #COUNTRIES + 1] end}

local function section(number) return finals.four(euro, finals.entrants(euro, SECTIONS[number]), FIRST, number) end

local function semiFinals()
  return finals.four(euro, {select(2, section(1))[3], select(2, section(2))[3], select(2, section(3))[3],
                            select(2, section(4))[3]}, SEMI_FINAL, 0)
end

local function knockOut(level)
  if level >= SEMI_FINAL then
    local matches = semiFinals()
    return level == SEMI_FINAL and {matches.matchvo1, matches.matchvo2} or {matches.matchvo3}
  end
  local all = {}
  for number = 1, #SECTIONS do
    local matches = section(number)
    for _, place in ipairs(level == FIRST and {1, 2} or {3}) do all[#all + 1] = matches["matchvo" .. place] end
  end
  return all
end

answer[1392] = function() return finals.page(euro, finals.level(euro), knockOut) end
answer[1393] = function(asked) return finals.page(euro, asked.matchDay, knockOut) end

answer[1394] = function(asked)
  if asked.group < 1 or asked.group > euro.groups then refuse("没有这个分组") end
  local rounds, rows = finals.group(euro, asked.group)
  return {finalMatchList = list(rounds, function(matches, level) return {matchLevel = level, matchList = matches} end),
          rankList = list(rows, function(row)
            row.teamName, row.countryIcon, row.name, row.icon = row.name, row.icon, nil, nil
            return row
          end)}
end

answer[1395] = function(asked)
  if not SECTIONS[asked.group] then refuse("没有这个分区") end
  local last = semiFinals()
  return {elMatch = (section(asked.group)), semiMatch = last, finalvo = last.matchvo3}
end

answer[1396] = function() return finals.awards{{1, 1}, {2, 2}, {3, 4}, {5, 8}, {9, 16}, {17, 20}, {21, 24}} end
