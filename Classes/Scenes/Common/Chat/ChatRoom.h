#pragma once
#include <deque>

#include "Model/Festivals/Envelope/ActivityRedEnvelopModel.h"
#include "Model/Festivals/Envelope/LegRedEnvModel.h"
#include "Model/Home/Chat/ChatMessageVo.h"
#include "Net/Pending.h"
#include "Scenes/Common/Chat/ChatKind.h"
#include "Scenes/Common/Pages/ScreenPage.h"
#include "engine/ui/editbox.h"

// Shows the newest messages of a channel, and an input below them. The owner loads and sends the messages; TeamChatRoom
// does so itself.
class ChatRoom : public ScreenPage {
 public:
  static constexpr int kMostRows = 51;

  explicit ChatRoom(const ChatKind& kind) : kind_(kind) {}
  bool init() override;
  void onEnter() override;

  void clear();                                      // call before all messages are loaded again
  void addMsgWithDic(const ChatMessages& messages);  // shows them all at once
  void pushMsg(const ChatMessages& messages);        // keeps them for popMsg(), which shows one at a time
  void popMsg();
  void updatePropNum(int horns);

  const std::string& getSendMsg() const { return editBox_->text(); }
  // Returns whether there is a text to send; otherwise a toast says why not. If no response came to a line, the server
  // may have it: the line is not sent again while all messages are being loaded ("asksAnew").
  bool hasSendMsg(bool asksAnew) const;
  void noteSent();  // call when the typed text is sent
  // Call with the response to the sent text. If no response came, the text is removed from the input as soon as it
  // appears in the list.
  void noteAnswer(const BaseModel& model);
  // Call after a text was sent: removes it from the input, but keeps what was typed behind it. Scrolls to the end of
  // the list, where the text will appear.
  void resetEditText();

 protected:
  bool mayBeSaid() const { return !line_.empty(); }

 private:
  void addInput();
  void takeLine();
  void lookForLine(const ChatMessages& messages);
  void createMsgWithVo(const Ref<ChatMessageVo>& message);
  void scrollToNewest(float seconds);
  void onScrolled();
  void shieldCalback(Object* uid);
  void updatePropNumCb() { updatePropNum(1); }  // a horn is only bought if none is left
  void openEnvelope(const ChatMessageVo& message);
  void onPhraseEnvelopeCb(LegRedEnvModel& model);
  void onDiamondEnvelopeCb();

  const ChatKind kind_;
  EditBox* editBox_ = nullptr;
  ListView* msgList_ = nullptr;
  Label* propLabel_ = nullptr;
  std::deque<Ref<ChatMessageVo>> queue_;
  std::string line_;                   // the text that was sent, until it is known whether the server has it
  int newest_ = 0, newestBefore_ = 0;  // number of the newest message; the same before line_ was sent
  // Whether the player has scrolled back, and whether the list has moved since the last popMsg().
  bool readsEarlier_ = false, moved_ = false;
  Pending<LegRedEnvModel> phraseEnvelope_;
  Pending<ActivityRedEnvelopModel> diamondEnvelope_;
  int envelopeId_ = 0;  // the diamond envelope that is being opened
};
