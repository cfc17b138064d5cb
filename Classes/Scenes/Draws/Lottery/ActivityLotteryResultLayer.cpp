/*
 * Lists the ended matches above four lines of text with the deadline and the player's betting
 * records. onEnter() starts two observers and asks for the ended matches; the answer fills both
 * the list and the lines. Later, "updateLabel" replaces three of the lines through the same
 * updateLabelCallback() that the answer uses, while "updateEndListData" counts again what is ready
 * in the list. The background is changed on entry and switched on exit.
 */
#include "Scenes/Draws/Lottery/ActivityLotteryResultLayer.h"

#include <cstdlib>

#include "Base/Texts.h"
#include "Control/BackfroundController.h"
#include "Control/Doors.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Draws/Lottery/LotteryList.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Tips/TipUtil.h"

namespace {

// The number is shown without its sign, as the choice of text already tells loss from gain: key
// "sumReslastLog" with -300 uses sumReslastLog2 and 300, while 0 uses text 1.
std::string logLine(const char* key, const ActivityLotteryResLogVo::Log& log) {
  const std::string name = formatted("%s%d", key, log.propNum < 0 ? 2 : 1);  // text 2 is for a loss
  return texts::lottery(name, log.sumCount, log.winCount, std::llabs(log.propNum));
}

const Door lotteryResultsDoor{"ActivityLotteryResultLayer", [](int) { return make<ActivityLotteryResultLayer>(); }};

}  // namespace

bool ActivityLotteryResultLayer::init() {
  constexpr float kFoot = 141, kHead = 120;
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float edge = layout.getMidLayoutTop(), low = layout.getMidLayoutBottom();
  add(make<ImageView>("lotteryRecord.png"), 320, edge - 45);
  add(make<ImageView>("luckyTree_timeBg.png"), 320, edge - 90);
  addText(*this, texts::lottery("lotteryRecordtip"), {320, edge - 90}, {.size = 16, .anchor = 0.5f});
  list_ = add(make<LotteryList>(ActivityLotteryItem::Ended, Size{640, edge - low - kHead - kFoot}), 0, low + kFoot);
  none_ = add(make<Sprite>("lottery_nomatchrecord.png"), 320, height() / 2 + 100);
  none_->setVisible(false);
  auto* ground = add(make<ImageView>("lottery_bkg2.png"));
  ground->setPosition(320, low + ground->height() / 2);
  ground->setOpacity(50);
  float y = layout.getOffsetBottom() + 190;
  // Goes through the addresses of the label fields to set them in order from the top, 30 apart:
  // the deadline at 190 above the offset, the total at 100.
  for (Label** line : {&deadline_, &last_, &current_, &total_}) {
    *line = addText(*this, "", {30, y}, {.size = 22, .color = {217, 186, 126}});
    y -= 30;
  }
  addBackBar(*this, 100);
  return true;
}

void ActivityLotteryResultLayer::onEnter() {
  SubLayer::onEnter();
  BackfroundController::getInstance()->setBackgroundImageWithName("lottery_bkg.jpg");
  observe("updateEndListData", &ActivityLotteryResultLayer::notificationCallback);
  observe("updateLabel", &ActivityLotteryResultLayer::updateLabelCallback);
  model_.ask(this, &ActivityLotteryResultLayer::onGetLotteryEndList, &ActivityLotteryModel::getLotteryList,
             ActivityLotteryModel::Ended);
}

void ActivityLotteryResultLayer::onExit() {
  constexpr int kHomeBackground = 1;
  BackfroundController::getInstance()->switchByTag(kHomeBackground);
  SubLayer::onExit();
}

void ActivityLotteryResultLayer::onGetLotteryEndList(ActivityLotteryModel& model) {
  list_->show(model.quizDic);
  none_->setVisible(model.quizDic.empty());
  deadline_->setText(texts::lottery("lotResDeadline", model.resLogVo->getDeadLine()));
  updateLabelCallback(model.resLogVo.get());
}

void ActivityLotteryResultLayer::notificationCallback() {
  // The flag falls once the list has nothing ready any more.
  TipUtil::getInstance()->setQuizAwardStatus(list_->countReady() > 0);
}

void ActivityLotteryResultLayer::updateLabelCallback(Object* log) {
  const auto* record = as<ActivityLotteryResLogVo>(log);
  // An object of another type leaves the lines as they are.
  if (!record) return;
  last_->setText(logLine("lotReslastLog", record->last));
  current_->setText(logLine("newReslastLog", record->current));
  total_->setText(logLine("sumReslastLog", record->total));
}
