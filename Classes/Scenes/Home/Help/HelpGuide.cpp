/*
 * Fills a list with the entries of one help topic, and follows an entry's jump when its button is
 * tapped. showTopic() shows the panel, which calls wire() the first time to create rows_; then it
 * fetches the entries for the topic and channel, and showRow() fills the rows from entries_.
 * jump() finds its entry through the button, not through an index.
 */
#include "Scenes/Home/Help/HelpGuide.h"

#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "Control/Jumps.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Home/Help/HelpPanels.h"
#include "Util/Team/UserData.h"

namespace {

enum GuideRowTag { kRowTitle = 1, kRowText = 2, kRowButton = 3, kRowLevel = 4 };
constexpr int kTopicList = 1;
constexpr TextKey kOpensAtLevel{texts::setting, "openlevel"};

constexpr Jump kHelpJumps[] = {
    Jump::tab(2, tab::kMatches),           Jump::tab(7, tab::kMatches), Jump::tab(24, tab::kMatches).upTo(25),
    Jump::over(27, "PeakLayer"),           Jump::nothing(28).upTo(32),  Jump::over(33, "EquipNewRemouldLayer"),
    Jump::over(34, "NewReinforceLayer", 5)};

// Returns the channel for the table's rows. There is one set of rows for the game's own store, and one for all others.
int helpChannel() {
  // Channel 0 counts as the own store: 0 and 101 give 101, while 5 gives 1.
  constexpr int kOwnStore = 101, kOtherStores = 1;
  const int channel = ConfigInfo::getInstance()->getChannelId();
  return channel == 0 || channel == kOwnStore ? kOwnStore : kOtherStores;
}

}  // namespace

void HelpGuide::showTopic(int topic) {
  panels_.show("helpPanel2.json", {this, &HelpGuide::wire});
  Dictionary<HelpInfoVo> found;
  HelpInfo::getInstance()->getHelpInfoByType(topic, helpChannel(), found);
  entries_.clear();
  // Holds a reference to each entry, because showRow() and the buttons still use the entries after
  // "found" is gone.
  for (auto [id, entry] : found) entries_.emplace_back(&entry);
  rows_->setCount(entries_.size());
  rows_->scrollToTop();
}

void HelpGuide::wire(Widget& panel) {
  Widget& list = *panel.get(kTopicList);
  // The list from the layout is only a placeholder: its place, name, anchor and size are copied
  // before it is removed.
  rows_ = list.parent()->add(make<RowList>("helpCell.json", RowList::Fill{this, &HelpGuide::showRow}), list.position());
  rows_->setName(list.name());
  rows_->setAnchor(list.anchor());
  rows_->setSize(list.size());
  list.remove();
}

void HelpGuide::showRow(Widget& row, size_t index) {
  const HelpInfoVo& entry = *entries_[index];
  const bool locked = user().teamInfo.getLevel() < entry.getOpenLevel();
  row.get<ImageView>(kRowTitle)->load(entry.getTitle() + ".png");
  row.get<TextView>(kRowText)->setText(entry.getDesc());
  row.get<TextView>(kRowLevel)->setText(kOpensAtLevel.text(entry.getOpenLevel()));
  row.get(kRowLevel)->setVisible(locked);
  Widget& button = *row.get(kRowButton);
  button.setUserObject(entries_[index]);
  button.onTap(this, &HelpGuide::jump);
  button.setVisible(entry.getJumpTo() != 0);
  button.setEnabled(!locked);
}

void HelpGuide::jump(Widget* button) {
  // Read before the pop closes, so that nothing after close() depends on the button or its entry.
  const int number = as<HelpInfoVo>(button->userObject())->getJumpTo();
  pop_.close();
  jumpByGuide(number, kHelpJumps);
}
