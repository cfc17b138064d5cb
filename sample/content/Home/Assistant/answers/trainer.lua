-- The trainer, who plays four competitions, each once a day. club.trained[mode] is true if he has played it today.
local jobs = require "Assistant"
local SERVICE, FEE = 2, 2
local ELITE = {openStatus = 1, diamondZero = 10, diamondOne = 20, matchBoss = 15, inspire = 5, matchWin = 3}
local TOWER = {openStatus = 1, maxMatchId = 36, diamond = 18}
local CUP = {openStatus = 1, matchCount = 1, maxMatchCount = 3, buyCount = 0, maxBuyCount = 2, matchDiamond = 5,
             openList = {1, 2, 3}, buyList = {{count = 1, diamond = 20}, {count = 2, diamond = 40}}}
local PEAK = {openStatus = 1, diamond = 12}
local SECTIONS = {
  {mode = "richFamily", type = 1, goods = "713-50000#706-10#701-5"},
  {mode = "teamClimbingTower", type = 2, goods = "713-36000#717-8"},
  {mode = "europe", type = 4, goods = "734-6#747-4#744-2"},
  {mode = "peak", type = 8, goods = "713-20000#701-10"},
}

function start.trained() return {} end
function daily.trained(club) club.trained = {} end

-- Status of a competition that was played today.
local PLAYED = {richFamily = 0, teamClimbingTower = 0, europe = 0, peak = 2}

local function offer(club, mode, open)
  return merge(copy(open), {openStatus = club.trained[mode] and PLAYED[mode] or open.openStatus})
end

-- Returns the sections of an order. Without one, returns those of all modes.
local function sections(asked)
  return list(SECTIONS, function(section)
    if not asked or asked[section.mode] == 1 then return {type = section.type, propList = goods(section.goods)} end
  end)
end

local function price(asked)
  local cup = CUP.matchDiamond * asked.matchCount
  for n = 1, CUP.matchCount + asked.matchCount - CUP.maxMatchCount do
    cup = cup + (CUP.buyList[n] or refuse("欧洲杯次数不足")).diamond
  end
  local elite = (asked.eventCount == 0 and ELITE.diamondZero or ELITE.diamondOne) + asked.matchBoss * ELITE.matchBoss +
                asked.inspire * ELITE.inspire
  return asked.richFamily * (elite + FEE) + asked.teamClimbingTower * (TOWER.diamond + FEE) +
         asked.europe * (cup + FEE) + asked.peak * (PEAK.diamond + FEE)
end

answer[1603] = function(_, club)
  local status, seconds, finished = jobs.state(club, SERVICE)
  return {diamond = FEE, matchStatus = status, matchTime = seconds, awardStatus = flag(finished),
          awardList = finished and sections(finished.asked), richFamily = offer(club, "richFamily", ELITE),
          teamClimbingTower = offer(club, "teamClimbingTower", TOWER), europe = offer(club, "europe", CUP),
          peak = offer(club, "peak", PEAK), reqVo = club.assistant.last[SERVICE]}
end

answer[1604] = function(asked, club)
  for mode in pairs(PLAYED) do
    if asked[mode] == 1 then club.trained[mode] = club.trained[mode] and refuse("今天的次数已经用完") or true end
  end
  spend{[DIAMOND] = price(asked)}
  return jobs.begin(club, SERVICE, asked, #sections(asked))
end

answer[1605] = function() return {awardList = sections()} end

answer[1606] = function(_, club)
  local all = {}
  for _, section in ipairs(sections(jobs.claim(club, SERVICE).asked)) do
    for _, one in ipairs(gain(section.propList)) do all[#all + 1] = one end
  end
  return {awardList = all}
end
