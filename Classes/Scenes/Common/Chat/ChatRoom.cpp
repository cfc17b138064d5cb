/*
 * Shows chat messages as rows and keeps track of a sent text until its fate is known. Messages
 * arrive through addMsgWithDic(), which adds rows at once, or through pushMsg(), which fills
 * queue_ for popMsg(). Both first look among them for line_, the text noted by noteSent(), and
 * take it out of the input when it is found. readsEarlier_ keeps popMsg() from scrolling to the
 * end while the player reads older rows.
 */
#include "Scenes/Common/Chat/ChatRoom.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Chat/ChatFriendPop.h"
#include "Scenes/Common/Chat/ChatRow.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

bool ChatRoom::init() {
  msgList_ = addList(72);
  msgList_->setName("messages");
  msgList_->onScroll(this, &ChatRoom::onScrolled);
  addInput();
  observe(ChatFriendPop::kShielded, &ChatRoom::shieldCalback);
  return true;
}

void ChatRoom::addInput() {
  const float y = bottom() + 26;
  if (kind_.horns) {
    add(make<Sprite>("laba.png"), 40, y);
    propLabel_ = add(make<Label>("x0", 20.0f, Color{240, 255, 0}), 108, y - 10);
    propLabel_->setAnchor(1, 0.5f);
    propLabel_->setName("horns");
    editBox_ = add(make<EditBox>(Size{401, 49}, "worldtext.png"), 320, y);
  } else {
    editBox_ = add(make<EditBox>(Size{499, 49}, "clubtext.png"), 270, y);
  }
  const bool speaks = user().teamInfo.getLevel() >= kChatLevel;
  editBox_->setName("input");
  editBox_->setMode(EditBox::Mode::SingleLine);
  editBox_->setFont(20, colors::black);
  editBox_->setPlaceholder(texts::popup(speaks ? "senddefault" : "senddefault2"), 20, {166, 166, 166});
  editBox_->setEnabled(speaks);
}

void ChatRoom::onEnter() {
  ScreenPage::onEnter();
  if (kind_.horns) observe("updatePropNum", &ChatRoom::updatePropNumCb);
  msgList_->scrollToEnd();
}

void ChatRoom::updatePropNum(int horns) {
  if (propLabel_) propLabel_->setText(formatted("x%d", horns));
}

bool ChatRoom::hasSendMsg(bool asksAnew) const {
  // The input may have grown since: if line_ is "hello", then "hello all" is held back, too.
  const bool isUnsure = asksAnew && mayBeSaid() && getSendMsg().starts_with(line_);
  if (getSendMsg().empty())
    CommonTip::show(texts::popup("sendnull"));
  else if (isUnsure)
    CommonTip::show("请重新确认");
  return !getSendMsg().empty() && !isUnsure;
}

void ChatRoom::noteSent() {
  // A repeat keeps newestBefore_ from the first attempt, so a message from either attempt is
  // recognized.
  if (line_ == getSendMsg()) return;  // the same line is sent again
  line_ = getSendMsg();
  newestBefore_ = newest_;
}

void ChatRoom::noteAnswer(const BaseModel& model) {
  // After a refusal the line can't appear in the list, so it may be sent anew. Any other code
  // keeps line_, and lookForLine() can still find it.
  if (model.getCode() > 0 && model.getCode() != code::kSuccess) line_.clear();
}

void ChatRoom::takeLine() {
  // If "hello" was sent and the input now holds "hello all", " all" remains. If the beginning was
  // changed, the input stays as it is.
  if (editBox_->text().starts_with(line_)) editBox_->setText(editBox_->text().substr(line_.size()));
  line_.clear();
}

void ChatRoom::lookForLine(const ChatMessages& messages) {
  for (auto [id, message] : messages) {
    newest_ = std::max(newest_, message.getNewsId());
    // The number tells the sent line from an older, equal one: with newestBefore_ at 40, the
    // player's own "hi" with number 38 is ignored, and 41 counts. takeLine() empties line_, so a
    // second match takes nothing more.
    if (mayBeSaid() && message.getNewsId() > newestBefore_ && message.getUid() == user().getUid() &&
        message.getDesc() == line_)
      takeLine();
  }
}

// ---- rows

void ChatRoom::createMsgWithVo(const Ref<ChatMessageVo>& message) {
  msgList_->append(make<ChatRow>(message, kind_, ChatRow::EnvelopeTap{this, &ChatRoom::openEnvelope}));
}

void ChatRoom::clear() {
  queue_.clear();
  msgList_->removeAll();
}

void ChatRoom::addMsgWithDic(const ChatMessages& messages) {
  lookForLine(messages);
  // Leaves out messages from the front: 60 messages give 9, so the first nine are skipped and 51
  // become rows. With 51 or fewer, none is skipped.
  int tooOld = messages.count() - kMostRows;
  for (auto [id, message] : messages)
    if (tooOld-- <= 0) createMsgWithVo(Ref(&message));
  scrollToNewest(0);
}

// If messages arrive faster than rows are added, the oldest ones are never shown.
void ChatRoom::pushMsg(const ChatMessages& messages) {
  constexpr size_t kMostWaiting = 2 * kMostRows;
  lookForLine(messages);
  for (auto [id, message] : messages) queue_.emplace_back(&message);
  while (queue_.size() > kMostWaiting) queue_.pop_front();
}

void ChatRoom::onScrolled() {
  moved_ = true;
  readsEarlier_ = readsEarlier_ || msgList_->isDragging();
}

// If the player has scrolled back, the visible rows stay where they are. New rows are added below while the list is at
// rest.
void ChatRoom::popMsg() {
  constexpr float kNearEnd = 60;  // distance from the end of the list: about one row
  const bool moves = std::exchange(moved_, false);
  // The player counts as reading back until the room is off stage, or the list has come to rest
  // within 60 of its end.
  readsEarlier_ = readsEarlier_ && isOnStage() && (moves || msgList_->innerPosition().y < -kNearEnd);
  // While the player reads back, up to 3 * 51 = 153 rows may pile up, since cutting rows at the
  // top is left to scrollToNewest(). Further messages wait in queue_.
  if (queue_.empty() || (readsEarlier_ && (moves || msgList_->count() >= 3 * kMostRows))) return;
  createMsgWithVo(queue_.front());
  queue_.pop_front();
  if (!readsEarlier_) scrollToNewest(isOnStage() ? kChatRowSeconds : 0);
}

void ChatRoom::scrollToNewest(float seconds) {
  while (msgList_->count() > kMostRows) msgList_->removeRow(0);
  msgList_->scrollToEnd(seconds);
  readsEarlier_ = false;
}

void ChatRoom::resetEditText() {
  takeLine();
  // The waiting messages become rows first, so that the list ends with the newest one when it
  // scrolls there.
  for (; !queue_.empty(); queue_.pop_front()) createMsgWithVo(queue_.front());
  scrollToNewest(0);
}

void ChatRoom::shieldCalback(Object* uid) {
  const auto* sender = as<Box<std::string>>(uid);
  if (!sender) return;
  // Waiting messages have to go as well, or popMsg() would add them later.
  std::erase_if(queue_, [&](const Ref<ChatMessageVo>& message) { return message->getUid() == sender->value; });
  // Runs backwards, because removing a row changes the index of the rows behind it.
  for (int i = msgList_->count() - 1; i >= 0; --i)
    if (static_cast<ChatRow*>(msgList_->row(i))->message().getUid() == sender->value) msgList_->removeRow(i);
  msgList_->scrollToEnd();
}

// ---- red envelopes

void ChatRoom::openEnvelope(const ChatMessageVo& message) {
  const int id = message.getNewsId();
  // envelopeId_ changes only if ask() returns true, so it stays with the request that
  // onDiamondEnvelopeCb() answers.
  if (message.isPhraseEnvelope())
    phraseEnvelope_.ask(this, &ChatRoom::onPhraseEnvelopeCb, &LegRedEnvModel::showRedEnvInfo, kind_.envelopeChannel,
                        id);
  else if (diamondEnvelope_.ask(this, &ChatRoom::onDiamondEnvelopeCb, &ActivityRedEnvelopModel::openRedEnvelope,
                                ActivityRedEnvelopModel::kFromChat, id))
    envelopeId_ = id;
}

void ChatRoom::onPhraseEnvelopeCb(LegRedEnvModel& model) { openScreen("LegRedEnvPop", model.detailVo); }

void ChatRoom::onDiamondEnvelopeCb() {
  openScreen("ActivityRedEnvelopePop",
             RedEnvelopeWish{.entryType = ActivityRedEnvelopModel::kFromChat, .chatId = envelopeId_});
}
