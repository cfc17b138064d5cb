#include "Scenes/Squads/Cloth/KitMode.h"

#include "Util/Team/SquadData.h"
#include "Util/Team/UserData.h"

int KitMode::club() const { return squad ? squad().getClubId() : user().teamInfo.getClub(); }
const ClothInfoVo& KitMode::worn() const { return squad ? squad().clothInfo : user().clothInfo; }
const IntDictionary& KitMode::bonuses() const { return squad ? squad().clothAddDic : user().clothAddDic; }
