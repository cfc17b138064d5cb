/*
 * Lists the applications to a clan and sends the player's decisions on them. Entering the page
 * asks for the list; the answer refills applications_, which the rows and their buttons then
 * address by index. Accepting, refusing and refusing all go through approvalInfo(). Its answer
 * leads to a new request for the list, so rows are not removed locally.
 */
#include "Scenes/Clans/ClanMembers/ClanApprovalLayer.h"

#include "Base/Texts.h"
#include "Scenes/Clans/Clan/ClanWidgets.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/AuditUtil.h"

bool ClanApprovalLayer::init() {
  setUp("clansplb", {.strip = true});
  empty_ = add(make<Sprite>("no_apply.png"), size().middle());
  empty_->setName("no applications");
  empty_->setVisible(false);
  rows_ = addRows("ApprovalCell.json", {this, &ClanApprovalLayer::fillRow});
  rows_->setMargin(5);
  rows_->onButton("agree", this, &ClanApprovalLayer::accept);
  rows_->onButton("refuse", this, &ClanApprovalLayer::refuse);
  addRightButton("btn_text_yjjj.png", {this, &ClanApprovalLayer::refuseAll});
  return true;
}

void ClanApprovalLayer::onEnter() {
  ClanPage::onEnter();
  requestInfo();
}

void ClanApprovalLayer::requestInfo() {
  request_.ask(this, &ClanApprovalLayer::onInfoCb, &ClanModel::clanApprovalInfoList);
}

void ClanApprovalLayer::onInfoCb(ClanModel& model) {
  applications_.clear();
  // The vector is refilled before setCount(), because fillRow() looks up its record here by row
  // number.
  for (auto [place, application] : model.approvalDic) applications_.emplace_back(&application);
  rows_->setCount(applications_.size());
  empty_->setVisible(applications_.empty());
}

void ClanApprovalLayer::fillRow(Widget& row, size_t index) {
  const ClanApprovalInfoVo& club = *applications_[index];
  row.get<ImageView>("icon")->load(AuditUtil::getInstance()->getClubIcon(club.getTeamIcon()));
  row.get<TextView>("level")->setText(texts::clanNew("lvstr", club.getLevel()));
  putName(*row.get<TextView>("name"), Util::getStrBySid(club.getTeamName(), club.getTeamChannel(), club.getTeamSid()));
  ratingBoardOf(row, 105).updateZonghe(club.getFw(), club.getMf(), club.getDf());
}

// The verdict is remembered only if send() returns true, so a decision that isn't sent can't
// change the message shown for an earlier one.
void ClanApprovalLayer::approvalInfo(ClanModel::Verdict verdict, int newId) {
  if (request_.send(this, &ClanApprovalLayer::onApprovalInfoCb, &ClanModel::clanDealWithApproval, verdict, newId))
    verdict_ = verdict;
}

void ClanApprovalLayer::onApprovalInfoCb(ClanModel& model) {
  // A failure has its own message, so the text for the verdict appears only after success.
  if (!CommonTip::showFailure(model))
    CommonTip::show(texts::clanNew(verdict_ == ClanModel::kAccept   ? "clanTip3"
                                   : verdict_ == ClanModel::kRefuse ? "clanTip4"
                                                                    : "clanTip5"));
  // This runs after a failure too, so that the rows show the server's present list whatever became
  // of the decision.
  requestInfo();
}
