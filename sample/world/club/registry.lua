-- The tables and functions with which features register their parts of the server: start, daily, weekly, login,
-- activity, gains, answer, when and extend.
local native = require "native"
local registry = {}

local function here(level)
  local frame = debug.getinfo(level + 1, "Sl")
  return frame.short_src .. ":" .. frame.currentline
end

local undoings = {}  -- functions that remove what was registered after the scripts were read, the latest last

function registry.keep() undoings = {} end

function registry.undo()
  while #undoings > 0 do table.remove(undoings)() end
end

-- Makes a table in which each key can be set only once. Returns its entries, {key, value, place}, by key and in their
-- order, and the table itself.
local function once(what)
  local entries = {byKey = {}}
  function entries.add(key, value, place)
    local other = entries.byKey[tostring(key)]
    if other then error(("%s: %s %s is in %s too"):format(place, what, key, other.place), 0) end
    entries[#entries + 1] = {key = key, value = value, place = place}
    entries.byKey[tostring(key)] = entries[#entries]
    undoings[#undoings + 1] = function() entries[#entries], entries.byKey[tostring(key)] = nil, nil end
  end
  return entries, setmetatable({}, {
    __newindex = function(_, key, value) entries.add(key, value, here(2)) end,
    __index = function(_, key) return (entries.byKey[tostring(key)] or {}).value end,
  })
end

local answers
answers, answer = once("the answer to")
registry.starts, start = once("start")
registry.days, daily = once("daily")
registry.weeks, weekly = once("weekly")
registry.logins, login = once("login")
registry.activities, activity = once("activity")
registry.gains, gains = once("gaining goods of type")

-- Calls a feature's function. If it fails, a warning is logged, and the other features go on.
function registry.attempt(entry, act, ...)
  local good, fault = pcall(act, ...)
  if good then return end
  native.warn(("%s fails for this club: %s"):format(entry.place, type(fault) == "table" and fault.msg or tostring(fault)))
end

function registry.addFile(file)
  local whole
  answers.add(file:match("/answers/(.*)%.json$"), function()
    whole = whole or native.parse(native.read(native.world .. "/answers/" .. file))
    if whole.code == 200 and whole.data then return whole.data end
    return bare(copy(whole))
  end, file)
end

local cases, extensions = {}, {}

local function append(lists, name, entry)
  lists[name] = lists[name] or {}
  table.insert(lists[name], entry)
  undoings[#undoings + 1] = function()
    table.remove(lists[name])
    if #lists[name] == 0 then lists[name] = nil end
  end
end

-- Registers a response for requests with certain parameters only, {type = 7}, or for those for which condition(asked,
-- club) is true.
function when(command, condition, give)
  append(cases, tostring(command), {condition = condition, value = give, place = here(2)})
end

-- Registers a function that changes the data of another feature's response: add(data, asked, club).
function extend(command, add) append(extensions, tostring(command), {value = add, place = here(2)}) end

function refuse(message, code, data) error({code = code or 500, msg = message, data = data or object()}) end

local BARE = {}
function bare(whole) return setmetatable(whole, BARE) end  -- is sent as it is, without "code" and "data" around it

function registry.whole(data)
  if getmetatable(data) == BARE then return data end
  return {code = 200, msg = "", data = type(data) == "table" and object(data) or data}
end

function registry.has(name) return (answers.byKey[name] or cases[name] or extensions[name]) ~= nil end

local function holds(condition, asked, club)
  if type(condition) == "function" then return condition(asked, club) end
  return find({asked}, condition)
end

function registry.answer(name, asked, club)
  local giver
  for _, case in ipairs(cases[name] or {}) do
    if holds(case.condition, asked, club) then
      if giver then error(("%s: %s answers this request too"):format(case.place, giver.place), 0) end
      giver = case
    end
  end
  giver = giver or answers.byKey[name]
  if not giver and not extensions[name] then error("no answer in any feature's answers.lua", 0) end
  local data = giver and giver.value
  if type(data) == "function" then data = data(asked, club) end
  data = data or {}
  if extensions[name] then data = copy(data) end
  for _, entry in ipairs(extensions[name] or {}) do registry.attempt(entry, entry.value, data, asked, club) end
  return data
end

-- Returns the data of another command's response.
function ask(command, asked) return copy(registry.answer(tostring(command), asked or {}, theClub())) end

-- Returns the list of open activities. activity[type] is the id that the activity's requests contain. It can also be a
-- function that gets the club and returns the id, or nil while the activity is closed.
function activityList(club)
  local open = {}
  for _, entry in ipairs(registry.activities) do
    local id = entry.value
    if type(id) == "function" then id = id(club) end
    if id then open[#open + 1] = {id = id == true and entry.key or id, type = entry.key, status = 1} end
  end
  return open
end

-- Adds the features' parts of the response to the login to "data".
function loginParts(data, club)
  for _, entry in ipairs(registry.logins) do registry.attempt(entry, entry.value, data, club) end
  return data
end

return registry
