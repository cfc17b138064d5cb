/*
 * Takes a new user from choosing a team name into the game. init() builds one of three pages, and
 * only the naming page has the text box and the buttons that drive the rest of the class. Its OK
 * button starts a chain of requests in which each callback starts the next step: create the team,
 * load the user's clubs, offer to skip the guide if one of them is advanced enough, then log in.
 * teamName_ carries the name through the chain, and created_ records how far it got, so that a
 * second press goes on from there.
 */
#include "Scenes/Start/Login/TeamCreateScene.h"

#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "Scenes/Start/Login/StartScreen.h"
#include "Scenes/Start/Login/TeamPages.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Phone/Channel.h"
#include "Util/Team/UserData.h"
#include "engine/base/clock.h"
#include "engine/base/propertylist.h"

namespace {

constexpr int kExperienced = 5;  // team level from which a user knows the game

}  // namespace

Ref<Scene> TeamCreateScene::scene(const std::string& name, Page page) {
  return startScreen::sceneOf(make<TeamCreateScene>(name, page));
}

bool TeamCreateScene::init() {
  if (!LoginCommon::init()) return false;
  switch (page_) {
    case Naming:
      createNamePage();
      break;
    case Prologue:
      // The naming page stores the name only once the team is created. The prologue starts with a
      // name already given and passes no such step, so it is stored here.
      user().setManagerName(teamName_);
      add(make<ProloguePage>(teamName_));
      break;
    case Pitch:
      add(make<LineupPage>());
      break;
  }
  return true;
}

void TeamCreateScene::createNamePage() {
  nameStrings_ = readPropertyList("teamString.xml");
  Sprite* page = add(make<Sprite>("tc_1.jpg"), LayoutHelp::getInstance()->getWinSize().middle());
  // Half the page's size, so x and y are its centre in its own coordinates, from which the
  // controls are placed.
  const float x = page->width() / 2, y = page->height() / 2;
  if (AuditUtil::getInstance()->getAuditFlag() == 0) {
    const int club = user().teamInfo.getClub();
    page->add(make<Sprite>(formatted("tc_icon%d.png", club)), 571, 472)->setAnchor(1, 0);
  }
  auto* random =
      page->add(GmControl::createButton("tc_3_1t.png", "tc_3_2t.png", {this, &TeamCreateScene::randBtnCallback}),
                x + 200, y + 155);
  random->setScale(0.8f);
  nameEditBox_ = page->add(make<EditBox>(Size{180, 30}, "tc_4.png"), x + 65, y + 155);
  nameEditBox_->setAnchor(0.5f, 0.5f);
  nameEditBox_->setName("team name");
  nameEditBox_->setFont(18, colors::black);
  nameEditBox_->setMaxLength(16);
  nameEditBox_->setMode(EditBox::Mode::SingleLine);
  nameEditBox_->setText(teamName_);
  page->add(GmControl::createButton("tc_5_1t.png", "tc_5_2t.png", {this, &TeamCreateScene::okBtnCallback}), x, y - 187);
}

void TeamCreateScene::randBtnCallback() {
  const Json::Value &front = list(nameStrings_, "team_name_front"), &rear = list(nameStrings_, "team_name_rear");
  if (front.empty() || rear.empty()) return;
  const auto pick = [](const Json::Value& parts) { return text(parts[randomNumber(static_cast<int>(parts.size()))]); };
  // Picked in a statement of its own, since C++ doesn't fix which operand of + is evaluated first,
  // and so which half would take the first random number.
  const std::string first = pick(front);
  nameEditBox_->setText(first + pick(rear));
}

void TeamCreateScene::okBtnCallback() {
  if (created_) return requestCountList();
  // Kept in the member because the callback needs the name that was sent, even if the box is
  // edited meanwhile.
  teamName_ = nameEditBox_->text();
  teamInfoModel_.ask(this, &TeamCreateScene::onRequestTeamNameCb, &TeamInfoModel::createNewTeam, teamName_,
                     ConfigInfo::getInstance()->getChannelId());
}

void TeamCreateScene::onRequestTeamNameCb() {
  user().setManagerName(teamName_);
  // Set before the next request goes out. If that one fails, another press of OK repeats only the
  // list and doesn't create a second team.
  created_ = true;
  requestCountList();
  TalkingDataUtil::getInstance()->adTalkingRegister(std::to_string(ConfigInfo::getInstance()->getUid()));
  TalkingDataUtil::getInstance()->adTalkingCreateRole(teamName_);
}

void TeamCreateScene::requestCountList() {
  countModel_.send(this, &TeamCreateScene::onCountListCb, &UpdateModel::getUserServerInfo,
                   ConfigInfo::getInstance()->getUid(), true);
}

// One club at level 5 or above is enough: levels 2 and 5 bring up the question, levels 2 and 4
// lead straight to the login. The return inside the loop keeps the question from appearing once
// per club.
void TeamCreateScene::onCountListCb(UpdateModel& model) {
  for (auto [place, club] : model.clubDic)
    if (club.getLevel() >= kExperienced)
      return void(CommonPop::ask(texts::teamcreate("skipguide"), {"quding001", {this, &TeamCreateScene::skipCallback}},
                                 {"quxiao001", {this, &TeamCreateScene::loginGame}}));
  loginGame();
}

void TeamCreateScene::skipCallback() {
  teamInfoModel_.ask(this, &TeamCreateScene::onSkipGuideCb, &TeamInfoModel::skipGuide);
}

void TeamCreateScene::onSkipGuideCb() { loginGame(); }
