-- Each server has one club. This file creates, changes and saves it. A command either changes the club completely or,
-- if it fails, not at all.
local native, registry = require "native", require "club/registry"
local clubs = {RECOMMENDED = 14, deeds = {}}  -- deeds: all commands that have changed a club, in their order

local ACCOUNTS = {"manager", "veteran"}  -- by the number of the server; all others have a newcomer's account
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

-- Returns a value that depends on the account: by{newcomer = 0, manager = 5, veteran = 9}. Without "veteran" that
-- account gets the manager's.
function by(values)
  local account = theClub().account
  if account == "veteran" and values.veteran == nil then account = "manager" end
  return values[account]
end

function isNoble() return theClub().privilege == 2 or theClub().privilege == 4 end

-- Calls "act" for each member of a part, also with the text that club.made contains for it once the member was created.
local function eachMember(name, part, act)
  for member, value in pairs(type(part) == "table" and part or {}) do
    if type(member) == "string" then act(member, value, name .. "." .. member .. " ") end
  end
end

-- Creates a part of the club. It is called when a part that does not exist is first used, so the start function of one
-- feature can use the parts of another.
local function addPart(club, name)
  local make = start[name]
  if not make then return nil end
  local part = make(club)
  club[name] = part == nil or copy(part)
  eachMember(name, part, function(_, _, made) club.made = club.made .. made end)
  return rawget(club, name)
end
local WITH_PARTS = {__index = addPart}

-- Creates all parts that neither the club nor "present" has.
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

-- A command works on an empty table, into which each part of the club is copied when the command first uses it. Copying
-- the whole club would take longer than most commands.
-- "stored" is the club from which they are copied, "used" has the names of all parts that were copied, added or deleted.
local stored, used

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

-- Calls work(working club). Returns a new club with the changes, or the same one if nothing has changed, and then the
-- result of "work". If "work" fails, the club stays as it is.
local function changed(club, work)
  stored, used, working = club, {}, setmetatable({}, WORKING)
  local result, after = work(working), club
  for name in pairs(used) do
    local part = rawget(working, name)
    if not same(club[name], part) then
      if after == club then after = merge({}, club) end
      after[name] = club[name] == nil and part or copy(part)  -- copy() fails for functions, which cannot be saved
    end
  end
  if result == working then result = after end
  working = nil
  return after, result
end

-- Resets parts of the club when a new day or week begins, but not in the first one of a club. Entries of features run
-- before those of the world, so that they still see what was done. Functions also get the number of days since the last
-- reset.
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

local unread = {}  -- by server: true if there may be a file that could not be read

local function save(club)
  local file = fileOf(club.server)
  if file and unread[club.server] then os.rename(file, file .. ".unread") end
  unread[club.server] = nil
  if file and not native.write(file, written(club)) then native.warn("cannot write " .. file) end
end

-- Returns whether the text only contains data as written() writes it. A file from elsewhere could contain a program.
local function isData(bytes)
  local signs = bytes:gsub("\\.", ""):gsub('"[^"]*"', ""):gsub("true", ""):gsub("false", "")
  return not signs:find("[^%d%.e+{}%[%]=,%-]")
end

-- Adds members to an older club that its parts have got since it was saved. Returns nil if the types of its parts have
-- changed.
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

-- ---- called by server.lua

-- Returns the club without changing it, or nil if a newcomer has not played on this server.
function clubs.on(server)
  kept[server] = kept[server] or read(server) or ACCOUNTS[server] and newClub(server)
  return kept[server]
end

-- Calls work(club), and keeps its changes only if it does not fail. Returns the result of "work", and whether it has
-- changed the club. Parts of new features and resets for a new day or week are kept in any case.
function clubs.change(server, work)
  local last = clubs.on(server) or newClub(server)
  local before = changed(last, function(club)
    complete(club, last)
    beginDay(club)
  end)
  kept[server] = before
  -- The player sees what a new day has brought, and must find the same after a restart.
  if last.day and last.day ~= before.day then save(before) end
  local after, result = changed(before, work)
  kept[server] = after
  if after ~= before then save(after) end
  return result, after ~= before
end

function clubs.forget() kept, clubs.deeds = {}, {} end

-- Returns a new id for a card, a letter or anything else.
function newId()
  local club = theClub()
  club.lastId = club.lastId + 1
  return club.lastId
end

return clubs
