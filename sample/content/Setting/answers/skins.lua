-- The background of the home screen.
local SKINS = {"经典主场", "冬日球场", "庆典之夜"}

answer[1562] = function(asked, club)
  if not SKINS[asked.type] then refuse("没有这款皮肤") end
  club.homeSkin = asked.type
  return {newSkinType = asked.type,
          skinList = list(SKINS, function(name, type) return {type = type, skinStatus = 1, name = name} end)}
end
