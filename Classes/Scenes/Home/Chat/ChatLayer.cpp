/*
 * Loads the chat, polls for news and sends lines for the world's and the club's room. Entering
 * starts a full load if none has succeeded yet or the last one is old; after that requestNews()
 * polls, and each good answer schedules the next poll. Answers to polls and to sent lines both end
 * in takeNews(), which feeds the two rooms. Their lines are then taken one step at a time by the
 * popMsg() timer. With teamOnly, neither of these rooms exists, so only the first load is sent.
 */
#include "Scenes/Home/Chat/ChatLayer.h"

#include "Control/Doors.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Chat/ChatSendButton.h"
#include "Scenes/Common/Chat/TeamChatRoom.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Start/Setting/ContactPop.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/single.h"

namespace {

const Door chatDoor{"ChatLayer", [](const ChatWish& wish) { return make<ChatLayer>(wish); }};

// The requests that send lines of chat. They outlive their pages, since an order whose model is destroyed before the
// response counts as lost. Each page has its own, so that none waits for the line of an earlier page.
struct SentLines : Object {
  void purgeSelf() { requests.clear(); }
  std::vector<Ref<Pending<ChatModel>>> requests;
};

}  // namespace

bool ChatLayer::init() {
  if (wish_.teamOnly) {
    setPlainTabs({{ChatWish::kTeam, "zd", pageOf<TeamChatRoom>(TeamChatKind{kTeamChatCommands, kTeamChat})}},
                 ChatWish::kTeam);
  } else {
    setPlainTabs({{ChatWish::kWorld, "shijie", pageOf<ChatRoom>(kWorldChat)},
                  {ChatWish::kClub, "gh", pageOf<ChatRoom>(kClubChat)}},
                 wish_.tab);
    // Created only with the world's and the club's rooms; in the team's room sendBtn_ stays null.
    sendBtn_ = add(make<ChatSendButton>(Tap{this, &ChatLayer::sendCallback}), Vec{}, 1);
  }
  if (AuditUtil::getInstance()->getAuditFlag() == 0)
    addBarButton(*this, GmControl::createImageButton("btn_text_lxkf.png", {this, &ChatLayer::contactCallback}),
                 "contact", 560);
  return true;
}

ChatRoom& ChatLayer::world() { return *page<ChatRoom>(ChatWish::kWorld); }
ChatRoom& ChatLayer::club() { return *page<ChatRoom>(ChatWish::kClub); }

// The first request also marks the chat as read, so it is sent even if only the team's room is shown.
void ChatLayer::onEnter() {
  PlainTabs::onEnter();
  needMsgInit_ = needMsgInit_ || loadedState_.isOld();
  if (needMsgInit_)
    requestNews();
  else if (!wish_.teamOnly)
    pollAfter(kFirstPollSeconds);
  if (!wish_.teamOnly) scheduleUntilExit(kChatRowSeconds, &ChatLayer::popMsg);
}

void ChatLayer::requestNews() {
  if (needMsgInit_) {
    request_.drop();  // the open request may return without the newest messages
    request_.send(this, &ChatLayer::onMsgInitCb, &ChatModel::getMsgInit);
  } else if (!wish_.teamOnly) {
    request_.send(this, &ChatLayer::onMsgPollingCb, &ChatModel::getMsgPolling);
  }
}

void ChatLayer::onMsgInitCb(ChatModel& model) {
  // Anything but success keeps the flag set, so the next request is a full load again.
  needMsgInit_ = model.getCode() != code::kSuccess;
  if (model.getCode() < 1) return pollAfter(kPollSeconds);
  // No poll is scheduled after a failure that has been shown. Polling resumes when the screen is
  // entered again or a sent line succeeds.
  if (CommonTip::showFailure(model)) return;
  loadedState_.note();
  TipUtil::getInstance()->setChatMsgNum(0);
  // world() and club() have no page to return in this case, so this must come before them.
  if (wish_.teamOnly) return;
  world().updatePropNum(model.getPropNum());
  // A full load replaces what is shown; without clearing, lines already there would appear twice.
  world().clear();
  club().clear();
  world().addMsgWithDic(model.worldNewsDic);
  club().addMsgWithDic(model.clubNewsDic);
  pollAfter(kFirstPollSeconds);
}

void ChatLayer::onMsgPollingCb(ChatModel& model) {
  if (model.getCode() < 1) return pollAfter(kPollSeconds);
  if (!CommonTip::showFailure(model)) takeNews(model);
}

void ChatLayer::sendCallback() {
  ChatRoom& room = *page<ChatRoom>(currentTab());
  // Only one line can be on its way at a time. The room is also told whether the first load is
  // still open.
  if (send_->waiting() || !room.hasSendMsg(needMsgInit_ && request_.waiting())) return;
  if (!send_->send(this, &ChatLayer::onMsgSendCb, &ChatModel::getMsgSend, currentTab(), room.getSendMsg())) return;
  std::vector<Ref<Pending<ChatModel>>>& sent = single<SentLines>()->requests;
  // Requests that have been answered are removed here, so the list doesn't grow with each line
  // sent.
  std::erase_if(sent, [](const auto& request) { return !request->waiting(); });
  sent.push_back(send_);
  room.noteSent();
  // The player may change tabs before the answer comes, so the answer goes to the room noted here.
  lineTab_ = currentTab();
}

void ChatLayer::onMsgSendCb(ChatModel& model) {
  ChatRoom& room = *page<ChatRoom>(lineTab_);
  room.noteAnswer(model);
  if (model.getCode() == code::kNoItems) {
    // The pop belongs to the world's room and is left out if the player has moved to another tab.
    // The text stays in the field, since it is cleared only after success.
    if (currentTab() == ChatWish::kWorld) OutOfResPop::show(model);
    return;
  }
  if (CommonTip::showFailure(model)) return;
  room.resetEditText();
  sendBtn_->startTimer();
  takeNews(model);
}

void ChatLayer::takeNews(const ChatModel& model) {
  world().updatePropNum(model.getPropNum());
  world().pushMsg(model.worldNewsDic);
  club().pushMsg(model.clubNewsDic);
  // A line can be sent before the first load has succeeded. The load is then requested at once
  // instead of after a pause.
  if (needMsgInit_)
    requestNews();
  else
    pollAfter(kPollSeconds);
}

void ChatLayer::popMsg() {
  world().popMsg();
  club().popMsg();
}

void ChatLayer::contactCallback() { Pop::show<ContactPop>(); }
