#pragma once
#include "Model/Countries/CupCheer/CseuAwardVo.h"
#include "Model/Countries/CupFinals/CseuMatchVo.h"
#include "Net/BaseModel.h"

// A room in which eight clubs play one cup.
struct FuzionRoomVo : BaseObject {
  enum Status { Closed = 0, SignUp = 1, Playing = 2, Starting = 3, Final = 4 };
  static constexpr int kEuroCupScore = 760;  // as PropId
  FIELD(int, HouseId)                        // what is sent
  FIELD(int, Type)                           // 1, 2 and 4
  FIELD(int, Status)
  FIELD(int, RemainTime)
  FIELD(int, UserStatus)  // 1: the club plays in it
  FIELD(int, PropId)      // these three: what it costs, beside vitality
  FIELD(int, PropNum)
  FIELD(int, PropType)
  FIELD(int, Right)  // 0 the left one of its kind, 1 the right one
  FIELD(int, Count)  // clubs that have signed up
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

// How a room stands.
struct FuzionHouseVo : BaseObject {
  enum HouseType { Waiting = 1, First = 2, Second = 3, Final = 4 };
  enum GroupStatus { Before = 0, Running = 1, Over = 2 };
  FIELD(int, NextMatchGroup)
  FIELD(int, HouseType)
  FIELD(int, RemainTime)  // seconds
  FIELD(int, InspireCount)
  FIELD(int, InspireDiamond)
  FIELD(int, IsHouse)  // above 0: the club plays in it
  FIELD(int, MatchGroupStatus)
  FIELD(int, MatchId)  // above 0: a match of the club is ready
  FIELD(std::string, StartTime)
  Dictionary<CseuWaitVo> waitDic;                    // from 1
  Dictionary<CseuMatchVo> matchOneDic, matchTwoDic;  // both halves of the bracket, from 1
  Dictionary<CseuMatchVo> finalMatchDic;             // 1
  Dictionary<CseuWaitVo> nameDic;                    // who has inspired his team, from 1
};

// The fuzion: cups of eight clubs from several servers, several times a day.
class CsFuzionModel : public BaseModel {
  using Self = CsFuzionModel;

 public:
  static constexpr int kRoomIsOver = 8341;  // a code

  FIELD(int, RemainTime)  // until the club may sign up again
  FIELD(int, Huoli)       // the vitality that a room costs
  FIELD(int, Status)      // 2 and 3: there is nothing to wait for
  FIELD(std::string, StartTime)
  FIELD(int, AwardStatus)
  TextDictionary<FuzionRoomVo> roomDic;          // "1-0": type and side
  Dictionary<Dictionary<CsfuAwardVo>> awardDic;  // of the four lists, from 1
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
  // Only how far the room is.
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
