/*
 * Creates the picture for an empty list hidden, so a subclass only has to switch it on and off.
 */
#include "Control/BaseLayer.h"

#include "Util/Helpers/LayoutHelp.h"

bool BaseLayer::init() {
  if (!Layer::init()) return false;
  setEmptyImg("emptylist.png");
  return true;
}

void BaseLayer::showEmptyList(bool show) {
  if (emptyImg_) emptyImg_->setVisible(show);
}

void BaseLayer::setEmptyImg(std::string_view picture) {
  if (emptyImg_) emptyImg_->remove();
  emptyImg_ = make<Sprite>(picture);
  // Without a picture the member is cleared, and showEmptyList() then does nothing.
  if (!emptyImg_->hasPicture()) return void(emptyImg_ = {});
  const Size window = LayoutHelp::getInstance()->getWinSize();
  emptyImg_->setName("empty");
  emptyImg_->setScale(0.5f);
  emptyImg_->setVisible(false);
  add(emptyImg_, window.width / 2, window.height * 3 / 4);
}
