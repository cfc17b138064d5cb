#pragma once
#include <optional>

#include "Data/Records/TeamRecords.h"
#include "Net/BaseModel.h"

struct PosterRecruitHomeRespVo : BaseObject {
  FIELD(std::string, FreeTime)
  FIELD(int, MaxStage)
  FIELD(std::string, MustCount)
  FIELD(int, PropNum1)       // tickets of the normal pool
  FIELD(int, PropNum2)       // tickets of the special pool
  FIELD(int, RemainingTime)  // seconds until the free draw
};

// Requests about posters. Writes the posters into the team state, and the numbers of their pieces into PosterData.
class PosterModel : public BaseModel {
 public:
  enum Pool { kNormal = 1, kSpecial };
  enum Draw { kFree = 1, kSingle, kTen };

  bool getPosterList(Call<> done) { return post(2310, &PosterModel::onGetPosterList, done); }
  bool getRecruitInfo(Call<> done) { return post(2311, &PosterModel::passerRecruitHome, done); }
  bool recruit(int pool, int type, Call<> done) {
    return post(2312, {{"pool", pool}, {"type", type}}, &PosterModel::onRecruit, done);
  }
  bool active(int id, int position, Call<> done) {
    return post(2313, {{"id", id}, {"position", position}}, &PosterModel::onAction, done);
  }
  bool compose(int id, Call<> done) { return post(2314, {{"id", id}}, &PosterModel::onAction, done); }
  bool stage(int id, Call<> done) { return post(2315, {{"id", id}}, &PosterModel::onAction, done); }
  bool oneKeyStage(int id, Call<> done) { return post(2327, {{"id", id}}, &PosterModel::onAction, done); }

  std::optional<PosterRecruitHomeRespVo> recruitHomeVo;  // empty if missing in the response
  Dictionary<GoodsExVo> awardDic;
  PosterUserVo infoVo;

 private:
  void onGetPosterList(const Json::Value& data);
  void onRecruit(const Json::Value& data);
  void onAction(const Json::Value& data);
  void passerRecruitHome(const Json::Value& data);
};
