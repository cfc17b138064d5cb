/*
 * Shows the group training with its starter and a countdown, and lets the player start or join it.
 * The replies to the info and start requests store a price and go through updatePanel(), which
 * keeps the status and count and picks the button to show. A tap on the start button is later
 * judged by these stored values. The reply to a join only hands out the awards and disables the
 * button.
 */
#include "Scenes/Clans/Society/SocietyPlayersTrainingLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/GainFailure.h"

namespace {

const Door groupTrainingDoor{"SocietyPlayersTrainingLayer", [](int) { return make<SocietyPlayersTrainingLayer>(); }};

void takeTrainingAwards(const GoodsList& awards) {
  gainGoods(awards);
  PropertyPop::show(awards);
}

}  // namespace

bool SocietyPlayersTrainingLayer::init() {
  addFrame();
  starter_ = addCentred("societyTraining.json")->get<TextView>("starter");
  timer_ = add(make<CommonTimer>(), width() / 2, height() / 2 + 80);
  timer_->setName("countdown");
  timer_->setColor({209, 106, 27});
  timer_->setCustomFormat(texts::society("traintimer"), CommonTimer::HoursMinutesSeconds);
  timer_->thenAsk({this, &SocietyPlayersTrainingLayer::requestInfo});
  // Both buttons take the same place on the back bar, because updatePanel() shows just one of them
  // at a time.
  join_ =
      add(GmControl::createTextButton("canjiajixun", "yicanjia", {this, &SocietyPlayersTrainingLayer::requestJoin}, 0),
          320, barLine());
  start_ = add(GmControl::createTextButton("faqijixun", {this, &SocietyPlayersTrainingLayer::sendBtnCallback}), 320,
               barLine());
  // Until the first reply it is unknown whether a training is running, so neither button is shown.
  join_->setVisible(false);
  start_->setVisible(false);
  return true;
}

void SocietyPlayersTrainingLayer::infoCb(SocietyModel& model) {
  price_ = model.getDiamond();
  updatePanel(model);
}

void SocietyPlayersTrainingLayer::startCb(SocietyModel& model) {
  // A failed start ends here and leaves the price, the countdown and the buttons as they were.
  if (showGainFailure(model)) return;
  // The start reply has its price in another field than the info reply, so each callback reads it
  // itself before the shared update.
  price_ = model.getOpenDiamond();
  takeTrainingAwards(model.awardDic);
  updatePanel(model);
}

void SocietyPlayersTrainingLayer::joinCb(SocietyModel& model) {
  if (showGainFailure(model)) return;
  takeTrainingAwards(model.awardDic);
  join_->setEnabled(false);
}

void SocietyPlayersTrainingLayer::updatePanel(const SocietyModel& training) {
  trainStatus_ = training.getTrainStatus();
  trainCount_ = training.getTrainCount();
  timer_->setLeftTime(training.getRemainTime());
  // Without a name the line stays blank, instead of showing the sentence with a gap in it.
  starter_->setText(training.getTrainName().empty() ? ""
                                                    : texts::society("traintext", oneLine(training.getTrainName())));

  const bool running = trainStatus_ == SocietyModel::kRunning;
  start_->setVisible(!running);
  join_->setVisible(running);
  // A join status of 1 disables the button; this is set even while the button is hidden, so it is
  // right once it appears.
  join_->setEnabled(training.getJoinStatus() != 1);
}

void SocietyPlayersTrainingLayer::sendBtnCallback() {
  // The order matters: the privilege is checked first, then the count, and only then is the price
  // offered for confirmation. With a count of 0 and no privilege needed, the player gets a tip and
  // no request is sent.
  if (trainStatus_ == SocietyModel::kNeedsPrivilege)
    CsCommonPop::show({}, texts::society("trainstart2"),
                      {this, &SocietyPlayersTrainingLayer::notifyJumpToPrivilegeActivity}, Align::Left);
  else if (trainCount_ < 1)
    CommonTip::show(texts::society("trainstart3"));
  else
    CsCommonPop::show({}, texts::society("trainstart", price_), {this, &SocietyPlayersTrainingLayer::requestStart});
}

void SocietyPlayersTrainingLayer::notifyJumpToPrivilegeActivity() { openScreen("ActivityGuizuLayer"); }
