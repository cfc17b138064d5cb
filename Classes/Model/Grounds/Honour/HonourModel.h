#pragma once
#include "Data/Items/BadgeInfo.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Grounds/Honour/HonourSeason.h"
#include "Net/BaseModel.h"

// Requests for a club's titles and badges.
class HonourModel : public BaseModel {
 public:
  FIELD(std::string, RegTime)  // when the club was founded, as a text to be shown
  // The next eight fields are the numbers of titles that the club has won.
  FIELD(int, ChamCup)
  FIELD(int, FaCup)
  FIELD(int, SuperLeague)
  FIELD(int, GradeALeague)
  FIELD(int, GradeLianmen)
  FIELD(int, GradeBLeague)
  FIELD(int, GradeCLeague)
  FIELD(int, CrossServerTop)
  FIELD(int, ThreeStatus)  // 1: the club has won three titles in one season
  FIELD(int, PlayerId)     // the player whom the honour hall shows; the next field is his card
  FIELD(long long, PlayerInstanceId)
  FIELD(int, LeagueFall)            // number of the latest season
  FIELD(int, UpdateZhanli)          // 1: the badges' bonuses have changed
  FIELD(int, ColectLevel)           // level of the equipment collection
  FIELD(std::string, AcheieveName)  // title of the equipment collection
  FIELD(int, ColectDot)             // points of the equipment collection
  FIELD(std::string, ColectPer)     // bonus of the equipment collection, in percent
  FIELD(int, AcheieveLevel)
  FIELD(int, AcheieveScore)

  // ---- only for another club; the player's own values are in the team state
  FIELD(int, Club)
  FIELD(std::string, TeamName)
  FIELD(int, CoachId)
  FIELD(int, Zhanli)
  FIELD(int, FwZonghe)
  FIELD(int, MfZonghe)
  FIELD(int, DfZonghe)
  FIELD(int, FormatId)
  PlayerInstanceVo playerVo;  // the player whom the honour hall shows

  HonourSeasonInfoVo seasonInfoVo;

  // By position, 1 to 4; after badgeInfo() by badge id.
  Dictionary<BadgeListlVo> badgeDic;

  bool viewMyHonour(Call<> done) { return post(1288, &HonourModel::onViewMyHonourCb, done); }
  bool viewFirendHonour(const std::string& uid, Call<> done) {  // for a club on this server
    return post(1289, {{"friendUid", uid}}, &HonourModel::onViewFriendHonourCb, done, Asking);
  }
  bool viewQuanFuFirendHonour(const std::string& uid, Call<> done) {  // for a club on any server
    return post(1933, {{"friendUid", uid}}, &HonourModel::onViewFriendHonourCb, done, Asking);
  }
  // Loads the equipment collection, the achievements and the badges that are shown.
  bool getTeamInfo(Call<> done) { return post(2248, &HonourModel::getTeamInfoCb, done); }
  bool badgeInfo(Call<> done) { return post(1486, &HonourModel::badgeInfoCb, done); }
  // "badges" has each badge with its position, such as "7-1|3-2"; "0-0" removes all.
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

// Argument of the door "CommonHonourLayer" for another club. Without it the screen shows the player's own club.
struct ShownHonours {
  std::string uid;
  Ref<HonourModel> club;
};
