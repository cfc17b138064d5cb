#pragma once
#include "Data/Records/GoodsExVo.h"
#include "Data/Records/TeamRecords.h"

// The state of the event. A visiting club plays against the legends in three stages, and the users cheer for it.
struct SmackdownStateVo : BaseObject {
  enum Status { Running = 2, Ended = 3 };

  FIELD(int, ClubId)
  FIELD(int, BossStatus)  // a value of Status; any other: not open
  FIELD(int, BossStage)   // 1 to 3
  FIELD(int, RemainTime)  // seconds left when the response came
  FIELD(int, HomeIcon)
  FIELD(int, HomeScore, 2)  // goals of the legends
  FIELD(std::string, VisitName)
  FIELD(int, VisitIcon, 1)
  FIELD(int, VisitScore)
  FIELD(int, NewScore)  // the user's points for opening the boxes
  FIELD(int, SumScore)
  FIELD(int, MyScore)  // the user's points in the ranking
  FIELD(int, MyRank)
  FIELD(int, FreeCount)
  FIELD(std::string, FinalKillName)
  FIELD(std::string, FinalRankName)
  FIELD(int, FreeTime)  // seconds until a cheer is free
};

// The fields that the different responses have.
namespace smackdownFields {

using State = SmackdownStateVo;
inline constexpr FieldOf<State> kEveryAnswer[] = {
    FIELDS(State, BossStatus, RemainTime, NewScore, MyScore, MyRank, FreeTime),
    {"stage", &State::mBossStage},
    {"visitingScore", &State::mVisitScore},
    {"count", &State::mFreeCount}};
inline constexpr FieldOf<State> kPollAndInfo[] = {FIELDS(State, ClubId, SumScore),
                                                  {"visitingName", &State::mVisitName},
                                                  {"visitingIcon", &State::mVisitIcon},
                                                  {"finalTeamName", &State::mFinalKillName},
                                                  {"oneTeamName", &State::mFinalRankName}};
inline constexpr FieldOf<State> kInfoOnly[] = {FIELDS(State, HomeIcon, HomeScore)};

}  // namespace smackdownFields

struct SmackdownRankVo : BaseObject {
  FIELD(int, Rank)  // 0: the club that has scored the last goal
  FIELD(std::string, TeamName)
  FIELD(std::string, TeamUid)
  FIELD(int, TeamIcon)
  FIELD(int, Score)
};

// A box that opens when the user has reached Score points.
struct SmackdownAwardVo : BaseObject {
  enum Status { Locked = 0, Ready = 1, Taken = 2 };

  FIELD(int, Id)
  FIELD(int, AwardStatus)
  FIELD(int, Score)
  Dictionary<GoodsExVo> awardPropDic;
};
