#pragma once
#include "Model/Matches/Show/MatchModel.h"

// A match for a deal that another club holds.
class AdvertisePvpModel : public MatchModel {
 public:
  FIELD(int, EventStatus)  // as in AdvertiseCenterModel
  FIELD(std::string, EventDes)
  bool match(int brandId, Call<> done) {
    return post(1804, {{"brandId", brandId}}, &AdvertisePvpModel::onMatchCb, done);
  }
  // Of a league sponsorship: against the club at that place.
  bool matchForRank(int brandId, int matchRank, Call<> done) {
    return post(1811, {{"brandId", brandId}, {"matchRank", matchRank}}, &AdvertisePvpModel::onMatchCb, done);
  }

 private:
  void onMatchCb(const Json::Value& data) {
    const bool scripted = isForScripts(data);
    away.nickName = text(data, "defNickName");
    setEventStatus(integer(data, "eventStatus"));
    setEventDes(text(data, scripted ? "eventDesc" : "eventDes"));
    if (!scripted && readOpponent(data, "defPlayerList")) readPlayback(data);
  }
};
