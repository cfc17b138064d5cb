/*
 * Shows the members of one formation and lets the player leaf through the formations, sign up, and
 * promote, swap or select members. The answers with a formation go to onFormationCb, which
 * replaces info_ and formation_ and redraws the rows, so the screen moves on only when the answer
 * has come. A swap takes two taps: the first stores a member in chosenUid_ and chosenRow_, and the
 * second, while swapping_ is set, names the partner or cancels.
 */
#include "Scenes/Clans/ClanCompetition/ClanBatterLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Clans/Clan/ClanWidgets.h"
#include "Scenes/Clans/ClanCompetition/BatterRow.h"
#include "Scenes/Clans/ClanCompetition/ClanSelectBatterLayer.h"
#include "Scenes/Clans/ClanMembers/ClanMemberPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Matches/Haomen/HaomenViewLayer.h"
#include "engine/base/log.h"

bool ClanBatterLayer::init() {
  setUp("czdw");
  addStrip();
  rows_ = addRows(kBatterRow, {this, &ClanBatterLayer::fillRow});
  rows_->setSize(width(), top() - bottom() - 87);
  rows_->setMargin(5);
  rows_->onButton("clubImg", this, &ClanBatterLayer::viewClub);
  rows_->onButton("tzBtn", this, &ClanBatterLayer::actOn);
  rows_->setCount(kBatters);
  addMiddleButton("baoming", {this, &ClanBatterLayer::signUp});
  arrange_ = addRightButton("btn_text_bz.png", {this, &ClanBatterLayer::requestBuZhen});
  // Hidden until an answer with team status 1 arrives.
  arrange_->setVisible(false);
  return true;
}

void ClanBatterLayer::addStrip() {
  strip_ = addLayout("ClanFormationList.json", {0, top() - 10}, {0, 1});
  for (const char* arrow : {"btn_left", "btn_right"})
    strip_->get<Button>(arrow)->load("abus_arrow1.png", "abus_arrow2.png");
  for (const char* way : {"btn_left", "img_1"}) strip_->get(way)->onTap(this, &ClanBatterLayer::showPrevious);
  for (const char* way : {"btn_right", "img_3"}) strip_->get(way)->onTap(this, &ClanBatterLayer::showNext);
}

void ClanBatterLayer::onEnter() {
  ClanPage::onEnter();
  requestMemberList(formation_);
}

// Goes round in a circle: from 1 back to 6, and from 6 on to 1.
int ClanBatterLayer::neighbour(int direction) const {
  constexpr int kFormations = 6;
  const int next = formation_ + direction;
  return next < 1 ? kFormations : next > kFormations ? 1 : next;
}

void ClanBatterLayer::choose(int formation) {
  // Only a formation whose entry is 1 can be opened; for others a tip appears and the present one
  // stays.
  if (numberIn(info_->formationDic.at(formation)) == 1)
    requestMemberList(formation);
  else
    CommonTip::show(texts::clanNew("clan_formation_tip1"));
}

void ClanBatterLayer::requestMemberList(int formation) {
  request_.ask(this, &ClanBatterLayer::onFormationCb, &ClanCompetitionModel::clanMatchOrderList, formation);
}

void ClanBatterLayer::onFormationCb(ClanCompetitionModel& model) {
  info_ = model.formationInfoVo;
  // Taken from the answer and not from the request, and set before neighbour() uses it. For
  // formation 1 the strip shows 6, 1, 2.
  formation_ = info_->getFormation();
  int place = 0;
  for (const int number : {neighbour(-1), formation_, neighbour(1)})
    strip_->get<ImageView>(formatted("img_%d", ++place))->load(formatted("clan_num%d.png", number));
  rows_->refresh();
  arrange_->setVisible(info_->getTeamStatus() == 1);
}

void ClanBatterLayer::fillRow(Widget& row, size_t index) {
  const ClanMatchOrderVo* club = batter(index);
  // Must come first, because it hides the mark and the button that are shown again below.
  showBatter(row, club);
  auto* place = row.get<ImageView>("tagImg");
  place->load(formatted("clan_mat_tag%d.png", static_cast<int>(index) + 1));
  place->setVisible(club);
  if (!club) return;

  // A member who is out gets that mark even after having played. The button needs a member who is
  // neither, and team status 1.
  const bool isOut = club->getJoinStatus() != 0, hasPlayed = club->getMatchStatus() == 1;
  auto* mark = row.get<ImageView>("endImg");
  mark->load(isOut ? "clan_wcs.png" : "clan_ys.png");
  mark->setVisible(isOut || hasPlayed);
  auto* action = row.get<Button>("tzBtn");
  action->setVisible(!isOut && !hasPlayed && info_->getTeamStatus() == 1);
  // The button opens the member's menu, or during a swap cancels it on the chosen row and picks
  // the partner on the others.
  if (!swapping_)
    action->load("clan_manage1t.png", "clan_manage2t.png");
  else if (index == chosenRow_)
    action->load("quxiao001_1t.png", "quxiao001_2t.png");
  else
    action->load("clan_jh_1t.png", "clan_jh_2t.png");
}

void ClanBatterLayer::viewClub(size_t index) {
  if (const ClanMatchOrderVo* club = batter(index))
    HaomenViewLayer::open({ViewedClub::kClanMember, club->getTeamUid()});
}

// ---- signing up

void ClanBatterLayer::signUp() {
  // The order matters: a player without a formation signs up at once, and one who is already in
  // this formation is told so before the battle is considered. Moving from another formation is
  // refused while battle status is 1, and otherwise needs a confirmation.
  if (info_->getMyFormation() == 0)
    requestBaoming();
  else if (info_->getMyFormation() == formation_)
    CommonTip::show(texts::clanNew("clan_formation_tip4"));
  else if (info_->getBattleStatus() == 1)
    CommonTip::show(texts::clanNew("clan_formation_tip3"));
  else
    CsCommonPop::show({}, texts::clanNew("clan_formation_tip5"), {this, &ClanBatterLayer::requestBaoming});
}

void ClanBatterLayer::requestBaoming() {
  request_.ask(this, &ClanBatterLayer::onBaomingCb, &ClanCompetitionModel::clanFormationBaoming, formation_);
}

void ClanBatterLayer::onBaomingCb(ClanCompetitionModel& model) {
  // The answer holds the whole formation, so no further request is needed, unlike after an
  // exchange.
  onFormationCb(model);
  CommonTip::show(texts::clanNew("clan_formation_tip2"));
}

// ---- promoting and swapping

void ClanBatterLayer::actOn(size_t index) {
  const ClanMatchOrderVo* club = batter(index);
  if (!club) return;
  const std::string& uid = club->getTeamUid();
  if (!swapping_) {
    // Kept for onMemberManage and for the second tap, which come after this call has ended.
    chosenUid_ = uid;
    chosenRow_ = index;
    ClanMemberPop::show(ClanMemberPop::kOnBatter, anchorInWindow(*rows_->row(index)->get("tzBtn")),
                        {this, &ClanBatterLayer::onMemberManage});
    return;
  }
  // Ends the swap whatever row was tapped, so a cancelled or impossible exchange also brings back
  // the normal buttons. chosenRow_ and chosenUid_ stay as they were for the checks below.
  setSwapping(false);
  if (index == chosenRow_) return;
  if (uid.empty() || chosenUid_.empty())
    return logInfo("two members cannot exchange their places, since the id of one is missing");
  request_.ask(this, &ClanBatterLayer::onExchangeCb, &ClanCompetitionModel::clanMatchOrderExchange, chosenUid_, uid);
}

void ClanBatterLayer::onMemberManage(int action) {
  constexpr int kPromote = 1, kSwap = 2;
  if (action == kPromote)
    request_.ask(this, &ClanBatterLayer::onFormationCb, &ClanCompetitionModel::clanFormationLevelUp, chosenUid_);
  // Sends nothing yet: the exchange is requested when actOn gets the partner's row.
  if (action == kSwap) setSwapping(true);
}

void ClanBatterLayer::setSwapping(bool swapping) {
  swapping_ = swapping;
  // The pictures of the buttons depend on swapping_, so the rows must be filled again.
  rows_->refresh();
}

void ClanBatterLayer::onExchangeCb() {
  CommonTip::show(texts::clanNew("order_change_tip"));
  // This callback takes no model, so the new order has to be requested.
  requestMemberList(formation_);
}

// ---- selecting the members

void ClanBatterLayer::requestBuZhen() {
  request_.ask(this, &ClanBatterLayer::onBuZhenCb, &ClanCompetitionModel::clanBatterListInfo, formation_);
}

void ClanBatterLayer::onBuZhenCb(ClanCompetitionModel& model) {
  // The player may have left before the answer came; the selection would then open over another
  // screen.
  if (!isOnStage()) return;
  LayerController::getInstance()->pushSubLayer(make<ClanSelectBatterLayer>(formation_, model.batterDic, model.autoUp));
}
