-- General functions: tables, texts, the clock and the config tables.
local native = require "native"

-- ---- tables

function copy(value)
  if type(value) == "function" then error("a club or an answer cannot hold a function") end
  if type(value) ~= "table" then return value end
  local result = {}
  for key, part in next, value do
    local kind = type(part)
    result[key] = (kind == "table" or kind == "function") and copy(part) or part
  end
  return setmetatable(result, getmetatable(value))
end

-- Copies the members of the other tables into the first one, and returns it.
function merge(into, ...)
  for _, other in ipairs{...} do
    for key, value in pairs(other) do into[key] = value end
  end
  return into
end

-- Like pairs(), but in the order of the keys.
function sorted(map)
  local keys, at = {}, 0
  for key in pairs(map) do keys[#keys + 1] = key end
  table.sort(keys, function(a, b)
    if type(a) == type(b) then return a < b end
    return type(a) == "number"
  end)
  return function()
    at = at + 1
    if keys[at] ~= nil then return keys[at], map[keys[at]] end
  end
end

-- Returns a list of form(value, key) in the order of the keys. Values for which "form" returns nil are left out.
function list(map, form)
  local result = {}
  for key, value in sorted(map) do
    if form then value = form(value, key) end
    if value then result[#result + 1] = value end
  end
  return result
end

-- Returns the first value that has all these members, and its key: find(club.cards, {position = 10}).
function find(map, members)
  for key, value in sorted(map) do
    local fits = true
    for name, wanted in pairs(members) do fits = fits and value[name] == wanted end
    if fits then return value, key end
  end
end

function range(first, last)
  local result = {}
  for number = first, last do result[#result + 1] = number end
  return result
end

-- An empty table is sent as [], one from this function as {}.
function object(members) return setmetatable(members or {}, {isObject = true}) end

function flag(condition) return condition and 1 or 0 end

-- Returns all numbers in a text: {12, 7, 3} for "12-7#3".
function numbers(text)
  local result = {}
  for digits in tostring(text or ""):gmatch("%d+") do result[#result + 1] = tonumber(digits) end
  return result
end

-- ---- the clock; tests can set it

HOUR, DAY = 3600, 86400
milliseconds = native.milliseconds
function now() return math.floor(milliseconds() / 1000) end
-- Dates are in Chinese time, wherever the game is played.
function date(seconds, form) return os.date("!" .. (form or "%Y-%m-%d %H:%M:%S"), (seconds or now()) + 8 * HOUR) end
function today() return date(now(), "%Y-%m-%d") end
function clock(seconds) return date(seconds, "*t") end  -- returns a table with year, month, day, hour, min, sec, wday

function address() return native.address end  -- of this server, with a slash at the end

-- ---- the config tables; the members of a row have the names of its columns

local known = {}

local function query(statement)
  known[statement] = known[statement] or native.query(statement)
  if type(known[statement]) == "string" then error(known[statement]) end
  return known[statement]
end

local function selection(name, where)
  local conditions = list(where or {}, function(value, column)
    return ("[%s] = %s"):format(column, type(value) == "number" and value or "'" .. value:gsub("'", "''") .. "'")
  end)
  return "select * from " .. name .. (#conditions > 0 and " where " .. table.concat(conditions, " and ") or "")
end

function sql(statement) return copy(query(statement)) end
function rows(name, where, order) return sql(selection(name, where) .. " order by " .. (order or "rowid")) end
function row(name, where) return copy(query(selection(name, where) .. " limit 1")[1]) end
