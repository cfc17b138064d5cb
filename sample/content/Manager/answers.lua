local NAME_PRICE = 200

answer[1291] = function(asked, club)
  spend{[DIAMOND] = NAME_PRICE}
  club.teamName = tostring(asked.teamName)
end
