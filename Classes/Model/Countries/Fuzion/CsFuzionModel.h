#pragma once
#include "Model/Countries/CupCheer/CseuAwardVo.h"
#include "Model/Countries/CupFinals/CseuMatchVo.h"
#include "Net/BaseModel.h"

// A room in which eight clubs play one cup.
struct FuzionRoomVo : BaseObject {
  enum Status { Closed = 0, SignUp = 1, Playing = 2, Starting = 3, Final = 4 };
  static constexpr int kEuroCupScore = 760;  // a value of PropId: the room costs score of the euro cup
  FIELD(int, HouseId)                        // id of the room for requests
  FIELD(int, Type)                           // kind of the room: 1, 2 or 4
  FIELD(int, Status)
  FIELD(int, RemainTime)
  FIELD(int, UserStatus)  // 1: the club plays in this room
  // The next three fields are what a place costs in addition to vitality.
  FIELD(int, PropId)
  FIELD(int, PropNum)
  FIELD(int, PropType)
  FIELD(int, Right)  // position among the rooms of its kind: 0 left, 1 right
  FIELD(int, Count)  // number of clubs that have signed up
  FIELD(std::string, OpenTime)
};

struct FuzionRankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(std::string, TeamName)
  FIELD(std::string, Uid)
  FIELD(int, Sid)
  FIELD(int, Channel)
  FIELD(int, Score)
};

// A club in a room.
struct CseuWaitVo : BaseObject {
  FIELD(int, Sid)
  FIELD(int, Channel)
  FIELD(std::string, TeamName)
  FIELD(int, Icon)
  FIELD(std::string, Uid)
};

// The state of a room.
struct FuzionHouseVo : BaseObject {
  enum HouseType { Waiting = 1, First = 2, Second = 3, Final = 4 };
  enum GroupStatus { Before = 0, Running = 1, Over = 2 };
  FIELD(int, NextMatchGroup)
  FIELD(int, HouseType)
  FIELD(int, RemainTime)  // seconds left
  FIELD(int, InspireCount)
  FIELD(int, InspireDiamond)
  FIELD(int, IsHouse)  // above 0: the club plays in this room
  FIELD(int, MatchGroupStatus)
  FIELD(int, MatchId)  // above 0: a match of the club is ready
  FIELD(std::string, StartTime)
  Dictionary<CseuWaitVo> waitDic;                    // by number, from 1
  Dictionary<CseuMatchVo> matchOneDic, matchTwoDic;  // the matches of both halves of the bracket, by number, from 1
  Dictionary<CseuMatchVo> finalMatchDic;             // the final has the key 1
  Dictionary<CseuWaitVo> nameDic;                    // clubs that have inspired their team, by number, from 1
};

// Requests for the fuzion: cups of eight clubs from several servers, played several times a day.
class CsFuzionModel : public BaseModel {
  using Self = CsFuzionModel;

 public:
  static constexpr int kRoomIsOver = 8341;  // code of a response

  FIELD(int, RemainTime)  // seconds until the club can sign up again
  FIELD(int, Huoli)       // stamina that a room costs
  FIELD(int, Status)      // 2 and 3: the club does not have to wait
  FIELD(std::string, StartTime)
  FIELD(int, AwardStatus)
  TextDictionary<FuzionRoomVo> roomDic;          // the key has type and side, such as "1-0"
  Dictionary<Dictionary<CsfuAwardVo>> awardDic;  // the four lists of awards, by number, from 1
  Dictionary<FuzionRankVo> rankDic;
  FuzionRankVo myRank;
  FuzionHouseVo house;

  bool getFuzionInfo(bool showLoading, Call<> done) {
    return post(1493, &Self::onFuzionInfoCb, done, showLoading ? Loading : Quiet);
  }
  bool fuzionBaoming(int houseId, Call<> done) { return post(1426, {{"houseId", houseId}}, &Self::onBaomingCb, done); }
  bool getFuzionAwardList(Call<> done) { return post(1427, &Self::onFuzionAwardListCb, done); }
  bool fuzionSpeeded(Call<> done) { return post(1429, &Self::onFuzionSpeeded, done); }
  bool getFuzionRankInfo(Call<> done) { return post(1430, &Self::onFuzionRankInfoCb, done); }
  bool guwu(int matchGroup, Call<> done) { return post(1431, {{"matchGroup", matchGroup}}, &Self::onGuwuCb, done); }
  bool enterRoom(int houseId, bool showLoading, Call<> done) {
    return post(1494, {{"houseId", houseId}}, &Self::onEnterRoomCb, done, showLoading ? Loading : Quiet);
  }
  // Only loads the stage of the room.
  bool polling(int houseId, Call<> done) { return post(1432, {{"houseId", houseId}}, &Self::onPolling, done); }

 private:
  void onFuzionInfoCb(const Json::Value& data);
  void onBaomingCb(const Json::Value& data);
  void onFuzionAwardListCb(const Json::Value& data);
  void onFuzionSpeeded(const Json::Value& data);
  void onFuzionRankInfoCb(const Json::Value& data);
  void onGuwuCb(const Json::Value& data);
  void onEnterRoomCb(const Json::Value& data);
  void onPolling(const Json::Value& data);
};
