/*
 * Shows a clan's members and lets the player act on them according to his rank. The member list
 * brings the player's own rank, which decides the buttons in the rows and at the bottom. A tap on
 * a row's button stores the member in selected_, the pop-up's choice goes to action_, and after a
 * question, if one is needed, both are sent. A successful action reloads the list, except
 * quitting, which is handed to the opener like a normal leave.
 */
#include "Scenes/Clans/ClanMembers/ClanMemberLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Clans/Clan/ClanRulePop.h"
#include "Scenes/Clans/Clan/ClanWidgets.h"
#include "Scenes/Clans/ClanMembers/ClanManageLayer.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Matches/Haomen/HaomenViewLayer.h"
#include "Util/Phone/AuditUtil.h"

bool ClanMemberLayer::init() {
  setUp("cylb");
  tip_ = add(make<Sprite>("clan_mem_tip.png"), Vec{320, bottom() + 55}, -1);
  tip_->setVisible(false);
  rows_ = addRows("ClanMemCell.json", {this, &ClanMemberLayer::fillRow});
  rows_->setSize(width(), top() - bottom() - 12);
  rows_->setMargin(5);
  rows_->onButton("icon", this, &ClanMemberLayer::viewClub);
  rows_->onButton("btn", this, &ClanMemberLayer::manageBtnCallback);
  manage_ = addMiddleButton("zdgl", {this, &ClanMemberLayer::manageEvent});
  leave_ = addMiddleButton("lkzd", {this, &ClanMemberLayer::leaveEvent});
  // Both buttons stay hidden until the player's rank is known; then onMemberListCb() shows exactly
  // one of them.
  manage_->setVisible(false);
  leave_->setVisible(false);
  addRightButton("btn_text_gz.png", {this, &ClanMemberLayer::ruleBtnCallback});
  return true;
}

void ClanMemberLayer::onEnter() {
  ClanPage::onEnter();
  requestMemberList();
}

void ClanMemberLayer::requestMemberList() {
  request_.ask(this, &ClanMemberLayer::onMemberListCb, &ClanModel::clanMember);
}

void ClanMemberLayer::onMemberListCb(ClanModel& model) {
  // The rank has to be stored before the rows are set up, because fillRow() decides by it whether
  // a row gets a button.
  myCorpsType_ = model.getMyCorpsType();
  members_.clear();
  for (auto [place, member] : model.memberDic) members_.emplace_back(&member);
  rows_->setCount(members_.size());
  const Widget* last = members_.empty() ? nullptr : rows_->row(members_.size() - 1);
  // If the tip is at y 100 and 40 high, the limit is 120: a last row with its origin at 150 leaves
  // the tip visible, one at 110 hides it. An empty list hides it too. The check needs the rows in
  // place, so it follows setCount().
  tip_->setVisible(last &&
                   last->toWorld({}).y > tip_->position().y + tip_->height() / 2);  // hidden where the rows reach it
  leave_->setVisible(myCorpsType_ == ClanMemberVo::kMember);
  manage_->setVisible(myCorpsType_ != ClanMemberVo::kMember);
}

void ClanMemberLayer::fillRow(Widget& row, size_t index) {
  const ClanMemberVo& member = *members_[index];
  if (auto* ground = as<Panel>(&row)) ground->setBackground("so_stadium_panel6.png");
  row.get<ImageView>("icon")->load(AuditUtil::getInstance()->getClubIcon(member.getIcon()));
  auto *level = row.get<TextView>("level"), *name = row.get<TextView>("name");
  auto *rank = row.get<ImageView>("img"), *ratings = row.get<ImageView>("3wei");
  level->setText(formatted("Lv.%d", member.getLevel()));
  constexpr float kNameRoom = 240;  // leaves room for the rank
  putName(*name, clanMemberName(member), kNameRoom);
  rank->load(formatted("clan_mem_type%d.png", member.getCorpsType()));
  // The order matters: the name is placed behind the level and the rank behind the name, so texts
  // and picture are set first and the name is moved before the rank.
  putBehind(*name, *level, 10);
  putBehind(*rank, *name, 10);
  row.get<TextView>("gxlabel")->setText(texts::clanNew("zdgx", member.getScore()));
  ratings->load("zonghebkg0.png");
  ratings->get<TextView>("fw")->setText(member.getFw());
  ratings->get<TextView>("mf")->setText(member.getMf());
  ratings->get<TextView>("df")->setText(member.getDf());
  // This is the same rule as in manageBtnCallback(), so a row without a permitted action shows no
  // button.
  row.get("btn")->setVisible(memberPopKind(myCorpsType_, member.getCorpsType()).has_value());
}

void ClanMemberLayer::viewClub(size_t index) {
  HaomenViewLayer::open({ViewedClub::kClanMember, members_[index]->getUid()});
}

void ClanMemberLayer::manageBtnCallback(size_t index) {
  const auto kind = memberPopKind(myCorpsType_, members_[index]->getCorpsType());
  // While a request is under way no pop-up opens, so a new tap can't replace the selected member
  // in the meantime.
  if (!kind || request_.waiting()) return;
  // The record is kept instead of the index, because a reload can refill members_ while the pop-up
  // or the question is open.
  selected_ = members_[index];
  ClanMemberPop::show(*kind, anchorInWindow(*rows_->row(index)->get("btn")), {this, &ClanMemberLayer::onActionChosen});
}

void ClanMemberLayer::onActionChosen(int action) {
  if (!selected_) return;
  action_ = action;
  // Promoting an ordinary member gives an empty question and is sent at once; expelling the same
  // member has to be confirmed first.
  const std::string question = memberQuestion(*selected_, action, members_);
  if (question.empty())
    requestMemberManage();
  else
    CsCommonPop::show("", question, {this, &ClanMemberLayer::requestMemberManage});
}

void ClanMemberLayer::requestMemberManage() {
  if (selected_)
    request_.send(this, &ClanMemberLayer::onMemberManageCb, &ClanModel::clanMemManage, selected_->getUid(), action_);
}

void ClanMemberLayer::onMemberManageCb(ClanModel& model) {
  // After quitting, the player has no member list to reload, so this answer is treated like that
  // of the leave button.
  if (action_ == kQuitClan) return onMemLeaveCb(model);
  if (!CommonTip::showFailure(model)) requestMemberList();
}

void ClanMemberLayer::leaveEvent() {
  CsCommonPop::show("", texts::clanNew("leave_tip"), {this, &ClanMemberLayer::requestMemLeave});
}

void ClanMemberLayer::requestMemLeave() {
  request_.send(this, &ClanMemberLayer::onMemLeaveCb, &ClanModel::clanMemLeave);
}

void ClanMemberLayer::onMemLeaveCb(ClanModel& model) {
  // The failure check comes first, so that its message appears even without an opener. The opener
  // is held weakly and may be null.
  if (!CommonTip::showFailure(model) && opener_) opener_->leaveClan();
}

void ClanMemberLayer::manageEvent() { LayerController::getInstance()->pushSubLayer(make<ClanManageLayer>()); }
void ClanMemberLayer::ruleBtnCallback() { ClanRulePop::show(ClanRulePop::Members); }
