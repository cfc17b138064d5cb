#pragma once
#include "Data/Records/TeamRecords.h"
#include "Net/BaseModel.h"

struct DebrisCellVo : BaseObject {
  FIELD(int, DebrisId)
  FIELD(int, Num)
};

// The fragments of players, equipment and skins. Every response brings all that are left of one family.
class CardDebrisListModel : public BaseModel {
 public:
  enum Family { kPlayers = 1, kEquipment = 2, kSkins = 3 };

  FIELD(int, GuideStatus)                      // 0: the list has not been explained yet
  FIELD(int, ComposeEquipId)                   // the equipment that was combined
  FIELD(int, GainNum)                          // goods that a sale has brought
  Dictionary<DebrisCellVo> debrisDic;          // by fragment id
  Dictionary<PlayerSkinDataVo> skinDebrisDic;  // by skin id

  bool getCardDebrisList(Call<> done) { return post(1093, &CardDebrisListModel::onGetCardDebrisListCb, done); }
  bool getEquipDebrisList(Call<> done) { return post(1180, &CardDebrisListModel::onGetCardDebrisListCb, done); }
  bool getSkinDebrisList(Call<> done) { return post(1777, &CardDebrisListModel::onGetSkinDebrisListCb, done, Asking); }

  bool getCardDebrisHecheng(int debrisId, Call<> done) {
    return post(1094, {{"debrisId", debrisId}}, &CardDebrisListModel::onGetCardDebrisHecheng, done);
  }
  bool getEquipDebrisHecheng(int debrisId, Call<> done) {
    return post(1181, {{"debrisId", debrisId}}, &CardDebrisListModel::onGetCardDebrisHecheng, done);
  }
  // Combines all fragments of which there are enough. The club's new list of skins is written into team state.
  bool onekeyHeChengSkin(Family family, Call<> done);

  // The new number of player souls is written into team state.
  bool cardDebrisSale(int debrisId, int num, Call<> done) {
    return post(1217, {{"debrisId", debrisId}, {"num", num}}, &CardDebrisListModel::onCardDebrisSaleCb, done);
  }
  bool equipDebrisSale(int debrisId, int num, Call<> done);

 private:
  void onGetCardDebrisListCb(const Json::Value& data);
  void onGetSkinDebrisListCb(const Json::Value& data);
  void onGetCardDebrisHecheng(const Json::Value& data);
  void onOnekeyHeChengSkinCb(const Json::Value& data);
  void onCardDebrisSaleCb(const Json::Value& data);
  void readFragments(const Json::Value& data);
  bool readSkinFragments(const Json::Value& data);

  int combined_ = kPlayers;  // the family of the last one-key request
};
