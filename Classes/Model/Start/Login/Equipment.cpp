/*
 * Loads the equipment and sets its award tip; readEquipCollection() has to run earlier, because
 * the tip combines its equipAwards_ bits with those of checkEquipActive().
 */
#include "Model/Readers/EquipmentReader.h"
#include "Model/Start/Login/LoginParser.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/json.h"

bool LoginParser::readEquipment() {
  ::readEquipment(list(data_, "eqList"), user_.equipmentDic, user_.equipSoulDic);
  if (!hasList("eqList")) return lacks("eqList");
  user_.setEquiptSyncFlag(0);
  tips_.setEquipAchieveiTip(equipAwards_ | user_.checkEquipActive(nullptr, true));
  user_.caleEquipCollectAddZhanli();
  return true;
}
