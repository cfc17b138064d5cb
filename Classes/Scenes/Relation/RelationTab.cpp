/*
 * Gives relation tabs a common sheet, scaled to the height under the tab strip, and helpers for
 * texts, frame and tab positions.
 */
#include "Scenes/Relation/RelationTab.h"

#include <algorithm>

#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Players/PlayerUtil.h"

namespace {

constexpr float kRelationTabHeight = 63;

}  // namespace

RelationTab::RelationTab() {
  constexpr float kDepth = 905, kBarAndDots = 102;
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float top = layout.getMidLayoutTop() - kRelationTabHeight;
  // Shrinks but never enlarges: 820 left for a depth of 905 gives about 0.91.
  const float scale = std::min(1.0f, (top - layout.getOffsetBottom() - kBarAndDots) / kDepth);
  // The shift makes up for the scale, so a point at kMiddle on the sheet stays at kMiddle.
  sheet_ = add(make<Node>(), kMiddle * (1 - scale), top);
  sheet_->setScale(scale);
}

Label* RelationTab::putText(const std::string& text, float fontSize, float x, float below, Color color) {
  Label* label = put(make<Label>(text, fontSize, color), x, below);
  label->setAnchor(0.5f, 0.5f);
  return label;
}

void RelationTab::putFrame() { put(make<Sprite>("rl_panel.png"), kMiddle, 450)->setAnchor(0.5f, 1); }

Vec RelationTab::tabPoint(float x) {
  return {x, LayoutHelp::getInstance()->getMidLayoutTop() - kRelationTabHeight / 2};
}

// Shows the tip itself, so a caller only has to stop on true.
bool RelationTab::isAssistantBusy() {
  if (PlayerUtil::getInstance()->getHelpRelation() != 1) return false;
  CommonTip::show(StringHelp::get("newhelp.xml", "tip6"));
  return true;
}
