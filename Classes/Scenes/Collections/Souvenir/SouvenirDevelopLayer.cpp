/*
 * Hosts the three souvenir panels as tabs of one screen. Each tab tag is bound to the page type
 * that it shows, and entered() uses the same tags to tell a panel that its tab was newly chosen.
 */
#include "Scenes/Collections/Souvenir/SouvenirDevelopLayer.h"

#include "Control/BackfroundController.h"
#include "Scenes/Collections/Souvenir/SouvenirDecomposePanel.h"
#include "Scenes/Collections/Souvenir/SouvenirLvPanel.h"
#include "Scenes/Collections/Souvenir/SouvenirTradePanel.h"
#include "Util/Helpers/LayoutHelp.h"

bool SouvenirDevelopLayer::init() {
  add(make<Sprite>("title_bg_1.png"), 320, LayoutHelp::getInstance()->getMidLayoutTop() + 51);
  setTabs({{kLevelUp, "jnp_sj", pageOf<SouvenirLvPanel>()},
           {kTrade, "jnp_jy", pageOf<SouvenirTradePanel>()},
           {kDecompose, "jnp_cr", pageOf<SouvenirDecomposePanel>()}},
          {.swipes = true}, first_);
  return true;
}

void SouvenirDevelopLayer::onEnter() {
  constexpr int kBackground = 11;
  TabHost::onEnter();
  BackfroundController::getInstance()->switchByTag(kBackground);
}

// Resets a panel only when its tab is chosen, so that the panel keeps its state when a list above it closes.
void SouvenirDevelopLayer::entered(int tag) {
  // std::exchange stores the new tag and returns the old one. Entering kTrade while active_ is
  // kTrade stops here; entering kLevelUp then goes on and resets that panel.
  if (std::exchange(active_, tag) == tag) return;
  if (tag == kLevelUp) page<SouvenirLvPanel>(tag)->autoOnEnter();
  if (tag == kTrade) page<SouvenirTradePanel>(tag)->autoOnEnter();
  if (tag == kDecompose) page<SouvenirDecomposePanel>(tag)->autoOnEnter();
}
