/*
 * Shows either the list of teams that can be joined or the player's own team, depending on the
 * status in the server's answer. Each onEnter asks for the information, and onInfo stores it and
 * lets pageLogic swap the pages. The lists, buttons and texts read from team_ and teams_, so these
 * are set before a page is updated. Joining and changing the notice go through action_, and a
 * "TeamCreatePop" notification asks for everything again.
 */
#include "Scenes/Countries/Team/TeamLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Clans/Society/SocietyNoticePop.h"
#include "Scenes/Common/Chat/ChatWish.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Countries/Team/TeamIconPops.h"
#include "Scenes/Countries/Team/TeamInfoPop.h"
#include "Scenes/Countries/Team/TeamLineupLayer.h"
#include "Scenes/Countries/Team/TeamMemberList.h"
#include "Scenes/Countries/Team/TeamRows.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/scene/actions.h"

namespace {

constexpr int kTeamRule = 45;

}  // namespace

bool TeamLayer::init() {
  add(make<Sprite>("t_bg8.jpg"), Vec{width() / 2, height()}, -2)->setAnchor(0.5f, 1);
  addBackBar(*this);
  add(make<ImageView>("t_bg1.png"), 320, height() - 127);
  return true;
}

void TeamLayer::onEnter() {
  SubLayer::onEnter();
  observe("TeamLayer", &TeamLayer::notificationCallback);
  // TeamIconsPop posts this name after a team is created and also after its icon is changed, so
  // both refresh the page.
  observe("TeamCreatePop", &TeamLayer::requestInfo);
  requestInfo();
}

void TeamLayer::onInfo(TeamModel& model) {
  // This code is tested before showFailure, so being in no team is recorded as a status and not
  // reported as a failure.
  if (model.getCode() == TeamModel::kNotInTeam) return user().setCorpsStatus(OwnTeamVo::Without);
  if (CommonTip::showFailure(model)) return;
  team_ = model.team;
  user().setCorpsStatus(team_.getCorpsStatus());
  user().setCorpsTeamStatus(team_.getCorpsTeamStatus());
  // teams_ is rebuilt in the order of the answer, and showTeam uses a row's index to find its team
  // here.
  teams_.clear();
  for (auto [id, team] : model.teamDic) teams_.emplace_back(&team);
  pageLogic();
}

// For an unknown status the current page stays.
void TeamLayer::pageLogic() {
  const bool within = team_.getCorpsStatus() == OwnTeamVo::Within;
  if (!within && team_.getCorpsStatus() != OwnTeamVo::Without) return;
  // A reference to the field itself, so that the page which no longer fits can be both removed and
  // forgotten below.
  Widget*& other = within ? listPage_ : managerPage_;
  // The field is cleared before the page goes. The labels and buttons of a page are not cleared,
  // so they may be used only while the field of their page is set.
  if (other) std::exchange(other, nullptr)->remove();
  if (within) {
    // The page is built once and then only refilled by later answers.
    if (!managerPage_) createManagerPage();
    return updateManagerPage();
  }
  if (!listPage_) createListPage();
  list_->setRows(teams_.size(), kTeamRow);
}

// ---- teams that the club can join

void TeamLayer::createListPage() {
  constexpr float kFoot = 100;
  listPage_ = add(make<Widget>());
  listPage_->add(make<ImageView>("t_title1.png"), 320, height() - 79);
  auto* rule = listPage_->add(make<Button>("gz000_1t.png", "gz000_2t.png"), width() / 2 + 259, height() - 79);
  rule->setName("rules");
  rule->onTap(this, &TeamLayer::gzBtnCallback);
  // The list stands on the foot of 100 and ends 121 below the top: at a height of 960 it is 739
  // high and ends at 839.
  list_ = listPage_->add(
      make<MixedRowList>(Size{640, height() - 121 - kFoot}, MixedRowList::Fill(this, &TeamLayer::showTeam)), 0, kFoot);
  list_->setName("teams");
  listPage_->add(GmControl::createUIButton("chuangjian"), 320, barButtonY())
      ->onTap(this, &TeamLayer::createBtnCallback);
}

void TeamLayer::showTeam(Widget& row, size_t index) {
  const TeamVo& team = *teams_[index];
  auto* board = addTeamBoard(row);
  // The row and its join button both carry the team, so a callback needs no index, which a new
  // answer could make stale.
  board->setUserObject(teams_[index]);
  board->onTap(this, &TeamLayer::teamInfoCallback);
  board->add(make<ImageView>(AuditUtil::getInstance()->getTeamImage(team.getIcon())), -250, 0);
  keepClear(addText<TextView>(*board, team.getCorpsName(), {-182, 30}, {.color = kTeamNameColor}));
  keepClear(addText<TextView>(*board, texts::team("leader") + team.getTeamName(), {-182, 0}));
  addText<TextView>(*board, joinCondition(team), {-182, -30});
  auto* join = board->add(make<Button>("t_btn4_1t.png", "t_btn4_2t.png"), 240, 0);
  join->setName("join");
  join->setUserObject(teams_[index]);
  join->onTap(this, &TeamLayer::joinBtnCallback);
}

void TeamLayer::gzBtnCallback() { CommonRulePop::show(kTeamRule); }
void TeamLayer::createBtnCallback() { Pop::show<TeamCreatePop>(); }

void TeamLayer::teamInfoCallback(Widget* board) {
  if (const auto* team = as<TeamVo>(board->userObject()); team->getId() > 0) Pop::show<TeamInfoPop>(*team);
}

void TeamLayer::joinBtnCallback(Widget* button) {
  // Joining can't be undone by leaving, as the question tells the player, so the request is sent
  // only after a confirmation. The id is bound now and doesn't depend on the list still being the
  // same by then.
  if (const auto* team = as<TeamVo>(button->userObject()); team->getId() > 0)
    CsCommonPop::show("", formatted("加入球队后不能退出。\n确定加入%s吗？", team->getCorpsName()),
                      {this, &TeamLayer::requestJoin, team->getId()});
}

void TeamLayer::requestJoin(int id) { action_.ask(this, &TeamLayer::onJoin, &TeamModel::join, id); }

// ---- the player's own team

void TeamLayer::createManagerPage() {
  managerPage_ = add(make<Widget>());
  managerPage_->add(make<ImageView>("t_title2.png"), 320, height() - 79);
  addTeamPanel();
  addCup();
  managerPage_->add(GmControl::createUIButton("zrgl"), 320, barButtonY())->onTap(this, &TeamLayer::lineupBtnCallback);
  auto* chat = managerPage_->add(make<Button>("t_btn1_1t.png", "t_btn1_2t.png", "t_btn1_1t.png"), 560, barButtonY());
  chat->setName("chat");
  chat->onTap(this, &TeamLayer::chatBtnCallback);
}

void TeamLayer::addTeamPanel() {
  auto* panel = managerPage_->add(make<ImageView>("t_bg2.png"), 320, height() - 294);
  icon_ = panel->add(make<ImageView>());
  modifyIcon_ = panel->add(make<Button>("t_btn5_1t.png", "t_btn5_2t.png"), -213, 18);
  modifyIcon_->setName("modify icon");
  modifyIcon_->onTap(this, &TeamLayer::iconBtnCallback);
  name_ = addText<TextView>(*panel, "", {-85, 130}, {.color = kTeamNameColor});
  leader_ = addText<TextView>(*panel, "", {-85, 74});
  count_ = addText<TextView>(*panel, "", {-85, 18});
  members_ = panel->add(make<Button>(), 254, 18);
  members_->setName("members");
  members_->onTap(this, &TeamLayer::mrgBtnCallback);
  panel->add(make<TextView>(texts::team("notice"), 22.0f), 0, -37);
  notice_ = panel->add(make<TextArea>(Size{560, 95}), 0, -101);
  notice_->setName("notice");
  modifyNotice_ = panel->add(make<Button>("so_modify.png"), 266, -137);
  modifyNotice_->setName("modify notice");
  modifyNotice_->onTap(this, &TeamLayer::modifyImgCallback);
}

void TeamLayer::addCup() {
  const Vec place{320, (height() - 376) / 2};
  // The glow is added before the cup at the same place, so it lies behind it.
  glow_ = managerPage_->add(make<ImageView>("t_bg13.png"), place);
  glow_->setName("glow");
  glow_->setTouchable(true);
  auto* cup = managerPage_->add(make<Button>("t_bg3.png"), place);
  cup->setName("cup");
  cup->onTap(this, &TeamLayer::cupImgCallback);
  fall_ = cup->add(make<TextView>("", 26.0f), 0, 124);
  cup->add(make<TextView>(texts::team("match"), 28.0f), 0, -58);
  status_ = cup->add(make<TextView>(), 0, -103);
}

void TeamLayer::updateManagerPage() {
  const bool leads = team_.isLed();
  icon_->load(AuditUtil::getInstance()->getTeamImage(team_.getCorpsIcon()));
  // For a leader the icon moves up from 74 to 102, to make room for the button at 18 that changes
  // it.
  icon_->setPosition(-213, leads ? 102 : 74);
  putName(*name_, team_.getName());
  // In team_ getName() is the team's name and getCorpsName() the leader's, unlike in the TeamVo of
  // the list.
  putName(*leader_, texts::team("leader") + team_.getCorpsName());
  count_->setText(texts::team("member") + formatted("%d/%d", team_.getCount(), team_.getMaxCount()));
  notice_->setText(team_.getNotice());
  // Only the leader may change the icon and the notice; for other members both buttons are hidden
  // and don't react.
  for (Button* control : {modifyIcon_, modifyNotice_}) {
    control->setVisible(leads);
    control->setTouchable(leads);
  }
  members_->load(leads ? "t_btn6_1t.png" : "t_btn12_1t.png", leads ? "t_btn6_2t.png" : "t_btn12_2t.png");
  updateCup();
}

void TeamLayer::updateCup() {
  const int fall = team_.getFall(), status = team_.getMatchStatus();
  // Only these statuses have a text of their own; for others the stage is shown. With a fall of 2,
  // status 3 shows "matchstatus3", while status 2 at match level 7 shows the text "matchlevel1". A
  // fall below 1 leaves the status empty.
  const bool hasText = status == 1 || status == 3 || status == 4;
  fall_->setText(fall < 1 ? texts::team("fall0") : texts::team("fall", fall));
  status_->setText(fall < 1  ? ""
                   : hasText ? texts::team(formatted("matchstatus%d", status))
                             : stageText(team_.getMatchLevel()));
  // A fade may be stopped halfway, so the opacity is set back to full before the glow is shown
  // steadily or fades anew.
  glow_->stopActions();
  glow_->setVisible(fall >= 1);
  glow_->setOpacity(255);
  if (fall >= 1 && team_.getCorpsMatchStatus() == OwnTeamVo::kWantsAttention)
    glow_->run(act::forEver(act::sequence({act::fadeOut(1), act::fadeIn(1)})));
}

std::string TeamLayer::stageText(int matchLevel) {
  // Levels 1 to 6 add their number to a common text, so level 4 gives "matchlevel0" followed by
  // "matchlun" with 4. Levels 7 and 8 share one text, 9 has its own, and other levels give an
  // empty one.
  if (matchLevel >= 1 && matchLevel <= 6) return texts::team("matchlevel0") + texts::team("matchlun", matchLevel);
  if (matchLevel == 7 || matchLevel == 8) return texts::team("matchlevel1");
  return matchLevel == 9 ? texts::team("matchlevel3") : "";
}

void TeamLayer::iconBtnCallback() { Pop::show<TeamIconModifyPop>(team_.getCorpsIcon(), team_.getChangeDiamond()); }
void TeamLayer::modifyImgCallback() { SocietyNoticePop::show(notice_->text(), SocietyNoticePop::Signature); }
void TeamLayer::mrgBtnCallback() { LayerController::getInstance()->pushSubLayer(make<TeamMemberList>()); }
void TeamLayer::lineupBtnCallback() { LayerController::getInstance()->pushSubLayer(make<TeamLineupLayer>()); }
void TeamLayer::chatBtnCallback() { openScreen("ChatLayer", ChatWish{.tab = ChatWish::kTeam, .teamOnly = true}); }

void TeamLayer::cupImgCallback() {
  // The reminder is cleared by the tap itself, even when there is no match to open yet.
  TipUtil::getInstance()->setTeamMatchStatus(0);
  if (team_.getFall() < 1)
    CommonTip::show(texts::team("fall1"));
  else
    openScreen("TeamMatchLayer");
}

void TeamLayer::notificationCallback(Object* notice) {
  // A notification without a boxed string gives null here and is ignored. The text is kept only if
  // the request was accepted, so a refused one can't replace the notice that is still on its way.
  const auto* text = as<Box<std::string>>(notice);
  if (text && action_.ask(this, &TeamLayer::onModifyNotice, &TeamModel::modifyNotice, text->value))
    sentNotice_ = text->value;
}

void TeamLayer::onModifyNotice() {
  // The answer brings no text to this method, so the text that was sent is used. team_ is updated
  // in either case, but the label exists only with the manager page, which may have been removed
  // in the meantime.
  team_.setNotice(sentNotice_);
  if (managerPage_) notice_->setText(sentNotice_);
}
