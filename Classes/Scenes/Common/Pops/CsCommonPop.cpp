/*
 * Builds questions and messages from a title, a text and buttons, and passes the player's choice
 * to a stored callback. withoutButtons() makes the common part, and its callers add the buttons
 * they need. Choices go through answer(), but "ok" beside "cancel" first passes agreeCallback(),
 * which turns it into "cancel" once the offer is outdated.
 */
#include "Scenes/Common/Pops/CsCommonPop.h"

#include "Control/Doors.h"
#include "Control/TapItem.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Clock/SchedulerUtil.h"

CsCommonPop* CsCommonPop::withoutButtons(Title title, const std::string& text, const PopCallback& ok, Align align) {
  auto* pop = Pop::show<CsCommonPop>();
  if (!pop) return nullptr;
  const Size board = pop->board()->size();
  if (title && !title->empty()) pop->title_ = pop->addText(std::string(*title), 24, board.width / 2, board.height - 55);
  // An empty title adds no label, yet the text stands 10 above the middle as with a real title,
  // instead of 25.
  pop->message_ = pop->addText(text, 20, board.width / 2, board.height / 2 + (title ? 10 : 25), 340, align);
  pop->message_->setName("message");
  pop->fitMessage(*pop->message_);
  pop->ok_ = ok;
  return pop;
}

CsCommonPop* CsCommonPop::show(Title title, const std::string& text, const PopCallback& ok, const PopCallback& cancel,
                               Align align) {
  CsCommonPop* pop = withoutButtons(title, text, ok, align);
  if (!pop) return nullptr;
  pop->cancel_ = cancel;
  pop->addYesAndNo();
  return pop;
}

CsCommonPop* CsCommonPop::tell(Title title, const std::string& text, const PopCallback& read, Align align) {
  CsCommonPop* pop = withoutButtons(title, text, read, align);
  // Calls okBtnCallback() directly: a message offers nothing that could become outdated, so
  // neither day nor end time is checked.
  if (pop) pop->addOk({pop, &CsCommonPop::okBtnCallback});
  return pop;
}

CsCommonPop* CsCommonPop::offerRecharge(const std::string& text) {
  CsCommonPop* pop = withoutButtons(
      {}, text, +[] { openScreen("VipLayer", 1); }, Align::Center);
  if (!pop) return nullptr;
  const float quarter = pop->board()->width() / 4;
  pop->addButton("prop_goto_1t.png", "prop_goto_2t.png", quarter, 55, {pop, &CsCommonPop::okBtnCallback})
      ->setName("go");
  pop->addCancel({pop, &CsCommonPop::cancelBtnCallback}, {quarter * 3, 55});
  return pop;
}

CsCommonPop* CsCommonPop::showGoods(const Ref<TapItem>& icon, const std::string& text, const PopCallback& ok) {
  auto* pop = Pop::show<CsCommonPop>("snatch_pop.png");
  if (!pop) return nullptr;
  const float middle = pop->board()->width() / 2, top = pop->board()->height();
  pop->board()->add(make<Sprite>("snatch_title2.png"), middle, top - 40);
  pop->board()->add(icon, middle, top - 140);
  pop->message_ = pop->addText(text, 20, middle, top - 230);
  pop->message_->setName("message");
  pop->ok_ = ok;
  pop->addYesAndNo();
  return pop;
}

bool CsCommonPop::backKey() {
  if (!back_) return Pop::backKey();
  // Replaces the search in Pop::backKey(), which would find the button named "cancel" and press
  // it.
  answer(*back_);
  return true;
}

void CsCommonPop::addYesAndNo() {
  day_ = serverDay();
  addOkAndCancel({this, &CsCommonPop::agreeCallback}, {this, &CsCommonPop::cancelBtnCallback});
}

// "ok" to an offer from before midnight counts as "cancel", since what cost diamonds yesterday may be free today.
// Questions about saving changes are not affected.
void CsCommonPop::agreeCallback() {
  // Without endsIn(), end_ is the largest long long, so this stays false. After endsIn(30) at
  // server time 1000, "ok" is too late from 1030 on.
  const bool isOver = serverNow() >= end_;
  // onBackKey() lifts only the check of the day; an end time still counts for such questions.
  if (!isOver && (day_ == serverDay() || !isOffer())) return okBtnCallback();
  answer(cancel_);
  // The pop is already closed here, so this uses only the local isOver and no members.
  CommonTip::show(isOver ? "已经截止了" : "新的一天开始了，请重新确认");
}

void CsCommonPop::endsIn(long long seconds) { end_ = serverNow() + seconds; }

void CsCommonPop::answer(const PopCallback& answer) {
  // The callback runs while the pop is still shown, unlike in closeThen(), which removes the pop
  // first.
  answer();
  close();
}

bool CsImagePop::init() {
  if (!setUp({.board = picture_, .closesAnywhere = true})) return false;
  // Without a picture there is only the shade, which would block the screen until a tap, so the
  // pop closes by itself after a second.
  if (!board() || !as<Sprite>(board())->hasPicture()) closeAfter(1);
  return true;
}
