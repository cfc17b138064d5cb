/*
 * Keeps the title line and the picker on the same group. setGroups() sets the title and fills the
 * picker, and a choice in the picker comes back through picked(), which changes the title before
 * it calls onGroup.
 */
#include "Scenes/Common/Competition/GroupPage.h"

#include <algorithm>

#include "Scenes/Common/Pages/Sheet.h"

GroupPage::GroupPage(const Frame& frame) {
  title_ = add(make<TextView>("", 24.0f, frame.titleColor), 320, top() - frame.titleDepth);
  title_->setName("group title");
  if (!frame.picker) return;
  picker_ = add(make<GroupPicker>(), Vec{}, 1);
  picker_->onChoose = {this, &GroupPage::picked};
}

float GroupPage::top() { return LayoutHelp::getInstance()->getMidLayoutTop(); }

float GroupPage::listHeight(float depth, float inShortestWindow) const {
  constexpr float kToggleTop = 147;
  const float height = inShortestWindow + spareHeight();
  // With top() at 900, a depth of 100 and no bottom offset, a picker limits the list to 900 - 100
  // - 147 = 653.
  return picker_ ? std::min(height, top() - depth - LayoutHelp::getInstance()->getOffsetBottom() - kToggleTop) : height;
}

void GroupPage::setGroups(Groups groups, int chosen) {
  constexpr int kMostGroups = 4096;
  groups_ = std::move(groups);
  showTitle(chosen);
  if (!picker_) return;
  std::vector<std::string> names;
  // groups_.name is called unchecked, so it must be set if there is a picker and at least one
  // group.
  for (int group = 1; group <= std::min(groups_.count, kMostGroups); ++group) names.push_back(groups_.name(group));
  picker_->setEntries(std::move(names), chosen);
}

void GroupPage::showTitle(int group) { title_->setText(groups_.title ? groups_.title(group) : ""); }

void GroupPage::picked(int group) {
  showTitle(group);
  onGroup(group);
}
