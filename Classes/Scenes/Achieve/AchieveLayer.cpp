/*
 * Shows the achievement categories as a grid of tiles, three in a row, with a summary of level,
 * score and progress beneath. Entering the screen sends a request, and its answer rebuilds the
 * grid, fills the summary and brings the stored tip status up to date. A tap on a tile opens the
 * details of its category.
 */
#include "Scenes/Achieve/AchieveLayer.h"

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Achieve/AchieveDetailsLayer.h"
#include "Scenes/Achieve/AchieveItem.h"
#include "Scenes/Achieve/AchieveRankPop.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/text.h"

namespace {

const Door achieveDoor{"AchieveLayer", [](int) { return make<AchieveLayer>(); }};

// One category that is ready to claim is enough for kReady. The new status is stored before the
// post, so that listeners find it, and an unchanged one posts nothing.
void updateAchievementDot(const Dictionary<AchieveInfoVo>& categories) {
  constexpr int kNothingToClaim = 1;
  int status = kNothingToClaim;
  for (auto [type, category] : categories)
    if (category.getAwardStatus() == AchieveModel::kReady) status = AchieveModel::kReady;
  TipUtil& tips = *TipUtil::getInstance();
  if (tips.getAchievementStatus() == status) return;
  tips.setAchievementStatus(status);
  notifications::post("tips");
}

}  // namespace

bool AchieveLayer::init() {
  setUp("", "cjiu");
  add(make<AchieveRankButton>());
  summary_ = addLayout("achieveSummary.json", {320, LayoutHelp::getInstance()->getOffsetBottom() + 140});
  return true;
}

void AchieveLayer::onEnter() {
  SubLayer::onEnter();
  request_.send(this, &AchieveLayer::infoCb, &AchieveModel::info);
}

void AchieveLayer::infoCb(AchieveModel& model) {
  // After a failure the tiles and the summary stay as they were.
  if (CommonTip::showFailure(model)) return;
  showCategories(model.infoDic);
  summary_->get<TextView>("level")->setText(model.getLevel());
  summary_->get<TextView>("score")->setText(model.getScore());
  summary_->get<TextView>("percent")->setText(format("%d%%", model.getLevelPer()));
  summary_->get<LoadingBar>("progress")->setPercent(static_cast<float>(model.getLevelPer()));
  updateAchievementDot(model.infoDic);
}

void AchieveLayer::showCategories(const Dictionary<AchieveInfoVo>& categories) {
  constexpr int kAcross = 3;
  constexpr Vec kStep{207, 228};
  constexpr float kFirstRow = 208, kTitle = 68, kSummary = 180;
  // Rounds up, so that a partly filled row counts: 7 categories make (7 + 2) / 3 = 3 rows.
  const int rows = (categories.count() + kAcross - 1) / kAcross;
  // Each answer brings a new sheet, so the old one has to go first.
  if (tiles_) tiles_->remove();
  // The height reaches half a step below the last row's place: for 3 rows 208 + 228 * 2.5 = 778.
  tiles_ = addSheet(*this, kFirstRow + kStep.y * (static_cast<float>(rows) - 0.5f), kTitle, kSummary);
  const Vec first{113, LayoutHelp::getInstance()->getMidLayoutTop() - kFirstRow};
  int place = 0;
  for (auto [type, category] : categories) {
    // Place 4 is in column 1 of row 1, thus 207 to the right and 228 down. The division has to
    // stay one of integers.
    const Vec way{kStep.x * static_cast<float>(place % kAcross), -kStep.y * static_cast<float>(place / kAcross)};
    tiles_->add(make<AchieveItem>(category, Call<int>(this, &AchieveLayer::itemBtnEvent)), first + way);
    ++place;
  }
}

void AchieveLayer::itemBtnEvent(int type) {
  LayerController::getInstance()->pushSubLayer(make<AchieveDetailsLayer>(type));
}
