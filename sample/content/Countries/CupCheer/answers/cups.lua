local cheer = require "CupCheer/cheer"

cheer("euro", 23, {info = 1384, day = 1391, choose = 1385, match = 1386, levels = 1388, buy = 1389, whoop = 1387, awards = 1390})
cheer("stars", 7, {info = 1552, day = 1553, choose = 1554, match = 1555, levels = 1556, buy = 1557, whoop = 1558, awards = 1559})
