#pragma once
#include "Model/Countries/CupFinals/FinalsModel.h"

// Requests for the finals of the euro cup: six groups, then four sections of the knock-out.
class CsFinalModel : public FinalsModel {
  using Self = CsFinalModel;

 public:
  CsFinalModel();
  Dictionary<Dictionary<CseuMatchVo>> levelDic;  // matches of a group, by level and then by index
  Dictionary<CseuMatchVo> elMatchDic;            // matches of one section of the knock-out, by position in the bracket

  bool recentInfo(Call<> done) { return post(1392, &Self::onRecentInfoCb, done); }
  bool pageInfo(int matchDay, Call<> done) {
    return post(1393, {{"matchDay", matchDay}}, &Self::onRecentInfoCb, done, Asking);
  }
  bool xiaozuInfo(int group, Call<> done) { return post(1394, {{"group", group}}, &Self::onXiaozuInfoCb, done); }
  bool taotaiInfo(int group, Call<> done) { return post(1395, {{"group", group}}, &Self::onTaotaiInfoCb, done); }
  bool award(Call<> done) { return post(1396, &Self::onAwardCb, done); }

 private:
  void onXiaozuInfoCb(const Json::Value& data);
  void onTaotaiInfoCb(const Json::Value& data);
};
