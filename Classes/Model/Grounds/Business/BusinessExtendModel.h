#pragma once
#include "Data/Records/FriendVo.h"
#include "Model/Grounds/Business/BusinessRecords.h"
#include "Model/Readers/ShownLineup.h"
#include "Net/BaseModel.h"

// Requests for the maps of the business game, one for each area, and for the adventures found on them.
class BusinessExtendModel : public BaseModel {
  using Self = BusinessExtendModel;

 public:
  // ---- a map
  FIELD(int, RemainTime)   // seconds until the map ends
  FIELD(int, GuideStatus)  // 0: the guide to the map has to be shown
  FIELD(int, Status)       // 1: awards can be claimed; the response to a claim has the new value
  Dictionary<BusinessInfoVo> gridDic;
  Dictionary<BusinessAwardVo> awardDic;
  bool getInfo(int area, Call<> done) { return post(1239, {{"type", area}}, &Self::onInfoCb, done); }

  // ---- a cell
  FIELD(int, GainOuyuan)  // coins found
  bool click(int area, int cell, Call<> done) { return post(1240, at(area, cell), &Self::onClickCb, done, Ordered); }
  FIELD(int, AddJingli)
  bool qiyuResolve(int area, int cell, Call<> done) {
    return post(1241, at(area, cell), &Self::onQiyuResolveCb, done, Ordered);
  }

  Dictionary<GoodsExVo> propDic;  // goods from this request and from all that follow
  FIELD(std::string, WinDesc)     // text about the club that has to be beaten
  bool eventAward(int area, int cell, Call<> done) {
    return post(1242, at(area, cell), &Self::onEventAwardCb, done, Ordered);
  }
  bool renxingResolve(int area, int cell, Call<> done) {
    return post(1243, at(area, cell), &Self::onRenxingResolveCb, done);
  }
  bool shangyeLingqu(int area, int cell, Call<> done) {
    return post(1248, at(area, cell), &Self::onShangyeLingquCb, done, Ordered);
  }
  bool oneKeyLingqu(int area, Call<> done) { return post(1550, {{"type", area}}, &Self::onGoodsCb, done); }
  bool getAward(int box, Call<> done) { return post(1270, {{"id", box}}, &Self::onGetAwardCb, done); }

  // ---- the club that holds a cell
  FriendVo opponent;
  ShownLineup lineup;
  bool viewLineup(int area, int cell, Call<> done) { return post(1519, at(area, cell), &Self::viewLineupCb, done); }

  // ---- the adventures
  enum Choice { kTake = 1, kDouble, kGiveUp };
  Dictionary<AdventureVo> qiyuDic;  // by index
  bool qiyuList(Call<> done) { return post(1246, &Self::onQiyuListCb, done); }
  bool qiyuLingqu(int choice, int adventure, Call<> done) {
    // Giving up costs nothing, so its response has no balances.
    const auto then = choice == kGiveUp ? &Self::onGoodsCb : &Self::onQiyuLingquCb;
    return post(1247, {{"type", choice}, {"adventureId", adventure}}, then, done);
  }

 private:
  static Parameters at(int area, int cell) { return {{"type", area}, {"gridId", cell}}; }
  void onInfoCb(const Json::Value& data);
  void onClickCb(const Json::Value& data);
  void onQiyuResolveCb(const Json::Value& data);
  void onEventAwardCb(const Json::Value& data);
  void onRenxingResolveCb(const Json::Value& data);
  void onShangyeLingquCb(const Json::Value& data);
  void onGoodsCb(const Json::Value& data);
  void onGetAwardCb(const Json::Value& data);
  void viewLineupCb(const Json::Value& data);
  void onQiyuListCb(const Json::Value& data);
  void onQiyuLingquCb(const Json::Value& data);
};
