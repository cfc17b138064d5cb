/*
 * Builds the frame that the advertising pages share and closes the current page on request. A
 * derived page calls setUp() once from its init(), since root_ is null until then.
 */
#include "Scenes/Grounds/Advertise/AdvertisePage.h"

#include "Control/LayerController.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Grounds/Advertise/BrandWidgets.h"

void AdvertisePage::setUp(std::string_view layout, int rule, float below) {
  add(make<Sprite>("ad_bg.jpg"), size().middle(), -1);
  // The anchor is the middle of the top edge, so the layout hangs downwards from this point.
  root_ = addLayout(layout, {width() / 2, LayoutHelp::getInstance()->getMidLayoutTop() - below}, {0.5f, 1});
  add(CommonRulePop::button(rule), 560, barButtonY());
  addBackBar(*this);
  add(make<BalanceLabel>(texts::advertise("ad_zuanshi_lab"), 20.0f, Currency::Diamond), Vec{2, barLineY()}, 2)
      ->setColor(colors::yellow);
}

void AdvertisePage::showFans(long long fans) {
  // Created on the first call, so no number appears before one is known.
  if (!fans_) {
    fans_ = add(make<LabelCoin>("0", 20.0f, Currency::Fans, false), width() - 5, barLineY());
    fans_->setColor(kAdvertiseOrange);
  }
  fans_->setText(texts::advertise("ad_fensi_lab", fans));
}

void AdvertisePage::close() {
  if (isOnStage()) LayerController::getInstance()->popSubLayer();
}
