/*
 * Shows one spirit's card, stars, bonuses and suit, and sends the requests to take it off or
 * replace it. init() builds the widgets, and each onEnter() takes a fresh copy from the squad's
 * dictionary and redraws. The answers to the requests change the dictionary through spirits::hand
 * and then renew the copy, so later requests carry the right spirit and player.
 */
#include "Scenes/Cards/FightSpirit/FightSpiritInfoLayer.h"

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Cards/FightSpirit/FightSpiritEvoluteLayer.h"
#include "Scenes/Cards/FightSpirit/FightSpiritListLayer.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

namespace {

// Through this door the spirit counts as a club one, and the evolve button stays disabled because
// mayEvolve is false.
const Door spiritInfoDoor{"FightSpiritInfoLayer", [](const FightSpiritVo& spirit) {
                            return make<FightSpiritInfoLayer>(spirit, spirits::kClub, false);
                          }};

}  // namespace

bool FightSpiritInfoLayer::init() {
  setUp("rl_bkg.jpg", "dhxq", {.ground = PageFrame::InMiddleArea});
  down_ = addBarButton(*this, GmControl::createTextButton("xxdh", {this, &FightSpiritInfoLayer::requestDown}), 320);
  replace_ = addBarButton(
      *this, GmControl::createImageButton("btn_text_th.png", {this, &FightSpiritInfoLayer::replaceBtnCallback}), 560);
  replace_->setName("replace");
  root_ = spirits::addPage(*this, "FSInfoLayer.json");
  spirits::addHeading(*root_, "tzxg", 293);
  root_->get<ImageView>("bg")->load("cti_bg1.png");
  root_->get("btn")->onTap(this, &FightSpiritInfoLayer::evolutBtnCallback);
  return true;
}

void FightSpiritInfoLayer::onEnter() {
  SubLayer::onEnter();
  updateUI();
}

void FightSpiritInfoLayer::updateUI() {
  // A spirit that the dictionary does not hold keeps the copy given to the constructor, so it can
  // still be shown.
  if (owned()) spirit_ = *owned();
  spirits::showCard(*root_, spirit_, {320, 780}, 150);
  spirits::showStars(*root_->get("star"), spirit_.getStar(), 320);
  updateProp();
  for (const int row : {1, 2}) {
    // Row 1 asks for the suit bonus at a count of 2, row 2 for the one at 4.
    const FSSuitVo suit = spirits::suit(spirit_.getType(), 2 * row);
    Widget* suits = root_->get("suit");
    suits->get<TextView>(formatted("name%d", row))->setText(suit.getName());
    suits->get<TextView>(formatted("add%d", row))
        ->setText(spirits::bonus(suit.getAddName(), suit.getAddValue(), suit.getAddValueType()));
  }
  const bool isOwned = spirit_.getId() > 0;
  for (ControlButton* button : {down_, replace_}) {
    button->setVisible(isOwned && spirit_.getPlayerId() > 0);
    // Undoes the disabling in downCb(), since the same buttons serve whichever spirit is shown
    // next.
    button->setEnabled(true);
  }
  root_->get("btn")->setVisible(isOwned);
  spirits::enable(*root_->get("btn"),
                  isOwned && mayEvolve_ && layerType_ == spirits::kClub && spirit_.getStar() < spirit_.getQuality());
}

void FightSpiritInfoLayer::updateProp() {
  Widget* board = root_->get("bg");
  auto* present = board->get<TextView>("add1");
  present->setText(spirits::bonuses(spirits::baseAdds(spirit_, spirit_.getStar()), "  "));
  present->setColor(spirit_.getId() > 0 ? spirits::kReached : colors::white);
  for (int star = 2; star <= spirits::kLastBonusStar; ++star) {
    auto* label = board->get<TextView>(formatted("add%d", star));
    label->setText(spirits::bonuses(spirits::unlockedAdds(spirit_, star), "  "));
    // The cast gives both list elements the same type, which the braced list needs.
    for (Widget* part : {board->get(formatted("%dstar", star)), static_cast<Widget*>(label)}) {
      part->setVisible(star <= spirit_.getQuality());
      part->setColor(star <= spirit_.getStar() ? spirits::kReached : colors::white);
    }
  }
}

void FightSpiritInfoLayer::requestDown() {
  request_.ask(this, &FightSpiritInfoLayer::downCb, &FightSpititModel::unload, spirit_.getId(), spirit_.getPlayerId(),
               FightSpititModel::One, layerType_);
}

// The dictionary entry changes first, so the copy taken from it no longer names a wearer. Both
// buttons are then disabled, because a further request would carry player 0.
void FightSpiritInfoLayer::downCb() {
  if (FightSpiritVo* spirit = owned()) {
    spirits::hand(layerType_, *spirit, 0);
    spirit_ = *spirit;
  }
  down_->setEnabled(false);
  replace_->setEnabled(false);
}

void FightSpiritInfoLayer::replaceBtnCallback() {
  const FightSpiritListLayer::Wish wish{
      layerType_, spirit_.getPosition(), spirit_.getId(), {this, &FightSpiritInfoLayer::requestReplace}};
  LayerController::getInstance()->pushSubLayer(make<FightSpiritListLayer>(wish));
}

// The list calls this with the ticked id. While an answer is pending, selectId_ must stay as it
// is, because replaceCb() reads it to find the spirit that was asked for.
void FightSpiritInfoLayer::requestReplace(long long id) {
  if (id == spirit_.getId() || request_.waiting()) return;
  selectId_ = id;
  request_.ask(this, &FightSpiritInfoLayer::replaceCb, &FightSpititModel::wearFightSpirit, id, spirit_.getPlayerId(),
               FightSpititModel::One, layerType_);
}

// If player 5 wears spirit 10 and picks spirit 20 from player 7, spirit 10 goes to nobody and 20
// to player 5; hand() also updates player 7, who loses it.
void FightSpiritInfoLayer::replaceCb() {
  const long long wearer = spirit_.getPlayerId();
  if (owned()) spirits::hand(layerType_, *owned(), 0);
  if (FightSpiritVo* chosen = spirits::of(layerType_).at(selectId_)) {
    spirits::hand(layerType_, *chosen, wearer);
    spirit_ = *chosen;
  }
  updateUI();
}

void FightSpiritInfoLayer::evolutBtnCallback() {
  LayerController::getInstance()->pushSubLayer(make<FightSpiritEvoluteLayer>(spirit_));
}
