-- How many of an item the club has.
answer[1067] = function(asked) return {propNum = count(asked.propId), guideStatus = 0} end
answer[1186] = function(asked) return {list = counts(asked.propId)} end
