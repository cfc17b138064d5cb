answer[2278] = {matchstatus = 0, garde = 2, level = 1, star = 2, round = 3, type = 0, settlement = 0}
