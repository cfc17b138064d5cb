/*
 * Runs the recruiting page of the tactical campaign: a grid of cards, the values of the selected
 * one, the buffs of the recruited team and a countdown. A card is looked up among the recruited
 * players first, then among the planned changes of type, then in the basic set. Answers from the
 * server go into info_, and the show and update methods draw from there. sentId_ and sentType_
 * remember what was sent until its answer comes, and the requests share request_.
 */
#include "Scenes/Squads/TacticalLineup/TacticalRescruitLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Players/PlayerDataItem.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Cards/RowParts.h"
#include "Scenes/Common/Cards/ShownCard.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Squads/TacticalLineup/TacticalBuffs.h"
#include "Scenes/Squads/TacticalLineup/TacticalEntrance.h"
#include "Scenes/Squads/TacticalLineup/TacticalLineupLayer.h"
#include "Scenes/Squads/TacticalLineup/TacticalSelectPlayerTypePop.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Power/TacticalBuffs.h"
#include "engine/ui/rows.h"

namespace {

using Card = PlayerInstanceVo;
using Type = PlayerGrowTypeVo;
// Pairs an attribute's id with the member that holds its weight in a type. The order here is also
// the order in which equally good attributes are shown.
constexpr std::pair<int, int Type::*> kWeights[] = {{5, &Type::mSheMen}, {6, &Type::mDaiQiu},  {7, &Type::mChuanQiu},
                                                    {8, &Type::mJieWei}, {9, &Type::mDingRen}, {10, &Type::mQiangDuan},
                                                    {14, &Type::mPuJiu}, {15, &Type::m1VS1}};

const Door recruitDoor{"TacticalRescruitLayer", [](int) { return make<TacticalRescruitLayer>(); }};

void say(const char* key) { CommonTip::show(texts::tacticalAdvance(key)); }

// Returns the position of a label, for lines of two.
Vec linePlace(int index, float y) { return {index % 2 ? 240.0f : 100.0f, y}; }

}  // namespace

bool TacticalRescruitLayer::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  add(make<Sprite>("tactical_bg.jpg"), size().middle(), -1);
  auto* title = add(make<Sprite>("tactical_titleBg.png"), Vec{width() / 2, layout.getMidLayoutTop() + 33}, -1);
  title->setAnchor(0.5f, 1);
  add(GmControl::createTextButton("zr", {this, &TacticalRescruitLayer::zhenrongBtnCallback}), Vec{320, barButtonY()},
      2);
  add(CommonRulePop::button(132), Vec{560, barButtonY()}, 2);
  BottomPanel* bar = add(BottomPanel::createWithType(this), Vec{}, -1);
  bar->setPosition(320, layout.getOffsetBottom() + 40);

  // The title hangs from its upper edge, so position minus height is its lower edge. The sheet
  // begins 52 above that and overlaps the title.
  root_ = addSheetWith(*this, "TARecruitLayer.json", {width() / 2, title->position().y - title->height() + 52},
                       {.head = 0, .foot = 90});
  addPanels();
  cards_ = tactical::recruitCards();
  // ids_ fixes the order of the grid: a cell's index is an index into ids_, so it must be filled
  // before addCards sets the count.
  for (const long long id : cards_.keys()) ids_.push_back(static_cast<int>(id));
  addCards();
  return true;
}

void TacticalRescruitLayer::addPanels() {
  const struct {
    Size size;
    float y;
  } frames[] = {{{504, 314}, 584}, {{504, 184}, 296}, {{504, 106}, 113}};
  for (const auto& [size, y] : frames) root_->add(tacticalFrame("ta_bg1.png", size), Vec{320, y}, -1);
  player_ = root_->get("panel1");
  team_ = root_->get("panel2");
  const auto button = [](Widget& on, const std::string& stem, Vec place, Tap tap) {
    ControlButton* added = on.add(GmControl::createButton(stem + "1t.png", stem + "2t.png", tap), place, 2);
    // Cuts the name out of the picture's stem by dropping "ta_" and the last underscore:
    // "ta_look_" has 8 characters, and the 4 from the third on are "look".
    added->setName(stem.substr(3, stem.size() - 4));
    return added;
  };
  button(*player_, "ta_look_", {330, 152}, {this, &TacticalRescruitLayer::lookAtCard});
  recruit_ = button(*player_, "ta_recruit_", {443, 152}, {this, &TacticalRescruitLayer::recruitOrCallBack});
  button(*player_, "ta_select_", {443, 76}, {this, &TacticalRescruitLayer::chooseType});
  button(*team_, "ta_battle_", {443, 48}, {this, &TacticalRescruitLayer::askForBattle});
  head_ = player_->add(make<CardSmallItem>(), 54, 85);
  head_->refuseTouches();
}

void TacticalRescruitLayer::addCards() {
  grid_ =
      root_->add(make<RowList>("tacticalRecruit.json", RowList::Fill{this, &TacticalRescruitLayer::fillCard}), 69, 428);
  grid_->setName("recruits");
  grid_->setSize(500, 310);
  grid_->setAcross(4);
  grid_->setHasCards(true);
  grid_->onRow(this, &TacticalRescruitLayer::select);
  grid_->setCount(ids_.size());
}

void TacticalRescruitLayer::onEnter() {
  SubLayer::onEnter();
  scheduleUntilExit(1, &TacticalRescruitLayer::updateTime);
  // lookAtCard sets the flag, so coming back from the card's screen keeps the page as it was. The
  // flag is cleared here and spares only one request.
  if (!std::exchange(keepsState_, false)) requestEnter();
}

void TacticalRescruitLayer::requestEnter() {
  request_.ask(this, &TacticalRescruitLayer::enterCb, &TacticalAdvanceModle::getRecruitMainInfo);
}

void TacticalRescruitLayer::enterCb(TacticalAdvanceModle& model) {
  // Has to be read before info_ is replaced. Without an earlier answer it is ids_.size(), which
  // nextFree cannot return while there are cards, so the first answer selects a card. Later
  // answers move the selection only if the next free card has changed.
  const size_t before = endTime_ ? nextFree() : ids_.size();
  info_ = model.recruitMainVo;
  takeRecruits(info_);
  // The time left is turned into a fixed end on the server's clock, so updateTime can work it out
  // anew each second without adding up errors.
  endTime_ = SchedulerUtil::getInstance()->serverTime + info_->getRemainTime();
  if (nextFree() != before) selectNextFree();
  showAll();
  updateTime();
}

// Called when the campaign has reached its next stage. Only the stage is updated, since the player may be choosing a
// card.
void TacticalRescruitLayer::stageCb(TacticalAdvanceModle& model) {
  const TacticalRecruitMainVo& now = *model.recruitMainVo;
  info_->setMatchStaus(now.getMatchStaus());
  info_->setShowStatus(now.getShowStatus());
  endTime_ = SchedulerUtil::getInstance()->serverTime + now.getRemainTime();
  // If the new stage has time left, this sets counts_ again, and the end of that stage will be
  // noticed too.
  updateTime();
}

// ---- the cards

void TacticalRescruitLayer::takeRecruits(const Ref<TacticalRecruitMainVo>& from) {
  info_->recruitPlayerDic = from->recruitPlayerDic;
  info_->setCurNum(from->getCurNum());
  // Fills up the received players from the basic cards of the same id; a player without such a
  // card stays as he came.
  for (auto [id, player] : info_->recruitPlayerDic)
    if (const Card* base = cards_.at(id)) tactical::completeFrom(*base, player);
}

// Returns null for an index past the end. The card found is the dictionary's own object and not a
// copy, so a caller who changes it changes the stored card.
Card* TacticalRescruitLayer::shownCard(size_t index) const {
  if (index >= ids_.size()) return nullptr;
  for (const tactical::Cards* cards :
       std::initializer_list<const tactical::Cards*>{&info_->recruitPlayerDic, &planned_, &cards_})
    if (Card* card = cards->at(ids_[index])) return card;
  return nullptr;
}

// Returns the first free card after the last recruited one; if there is none, the first free card of all.
size_t TacticalRescruitLayer::nextFree() const {
  // "Last" means last in the order of the dictionary's keys. If that card is number 4, the search
  // begins there and gives 5 if it is free. With nobody or everybody recruited the result is 0.
  const std::vector<long long> recruited = info_->recruitPlayerDic.keys();
  if (recruited.empty()) return 0;
  const auto isFree = [this](int id) { return !info_->recruitPlayerDic.has(id); };
  const auto last = std::ranges::find(ids_, recruited.back());
  auto next = std::find_if(last, ids_.end(), isFree);
  if (next == ids_.end()) next = std::ranges::find_if(ids_, isFree);
  return next == ids_.end() ? 0 : static_cast<size_t>(next - ids_.begin());
}

void TacticalRescruitLayer::select(size_t index) {
  if (index == selected_) return;
  selected_ = index;
  // The whole grid is refreshed, because the card selected before has to lose its mark as well.
  grid_->refresh();
  updatePlayeAddInfo();
}

// Does not redraw anything; both callers go on to showAll.
void TacticalRescruitLayer::selectNextFree() {
  constexpr float kRow = 130;
  selected_ = nextFree();
  const auto line = static_cast<float>(selected_ / 4), lines = static_cast<float>((ids_.size() + 3) / 4);
  grid_->setInnerPosition({0, std::min(0.0f, (line - lines) * kRow + grid_->height())});
}

void TacticalRescruitLayer::fillCard(Widget& cell, size_t index) {
  // Needs no test for null: the count of cells is ids_.size(), and each id was taken from cards_.
  const Card& player = *shownCard(index);
  const bool selected = index == selected_, recruited = isRecruited(player);
  auto& head = headOf<CardSmallItem>(cell);
  head.setConfigData(make<ConfigCardItem>(player), false);
  head.setPositionEnabled(true);
  head.setGrayEnabled(selected || recruited);
  scaleToWidth(head, 80);
  cell.get("selected")->setVisible(selected);
  Widget* mark = cell.get("recruited");
  mark->setVisible(recruited);
  // On a selected card the mark shrinks and moves aside, so that both marks can be seen. Scale and
  // position are set in both cases, since a refresh fills the same cells again.
  mark->setScale(selected ? 0.7f : 1);
  mark->setPosition(cell.get("selected")->position() + (selected ? Vec{25, 30} : Vec{}));
  cell.get<TextView>("name")->setText(player.getName());
}

// ---- the shown values

void TacticalRescruitLayer::showAll() {
  grid_->refresh();
  updatePlayeAddInfo();
  updateTeamAdd();
}

void TacticalRescruitLayer::updatePlayeAddInfo() {
  const Card* card = selectedCard();
  if (!card) return;
  const bool recruited = isRecruited(*card);
  head_->setConfigData(make<ConfigCardItem>(*card));
  scaleToWidth(*head_, 75);
  player_->get<TextView>("name")->setText(card->getName());
  auto* count = player_->get<TextView>("lab2");
  count->setText(formatted("%d/%d", info_->getCurNum(), info_->getMaxNum()));
  // The count turns green once the squad is full.
  count->setColor(info_->getCurNum() < info_->getMaxNum() ? colors::white : Color{0, 255, 0});
  player_->get("type_tip")->setVisible(false);

  Widget* lines = player_->get("panel_add");
  lines->setVisible(true);
  lines->removeAll();
  if (const Type* type = tactical::playerTypeOf(card->getHonourPlayerType())) {
    player_->get<TextView>("type_desc")->setText(type->getName());
    showBestAttributes(*type);
  }
  int index = 0;
  // Buffs are placed at height 46, below the best attributes at 77.
  for (auto [id, buff] : tactical::parsePlayerBuffData(card->getHonourBuff()))
    lines->add(make<TacticalProAddLab>(buff), linePlace(index++, 46));
  recruit_->setPicture(recruited ? "ta_back_1t.png" : "ta_recruit_1t.png");
  recruit_->setPicture(recruited ? "ta_back_2t.png" : "ta_recruit_2t.png", ControlState::Highlighted);
  // The name changes with the state, so the button must be reached through recruit_ and not be
  // looked up by name.
  recruit_->setName(recruited ? "call back" : "recruit");
}

void TacticalRescruitLayer::showBestAttributes(const Type& type) {
  int best = 0, index = 0;
  // The first pass finds the highest weight, and the second shows each attribute that has it.
  // Weights of 120, 90 and 120 give two labels, both "+12%", at 100 and 240.
  for (const auto& [attribute, weight] : kWeights) best = std::max(best, type.*weight);
  for (const auto& [attribute, weight] : kWeights) {
    if (type.*weight != best) continue;
    const std::string name = PlayerDataItem::getInstance()->nameOf(attribute) + texts::tacticalAdvance("pro_str");
    player_->get("panel_add")
        ->add(make<TacticalProAddLab>(name, best, TacticalProAddLab::PerMille), linePlace(index++, 77));
  }
}

void TacticalRescruitLayer::updateTeamAdd() {
  Widget* buffs = team_->get("panel_add");
  buffs->removeAll();
  // Only recruited players count here; a planned type changes nothing until its player is
  // recruited.
  showBuffs(*buffs, tactical::parseBatterPlayerBuffData(info_->recruitPlayerDic),
            {.first = {15, 72}, .step = 130, .down = 35});
}

// Caption and time are centred as one line. Both exist twice, since the lower pair is their shadow.
void TacticalRescruitLayer::updateTime() {
  // endTime_ is 0 until the first answer, and there is nothing to show before that.
  if (!endTime_) return;
  const auto left = static_cast<int>(std::max(0LL, endTime_ - SchedulerUtil::getInstance()->serverTime));
  // counts_ makes the end of a stage trigger one request, not one each second. If ask refuses,
  // counts_ stays true and the next second tries again. After an accepted request it stays false
  // until an answer brings time that is left.
  if (left > 0)
    counts_ = true;
  else if (counts_)
    counts_ = !request_.ask(this, &TacticalRescruitLayer::stageCb, &TacticalAdvanceModle::getRecruitMainInfo);
  // 93784 seconds become 1 day, 2 hours, 3 minutes and 4 seconds.
  const std::string time =
      texts::tacticalAdvance("deadTime", left / 86400, left % 86400 / 3600, left % 3600 / 60, left % 60);
  const int stage = info_->getMatchStaus();
  // A show status of 1 takes the fourth caption whatever the stage. Otherwise stage 0 has the
  // first caption, and a number outside 1 to 4 leaves the old text standing while the clock goes
  // on.
  const int caption = info_->getShowStatus() == 1 ? 4 : stage + 1;
  for (const char* shadow : {"1", "2"}) {
    auto* text = root_->get<TextView>(std::string("desc") + shadow);
    auto* clock = root_->get<TextView>(std::string("time") + shadow);
    if (caption >= 1 && caption <= 4) text->setText(texts::tacticalAdvance(formatted("time_str%d", caption)));
    clock->setText(time);
    // Comes after both texts are set, since it uses their widths: 120 and 80 put the caption at
    // -100.
    text->setX(-(text->width() + clock->width()) / 2);
    putBehind(*clock, *text);
  }
}

// ---- buttons

void TacticalRescruitLayer::lookAtCard() {
  // The flag takes the result of openScreen, so a screen that did not open does not suppress the
  // next request.
  if (const Card* card = selectedCard()) keepsState_ = openScreen("GloryCardInfoLayer", make<ShownCard>(*card));
}

void TacticalRescruitLayer::recruitOrCallBack() {
  const Card* card = selectedCard();
  if (!card) return;
  if (isRecruited(*card)) {
    // The answer does not say who was called back, so his id is kept for callbackPlayerCb, but
    // only if the request was accepted.
    if (request_.ask(this, &TacticalRescruitLayer::callbackPlayerCb, &TacticalAdvanceModle::callbackPlayer,
                     card->getPlayerId()))
      sentId_ = card->getPlayerId();
  } else if (info_->getCurNum() < info_->getMaxNum()) {
    // The card comes from shownCard, so a type planned for him is the one that is sent.
    recruit(*card, card->getHonourPlayerType());
  } else {
    say("recruit_tip3");
  }
}

void TacticalRescruitLayer::chooseType() {
  const Card* card = selectedCard();
  if (!card) return;
  Dictionary<ReformItemVo> types;
  // The card separates its types by "#", and the lookup is given commas instead: "1#2" becomes
  // "1,2".
  TactialAdvanceData::getInstance()->getReformItemName(replaceAll(card->getTypeStr(), "#", ","), types);
  TacticalSelectPlayerTypePop::show(types, card->getHonourPlayerType(),
                                    {this, &TacticalRescruitLayer::selectPlayerTypeCb});
}

// Changes the type of a recruited player at once. For any other player the type is kept until he is recruited.
void TacticalRescruitLayer::selectPlayerTypeCb(int type) {
  constexpr int kOfOneType = 3;
  Card* card = selectedCard();
  if (!card) return;
  int same = 0;
  // Adds 1 for each recruited player of this type, the selected one included if he is recruited.
  // Three of them refuse the choice.
  for (auto [id, player] : info_->recruitPlayerDic) same += player.getHonourPlayerType() == type;
  if (same >= kOfOneType) return say("recruit_tip8");
  if (isRecruited(*card)) return recruit(*card, type);
  // Works on a copy, so the basic card keeps its own type. The values are reset from the basic
  // card and not from an earlier plan, so several choices in a row do not add up.
  const auto plan = make<Card>(*card);
  plan->setHonourPlayerType(type);
  tactical::resetPlayerDataByPlayerType(*plan, *cards_.at(card->getPlayerId()));
  planned_.set(card->getPlayerId(), plan);
  say("recruit_tip5");
  updatePlayeAddInfo();
}

void TacticalRescruitLayer::recruit(const Card& card, int type) {
  // Serves both for recruiting and for changing the type of a recruited player; recruitPlayerCb
  // tells the two apart.
  if (!request_.ask(this, &TacticalRescruitLayer::recruitPlayerCb, &TacticalAdvanceModle::recruitPlayer,
                    card.getPlayerId(), type, info_->getCurNum()))
    return;
  sentId_ = card.getPlayerId();
  sentType_ = type;
}

void TacticalRescruitLayer::recruitPlayerCb(TacticalAdvanceModle& model) {
  // Must come before takeRecruits, while info_ still shows the state before the request:
  // afterwards a new player would look like one whose type was changed.
  say(info_->recruitPlayerDic.has(sentId_) ? "recruit_tip5" : "recruit_tip7");
  // The sent type is written into the answer first, so it is in place when takeRecruits completes
  // the player from his card.
  if (Card* player = model.recruitMainVo->recruitPlayerDic.at(sentId_)) player->setHonourPlayerType(sentType_);
  takeRecruits(model.recruitMainVo);
  // The recruited player now carries the type. If the plan stayed, it would show up again after he
  // is called back.
  planned_.remove(sentId_);
  selectNextFree();
  showAll();
}

void TacticalRescruitLayer::callbackPlayerCb() {
  // The answer is not used for data, so the player and the count are corrected by hand and must
  // change together. The selection stays on the same card.
  info_->recruitPlayerDic.remove(sentId_);
  info_->setCurNum(info_->getCurNum() - 1);
  showAll();
}

void TacticalRescruitLayer::askForBattle() {
  if (info_->getCurNum() < kEleven) return say("recruit_tip1");
  // Asked only after the number of players, so a squad that is too small gets that tip at any
  // stage.
  if (info_->getMatchStaus() == 0) return say("recruit_tip2");
  CsCommonPop::show("", texts::tacticalAdvance("recruit_tip6"), {this, &TacticalRescruitLayer::jumpMatchScne});
}

void TacticalRescruitLayer::zhenrongBtnCallback() {
  if (info_->getCurNum() < kEleven) return say("recruit_tip1");
  // The lineup needs enough players but does not depend on the stage, unlike the battle.
  LayerController::getInstance()->pushSubLayer(make<TacticalLineupLayer>());
}

void TacticalRescruitLayer::jumpMatchScne() {
  enum { FirstMap = 1, SecondMap };
  // The stage is read when the question is confirmed, not when it was asked, since stageCb can
  // change it meanwhile. The first map takes this page's place, if makeScreen gives one, while the
  // second is a main layer. Any other stage does nothing.
  if (info_->getMatchStaus() == FirstMap)
    if (const Ref<Layer> map = makeScreen("TacticalMatchLayer")) LayerController::getInstance()->replaceSubLayer(map);
  if (info_->getMatchStaus() == SecondMap) enterSecondTacticalMap();
}
