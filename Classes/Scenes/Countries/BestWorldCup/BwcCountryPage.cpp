/*
 * Shows a grid of countries and, page by page, the players of one of them. show rebuilds both from
 * a copy of the response. A selection, whether by tap or by show, goes through choose, which marks
 * the grid item, tells the cup and rebuilds the cards. The arrows follow the current page and the
 * number of pages.
 */
#include "Scenes/Countries/BestWorldCup/BwcCountryPage.h"

#include <algorithm>

#include "Control/GmControl.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/ui/scroll.h"

namespace {

// Serves both as the number of countries in a row and as the number of cards on a page.
constexpr int kAcross = 3;
// Three cards of width 150 fill the 450.
constexpr Size kCardPage{450, 150};

}  // namespace

BwcCountryPage::BwcCountryPage(BestWorldCupLayer& cup) : BwcPhasePage(cup, "BestWorldCupCountry.json", 370) {
  constexpr float kArrowY = 510, kArrowScale = 0.85f;
  cards_ = form().get<PageView>("pageView");
  cards_->onTurn(this, &BwcCountryPage::updateBtnStatus);
  const auto addArrow = [&](const char* name, float x, float direction) {
    auto* arrow = form().addNode(
        GmControl::createButton("fierce_arrow1.png", "fierce_arrow2.png", {this, &BwcCountryPage::arrowBtnCallback}), x,
        kArrowY);
    arrow->setName(name);
    // A direction of -1 mirrors the picture, so both arrows share the same files.
    arrow->setScale(direction * kArrowScale, kArrowScale);
    return arrow;
  };
  earlier_ = addArrow("earlier players", 48, -1);
  later_ = addArrow("later players", 592, 1);
}

// Without a country the page selects the one of the last season.
void BwcCountryPage::show(const BWCMainInfoVo& info) {
  info_ = info;
  // updateCards removes all pages, so the current one is noted here and restored at the end.
  const int place = cards_->current();
  // These cards stay only if no country can be selected below; otherwise choose replaces them.
  updateCards(info_.countryDic.at(info_.getCountryId()));
  updateCountrys();
  // An earlier choice survives a new response as long as its country is still listed.
  if (!info_.countryDic.has(chosen_)) chosen_ = info_.getBeforeId();
  if (info_.countryDic.has(chosen_)) choose(chosen_);
  cards_->jumpToPage(place);
}

void BwcCountryPage::updateCountrys() {
  constexpr float kStepX = 190, kStepY = 121;
  Widget* grid = form().get("img_bg");
  // Items of countries have their id as a positive tag, which tells them from the layout's own
  // widgets. An id of 0 would never be cleared here.
  for (const auto& old : grid->widgets())
    if (old->tag() > 0) old->remove();
  int place = 0;
  for (auto [id, country] : info_.countryDic) {
    // Places run from the top left around the middle of the grid: place 0 is at (-190, 121), place
    // 4 has column 1 and row 1 and so is at (0, 0).
    const int column = place % kAcross, row = place / kAcross;
    Widget* item = grid->add(loadLayout("BestWorldCupCotyItem.json"),
                             Vec{kStepX * static_cast<float>(column - 1), kStepY * static_cast<float>(1 - row)}, 0,
                             country.getCountryId());
    item->setAnchor(0.5f, 0.5f);
    item->setName(formatted("country %d", country.getCountryId()));
    item->get<ImageView>("icon")->load(AuditUtil::getInstance()->getClubIcon(country.getCountryIcon()));
    item->get<TextView>("name")->setText(country.getCountryName());
    item->get("img_select")->setVisible(false);
    item->onTap(this, &BwcCountryPage::countryCallback);
    ++place;
  }
}

void BwcCountryPage::countryCallback(Widget* country) {
  if (!cup().isOver()) choose(country->tag());
}

void BwcCountryPage::choose(int countryId) {
  // The grid must already have been filled, so show calls updateCountrys before this.
  for (const auto& item : form().get("img_bg")->widgets())
    if (item->tag() > 0) item->get("img_select")->setVisible(item->tag() == countryId);
  chosen_ = countryId;
  cup().choose(countryId);
  updateCards(info_.countryDic.at(countryId));
}

// ---- the players

void BwcCountryPage::updateCards(const BWCCountryVo* country) {
  // A null country means no cards and the hint instead.
  form().get("lab_tip")->setVisible(!country);
  cards_->removeAll();
  int place = 0;
  Ref<Panel> page;
  const Dictionary<PlayerInstanceVo> nobody;
  for (auto [key, player] : country ? country->countryPlayerDic : nobody) {
    // Each third player opens a new page, so seven players give pages of 3, 3 and 1.
    if (place % kAcross == 0) cards_->addPage(page = make<Panel>(kCardPage.width, kCardPage.height));
    // The centres are at 75, 225 and 375. The increment belongs here, after the page check has
    // used the old place.
    const float x = 75 + 150 * static_cast<float>(place++ % kAcross);
    auto* head = page->addNode(make<CardSmallItem>(), x, 85, 0, static_cast<int>(key));
    head->setName(formatted("player %d", static_cast<int>(key)));
    head->setConfigData(make<ConfigCardItem>(player));
    head->onTap(this, &BwcCountryPage::cardTapped);
    page->add(make<TextView>(player.getName(), 20.0f), x, 12);
  }
  // The number of pages has changed, so the arrows need an update even if no page was turned.
  updateBtnStatus();
}

void BwcCountryPage::cardTapped(Node* card) {
  // Taps on something other than a card, or on a card without data, are ignored.
  if (const auto* head = as<CardSmallItem>(card); head && head->item()) cup().showPlayer(head->item()->playerVo);
}

void BwcCountryPage::arrowBtnCallback(Control* arrow) { heading_.turn(*cards_, arrow == later_ ? 1 : -1); }

void BwcCountryPage::updateBtnStatus() {
  // Unlike the bracket, these pages form no ring, so the arrow that would lead past an end is
  // hidden.
  earlier_->setVisible(cards_->current() > 0);
  later_->setVisible(cards_->current() < cards_->count() - 1);
}
