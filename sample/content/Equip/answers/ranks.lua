local ranking = require "Collection/ranks"

answer[2246] = function(asked, club)
  return ranking(asked.type, club, function(_, rank)
    local prizes = {[DIAMOND] = 620 - 20 * rank, [717] = rank <= 10 and 20 or nil}
    return {pre = ("%.1f"):format(96 - 2.3 * rank), propList = goods(prizes)}
  end)
end
