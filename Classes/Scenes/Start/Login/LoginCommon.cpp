/*
 * Logs in at the game server and picks the screen that follows from the answer. loginGame sends
 * the request; onLoginGameCb stores the name and club, chooses the pictures, checks with mayPlay
 * whether the player may play now, and hands over to showNext. The story comes first, then the
 * club, the team and the home screen. On the way to the team, the app is asked for a device id,
 * which arrives as a notification; a failure there is only logged and doesn't hold up the player.
 */
#include "Scenes/Start/Login/LoginCommon.h"

#include "Base/ConfigInfo.h"
#include "Base/ScreenHooks.h"
#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Start/Account/AccountUndoLogoutPop.h"
#include "Scenes/Start/Account/RealNamePop.h"
#include "Scenes/Start/Login/ChooseClub.h"
#include "Scenes/Start/Login/LegendStartLayer.h"
#include "Scenes/Start/Login/QihooCoverScene.h"
#include "Scenes/Start/Login/TeamCreateScene.h"
#include "Util/Clock/PlayTime.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/App.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Phone/Channel.h"
#include "Util/Phone/FunctionUtil.h"
#include "Util/Phone/IpcUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/log.h"
#include "engine/base/settings.h"
#include "engine/scene/stage.h"

namespace {

constexpr int kInvalidToken = 4000, kStoryFinished = 100;

// Chooses which pictures of players the account sees.
void choosePictures() {
  AuditUtil& pictures = *AuditUtil::getInstance();
  const int allowed = user().getResourceStatus();
  // The choice is stored per account: uid 57 reads "57-resType". Status 3 sets the flag to 0
  // whatever was chosen. If getMyResourceStatus() is 0, status 1 gives 1 and status 2 gives 0.
  const std::string last = formatted("%d-resType", ConfigInfo::getInstance()->getUid());
  if (allowed == 3)
    pictures.setResFlag(0);
  else if (user().getMyResourceStatus() != 0)
    pictures.setResFlag(settings::getInt(last, 1));
  else if (allowed == 1 || allowed == 2)
    pictures.setResFlag(allowed == 1);
  else  // no status in the response: keeps the last choice, or the home screen would demand a new login each time
    pictures.setResFlag(settings::getInt(last, pictures.getResFlag()));
}

bool refuse(const char* why) {
  CommonTip::show(texts::login(why));
  return false;
}

}  // namespace

void LoginCommon::onEnter() {
  BaseLayer::onEnter();
  observe("ucAccountSwitch", &LoginCommon::onAccountSwitchCb);
}

void LoginCommon::onAccountSwitchCb() { notifications::post("backToLogin"); }

void LoginCommon::loginGame() {
  // In logout state 1 no login is sent; the pop comes instead.
  if (ConfigInfo::getInstance()->getLogoutState() == 1)
    AccountUndoLogoutPop::show();
  else
    login_.send(this, &LoginCommon::onLoginGameCb, &LoginModel::loginGame);
}

void LoginCommon::renewSession() {
  Util::toast(texts::login("invalidToken"));
  stage::replace(QihooCoverScene::scene(0));
}

void LoginCommon::onLoginGameCb(LoginModel& model) {
  // Tested before showFailure, which would otherwise end the method without a new session.
  if (model.getCode() == kInvalidToken) return renewSession();
  if (CommonTip::showFailure(model)) return;
  user().setManagerName(model.getTeamName());
  user().teamInfo.setClub(model.getClub());
  // Has to run before showNext, because showStory reads the flag set here.
  choosePictures();
  if (!mayPlay()) return;
  showNext(model);
}

bool LoginCommon::mayPlay() {
  const bool isOfficial = ConfigInfo::getInstance()->getOfficialStatus() == 1;
  const int age = FunctionUtil::getInstance()->getRealNameStatus();  // reported by the store
  // The store's age counts only for unofficial builds, where -1 refuses the player at once.
  if (!isOfficial && age == -1) return refuse("loginTipWarming2");
  const bool isMinor = isOfficial ? user().getRealNameStatus() == playTime::kMinor : age < playTime::kAdultAge;
  if (isMinor && !playTime::mayMinorsPlay(user().getServerTime())) return refuse("loginTipWarming");

  using playTime::Stop;
  // Only None lets the player in. The four stops handled here open a pop first.
  const Stop stop = playTime::stopAtLogin();
  if (stop == Stop::MinorsDay) RealNameTipPop::show(3, texts::login("realnamepop3"), "");
  if (stop == Stop::MinorsTime) RealNameTipPop::show(3, texts::login("realnamepop4"), "");
  if (stop == Stop::Guest) RealNameTipPop::show(2, texts::login("realnamepop1"), "HandleBind");
  if (stop == Stop::Unnamed) RealNamePop::show();
  return stop == Stop::None;
}

void LoginCommon::showNext(const LoginModel& model) {
  // Once the story is at 100, step 1 leads to the club, step 2 to the device id and the making of
  // the team, and step 3 to the home screen.
  if (model.getLegendStep() != kStoryFinished) return showStory(model);
  if (model.getStep() == 2)
    getDeviceId();
  else if (model.getStep() < 2)
    stage::replace(ChooseClub::scene());
  else
    enterGame(model);
  TalkingDataUtil::getInstance()->adTalkingLogin(user().getUid());
}

// The story needs the real pictures of players. Without them it counts as seen.
void LoginCommon::showStory(const LoginModel& model) {
  if (AuditUtil::getInstance()->getResFlag())
    return stage::replace(LegendStartLayer::scene(model.getClub(), model.getLegendStep()));
  // If the story has no data for step 100, the hidden layer reports the end by itself and then
  // logs in again through its own loginGame.
  auto hidden = make<LegendStartLayer>();
  hidden->setVisible(false);
  hidden->setConfigData(model.getClub(), kStoryFinished);
  add(hidden);
}

void LoginCommon::enterGame(const LoginModel& model) {
  // Replaces the whole team info, including the club set in onLoginGameCb.
  user().teamInfo = model.teamInfo;
  TipUtil::getInstance()->setMailCount(model.getMailCount());
  TipUtil::getInstance()->setRecruitCount(model.getRecruitCount());
  for (auto [id, notice] : model.noticeDic) user().noticeListDic.set(id, Ref(&notice));
  LoginModel::addUpPowers();
  stage::replace(screenHooks.home());
}

void LoginCommon::getDeviceId() {
  // Observed before the app is asked, so that an answer during the call isn't lost. If the call
  // returns false, the player goes on without an id.
  observe("getDeviceId", &LoginCommon::onGetDeviceCb);
  if (!app::getDeviceId()) jumpToGameScene();
}

void LoginCommon::onGetDeviceCb(Object* message) {
  const auto* device = as<IpcMsg>(message);
  const std::string id = device ? device->param1 : "";
  if (id.empty()) {
    logInfo("the app gave no device id");
    return jumpToGameScene();
  }
  constexpr int kType = 1;
  device_.send(this, &LoginCommon::onSendDeviceCb, &LoginModel::gdtSendDeviceId, id, kType);
}

void LoginCommon::onSendDeviceCb(LoginModel& model) {
  logInfo(model.getCode() == code::kSuccess ? "the server has stored the device id"
                                            : "the device id could not be sent");
  jumpToGameScene();
}

void LoginCommon::jumpToGameScene() { stage::replace(TeamCreateScene::scene(user().getManagerName())); }
