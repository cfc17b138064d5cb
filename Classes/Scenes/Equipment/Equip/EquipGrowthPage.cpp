/*
 * Holds what the pages for raising a piece share: the large card, the board, the choice from the
 * equipment list and the attribute columns. The choice is kept only as equipId_, and piece() looks
 * it up anew on each call, so it may turn null. show() sets the id, updates the card and calls the
 * derived redraw(). choose() does the same for a piece the user owns and then reports it through
 * pieceChosen.
 */
#include "Scenes/Equipment/Equip/EquipGrowthPage.h"

#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Equipment/Equip/EquipGrowth.h"
#include "Scenes/Equipment/Gear/SlotBoard.h"
#include "Util/Team/UserData.h"
#include "engine/draw/armature.h"

bool EquipGrowthPage::init() {
  sheet_ = addSheet(*this, 965);
  board_ = sheet_->add(make<Sprite>("re_panel.png"), 320, below(465));
  board_->setAnchor(0.5f, 1);
  const auto card = make<Slot>(TapItem::Handler(this, &EquipGrowthPage::equipSelectCallback),
                               CardSlotLook{.sign = "chooseequip.png"});
  // The depth includes half the card's height: a card 200 high is placed 205 below the top.
  card_ = sheet_->add(card, cardX_, below(105 + card->card().height() / 2));
  // fill() may use sheet_, board_ and card_, so they are made first. redraw() needs the widgets
  // that fill() adds.
  fill();
  redraw();
  return true;
}

void EquipGrowthPage::onEnter() {
  ScreenPage::onEnter();
  // Draws the piece again, as its level or stars may have changed since the page was last shown.
  if (piece()) show(equipId_);
}

EquipmentInstanceVo* EquipGrowthPage::piece() const { return user().equipmentDic.at(equipId_); }

void EquipGrowthPage::choose(long long id) {
  if (!user().equipmentDic.has(id)) return;
  show(id);
  pieceChosen(id);
}

void EquipGrowthPage::show(long long id) {
  equipId_ = id;
  // Id 0 and the id of a piece that is gone both end in an empty card.
  if (piece())
    card_->show(itemOfPiece(*piece()));
  else
    card_->clear();
  redraw();
}

void EquipGrowthPage::equipSelectCallback() {
  const auto list = make<EquipListLayer>();
  list->setEquipId(craft_, equipId_);
  list->chooseOne({this, &EquipGrowthPage::equipListCallback});
}

bool EquipGrowthPage::checkChosen() const {
  if (!piece()) CommonTip::show("please select target equipment");
  return piece() != nullptr;
}

float EquipGrowthPage::below(float depth) { return LayoutHelp::getInstance()->getMidLayoutTop() - depth; }

void EquipGrowthPage::Column::setVisible(bool visible) const {
  for (Label* row : rows) row->setVisible(visible);
}

void EquipGrowthPage::Column::moveTo(float x) const {
  for (Label* row : rows) row->setPosition(x, row->position().y);
}

EquipGrowthPage::Column EquipGrowthPage::addColumn(Node& on, const char* name, Vec first, float step) {
  Column column;
  int number = 0;
  for (Label*& row : column.rows) {
    // The number is raised only in the next statement, after the place is set. From a height of
    // 450 with a step of 40, rows 1 and 2 lie at 450 and 410.
    row = on.add(make<Label>("", 20.0f), first - Vec{0, step * static_cast<float>(number)});
    row->setName(formatted("%s %d", name, ++number));
  }
  return column;
}

LabelCoin* EquipGrowthPage::addCoins(Node& on, const char* name, Vec place) {
  auto* label = on.add(make<LabelCoin>("0", 20.0f, Currency::Coin), place);
  label->setName(name);
  return label;
}

void EquipGrowthPage::showAttributes(const EquipmentInstanceVo& piece, int nextStar, int nextLevel) {
  const auto now = grownAttributes(piece, piece.getStar(), piece.getLevel());
  const auto next = grownAttributes(piece, nextStar, nextLevel);
  for (size_t i = 0; i < now.size(); ++i) {
    now_.rows[i]->setText(formatted("%s +%d", now[i].name, now[i].value));
    next_.rows[i]->setText(formatted("%s +%d", next[i].name, next[i].value));
    // The first row is shown in any case, the second only if the piece has that attribute.
    now_.rows[i]->setVisible(i == 0 || now[i].exists);
    next_.rows[i]->setVisible(i == 0 || (now[i].exists && piece.getAddType2() != 0));
  }
}

void EquipGrowthPage::playFire() {
  constexpr int kFire = 1;
  // The tag finds the fire of an earlier success, so that effects don't pile up on the card.
  if (Node* earlier = card_->child(kFire)) earlier->remove();
  card_->add(make<Particles>("strength_fire.plist"), Vec{0, -70}, 1, kFire);
}
