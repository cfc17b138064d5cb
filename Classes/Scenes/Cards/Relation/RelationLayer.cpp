/*
 * Hosts the three relation pages as tabs and opens at the tab, card and stage given in a wish.
 * init sets up the tabs before anything else, because the layout of the rules button and the
 * handover of the card rely on them. The door makes the screen from a tab number alone, so it then
 * opens without a card. While the screen is open, lessons can switch its tab through a
 * notification.
 */
#include "Scenes/Cards/Relation/RelationLayer.h"

#include "Control/BackfroundController.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Cards/Relation/RelationCombinePanel.h"
#include "Scenes/Cards/Relation/RelationReCombinePanel.h"
#include "Scenes/Cards/Relation/RelationRules.h"
#include "Scenes/Cards/Relation/RelationWashPanel.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

const Door relationDoor{"RelationLayer", [](int tab) { return make<RelationLayer>(RelationLayer::Wish{tab}); }};

}  // namespace

void RelationLayer::open(const Wish& wish) { LayerController::getInstance()->pushSubLayer(make<RelationLayer>(wish)); }

bool RelationLayer::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  setTabs({{Combine, "gxjc", pageOf<RelationCombinePanel>()},
           {Wash, "gxpy", pageOf<RelationWashPanel>()},
           {ReCombine, "gxcz", pageOf<RelationReCombinePanel>()}},
          {.background = "rl_bkg.jpg", .swipes = true}, wish_.tab);
  add(make<Sprite>("title_bg_1.png"), width() / 2, layout.getMidLayoutTop() + 51);

  const auto rules = GmControl::createButton("gz000_1t.png", "gz000_2t.png", Tap{this, &RelationLayer::guizeCallback});
  rules->setName("rules");
  // Placed 10 below the height of a tab button, so the tabs must exist by now.
  add(rules, Vec{570, layout.getMidLayoutTop() - tabButton(Combine)->height() - 10 - rules->height() / 2}, 1);
  add(GmControl::createImageButton("btn_text_yysc.png", {this, &RelationLayer::jumpToStoreCallback}),
      Vec{560, layout.getOffsetBottom() + 32}, 1)
      ->setName("store");
  // Card id 0 means that the wish names no card, and the pages start without one.
  if (wish_.card > 0) handOverPlayer();
  return true;
}

// Only the page of the wished tab gets the card. The stage matters for ReCombine alone.
void RelationLayer::handOverPlayer() {
  if (wish_.tab == Combine) page<RelationCombinePanel>(Combine)->updateSmallCard({wish_.card});
  if (wish_.tab == Wash) page<RelationWashPanel>(Wash)->updateBigCard(wish_.card);
  if (wish_.tab != ReCombine) return;
  auto* panel = page<RelationReCombinePanel>(ReCombine);
  panel->updateSmallCard(wish_.card);
  panel->setRelationType(wish_.stage);
}

void RelationLayer::onEnter() {
  constexpr int kTrainingGround = 11;
  TabHost::onEnter();
  observe("RelationLayer", &RelationLayer::onLesson);
  BackfroundController::getInstance()->switchByTag(kTrainingGround);
}

void RelationLayer::onLesson(int pointer) {
  // Maps lesson ids to tabs, for example 1904 to Wash. Any other id leaves the current tab as it
  // is.
  for (const auto& [id, tab] : {std::pair(1904, Wash), {1906, ReCombine}, {1908, Combine}})
    if (id == pointer) jumpToTag(tab);
}

void RelationLayer::guizeCallback() { RelationRules::show(this); }

void RelationLayer::jumpToStoreCallback() { openScreen("RelationStoreLayer"); }
