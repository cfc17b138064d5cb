#pragma once
#include "Net/BaseModel.h"

// A contest in which clubs vote for teams or for players.
struct OpenVo : BaseObject {
  static constexpr int kStarted = 1;
  FIELD(int, Id)
  FIELD(std::string, Name)
  FIELD(int, Icon)
  FIELD(std::string, Title)
  FIELD(int, StartStatus)
};

struct RankVo : BaseObject {
  FIELD(int, Rank)
  FIELD(int, Vote)  // votes received
  FIELD(int, FlagIcon)
  FIELD(std::string, FlagName)
};

// A vote that another club has given.
struct InfoVo : BaseObject {
  FIELD(std::string, TeamName)
  FIELD(int, ServerNo)
  FIELD(std::string, DesName)
  FIELD(int, Vote)
  FIELD(int, Channel)
};

// A team or a player to vote for.
struct VoteVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, GuessId)
  FIELD(int, FlagIcon)
  FIELD(std::string, FlagName)
  FIELD(int, Vote)
  FIELD(int, IsVote)  // 1: the club has voted for this candidate
};

struct MyVoteVo : BaseObject {
  FIELD(int, VoteId)
  FIELD(std::string, VoteName)
  FIELD(int, Vote)
  FIELD(int, Status)  // 1 to 5: number of the text that describes it
};

struct SealTaskVo : BaseObject {
  FIELD(int, TaskId)
  FIELD(std::string, TaskDesc)
  FIELD(int, Count)
  FIELD(int, NeedCount)
  FIELD(int, TaskStatus)  // 0: the seals can be claimed, 1: not reached, 2: claimed
  FIELD(int, AwardNum)    // number of seals
};

struct AwardVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)  // 1 to 3: the tab in which the award is listed
  FIELD(int, MinType)
  FIELD(int, Rank)
  FIELD(int, NeedCount)
  FIELD(int, Count)
  FIELD(int, AwardStatus)  // same values as TaskStatus
  FIELD(int, AwardCount)
  FIELD(std::string, AwardDesc)
  Dictionary<GoodsExVo> propDic;
};

// Requests for contests in which clubs vote for teams and players. Votes are paid with seals.
class AllWayAlongModel : public BaseModel {
 public:
  static constexpr int kVoting = -1, kSettling = -2, kTypes = 3;

  FIELD(int, SealNum)
  FIELD(int, Stage)  // kVoting, kSettling, or the seconds for which awards can still be claimed
  FIELD(std::string, ActivityTime)
  FIELD(int, SealStatus)   // 1: the seals of a task can be claimed
  FIELD(int, AwardStatus)  // 1: an award can be claimed
  FIELD(int, PerSealNum)   // price of one vote in seals
  // The next four dictionaries have the indexes of the response as keys.
  Dictionary<OpenVo> openDic;
  Dictionary<RankVo> rankDic;  // ranking of the requested contest
  Dictionary<InfoVo> infoDic;
  Dictionary<VoteVo> voteDic;
  Dictionary<Dictionary<MyVoteVo>> myVoteDic;  // by id of the contest, then by index
  Dictionary<SealTaskVo> sealTaskDic;
  Dictionary<Dictionary<AwardVo>> awardDic;  // by type minus 1, then by id
  Dictionary<GoodsExVo> awardPropDic;

  // Loads the state of a contest. Id 0 stands for the first one.
  bool getMainInfo(int id, Call<> done) { return post(1817, {{"id", id}}, &Self::onGetMainInfoCb, done); }
  bool getVoteList(int id, Call<> done) { return post(1818, {{"id", id}}, &Self::onGetVoteListCb, done); }
  bool getVote(int id, int count, const std::string& reqTime, Call<> done) {
    return post(1819, {{"id", id}, {"count", count}, {"reqTime", reqTime}}, &Self::onVoteCb, done);
  }
  bool getMyVoteList(Call<> done) { return post(1820, &Self::onMyVoteListCb, done); }
  bool getSealTaskList(Call<> done) { return post(1821, &Self::onSealTaskListCb, done); }
  bool getSealTaskAward(int taskId, Call<> done) {
    return post(1822, {{"taskId", taskId}}, &Self::onSealTaskListCb, done);
  }
  bool getAwardList(Call<> done) { return post(1823, &Self::onAwardListCb, done); }
  bool getAward(int id, Call<> done) { return post(1824, {{"id", id}}, &Self::onAwardCb, done); }

 private:
  using Self = AllWayAlongModel;
  void onGetMainInfoCb(const Json::Value& data);
  void onGetVoteListCb(const Json::Value& data);
  void onVoteCb(const Json::Value& data) { setSealNum(integer(data, "sealNum")); }
  void onMyVoteListCb(const Json::Value& data);
  void onSealTaskListCb(const Json::Value& data);
  void onAwardListCb(const Json::Value& data);
  void onAwardCb(const Json::Value& data) { parseCommonAward(member(data, "propList"), awardPropDic); }
};
