/*
 * Lets the user pick cards into a hexagon, combines them into a group for a price in items, and
 * shows the new group's name and bonuses. The selection and the finished flag drive the page:
 * showState derives costs, buttons, light and marks from them, so it has to run after a change of
 * either. A combination goes from the button through a confirmation to the request, and its answer
 * enters team state before the page shows it. The number of groups noted with the request lets the
 * next onEnter notice a combination whose answer never arrived.
 */
#include "Scenes/Cards/Relation/RelationCombinePanel.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Cards/Relation/RelationHexagon.h"
#include "Scenes/Cards/Relation/RelationPlayerListLayer.h"
#include "Scenes/Common/Labels/ValueLabels.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Common/Tutorial/NewbieHelperPop.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"
#include "engine/scene/actions.h"

namespace {

void showBlinking(Node& mark, bool shown, float x) {
  // The marks are refreshed with every showState, so the old fade is stopped first; otherwise a
  // second endless one would run beside it.
  mark.stopActions();
  mark.setVisible(shown);
  mark.setX(x);
  if (shown) mark.run(act::forEver(act::sequence({act::fadeTo(0.8f, 80), act::fadeTo(0.8f, 255)})));
}

}  // namespace

bool RelationCombinePanel::init() {
  // Has to be loaded before showState below, which compares the selection with these special
  // groups.
  SelfPlayerRelationAddData::getInstance()->getAllSelfPlayerRelationAddDataDic(specials_);
  putFrame();
  addHexagon();
  addCosts();
  addResult();
  // clearResult and showState use nodes that the three add methods create, so they come after
  // them.
  clearResult();
  showState();
  return true;
}

void RelationCombinePanel::addHexagon() {
  hexagon_ = put(make<RelationHexagon>("rl_panel1.png"), kMiddle, 240);
  links_ = hexagon_->add(make<Sprite>("rl_panel2.png"), hexagon_->size().middle());
  for (size_t place = 0; place < RelationHexagon::kPlaces; ++place)
    hexagon_->invite(place, "re_add.png", {this, &RelationCombinePanel::smallCardCallback});
  // Both buttons sit in the middle of the hexagon. showState shows one of them at a time,
  // depending on finished_.
  combine_ = hexagon_->addButton(GmControl::createButton("rl_combbtn_1t.png", "rl_combbtn_2t.png", "rl_combbtn_3t.png",
                                                         {this, &RelationCombinePanel::combineBtnCallback}),
                                 "combine");
  finish_ = hexagon_->addButton(GmControl::createButton("rl_finiBtn_1t.png", "rl_finiBtn_2t.png",
                                                        Tap{this, &RelationCombinePanel::finishBtnCallback}),
                                "finish");
  specialMark_ = put(make<Sprite>("rl_teshu.png"), kMiddle, 500);
  specialMark_->setName("special");
  clubMark_ = put(make<Sprite>("rl_tongdui.png"), kMiddle, 500);
  clubMark_->setName("same club");
}

void RelationCombinePanel::addCosts() {
  cost_ = putText("", 26, kMiddle, 482);
  for (size_t i = 0; i < counts_.size(); ++i) {
    const int item = relation::kCombineItems[i];
    // The three items stand at x = 120, 320 and 520, in the order of kCombineItems, which owned_
    // and combineCost share.
    const float x = 120 + 200 * static_cast<float>(i);
    put(make<Sprite>("propertybkg000.png"), x, 650);
    put(make<Sprite>(formatted("%d.png", item)), x, 650);
    counts_[i] = put(make<PropertyNumLabel>(0, 0), x, 720);
    counts_[i]->setName(formatted("count %d", item));
  }
}

void RelationCombinePanel::addResult() {
  name_ = putText("", 26, kMiddle, 780, {255, 190, 9});
  name_->setName("group");
  addStar_ = put(make<Sprite>("rl_star_1t.png"), kMiddle, 780);
  addStar_->setName("special star");
  blinkStar_ = addStar_->add(make<Sprite>("rl_star_2t.png"), addStar_->size().middle());
  clubStar_ = put(make<Sprite>("rl_star_3t.png"), kMiddle, 780);
  clubStar_->setName("club star");
}

void RelationCombinePanel::onEnter() {
  RelationTab::onEnter();
  observe("RelationCombinePanel", &RelationCombinePanel::onLesson);
  // Clears the page if the group was formed although the response was lost.
  if (groupsBefore_ && user().relationDic.count() > *groupsBefore_) {
    // With 4 groups noted and 5 now, the request did succeed, so these cards must not stay
    // selected for another combination. The reset keeps the next visit from clearing a new
    // selection.
    groupsBefore_.reset();
    updateSmallCard({});
  }
  showState();  // all animations ended when the screen was left
  // showResult grows the name from scale 0, so leaving the screen during that animation would
  // otherwise leave it tiny or invisible.
  name_->setScale(1);
  // Passing the current visibility back in keeps the same star and restarts its blinking.
  showStars(addStar_->isVisible(), clubStar_->isVisible());
  requestCounts(false);
}

// ---- what is shown

void RelationCombinePanel::updateSmallCard(const relation::Cards& cards) {
  hexagon_->clear();
  selection_ = cards;
  for (size_t place = 0; place < std::min(cards.size(), RelationHexagon::kPlaces); ++place)
    if (const auto* player = user().playerDic.at(cards[place])) hexagon_->seat(place, *player);
  showState();
}

void RelationCombinePanel::showState() {
  // A finished page counts as size 0, so the costs drop to zero and combining is disabled, while
  // finished_ alone keeps the hexagon lit. With three cards selected the labels get costs of 2, 1
  // and 0; with one card termsFor gives null and the button is disabled.
  const int size = finished_ ? 0 : static_cast<int>(selection_.size());
  const relation::Terms* terms = relation::termsFor(size);
  cost_->setText(texts::reinforce("relationtext3", terms ? size : 0));
  for (size_t i = 0; i < counts_.size(); ++i)
    counts_[i]->updatePropertyNum(owned_[i], terms ? terms->combineCost[i] : 0);
  combine_->setVisible(!finished_);
  combine_->setEnabled(terms);
  finish_->setVisible(finished_);
  hexagon_->setLit(terms || finished_);
  links_->setVisible(terms || finished_);
  showMarks();
}

void RelationCombinePanel::showMarks() {
  constexpr Color kSpecialGlow{0, 216, 255}, kClubGlow{191, 208, 241};
  const bool special = relation::isSpecial(relation::playerIdsOf(selection_), specials_);
  const bool sameClub = relation::isSameClub(selection_);
  // Both marks share one spot. If both apply they move 90 to the left and right of the middle.
  const float apart = special && sameClub ? 90 : 0;
  showBlinking(*specialMark_, special && !finished_, kMiddle - apart);
  showBlinking(*clubMark_, sameClub && !finished_, kMiddle + apart);
  for (size_t place = 0; place < RelationHexagon::kPlaces; ++place) {
    CardSmallItem& head = hexagon_->head(place);
    // Unlike the marks, the glow ignores finished_, so the heads keep it while the result is
    // shown. The special colour wins if both cases apply.
    head.setClubAnim((special || sameClub) && !head.getEmpty());
    head.setAnimaColor(special ? kSpecialGlow : kClubGlow);
  }
}

void RelationCombinePanel::showResult(const RelationModel& answer) {
  // The text must be set before showStars, which places the stars by the width of the name.
  name_->setText(texts::reinforce("relationtext4") + answer.getName());
  name_->setScale(0);
  name_->run(act::sequence({act::scaleTo(0.2f, 1.2f), act::scaleTo(0.05f, 1)}));
  // The star is derived from the members' bonuses: one member with a positive part is enough for
  // its kind.
  bool special = false, sameClub = false;
  for (auto [playerId, member] : answer.relationDic) {
    special = special || member.getAdd1() > 0 || member.getAdd2() > 0;
    sameClub = sameClub || member.getClubAdd1() > 0 || member.getClubAdd2() > 0;
  }
  showStars(special, sameClub);
  for (size_t place = 0; place < RelationHexagon::kPlaces; ++place) {
    // Members are looked up by player id, not by place, so the order of the answer doesn't matter.
    // Empty places and players that the answer lacks are skipped.
    const PlayerInstanceVo* player = hexagon_->playerAt(place);
    if (const auto* member = player ? answer.relationDic.at(player->getPlayerId()) : nullptr)
      hexagon_->showBonus(place, *member, player->getHonourStaus() == 1, true);
  }
  hexagon_->flash();
}

void RelationCombinePanel::showStars(bool special, bool sameClub) {
  addStar_->setVisible(special);
  // The two stars share one position, so the club star gives way to the special one.
  clubStar_->setVisible(sameClub && !special);
  for (Node* star : {addStar_, clubStar_}) star->setX(kMiddle + name_->width() / 2 + 20);
  blinkStar_->stopActions();
  // A stopped blink may end at any opacity; starting from 0 gives fadeIn a clean start and hides
  // the highlight if there is no special bonus.
  blinkStar_->setOpacity(0);
  if (special) blinkStar_->run(act::forEver(act::sequence({act::fadeIn(0.4f), act::fadeOut(0.6f)})));
}

void RelationCombinePanel::clearResult() {
  name_->setText("");
  showStars(false, false);
}

// ---- taps

void RelationCombinePanel::smallCardCallback(Node* head) {
  // While a request is waiting or a result is on show, the selection must stay what was sent.
  if (finished_ || combining_.waiting()) return;
  const auto place = static_cast<size_t>(head->tag());
  if (const PlayerInstanceVo* player = hexagon_->playerAt(place)) {
    // Erases by card id because places and indexes drift apart: after the first of three cards is
    // removed, the second is still at place 1 but at index 0 of selection_.
    std::erase(selection_, player->getId());
    hexagon_->clear(place);
    return showState();
  }
  const auto picker = make<RelationPlayerListLayer>();
  picker->setCombineArr(selection_, {this, &RelationCombinePanel::updateSmallCard});
  LayerController::getInstance()->pushSubLayer(picker);
}

void RelationCombinePanel::combineBtnCallback() {
  if (isAssistantBusy()) return;
  // The question has another text if a chosen player's kept bonus is above the new group's limit.
  const bool loses = relation::wouldLoseBonus(selection_);
  CsCommonPop::show({}, texts::reinforce(loses ? "relationtext6" : "relationtext5"),
                    {this, &RelationCombinePanel::combine}, loses ? Align::Left : Align::Center);
}

void RelationCombinePanel::finishBtnCallback() {
  finished_ = false;
  clearResult();
  updateSmallCard({});
}

void RelationCombinePanel::combine() {
  // Noted only if ask returns true, so a request that wasn't started can't make onEnter clear the
  // page.
  if (combining_.ask(this, &RelationCombinePanel::onCombineCb, &RelationModel::combine,
                     relation::playerIdsOf(selection_)))
    groupsBefore_ = user().relationDic.count();
}

// ---- requests

// The lesson's request also gives the user the lesson's gift.
void RelationCombinePanel::requestCounts(bool forLesson) {
  // The string names the same items as kCombineItems, so the two have to change together.
  counting_.send(this, forLesson ? &RelationCombinePanel::onPropertyNumHelpCb : &RelationCombinePanel::onPropertyNumCb,
                 forLesson ? &PropertyModel::getRelationPropertyNum : &PropertyModel::getSomePropertyNum,
                 "744-745-746");
}

bool RelationCombinePanel::takeCounts(const PropertyModel& model) {
  if (CommonTip::showFailure(model)) return false;
  // An item that the answer lacks keeps its earlier count.
  for (size_t i = 0; i < owned_.size(); ++i)
    if (const PropertyVo* item = model.propNumDic.at(relation::kCombineItems[i])) owned_[i] = item->getPropNum();
  showState();
  return true;
}

void RelationCombinePanel::onPropertyNumCb(PropertyModel& model) {
  // The result is ignored on purpose of flow: the lesson steps are checked even if the counts
  // couldn't be read.
  takeCounts(model);
  for (const int stage : {3, 9})
    NewbieHelper::getInstance()->checkHelpStep(lesson::kRelation, stage, tabPoint(kMiddle));
}

void RelationCombinePanel::onPropertyNumHelpCb(PropertyModel& model) {
  NewbieHelper::getInstance()->endCurHelpStep3();  // the lesson is over even if the request has failed
  if (takeCounts(model)) CommonTip::show(texts::helper("1910"));
}

void RelationCombinePanel::onCombineCb(RelationModel& model) {
  // The answer carries the counts left after paying, so no new count request is needed here.
  owned_ = {model.getPropNum1(), model.getPropNum2(), model.getPropNum3()};
  relation::found(model.getName(), model.relationDic);
  clubChanged();
  // relation::found has just raised the number of groups. Without this reset the next onEnter
  // would take that for a lost answer and empty the page.
  groupsBefore_.reset();
  finished_ = true;
  showResult(model);
  showState();
  if (model.getRelationStatus() == 0) NewbieHelperPop::show(texts::reinforce("relationtext7"));
}
