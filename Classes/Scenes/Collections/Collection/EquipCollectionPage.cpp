/*
 * Shows the collection's summary and award dot, and opens the levels and the ranking. A subclass
 * calls initLayout() first, since takeSummary() and updateAwardTip() use the widgets it creates.
 * Each answer passes through takeSummary(), which also stores the award status in TipUtil; the dot
 * is drawn from there, so other screens can change it too.
 */
#include "Scenes/Collections/Collection/EquipCollectionPage.h"

#include <algorithm>

#include "Control/LayerController.h"
#include "Scenes/Collections/Collection/EquipActiveRankLayer.h"
#include "Scenes/Collections/Collection/EquipCollectionPops.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Tips/TipUtil.h"

ControlButton* EquipCollectionPage::initLayout(Node& on, std::string_view layout, std::string_view buttonKey, Tap tap) {
  // The layout may go into another node, but the two buttons below are added to the page itself.
  root_ = on.add(loadLayout(layout), width() / 2, top() + 10);
  root_->setAnchor(0.5f, 1);
  root_->get<ImageView>("Image_3")->load("hs_bg2.png");
  Widget& view = *root_->get("btn_view");
  view.onTouch(this, &EquipCollectionPage::viewCallback);
  awardTip_ = view.addNode(make<TipItem>(1), view.width() - 62, view.height() - 22, 2);
  awardTip_->setName("award dot");

  const float y = barButtonY();
  add(GmControl::createImageButton("btn_text_phb.png", {this, &EquipCollectionPage::rankBtnCallback}), Vec{560, y}, 2);
  return add(GmControl::createTextButton(buttonKey, tap), Vec{320, y}, 2);
}

void EquipCollectionPage::onEnter() {
  SubLayer::onEnter();
  // EquipLevelPop posts this after a claim, so the dot changes without a new request from the
  // page.
  observe("EquipActiveTip", &EquipCollectionPage::updateAwardTip);
}

bool EquipCollectionPage::takeSummary(const EquipAchieveModle& model) {
  // On a failure nothing is changed, so the previous summary stays visible.
  if (CommonTip::showFailure(model)) return false;
  collect_ = model.getCollect();
  TipUtil::getInstance()->setEquipAchieveAward(model.getAwardStatus());
  updateAwardTip();

  const long long done = model.getCurDot(), all = model.getTotleDot();
  auto *count = root_->get<TextView>("dot"), *rate = root_->get<TextView>("per");
  root_->get<TextView>("collect")->setText(collect_);
  count->setText(formatted("%d/%d", done, all));
  rate->setText(formatted("(%s%%)", model.getPre().empty() ? "0.0" : model.getPre()));
  // Puts the rate behind the count, whose width varies with its digits, so the count's text must
  // be set first.
  rate->setX(count->position().x + count->width());
  // Whole percent, rounded down: 7 of 30 gives 700 / 30 = 23. A total of 0 gives 0 instead of a
  // division by zero, and the bar stays within 0 to 100.
  const long long percent = all > 0 ? std::clamp(done * 100 / all, 0LL, 100LL) : 0;
  root_->get<LoadingBar>("ProgressBar")->setPercent(static_cast<float>(percent));
  return true;
}

void EquipCollectionPage::updateAwardTip() { awardTip_->setShown(TipUtil::getInstance()->getEquipAchieveAward() > 0); }

void EquipCollectionPage::viewCallback(Widget* button, TouchEvent event) {
  // A move keeps the current size; any event other than Began and Moved restores it. Only Ended
  // opens the levels.
  if (event != TouchEvent::Moved) button->setScale(event == TouchEvent::Began ? 1.1f : 1);
  if (event == TouchEvent::Ended) Pop::show<EquipLevelPop>(collect_);
}

void EquipCollectionPage::rankBtnCallback() {
  LayerController::getInstance()->pushSubLayer(make<EquipActiveRankLayer>());
}
