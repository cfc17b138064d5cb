/*
 * Loads, combines and sells fragments. The responses end in one of two readers, which replace the
 * list of skins or that of the other families. Both check for the new list before they clear the
 * old one, so an incomplete response leaves the earlier fragments in place.
 */
#include "Model/Cards/Card/CardDebrisListModel.h"

#include "Model/Readers/Lists.h"
#include "Util/Team/UserData.h"

bool CardDebrisListModel::onekeyHeChengSkin(Family family, Call<> done) {
  // Kept for onOnekeyHeChengSkinCb, which chooses the reader by it.
  combined_ = family;
  return post(1778, {{"type", combined_}}, &CardDebrisListModel::onOnekeyHeChengSkinCb, done);
}

bool CardDebrisListModel::equipDebrisSale(int debrisId, int num, Call<> done) {
  constexpr int kGainForEach = 3;  // the response lacks this number
  // Selling 4 fragments gives 12.
  mGainNum = kGainForEach * num;
  return post(1645, {{"debrisId", debrisId}, {"num", num}}, &CardDebrisListModel::readFragments, done);
}

void CardDebrisListModel::onGetCardDebrisListCb(const Json::Value& data) {
  mGuideStatus = integer(data, "guideStatus");
  readFragments(data);
}

void CardDebrisListModel::onGetSkinDebrisListCb(const Json::Value& data) {
  mGuideStatus = integer(data, "guideStatus");
  readSkinFragments(data);
}

void CardDebrisListModel::onGetCardDebrisHecheng(const Json::Value& data) {
  mComposeEquipId = integer(data, "equipId");
  readFragments(data);
}

void CardDebrisListModel::onOnekeyHeChengSkinCb(const Json::Value& data) {
  if (combined_ != kSkins) return readFragments(data);
  // Stops before the team state is touched if the fragments are missing.
  if (!readSkinFragments(data)) return;
  if (!hasList(data, "playerSkinList")) return void(fail());
  // Cleared only after the check above, or a response without the list would leave the club with
  // no skins.
  user().playerSkinDic.clear();
  readList(user().playerSkinDic, data["playerSkinList"], kPlayerSkinData, &PlayerSkinDataVo::mSkinId);
}

void CardDebrisListModel::onCardDebrisSaleCb(const Json::Value& data) {
  // This is the new total, whereas "num" below is the gain. If it is missing, the team keeps its
  // number.
  if (const Json::Value& souls = member(data, "propNum"); !souls.isNull()) user().teamInfo.setQiuhun(integer(souls));
  mGainNum = integer(data, "num");
  readFragments(data);
}

void CardDebrisListModel::readFragments(const Json::Value& data) {
  static constexpr FieldOf<DebrisCellVo> kStack[] = {FIELDS(DebrisCellVo, DebrisId, Num)};
  if (!hasList(data, "debrisList")) return void(fail());
  debrisDic.clear();
  readList(debrisDic, data["debrisList"], kStack, &DebrisCellVo::mDebrisId);
}

bool CardDebrisListModel::readSkinFragments(const Json::Value& data) {
  // The record of an owned skin also serves for fragments, with the fragment's id in mSkinId,
  // which becomes the key.
  static constexpr FieldOf<PlayerSkinDataVo> kStack[] = {{"debrisId", &PlayerSkinDataVo::mSkinId},
                                                         {"num", &PlayerSkinDataVo::mSkinNum},
                                                         FIELDS(PlayerSkinDataVo, NeedNum)};
  if (!hasList(data, "debrisList")) return fail();
  skinDebrisDic.clear();
  readList(skinDebrisDic, data["debrisList"], kStack, &PlayerSkinDataVo::mSkinId);
  return true;
}
