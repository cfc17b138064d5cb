-- Reads all scripts, and makes the response to each request. sample/server/answers.cpp calls the functions of this
-- file.
local native = ...
local server = {}
local LIBRARY = {"tools", "calendar", "registry", "clubs", "deeds", "goods", "cards", "powers", "rivals", "match"}

jit.off()  -- responses take too little time for compiling to pay

local sources, loaded = {}, {native = native}

-- Returns the name by which a file is required: "Store" for Store/answers.lua, "Store/goods" for
-- Store/answers/goods.lua, "club/goods" for a file in this folder.
local function moduleOf(file)
  return (file:gsub("%.lua$", ""):gsub("^world/", ""):gsub("/answers", "", 1))
end

function require(name)
  if loaded[name] == nil then
    local file = sources[name] or error("there is no script " .. name, 2)
    loaded[name] = false
    local chunk, fault = loadstring(native.read(native.world .. "/answers/" .. file), "@" .. file)
    loaded[name] = (chunk or error(fault, 0))() or true
  end
  return loaded[name] or error(name .. " has a fault, or requires itself", 2)
end

-- Adds the line of the feature to an error that was raised inside the library.
local function located(fault)
  if type(fault) ~= "string" or not fault:find("^world/") then return fault end
  for level = 2, math.huge do
    local frame = debug.getinfo(level, "Sl")
    if not frame then return fault end
    if frame.source:find("^@%u") then return ("%s:%d: %s"):format(frame.short_src, frame.currentline, fault) end
  end
end

local registry, clubs

function server.load(world, address, folder, files)
  native.world, native.address, native.folder = world, address, folder ~= "" and folder or nil
  for _, file in ipairs(files) do
    if file:find("%.lua$") then sources[moduleOf(file)] = file end
  end
  for _, name in ipairs(LIBRARY) do require("club/" .. name) end
  registry, clubs = require "club/registry", require "club/clubs"
  setmetatable(_G, {
    __index = function(_, name) error("nothing is called " .. name, 2) end,
    __newindex = function(_, name) error(name .. " must be local", 2) end,
  })
  local faults = {}
  for _, file in ipairs(files) do
    local good, fault = true, nil
    if file:find("%.json$") then
      good, fault = pcall(registry.addFile, file)
    elseif not file:find("^world/") then
      good, fault = xpcall(require, located, moduleOf(file))
    end
    if not good then faults[#faults + 1] = fault end
  end
  registry.keep()
  server.reset()
  return faults
end

local chosen, asking  -- numbers of servers: of the account that a test has chosen, and of the last command
local changers = {}

function server.reset()
  chosen, asking = nil, nil
  registry.undo()
  clubs.forget()
  math.randomseed(now())
end

function server.choose(number) chosen = number > 0 and number or nil end
function server.has(name) return registry.has(name) end
function server.hasChanged(name) return changers[name] == true end

-- Whole numbers arrive as texts. They are converted to numbers if tostring() gives back the same text.
local function withNumbers(parameters)
  for name, value in pairs(parameters) do
    if type(value) == "table" then
      withNumbers(value)
    elseif tostring(value):find("^%-?%d+$") and tostring(tonumber(value)) == value then
      parameters[name] = tonumber(value)
    end
  end
  return parameters
end

local function change(work) return clubs.change(chosen or asking or clubs.RECOMMENDED, work) end

function server.ask(name, parameters)
  local asked = withNumbers(parameters or {})
  if tonumber(name) then asking = tonumber(tostring(asked.uid):match("^(%d+)%-")) or asking end
  local good, result, changed = xpcall(change, located, function(club) return copy(registry.answer(name, asked, club)) end)
  if good then
    if changed then
      changers[name] = true
      table.insert(clubs.deeds, name)
    end
    return registry.whole(result)
  end
  if type(result) == "table" then return result end  -- a refusal
  native.warn(name .. ": " .. tostring(result))
  return {code = 500, msg = "示例服务器无法回答 " .. name, data = object()}
end

function server.run(lua)
  local chunk = loadstring("local club = ... return " .. lua, "=" .. lua) or
                assert(loadstring("local club = ... " .. lua, "=" .. lua))
  local good, result = xpcall(change, located, chunk)
  if not good then error(type(result) == "table" and lua .. " is refused: " .. result.msg or result, 0) end
  return result
end

return server
