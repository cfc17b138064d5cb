answer[2288] = {}  -- the team's power is added up anew
