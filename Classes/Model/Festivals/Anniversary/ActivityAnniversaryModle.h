/*
 * Keeps the tasks, rankings and prizes of the anniversary as the server reports them. Each request
 * has its own callback, which copies the answer into the public fields and dictionaries for the
 * caller to read. Tasks and awards for all tasks arrive in one list and are sorted by type, while
 * the day and area rankings share one reader. Goods go through parseCommonAward() in each case.
 */
#pragma once
#include "Net/BaseModel.h"

// A task of the anniversary, or the award for all tasks together.
struct AnniversaryVo : BaseObject {
  // Values of the Type field as the server sends them. The two Finished types mark awards for all
  // tasks, which are also found through finishTaskDic.
  enum Type { Ordinary = 1, Special = 2, AllFinished = 3, DistrictFinished = 4 };
  FIELD(int, Id)
  FIELD(int, CurProgress)
  FIELD(int, TotleProgress)
  FIELD(int, Status)
  FIELD(int, Type)
  FIELD(std::string, Des)
  FIELD(int, Activity)  // points for the task
  FIELD(int, PropId)
  FIELD(int, PropType)
  FIELD(int, PropNum)
  FIELD(int, LeftCount)
  FIELD(int, Jump)
};

// A rank in a ranking, with its prizes.
struct AnniversaryRankVo : BaseObject {
  // Counted here while reading, unlike Rank, which comes from the server.
  FIELD(int, Id)  // from 1, in the order of the list
  FIELD(int, Rank)
  FIELD(std::string, TeamName)
  FIELD(int, Activity)  // points; 0: nobody holds this rank
  Dictionary<GoodsExVo> propDic;
};

class ActivityAnniversaryModle : public BaseModel {
 public:
  FIELD(int, MyDayRank)
  FIELD(int, MyAreaRank)
  FIELD(int, MyDayActivity)
  FIELD(int, MyAreaActivity)
  FIELD(int, RemainingTime)                 // seconds
  Dictionary<AnniversaryVo> taskDic;        // by id
  // Shares its objects with taskDic, so a change made through one dictionary is seen in the other.
  Dictionary<AnniversaryVo> finishTaskDic;  // the awards for all tasks, by type
  // The keys start at 0, one less than the Id of the entry.
  Dictionary<AnniversaryRankVo> dayRankDic, areaRankDic;
  Dictionary<GoodsExVo> awardDic;  // goods of a claim

  bool getActivityInfo(int activityId, Call<> done) {
    return post(1729, {{"activityId", activityId}}, &ActivityAnniversaryModle::onGetActivityInfoCb, done);
  }
  // The answer fills only awardDic. The task's Status and progress in taskDic stay as they were
  // until getActivityInfo() reads them again.
  bool getAward(int taskId, Call<> done) {
    return post(1732, {{"taskId", taskId}}, &ActivityAnniversaryModle::onGetAwardCb, done);
  }
  bool getRankInfo(Call<> done) { return post(1733, &ActivityAnniversaryModle::onGetRankInfoCb, done, Asking); }

 private:
  void onGetActivityInfoCb(const Json::Value& data) {
    using Task = AnniversaryVo;
    // Pairs are for keys that differ from the field's name. Here "score" goes to Activity, which
    // means points and has nothing to do with the activityId of the request.
    static constexpr FieldOf<Task> kTask[] = {{"taskId", &Task::mId},
                                              {"userCount", &Task::mCurProgress},
                                              {"target", &Task::mTotleProgress},
                                              {"taskDesc", &Task::mDes},
                                              {"score", &Task::mActivity},
                                              {"remainCount", &Task::mLeftCount},
                                              FIELDS(Task, Status, Type, PropId, PropType, PropNum, Jump)};
    setRemainingTime(integer(data, "countDown"));
    for (const Json::Value& entry : list(data, "anniversaryTaskList")) {
      const auto task = make<Task>();
      read(*task, entry, kTask);
      // An entry whose type is 0 or less is left out of both dictionaries.
      if (task->getType() > 0) taskDic.set(task->getId(), task);
      // There is one place for each type, so a second entry of the same type would replace the
      // first.
      if (task->getType() == Task::AllFinished || task->getType() == Task::DistrictFinished)
        finishTaskDic.set(task->getType(), task);
    }
  }
  void onGetAwardCb(const Json::Value& data) { parseCommonAward(member(data, "propList"), awardDic); }
  void onGetRankInfoCb(const Json::Value& data) {
    using Model = ActivityAnniversaryModle;
    static constexpr FieldOf<Model> kOwn[] = {{"userDayRank", &Model::mMyDayRank},
                                              {"userAreaRank", &Model::mMyAreaRank},
                                              {"userDayScore", &Model::mMyDayActivity},
                                              {"userAreaScore", &Model::mMyAreaActivity}};
    // The player's own ranks and points are at the top level of the answer, outside the two lists.
    read(*this, data, kOwn);
    readRanks(list(data, "dayRankList"), dayRankDic);
    readRanks(list(data, "areaRankList"), areaRankDic);
  }
  static void readRanks(const Json::Value& entries, Dictionary<AnniversaryRankVo>& ranks) {
    static constexpr FieldOf<AnniversaryRankVo> kRank[] = {FIELDS(AnniversaryRankVo, Rank, TeamName),
                                                           {"score", &AnniversaryRankVo::mActivity}};
    int place = 0;
    for (const Json::Value& entry : entries) {
      const auto rank = make<AnniversaryRankVo>();
      read(*rank, entry, kRank);
      parseCommonAward(member(entry, "propList"), rank->propDic);
      ranks.set(place++, rank);
      // The place has already moved on by one: the first entry gets key 0 and Id 1, the second key
      // 1 and Id 2.
      rank->setId(place);
    }
  }
};
