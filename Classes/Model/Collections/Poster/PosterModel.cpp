/*
 * Stores the responses about posters: the posters go into the shared team state, the numbers of
 * pieces into PosterData, and the figures of the draw page into recruitHomeVo, which the list,
 * info and draw responses all refresh.
 */
#include "Model/Collections/Poster/PosterModel.h"

#include "Data/Items/PosterData.h"
#include "Util/Team/UserData.h"

void PosterModel::passerRecruitHome(const Json::Value& data) {
  static constexpr FieldOf<PosterRecruitHomeRespVo> kMembers[] = {
      FIELDS(PosterRecruitHomeRespVo, FreeTime, MaxStage, MustCount, PropNum1, PropNum2, RemainingTime)};
  const Json::Value& home = member(data, "recruitHome");
  // emplace() starts from a new record, so no figure of an earlier response survives.
  if (home.isObject()) read(recruitHomeVo.emplace(), home, kMembers);
}

void PosterModel::onGetPosterList(const Json::Value& data) {
  user().posterDic.clear();
  readList(user().posterDic, member(data, "infoList"), kPosterUser, &PosterUserVo::mId);
  passerRecruitHome(data);
}

void PosterModel::onRecruit(const Json::Value& data) {
  passerRecruitHome(data);
  parseCommonAward(member(data, "propList"), awardDic);
}

void PosterModel::onAction(const Json::Value& data) {
  read(infoVo, member(data, "info"), kPosterUser);
  // A poster's id is above 0; otherwise the numbers of pieces stay untouched.
  if (infoVo.getId() <= 0) return void(fail());
  for (const Json::Value& piece : list(data, "propNumList"))
    PosterData::getInstance()->setPropNum(integer(piece, "id"), integer(piece, "num"));
}
