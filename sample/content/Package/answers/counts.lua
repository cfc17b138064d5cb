-- What is in the bag.
answer[1067] = function(asked) return {propNum = count(asked.propId), guideStatus = 0} end
answer[1186] = function(asked) return {list = counts(asked.propId)} end

answer[1171] = function(_, club)
  return {list = list(club.bag, function(num, id)
    local item = row("common_property", {type = id})
    return item and num > 0 and {type = ITEM, id = id, num = num, name = item.name, desc = item.desc}
  end)}
end
