/*
 * Shows the squad line by line, the user's own recommendations in one slot for each line, and a
 * countdown, and sends what the user chooses. Control runs in a circle: requestInfo loads,
 * onInfoCb redraws from NationUserData, a tap opens a pick list, the list's callback sends a
 * request, and its answer loads everything again. type_, recommended_, newRecommended_ and
 * selected_ carry the context from the tap to the answer. The requests share request_.
 */
#include "Scenes/Squads/NationRecruit/NationRecruitLayer.h"

#include <algorithm>
#include <bit>

#include "Base/Texts.h"
#include "Control/GmControl.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Cards/RowParts.h"
#include "Scenes/Common/Labels/AnimatedLabels.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Squads/NationRecruit/NationPickLists.h"
#include "Util/Team/NationUserData.h"
#include "engine/ui/scroll.h"

namespace {

// The first two are values of the user's own status, the next two of the match status, and the
// last one of the time status in the model's answer.
constexpr int kManager = 1, kAdviser = 2, kRecommending = 1, kSelecting = 2, kPuttingTogether = 1;
constexpr float kCardScale = 0.7f;

NationUserData& nation() { return *NationUserData::getInstance(); }
bool isManager() { return nation().getMyStatus() == kManager; }
bool mayRecommend() { return isManager() || nation().getMyStatus() == kAdviser; }

// A line's type is a single bit, and the number of zeros below it gives the text: type 4 has two,
// so its key is recruittag3. Type 0 would have 32 and lead to a key outside the four lines.
std::string invitationFor(int type) {
  return texts::nation(formatted("recruittag%d", 1 + std::countr_zero(static_cast<unsigned>(type))));
}

Ref<Panel> squadMemberOf(const PlayerInstanceVo& player) {
  auto cell = make<Panel>(110, 128);
  auto* card = cell->addNode(make<CardSmallItem>(), 55, 80);
  card->setConfigData(make<ConfigCardItem>(player));
  card->setScale(kCardScale);
  card->refuseTouches();
  auto* name = cell->add(make<TextView>(player.getName(), 14.0f), 55, 32);
  shrinkToWidth(*name, 106);
  cell->add(make<TextView>(texts::nation("pinfen", player.getZonghe()), 14.0f), 55, 16);
  return cell;
}

}  // namespace

bool NationRecruitLayer::init() {
  constexpr float kHeight = 930;
  board_ = addLayout("nationRecruit.json", {width() / 2, top()}, {0, 0});
  // The board is drawn for a height of 930. With 744 between top and bottom it shrinks to 0.8;
  // with more than 930 it keeps its size.
  board_->setScale(std::min(1.0f, (top() - bottom()) / kHeight));
  board_->get<TextView>("squadTitle")->setText(texts::nation(nation().inMelee() ? "title3" : "title1"));
  timer_ = board_->get("timeBoard")
               ->addNode(make<DownCountLabel>(texts::nation("downcount1"), 22.0f, colors::white, colors::yellow), 0, 0);
  timer_->thenAsk({this, &NationRecruitLayer::requestInfo});
  // Both tap callbacks read the line from tag() of the tapped widget, so the tags in
  // nationRecruit.json have to match the types 1, 2, 4 and 8.
  for (const int type : kLines) {
    Widget* choose = board_->get(formatted("line%d", type))->get("choose");
    choose->setVisible(isManager());
    choose->onTap(this, &NationRecruitLayer::chooseBtnTouchCb);
    Widget* slot = board_->get(formatted("slot%d", type));
    slot->get("inSquad")->setVisible(false);
    slot->get<TextView>("name")->setText(invitationFor(type));
    slot->onTap(this, &NationRecruitLayer::recommendCardCallback);
    headOf<CardSmallItem>(*slot).setScale(kCardScale);
  }
  Button* sync = add(GmControl::createUIButton("tongbu"), width() / 2, barButtonY());
  sync->onTap(this, &NationRecruitLayer::tongbuBtnTouchEvent);
  sync->setEnabled(mayRecommend());
  return true;
}

void NationRecruitLayer::onEnter() {
  ScreenPage::onEnter();
  // Entering again does not ask while the loaded state is recent. The answers to the user's own
  // changes call requestInfo directly and so pass by this check.
  if (loadedState_.isOld()) requestInfo();
}

void NationRecruitLayer::requestInfo() {
  request_.ask(this, &NationRecruitLayer::onInfoCb, &NationRecruitModel::getNationRequisitionInfo);
}

void NationRecruitLayer::onInfoCb(NationRecruitModel& model) {
  // Noted when the answer is here, not when the request is sent, so a request without an answer
  // does not make the state count as recent.
  loadedState_.note();
  timer_->setHeadLabel(texts::nation(model.getTimeStatus() == kPuttingTogether ? "downcount1" : "downcount2"));
  timer_->setLeftTime(model.getRemainTime());
  // Both texts are kept because the tips for a tap at the wrong stage show them later.
  recruitData_ = model.getRecruitData();
  recommendData_ = model.getRecommendData();
  updateRecruitInfo();
  updateRecommendInfo();
}

void NationRecruitLayer::updateRecruitInfo() {
  for (const int type : kLines) {
    Widget& line = *board_->get(formatted("line%d", type));
    auto* players = line.get<ListView>("players");
    players->removeAll();
    for (const NationPlayerInfoVo* member : nation().selectedPlayers())
      if (member->getPlayerType() == type) players->append(squadMemberOf(member->playerInstanceVo));
    // Set again after each answer, since the user's status can differ from what init saw.
    line.get("choose")->setVisible(isManager());
  }
}

// Returns the last match in the dictionary's order, or null if there is none. The pointer leads to
// the dictionary's entry, so callers use it at once and keep only the player's id.
const NationPlayerInfoVo* NationRecruitLayer::recommendationOf(int type) const {
  const NationPlayerInfoVo* last = nullptr;
  for (auto [place, candidate] : nation().playerNationDic)
    if (candidate.getMyStatus() == 1 && candidate.getPlayerType() == type) last = &candidate;
  return last;
}

void NationRecruitLayer::updateRecommendInfo() {
  for (const int type : kLines) {
    const NationPlayerInfoVo* own = recommendationOf(type);
    Widget& slot = *board_->get(formatted("slot%d", type));
    // The slots stay between answers, so each part is set in both cases. An empty Ref takes the
    // place of a card that is no longer recommended.
    headOf<CardSmallItem>(slot).setConfigData(own ? make<ConfigCardItem>(own->playerInstanceVo)
                                                  : Ref<ConfigCardItem>());
    slot.get("add")->setVisible(!own);
    slot.get("inSquad")->setVisible(own && own->inSquad());
    auto* name = slot.get<TextView>("name");
    name->setText(own ? own->playerInstanceVo.getName() : invitationFor(type));
    shrinkToWidth(*name, 124);
  }
}

// ---- the user's recommendations

void NationRecruitLayer::recommendCardCallback(Widget* slot) {
  // The right to recommend is tested before the stage, so a user without it gets the same tip at
  // any time.
  if (!mayRecommend()) return void(CommonTip::show(texts::nation("lineupTip5")));
  if (nation().getMatchStatus() != kRecommending)
    return void(CommonTip::show(texts::nation("lineupTip3", recommendData_)));
  type_ = slot->tag();
  const NationPlayerInfoVo* own = recommendationOf(type_);
  // 0 stands for nobody, as it does in the id the list gives back, so the two can be compared
  // directly.
  recommended_ = own ? own->playerInstanceVo.getId() : 0;
  LayerController::getInstance()->pushSubLayer(make<NationPlayerListLayer>(
      type_, recommended_, Call<long long>(this, &NationRecruitLayer::recommendCardListCb)));
}

void NationRecruitLayer::recommendCardListCb(long long playerId) {
  // Confirming without a change sends nothing; this includes nobody before and nobody after.
  if (playerId == recommended_) return;
  // newRecommended_ changes only if the request was accepted, so the tip in recommendPlayerCb
  // belongs to the choice that was sent. An id of 0 is sent too and leads to lineupTip7.
  if (request_.ask(this, &NationRecruitLayer::recommendPlayerCb, &NationRecruitModel::recommendPlayer, type_, playerId))
    newRecommended_ = playerId;
}

void NationRecruitLayer::recommendPlayerCb() {
  CommonTip::show(texts::nation(newRecommended_ > 0 ? "lineupTip6" : "lineupTip7"));
  requestInfo();
}

// ---- the squad

void NationRecruitLayer::chooseBtnTouchCb(Widget* button) {
  if (!isManager()) return void(CommonTip::show(texts::nation("lineupTip2")));
  if (nation().getMatchStatus() != kSelecting) return void(CommonTip::show(texts::nation("lineupTip4", recruitData_)));
  // Kept until the list is confirmed, because recruitCardListCb gets only the index ids and has to
  // send the line with them.
  type_ = button->tag();
  LayerController::getInstance()->pushSubLayer(make<NationRecruitPlayerListLayer>(
      type_, Call<const std::vector<long long>&>(this, &NationRecruitLayer::recruitCardListCb)));
}

void NationRecruitLayer::recruitCardListCb(const std::vector<long long>& indexIds) {
  // An empty selection is sent as well. selected_ is then 0, and the answer brings lineupTip11
  // instead of lineupTip6.
  if (request_.ask(this, &NationRecruitLayer::selectPlayerCb, &NationRecruitModel::selectPlayer, indexIds, type_))
    selected_ = indexIds.size();
}

void NationRecruitLayer::selectPlayerCb() {
  CommonTip::show(texts::nation(selected_ > 0 ? "lineupTip6" : "lineupTip11"));
  requestInfo();
}

// The answer leads straight to requestInfo, so the page is loaded again without a tip.
void NationRecruitLayer::tongbuBtnTouchEvent() {
  request_.ask(this, &NationRecruitLayer::requestInfo, &NationRecruitModel::sycnRecommendPlayer);
}
