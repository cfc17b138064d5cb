/*
 * Shows the goods of one chest and claims them. The reply goes to taken() of the base class
 * together with the notification that DailyTaskLayer observes, and a success also lowers the count
 * of chests to claim.
 */
#include "Scenes/Home/Daily/DailyTaskPop.h"

#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Util/Tips/TipUtil.h"

namespace {

std::string textOf(const DailyTaskPackageVo& package) {
  // The status is the index: 0 gives "awardpop3", 1 "awardpop1" and 2 "awardpop2". Any other
  // status gives an empty text.
  static constexpr const char* kTexts[] = {"awardpop3", "awardpop1", "awardpop2"};
  const int status = package.getAwardStatus();
  return status < 0 || status > 2 ? "" : texts::activity(kTexts[status], package.getNeedScore());
}

// Reduces the number of chests that can be claimed, which decides about the red dot.
void updateDailyTaskTip() {
  TipUtil& tips = *TipUtil::getInstance();
  if (tips.getDailyTaskGiftCount() > 0) tips.setDailyTaskGiftCount(tips.getDailyTaskGiftCount() - 1);
}

}  // namespace

DailyTaskPop::DailyTaskPop(const DailyTaskPackageVo& package)
    : AwardPop(package.awardDic, textOf(package), package.getAwardStatus()), id_(package.getPackageId()) {}

void DailyTaskPop::take() { model_.send(this, &DailyTaskPop::onLingquCb, &DailyTaskModel::getTaskAward, id_); }

void DailyTaskPop::onLingquCb(DailyTaskModel& model) {
  // Only a success lowers the count, while taken() gets failures as well.
  if (model.getCode() == code::kSuccess) updateDailyTaskTip();
  taken(model, goods(), "DailyTaskUpdateInfo", make<Box<int>>(id_));
}
