/*
 * Gives the relation pages a common origin at the lower edge of the tabs and the pieces they
 * share. The constructor hangs a node 63 below the top of the middle area, and put() places pieces
 * under it by their distance downwards.
 */
#include "Scenes/Cards/Relation/RelationTab.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Players/PlayerUtil.h"

namespace {

constexpr float kRelationTabHeight = 63;

}  // namespace

RelationTab::RelationTab() {
  constexpr float kDepth = 968, kBarAndDots = 102;
  sheet_ = addSheet(*this, kDepth, kRelationTabHeight, kBarAndDots)
               ->addNode(make<Node>(), 0, LayoutHelp::getInstance()->getMidLayoutTop() - kRelationTabHeight);
}

Label* RelationTab::putText(const std::string& text, float fontSize, float x, float below, Color color) {
  Label* label = put(make<Label>(text, fontSize, color), x, below);
  label->setAnchor(0.5f, 0.5f);
  return label;
}

void RelationTab::putFrame() { put(make<Sprite>("rl_panel.png"), kMiddle, 450)->setAnchor(0.5f, 1); }

Vec RelationTab::tabPoint(float x) {
  // Half of the strip's height down, 31.5, which is the middle of the tabs.
  return {x, LayoutHelp::getInstance()->getMidLayoutTop() - kRelationTabHeight / 2};
}

bool RelationTab::isAssistantBusy() {
  // Callers stop when this returns true; the toast has then already told the user why.
  if (PlayerUtil::getInstance()->getHelpRelation() != 1) return false;
  CommonTip::show(texts::newhelp("tip6"));
  return true;
}
