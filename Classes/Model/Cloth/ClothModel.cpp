/*
 * Stores the list of kits and the kit that is worn. Both use handlers share one reader and differ
 * only in the squad that they pass to it, while the level status goes to the one TipUtil instance
 * in either case.
 */
#include "Model/Cloth/ClothModel.h"

#include "Util/Tips/TipUtil.h"
#include "engine/base/json.h"
#include "Util/Team/BwcUserData.h"
#include "Util/Team/ClanUserData.h"

namespace {

void readWornKit(const Json::Value& data, SquadData& squad) {
  const Json::Value& kit = member(data, "jerseysvo");
  if (!kit.isObject()) return;
  // A response without the list keeps the squad's present entries, whereas an empty list removes
  // them all.
  if (member(kit, "addList").isArray()) squad.clothAddDic.clear();
  for (const Json::Value& entry : list(kit, "addList"))
    squad.clothAddDic.set(number(entry, "type"), make<Box<int>>(integer(entry, "value")));
  TipUtil::getInstance()->setLevelStatus(integer(kit, "levelStatus"));
  if (member(kit, "vo").isObject()) read(squad.clothInfo, member(kit, "vo"), kClothInfo);
}

}  // namespace

void ClothModel::bagCb(const Json::Value& data) { readList(clothDic, member(data, "jerseysList"), kClothInfo); }

void ClothModel::useCb(const Json::Value& data) { readWornKit(data, *ClanUserData::getInstance()); }
void ClothModel::bwcUseCb(const Json::Value& data) { readWornKit(data, *BwcUserData::getInstance()); }

void ClothModel::evloveCb(const Json::Value& data) {
  setNum(integer(data, "num"));
  setLevel(integer(data, "level"));
}
