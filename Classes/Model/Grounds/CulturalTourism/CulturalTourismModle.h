#pragma once
#include "Data/Competitions/CulturalTourismData.h"
#include "Net/BaseModel.h"

// The club's state in cultural tourism, where journeys raise the level of areas and bring story points.
struct CulturalTourismVo : BaseObject {
  FIELD(int, Ticket)
  FIELD(int, Stories)                         // story points
  FIELD(int, Space)                           // the area where the player was last
  FIELD(int, BuyNum)                          // tickets bought today
  FIELD(int, TotleBuyNum)                     // tickets that can be bought in a day
  FIELD(int, CostStories)                     // story points for one story
  Dictionary<CulturalTourismGrapVo> grapDic;  // levels and experience by area
};

// The result of a journey.
struct CulturalTourismLevelUpVo : BaseObject {
  FIELD(int, Ticket)
  FIELD(int, Stories)
  FIELD(int, Attack)
  FIELD(int, AttExper)
  FIELD(int, SumExper)  // the area's experience after the journey
  FIELD(int, Grade)
  FIELD(int, AddStories)
};

struct CulturalTourismStoriesMainVo : BaseObject {
  FIELD(int, Stories)
  // The next two fields are the price of one story.
  FIELD(int, CostDiamond)
  FIELD(int, CostStories)
  IntDictionary sceneryDic, richFamilyDic;  // the unlocked stories of each kind, by position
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
  // "type" is the type of the story's bonus: the story's own type plus 1.
  bool getStoriesActive(int type, int place, Call<> done) {
    return post(2297, {{"type", type}, {"space", place}}, &CulturalTourismModle::onGetStoriesActiveCb, done);
  }

 private:
  void onGetMainInfoCb(const Json::Value& data);
  void onGetTravelCb(const Json::Value& data);
  void onGetStoriesMainInfoCb(const Json::Value& data);
  void onGetStoriesActiveCb(const Json::Value& data);
};
