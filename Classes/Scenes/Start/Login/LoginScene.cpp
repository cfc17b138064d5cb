/*
 * Shows the login screen, keeps the selected server in currentServer_ and takes the player into
 * the game. init() builds one of two layouts: one with an enter button for a known account, or one
 * with account buttons, to which resetCallback can also switch. Notifications observed in onEnter
 * bring in a newly selected server or the consent to an agreement. Entering goes through
 * EnterMenuCallback to agreeCallback, which needs a stored uid and token, saves the server,
 * applies the time limit and then calls loginGame. onAccRegCb stores the uid and token after an
 * account login.
 */
#include "Scenes/Start/Login/LoginScene.h"

#include "Base/ConfigInfo.h"
#include "Base/ScreenHooks.h"
#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Start/Account/NewUserProtoPop.h"
#include "Scenes/Start/Account/RealNamePop.h"
#include "Scenes/Start/Account/RegisterAndLoginPop.h"
#include "Scenes/Start/Account/UserProtoItem.h"
#include "Scenes/Start/Login/ServerListPop.h"
#include "Scenes/Start/Login/StartScreen.h"
#include "Scenes/Start/Login/TransitionPop.h"
#include "Scenes/Start/Update/AuditResourceUpdateScene.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/AudioMrg.h"
#include "Util/Phone/FunctionUtil.h"
#include "Util/Phone/SystemUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/settings.h"

namespace {

// Runs during static initialization and registers the scene in screenHooks, so other code can open
// this screen without including its header. The comma expression only supplies a value for the
// constant.
const bool kIsLogin = (screenHooks.login = &LoginScene::scene, true);

constexpr int kBuild = 32293, kIsNew = 2;
constexpr int kAgreementSwitch = 2, kTimeLimitSwitch = 4;

std::string serverText(const ServerListVo& server) {
  return texts::login("ServerListItem", server.shownNumber(), server.getName());
}

// A switch that is not in the dictionary counts as off.
bool isOn(int item) {
  const auto* value = user().switchDic.at(item);
  return value && value->value == "1";
}

// Returns the newest server.
const ServerListVo* recommendedServer() {
  // Newest means the highest server number. The result is null for an empty list, so callers have
  // to check it.
  const ServerListVo* best = nullptr;
  for (auto [number, server] : user().serverListDic)
    if (!best || server.getServerNo() > best->getServerNo()) best = &server;
  return best;
}

// Returns the last chosen server if it is still in the list. Its address may have changed.
const ServerListVo* lastServer() {
  ConfigInfo& config = *ConfigInfo::getInstance();
  if (config.getLatestServerId() == 0 || config.getLatestServerName().empty()) return nullptr;
  const ServerListVo* server = user().serverListDic.at(config.getLatestServerId());
  // The number alone is not enough: if it now belongs to a server of another name, the saved
  // choice is cleared. The id 0 written here is what the first check takes as no choice.
  if (server && server->getName() == config.getLatestServerName()) return server;
  config.saveLatestServerInfo(0, "", "");
  return nullptr;
}

}  // namespace

Ref<Scene> LoginScene::scene() { return scene(KnownAccount); }
Ref<Scene> LoginScene::scene(Type type) { return startScreen::sceneOf(make<LoginScene>(type)); }

bool LoginScene::init() {
  if (!LoginCommon::init()) return false;
  startScreen::addLogo(*this);
  startScreen::addAgeBadge(*this);
  Sprite* foot = add(make<Sprite>("bg_tiao.png"));
  foot->setPosition(LayoutHelp::getInstance()->getWinWidth() / 2, foot->height() / 2);
  addVersion();
  addFilingLines();
  buttons_ = add(make<Node>());
  if (type_ == KnownAccount)
    initLayoutAgain();
  else
    initLayoutDefault();
  return true;
}

void LoginScene::addVersion() {
  // The default has five characters like the part shown of the resource version. With version
  // "1.2" and nothing stored, the line reads "V1.2.32293 R00000 E00000".
  const auto installed = [](const char* key) { return settings::getText(key, "00000"); };
  Label* line = add(
      make<Label>(formatted("V%s.%d R%s E%s", ConfigInfo::getInstance()->getVersion(), kBuild,
                            installed("current-version-code").substr(0, 5), installed("current-engine-version-code")),
                  16));
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  line->setAnchor(0, 0.5f);
  line->setPosition(2, layout.getWinHeight() - line->height() / 2 - 2 - layout.getOffsetTop());
}

void LoginScene::addFilingLines() {
  constexpr int kWithLink = 2;
  const auto& lines = user().updateInfoDic;
  int y = static_cast<int>(LayoutHelp::getInstance()->getOffsetBottom() + 5);
  for (int i = 1; i <= lines.count(); ++i) {
    const auto* text = lines.at(i);
    Label* line =
        add(make<Label>(text ? text->value : "", 12, Size{620, 0}, Align::Center), 320, static_cast<float>(y));
    line->setAnchor(0.5f, 0);
    if (i == kWithLink) {
      const Tap open{this, &LoginScene::ipcBtnCallback};
      add(GmControl::createButton("ipc_btn.png", "", open), line->position())->setAnchor(0.5f, 0);
    }
    y = static_cast<int>(static_cast<float>(y) + line->height() + 2);
  }
}

void LoginScene::initLayoutAgain() {
  const float foot = LayoutHelp::getInstance()->getOffsetBottom();
  addServerButton(foot + 280, {300, 15});
  serverButton_->add(make<Sprite>("sp_hf.png"), 31, 17);
  buttons_->add(GmControl::createButton("enter001_1t.png", "enter001_2t.png", {this, &LoginScene::EnterMenuCallback}),
                320, foot + 182);
  newServerTitle_ = buttons_->add(make<Label>("", 20, colors::green));
  newServerName_ = buttons_->add(make<Label>("", 20, colors::yellow));
  for (Label* label : {newServerTitle_, newServerName_}) label->setAnchor(0.5f, 0.5f);
  agreement_ = buttons_->add(make<UserProtoItem>(), 350, foot + 100);
  // Comes last, because refreshServer writes to the server button and to both labels for new
  // servers without checking them for null.
  refreshServer();
}

void LoginScene::initLayoutDefault() {
  const float foot = LayoutHelp::getInstance()->getOffsetBottom();
  const Tap save{this, &LoginScene::saveServer};
  buttons_->add(GmControl::createButton("denglu001_1t.png", "denglu001_2t.png", save), 320, foot + 70);
  buttons_->add(GmControl::createButton("register001_1t.png", "register001_2t.png", save), 320, foot + 134);
  addServerButton(foot + 203, {315, 18});
  // With an empty list currentServer_ keeps its earlier value.
  if (const ServerListVo* server = recommendedServer()) currentServer_ = *server;
  showServer();
}

void LoginScene::addServerButton(float y, Vec flag) {
  serverButton_ =
      buttons_->add(GmControl::createButton("server001.png", "", {this, &LoginScene::ServerMenuCallback}), 320, y);
  serverLabel_ = serverButton_->add(make<Label>("", 24));
  serverLabel_->setAnchor(0.5f, 0.5f);
  flag_ = serverButton_->add(make<Sprite>("sp_flag_2.png"), flag);
}

void LoginScene::resetCallback() {
  // This destroys the nodes behind the raw pointers. Those of the server button are set again by
  // addServerButton, but the agreement and the two labels exist only in the other layout. They
  // must be null before initLayoutDefault, since it ends in showServer, which tests
  // newServerTitle_.
  buttons_->removeAll();
  agreement_ = nullptr;
  newServerTitle_ = newServerName_ = nullptr;
  initLayoutDefault();
}

void LoginScene::refreshServer() {
  for (auto [number, server] : user().serverListDic) {
    // Only the first new server in the list is announced.
    if (server.getFlag() != kIsNew) continue;
    newServerTitle_->setText(texts::login("newserver"));
    newServerName_->setText(serverText(server));
    break;
  }
  const float y = LayoutHelp::getInstance()->getOffsetBottom() + 300;
  // Centres the two labels as a pair around 320, each shifted by half the width of the other. A
  // title 60 wide and a name 100 wide get the centres 270 and 350, so they cover 240 to 300 and
  // 300 to 400.
  newServerTitle_->setPosition(320 - newServerName_->width() / 2, y);
  newServerName_->setPosition(320 + newServerTitle_->width() / 2, y);
  // The player's last choice goes before the newest server.
  const ServerListVo* server = lastServer();
  if (!server) server = recommendedServer();
  if (server) currentServer_ = *server;
  showServer();
}

void LoginScene::showServer() {
  serverLabel_->setText(serverText(currentServer_));
  // The line about a new server overlaps the upper part of the button, so the label moves down
  // from 39 to 20. In the layout with account buttons newServerTitle_ is null and the label stays
  // at 39.
  const bool isUnderNews = newServerTitle_ && !newServerTitle_->text().empty();
  serverLabel_->setPosition(serverButton_->width() / 2, isUnderNews ? 20 : 39);
  flag_->load(currentServer_.getFlag() == kIsNew ? "sp_flag_1.png" : "sp_flag_2.png");
}

void LoginScene::onEnter() {
  LoginCommon::onEnter();
  observe("serverselect", &LoginScene::notificationCallback);
  observe("UserProtoAgree", &LoginScene::agreeCallback);
  observe("HandleBind", &LoginScene::handleBind);
  observe("NewOnAgreePro", &LoginScene::onAgreeProCb);
  scheduleUntilExit(1, &LoginScene::updatePerSecond);
  AudioMrg::getInstance()->playMusic("beijing4.mp3");
  // While this setting reads 0, the agreement comes first, and doLaterLogin waits for
  // onAgreeProCb.
  if (settings::getInt("NewUserProtoPop") == 0)
    NewUserProtoPop::show();
  else
    doLaterLogin();
}

void LoginScene::notificationCallback(int number) {
  // The selected server and unknown numbers change nothing. A new choice is only shown here; it is
  // stored later by saveServer.
  if (number == currentServer_.getServerNo()) return;
  const ServerListVo* server = user().serverListDic.at(number);
  if (!server) return;
  currentServer_ = *server;
  showServer();
}

void LoginScene::onAgreeProCb(Object* agreed) {
  // A refusal or a message of another type does nothing.
  if (const auto* answer = as<Box<bool>>(agreed); answer && answer->value) doLaterLogin();
}

void LoginScene::doLaterLogin() {
  ConfigInfo& config = *ConfigInfo::getInstance();
  if (config.getOfficialStatus() == 1) {
    config.setRealNamePopStatus(0);
    config.setTouristPop(0);
  }
  // The flag is kept per account: uid 57 reads "57-resDownloadFlag".
  if (settings::getInt(formatted("%d-resDownloadFlag", config.getUid())) == 1) AuditResourceUpdateScene::show();
}

void LoginScene::handleBind() {
  // Marks that a guest is binding his account; onAccRegCb clears the mark after the login.
  ConfigInfo::getInstance()->setHandTouristBind(1);
  RegisterAndLoginPop::show();
}

void LoginScene::switchCallback() { RegisterAndLoginPop::show(); }
void LoginScene::showRealNamePop(int type) {
  if (type == 1) handleBind();
  if (type == 2) RealNamePop::show();
  // Resets the request for a pop, even for a type that opens none.
  ConfigInfo::getInstance()->setRealNameShowPop(0);
}

void LoginScene::autoLogin() {
  const Ref<UserAccountInfo> last = ConfigInfo::getInstance()->getLatestAccountInfo();
  // Without a saved name and password the player has to enter them himself.
  if (last->getName().empty() || last->getPassword().empty()) return switchCallback();
  account_.ask(this, &LoginScene::onAccRegCb, &RegisterModel::accLogin, last->getName(), last->getPassword());
}

void LoginScene::onAccRegCb(RegisterModel& model) {
  ConfigInfo& config = *ConfigInfo::getInstance();
  config.saveUidAndTokenToFile(model.getUid(), model.getToken());
  config.saveTouristStatusToFile(model.getTouristStatus());
  config.setHandTouristBind(0);
  // A guest is first asked to bind his account if the real name check is on.
  if (config.getRealNameOpen() == 1 && config.getTouristStatus() == 1)
    TouristBindPop::show();
  else
    TransitionPop::show();
}

void LoginScene::ServerMenuCallback() { ServerListPop::show(); }
void LoginScene::ipcBtnCallback() { SystemUtil::getInstance()->openCDNURL(99); }

void LoginScene::EnterMenuCallback() {
  // The consent is needed only if the switch is on and the layout has the agreement item. The
  // notification "UserProtoAgree" skips this test and calls agreeCallback directly.
  if (isOn(kAgreementSwitch) && agreement_ && !agreement_->getIsAgree())
    CommonTip::show(texts::login("prototip"));
  else
    agreeCallback();
}

void LoginScene::agreeCallback() {
  ConfigInfo& config = *ConfigInfo::getInstance();
  if (config.getUid() <= 0 || config.getToken().empty()) return renewSession();
  // Comes before the time limit, so the chosen server is kept even if the player has to wait.
  saveServer();
  // hasToWait also opens a pop, so it is called only if the limit is switched on.
  if (!isOn(kTimeLimitSwitch) || !hasToWait()) loginGame();
}

void LoginScene::saveServer() {
  ConfigInfo::getInstance()->saveLatestServerInfo(currentServer_.getServerNo(), currentServer_.getName(),
                                                  currentServer_.getUrl());
}

// Returns whether the player has to take a break because he has played too long today.
bool LoginScene::hasToWait() {
  const long long finish = FunctionUtil::getInstance()->getLoginFinishTime();
  const long long now = SchedulerUtil::getInstance()->serverTime;
  TimeVo end, today;
  Util::getTime(finish, end);
  Util::getTime(now, today);
  // The break applies only while its end lies ahead on the same day. At 20:00 on the 5th, an end
  // at 22:00 on the 5th holds the player back, but one at 01:00 on the 6th doesn't. A finish or
  // clock of 0 means no break.
  if (finish < 1 || now <= 0 || now >= finish || end.getDay() != today.getDay()) return false;
  CommonPop::show(
      texts::login("loginTip", end.getYear(), end.getMonth(), end.getDay(), end.getHour(), end.getMinute()));
  return true;
}

// After a logout nothing else advances the game's clock until the next login.
void LoginScene::updatePerSecond() {
  // The reference changes the shared clock itself, which hasToWait reads. It gains 1 per call,
  // matching the interval of one second set in onEnter, and stays at 0 as long as no time has been
  // set.
  long long& now = SchedulerUtil::getInstance()->serverTime;
  if (now > 0 && user().getServerTime() == 0) ++now;
}
