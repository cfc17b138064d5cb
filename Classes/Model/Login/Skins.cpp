/*
 * Fills the user's wardrobe presets, skins and equipment collection from the login response, and
 * passes team cards and skins on to shared readers. A missing list is not handled alike: the
 * wardrobe is emptied, while skins and collection keep what they had. The collection arrives as
 * single positions, which readEquipCollection gathers into sets by type and group.
 */
#include "Data/Items/CommonEquipCollectData.h"
#include "Data/Records/TeamRecords.h"
#include "Model/Login/LoginParser.h"
#include "Model/Readers/TeamAnswers.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"

namespace {

// A place outside 1 to 4 is ignored, which keeps the array index within 0 to 3.
void setPlace(EquipAchieveProVo& set, int place, int status) {
  constexpr int EquipAchieveProVo::*kPlaces[] = {&EquipAchieveProVo::mPos1, &EquipAchieveProVo::mPos2,
                                                 &EquipAchieveProVo::mPos3, &EquipAchieveProVo::mPos4};
  if (place >= 1 && place <= 4) set.*kPlaces[place - 1] = status;
}

}  // namespace

void LoginParser::readCards() { readTeamCards(member(data_, "modePropVo"), false); }

void LoginParser::readWardrobe() {
  user_.wardrobeArray.clear();
  for (const Json::Value& entry : list(data_, "wardrobeList")) {
    auto preset = make<WardrobeVo>();
    preset->setPresetName(text(entry, "name"));
    preset->setWardrobeId(integer(entry, "id"));
    for (const Json::Value& piece : list(entry, "equipmentList")) preset->equipIds.push_back(text(piece, "eqIdStr"));
    // Short presets are filled up to six with "0"; longer ones keep all their ids.
    if (preset->equipIds.size() < 6) preset->equipIds.resize(6, "0");
    user_.wardrobeArray.set(user_.wardrobeArray.count(), preset);
  }
}

void LoginParser::readSkins() {
  if (hasList("playerSkinList")) ::readSkins(data_["playerSkinList"], user_.playerSkinDic);
  if (hasList("userSkinReformList")) readSkinChoices(data_["userSkinReformList"], user_.seniorRemouldDic);
}

void LoginParser::readEquipCollection() {
  if (!hasList("collectPositionList")) return;
  user_.equipCollectDic.clear();
  const auto& groups = CommonEquipCollectData::getInstance()->getEquipCollectBigList();
  for (const Json::Value& entry : data_["collectPositionList"]) {
    const int type = integer(entry, "type"), group = integer(entry, "minType"), status = integer(entry, "status");
    const bool isNew = !user_.equipCollectDic.has(pairKey(type, group));
    EquipAchieveProVo& set = user_.equipCollectDic.need(pairKey(type, group));
    // The total and the addition are looked up once per set; without a row they keep their initial
    // values.
    if (isNew) {
      set.setType(type);
      set.setMinType(group);
      if (const EquipAchieveVo* row = groups.at(config::keyOf(type, group))) {
        set.setAddType(row->getBigAddType());
        set.setAddValue(row->getBigAddValue());
        set.setTotleNum(row->getTotleNum());
      }
    }
    // One bit for each type that has a position in status 1: type 3 sets 1 << 2, which is 4.
    if (status == 1 && type >= 1 && type <= 4) equipAwards_ |= 1 << (type - 1);
    if (status == 2) set.setNum(set.getNum() + 1);
    setPlace(set, integer(entry, "position"), status);
  }
}
