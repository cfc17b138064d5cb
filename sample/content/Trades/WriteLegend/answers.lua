-- Draws with legend souls, which raise a level; levels bring awards.
local SOUL, SINGLE, MANY, DRAWS, NEEDED, TOP, PRICE = 1125, 10, 90, 10, 100, 36, 10
local ALL = 2
local MATCH_EXPERIENCE = 10  -- for each match of the career
local POOL = {"3-701-1", "3-717-10", "3-742-3", "3-714-20", "3-981-10", "3-706-2", "3-982-1", "3-713-30000"}
local STAGES = {"3-714-50", "3-717-30", "3-701-2#3-706-5", "3-742-10", "3-982-5", "3-992-1#3-714-100", "3-713-200000",
                "3-717-60", "3-701-5#3-992-2"}

activity[108] = 5308

function start.legend()
  return {experience = by{newcomer = 0, manager = 560, veteran = 2360}, drawn = 0, bought = 0, taken = {}}
end

weekly.legend = {experience = 0, bought = 0, taken = {}}
after("career", function(times, club) club.legend.experience = club.legend.experience + MATCH_EXPERIENCE * times end)

local function levelOf(own) return math.min(TOP, math.floor(own.experience / NEEDED)) end
local function mostSouls(club) return 20 + 20 * club.vip end

local function stages(own, named)
  return list(STAGES, function(prizes, id)
    return {id = id, level = 4 * id, name = named and "传奇礼盒" or nil, awrads = goods(prizes),
            status = own.taken[id] and 2 or flag(levelOf(own) >= 4 * id)}
  end)
end

local function state(club, named)
  local own = club.legend
  return {level = levelOf(own), curExperience = own.experience % NEEDED, nextExperience = NEEDED, lvStatus = flag(levelOf(own) >= TOP),
          legendSoul = count(SOUL), lvAwardList = stages(own, named),
          awardList = list(POOL, function(prize, n) return {num = n % 3 == 0 and 5 or -1, awrads = goods(prize)} end)}
end

answer[2152] = function(_, club)
  return merge(state(club, true), {countDown = secondsLeft(7), diamond = club.diamond, singleCost = SINGLE, manyTimesCost = MANY,
                                   maxAddLegendSoul = mostSouls(club) - club.legend.bought, maxLegendSoul = mostSouls(club)})
end

answer[2153] = function(asked, club)
  local own, many, won = club.legend, asked.drawType == 2, {}
  spend{[SOUL] = many and MANY or SINGLE}
  for _ = 1, many and DRAWS or 1 do
    own.drawn, own.experience = own.drawn + 1, own.experience + 20
    won[#won + 1] = goods(POOL[own.drawn * 3 % #POOL + 1])[1]
  end
  return merge(state(club), {propList = gain(won)})
end

answer[2154] = function(asked, club)
  local own, all = club.legend, {}
  for id, stage in ipairs(stages(own)) do
    if stage.status == 1 and (asked.type == ALL or asked.awardId == id) then
      own.taken[id] = true
      for _, one in ipairs(stage.awrads) do all[#all + 1] = one end
    end
  end
  if #all == 0 then refuse("没有可以领取的奖励") end
  return {lvAwardList = gain(all)}
end

answer[2155] = function(asked, club)
  local own = club.legend
  if own.bought + asked.addSoulNum > mostSouls(club) then refuse("超过了购买上限") end
  spend{[DIAMOND] = PRICE * asked.addSoulNum}
  gain{[SOUL] = asked.addSoulNum}
  own.bought = own.bought + asked.addSoulNum
  return {legendSoul = count(SOUL), diamond = club.diamond, maxAddLegendSoul = mostSouls(club) - own.bought}
end

extend(1627, function(data, _, club) data.continuationAwardStatus = flag(find(stages(club.legend), {status = 1})) end)
