/*
 * Builds the title, the tab bar and an empty page for each tab, and shows one page at a time. A
 * tap goes through select() and then tells the owner.
 */
#include "Scenes/Common/Competition/StageTabs.h"

#include "Control/GmControl.h"
#include "Util/Helpers/LayoutHelp.h"

StageTabs::StageTabs(const Kind& kind) : chosenColor_(kind.chosenColor) {
  const float top = LayoutHelp::getInstance()->getMidLayoutTop();
  add(GmControl::createUITitle(kind.titleKey), 320, top - 31.5f);
  add(make<ImageView>(kind.bar), 320, top - kind.depth);
  for (const auto& [key, x] : kind.tabs) {
    // The tag is read before push_back() below, so the first tab gets 1, and tag - 1 is its index
    // in stages_.
    auto* tab = add(make<ImageView>(kind.tab), Vec{x, top - kind.depth}, 0, static_cast<int>(stages_.size()) + 1);
    tab->setName(key);
    tab->onTap(this, &StageTabs::panelTouchevent);
    stages_.push_back({tab->add(make<TextView>(kind.texts(key))), add(make<Widget>(), Vec{}, -1)});
  }
  select(1);
}

void StageTabs::select(int tab) {
  if (tab < 1 || tab > std::ssize(stages_)) return;
  chosen_ = tab;
  for (int number = 1; const Stage& stage : stages_) {
    stage.label->setColor(number == tab ? chosenColor_ : colors::white);
    stage.page->setVisible(number++ == tab);
  }
}

void StageTabs::panelTouchevent(Widget* tab) {
  if (tab->tag() == chosen_) return;
  // Selecting first lets the owner read the new tab from chosen() inside onChoose.
  select(tab->tag());
  onChoose();
}
