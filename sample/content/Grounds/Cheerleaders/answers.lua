-- The cheerleaders, by the code of their line.

function start.cheerleaders()
  return by{newcomer = {grades = {}, pictures = {}},
            manager = {grades = {[1] = 24, [2] = 18, [4] = 12, [8] = 6}, pictures = {[1] = 2}}}
end

function login.cheerleaders(data, club)
  data.cheerleadingStatus = 1
  data.cheerleading = list(club.cheerleaders.grades, function(grade, line) return {type = line, grade = grade} end)
end

-- Returns a handler that raises the grade as often as the club can pay for: at least once, and at most "most" times.
local function raise(most)
  return function(asked, club)
    local grades, item = club.cheerleaders.grades, nil
    for _ = 1, most do
      local step = row("common_cheerleading_upgrade", {space = asked.pos, grade = (grades[asked.pos] or 0) + 1})
      if item and not (step and count(item) >= step.consume) then break end
      item = step and step.prop_id or refuse("已经是最高等级")
      spend{[item] = step.consume}
      grades[asked.pos] = step.grade
    end
    return {grade = grades[asked.pos], prop = {id = item, num = count(item)}}
  end
end

answer[2299], answer[2316] = raise(1), raise(100)
answer[2300] = function(asked, club) club.cheerleaders.pictures[asked.pos] = asked.img end

answer[2301] = function(_, club)
  return list(club.cheerleaders.pictures, function(picture, line) return {pos = line, img = picture} end)
end
