#include "Model/Cloth/ClothModel.h"

#include "Util/Tips/TipUtil.h"
#include "engine/base/json.h"

void ClothModel::bagCb(const Json::Value& data) { readList(clothDic, member(data, "jerseysList"), kClothInfo); }

void ClothModel::useCb(const Json::Value& data) {
  const Json::Value& kit = member(data, "jerseysvo");
  if (!kit.isObject()) return;
  for (const Json::Value& entry : list(kit, "addList"))
    addDic.set(number(entry, "type"), make<Box<int>>(integer(entry, "value")));
  TipUtil::getInstance()->setLevelStatus(integer(kit, "levelStatus"));
  if (!member(kit, "vo").isObject()) return;
  worn = make<ClothInfoVo>();
  read(*worn, member(kit, "vo"), kClothInfo);
}

void ClothModel::evloveCb(const Json::Value& data) {
  setNum(integer(data, "num"));
  setLevel(integer(data, "level"));
}
