/*
 * Builds a pop in which tabs exchange a picture of rules. init() either takes the widgets from a
 * layout or creates a sheet with tabs, then treats the tabs of both kinds alike and shows the
 * first page. The tag of a tab is its page number, counted from 1, so the page is found at the tag
 * minus 1. Whether list_ is set tells showPage() which of the two ways is in use.
 */
#include "Scenes/Common/Pops/RulePagesPop.h"

#include <algorithm>

#include "engine/base/text.h"
#include "engine/ui/scroll.h"

namespace {

// The panel takes the size of the picture, so the list scrolls exactly as far as the picture
// reaches. The width is returned for callers that centre the list.
float showRulePicture(ListView& list, const char* picture) {
  const auto page = make<ImageView>(picture);
  page->setName(picture);
  list.removeAll();
  list.append(make<Panel>(page->width(), page->height()))->add(page, page->size().middle());
  list.scrollToTop();
  return page->width();
}

}  // namespace

bool RulePagesPop::init() {
  if (!setUp({.board = "", .closesOutside = true})) return false;
  if (*rules_.layout)
    useLayout();
  else
    addBoardAndTabs();
  for (Widget* tab : tabs_) {
    const RulePagesKind::Page& page = rules_.pages[static_cast<size_t>(tab->tag()) - 1];
    if (auto* button = as<Button>(tab); button && *page.tab) button->load(page.tab, page.chosenTab, page.chosenTab);
    tab->setName(formatted("page %d", tab->tag()));
    tab->onTap(this, &RulePagesPop::tabTapped);
  }
  // Has to come after tabs_ is filled, since showPage() ignores a page without a tab.
  showPage(page_);
  return true;
}

void RulePagesPop::useLayout() {
  Widget* root = addLayout(rules_.layout);
  if (*rules_.ground) {
    auto* ground = root->get<ImageView>(rules_.ground);
    ground->load(rules_.groundPicture);
    groundWidth_ = ground->width();
  }
  list_ = root->get<ListView>("listview");
  // A page whose tag is missing in the layout gets no tab and therefore can't be shown.
  for (int page = 1; page <= static_cast<int>(rules_.pages.size()); ++page)
    if (Widget* tab = root->widgetByTag(page)) tabs_.push_back(tab);
}

void RulePagesPop::addBoardAndTabs() {
  constexpr float kTabStep = 140;
  const float belowMiddle = rules_.spreadsTabs ? 0 : 16;
  const RulePagesKind::Page& first = rules_.pages.front();
  // This sprite only serves to measure. If there is a board, its size counts and not that of the
  // picture, which scrolls on it.
  const Size area = make<Sprite>(*first.board ? first.board : first.picture)->size();
  const auto sheet = make<Panel>(area.width, area.height);
  sheet->setAnchor(0.5f, 0.5f);
  setBoard(sheet);
  Node* widgets = addWidgets(*this);
  sheet_ = widgets->add(sheet, size().middle() - Vec{0, belowMiddle});
  const Rect box = sheet->box();
  const Size tab = make<Sprite>(first.tab)->size();
  const float all = tab.width * static_cast<float>(rules_.pages.size());
  // Centre of the first tab. With a sheet from x 70 to 570 and three tabs 100 wide, it is 320 -
  // 150 + 50 = 220, and the others follow at 320 and 420. The 1 lets the tabs overlap the edge of
  // the sheet.
  Vec place{(rules_.tabsFromLeft ? box.x : box.middle().x - all / 2) + tab.width / 2,
            box.y + box.height + tab.height / 2 - 1};
  if (rules_.spreadsTabs) place = Vec{box.x, box.y} + Vec{80, 784};
  const float step = rules_.spreadsTabs ? kTabStep : tab.width;
  for (int page = 1; page <= static_cast<int>(rules_.pages.size()); ++page, place.x += step) {
    auto* button = widgets->add(make<Button>(), place, 0, page);
    button->setZooms(false);
    tabs_.push_back(button);
  }
}

void RulePagesPop::showPage(int page) {
  // Also guards the index below: a page of 0 or beyond the last one has no tab.
  if (std::ranges::find(tabs_, page, &Node::tag) == tabs_.end()) return;
  for (Widget* tab : tabs_) tab->setEnabled(tab->tag() != page);
  const RulePagesKind::Page& shown = rules_.pages[static_cast<size_t>(page) - 1];
  if (!list_) return showOnBoard(shown);
  const float wide = showRulePicture(*list_, shown.picture);
  // On a ground 600 wide, a picture of 500 puts the list at x = 50.
  if (rules_.centresPages) list_->setX((groundWidth_ - wide) / 2);
}

void RulePagesPop::showOnBoard(const RulePagesKind::Page& page) {
  const float rim = rules_.spreadsTabs ? 20 : 10;
  sheet_->removeAll();
  auto* ground = sheet_->add(make<ImageView>(*page.board ? page.board : page.picture), sheet_->size().middle());
  if (!*page.board) return ground->setName(page.picture);
  const float wide = make<Sprite>(page.picture)->width();
  auto* list = sheet_->add(make<ListView>(), (sheet_->width() - wide) / 2, rim);
  list->setSize(wide, sheet_->height() - 2 * rim);
  showRulePicture(*list, page.picture);
}

// Tabs can lie outside the board, where a tap would count as one beside it and close the pop.
// Touches that began on a tab are therefore kept from Pop.
void RulePagesPop::touchEnded(const Touch& touch) {
  if (std::ranges::none_of(tabs_, [&](const Widget* tab) { return tab->contains(touch.start); }))
    Pop::touchEnded(touch);
}
