-- The medical facilities and the assistant coach centres. Each has "made" units, and a run that began at "since".
-- require("Facility").ready("medical") returns what can be collected on the grounds.
local MEDICAL_LEVELS = {1, 3, 5, 10}

local KINDS = {
  medical = {goods = 735, most = 3, plans = function()
    local level = require("Stadium/grounds").level("infirmary")
    return list(MEDICAL_LEVELS, function(needed)
      return {open = level >= needed, level = needed, run = 24 * HOUR, span = DAY, diamonds = 30}
    end)
  end},
  centres = {goods = 1119, most = 5, plans = function()
    return list(rows("common_assistant_coach_center"), function(centre)
      return {open = theClub().vip >= centre.vip and theClub().level >= 72, run = centre.minute * 60, span = HOUR,
              diamonds = math.floor(centre.diamond / math.floor(centre.minute / 60))}
    end)
  end},
}

function start.facilities()
  local function begun(made, step) return list(made, function(num, id) return {made = num, since = now() - id * step} end) end
  return {medical = begun(by{newcomer = {0, 0, 0, 0}, manager = {0, 0, 0, 0}, veteran = {2, 0, 1, 0}}, 12345),
          centres = begun({0, 0, 0, 0, 0, 0}, 777)}
end

-- Adds the units that were made since the last call, then calls visit(state, plan, id) for each facility of a kind.
-- Returns a list of the results.
local function each(name, visit)
  local kind = KINDS[name]
  return list(kind.plans(), function(plan, id)
    local state = theClub().facilities[name][id]
    local runs = math.floor((now() - state.since) / plan.run)
    if plan.open then state.made, state.since = math.min(kind.most, state.made + runs), state.since + runs * plan.run end
    if not plan.open or state.made == kind.most then state.since = now() end
    return visit(state, plan, id)
  end)
end

local function centerList(name)
  return each(name, function(state, plan, id)
    local runs = plan.open and state.made < KINDS[name].most
    local form = {centerId = id, countDown = runs and state.since + plan.run - now() or 0,
                  curNum = plan.open and state.made or -1, maxNum = KINDS[name].most}
    return merge(form, name == "medical" and {status = flag(plan.open), openLevel = plan.level, produceTime = plan.run} or {})
  end)
end

local function ready(name)
  local sum = 0
  each(name, function(state, plan) sum = sum + (plan.open and state.made or 0) end)
  return sum
end

-- If nothing was made yet, a claim pays for the rest of the run.
local function operate(name, wanted, starts)
  local goods = KINDS[name].goods
  each(name, function(state, plan, id)
    if id ~= wanted then return end
    if not plan.open then refuse("设施还没有开放") end
    if starts then refuse("已经在生产了") end
    if state.made == 0 then
      spend{[DIAMOND] = plan.diamonds * math.ceil((state.since + plan.run - now()) / plan.span)}
      state.made, state.since = 1, now()
    end
    gain{[goods] = state.made}
    state.made = 0
  end)
  return {diamond = theClub().diamond, centerList = centerList(name), prop = {num = count(goods)}}
end

local function collect(name)
  local num = ready(name)
  each(name, function(state, plan) if plan.open then state.made = 0 end end)
  gain{[KINDS[name].goods] = num}
  return {addNum = num}
end

answer[1234] = function() return {centerList = centerList("medical")} end
answer[1235] = function(asked) return operate("medical", asked.facId, asked.type == 1) end
answer[1236] = function() return collect("medical") end
answer[2137] = function() return {centerList = centerList("centres")} end
answer[2138] = function(asked) return operate("centres", asked.centerId, true) end
answer[2139] = function(asked) return operate("centres", asked.centerId) end
answer[2140] = function() return collect("centres") end

return {ready = ready}
