/*
 * Shows a player's relation bonuses at both stages and rolls new ones for a price in wash items.
 * updateBigCard() sets the player and redraws both rows. A wash button sends a request, whose
 * response opens a pop with the proposed values; saving there sends a second request, and only its
 * response overwrites the stored bonuses. playerId_ and washStage_ tie these steps together, so
 * they must not change while a request is under way.
 */
#include "Scenes/Cards/Relation/RelationWashPanel.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Names/Items.h"
#include "Scenes/Cards/Relation/RelationPlayerListLayer.h"
#include "Scenes/Cards/Relation/RelationWashPop.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Util/Team/UserData.h"

namespace {

constexpr Color kWashGold{208, 143, 19};
// The kind becomes the button's tag and is sent with the request. The cost is only written under
// the button: 1 for the first kind, 4 for the second.
constexpr struct {
  int kind;
  const char* caption;
  int cost;
  float x;
} kWashes[] = {{1, "gbsx", 1, 190}, {2, "gbjc", 4, 450}};

}  // namespace

bool RelationWashPanel::init() {
  slot_ = put(make<CardSlot<CardItem>>(TapItem::Handler(this, &RelationWashPanel::bigCardCallback)), kMiddle, 219);
  putText(texts::reinforce("relationwash0"), 20, kMiddle, 40);
  putFrame();
  putText(texts::reinforce("relationwash5"), 20, kMiddle, 480, kWashGold);
  count_ = put(make<LabelCoin>(texts::reinforce("relationwash4", 0), 20.0f, Currency::RelationWash), 10, 880);
  count_->setName("count");
  put(make<Sprite>("rl_line.png"), kMiddle, 680);
  addRow(1, 680);
  addRow(2, 850);
  return true;
}

void RelationWashPanel::addRow(int stage, float below) {
  Node* place = put(make<Node>(), 0, below);
  place->setName(formatted("stage %d", stage));
  Row& row = rows_[static_cast<size_t>(stage - 1)];
  Node* title = place->add(make<Sprite>(formatted("rl_title_%d.png", stage)), 20, 145);
  title->setAnchor(0, 0.5f);
  row.name = place->add(make<Label>("", 22.0f, kWashGold), 20 + title->width() + 25, 145);
  row.name->setAnchor(0, 0.5f);
  row.bonus = {place->add(RelationBonus::makeLine(20), kMiddle, 147),
               place->add(RelationBonus::makeLine(20), kMiddle, 123)};
  for (size_t i = 0; i < row.buttons.size(); ++i) {
    const auto& wash = kWashes[i];
    const auto button =
        GmControl::createCaptionButton(wash.caption, "rl_btn_1t.png", "rl_btn_2t.png", "rl_btn_3t.png",
                                       {this, &RelationWashPanel::washBtnCallback}, "btn_title.fnt", 0.5f);
    button->setName(formatted("%s %d", wash.caption, stage));
    // The tag already holds the kind of wash, so the stage is kept in the user object.
    button->setUserObject(make<Box<int>>(stage));
    // Stays off until showRow() finds that the player belongs to a group at this stage.
    button->setEnabled(false);
    row.buttons[i] = place->add(button, Vec{wash.x, 75}, 0, wash.kind);
    place
        ->add(make<LabelCoin>(texts::reinforce("relationwash3", wash.cost), 18.0f, Currency::RelationWash), wash.x - 40,
              31)
        ->setColor(colors::white);
  }
}

void RelationWashPanel::onEnter() {
  RelationTab::onEnter();
  // Asked at every entry, as the items may have been spent or gained elsewhere.
  counting_.send(this, &RelationWashPanel::onPropertyNumCb, &PropertyModel::getPropertyNum, item::kRelationWash);
  updateBigCard(card_);  // the other tabs may have changed the player's groups
}

void RelationWashPanel::updateBigCard(long long card) {
  card_ = card;
  PlayerInstanceVo* player = user().playerDic.at(card);
  // Worked out before the card item is made from the player, so that the item starts from fresh
  // figures. After a save this takes in the new bonuses.
  if (player) user().calcPlayerZhanli(*player, true);
  playerId_ = player ? player->getPlayerId() : 0;
  // A card that is no longer owned, or none at all, empties the slot; with playerId_ 0 both rows
  // are then cleared as well.
  player ? slot_->show(make<ConfigCardItem>(*player)) : slot_->clear();
  for (const int stage : relation::kStages)
    showRow(stage, player && player->getHonourStaus() == 1 && player->getHonorId() > 0);
}

void RelationWashPanel::showRow(int stage, bool honourPlayer) {
  const Row& row = rows_[static_cast<size_t>(stage - 1)];
  // Without a membership the name and bonuses are emptied and the buttons disabled, which keeps
  // washBtnCallback() from being reached for a player without a group.
  const auto* membership = playerId_ > 0 ? relation::membershipOf(playerId_, stage) : nullptr;
  const auto* group = membership ? relation::groupOf(playerId_, stage) : nullptr;
  row.name->setText(group ? group->getName() : "");
  membership ? row.bonus.show(*membership, honourPlayer) : row.bonus.clear();
  for (ControlButton* button : row.buttons) button->setEnabled(membership);
}

void RelationWashPanel::updatePropNum(int count) { count_->setText(texts::reinforce("relationwash4", count)); }

void RelationWashPanel::bigCardCallback() {
  // The responses are applied to playerId_, so another player may not be picked while one is
  // awaited.
  if (washing_.waiting()) return;
  const auto picker = make<RelationPlayerListLayer>();
  picker->setWash(card_, {this, &RelationWashPanel::updateBigCard});
  LayerController::getInstance()->pushSubLayer(picker);
}

void RelationWashPanel::washBtnCallback(Control* button) {
  if (isAssistantBusy()) return;
  const int stage = as<Box<int>>(button->userObject())->value;
  // The stage is noted only if the request was taken. A tap that is turned down leaves the stage
  // of the earlier wash, which its response still needs.
  if (washing_.ask(this, &RelationWashPanel::onWashCb, &RelationModel::wash, playerId_, stage, button->tag()))
    washStage_ = stage;
}

void RelationWashPanel::requestWashSave() {
  // Shares the pending slot with the wash, and repeats the player and stage of the proposal.
  washing_.ask(this, &RelationWashPanel::onWashSaveCb, &RelationModel::washSave, playerId_, washStage_);
}

void RelationWashPanel::onPropertyNumCb(PropertyModel& model) {
  if (!CommonTip::showFailure(model)) updatePropNum(model.getPropNum());
  // The lesson goes on even if the count could not be fetched.
  NewbieHelper::getInstance()->checkHelpStep(lesson::kRelation, 5, tabPoint(533));
}

void RelationWashPanel::onWashCb(RelationModel& model) {
  // Comes before the check for the group, because the count holds whatever has become of the
  // group.
  updatePropNum(model.getPropNum());
  const auto* group = relation::groupOf(playerId_, washStage_);
  if (!group) return;
  const relation::Membership& stored = *relation::membershipOf(playerId_, washStage_);
  // Works on a copy, so giving up the proposal leaves the stored bonuses as they were. The
  // response brings the new types outright but the values as differences: a stored 30 with -4 is
  // proposed as 26.
  relation::Membership proposed = stored;
  proposed.setAddType1(model.getAddType1());
  proposed.setAddValue1(stored.getAddValue1() + model.getAddValue1());
  proposed.setAddType2(model.getAddType2());
  proposed.setAddValue2(stored.getAddValue2() + model.getAddValue2());
  proposal_ = RelationWashPop::show(stored, proposed, group->getName(), relation::groupSize(playerId_, washStage_),
                                    {this, &RelationWashPanel::requestWashSave});
}

void RelationWashPanel::onWashSaveCb(RelationModel& model) {
  if (proposal_) proposal_->close();
  // The membership is written through a pointer, so the group has to exist still.
  if (!relation::groupOf(playerId_, washStage_)) return;
  *relation::membershipOf(playerId_, washStage_) = *model.relationVo;
  // Redraws the rows from the values just stored and works out the player's figures again.
  updateBigCard(card_);
  washStage_ = 0;
}
