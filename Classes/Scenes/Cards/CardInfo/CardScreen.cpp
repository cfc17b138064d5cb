/*
 * Builds and drives the frame around the pages that show one player. init() sets up the page view
 * and the button row, lets the derived screen add its pages and picks the opening page; onEnter()
 * then scrolls there, refreshes the pages and tells the current one that it is in view. From then
 * on, page turns and change calls are passed on to the pages, which can read the player back
 * through place() and player(). current_ has to stay an index into pages_, which keeps the order
 * of the page view.
 */
#include "Scenes/Cards/CardInfo/CardScreen.h"

#include <algorithm>

#include "Control/BackfroundController.h"
#include "Scenes/Common/Pages/PageDots.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/Squad.h"
#include "Util/Team/UserData.h"
#include "engine/ui/scroll.h"

namespace {

constexpr float kPagesY = 140;

// A ShownCard is copied whole, so its further settings survive although the parameter is only the
// base type; a plain item is widened to a ShownCard.
Ref<ShownCard> copyOf(const ConfigCardItem& card) {
  const auto* shown = dynamic_cast<const ShownCard*>(&card);
  return shown ? make<ShownCard>(*shown) : make<ShownCard>(card);
}

float offsetBottom() { return LayoutHelp::getInstance()->getOffsetBottom(); }

}  // namespace

CardPage::CardPage(CardScreen& screen) : screen_(screen) { setSize(screen.pageSize()); }

CardScreen::CardScreen(const CardMode& mode, const ConfigCardItem& card)
    : mode_(mode), card_(copyOf(card)), cardId_(card.playerVo.getId()), cardPosition_(card.playerVo.getPosition()) {
  if (card_->formationId == 0)
    card_->formationId = mode.formation ? mode.formation() : user().teamInfo.getformationId();
}

bool CardScreen::init() {
  setUp(mode_.ground, "qiuyxq", {.strip = true});
  pageView_ = add(make<PageView>(), 0, kPagesY);
  pageView_->setName("cardPages");
  pageView_->setSize(pageSize());
  pageView_->onTurn(this, &CardScreen::pageViewEvent);
  // The page view and this group must exist before addPages(), since append() and
  // addScreenButton() use them.
  screenButtons_ = add(make<Widget>());
  addPages();

  if (const int count = pageView_->count(); count > 1) {
    current_ = 1;
    dots_ = add(make<PageCountView>("info_count1.png", "info_count2.png", count, 44.0f));
    dots_->setPosition((width() - dots_->width()) / 2, offsetBottom() + 120);
  }
  auto* mask = add(make<Sprite>("bkg_mask.png"), width() - 3, offsetBottom() + 100);
  mask->setAnchor(1, 0);
  return true;
}

void CardScreen::onEnter() {
  SubLayer::onEnter();
  BackfroundController::getInstance()->setBackgroundImageWithName("bkg019.png");
  scrollToPage(current_);
  refresh();
  if (!pages_.empty()) pages_[static_cast<size_t>(current_)]->turned(true);
}

void CardScreen::append(const Ref<CardPage>& page) {
  pages_.push_back(page.get());
  pageView_->addPage(page);
}

CardPlace CardScreen::place() const {
  return {.position = card_->slotPosition != 0 ? card_->slotPosition : cardPosition_,
          .formationId = card_->formationId,
          .addClubId = card_->addClubId,
          .addClubValue = card_->addClubValue,
          .own = card_->canManage || card_->getSelfPlayer()};
}

PlayerInstanceVo* CardScreen::player() const {
  return mode_.squad && cardId_ > 0 ? mode_.squad().players().at(cardId_) : nullptr;
}

Size CardScreen::pageSize() const { return {width(), top() - kPagesY}; }

void CardScreen::scrollToPage(int index) { pageView_->scrollToPage(index); }

void CardScreen::scrollTo(const CardPage& page) {
  // The page must have been added to this screen; for another one the index would lie past the
  // last page.
  scrollToPage(static_cast<int>(std::ranges::find(pages_, &page) - pages_.begin()));
}

void CardScreen::pageViewEvent() {
  const int left = std::exchange(current_, pageView_->current());
  if (dots_) dots_->setPageIndex(current_);
  if (left == current_) return;
  // The old page hears first, so that a page which uncovers the bottom row when left can't undo
  // the cover of its successor.
  pages_[static_cast<size_t>(left)]->turned(false);
  pages_[static_cast<size_t>(current_)]->turned(true);
}

void CardScreen::refresh() {
  for (CardPage* page : pages_) page->refresh();
}

void CardScreen::valuesChanged() {
  for (CardPage* page : pages_) page->showValues();
}

void CardScreen::relationsChanged() {
  for (CardPage* page : pages_) page->showRelations();
}

Button* CardScreen::addToRow(Node& row, const Ref<Button>& button, float x) {
  button->setVisible(false);
  return row.add(button, x, offsetBottom() + 32);
}

Button* CardScreen::addPageButton(const Ref<Button>& button, float x) { return addToRow(*this, button, x); }

Button* CardScreen::addScreenButton(const Ref<Button>& button, float x) { return addToRow(*screenButtons_, button, x); }

void CardScreen::coverScreenButtons(bool covered) {
  screenButtons_->setVisible(!covered);
  // The buttons were added hidden, so uncovering the group isn't enough: the screen gets to decide
  // anew which of them to show.
  if (!covered) updateButtons();
}
