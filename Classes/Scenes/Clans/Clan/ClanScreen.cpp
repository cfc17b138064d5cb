/*
 * Adds a header to the clan's page, requests data at each entry, and links the clan's screens so
 * that leaveClan can close them together.
 */
#include "Scenes/Clans/Clan/ClanScreen.h"

#include "Control/LayerController.h"
#include "Scenes/Clans/ClanSearch/ClanCreateLayer.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Util/Team/ClanUserData.h"

// Must be constructed before it is pushed, while the current layer is still the one that will lie
// beneath it.
ClanScreen::ClanScreen() : beneath_(as<ClanScreen>(LayerController::getInstance()->getCurSubLayer())) {}

void ClanScreen::setUp(std::string_view titleKey, std::string_view banner) {
  ClanPage::setUp(titleKey, {.strip = true});
  header_ = add(make<ClanHeader>(this, banner), 0, top() + 10);
  header_->onEmblemChanged = {this, &ClanScreen::refresh};
}

void ClanScreen::onEnter() {
  ClanPage::onEnter();
  if (needRequest_) requestEnter();
}

void ClanScreen::leaveClan() {
  ClanUserData::getInstance()->setCorpsId(0);
  ClanScreen* lowest = this;
  for (ClanScreen* screen = this; screen; screen = screen->beneath_.get()) {
    // Without this, a screen uncovered by the popping below could request data of the clan just
    // left.
    screen->needRequest_ = false;
    lowest = screen;
  }
  LayerController& layers = *LayerController::getInstance();
  const Ref<ClanScreen> held(lowest);
  while (layers.getCurSubLayer() && layers.getCurSubLayer() != lowest) layers.popSubLayer();
  layers.replaceSubLayer(make<ClanCreateLayer>());
}

void ClanScreen::showClanRule() {
  constexpr int kClanRule = 95;
  CommonRulePop::show(kClanRule);
}
