-- One club on each server: how it begins, changes as a whole or not at all, and lasts.
local native, registry = require "native", require "club/registry"
local clubs = {RECOMMENDED = 14, deeds = {}}  -- the commands that have changed one, in their order

local ACCOUNTS = {"manager", "veteran"}  -- by server; every other one has a newcomer
local TEAMS = {
  newcomer = {step = 0, legendStep = 1, teamName = "星河竞技", level = 1, experience = 200, vip = 0, vipDiamond = 0,
              privilege = 0, coin = 20000, diamond = 300, tili = 100, jingli = 10, score = 0},
  manager = {step = 100, legendStep = 100, teamName = "星河先锋", level = 46, experience = 176000, vip = 6,
             vipDiamond = 7200, privilege = 2, coin = 12860000, diamond = 5320, tili = 96, jingli = 8, score = 860},
  veteran = {step = 100, legendStep = 100, teamName = "星河王朝", level = 120, experience = 1166400, vip = 15,
             vipDiamond = 400000, privilege = 3, coin = 1500000000, diamond = 880000, tili = 900, jingli = 90,
             score = 500000},
}

local kept, working = {}, nil

function theClub() return working or error("there is no club outside an answer") end

-- by{newcomer = 0, manager = 5, veteran = 9}; the veteran has the manager's unless he is named.
function by(values)
  local account = theClub().account
  if account == "veteran" and values.veteran == nil then account = "manager" end
  return values[account]
end

function isNoble() return theClub().privilege == 2 or theClub().privilege == 4 end

-- Calls back with each named member of a part, and with the name under which "club.made" keeps that it was there.
local function eachMember(name, part, act)
  for member, value in pairs(type(part) == "table" and part or {}) do
    if type(member) == "string" then act(member, value, name .. "." .. member .. " ") end
  end
end

-- A part that the club lacks is made when it is first looked at, so one start may build on another.
local function addPart(club, name)
  local make = start[name]
  if not make then return nil end
  local part = make(club)
  club[name] = part == nil or copy(part)
  eachMember(name, part, function(_, _, made) club.made = club.made .. made end)
  return rawget(club, name)
end
local WITH_PARTS = {__index = addPart}

-- Adds the parts that neither the club nor "present" has.
local function complete(club, present)
  for _, entry in ipairs(registry.starts) do
    if present[entry.key] == nil and rawget(club, entry.key) == nil then
      registry.attempt(entry, addPart, club, entry.key)
    end
  end
end

-- ---- changing a club

local function same(a, b)
  if type(a) ~= "table" or type(b) ~= "table" then return a == b end
  for key, value in next, a do
    if value ~= b[key] and not same(value, b[key]) then return false end
  end
  for key in next, b do
    if a[key] == nil then return false end
  end
  return true
end

-- A command works on a club that is empty at first and copies each part when the command first uses it: a copy of the
-- whole club would cost more than most commands.
local stored, used  -- the club that the working one copies from, and the names of the copied, added and deleted parts

local WHOLE = "a loop over the club, or a copy of it, misses the parts that were not used: name the parts"

local pairsOf = pairs
function pairs(map)
  if map == working and getmetatable(map) then error(WHOLE, 2) end
  return pairsOf(map)
end

local WORKING = {
  __index = function(club, name)
    if club ~= working then error(WHOLE, 2) end
    if used[name] or stored[name] == nil then return addPart(club, name) end
    club[name] = copy(stored[name])
    return rawget(club, name)
  end,
  __newindex = function(club, name, part)
    used[name] = true
    rawset(club, name, part)
  end,
}

-- Calls work(working club). Returns the club with the changes, or the given one if nothing has changed; then the result
-- of the work. An error of the work leaves the given club as it is.
local function changed(club, work)
  stored, used, working = club, {}, setmetatable({}, WORKING)
  local result, after = work(working), club
  for name in pairs(used) do
    local part = rawget(working, name)
    if not same(club[name], part) then
      if after == club then after = merge({}, club) end
      after[name] = club[name] == nil and part or copy(part)  -- the copy finds functions, which cannot be stored
    end
  end
  if result == working then result = after end
  working = nil
  return after, result
end

-- What each new day or week gives back; the first ones of a club are as its parts begin. Features come before the world,
-- so they still see what was done. A function also gets the days since that of its last call.
local function begin(club, member, period, entries)
  local last = club[member]
  if last == period then return end
  club[member] = period
  local days = last and math.max(1, daysSince(last) - daysSince(period))
  for n = last and #entries or 0, 1, -1 do
    local key, value = entries[n].key, entries[n].value
    registry.attempt(entries[n], function()
      if type(value) == "function" then value(club, days) else merge(club[key], copy(value)) end
    end)
  end
end

local function beginDay(club)
  begin(club, "week", dayAhead(1 - weekday(), "%Y-%m-%d"), registry.weeks)
  begin(club, "day", today(), registry.days)
end

local function newClub(server)
  local account = ACCOUNTS[server] or "newcomer"
  local club = merge({account = account, server = server, uid = server .. "-100234", sid = server, channel = 1, made = " ", nickName = "顾教练", club = 1,
                      icon = 20101, formatId = 3, lastId = 9500000000}, TEAMS[account])
  for _, entry in ipairs(registry.starts) do
    if club[entry.key] then error(("%s: every club has a %s already"):format(entry.place, entry.key), 0) end
  end
  return club
end

-- ---- the files

local function written(value)
  if type(value) == "string" then return ("%q"):format(value) end
  if type(value) == "number" then return ("%.17g"):format(value) end
  if type(value) ~= "table" then return tostring(value) end
  local members = list(value, function(part, key) return "[" .. written(key) .. "]=" .. written(part) end)
  return "{" .. table.concat(members, ",") .. "}"
end

local function fileOf(server) return native.folder and ("%s/%d.club"):format(native.folder, server) end

local unread = {}  -- by server: whether there may be a file that could not be read

local function save(club)
  local file = fileOf(club.server)
  if file and unread[club.server] then os.rename(file, file .. ".unread") end
  unread[club.server] = nil
  if file and not native.write(file, written(club)) then native.warn("cannot write " .. file) end
end

-- Only what written() writes is read: a file may come from anywhere, and is no program.
local function isData(bytes)
  local signs = bytes:gsub("\\.", ""):gsub('"[^"]*"', ""):gsub("true", ""):gsub("false", "")
  return not signs:find("[^%d%.e+{}%[%]=,%-]")
end

-- Gives an older club the members that its parts have gained since, or nothing where it doesn't fit.
local function renewed(club, server)
  local before, new = working, setmetatable(newClub(server), WITH_PARTS)
  working = new
  complete(new, {})
  working = before
  for key, value in pairs(new) do
    if club[key] ~= nil and type(club[key]) ~= type(value) then return nil end
  end
  club = merge(newClub(server), club)
  for name, part in pairs(new) do
    eachMember(name, club[name] and part, function(member, value, made)
      if club.made:find(" " .. made, 1, true) then return end
      club.made = club.made .. made
      if club[name][member] == nil then club[name][member] = copy(value) end
    end)
  end
  return club
end

local function read(server)
  local file = fileOf(server)
  local bytes = file and native.read(file)
  unread[server] = true
  if not bytes then return nil end
  local good, club = pcall(isData(bytes) and load("return " .. bytes, "=club", "t", {}))
  club = good and type(club) == "table" and club.server == server and renewed(club, server)
  if club then
    unread[server] = nil
    return club
  end
  native.log(file .. " is damaged: a new club begins")
  return newClub(server)
end

-- ---- for the server

-- To look at; nothing where nobody has played yet.
function clubs.on(server)
  kept[server] = kept[server] or read(server) or ACCOUNTS[server] and newClub(server)
  return kept[server]
end

-- Calls work(club), whose changes are kept only if it returns. Returns its result, and whether it has changed the club.
-- The parts of new features, a new day and a new week are kept even if the work fails.
function clubs.change(server, work)
  local before = clubs.on(server) or newClub(server)
  before = changed(before, function(club)
    complete(club, before)
    beginDay(club)
  end)
  kept[server] = before
  local after, result = changed(before, work)
  kept[server] = after
  if after ~= before then save(after) end
  return result, after ~= before
end

function clubs.forget() kept, clubs.deeds = {}, {} end

-- For a new card, a letter or whatever else needs an id of its own.
function newId()
  local club = theClub()
  club.lastId = club.lastId + 1
  return club.lastId
end

return clubs
