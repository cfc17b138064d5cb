/*
 * Stores the skin in use and the list of skins, keyed by type.
 */
#include "Model/Setting/SettingModel.h"

void SettingModel::readSkins(const Json::Value& data) {
  static constexpr Field kSkin[] = {FIELDS(SkinVo, Type, SkinStatus, Name)};
  setNewSkinType(integer(data, "newSkinType"));
  readList(skinDic, member(data, "skinList"), kSkin, &SkinVo::mType);
}
