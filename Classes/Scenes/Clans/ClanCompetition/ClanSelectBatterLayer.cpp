#include "Scenes/Clans/ClanCompetition/ClanSelectBatterLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Clans/ClanCompetition/BatterRow.h"
#include "Scenes/Clans/ClanCompetition/ClanAutoUpPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Matches/Haomen/HaomenViewLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/ui/layout.h"

ClanSelectBatterLayer::ClanSelectBatterLayer(int formation, const Dictionary<ClanMatchOrderVo>& members,
                                             AutoUpCondition autoUp)
    : formation_(formation), members_(members), autoUp_(autoUp) {
  for (auto [place, member] : members_)
    if (member.getType() > 0) chosen_.push_back(member.getTeamUid());
}

bool ClanSelectBatterLayer::init() {
  constexpr float kRowHeight = 124;
  setUp("bzlb");
  rows_ = addRows(kBatterRow, {this, &ClanSelectBatterLayer::fillRow});
  rows_->setMargin(kRowHeight - loadLayout(kBatterRow)->height());
  rows_->onButton("clubImg", this, &ClanSelectBatterLayer::iconBtCallback);
  rows_->setCount(static_cast<size_t>(members_.count()));
  if (members_.empty())
    add(make<Sprite>("emptylist.png"), 320, 0.75f * LayoutHelp::getInstance()->getMidLayoutTop())->setScale(0.5f);
  addMiddleButton("queding", {this, &ClanSelectBatterLayer::confirmBtCallback});
  addRightButton("btn_text_zzsz.png", {this, &ClanSelectBatterLayer::autoUpBtnCallback});
  return true;
}

void ClanSelectBatterLayer::fillRow(Widget& row, size_t index) {
  showBatter(row, &club(index));
  row.get("tagImg")->setVisible(false);
  row.get("clubImg")->setX(74);
  auto* tick = row.find<Button>("tick");
  if (!tick) {
    tick = row.add(make<Button>("checkbox_1t.png", "checkbox_2t.png", "checkbox_3t.png"), 556, 62);
    tick->setName("tick");
    tick->onTap(this, &ClanSelectBatterLayer::selectBtCallback);
  }
  tick->setUserObject(Ref<Object>(members_.at(static_cast<long long>(index))));
  tick->setHighlighted(std::ranges::count(chosen_, club(index).getTeamUid()) > 0);
}

void ClanSelectBatterLayer::iconBtCallback(size_t index) {
  HaomenViewLayer::open({ViewedClub::kClanMember, club(index).getTeamUid()});
}

void ClanSelectBatterLayer::selectBtCallback(Widget* tick) {
  const std::string& uid = as<ClanMatchOrderVo>(tick->userObject())->getTeamUid();
  if (std::erase(chosen_, uid) == 0) {
    if (chosen_.size() >= kBatters) return void(CommonTip::show(texts::clanNew("clan_select_tip2")));
    chosen_.push_back(uid);
  }
  rows_->refresh();
}

void ClanSelectBatterLayer::confirmBtCallback() {
  if (members_.empty()) return LayerController::getInstance()->popSubLayer();
  request_.ask(this, &ClanSelectBatterLayer::selectBatterDicCb, &ClanCompetitionModel::clanBatterPLayers, formation_,
               chosen_);
}

void ClanSelectBatterLayer::selectBatterDicCb() {
  if (isOnStage()) LayerController::getInstance()->popSubLayer();
}

void ClanSelectBatterLayer::autoUpBtnCallback() {
  ClanAutoUpPop::show(autoUp_, {this, &ClanSelectBatterLayer::autoUpConditionCb}, this);
}

void ClanSelectBatterLayer::autoUpConditionCb(AutoUpCondition wanted) {
  if (request_.ask(this, &ClanSelectBatterLayer::autoUpCb, &ClanCompetitionModel::clanAutoUp, formation_, wanted))
    sentAutoUp_ = wanted;
}

void ClanSelectBatterLayer::autoUpCb() {
  autoUp_ = sentAutoUp_;
  CommonTip::show(texts::clanNew("clan_auto_up_tip"));
}
