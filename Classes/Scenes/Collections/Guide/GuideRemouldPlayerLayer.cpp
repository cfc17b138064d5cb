/*
 * Lists the players for the chosen kind of development and marks those whose state has reached it.
 * onEnter asks for the states, and the reply stores them and opens the Remould tab. From then on a
 * tap on a tab rebuilds the list from the stored states, without a new request.
 */
#include "Scenes/Collections/Guide/GuideRemouldPlayerLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Cards/ShownCard.h"
#include "Util/Helpers/LayoutHelp.h"

bool GuideRemouldPlayerLayer::init() {
  constexpr int kQuarterTab = 4;
  constexpr std::pair<DevelopedPlayers::Kind, const char*> kTabs[] = {{DevelopedPlayers::Remould, "qyjingjin"},
                                                                      {DevelopedPlayers::Senior, "gjjj"},
                                                                      {DevelopedPlayers::Reform, "qygz"},
                                                                      {DevelopedPlayers::Breach, "cqnx"}};
  addBackBar(*this);
  float x = 80;
  for (const auto& [kind, title] : kTabs) {
    const auto tab = GmControl::createTitleButton("", kQuarterTab, {this, &GuideRemouldPlayerLayer::panelCallback});
    tab->setName(title);
    BitmapLabel* caption = tab->add(make<BitmapLabel>(texts::title(title), "title_font.fnt"), tab->size().middle(), 1);
    caption->setAnchor(0.5f, 0.5f);
    caption->setScale(0.8f);
    // The kind doubles as the button's tag: panelCallback casts it back, and showTab compares it
    // to find the current tab. The tabs stand at x 80, 240, 400 and 560.
    tabs_.push_back(add(tab, Vec{x, LayoutHelp::getInstance()->getMidLayoutTop() - tab->height() / 2}, 1, kind));
    x += 160;
  }
  return addGrid({.hideStars = true}, filter_);
}

void GuideRemouldPlayerLayer::onEnter() {
  Catalogue::onEnter();
  if (inited_) return;
  book_.ask(this, &GuideRemouldPlayerLayer::onGetImageBookCb, &ImageBookModel::getImageBookListByCategory,
            ImageBookModel::kRemoulded);
}

void GuideRemouldPlayerLayer::onGetImageBookCb(ImageBookModel& model) {
  // The states must be stored before showTab, which reads them to mark the cards.
  reformStateDic_ = model.idDic;
  showTab(DevelopedPlayers::Remould);
  // Keeps later entries from asking again, which would also throw the user back to the Remould
  // tab.
  inited_ = true;
}

void GuideRemouldPlayerLayer::panelCallback(Control* button) {
  showTab(static_cast<DevelopedPlayers::Kind>(button->tag()));
}

void GuideRemouldPlayerLayer::showTab(DevelopedPlayers::Kind kind) {
  curTab_ = kind;
  for (ControlButton* tab : tabs_) {
    // The current tab is disabled, so a second tap on it does not rebuild the list.
    tab->setEnabled(tab->tag() != kind);
    tab->setHighlighted(tab->tag() == kind);
  }
  std::vector<Item> cards;
  for (const PlayerInstanceVo& player : players_.list(kind)) {
    const Box<int>* state = reformStateDic_.at(player.getPlayerId());
    cards.push_back(make<ConfigCardItem>(player));
    // A player without an entry in the states has a null state and stays unselected.
    cards.back()->setSelected(state && DevelopedPlayers::isReached(kind, state->value));
  }
  setItems(std::move(cards), isFiltered());
}

void GuideRemouldPlayerLayer::open(const Item& item) {
  const auto card = make<ShownCard>(static_cast<const ConfigCardItem&>(*item));
  // The development is applied to the new ShownCard, not to the list's item. curTab_ has a value
  // here, since the items come from showTab, which sets it first.
  players_.develop(*curTab_, card->playerVo);
  card->isHandbook = curTab_ == DevelopedPlayers::Reform;
  openScreen("NewCardInfoLayer", card);
}
