/*
 * Builds a pop about the sender of a message, with five buttons. Adding a friend, shielding and
 * reporting each send a request through request_, and their callbacks end in finish(), which shows
 * a tip and closes the pop. Viewing the club sends no request from here and closes the pop at
 * once.
 */
#include "Scenes/Common/Chat/ChatFriendPop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Labels/ClubLabels.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/base/text.h"

bool ChatFriendPop::init() {
  constexpr float kUpper = 130, kLower = 58;
  static constexpr struct {
    const char *name, *stem;
    float share, y;  // share: x, as a part of the board's width
    void (ChatFriendPop::*tap)();
  } kButtons[] = {{"add friend", "jiahaoyou001", 0.19f, kUpper, &ChatFriendPop::requestApply},
                  {"view club", "chakanzhenrong001", 0.5f, kUpper, &ChatFriendPop::checkBattlecallback},
                  {"cancel", "quxiao004", 0.81f, kUpper, &ChatFriendPop::close},
                  {"shield", "shield", 0.33f, kLower, &ChatFriendPop::requestShield},
                  {"report", "report", 0.67f, kLower, &ChatFriendPop::requestReport}};
  setUp({.board = "chatpop.png"});
  addSender();
  // The place follows the board's width: on a board 600 wide, a share of 0.19 gives x = 114.
  for (const auto& button : kButtons)
    addButton(formatted("%s_1t.png", button.stem), formatted("%s_2t.png", button.stem), board()->width() * button.share,
              button.y, {this, button.tap})
        ->setName(button.name);
  return true;
}

void ChatFriendPop::addSender() {
  constexpr float kCrest = 88, kTextLeft = 160, kSize = 22, kBadges = 130;
  const float y = board()->height() - 85;
  auto* icon = board()->add(make<Sprite>(AuditUtil::getInstance()->getClubIcon(message_->getTeamIcon())), 95, y);
  scaleToWidth(*icon, kCrest);
  // The name has to leave room for the badges behind it: on a board 600 wide it gets 600 - 160 -
  // 130 = 310.
  const std::string name = oneLine(message_->getTeamName(), kSize, board()->width() - kTextLeft - kBadges);
  board()->add(
      make<PrivilegeLabel>(name, kSize, std::max(1, message_->getPrivilege()), true, message_->getLeagueRank()),
      kTextLeft, y + 20);
  board()->add(make<Label>(formatted("Lv%d", message_->getLevel()), kSize), kTextLeft, y - 20)->setAnchor(0, 0.5f);
}

void ChatFriendPop::requestApply() {
  request_.send(this, &ChatFriendPop::onApplyCb, &FriendModel::getFriendApply, message_->getUid());
}

void ChatFriendPop::requestShield() {
  request_.send(this, &ChatFriendPop::onShieldCb, &FriendModel::getFriendShield, message_->getUid());
}

void ChatFriendPop::requestReport() {
  // A report names the message by its number, while the other two requests name the player by uid.
  request_.send(this, &ChatFriendPop::onReportCb, &FriendModel::getFriendReport, message_->getNewsId());
}

void ChatFriendPop::checkBattlecallback() {
  openScreen("ChatFriendViewLayer", make<Box<std::string>>(message_->getUid()));
  close();
}

void ChatFriendPop::onShieldCb(FriendModel& model) {
  // Posted only on success, because ChatRoom then removes the sender's messages from the list and
  // the queue.
  if (model.getCode() == code::kSuccess) notifications::post(kShielded, make<Box<std::string>>(message_->getUid()));
  finish(model, "shield_tip");
}

void ChatFriendPop::finish(const FriendModel& model, const char* successKey) {
  // The success text appears only if showFailure() returns false. The pop closes in both cases.
  if (!CommonTip::showFailure(model)) CommonTip::show(texts::friends(successKey));
  close();
}
