/*
 * Shows one red package that bounces while its award is ready. init() builds it untappable, and
 * updatePage() makes it tappable when a known status arrives; onAwardCb() goes through the same
 * method after a claim.
 */
#include "Scenes/Festivals/RedPacket/ActivityRedPackage.h"

#include "Util/Helpers/LayoutHelp.h"
#include "Util/Tips/TipUtil.h"
#include "engine/scene/actions.h"

bool ActivityRedPackage::init() {
  const float middle = LayoutHelp::getInstance()->getMidCenterPoint().y - 100;
  add(make<Sprite>("rp_bkg.jpg"), Vec{320, 97}, -1)->setAnchor(0.5f, 0);
  add(make<ImageView>("rp_text1.png"), 320, middle + 282);
  add(make<ImageView>("rp_text2.png"), 320, middle - 267);
  add(make<ImageView>("rp_panel.png"), 320, middle - 138);
  rest_ = {320, middle};
  package_ = add(make<ImageView>("rp_img_1t.png"), rest_);
  package_->setName("package");
  package_->onTap(this, &ActivityRedPackage::touchEvent);
  package_->setTouchable(false);
  caption_ = package_->add(make<ImageView>(), 0, 17);
  addRechargeButton();
  return true;
}

void ActivityRedPackage::updatePage(int status) {
  using Model = ActivityRedPackageModel;
  // An unknown status leaves the page as it was.
  if (status < Model::Locked || status > Model::Taken) return;
  caption_->load(status == Model::Taken ? "rp_text4.png" : "rp_text3.png");
  package_->setTouchable(true);
  // Stopping first keeps a repeated Ready from starting a second bounce on top of the first.
  stopAnimation();
  if (status == Model::Ready) palyAnimation();
}

void ActivityRedPackage::onAwardCb(ActivityRedPackageModel& model) {
  updatePage(ActivityRedPackageModel::Taken);
  gain(model.awards);
  if (TipUtil::getInstance()->getRedPackageStatus() > 0) TipUtil::getInstance()->setRedPackageStatus(0);
}

// The package is squashed and springs back, twice in each round.
void ActivityRedPackage::palyAnimation() {
  // The width grows by as many pixels as the height loses. For a picture of 200 by 250 and a
  // height of 40, the scales are 1.2 and 0.84.
  const auto bounce = [this](float height, float down, float up) {
    const float wider = (package_->width() + height) / package_->width(),
                lower = (package_->height() - height) / package_->height();
    return act::sequence({act::together({act::moveTo(down, rest_ - Vec{0, height}), act::scaleTo(down, wider, lower)}),
                          act::together({act::moveTo(up, rest_), act::scaleTo(up, 1)})});
  };
  package_->run(act::forEver(act::sequence({act::delay(0.5f), bounce(40, 0.08f, 0.09f), bounce(20, 0.1f, 0.11f)})));
}

void ActivityRedPackage::stopAnimation() {
  // The actions may stop in the middle of a bounce, so the position and scale are restored by
  // hand.
  package_->stopActions();
  package_->setPosition(rest_);
  package_->setScale(1);
}
