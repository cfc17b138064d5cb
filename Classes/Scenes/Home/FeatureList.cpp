/*
 * Fills a list with one row per entry and opens the entry's screen when its button is tapped. The
 * row's button carries the entry's index as its tag, by which open() finds the entry again. rows_
 * must be set before rows are added.
 */
#include "Scenes/Home/FeatureList.h"

#include "Base/StringHelp.h"
#include "Control/Doors.h"
#include "Scenes/Common/CommonTip.h"
#include "Util/UserData.h"
#include "engine/ui/layout.h"

Widget* FeatureList::addRow(const std::string& picture, const std::string& name, const std::string& desc) {
  Widget* row = rows_->append(loadLayout(rowLayout_));
  row->get<ImageView>("icon")->load(picture);
  row->get<TextView>("name")->setText(name);
  row->get<TextView>("desc")->setText(desc);
  return row;
}

void FeatureList::addEntries(std::span<const Entry> entries) {
  // The span doesn't own the entries, so they must outlive this page.
  entries_ = entries;
  const int level = UserData::getInstance()->teamInfo.getLevel();
  for (size_t i = 0; i < entries.size(); ++i) {
    const Entry& entry = entries[i];
    Widget* row =
        addRow(entry.picture, StringHelp::get("home.xml", entry.name), StringHelp::get("home.xml", entry.desc));
    auto* button = row->get<Button>("go");
    button->setTag(static_cast<int>(i));
    button->onTap(this, &FeatureList::open);
    // For an entry of level 10, a team of level 9 sees the lock and the level; from 10 on it sees
    // the button instead.
    row->get("locked")->setVisible(level < entry.level);
    row->get<TextView>("level")->setText(format(StringHelp::get("home.xml", "openlevel"), entry.level));
    row->get("level")->setVisible(level < entry.level);
    button->setVisible(level >= entry.level);
  }
}

void FeatureList::open(Widget* button) {
  const Entry& entry = entries_[static_cast<size_t>(button->tag())];
  openScreen(entry.screen, entry.argument);
}
