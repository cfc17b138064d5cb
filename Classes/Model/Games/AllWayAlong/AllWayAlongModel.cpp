/*
 * Turns the answers about voting contests into the model's dictionaries. Flat lists go through
 * readList, while the club's own votes and the awards are grouped in nested dictionaries by hand.
 * The main state, the vote list and a vote all write SealNum, so the latest answer sets the number
 * of seals.
 */
#include "Model/Games/AllWayAlong/AllWayAlongModel.h"

void AllWayAlongModel::onGetMainInfoCb(const Json::Value& data) {
  static constexpr FieldOf<AllWayAlongModel> kInfo[] = {
      FIELDS(AllWayAlongModel, SealNum, Stage, ActivityTime, SealStatus, AwardStatus)};
  static constexpr FieldOf<OpenVo> kContest[] = {FIELDS(OpenVo, Id, Name, Icon, Title, StartStatus)};
  static constexpr FieldOf<RankVo> kRank[] = {FIELDS(RankVo, Rank, Vote, FlagIcon, FlagName)};
  static constexpr FieldOf<InfoVo> kMessage[] = {FIELDS(InfoVo, TeamName, ServerNo, DesName, Vote, Channel)};
  read(*this, data, kInfo);
  readList(openDic, list(data, "openList"), kContest);
  // The ranking and the messages sit one level down, in the object for the requested contest,
  // while openList is at the top.
  const Json::Value& contest = member(data, "gameWayAloneGuessRespVo");
  readList(rankDic, list(contest, "rankList"), kRank);
  readList(infoDic, list(contest, "infoList"), kMessage);
}

void AllWayAlongModel::onGetVoteListCb(const Json::Value& data) {
  static constexpr FieldOf<AllWayAlongModel> kInfo[] = {FIELDS(AllWayAlongModel, SealNum, PerSealNum)};
  static constexpr FieldOf<VoteVo> kCandidate[] = {FIELDS(VoteVo, Id, GuessId, FlagIcon, FlagName, Vote),
                                                   {"voteStatus", &VoteVo::mIsVote}};
  read(*this, data, kInfo);
  readList(voteDic, list(data, "voteList"), kCandidate);
}

void AllWayAlongModel::onMyVoteListCb(const Json::Value& data) {
  static constexpr FieldOf<MyVoteVo> kVote[] = {FIELDS(MyVoteVo, VoteId, VoteName, Vote, Status)};
  for (const Json::Value& entry : list(data, "guessVoteList")) {
    // A contest without an array of votes gets no entry from this answer.
    if (!member(entry, "userVoteList").isArray()) continue;
    const auto votes = make<Dictionary<MyVoteVo>>();
    readList(*votes, list(entry, "userVoteList"), kVote);
    myVoteDic.set(integer(entry, "guessId"), votes);
  }
}

// Serves the task list and the claim of a task's seals, whose answer is read as a task list too.
void AllWayAlongModel::onSealTaskListCb(const Json::Value& data) {
  static constexpr FieldOf<SealTaskVo> kTask[] = {
      FIELDS(SealTaskVo, TaskId, TaskDesc, Count, NeedCount, TaskStatus, AwardNum)};
  readList(sealTaskDic, list(data, "userSealTaskList"), kTask);
}

void AllWayAlongModel::onAwardListCb(const Json::Value& data) {
  static constexpr FieldOf<AwardVo> kAward[] = {
      FIELDS(AwardVo, Id, Type, MinType, Rank, NeedCount, Count, AwardStatus, AwardCount, AwardDesc)};
  for (const Json::Value& entry : list(data, "awardList")) {
    const auto award = make<AwardVo>();
    read(*award, entry, kAward);
    // Types 1 to 3 become keys 0 to 2 of awardDic, so an award of type 3 goes to key 2; one of
    // type 0 or 4 is dropped before its goods are parsed.
    if (award->getType() < 1 || award->getType() > kTypes) continue;
    parseCommonAward(member(entry, "propList"), award->propDic);
    awardDic.need(award->getType() - 1).set(award->getId(), award);
  }
}
