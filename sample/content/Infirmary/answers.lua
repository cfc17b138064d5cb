function start.infirmary() return {level = by{newcomer = 0, manager = 3, veteran = 5}} end

answer[1231] = function(_, club) return {status = 0, level = club.infirmary.level, levelTime = 0} end
