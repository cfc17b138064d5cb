/*
 * Keeps the title, the group picker and the loaded data of a summit screen in step. A derived
 * screen calls setUp() once with its own page; after that, each entry and each use of the picker
 * ends in refresh().
 */
#include "Scenes/Leagues/Summit/SummitGroupLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Scenes/Leagues/Summit/SummitFrame.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

int groupsOfLevel(int level) { return level == 3 ? 4 : level == 2 ? 2 : 1; }
std::string groupName(int group) { return texts::match(formatted("summit_groug%d", group)); }

}  // namespace

// A group the level doesn't have is moved to the nearest valid one: level 2 has two groups, so 4
// becomes 2.
SummitGroupLayer::SummitGroupLayer(int level, int group)
    : CompetitionHome(std::clamp(group, 1, groupsOfLevel(level))), level_(level) {}

void SummitGroupLayer::setUp(const char* titleKeys, const Ref<GroupPage>& page) {
  addSummitFrame(*this, "summit_bg2.jpg");
  ImageView* title = add(GmControl::createUITitle(formatted(titleKeys, level_)));
  title->setPosition(width() / 2, LayoutHelp::getInstance()->getMidLayoutTop() - title->height() / 2);
  page_ = add(page);
  page_->onGroup = {this, &SummitGroupLayer::updateGroupPosition};
  showGroup();
}

void SummitGroupLayer::onEnter() {
  CompetitionHome::onEnter();
  refresh();
}

// Needs page_, so it can be called only after setUp() has added the page.
void SummitGroupLayer::showGroup() { page_->setGroups({groupsOfLevel(level_), &groupName, &groupName}, group()); }

void SummitGroupLayer::updateGroupPosition(int group) {
  groupChangeCb(group);
  refresh();
}
