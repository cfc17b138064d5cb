/*
 * Shows a player's stamina and the number of drinks held, and asks the server to use one drink or
 * to fill up. Entering requests the drink count; a refill answer brings new values for both
 * numbers. Answers are first stored in drinks_ and stamina_, and showNumbers() then writes them
 * into the labels. The new stamina goes back to the opener through refilled_.
 */
#include "Scenes/Cards/CardInfo/TiliPop.h"

#include "Base/Texts.h"
#include "Data/Names/Items.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "engine/base/text.h"

namespace {

constexpr int kOneDrink = 1, kFillUp = 2, kAlreadyFull = 4294;

}  // namespace

bool TiliPop::init() {
  setUp({.board = "tili_pop_bkg.png"});
  const auto [width, height] = board()->size();
  addText(texts::cardinfo("tilipoptitle"), 20, width / 2, height - 64);
  auto* icon = board()->add(make<Sprite>(formatted("%d.png", item::kDrink)), width / 2, height - 153);
  drinksLabel_ = icon->add(make<Label>("", 18.0f, Color{255, 255, 0}), icon->width() - 10, 16);
  drinksLabel_->setAnchor(1, 0.5f);
  drinksLabel_->setName("drinks");
  staminaLabel_ = addText("", 20, width / 2, height / 2 - 30);

  // Both buttons share this handler; refill() tells them apart by comparing the pressed control
  // with use_.
  const Tap tap{this, &TiliPop::refill};
  use_ = board()->add(GmControl::createButton("shiyong_000_1bt.png", "shiyong_000_2bt.png", "shiyong_000_3bt.png", tap,
                                              buttonPriority()),
                      width * 0.3f, 88);
  use_->setName("use");
  fillUp_ = board()->add(GmControl::createButton("tili_buman_001bt.png", "tili_buman_002bt.png", "tili_buman_003bt.png",
                                                 tap, buttonPriority()),
                         width * 0.7f, 88);
  fillUp_->setName("fillUp");
  ControlButton* closer = addButton("signinclose.png", "signinclose.png", width - 25, height - 25, {this, &Pop::close});
  closer->setName("close");
  closer->setScale(0.75f);
  showNumbers();
  return true;
}

void TiliPop::onEnter() {
  Pop::onEnter();
  count_.ask(this, &TiliPop::onGetPropety, &PropertyModel::getPropertyNum, item::kDrink);
}

void TiliPop::onGetPropety(PropertyModel& model) {
  drinks_ = model.getPropNum();
  showNumbers();
}

void TiliPop::refill(Control* button) {
  if (drinks_ <= 0) {
    offerDrinks();
    return close();
  }
  // The pointer's written-out type selects one exact signature, which could not be deduced from
  // the bare name if addTili is overloaded.
  bool (TiliModel::*addTili)(long long, int, Call<>) = &TiliModel::addTili;
  refill_.send(this, &TiliPop::onAddTiliCallback, addTili, playerId_, button == use_ ? kOneDrink : kFillUp);
}

void TiliPop::onAddTiliCallback(TiliModel& model) {
  // kAlreadyFull is the one failure that still updates the pop: stamina becomes 100, the drink
  // count stays, and the opener is told. Other failures change nothing.
  if (CommonTip::showFailure(model)) {
    if (model.getCode() != kAlreadyFull) return;
    stamina_ = kFull;
  } else {
    stamina_ = model.getTili();
    drinks_ = model.getPropNum();
  }
  showNumbers();
  for (ControlButton* button : {use_, fillUp_}) button->setEnabled(stamina_ < kFull);
  refilled_(stamina_);
}

void TiliPop::showNumbers() {
  drinksLabel_->setText(drinks_);
  staminaLabel_->setText(texts::cardinfo("tilipopcurrentvalue", stamina_, kFull));
}
