/*
 * Lets the player tick exactly three cards and returns their keys as one string. The key of a
 * player links everything: it is the tag of the card, part of the tick's name and the entry in
 * chosen_. selectItem keeps chosen_, the ticks and the confirm button in step.
 */
#include "Scenes/Countries/BestWorldCup/BwcSelectPop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/JoinIds.h"

namespace {

constexpr size_t kWanted = 3;

// Used both when the tick is made and when it is looked up, so the two cannot differ.
std::string tickName(int key) { return formatted("tick %d", key); }

}  // namespace

bool BwcSelectPop::init() {
  if (!setUp({.board = ""})) return false;
  Widget* form = addLayout("BestWorldCupSelectPop.json");
  form->get<ImageView>("bg1")->load("awaed_pop1.png");
  board_ = form->get<ImageView>("bg2");
  form->get<ImageView>("bg2")->load("emailpop002.png");
  confirm_ = form->get<Button>("btn_confirm");
  confirm_->load("quding001_1t.png", "quding001_2t.png", "quding001_3t.png");
  confirm_->onTap(this, &BwcSelectPop::confirmBtnCallback);
  // Nothing is chosen yet; selectItem enables the button at the third card.
  confirm_->setEnabled(false);
  auto* cancel = form->get<Button>("btn_cancel");
  cancel->load("quxiao001_1t.png", "quxiao001_2t.png", "quxiao001_1t.png");
  cancel->onTap(this, &Pop::close);
  setContent();
  return true;
}

void BwcSelectPop::setContent() {
  int place = 0;
  for (auto [id, player] : players_) {
    const int key = static_cast<int>(id);
    // Three cards form a row: place 0 is at x -136 and y 0, place 4 at x 0 and y -165.
    const float x = 136 * static_cast<float>(place % 3 - 1), y = -165 * static_cast<float>(place / 3);
    auto* head = board_->addNode(make<CardSmallItem>(), x, y + 98, 0, key);
    head->setName(formatted("player %d", key));
    head->setConfigData(make<ConfigCardItem>(player));
    head->setTouchPriority(buttonPriority());
    head->onTap(this, &BwcSelectPop::selectItem);
    board_->add(make<TextView>(player.getName(), 18.0f), x, y + 27);
    auto* tick = board_->add(make<ImageView>("luxury_sign_ok.png"), Vec{x + 20, y + 82}, 10);
    tick->setName(tickName(key));
    tick->setVisible(false);
    ++place;
  }
}

void BwcSelectPop::selectItem(Node* item) {
  const int key = item->tag();
  // std::erase returns how many entries it removed, so a second tap on a card takes it out of the
  // choice.
  const bool chosen = std::erase(chosen_, key) > 0;
  if (!chosen) {
    // A fourth card is refused rather than replacing one, so the player must first untick another.
    if (chosen_.size() == kWanted) {
      CommonTip::show(texts::bestWorldCup("select_tip6"));
      return;
    }
    chosen_.push_back(key);
  }
  // chosen tells the state before the tap, hence the negation.
  board_->get(tickName(key))->setVisible(!chosen);
  confirm_->setEnabled(chosen_.size() == kWanted);
}

void BwcSelectPop::confirmBtnCallback() {
  // Checked here too, so that the callback never receives another number of keys, whatever the
  // button's state.
  if (chosen_.size() != kWanted) {
    CommonTip::show(texts::bestWorldCup("select_tip5"));
    return;
  }
  close();
  // The keys keep the order of the taps: 12, 3 and 7 give "12#3#7".
  confirmed_(joinIds(chosen_, "#"));
}
