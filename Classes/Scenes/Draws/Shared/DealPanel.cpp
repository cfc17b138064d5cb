/*
 * Keeps one DealVo and redraws the page from it after each response. showInfo() replaces the deal,
 * showDealt() passes the new cards to takeDealt(), and both end in pageLogic(). The game page is
 * reused while the activity runs; the result page is built anew each time.
 */
#include "Scenes/Draws/Shared/DealPanel.h"

void DealPanel::onExit() {
  if (hand_) hand_->stopTurning();
  ActivityPanel::onExit();
}

void DealPanel::showInfo(const DealVo& deal) {
  deal_ = deal;
  if (deal_.getActivityStatus() == DealVo::Running) setSceneBackground("rio_bg.jpg");
  if (deal_.getActivityStatus() == DealVo::Over) setSceneBackground("slm_bkg2.jpg");
  pageLogic();
}

void DealPanel::showDealt(const DealVo& dealt) {
  takeDealt(deal_, dealt);
  pageLogic();
}

void DealPanel::pageLogic() {
  if (deal_.getActivityStatus() == DealVo::Running) {
    if (!hand_) {
      Widget* page = newPage();
      createGamePage(*page);
      hand_ = page->add(make<CardHand>(look()));
      hand_->onStart = {this, &DealPanel::requestStart};
      hand_->onExchange = {this, &DealPanel::requestExchange};
      hand_->onComplete = {this, &DealPanel::requestComplete};
    }
    updateGamePage();
    hand_->show(deal_);
  } else if (deal_.getActivityStatus() == DealVo::Over) {
    createResultPage(*newPage());
  }
  updateNum();
}

Widget* DealPanel::newPage() {
  if (page_) page_->remove();
  // The hand belonged to the removed page; null makes pageLogic() build a new one when it next
  // needs it.
  hand_ = nullptr;
  page_ = add(make<Widget>());
  return page_;
}
