answer[2288] = {}  -- the request to compute the team's power again
