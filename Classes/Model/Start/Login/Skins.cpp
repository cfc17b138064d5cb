/*
 * Reads cards, wardrobe presets, skins and the equipment collection. The collection also leaves
 * its claimable awards in the parser for readEquipment().
 */
#include "Data/Records/TeamRecords.h"
#include "Model/Readers/TeamAnswers.h"
#include "Model/Start/Login/LoginParser.h"
#include "Util/Team/EquipCollection.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"

void LoginParser::readCards() { readTeamCards(member(data_, "modePropVo"), false); }

void LoginParser::readWardrobe() {
  // Cleared without checking for the list, so a response without presets empties the wardrobe.
  user_.wardrobeArray.clear();
  for (const Json::Value& entry : list(data_, "wardrobeList")) {
    auto preset = make<WardrobeVo>();
    preset->setPresetName(text(entry, "name"));
    preset->setWardrobeId(integer(entry, "id"));
    for (const Json::Value& piece : list(entry, "equipmentList")) preset->equipIds.push_back(text(piece, "eqIdStr"));
    // A preset has at least six entries: four pieces are followed by two "0", while longer lists
    // stay whole.
    if (preset->equipIds.size() < 6) preset->equipIds.resize(6, "0");
    // The current count serves as the key, which numbers the presets 0, 1, 2 in the server's
    // order.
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
  for (const Json::Value& entry : data_["collectPositionList"]) {
    const int type = integer(entry, "type"), status = integer(entry, "status");
    equipCollection::note(user_.equipCollectDic, type, integer(entry, "minType"), integer(entry, "position"), status);
    // Several held positions of one type set the same bit once; types with bits 1 and 4 together
    // give 5.
    if (status == equipCollection::kHeld) equipAwards_ |= equipCollection::bitOf(type);
  }
}
