#pragma once
#include "Model/Matches/Show/MatchModel.h"

// A match against another club about a deal with a sponsor.
class AdvertisePvpModel : public MatchModel {
 public:
  FIELD(int, EventStatus)  // 1: EventDes has the text of an event
  FIELD(std::string, EventDes)
  bool match(int brandId, Call<> done) {
    return post(1804, {{"brandId", brandId}}, &AdvertisePvpModel::onMatchCb, done);
  }
  // Plays for a league sponsorship, against the club at the rank "matchRank".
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
