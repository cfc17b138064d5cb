#include "Model/Draws/Rio/RioModel.h"

#include "Util/Helpers/ServerMark.h"

namespace {

constexpr FieldOf<GuideTaskVo> kSportTask[] = {FIELDS(GuideTaskVo, Id, Type, Name, Desc, Level, Jump),
                                               {"count", &GuideTaskVo::mNeedNum},
                                               {"newCount", &GuideTaskVo::mNum},
                                               {"awardStatus", &GuideTaskVo::mTaskStatus}};
constexpr FieldOf<RioModel> kMedals[] = {FIELDS(RioModel, Jin, Yin, Tong)};
constexpr FieldOf<RioRankVo> kRioRank[] = {FIELDS(RioRankVo, Type, Channel, Sid, TeamName, Jin, Yin, Tong, MatchType)};
constexpr FieldOf<RioInfoVo> kRioPlace[] = {FIELDS(RioInfoVo, Rank, Channel, Sid, TeamName, Jin, Yin, Tong)};
constexpr FieldOf<RioUserVo> kRioUser[] = {FIELDS(RioUserVo, Type, Jin, Yin, Tong)};

template <class R>
void nameServer(R& club) {
  club.setTeamName(nameWithServerMark(club.getTeamName(), club.getChannel(), club.getSid()));
}

}  // namespace

void RioModel::taskListCb(const Json::Value& data) {
  for (const Json::Value& entry : list(data, "taskList")) {
    const auto task = make<GuideTaskVo>();
    read(*task, entry, kSportTask);
    parseCommonAward(list(entry, "propList"), task->propDic);
    taskDic.set(task->getId(), task);
  }
}

void RioModel::awardCb(const Json::Value& data) {
  parseCommonAward(list(data, "awardList"), awardDic);
  taskListCb(data);
}

void RioModel::pokerInfoCb(const Json::Value& data) {
  readInfo(data);
  read(*this, data, kMedals);
  readRanks(data);
}

void RioModel::completeCb(const Json::Value& data) {
  read(*this, data, kMedals);
  setScore(integer(data, "score"));
}

void RioModel::rankListCb(const Json::Value& data) {
  readRanks(data);
  readList(userDic, list(data, "userList"), kRioUser, &RioUserVo::mType);
}

void RioModel::readRanks(const Json::Value& data) {
  for (const Json::Value& entry : list(data, "rankList")) {
    const auto rank = make<RioRankVo>();
    read(*rank, entry, kRioRank);
    nameServer(*rank);
    parseCommonAward(list(entry, "propList"), rank->propDic);
    rankDic.set(rank->getType(), rank);
  }
}

void RioModel::rankInfoCb(const Json::Value& data) {
  setRank(integer(data, "rank"));
  setMaxRank(integer(data, "maxRank"));
  readList(infoDic, list(data, "rankList"), kRioPlace, &RioInfoVo::mRank);
  for (auto [rank, club] : infoDic) nameServer(club);
}
