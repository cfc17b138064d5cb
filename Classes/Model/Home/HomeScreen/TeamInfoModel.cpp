/*
 * Reads the titles that the team can show, with the progress of each, and replaces the former
 * ones.
 */
#include "Model/Home/HomeScreen/TeamInfoModel.h"

#include "Base/UiHooks.h"

namespace {

constexpr FieldOf<HonourInfoExVo> kTitle[] = {FIELDS(HonourInfoExVo, Id, Type, MinType, Status, Desc),
                                              {"userAccumulativeNum", &HonourInfoExVo::mCurNum},
                                              {"accumulativeLevelUpNum", &HonourInfoExVo::mNextNum}};

}  // namespace

void TeamInfoModel::onGetHonorInfoListCb(const Json::Value& data) {
  const Json::Value& titles = list(data, "honorList");
  // An empty list counts as an error. The return comes before the clearing, so the titles already
  // known survive it.
  if (titles.empty()) return ask(uiHooks.tip, std::string("data error"));
  honourInfoDic.clear();
  readList<HonourInfoExVo>(honourInfoDic, titles, kTitle, &HonourInfoExVo::mId);
}
