answer[1291] = function(asked, club) club.teamName = tostring(asked.teamName) end
