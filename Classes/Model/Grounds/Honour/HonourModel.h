#pragma once
#include "Data/Items/BadgeInfo.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Grounds/Honour/HonourSeason.h"
#include "Net/BaseModel.h"

// The titles of a club, and its badges.
class HonourModel : public BaseModel {
 public:
  FIELD(std::string, RegTime)  // when the club was founded, as it is shown
  FIELD(int, ChamCup)          // titles won
  FIELD(int, FaCup)
  FIELD(int, SuperLeague)
  FIELD(int, GradeALeague)
  FIELD(int, GradeLianmen)
  FIELD(int, GradeBLeague)
  FIELD(int, GradeCLeague)
  FIELD(int, CrossServerTop)
  FIELD(int, ThreeStatus)  // 1: three of them in one season
  FIELD(int, PlayerId)     // the home player, and his card
  FIELD(long long, PlayerInstanceId)
  FIELD(int, LeagueFall)            // the latest season
  FIELD(int, UpdateZhanli)          // 1: the badges' bonuses have changed
  FIELD(int, ColectLevel)           // of the equipment collection
  FIELD(std::string, AcheieveName)  // its title
  FIELD(int, ColectDot)             // its points
  FIELD(std::string, ColectPer)     // its bonus in percent
  FIELD(int, AcheieveLevel)
  FIELD(int, AcheieveScore)

  // ---- of another club only; one's own are team state
  FIELD(int, Club)
  FIELD(std::string, TeamName)
  FIELD(int, CoachId)
  FIELD(int, Zhanli)
  FIELD(int, FwZonghe)
  FIELD(int, MfZonghe)
  FIELD(int, DfZonghe)
  FIELD(int, FormatId)
  PlayerInstanceVo playerVo;  // the home player

  HonourSeasonInfoVo seasonInfoVo;

  // By place, 1 to 4; after badgeInfo by badge.
  Dictionary<BadgeListlVo> badgeDic;

  bool viewMyHonour(Call<> done) { return post(1288, &HonourModel::onViewMyHonourCb, done); }
  bool viewFirendHonour(const std::string& uid, Call<> done) {  // of a club on this server,
    return post(1289, {{"friendUid", uid}}, &HonourModel::onViewFriendHonourCb, done, Asking);
  }
  bool viewQuanFuFirendHonour(const std::string& uid, Call<> done) {  // or on any
    return post(1933, {{"friendUid", uid}}, &HonourModel::onViewFriendHonourCb, done);
  }
  // Collection, achievements and the badges in their places.
  bool getTeamInfo(Call<> done) { return post(2248, &HonourModel::getTeamInfoCb, done); }
  bool badgeInfo(Call<> done) { return post(1486, &HonourModel::badgeInfoCb, done); }
  // "7-1|3-2": badges and their places; "0-0": none.
  bool badgeExchange(const std::string& badges, Call<> done) { return post(1487, {{"position", badges}}, done); }

  bool getSeasonInfo(int season, Call<> done) {
    return post(1686, {{"fall", season}}, &HonourModel::onSeasonInfoCb, done, Asking);
  }
  bool setHomePlayer(long long card, Call<> done) { return post(1685, {{"id", card}}, done); }

 private:
  void onSeasonInfoCb(const Json::Value& data) { seasonInfoVo.take(data); }
  void onViewMyHonourCb(const Json::Value& data);
  void onViewFriendHonourCb(const Json::Value& data);
  void readHomePlayer(const Json::Value& shown);
  void getTeamInfoCb(const Json::Value& data);
  void readPlaces(const Json::Value& badges);
  void badgeInfoCb(const Json::Value& data);
};

// What the door "CommonHonourLayer" takes for another club; without a record it shows one's own.
struct ShownHonours {
  std::string uid;
  Ref<HonourModel> club;
};
