/*
 * Lets a number be chosen by slider or typing and passes it on when "ok" is tapped. The static
 * functions work out the maximum, open the pop and add the texts of their purpose; init() builds
 * the controls, guided by the row of kNumberLooks for that purpose. Slider and entry both end in
 * setNumber(), which keeps the number, the texts and the price in step and then tells derived
 * classes through numberChanged().
 */
#include "Scenes/Common/Pops/ActivityLotteryPop.h"

#include <algorithm>
#include <cmath>

#include "Base/Texts.h"
#include "Control/SmallControls.h"
#include "Control/TapItem.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/TypedCount.h"
#include "Util/Team/UserData.h"
#include "engine/scene/taps.h"

namespace {

// The look for each purpose. The line with the number reads "<verb> 12 <unit>".
constexpr struct {
  // The rows are indexed by Purpose, so their order has to match the enum. A null "nothingChosen"
  // means that "ok" does nothing at 0. The last row needs no verb or unit, because experience
  // cards get no entry line.
  const char *board, *verb, *unit, *nothingChosen;
  int diamonds = 0;  // price of each
} kNumberLooks[] = {{"tili_pop_bkg.png", "yazhu", "zhu", "lottery_enter_num"},
                    {"sale_panel_001.png", "goumai", "zhang", "lottery_enter_num2", 2},
                    {"snatch_pop.png", "goumai_snatch", "ci", nullptr},
                    {"sale_panel_001.png", "goumai", "zhang", "lottery_enter_num3", 10},
                    {"sale_panel_001.png", "xioahao", "zhang", "lottery_enter_num4"},
                    {"sale_panel_001.png", nullptr, nullptr, "lottery_enter_num5"}};

}  // namespace

ActivityLotteryPop* ActivityLotteryPop::showChips(const Chosen& chosen) {
  // Whole division rounds down: 7 diamonds at 2 each allow 3.
  const int most = user().teamInfo.getDiamond() / kNumberLooks[Chips].diamonds;
  auto* pop = Pop::show<ActivityLotteryPop>(Chips, chosen, most);
  if (!pop) return nullptr;
  pop->addLine(texts::lottery("title1"), 45, 24);
  pop->addLine(texts::lottery("tips1"), 92);
  return pop;
}

ActivityLotteryPop* ActivityLotteryPop::showSnatch(const Chosen& chosen, int freeShares, const Ref<TapItem>& prize) {
  auto* pop = Pop::show<ActivityLotteryPop>(Snatch, chosen, freeShares);
  if (!pop) return nullptr;
  Node& board = *pop->board();
  const float middle = board.width() / 2;
  board.add(make<Sprite>("snatch_title1.png"), middle, board.height() - 35);
  board.add(prize, middle, board.height() - 108);
  pop->addText(texts::lottery("tips3", freeShares * 10LL, freeShares * 8LL), 20, middle, 100, 0);
  return pop;
}

ActivityLotteryPop* ActivityLotteryPop::showRefills(const Chosen& chosen, int left, int mostOfVipLevel) {
  const TeamInfoVo& team = user().teamInfo;
  // The smaller limit counts. With 5 left and 35 diamonds at 10 each, the maximum is 3.
  auto* pop = Pop::show<ActivityLotteryPop>(Refills, chosen,
                                            std::min(left, team.getDiamond() / kNumberLooks[Refills].diamonds));
  if (!pop) return nullptr;
  pop->addLine(texts::lottery("title5"), 35, 24);
  pop->addLine(texts::lottery("tips2"), 75);
  pop->addLine(texts::lottery("tips5", team.getVip(), mostOfVipLevel), 100);
  return pop;
}

ActivityLotteryPop* ActivityLotteryPop::showExchange(const Chosen& chosen, int most) {
  auto* pop = Pop::show<ActivityLotteryPop>(Exchange, chosen, most);
  if (!pop) return nullptr;
  pop->addLine(texts::lottery("title4"), 35, 24);
  pop->addLine(texts::lottery("tips4"), 75);
  pop->addLine(texts::lottery("tips6"), 100);
  return pop;
}

ActivityLotteryPop* ActivityLotteryPop::showExpCards(const Chosen& chosen, int most, int daysRunning) {
  auto* pop = Pop::show<ActivityLotteryPop>(ExpCards, chosen, most, daysRunning);
  if (!pop) return nullptr;
  pop->addLine(texts::lottery("title6"), 45, 24);
  pop->addLine(texts::lottery("tips7"), 92);
  return pop;
}

// A negative maximum becomes 0, so the slider's range cannot run backwards.
ActivityLotteryPop::ActivityLotteryPop(Purpose purpose, const Chosen& chosen, int most, int days)
    : purpose_(purpose), chosen_(chosen), maxNum_(std::max(most, 0)), days_(days) {}

bool ActivityLotteryPop::init() {
  if (!setUp({.board = kNumberLooks[purpose_].board})) return false;
  const Size size = board()->size();
  if (purpose_ == ExpCards) {
    // Starts at 1, or at 0 if the maximum is 0. It must be set before addSlider(), which uses it
    // as the lower end of the range: with a maximum of 5 the slider runs from 1 to 5.
    selectNum_ = std::min(1, maxNum_);
    meaning_ = addText("", 20, size.width / 2, 110, 0);
  } else {
    addEntry(purpose_ == Snatch ? 138 : 110);
  }
  addSlider(size.height / 2 - (purpose_ == Bet ? 30 : 0));
  // Fills the controls made above, so it comes after them. It also calls numberChanged() before
  // the two buttons exist, so an override must not count on finding them.
  setNumber(selectNum_);
  addButton("sale_ok_001bt.png", "sale_ok_002bt.png", size.width / 4, 60, {this, &ActivityLotteryPop::okBtnCallback})
      ->setName("ok");
  addButton("sale_cancel_001bt.png", "sale_cancel_002bt.png", size.width * 0.75f, 60, {this, &Pop::close})
      ->setName("cancel");
  return true;
}

void ActivityLotteryPop::addLine(const std::string& text, float belowTop, float fontSize) {
  addText(text, fontSize, board()->width() / 2, board()->height() - belowTop, 0);
}

void ActivityLotteryPop::addSlider(float y) {
  slider_ = board()->add(make<Slider>("sale_slider_bkg_002.png", "sale_slider_bkg_001.png", "sale_slider_thumb.png"),
                         board()->width() / 2 - 10, y);
  slider_->setAnchor(0.5f, 0.5f);
  slider_->setTouchPriority(buttonPriority());
  slider_->setName("number");
  slider_->setRange(static_cast<float>(selectNum_), static_cast<float>(maxNum_));
  // Connected after the range is set, so setting the range cannot reach sliderCallback() during
  // the setup.
  slider_->on(ControlEvent::ValueChanged, this, &ActivityLotteryPop::sliderCallback);
  addText(std::to_string(selectNum_), 16, 36, y, 0);
  most_ = addText(std::to_string(maxNum_), 16, board()->width() - 44, y, 0);
  most_->setName("most");
}

// Lays the line out from right to left: the unit is centred at 281, the entry ends 5 before it,
// and the verb ends 5 before the entry. A wider entry therefore pushes the verb to the left.
void ActivityLotteryPop::addEntry(float y) {
  constexpr float kGap = 5;
  const auto digits = static_cast<float>(std::to_string(maxNum_).size());
  const Label* unit = addText(texts::lottery(kNumberLooks[purpose_].unit), 20, 281, y, 0);
  const float right = unit->position().x - unit->width() / 2 - kGap;
  // The box is 64 wide for up to five digits and grows by the digits of the maximum after that:
  // 1234567 has seven, which gives 84.
  entry_ = board()->add(make<EditBox>(Size{digits > 5 ? 12 * digits : 64, 32}, "sale_input002.9.png"), right, y);
  entry_->setAnchor(1, 0.5f);
  entry_->setName("typed number");
  entry_->setFont(16, colors::white);
  entry_->setMode(EditBox::Mode::Number);
  entry_->setTouchPriority(buttonPriority());
  entry_->setDelegate(this);
  addText(texts::lottery(kNumberLooks[purpose_].verb), 20, right - entry_->width() - kGap, y, 0)->setAnchor(1, 0.5f);
  auto* keys = board()->add(make<GmTouchSprite>("sale_key001.png"), 314, y);
  keys->setName("keyboard");
  keys->setTouchPriority(buttonPriority());
  keys->onTap(this, &ActivityLotteryPop::keyboardSpriteCb);
  // Purposes without a price in diamonds stop here. sum_ stays null, and setNumber() skips it.
  if (kNumberLooks[purpose_].diamonds == 0) return;
  sum_ = board()->add(make<LabelCoin>("0", 20.0f, Currency::Diamond), 340, y);
  sum_->setName("sum");
  taps::markPrice(*sum_, false);  // the button below the sum does not pay yet
}

// Disabling the entry also silences the keyboard picture, because keyboardSpriteCb() asks the
// entry whether it is enabled.
void ActivityLotteryPop::allowChoice(bool allowed) {
  slider_->setEnabled(allowed);
  if (entry_) entry_->setEnabled(allowed);
}

// The new maximum is stored before the slider changes, because sliderCallback() limits its value
// to maxNum_. The range now begins at 0, whatever it began at before.
void ActivityLotteryPop::restart(int most) {
  maxNum_ = std::max(most, 0);
  most_->setText(maxNum_);
  slider_->setRange(0, static_cast<float>(maxNum_));
  moveTo(0);
}

// Does not check the range or move the slider; callers pass a number that is already limited.
void ActivityLotteryPop::setNumber(int number) {
  selectNum_ = number;
  if (entry_) entry_->setText(std::to_string(number));
  // 1LL widens the product, so a large number times the price does not overflow an int.
  if (sum_) sum_->setText(std::to_string(1LL * number * kNumberLooks[purpose_].diamonds));
  if (meaning_) meaning_->setText(texts::lottery("expCard_tip", number, days_));
  numberChanged();
}

// Sets the slider first: its handler reports a value that is not exact for large numbers.
void ActivityLotteryPop::moveTo(int number) {
  slider_->setValue(static_cast<float>(number));
  // Puts the exact number back: a float cannot hold 16777217 and makes it 16777216.
  setNumber(number);
}

void ActivityLotteryPop::sliderCallback() {
  // Rounds up, so 2.1 counts as 3 and the slightest move away from 0 as 1. The limit is needed
  // because the float of a large maximum can lie above it: 16777219 becomes 16777220.
  setNumber(static_cast<int>(std::min<double>(std::ceil(slider_->value()), maxNum_)));
}

void ActivityLotteryPop::keyboardSpriteCb() {
  // Passes the tap on as if the entry itself had been touched.
  if (entry_->isEnabled()) entry_->send(ControlEvent::TouchUpInside);
}

// Input that gives no count becomes 0, and too much is cut to the maximum: 80 typed with a maximum
// of 50 gives 50.
void ActivityLotteryPop::editBoxReturned(EditBox* box) { moveTo(std::min(typedCount(*box).value_or(0), maxNum_)); }

// Above 0, confirm() runs while the pop is still open, and then it closes. At 0 the pop stays, so
// the player can choose again.
void ActivityLotteryPop::okBtnCallback() {
  if (selectNum_ > 0) {
    confirm();
    close();
  } else if (const char* key = kNumberLooks[purpose_].nothingChosen) {
    CommonTip::show(texts::lottery(key));
  }
}
