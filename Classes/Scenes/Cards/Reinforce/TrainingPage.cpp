/*
 * Carries what the training pages share: the sheet, the card, the id of the shown player and
 * helpers that build common parts. init() calls the derived fill() and then clearAllInfo(), so
 * fill() must have set card_ and every widget that redraw() uses. Later changes of player go
 * through showPlayer() or clearAllInfo(), and both end in redraw().
 */
#include "Scenes/Cards/Reinforce/TrainingPage.h"

#include <algorithm>

#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"

bool TrainingPage::init() {
  constexpr float kSheetHeight = 980;
  const float areaTop = LayoutHelp::getInstance()->getMidLayoutTop();
  // Only shrinks: 784 of height gives 0.8. At a width of 640 the sheet then starts at x = 320 *
  // 0.2 = 64, which keeps it centred.
  const float scale = std::min(1.0f, (areaTop - bottom()) / kSheetHeight);
  sheet_ = add(make<Widget>(), width() / 2 * (1 - scale), areaTop);
  sheet_->setScale(scale);
  fill();
  clearAllInfo();
  return true;
}

// Looked up by id at each call, so the page holds no pointer to a player who may be removed.
PlayerInstanceVo* TrainingPage::player() const { return user().playerDic.at(playerId_); }

void TrainingPage::showPlayer(long long id) {
  // Must come first, as showCard() and redraw() both find the player through this id.
  playerId_ = id;
  showCard();
  redraw();
  playerShown(id);
}

void TrainingPage::showCard() {
  if (!player()) return card_->clear();
  const auto item = make<ConfigCardItem>(*player());
  ensureRating(item->playerVo);
  card_->show(item);
}

void TrainingPage::clearAllInfo() {
  playerId_ = 0;
  card_->clear();
  redraw();
}

CardSlot<CardItem>* TrainingPage::addCard(Vec place, const TapItem::Handler& tap, const CardSlotLook& look) {
  return sheet_->add(make<CardSlot<CardItem>>(tap, look), place);
}

Node* TrainingPage::addBoard() {
  auto* board = sheet_->add(make<Node>(), Vec{320, kContentTop - 606}, -1);
  board->add(make<Sprite>("re_panel1.png"));
  return board;
}

ControlButton* TrainingPage::addMainButton(const char* key, const Tap& tap) {
  auto* button = add(GmControl::createTextButton(key, tap), 320, barButtonY());
  button->setEnabled(false);
  return button;
}

ControlButton* TrainingPage::addSideButton(const char* picture, const Tap& tap) {
  return add(GmControl::createImageButton(picture, tap), 560, barButtonY());
}

Label* TrainingPage::addLabel(Node& board, const char* name, Vec place, float fontSize, Color color, float anchorX) {
  auto* label = board.add(make<Label>("", fontSize, color), place);
  label->setAnchor(anchorX, 0.5f);
  label->setName(name);
  return label;
}

LabelCoin* TrainingPage::addCoins(Node& board, const char* name, Vec place) {
  auto* label = board.add(make<LabelCoin>("0", 20.0f, Currency::Coin), place);
  label->setName(name);
  return label;
}
