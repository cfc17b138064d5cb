#pragma once
#include "Data/Competitions/CulturalTourismData.h"
#include "Net/BaseModel.h"

// The club's journeys.
struct CulturalTourismVo : BaseObject {
  FIELD(int, Ticket)
  FIELD(int, Stories)                         // story points
  FIELD(int, Space)                           // the area where the player was last
  FIELD(int, BuyNum)                          // tickets bought today,
  FIELD(int, TotleBuyNum)                     // of so many
  FIELD(int, CostStories)                     // points for one story
  Dictionary<CulturalTourismGrapVo> grapDic;  // levels and experience by area
};

// What a journey has brought.
struct CulturalTourismLevelUpVo : BaseObject {
  FIELD(int, Ticket)
  FIELD(int, Stories)
  FIELD(int, Attack)
  FIELD(int, AttExper)
  FIELD(int, SumExper)  // of the area, now
  FIELD(int, Grade)
  FIELD(int, AddStories)
};

struct CulturalTourismStoriesMainVo : BaseObject {
  FIELD(int, Stories)
  FIELD(int, CostDiamond)  // these two: for one story
  FIELD(int, CostStories)
  IntDictionary sceneryDic, richFamilyDic;  // the told stories of both kinds, by place
};

class CulturalTourismModle : public BaseModel {
 public:
  CulturalTourismVo tourismVo;
  CulturalTourismLevelUpVo levelUpVo;
  CulturalTourismStoriesMainVo storiesMainVo;

  bool getMainInfo(Call<> done) { return post(2294, &CulturalTourismModle::onGetMainInfoCb, done); }
  bool getTravel(int area, int times, Call<> done) {
    return post(2295, {{"type", area}, {"space", times}}, &CulturalTourismModle::onGetTravelCb, done);
  }
  bool getStoriesMainInfo(Call<> done) { return post(2296, &CulturalTourismModle::onGetStoriesMainInfoCb, done); }
  // "type": that of the bonus, one above the story's.
  bool getStoriesActive(int type, int place, Call<> done) {
    return post(2297, {{"type", type}, {"space", place}}, &CulturalTourismModle::onGetStoriesActiveCb, done);
  }

 private:
  void onGetMainInfoCb(const Json::Value& data);
  void onGetTravelCb(const Json::Value& data);
  void onGetStoriesMainInfoCb(const Json::Value& data);
  void onGetStoriesActiveCb(const Json::Value& data);
};
