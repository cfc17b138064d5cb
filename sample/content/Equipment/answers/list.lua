answer[1030] = function(_, club)
  local data = require("Login").view(club)
  return {eqList = data.eqList, equipReformAtt = data.equipReformAtt}
end
