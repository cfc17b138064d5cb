/*
 * Lets the player tick one of three discounts and sends it to the server, cut down to what is
 * still missing from the limit. choose() is the one place that sets chosen_ and redraws boxes and
 * labels, and step() derives the amount from chosen_ and reached_. A successful answer updates
 * reached_ and clears the choice, so the player can ask again until the limit is reached or an
 * event occurs.
 */
#include "Scenes/Grounds/Advertise/AdvertiseNegotiationsPop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"

namespace {

constexpr int kMostDiscount = 15, kDiscounts[] = {1, 5, 10};  // percent

CheckBox* discountBox(Widget& board, int index) { return board.get<CheckBox>(formatted("checkbox%d", index + 1)); }

}  // namespace

bool AdvertiseNegotiationsPop::init() {
  setUp({.board = ""});
  Widget* root = addLayout("AdNegotiationsPop.json");
  board_ = root->get<ImageView>("img_bg");
  static_cast<ImageView*>(board_)->load("emailpop001.png");
  for (int i = 0; i < 3; ++i) {
    CheckBox* box = discountBox(*board_, i);
    // The tag carries the percentage itself, which checkBoxCallback() passes on to choose().
    box->setTag(kDiscounts[i]);
    box->onChange(this, &AdvertiseNegotiationsPop::checkBoxCallback);
    if (auto* label = root->find<TextView>(formatted("lab_per%d", i + 1)))
      label->setText(formatted("%d%%", kDiscounts[i]));
  }
  board_->get<Button>("btn_confirm")->load("quding001_1t.png", "quding001_2t.png", "quding001_3t.png");
  board_->get("btn_confirm")->onTap(this, &AdvertiseNegotiationsPop::okBtnCallback);
  board_->get<Button>("btn_cancel")->load("quxiao001_1t.png", "quxiao001_2t.png", "quxiao001_3t.png");
  board_->get("btn_cancel")->onTap(this, &Pop::close);
  choose(0);
  return true;
}

void AdvertiseNegotiationsPop::checkBoxCallback(Widget* box) {
  choose(static_cast<CheckBox*>(box)->isSelected() ? box->tag() : 0);
}

// Makes the boxes exclusive by ticking just the one whose value equals percent; 0 matches none and
// clears them all.
void AdvertiseNegotiationsPop::choose(int percent) {
  chosen_ = percent;
  for (int i = 0; i < 3; ++i) discountBox(*board_, i)->setSelected(kDiscounts[i] == percent);
  if (auto* asked = board_->find<TextView>("lab2")) asked->setText(formatted("%d%%", step()));
  if (auto* total = board_->find<TextView>("lab4")) total->setText(formatted("%d%%", reached_ + step()));
}

// With 12 percent reached and 10 ticked, this gives min(10, 3) = 3, and the total label shows 15.
int AdvertiseNegotiationsPop::step() const { return std::min(chosen_, kMostDiscount - reached_); }

void AdvertiseNegotiationsPop::okBtnCallback() {
  if (step() < 1)
    CommonTip::show(texts::advertise("ad_select_sponor"));
  else
    request_.send(this, &AdvertiseNegotiationsPop::onTanpanCb, &AdvertiseCenterModel::getTanPan, brandId_, step());
}

void AdvertiseNegotiationsPop::onTanpanCb(AdvertiseCenterModel& model) {
  const bool failed = CommonTip::showFailure(model);
  // Posted after a refusal as well, so it must stay above the early return.
  notifications::post("refeshLQZZ");
  if (failed) {
    if (model.getCode() == AdvertiseCenterModel::kChanged) close();
    return;
  }
  // Must come before choose(0), which computes the total label from reached_.
  reached_ = model.getSponorSchedule();
  choose(0);
  CommonTip::show(texts::advertise("ad_tanpan_succeed"));
  const bool hasEvent = model.getEventStatus() == 1;
  if (hasEvent) CsCommonPop::tell("", model.getEventDesc(), {}, Align::Left);
  if (hasEvent || reached_ >= kMostDiscount) close();
}
