/*
 * Shows the relation group of one card at one of two stages and lets the user rename or dissolve
 * it. Nearly everything on the page follows from card_ and stage_: whatever changes them calls
 * showGroup(), which looks the group up again, records its id in shownId_ and redraws the hexagon,
 * name, cost and buttons. Dissolving runs from the button through a confirming pop to a request,
 * and only the response removes the group from the user's data.
 */
#include "Scenes/Cards/Relation/RelationReCombinePanel.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Players/PlayerData.h"
#include "Scenes/Cards/Relation/RelationHexagon.h"
#include "Scenes/Cards/Relation/RelationModifyNamePop.h"
#include "Scenes/Cards/Relation/RelationPlayerListLayer.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Players/SelfPlayerRelationUtil.h"
#include "Util/Team/UserData.h"

bool RelationReCombinePanel::init() {
  using Panel = RelationReCombinePanel;
  putFrame();
  hexagon_ = put(make<RelationHexagon>("rl_panel2.png"), kMiddle, 240);
  hexagon_->head(0).setBackground("rl_head.png");
  hexagon_->invite(0, "add.png", {this, &Panel::smallCardCallback});
  dissolve_ = hexagon_->addButton(GmControl::createButton("rl_removebtn_1t.png", "rl_removebtn_2t.png",
                                                          "rl_removebtn_3t.png", {this, &Panel::recombineBtnCallback}),
                                  "dissolve");
  addStageButtons();
  addCost();
  name_ = putText("", 24, kMiddle, 765);
  // Anchored at its left edge, unlike the other texts from putText(), so showName() has to centre
  // the hint itself.
  name_->setAnchor(0, 0.5f);
  name_->setName("group");
  rename_ = put(GmControl::createButton("rl_modifybtn002_1t.png", "rl_modifybtn002_2t.png", "rl_modifybtn002_2t.png",
                                        {this, &Panel::modifyBtnCallback}),
                477, 765);
  rename_->setName("rename");
  return true;
}

void RelationReCombinePanel::addStageButtons() {
  for (const int stage : relation::kStages) {
    const std::string chosen = formatted("rl_rlbtn%d_2t.png", stage);
    const auto button = GmControl::createButton(formatted("rl_rlbtn%d_1t.png", stage), chosen, chosen,
                                                {this, &RelationReCombinePanel::relationBtnCallback});
    button->setTag(stage);
    button->setName(formatted("stage %d", stage));
    // Stage 1 goes to index 0 and stage 2 to index 1; the tag keeps the stage itself for
    // relationBtnCallback().
    stages_[static_cast<size_t>(stage - 1)] = put(button, stage == 1 ? 160 : 480, 590);
  }
}

void RelationReCombinePanel::addCost() {
  // Everything about the price hangs on this node, so that showGroup() can hide it in one step.
  // Its children are added without put(), hence their negative heights.
  terms_ = put(make<Node>(), 0, 0);
  Label* hint = terms_->add(make<Label>(texts::reinforce("relationrecombine7"), 20.0f), kMiddle, -480);
  hint->setAnchor(0.5f, 0.5f);
  hint->setColor(colors::red);
  terms_->add(make<Label>(texts::reinforce("relationrecombine6"), 22.0f), 235, -700)->setAnchor(0.5f, 0.5f);
  terms_->add(make<Sprite>("propertybkg000.png"), 365, -700)->setScale(0.7f);
  Sprite* item = terms_->add(make<Sprite>("748.png"), 365, -700);
  item->setScale(0.7f);
  cost_ = item->add(make<Label>("", 28.0f, Color{255, 158, 0}), item->width() - 5, item->height() - 5);
  cost_->setAnchor(1, 1);
  cost_->setOutline(colors::black, 1);
  cost_->setName("cost");
}

void RelationReCombinePanel::onEnter() {
  RelationTab::onEnter();
  observe("RelationReCombinePanel", &RelationReCombinePanel::onRenamed);
  // Looks the group up again at each entry, since it may have changed while the page was away.
  showGroup();
  NewbieHelper::getInstance()->checkHelpStep(lesson::kRelation, 7, tabPoint(107));
}

void RelationReCombinePanel::updateSmallCard(long long card) {
  card_ = card;
  const int playerId = relation::playerIdsOf({card})[0];
  // Stage 2 is chosen only if the player has no group at stage 1 and one of at least two members
  // at stage 2. In all other cases, including no group at all, the page opens at stage 1.
  stage_ = relation::groupSize(playerId, 1) < 1 && relation::groupSize(playerId, 2) > 1 ? 2 : 1;
  showGroup();
}

void RelationReCombinePanel::setRelationType(int stage) {
  // Goes through the button's own callback, which reads the stage from the tag. Other values leave
  // the page at the stage that updateSmallCard() chose, so this has to be called after it.
  if (stage == 2) relationBtnCallback(stages_[1]);
}

// ---- what is shown

void RelationReCombinePanel::showGroup() {
  const PlayerInstanceVo* player = user().playerDic.at(card_);
  // Each lookup depends on the one before: without the card there are no terms, and without terms
  // for the group's size no group is shown. The page then falls back to its empty state with
  // shownId_ 0.
  const auto* terms = player ? relation::termsFor(relation::groupSize(player->getPlayerId(), stage_)) : nullptr;
  const auto* group = terms ? relation::groupOf(player->getPlayerId(), stage_) : nullptr;
  shownId_ = group ? group->getRelationId() : 0;
  for (ControlButton* button : stages_) button->setEnabled(button->tag() != stage_);
  hexagon_->clear();
  hexagon_->setLit(group);
  dissolve_->setEnabled(group);
  terms_->setVisible(group);
  showName(group);
  if (!group) return;
  // The terms can be read here because a group is only looked up once they are found.
  cost_->setText(formatted("x%d", terms->dissolveCost));
  showMembers(*player, *group);
}

void RelationReCombinePanel::showMembers(const PlayerInstanceVo& player, const relation::Group& group) {
  hexagon_->seat(0, player);
  hexagon_->showBonus(0, *relation::membershipOf(player.getPlayerId(), stage_), player.getHonourStaus() == 1);
  size_t place = 0;
  for (const int id : relation::membersOf(group)) {
    // Place 0 belongs to the player, and the others count up from 1. With player 5 and members 7,
    // 5, 9, member 7 gets place 1, 5 is passed over without counting, and 9 gets place 2. Members
    // beyond the last place are left out.
    if (id == player.getPlayerId() || ++place >= RelationHexagon::kPlaces) continue;
    const auto* member =
        SelfPlayerRelationUtil::getInstance()->getPlayerRelationWithPlayerId(id, group.getRelationId());
    // The place has already been counted, so a member without relation data leaves a gap instead
    // of moving the others up.
    if (!member) continue;
    PlayerInstanceVo card;
    PlayerData::getInstance()->getPlayerInfoById(id, card);
    hexagon_->seat(place, card);
    hexagon_->showBonus(place, *member, card.getHonourStaus() > 0);
  }
}

void RelationReCombinePanel::showName(const relation::Group* group) {
  name_->setText(group ? texts::reinforce("relationrecombine2") + group->getName()
                       : texts::reinforce("relationrecombine1"));
  name_->setColor(group ? Color{248, 158, 0} : colors::red);
  // The text is set first because the width depends on it. A hint 200 wide starts at 320 - 100 =
  // 220, which centres it on the page.
  name_->setX(group ? 105 : kMiddle - name_->width() / 2);
  rename_->setVisible(group);
}

// ---- taps

void RelationReCombinePanel::relationBtnCallback(Control* button) {
  stage_ = button->tag();
  showGroup();
}

void RelationReCombinePanel::smallCardCallback() {
  const auto picker = make<RelationPlayerListLayer>();
  picker->setRemove(card_, {this, &RelationReCombinePanel::updateSmallCard});
  LayerController::getInstance()->pushSubLayer(picker);
}

void RelationReCombinePanel::recombineBtnCallback() {
  if (isAssistantBusy() || dissolving_.waiting()) return;
  // The id is fixed at the moment of asking. If the page turns to another group before the answer
  // comes, the request and the response still concern the one the user was asked about.
  actedId_ = shownId_;
  CsCommonPop::show({}, texts::reinforce("relationrecombine5"), {this, &RelationReCombinePanel::dissolve});
}

void RelationReCombinePanel::modifyBtnCallback() { RelationModifyNamePop::show(shownId_); }

void RelationReCombinePanel::dissolve() {
  dissolving_.ask(this, &RelationReCombinePanel::onReCombineCb, &RelationModel::recombine, actedId_);
}

void RelationReCombinePanel::onRenamed() { showName(user().relationDic.at(shownId_)); }

void RelationReCombinePanel::onReCombineCb() {
  // The group has to go from the user's data before showGroup() looks it up. The exchange also
  // resets actedId_, so the id is used just once.
  relation::dissolve(std::exchange(actedId_, 0));
  clubChanged();
  showGroup();
  // With its group gone, showGroup() has left the hexagon empty, so the player's own card is
  // seated again.
  if (const PlayerInstanceVo* player = user().playerDic.at(card_)) hexagon_->seat(0, *player);
  hexagon_->flash();
}
