/*
 * Shows the players who can be rented side by side, each with a head to select and a button that
 * opens the card. init() turns the id list into cards, works out each one for the user's team and
 * selects the first. selected_ holds the choice, and the frame follows it. The rent button reads
 * the id from the tag of the selected head and passes it to the callback.
 */
#include "Scenes/Matches/Tactical/TacticalRentPop.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Cards/ShownCard.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Matches/Tactical/TacticalPieces.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/HonourUserData.h"
#include "Util/Team/UserData.h"

bool TacticalRentPop::init() {
  setUp({.board = "", .closesOutside = true});
  root_ = addLayout("TARentPop.json");
  dressBoard(*root_);
  addWell(*root_);
  auto* button = root_->get<Button>("btn");
  button->onTap(this, &TacticalRentPop::rentBtnCallback);
  button->setVisible(can_);
  if (far_) showGoThere(*button);
  auto* coach =
      root_->addNode(make<Sprite>(AuditUtil::getInstance()->getTalkHeadCoach(user().teamInfo.getClub() - 1)), 150, 472);
  scaleToWidth(*coach, 120);
  frame_ = root_->add(make<ImageView>("ta_select_img.png"), Vec{}, 10);
  frame_->setVisible(false);

  const tactical::Cards cards = tactical::recruitCards();
  int place = 0;
  for (const std::string& id : splitText(players_, "#")) {
    // Counts ids without a card too, so a missing player leaves a gap and the others keep their
    // own widgets. If the first one is missing, nothing is selected at the start.
    ++place;
    if (const PlayerInstanceVo* card = cards.at(toInt(id))) addPlayer(rented(*card), place);
  }
  return true;
}

PlayerInstanceVo TacticalRentPop::rented(const PlayerInstanceVo& card) const {
  HonourUserData& team = *HonourUserData::getInstance();
  // Works on a copy, so the listed card stays as it is. The honour value and the rent increase go
  // in before the item values are calculated from them.
  PlayerInstanceVo player = card;
  player.setHonourValue(tactical::powerOf(team.getTeamValue()));
  tactical::resetPlayerDataByPlayerType(player, card);
  player.setRentAdd(rent_);
  tactical::calcHonourPlayerDataItem(player);
  team.calcPlayerZhanli(player);
  return player;
}

void TacticalRentPop::addPlayer(const PlayerInstanceVo& player, int place) {
  const auto card = make<ConfigCardItem>(player);
  // Heads stand 130 apart: place 1 at x = 125, place 3 at 125 + 260 = 385.
  auto* head = root_->addNode(make<CardSmallItem>(), 125 + 130 * static_cast<float>(place - 1), 283);
  head->setTag(player.getPlayerId());
  head->setTouchPriority(buttonPriority() - 1);
  head->setSwallows(false);
  head->onTap(this, &TacticalRentPop::selectHeadBtnback);
  head->setConfigData(card, false);
  head->setPositionEnabled(true);
  head->setName(player.getName());
  scaleToWidth(*head, 80);
  if (place == 1) select(*head);
  Widget* look = root_->get(formatted("btn%d", place));
  // The button carries the same card object as the head; lookBtnCallback() takes it from there.
  look->setUserObject(card);
  look->onTap(this, &TacticalRentPop::lookBtnCallback);
  for (const char* label : {"name%d_1", "name%d_2"})
    root_->get<TextView>(formatted(label, place))->setText(player.getZonghe());
}

void TacticalRentPop::select(CardSmallItem& head) {
  if (selected_) selected_->setGrayEnabled(false);
  selected_ = &head;
  head.setGrayEnabled(true);
  frame_->setPosition(head.position());
  frame_->setVisible(true);
}

void TacticalRentPop::selectHeadBtnback(Node* head) {
  if (head == selected_) return void(CommonTip::show(texts::tacticalAdvance("rent_tip")));
  select(*as<CardSmallItem>(head));
}

void TacticalRentPop::lookBtnCallback(Widget* button) {
  if (const auto* card = as<ConfigCardItem>(button->userObject()))
    openScreen("GloryCardInfoLayer", make<ShownCard>(*card));
}

void TacticalRentPop::rentBtnCallback() {
  // Read from the head before close(). 0 means that nothing is selected, and then the callback is
  // not called.
  const int chosen = selected_ ? selected_->tag() : 0;
  close();
  if (chosen > 0) chosen_(chosen);
}
