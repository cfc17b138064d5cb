-- Twenty-two players and a ball, seen from above. The home side plays upwards. The pitch fills the window between the
-- match's header and footer.

local header, foot = 170, 205  -- heights above the grass, and below the lines
-- Parts of the picture's height: the grass below the lines, and the area within the lines.
local margin, lines = 0.081, 0.89
local width = 560  -- of the area in which players stand

-- A player's line: 1 goal, 2 defence, 3 midfield, 4 attack.
local function lineOf(card)
  local position = tonumber(card.selfPosition) or 0
  if position == 0 and card.playerId then position = getPlayerInfoById(card.playerId).selfPosition or 0 end
  return position >= 8 and 1 or position >= 4 and 2 or position >= 2 and 3 or 4
end

-- How far up each line of players stands: at the kick-off, when attacking and when defending. The lines of the two
-- sides never meet.
local depths = {{0.04, 0.17, 0.31, 0.44}, {0.08, 0.33, 0.52, 0.79}, {0.02, 0.11, 0.3, 0.39}}

local Pitch = {}
Pitch.__index = Pitch

function Pitch:place(side, x, depth)
  if side == 2 then x, depth = 1 - x, 1 - depth end
  return 320 + (x - 0.5) * width, foot + depth * self.height
end

function Pitch:addTeam(side, cards)
  local lines = {{}, {}, {}, {}}
  for _, card in ipairs(cards or {}) do
    local line = lines[lineOf(card)]
    line[#line + 1] = card
  end
  for depth, line in ipairs(lines) do
    for place, card in ipairs(line) do
      local x, y = self:place(side, place / (#line + 1), 0)
      local dot = self.scene:picture("match_dot" .. side .. ".png", x, y)
      local shirt = tonumber(card.number) or 0
      dot:text(shirt > 0 and tostring(shirt) or "", 20, 20, 20)
      self.players[#self.players + 1] = {
        id = card.playerId, name = card.name or getPlayerInfoById(card.playerId).name, side = side, line = depth,
        across = place / (#line + 1), dot = dot
      }
    end
  end
end

function Pitch:find(side, id)
  for _, player in ipairs(self.players) do
    if player.side == side and player.id == id then return player end
  end
end

-- Moves all players to their positions: kind 1 is the kick-off; for kind 2 "side" attacks and the other one defends.
function Pitch:line(kind, side, seconds)
  self.seconds = seconds
  for _, player in ipairs(self.players) do
    local depth = depths[kind == 1 and 1 or player.side == side and 2 or 3][player.line]
    local drift = kind == 1 and 0 or (math.random() - 0.5) * 0.12
    player.x, player.y = self:place(player.side, player.across + drift, depth + drift / 8)
    player.dot:moveTo(player.x, player.y, seconds)
  end
end

function Pitch:kickOff()
  self.side = nil
  self:line(1, 1, 0.8)
  self.ball:moveTo(320, self.middle, 0.6)
  self.tag:scaleTo(0, 0)
end

function Pitch:attack(side)
  if self.side == side then return end
  self.side = side
  self:line(2, side, 0.9)
end

-- The player with the ball is larger, and his name is shown.
function Pitch:lightUp(player)
  if self.lit then self.lit.dot:scaleTo(1, 0.15) end
  self.lit = player
  player.dot:scaleTo(1.35, 0.2)
  self.label:setText(player.name)
  self.tag:scaleTo(1, 0)
  self.tag:moveTo(player.x, player.y + (player.side == 1 and -40 or 40), 0.3)
end

-- Moves the ball to the player. After a shot (kinds 4 and 5) the ball flies on to the goal or past it.
function Pitch:play(side, id, kind)
  local player = self:find(side, id)
  if not player then return end
  self:lightUp(player)
  self.ball:moveTo(player.x, player.y + (side == 1 and 24 or -24), 0.45)
  if kind ~= 4 and kind ~= 5 then return end
  self.scene:after(0.5, function()
    local x, y = self:place(side, kind == 4 and 0.46 or 0.7, kind == 4 and 0.96 or 1.04)
    self.ball:moveTo(x, y, 0.35)
  end)
end

function Pitch:shoot(side, id, scored)
  self:play(side, id)
  local x, y = self:place(side, 0.5, 1.02)
  self.scene:after(0.8, function() self.ball:moveTo(x, y, 0.3) end)
  self.scene:after(1.1, function()
    if self.over then return end
    local light = self.scene:picture("tv_flash.png", x, y)
    light:scaleTo(0.7, 0)
    local word = self.scene:picture("goal.png", 320, self.middle)
    word:scaleTo(0.1, 0)
    word:scaleTo(1, 0.3)
    -- The team runs to the scorer.
    for _, player in ipairs(self.players) do
      if player.side == side and player.line > 1 and self.lit then
        player.dot:moveTo(self.lit.x + (math.random() - 0.5) * 150, self.lit.y + (math.random() - 0.5) * 110, 0.9)
      end
    end
    self.scene:after(1.7, function()
      light:remove()
      word:remove()
    end)
    scored()
  end)
end

function newPitch(scene, home, away)
  local height = (windowHeight() - header - foot) / (1 - margin)
  local grass = height < 800 and "match_pitch_low.png" or "match_pitch.png"  -- keeps the centre circle round
  scene:picture(grass, 320, windowHeight() - header - height / 2):stretch(640, height)
  local pitch = setmetatable({scene = scene, players = {}, height = height * lines}, Pitch)
  pitch.middle = foot + pitch.height / 2
  pitch:addTeam(1, home)
  pitch:addTeam(2, away)
  pitch.ball = scene:picture("qiu.png", 320, pitch.middle)
  pitch.ball:scaleTo(0.24, 0)
  pitch.tag = scene:picture("match_name.png", 320, pitch.middle)
  pitch.label = pitch.tag:text("", 60, 15, 20)
  pitch.label:setColor(255, 224, 138)
  return pitch
end
