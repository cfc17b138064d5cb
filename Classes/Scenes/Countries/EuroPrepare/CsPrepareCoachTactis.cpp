/*
 * Shows the attack and defence tactics that EuroCupData holds for a country's team. init places
 * one item for each kind, and showTactic refreshes an item on entering and when "tacticsChanged"
 * is observed.
 */
#include "Scenes/Countries/EuroPrepare/CsPrepareCoachTactis.h"

#include "Control/GmControl.h"
#include "Data/Lineup/TacticsInfo.h"
#include "Scenes/Common/Pitch/LineupWidgets.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/EuroCupData.h"

bool CsPrepareCoachTactis::init() {
  constexpr int kFirstAttack = 5, kFirstDefence = 10;  // shown as long as the team has chosen no tactics
  const EuroCupData& cup = *EuroCupData::getInstance();
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float middle = layout.getMidCenterPoint().y;
  const auto chosen = [](int tactic, int otherwise) { return tactic >= 1 ? tactic : otherwise; };
  // Halfway between the middle and the top, less 50: a middle of 480 and a top of 800 give 480 +
  // 160 - 50 = 590.
  attack_ = addTactic(kAttack, chosen(cup.getAtkTactics(), kFirstAttack),
                      middle + (layout.getMidLayoutTop() - middle) / 2 - 50);
  defence_ = addTactic(kDefence, chosen(cup.getDefTactics(), kFirstDefence),
                       middle - (middle - layout.getMidLayoutBottom()) / 2);
  return true;
}

// Adds a tactic with a button, which only shows the kind of the tactic.
TacticsItem* CsPrepareCoachTactis::addTactic(int kind, int tacticsId, float y) {
  auto* item = add(make<TacticsItem>(kind, tacticsId), 325, y);
  add(GmControl::createButton("tactics_1t.png", "tactics_2t.png"), Vec{400, item->box().y + 50}, 0, kind);
  return item;
}

void CsPrepareCoachTactis::onEnter() {
  ScreenPage::onEnter();
  observe("tacticsChanged", &CsPrepareCoachTactis::showTactic);
  for (const int kind : {kAttack, kDefence}) showTactic(kind);
}

void CsPrepareCoachTactis::showTactic(int kind) {
  const EuroCupData& cup = *EuroCupData::getInstance();
  const int id = kind == kAttack ? cup.getAtkTactics() : kind == kDefence ? cup.getDefTactics() : 0;
  // Without a choice the id is below 1, and a kind other than the two gives 0. In both cases the
  // items stay as they are, so the defaults from init remain visible.
  if (id < 1) return;
  TacticsVo tactics;
  TacticsInfo::getInstance()->getTacticsInfoById(id, tactics);
  (kind == kAttack ? attack_ : defence_)->updateItem(tactics);
}
