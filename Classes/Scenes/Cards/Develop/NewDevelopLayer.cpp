/*
 * Hosts the two pages of special training and carries the player and the item count from one to
 * the other. The pages post both as notifications; entered() hands them to the page being opened.
 */
#include "Scenes/Cards/Develop/NewDevelopLayer.h"

#include "Data/Names/Features.h"
#include "Scenes/Cards/Develop/DevelopPanel.h"
#include "Scenes/Cards/Develop/SuperDevelopLayer.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Util/Tips/TipUtil.h"

bool NewDevelopLayer::init() {
  // Observed before the tabs are set up, so that nothing the first page posts is missed.
  observe(DevelopPage::kPlayerShown, &NewDevelopLayer::setDevelopCardId);
  observe(DevelopPage::kItemsCounted, &NewDevelopLayer::updateDevelopNum);
  add(make<Sprite>("title_bg_1.png"), 320, develop::screenTop() + 51);
  setTabs({{kDevelop, "qytx", pageOf<DevelopPanel>()}, {kSuperDevelop, "cjtx", pageOf<SuperDevelopLayer>()}},
          {.background = "rl_bkg.jpg", .swipes = true}, kDevelop);
  return true;
}

void NewDevelopLayer::madeButtons() {
  ControlButton& button = *tabButton(kSuperDevelop);
  tip_ = button.add(make<TipItem>(), button.width() - 20, button.height() - 20);
}

bool NewDevelopLayer::mayLeave(int toTag) {
  // Only the way to super training can be refused, while that feature is closed.
  if (toTag != kSuperDevelop || isOpen(Feature::SuperDevelop)) return true;
  develop::toast("super_train_tip");
  return false;
}

void NewDevelopLayer::entered(int tag) {
  if (developCardId_ > 0) {
    // The count is handed over once and then set back to -1, because 0 is a real count.
    if (propNum_ >= 0) page<DevelopPage>(tag)->setPotentialItems(std::exchange(propNum_, -1));
    page<DevelopPage>(tag)->upDateBigCard(developCardId_);
  }
  TipUtil& tips = *TipUtil::getInstance();
  // Cleared before it is read below, so the mark disappears as soon as the page is opened.
  if (tag == kSuperDevelop) tips.setSuperDevelopTip(0);
  tip_->setShown(tips.getSuperDevelopTip() > 0);
}

void NewDevelopLayer::setDevelopCardId(Object* id) {
  if (const auto* box = as<Box<long long>>(id)) developCardId_ = box->value;
}
