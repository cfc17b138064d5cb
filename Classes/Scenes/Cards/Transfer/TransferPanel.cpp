/*
 * Moves a share of the material player's experience to the target player, at the price of one item
 * whose kind sets the share. The user picks a target, then a material and a kind, and every choice
 * ends in update(), which redraws the whole page from the ids, kind_ and counts_. onTransfer()
 * checks the choice and asks for confirmation if experience would spill over, then
 * requestTransfer() sends it. The answer resets the material and leaves the target chosen for
 * another round.
 */
#include "Scenes/Cards/Transfer/TransferPanel.h"

#include "Base/Texts.h"
#include "Model/Cards/Transfer/PlayerTransfer.h"
#include "Scenes/Cards/Reinforce/ReinforceListLayer.h"
#include "Scenes/Cards/Reinforce/ReinforceTexts.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"

namespace {

// The index is the kind used by kind_, counts_, the button tags and the layout rows. Kind 1, for
// example, uses item 731 and the rate 0.7. counts_ has a fixed size of 3 and onEnter() lists three
// items, so a further entry means changing both.
constexpr struct {
  int item;
  float rate;
} kShares[] = {{730, 0.5f}, {731, 0.7f}, {732, 1}};
// Used for the check, the display and the local count. The request doesn't carry it.
constexpr int kItemsPerTransfer = 1;

}  // namespace

// Null while the id is 0 or if the player is gone; the same holds for material().
PlayerInstanceVo* TransferPanel::target() const { return user().playerDic.at(targetId_); }
PlayerInstanceVo* TransferPanel::material() const { return user().playerDic.at(materialId_); }

bool TransferPanel::init() {
  const float cardsY = top() - 170;
  targetSlot_ =
      add(make<CardSlot<CardItem>>(TapItem::Handler(this, &TransferPanel::onTarget), CardSlotLook{"choose2.png"}), 165,
          cardsY);
  targetSlot_->card().setName("target");
  materialSlot_ = add(
      make<CardSlot<CardItem>>(TapItem::Handler(this, &TransferPanel::onMaterial), CardSlotLook{"choosematerial.png"}),
      475, cardsY);
  materialSlot_->card().setName("material");
  board_ = addLayout("transferLevels.json", {width() / 2, cardsY - 350});
  for (size_t kind = 0; kind < std::size(kShares); ++kind) {
    // The rows are named "kind1" to "kind3", while tags and kind_ count from 0.
    Widget* select = board_->get(formatted("kind%d", kind + 1))->get("select");
    select->setTag(static_cast<int>(kind));
    select->onTap(this, &TransferPanel::onKind);
  }
  button_ = add(GmControl::createTextButton("chuancheng", {this, &TransferPanel::onTransfer}), 320, barButtonY());
  // Only possible now, because update() uses both slots, the board and the button.
  update();
  return true;
}

void TransferPanel::onEnter() {
  ScreenPage::onEnter();
  update();
  // Asks for all three counts at once, as "730-731-732". Until the answer comes, the page shows
  // the counts it had.
  count_.ask(this, &TransferPanel::onGetPropertyNum, &PropertyModel::getSomePropertyNum,
             formatted("%d-%d-%d", kShares[0].item, kShares[1].item, kShares[2].item));
}

void TransferPanel::onGetPropertyNum(PropertyModel& model) {
  for (size_t kind = 0; kind < std::size(kShares); ++kind) {
    const PropertyVo* held = model.propNumDic.at(kShares[kind].item);
    // An item missing from the answer is one that the user has none of.
    counts_[kind] = held ? held->getPropNum() : 0;
  }
  update();
}

void TransferPanel::onTarget() {
  if (request_.waiting()) return;
  const auto list = make<ReinforceListLayer>();
  list->setTransferCardList(targetId_);
  list->chooseOne({this, &TransferPanel::updateLeftCardCb});
}

void TransferPanel::onMaterial() {
  if (request_.waiting()) return;
  const auto list = make<ReinforceListLayer>();
  list->setTransferMaterialCardList(materialId_, targetId_, 0);
  list->chooseOne({this, &TransferPanel::updateRightCardCb});
}

void TransferPanel::updateLeftCardCb(long long id) {
  targetId_ = id;
  // The material was picked from a list made for the old target, so it is dropped. This also
  // redraws the page.
  updateRightCardCb(0);
}

void TransferPanel::updateRightCardCb(long long id) {
  materialId_ = id;
  update();
}

void TransferPanel::onKind(Widget* button) {
  if (request_.waiting()) return;
  kind_ = static_cast<size_t>(button->tag());
  update();
}

void TransferPanel::update() {
  constexpr Color kShort{168, 62, 41}, kEnough{21, 181, 36};
  // A material counts only together with a target. If the target is gone, both slots are empty and
  // the button is off, even if materialId_ is still set.
  const PlayerInstanceVo *to = target(), *from = to ? material() : nullptr;
  targetSlot_->show(to ? make<ConfigCardItem>(*to) : Ref<ConfigCardItem>());
  materialSlot_->show(from ? make<ConfigCardItem>(*from) : Ref<ConfigCardItem>());
  materialSlot_->find("choose")->setVisible(to != nullptr);
  materialSlot_->card().setTouchEnabled(to != nullptr);
  button_->setEnabled(from != nullptr);

  const auto showLevels = [&](const char* name, const PlayerInstanceVo* card, int after) {
    Widget& levels = *board_->get(name);
    levels.get<PictureTextView>("now")->setText(card ? card->getLevel() : 0);
    levels.get<PictureTextView>("after")->setText(after);
    for (const char* part : {"arrow", "after"}) levels.get(part)->setVisible(card != nullptr);
  };
  // With both players the level is calculated for the chosen rate; with a target alone it stays as
  // it is, and without one it is 0 and hidden.
  showLevels("targetLevels", to,
             from ? playerTransfer::experienceAfter(*to, *from, kShares[kind_].rate).level
             : to ? to->getLevel()
                  : 0);
  // The material always ends at level 1, as requestTransferCb() sets it.
  showLevels("materialLevels", from, 1);

  for (size_t kind = 0; kind < std::size(kShares); ++kind) {
    Widget& row = *board_->get(formatted("kind%d", kind + 1));
    row.get<Button>("select")->setHighlighted(kind == kind_);
    // The chosen kind can't be tapped again.
    row.get("select")->setTouchable(kind != kind_);
    row.get<TextView>("owned")->setText(counts_[kind]);
    row.get<TextView>("need")->setText(formatted("/%d", kItemsPerTransfer));
    for (const char* part : {"owned", "need"})
      row.get(part)->setColor(counts_[kind] < kItemsPerTransfer ? kShort : kEnough);
  }
}

void TransferPanel::onTransfer() {
  if (request_.waiting()) return;
  // A material of level 1 is refused, since level 1 is also where a transfer would leave it.
  if (!target() || !material() || material()->getLevel() <= 1) return reinforceTip("materialCardInvalid");
  if (counts_[kind_] < kItemsPerTransfer) return reinforceTip("notEnoughProperty");
  // Experience that the target can't take would be lost, so the user has to agree first.
  if (!playerTransfer::experienceAfter(*target(), *material(), kShares[kind_].rate).spills) return requestTransfer();
  CsCommonPop::show(texts::reinforce("transferExpSpill1"), texts::reinforce("transferExpSpill2"),
                    {this, &TransferPanel::requestTransfer});
}

void TransferPanel::requestTransfer() {
  // The item stands for the share; the rate itself is not sent.
  request_.ask(this, &TransferPanel::requestTransferCb, &ReinforceModel::transferPlayer, targetId_, materialId_,
               kShares[kind_].item);
}

void TransferPanel::requestTransferCb(ReinforceModel& model) {
  // The material is reset by hand, and its level and experience have to be set before
  // calcPlayerZhanli() works with them. The raised player comes from the answer, through
  // takeSource().
  if (PlayerInstanceVo* emptied = material()) {
    emptied->setLevel(1);
    emptied->setExp(0);
    user().calcPlayerZhanli(*emptied, true);
  }
  if (PlayerInstanceVo* raised = model.takeSource()) playerChanged(*raised);
  // Lowered here so that the count is right without a new request. It has to happen before
  // updateRightCardCb(), which draws it.
  counts_[kind_] -= kItemsPerTransfer;
  updateRightCardCb(0);
  reinforceTip("transferSuccess");
}
