-- The coaches of the country's team, which the club leads.

function start.euroCoaches()
  return list({20000010, 20000003, 20000204, 20000024, 20000017, 20000006}, function(id, place)
    return {coachId = id, level = 50 - 3 * place, star = 4, position = place % 6, num = 0}
  end)
end

answer[1397] = function(_, club)
  return {headCoach = 1, atkTactics = 1, defTactics = 8, formatId = club.formatId, coachList = club.euroCoaches}
end

answer[1406] = function(asked, club) return require("Coach").place(club.euroCoaches, asked) end
