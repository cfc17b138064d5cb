/*
 * Keeps a team chat up to date by requests that schedule each other. needMsgInit_ decides whether
 * the next one loads the whole list or only polls for news. Each accepted answer schedules the
 * next poll, and a sent message brings news in the same way.
 */
#include "Scenes/Common/Chat/TeamChatRoom.h"

#include "Data/Names/Codes.h"
#include "Scenes/Common/Chat/ChatSendButton.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Util/Team/UserData.h"

bool TeamChatRoom::init() {
  ChatRoom::init();
  sendBtn_ = add(make<ChatSendButton>(Tap{this, &TeamChatRoom::sendCallback}, team_.locksButton));
  return true;
}

void TeamChatRoom::onEnter() {
  ChatRoom::onEnter();
  scheduleUntilExit(kChatRowSeconds, &ChatRoom::popMsg);
  // Once set, the flag stays set until a first load succeeds or finds that there is no team.
  needMsgInit_ = needMsgInit_ || mayBeSaid();
  if (needMsgInit_)
    requestNews();
  else
    pollAfter(kFirstPollSeconds);
}

void TeamChatRoom::requestNews() {
  if (needMsgInit_) {
    request_.drop();  // the response to an open request may lack the newest messages
    request_.send(this, &TeamChatRoom::onMsgInitCb, &TeamChatModel::getChatMsg, team_.commands);
  } else {
    request_.send(this, &TeamChatRoom::onMsgPollingCb, &TeamChatModel::getPollingMsg, team_.commands);
  }
}

void TeamChatRoom::onMsgInitCb(TeamChatModel& model) {
  constexpr int kNotInTeam = 8349, kWithoutTeam = 1;
  const bool isOutside = team_.notesNoTeam && model.getCode() == kNotInTeam;
  needMsgInit_ = model.getCode() != code::kSuccess && !isOutside;
  // Codes below 1 are retried without a message. Other failures are shown and end the polling
  // until the page is entered again or a message is sent.
  if (model.getCode() < 1) return pollAfter(kPollSeconds);
  if (isOutside) return user().setCorpsStatus(kWithoutTeam);
  if (CommonTip::showFailure(model)) return;
  takeHorns(model);
  // The response replaces the rows, while polls add to them.
  clear();
  addMsgWithDic(model.msgDic);
  pollAfter(kFirstPollSeconds);
}

void TeamChatRoom::onMsgPollingCb(TeamChatModel& model) {
  if (model.getCode() < 1) return pollAfter(kPollSeconds);
  if (!CommonTip::showFailure(model)) takeNews(model);
}

void TeamChatRoom::sendCallback() {
  // One message at a time: a tap during an open send is ignored.
  if (send_.waiting() || !hasSendMsg(needMsgInit_ && request_.waiting())) return;
  if (send_.send(this, &TeamChatRoom::onMsgSendCb, &TeamChatModel::sendMsg, team_.commands, getSendMsg())) noteSent();
}

void TeamChatRoom::onMsgSendCb(TeamChatModel& model) {
  noteAnswer(model);
  if (model.getCode() == code::kNoItems) return void(OutOfResPop::show(model));
  if (CommonTip::showFailure(model)) return;
  resetEditText();
  if (team_.coolsDown) sendBtn_->startTimer();
  takeNews(model);
}

void TeamChatRoom::takeNews(const TeamChatModel& model) {
  takeHorns(model);
  pushMsg(model.msgDic);
  pollAfter(kPollSeconds);
}

void TeamChatRoom::takeHorns(const TeamChatModel& model) {
  // A negative number leaves the shown count as it is.
  if (model.getPropNum() >= 0) updatePropNum(model.getPropNum());
}
