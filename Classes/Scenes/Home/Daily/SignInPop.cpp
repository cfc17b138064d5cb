/*
 * Shows the month's sign-in calendar above a progress bar with four reward boxes. init builds the
 * widgets with an empty month, and onEnter subscribes to two notifications and requests the data.
 * onSignInDataCb stores the answer in state_ and boxes_, then redraws the days, counters and boxes
 * in turn. The drawing methods read state_ directly, so they may run only after an answer has
 * filled it. Tapping a box opens its award popup, and the notification "SignInUpdateInfo" then
 * marks that box as taken.
 */
#include "Scenes/Home/Daily/SignInPop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Common/Effects/Invite.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Home/Daily/SignInAwardPop.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/draw/armature.h"
#include "engine/ui/scroll.h"

namespace {

const Door door{"SignInPop", [](int) { return Ref<Layer>(make<SignInPop>()); }};

constexpr const char *kBoxLight = "boxAnim2/boxAnim2.ExportJson", *kDayLight = "cardEft/cardEft.ExportJson";

}  // namespace

bool SignInPop::init() {
  if (!setUp({.board = "signinpop.png"})) return false;
  Armature::removeFile(kBoxLight);
  for (const char* file : {kBoxLight, kDayLight}) Armature::addFile(file);
  Node& pop = *board();
  calendar_ = addWidgets(pop)->add(make<ListView>(), 0, 235);
  calendar_->setSize(490, 480);
  calendar_->setBounces(false);
  addTexts();
  addBoxes();
  addButton("signinclose.png", "signinclose.png", pop.width() - 20, pop.height() - 30, {this, &Pop::close})
      ->setName("close");
  // Until the answer arrives there is no state_ to draw from, so the popup opens with a month that
  // does not depend on it.
  showEmptyMonth();
  return true;
}

void SignInPop::addTexts() {
  Node& pop = *board();
  const auto add = [&](float size, float x, float y, float anchor) {
    auto* label = pop.add(make<Label>("", size, Color{0, 240, 255}), x, y);
    label->setAnchor(anchor, 0.5f);
    return label;
  };
  pop.add(make<Sprite>("signintitle.png"), pop.width() / 2, pop.height() - 42);
  pop.add(make<Sprite>("signintext.png"), 255, 200)->setScale(1.5f);
  month_ = add(24, 175, 200, 1);
  count_ = add(24, 309, 200, 0.5f);
  missed_ = add(20, pop.width() / 2, 30, 0.5f);
}

void SignInPop::addBoxes() {
  constexpr float kLine = 130;
  Node& pop = *board();
  pop.add(make<Sprite>("signin_jin_02.png"), pop.width() / 2, kLine);
  bar_ = addWidgets(pop)->add(make<LoadingBar>("signin_jin_011.png"), pop.width() / 2, kLine);
  bar_->setPercent(0);
  constexpr float kMarks[] = {130, 210, 310, 410};  // positions of the boxes on the bar
  for (int i = 1; i <= 4; ++i) {
    Chest& box = boxes_[i - 1];
    const float x = kMarks[i - 1];
    const std::string picture = formatted("signin_li_0%d.png", i);
    box.picture = addButton(picture, "", x, kLine - 30, {this, &SignInPop::touchBox});
    box.picture->setAnchor(0.5f, 0);
    // The tag is the zero-based index into boxes_ that touchBox reads back, while pictures and
    // names count from one: the first box has tag 0 and signin_li_01.png.
    box.picture->setTag(i - 1);
    box.picture->setName(formatted("box %d", i));
    box.light = pop.add(make<Armature>("boxAnim2"), x, kLine);
    box.light->setVisible(false);
    box.caption = pop.add(make<Label>("", 19.0f, Color{0, 240, 255}), x, kLine - 50);
    box.caption->setAnchor(0.5f, 0.5f);
  }
}

void SignInPop::onEnter() {
  ScreenPop::onEnter();
  observe("SignInUpdateInfo", &SignInPop::updateBox);
  observe("teaminfo", &SignInPop::followPayment);
  requestCalendar();
}

void SignInPop::requestCalendar() {
  // The amount is remembered only if the request was really sent. Otherwise paid_ keeps its old
  // value, and the next "teaminfo" can try again.
  if (model_.send(this, &SignInPop::onSignInDataCb, &SignInModel::getSignInData))
    paid_ = user().teamInfo.getVipDiamond();
}

// Each recharge allows the player to sign one more missed day.
void SignInPop::followPayment() {
  // "teaminfo" also arrives for other changes of the team, so the comparison avoids a request when
  // the paid amount is the same.
  if (user().teamInfo.getVipDiamond() != paid_) requestCalendar();
}

void SignInPop::onSignInDataCb(SignInModel& model) {
  CommonTip::showFailure(model);
  // The boxes refer to the model's own award objects, so a status set through a box is a change to
  // the shared award. Places from 4 up are skipped because boxes_ has four elements.
  for (auto [place, award] : model.countAwardDic)
    if (place < 4) boxes_[place].award = Ref<CountAwardVo>(&award);
  // An answer without sign-in data leaves the previous state_ and the drawn month as they are.
  if (!model.signInVo) return;
  state_ = model.signInVo;
  TipUtil::getInstance()->setSign(state_->getType());
  fillCalendar();
  showCounts();
  setCountAwardData();
  autoJump();
}

void SignInPop::showCounts() {
  // Today is not missed while it can still be signed. On day 10 with 7 signed days, 10 - 7 - 1
  // gives 2 missed days; after signing today, 10 - 8 - 0 still gives 2.
  const int missed = state_->getNewDay() - state_->getDay() - !signedToday();
  month_->setText(state_->getMonth());
  count_->setText(state_->getDay());
  missed_->setText(texts::activity("SignInAddState", missed, state_->getAddCount(), state_->getAddSumCount()));
}

void SignInPop::setCountAwardData() {
  int most = 0, number = 0;
  bool ready = false;
  for (Chest& box : boxes_) {
    // Counted before the check for an award, so that a box without one does not shift the picture
    // numbers of those after it.
    ++number;
    if (!box.award) continue;
    // Must come before the status is read below, because showBox can turn a closed box into a
    // ready one.
    showBox(box, number);
    ready |= box.award->getStatus() == AwardPop::Ready;
    most = std::max(most, box.award->getCount());
  }
  // The largest count among the boxes is the full bar: 12 signed days of 20 give 60 percent.
  // Without awards most stays 0, and the check avoids a division by zero.
  bar_->setPercent(most > 0 ? 100 * static_cast<float>(state_->getDay()) / static_cast<float>(most) : 0);
  TipUtil::getInstance()->setSignStatus(ready);
}

void SignInPop::showBox(Chest& box, int number) {
  CountAwardVo& award = *box.award;
  // Readiness is derived here from the signed days: a closed box for 5 days becomes ready at the
  // fifth. A taken box keeps its status.
  if (award.getStatus() == AwardPop::Closed && state_->getDay() >= award.getCount()) award.setStatus(AwardPop::Ready);
  const bool ready = award.getStatus() == AwardPop::Ready;
  rock(*box.picture, ready);
  box.light->setVisible(ready);
  if (ready)
    box.light->play("anim", 1);
  else
    box.light->stop();
  if (award.getStatus() == AwardPop::Taken) box.picture->setPicture(formatted("signin_li_1%d.png", number));
  box.caption->setText(texts::activity("SignInGift", award.getCount()));
}

void SignInPop::touchBox(Control* box) {
  Chest& touched = boxes_[box->tag()];
  if (!touched.award) return;
  // updateBox gets no argument from its notification, so the box has to be remembered before the
  // popup opens.
  touched_ = &touched;
  SignInAwardPop::show(*touched.award);
}

void SignInPop::updateBox() {
  if (!touched_) return;
  touched_->award->setStatus(AwardPop::Taken);
  setCountAwardData();
}

// In the second half of the month, the calendar scrolls to its last rows.
void SignInPop::autoJump() {
  if (state_->getDay() >= 15) calendar_->scrollToEnd(0.3f);
}

void SignInPop::toRecharge() {
  goToTab(tab::kRecharge);
  close();
}
