#pragma once
#include "Model/Clans/Contention/ContentionRecords.h"
#include "Net/BaseModel.h"

// The requests of the stadium contention, except the challenge itself.
class SocietyStadiumModel : public BaseModel {
  using Self = SocietyStadiumModel;

 public:
  enum LimitScope { kOnePosition = 1, kWholeStadium = 2 };

  StadiumMatchMainVo mainInfo;
  StadiumBoardVo board;
  StadiumDefenceVo defence;
  // The next four dictionaries are in the server's order; their keys begin with 0.
  Dictionary<SocietyStadiumInfoVo> stadiumDic;
  Dictionary<StadiumContentionVo> positionDic;
  Dictionary<SoStadiumContentionRankVo> rankDic;
  Dictionary<SocietyRevengeListVo> revengeDic;
  Dictionary<SocietyTypeVo> typeDic;     // by type
  Dictionary<SocietyMessageVo> newsDic;  // by id
  FIELD(int, ClubStatus)
  FIELD(std::string, ClubName)
  FIELD(int, MyRank)

  // ---- the main page
  bool getMainInfo(Call<> done) { return post(1652, &Self::onGetMainInfoCb, done); }
  bool getRankInfo(Call<> done) { return post(1671, &Self::onRankInfoCb, done); }
  bool getStaClubInfo(int rank, Call<> done) { return post(1672, {{"rank", rank}}, &Self::onStaClubInfoCb, done); }

  // ---- the map, and what the society's commander can do there
  bool getStadiumsInfo(bool quiet, Call<> done) {
    return post(1653, &Self::onGetStadiumInfoCb, done, quiet ? Quiet : Loading);
  }
  bool modifyStadiumNotice(const std::string& notice, Call<> done) { return post(1654, {{"desc", notice}}, done); }
  // Sets the new target.
  bool stadium(int stadiumId, Call<> done) { return post(1662, {{"filedId", stadiumId}}, done); }
  bool attack(Call<> done) { return post(1663, &Self::takeDiamonds, done); }
  bool active(int stadiumId, Call<> done) { return post(1664, {{"filedId", stadiumId}}, done); }
  bool focus(int positionId, Call<> done) { return post(1665, {{"position", positionId}}, &Self::takeDiamonds, done); }

  // ---- one stadium
  bool upgradeRooters(int stadiumId, int presentLevel, Call<> done) {
    return post(1655, {{"filedId", stadiumId}, {"level", presentLevel}}, &Self::onUpgradeRootersCb, done);
  }
  bool getStadiumDefendInfo(int stadiumId, bool quiet, Call<> done) {
    return post(1656, {{"filedId", stadiumId}}, &Self::onGetStadiumDefendInfoCb, done, quiet ? Quiet : Loading);
  }
  // "id": the position's or the stadium's.
  bool limitDefendPos(LimitScope scope, int id, int level, int clubStatus, Call<> done) {
    return post(1657,
                {{"type", static_cast<int>(scope)}, {"positionId", id}, {"level", level}, {"clubStatus", clubStatus}},
                &Self::onGetStadiumDefendInfoCb, done);
  }
  bool zhushouDefendPos(int positionId, Call<> done) {  // takes a position, whose id is sent as "filedId"
    return post(1658, {{"filedId", positionId}}, &Self::onGetStadiumDefendInfoCb, done);
  }
  bool jiechuDefendPos(int positionId, Call<> done) {  // releases a position
    return post(1659, {{"positionId", positionId}}, &Self::onGetStadiumDefendInfoCb, done);
  }

  // ---- rankings, news and revenge
  bool getAttackRank(int stadiumId, Call<> done) {
    return post(1660, {{"filedId", stadiumId}}, &Self::onGetRankListCb, done);
  }
  bool getContentionRank(Call<> done) { return post(1661, &Self::onGetRankListCb, done); }
  bool news(Call<> done) { return post(1666, &Self::newsCb, done); }
  bool revenge(int messageId, Call<> done) { return post(1667, {{"id", messageId}}, &Self::takeDiamonds, done); }
  bool revengeList(Call<> done) { return post(1668, &Self::revengeListCb, done); }

 private:
  // A response without "data" counts as a failure.
  bool baseParser(const Json::Value& answer) override {
    return BaseModel::baseParser(answer) && (!member(answer, "data").isNull() || fail());
  }
  void onGetMainInfoCb(const Json::Value& data);
  void onRankInfoCb(const Json::Value& data);
  void onStaClubInfoCb(const Json::Value& data);
  void onGetStadiumInfoCb(const Json::Value& data);
  void onUpgradeRootersCb(const Json::Value& data);
  void onGetStadiumDefendInfoCb(const Json::Value& data);
  void onGetRankListCb(const Json::Value& data);
  void newsCb(const Json::Value& data);
  void revengeListCb(const Json::Value& data);
  void takeDiamonds(const Json::Value& data);
};

// An older form of the main page's record. Its response lacks the text "matchDesc" and each club's "myStatus", and the
// map is called "Type".
class NewStadiumMatchModel : public BaseModel {
 public:
  StadiumMatchMainVo mainInfo;

  bool getMainInfo(Call<> done) { return post(1652, &NewStadiumMatchModel::onGetMainInfoCb, done); }

 private:
  void onGetMainInfoCb(const Json::Value& data);
};
