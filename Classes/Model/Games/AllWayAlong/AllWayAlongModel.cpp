#include "Model/Games/AllWayAlong/AllWayAlongModel.h"

namespace {

template <class V>
void readInOrder(const Json::Value& entries, Dictionary<V>& records, std::span<const Field> fields) {
  records.clear();
  for (const Json::Value& entry : entries) {
    const auto record = make<V>();
    read(*record, entry, fields);
    records.set(records.count(), record);
  }
}

}  // namespace

void AllWayAlongModel::onGetMainInfoCb(const Json::Value& data) {
  static constexpr Field kInfo[] = {FIELDS(AllWayAlongModel, SealNum, Stage, ActivityTime, SealStatus, AwardStatus)};
  static constexpr Field kContest[] = {FIELDS(OpenVo, Id, Name, Icon, Title, StartStatus)};
  static constexpr Field kRank[] = {FIELDS(RankVo, Rank, Vote, FlagIcon, FlagName)};
  static constexpr Field kMessage[] = {FIELDS(InfoVo, TeamName, ServerNo, DesName, Vote, Channel)};
  read(*this, data, kInfo);
  readInOrder(list(data, "openList"), openDic, kContest);
  const Json::Value& contest = member(data, "gameWayAloneGuessRespVo");
  readInOrder(list(contest, "rankList"), rankDic, kRank);
  readInOrder(list(contest, "infoList"), infoDic, kMessage);
}

void AllWayAlongModel::onGetVoteListCb(const Json::Value& data) {
  static constexpr Field kInfo[] = {FIELDS(AllWayAlongModel, SealNum, PerSealNum)};
  static constexpr Field kCandidate[] = {FIELDS(VoteVo, Id, GuessId, FlagIcon, FlagName, Vote),
                                         {"voteStatus", &VoteVo::mIsVote}};
  read(*this, data, kInfo);
  readInOrder(list(data, "voteList"), voteDic, kCandidate);
}

void AllWayAlongModel::onMyVoteListCb(const Json::Value& data) {
  static constexpr Field kVote[] = {FIELDS(MyVoteVo, VoteId, VoteName, Vote, Status)};
  for (const Json::Value& entry : list(data, "guessVoteList")) {
    if (!member(entry, "userVoteList").isArray()) continue;
    const auto votes = make<Dictionary<MyVoteVo>>();
    readInOrder(list(entry, "userVoteList"), *votes, kVote);
    myVoteDic.set(integer(entry, "guessId"), votes);
  }
}

void AllWayAlongModel::onSealTaskListCb(const Json::Value& data) {
  static constexpr Field kTask[] = {FIELDS(SealTaskVo, TaskId, TaskDesc, Count, NeedCount, TaskStatus, AwardNum)};
  readInOrder(list(data, "userSealTaskList"), sealTaskDic, kTask);
}

void AllWayAlongModel::onAwardListCb(const Json::Value& data) {
  static constexpr Field kAward[] = {
      FIELDS(AwardVo, Id, Type, MinType, Rank, NeedCount, Count, AwardStatus, AwardCount, AwardDesc)};
  for (const Json::Value& entry : list(data, "awardList")) {
    const auto award = make<AwardVo>();
    read(*award, entry, kAward);
    if (award->getType() < 1 || award->getType() > kTypes) continue;
    parseCommonAward(member(entry, "propList"), award->propDic);
    awardDic.need(award->getType() - 1).set(award->getId(), award);
  }
}
