/*
 * Shows the club's achievement level and a scrolling grid of category tiles. init() builds only
 * the empty widgets; each onEnter() asks the model again, and infoCb() fills the summary, rebuilds
 * the tiles and updates the achievement dot. A tap on a tile comes back through itemBtnEvent()
 * with the category's type and opens its details.
 */
#include "Scenes/Collections/Achieve/AchieveLayer.h"

#include <algorithm>

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Collections/Achieve/AchieveDetailsLayer.h"
#include "Scenes/Collections/Achieve/AchieveItem.h"
#include "Scenes/Collections/Achieve/AchieveRankPop.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/text.h"

namespace {

const Door achieveDoor{"AchieveLayer", [](int) { return make<AchieveLayer>(); }};

// One ready category is enough to set the status; a later one that isn't ready doesn't reset it.
void updateAchievementDot(const Dictionary<AchieveInfoVo>& categories) {
  constexpr int kNothingToClaim = 1;
  int status = kNothingToClaim;
  for (auto [type, category] : categories)
    if (category.getAwardStatus() == AchieveModel::kReady) status = AchieveModel::kReady;
  TipUtil::getInstance()->setAchievementStatus(status);
}

}  // namespace

bool AchieveLayer::init() {
  setUp("", "cjiu");
  add(make<AchieveRankButton>());
  const float foot = LayoutHelp::getInstance()->getOffsetBottom();
  summary_ = addLayout("achieveSummary.json", {320, foot + 140});
  view_ = add(make<ScrollView>(), 0, foot + 176);
  view_->setName("categories");
  view_->setBounces(false);
  view_->setSize(width(), top() - view_->position().y);
  return true;
}

void AchieveLayer::onEnter() {
  SubLayer::onEnter();
  request_.ask(this, &AchieveLayer::infoCb, &AchieveModel::info);
}

void AchieveLayer::infoCb(AchieveModel& model) {
  showCategories(model.infoDic);
  summary_->get<TextView>("level")->setText(model.getLevel());
  summary_->get<TextView>("score")->setText(model.getScore());
  summary_->get<TextView>("percent")->setText(formatted("%d%%", model.getLevelPer()));
  summary_->get<LoadingBar>("progress")->setPercent(static_cast<float>(model.getLevelPer()));
  updateAchievementDot(model.infoDic);
}

void AchieveLayer::showCategories(const Dictionary<AchieveInfoVo>& categories) {
  constexpr int kAcross = 3;
  constexpr Vec kStep{207, 228};
  constexpr float kFirstRow = 140;  // from the top to the middle of the first row
  // Rounds up: 7 categories give (7 + 2) / 3 = 3 rows.
  const int rows = (categories.count() + kAcross - 1) / kAcross;
  // 3 rows need 140 + 228 * 2.5 = 710, half a step below the middle of the last row. The view's
  // height is the minimum, so that a few tiles still start at the top.
  const float depth = std::max(view_->height(), kFirstRow + kStep.y * (static_cast<float>(rows) - 0.5f));
  if (depth != view_->innerSize().height) view_->setInnerSize({width(), depth});
  // Without this, the tiles of the previous answer would stay among the new ones.
  if (tiles_) tiles_->remove();
  tiles_ = view_->add(make<Widget>());
  const Vec first{113, depth - kFirstRow};
  int place = 0;
  for (auto [type, category] : categories) {
    // Place 4 is column 1 of row 1, so its offset from the first tile is {207, -228}.
    const Vec delta{kStep.x * static_cast<float>(place % kAcross), -kStep.y * static_cast<float>(place / kAcross)};
    tiles_->add(make<AchieveItem>(category, Call<int>(this, &AchieveLayer::itemBtnEvent)), first + delta);
    ++place;
  }
}

void AchieveLayer::itemBtnEvent(int type) {
  LayerController::getInstance()->pushSubLayer(make<AchieveDetailsLayer>(type));
}
