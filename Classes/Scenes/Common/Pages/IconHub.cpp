/*
 * Shows a strip of icons above one page at a time. updateIcons() adds and removes icons as their
 * entries come to deserve them, and select() swaps the pages, with current_ as the tag of the open
 * one or 0 for none. Pages are made at their first opening and kept in pages_, so a return shows
 * the same page until renewPages() drops it. Selection goes by tag, so an entry can have an open
 * page without an icon.
 */
#include "Scenes/Common/Pages/IconHub.h"

#include <algorithm>

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/ActivityUtil.h"
#include "engine/base/text.h"

namespace {

struct Icons : WidgetLayer, WayOut {};

}  // namespace

bool HubEntry::hasDot() const {
  return (dot && dot()) || (dotUntilSeen && ActivityUtil::getInstance()->getActivityStatus(type));
}

float HubPage::top() const { return LayoutHelp::getInstance()->getMidLayoutTop() - IconHub::kStrip; }

IconHub::IconHub(std::span<const HubEntry> entries, const char* iconName, int firstTag)
    : entries_(entries), iconName_(iconName), wanted_(firstTag) {}

bool IconHub::init() {
  const float edge = LayoutHelp::getInstance()->getMidLayoutTop();
  auto* head = add(make<Icons>(), Vec{}, 2);
  head->add(make<ImageView>("activitypanel.png"), 320, edge + 17);
  strip_ = head->add(make<ListView>(), 5, edge - 114);
  strip_->setDirection(ScrollDirection::Horizontal);
  strip_->setSize(630, 111);
  strip_->setName("icons");
  addBackBar(*this);
  return true;
}

void IconHub::onEnter() {
  SubLayer::onEnter();
  observe("tips", &IconHub::setTips);
  // Brings the dots up to date at once, without waiting for the next "tips" notice.
  setTips();
}

bool IconHub::deservesIcon(const HubEntry& entry) const {
  // A fixed entry keeps its icon once it has one, whatever fixed() would say later. Without a yes
  // from fixed(), the ordinary conditions below still count.
  if (entry.fixed && (hasIcon(entry.tag) || entry.fixed())) return true;
  return isListed(entry) && user().teamInfo.getLevel() >= entry.level && (!entry.allowed || entry.allowed());
}

void IconHub::updateIcons() {
  for (const HubEntry& entry : entries_) {
    const bool deserves = deservesIcon(entry);
    if (deserves && !hasIcon(entry.tag)) addIcon(entry);
    if (!deserves && hasIcon(entry.tag)) removeIcon(entry.tag);
  }
  setTips();
}

void IconHub::addIcon(const HubEntry& entry) {
  const auto cell = make<Panel>(112.0f, 111.0f);
  cell->setTouchable(true);
  auto* box = cell->add(make<CheckBox>(), Vec{56, 55}, 0, entry.tag);
  const std::string plain = formatted("%s_1t.png", entry.icon), lit = formatted("%s_2t.png", entry.icon);
  box->load(plain, plain, lit, lit, lit);
  box->setName(formatted("%s %d", iconName_, entry.tag));
  box->onChange(this, &IconHub::selectedStateEvent);
  // The icon points to its entry, so the entries must stay in place as long as icons exist.
  const auto added = icons_.emplace(entry.tag, Icon{&entry, cell.get(), box, box->addNode(make<TipItem>(), 38, 40)});
  // The strip has the same order as icons_: with two icons before the new one, its cell becomes
  // row 2.
  strip_->insert(cell, static_cast<int>(std::distance(icons_.begin(), added.first)));
}

void IconHub::removeIcon(int tag) {
  // Has to happen while the icon is still in icons_, because unselect() also resets its check box.
  if (tag == current_) unselect();
  strip_->removeRow(strip_->indexOf(icons_.at(tag).cell));
  icons_.erase(tag);
}

void IconHub::setTips() {
  for (const auto& [tag, icon] : icons_) icon.dot->setShown(icon.entry->hasDot());
}

void IconHub::selectFirst() {
  if (current_ != 0) return;
  const auto dotted = std::ranges::find_if(icons_, [](const auto& icon) { return icon.second.dot->getIsVisible(); });
  // A wanted tag wins over the dots. With neither, the tag 0 goes on to jumpToTag(), which takes
  // the first icon.
  jumpToTag(wanted_ == 0 && dotted != icons_.end() ? dotted->first : wanted_);
}

void IconHub::jumpToTag(int tag) {
  // Stored even if there are no icons yet, so that selectFirst() can use it later.
  wanted_ = tag;
  if (icons_.empty()) return;
  select(hasIcon(tag) ? tag : icons_.begin()->first);
  scrollToCurrent();
}

void IconHub::turnTo(int tag) {
  LayerController::getInstance()->closePops();
  jumpToTag(tag);
}

void IconHub::selectedStateEvent(Widget* box) {
  uncover(*icons_.at(box->tag()).cell);
  select(box->tag());
}

void IconHub::openPage(int tag) {
  // Looks in the entries, not the icons, so a page can open without its icon; unknown tags are
  // ignored.
  if (std::ranges::find(entries_, tag, &HubEntry::tag) != entries_.end()) select(tag);
}

void IconHub::select(int tag) {
  if (tag == current_) return;
  // Must come before the new tag is stored, since it finds the old icon and page through current_.
  unselect();
  current_ = tag;
  lightIcon(true);
  showPage(*std::ranges::find(entries_, tag, &HubEntry::tag));
}

void IconHub::lightIcon(bool lit) {
  const auto icon = icons_.find(current_);
  if (icon == icons_.end()) return;
  icon->second.box->setSelected(lit);
  // The lit icon takes no touches, so a second tap cannot clear its check box.
  icon->second.box->setTouchable(!lit);
}

void IconHub::unselect() {
  if (current_ == 0) return;
  lightIcon(false);
  // The page only leaves the screen; pages_ still holds it for the next time.
  if (const Ref<Layer>& page = pages_.at(std::exchange(current_, 0))) page->remove();
}

void IconHub::showPage(const HubEntry& entry) {
  Ref<Layer>& page = pages_[entry.tag];
  // The argument is stored with the page, so that renewPages() can tell whether it has changed.
  if (!page) page = makeScreen(entry.door, arguments_[entry.tag] = pageArgument(entry));
  if (auto* own = as<HubPage>(page.get())) own->opened();
  add(page);
  if (entry.opened) entry.opened();
  if (entry.seen) ActivityUtil::getInstance()->setSeen(entry.type);
}

void IconHub::renewPages() {
  for (const HubEntry& entry : entries_) {
    const int argument = pageArgument(entry);
    // A page made with argument 7 stays while the argument is 7 or 0, and is dropped when it
    // becomes 8.
    if (!pages_.contains(entry.tag) || argument == 0 || argument == arguments_[entry.tag]) continue;
    const bool shown = entry.tag == current_;
    // An open page is closed before the erase, because unselect() looks it up in pages_, and is
    // then opened anew. Others are made again when they are next selected.
    if (shown) unselect();
    pages_.erase(entry.tag);
    if (shown) select(entry.tag);
  }
}

// Scrolls the strip until the chosen icon is about in its middle.
void IconHub::scrollToCurrent() {
  constexpr float kBefore = 2.5f;
  const float room = strip_->innerSize().width - strip_->width();
  if (room <= 0 || !hasIcon(current_)) return;
  const Widget& cell = *icons_.at(current_).cell;
  const auto place = static_cast<float>(strip_->indexOf(&cell));
  // scrollTo() takes a percentage of the room. For place 6, cells of 112 and a room of 714, (6 -
  // 2.5) * 112 = 392 makes about 55 percent; the limits hold the first and last icons at the ends.
  strip_->scrollTo(std::clamp((place - kBefore) * cell.width() / room * 100, 0.0f, 100.0f));
}

// Scrolls the strip just far enough to show the whole cell.
void IconHub::uncover(const Widget& cell) {
  constexpr float kSeconds = 0.15f;
  const float room = strip_->innerSize().width - strip_->width(), scrolled = -strip_->innerPosition().x;
  // The lower limit just shows the right edge of the cell, the upper one its left edge. In a strip
  // of 630, a cell of 112 at 672 allows 154 to 672, so a scroll of 100 becomes 154 and one of 300
  // stays.
  const float left = cell.position().x, wanted = std::clamp(scrolled, left + cell.width() - strip_->width(), left);
  if (room > 0 && wanted != scrolled) strip_->scrollTo(wanted / room * 100, kSeconds);
}
