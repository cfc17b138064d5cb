/*
 * Fills and runs the top of the clan's screens. The constructor builds the parts with the
 * restricted ones hidden or locked, and show() opens them according to the model. Changes of
 * emblem and notice go through request_. iconChanged_ links a changed emblem to the next show(),
 * while noticeText_ and sentNotice_ keep the server's notice apart from the one under way.
 */
#include "Scenes/Clans/Clan/ClanHeader.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Clans/Clan/ClanIconPop.h"
#include "Scenes/Clans/Clan/ClanProspInfoPop.h"
#include "Scenes/Clans/Clan/ClanWidgets.h"
#include "Scenes/Clans/Clan/NoticeEditor.h"
#include "Scenes/Clans/ClanMembers/ClanApprovalLayer.h"
#include "Scenes/Clans/ClanMembers/ClanMemberLayer.h"
#include "Scenes/Common/Chat/ChatWish.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "engine/scene/actions.h"

namespace {

constexpr int kBadgeTag = 100;
constexpr float kBadgeScale = 0.6f;

// A button that isn't offered is disabled as well as hidden.
void offer(Widget& button, bool offered) {
  button.setVisible(offered);
  button.setEnabled(offered);
}

}  // namespace

int clanExpPercent(const ClanMainVo& clan) {
  // The top level counts as full, whatever the experience says, and is checked before the maximum,
  // which would otherwise give 0 when it isn't positive.
  if (clan.getExpLevel() >= clan.getExpMaxLevel()) return 100;
  if (clan.getMaxExp() <= 0) return 0;
  // 100LL makes the product long long, so large values of experience don't overflow. 150 of 400
  // gives 37; results outside 0 to 100 are clamped.
  return static_cast<int>(std::clamp(100LL * clan.getExp() / clan.getMaxExp(), 0LL, 100LL));
}

ClanHeader::ClanHeader(ClanScreen* screen, std::string_view banner)
    : screen_(screen),
      layout_(add(loadLayout("ClanNewTop.json"), 0, 0)),
      block_(layout_->get("img_top_bg")),
      approvals_(block_->get("btn_shenpi")),
      badge_(approvals_->child(kBadgeTag)) {
  layout_->setAnchor(0, 1);
  block_->get("btn_chakan")->onTap(this, &ClanHeader::openMembers);
  block_->get("btn_chat")->onTap(this, &ClanHeader::openChat);
  block_->get("icon")->onTap(this, &ClanHeader::requestIconList);
  // The emblem stays locked until updateTop() learns whether the player may change it.
  block_->get("icon")->setTouchable(false);
  auto* info = block_->get<Button>("btn_info");
  info->load("fl_btn_info1t.png", "fl_btn_info2t.png", "fl_btn_info1t.png");
  info->onTap(this, &ClanHeader::showNextLevel);
  offer(*info, false);
  approvals_->onTap(this, &ClanHeader::openApprovals);
  // A badge that the layout already brings under this tag is used; otherwise one is made.
  if (!badge_) badge_ = approvals_->add(make<ImageView>("tipMark.png"), Vec{31, 11}, 0, kBadgeTag);
  badge_->setScale(kBadgeScale);
  updateApprovalBtn(false, 0);

  auto* picture = layout_->get<ImageView>("img_pic");
  picture->setVisible(!banner.empty());
  layout_->get("notice")->setVisible(banner.empty());
  if (banner.empty())
    addNotice();
  else
    picture->load(banner);
}

void ClanHeader::addNotice() {
  notice_ = layout_->get("notice")->add(make<NoticeEditor>(
      NoticeEditor::Places{.area = {610, 120}, .middle = {320, 68}, .button = {588, 25}, .placeholder = "inputDes1"}));
  notice_->setEditable(false);
  notice_->setVisible(false);  // hidden until the notice is loaded
  notice_->onDone = {this, &ClanHeader::requestModefy};
}

void ClanHeader::show(const ClanModel& model) {
  // updateTop() must run before iconChanged_ is cleared below, because it uses the flag to spare
  // the player's unfinished notice.
  updateTop(*model.clanMainVo);
  updateApprovalBtn(model.getEmailNewStatus() > 0, model.getEmailNewCount());
  if (std::exchange(iconChanged_, false)) CommonTip::show(texts::clanNew("icon_change_tip"));
}

void ClanHeader::updateTop(const ClanMainVo& clan) {
  showClan(*block_, clan);
  putBehind(*block_->get("pname"), *block_->get("tname"), 5);
  putBehind(*block_->get("img"), *block_->get("lab_level"), 2);
  // img gets its place in the line before, since lab_men is put behind it.
  putBehind(*block_->get("lab_men"), *block_->get("img"), 5);

  const long long levelsToGo = 1LL * clan.getExpMaxLevel() - clan.getExpLevel();
  // showNextLevel() reads the level from this tag.
  block_->get("btn_info")->setTag(clan.getExpLevel());
  // With a top level of 5, level 3 has 2 to go and offers the button, level 4 has 1 and doesn't.
  // So the tag + 2 in showNextLevel() stays within the top level.
  offer(*block_->get("btn_info"), levelsToGo > 1);
  block_->get<TextView>("lab_per")->setText(levelsToGo > 0 ? formatted("%d/%d", clan.getExp(), clan.getMaxExp())
                                                           : "MAX");
  block_->get<LoadingBar>("pro_bar")->setPercent(static_cast<float>(clanExpPercent(clan)));

  // The right to change the notice also covers the emblem.
  const bool mayChange = clan.getNoticeStatus() != 0;
  block_->get("change")->setVisible(mayChange);
  block_->get("icon")->setTouchable(mayChange);
  if (!notice_) return;
  notice_->setVisible(true);
  // The server's text is noted even if the draft stays in the editor, so requestModefy() compares
  // with the latest notice.
  noticeText_ = clan.getCorpsNotice();
  if (!iconChanged_) notice_->setText(noticeText_);  // changing the emblem keeps the text that the player is writing
  notice_->setEditable(mayChange);
}

void ClanHeader::updateApprovalBtn(bool mayApprove, int waiting) {
  offer(*approvals_, mayApprove);
  // Each show() comes through here; without the stop, endless pulses would pile up on the badge.
  badge_->stopActions();
  badge_->setVisible(waiting > 0);
  if (waiting > 0)
    badge_->run(act::forEver(act::sequence({act::scaleTo(0.5f, 0.5f), act::scaleTo(0.5f, kBadgeScale)})));
}

void ClanHeader::openMembers() { LayerController::getInstance()->pushSubLayer(make<ClanMemberLayer>(screen_)); }
void ClanHeader::openChat() { openScreen("ChatLayer", ChatWish{.tab = ChatWish::kTeam, .teamOnly = true}); }
void ClanHeader::openApprovals() { LayerController::getInstance()->pushSubLayer(make<ClanApprovalLayer>()); }
void ClanHeader::showNextLevel(Widget* button) { ClanProspInfoPop::show(button->tag() + 2); }

void ClanHeader::requestIconList() { request_.ask(this, &ClanHeader::onIconListCb, &ClanModel::clanIconList); }

void ClanHeader::onIconListCb(ClanModel& model) {
  // The answer may come when the header is no longer on the stage; then no pop opens.
  if (isOnStage()) ClanIconPop::show(model.iconDic, {this, &ClanHeader::requestIconChange});
}

void ClanHeader::requestIconChange(int icon) {
  request_.ask(this, &ClanHeader::onIconChangeCb, &ClanModel::clanIconChange, icon);
}

void ClanHeader::onIconChangeCb() {
  // The flag is set before the call, because the callback may lead to show(), which reads it.
  iconChanged_ = true;
  onEmblemChanged();
}

void ClanHeader::requestModefy() {
  const std::string& draft = notice_->text();
  // An unchanged text isn't sent. sentNotice_ changes only if the request was accepted, so a
  // refused one leaves the text under way untouched.
  if (draft != noticeText_ && request_.ask(this, &ClanHeader::onModefyCb, &ClanModel::modefy, draft))
    sentNotice_ = draft;
}

void ClanHeader::onModefyCb() {
  // Takes the text that was sent, not the editor's, which the player may have changed since.
  noticeText_ = sentNotice_;
  CommonTip::show(texts::clanNew("modefy_tip"));
}
