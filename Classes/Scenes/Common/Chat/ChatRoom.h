#pragma once
#include <deque>

#include "Model/Festivals/Envelope/ActivityRedEnvelopModel.h"
#include "Model/Festivals/Envelope/LegRedEnvModel.h"
#include "Model/Home/Chat/ChatMessageVo.h"
#include "Net/Pending.h"
#include "Scenes/Common/Chat/ChatKind.h"
#include "Scenes/Common/Pages/ScreenPage.h"
#include "engine/ui/editbox.h"

// The newest messages of a channel above the line that the player types into. Its owner asks the server and feeds it;
// TeamChatRoom is one that does so itself.
class ChatRoom : public ScreenPage {
 public:
  static constexpr int kMostRows = 51;

  explicit ChatRoom(const ChatKind& kind) : kind_(kind) {}
  bool init() override;
  void onEnter() override;

  void clear();                                      // before all is told anew
  void addMsgWithDic(const ChatMessages& messages);  // all at once
  void pushMsg(const ChatMessages& messages);        // they wait for popMsg()
  void popMsg();
  void updatePropNum(int horns);

  const std::string& getSendMsg() const { return editBox_->text(); }
  // Tells the player when not. While all is asked anew, a line whose answer was lost may have been said.
  bool hasSendMsg(bool asksAnew) const;
  void noteSent();                          // what is written goes out now
  void noteAnswer(const BaseModel& model);  // to it; after none, the line leaves the box once it is among the news
  // After it was sent: the list shows where it will appear. The next line may have been begun meanwhile, also right
  // behind it.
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
  void updatePropNumCb() { updatePropNum(1); }  // one is bought only when none is left
  void openEnvelope(const ChatMessageVo& message);
  void onPhraseEnvelopeCb(LegRedEnvModel& model);
  void onDiamondEnvelopeCb();

  const ChatKind kind_;
  EditBox* editBox_ = nullptr;
  ListView* msgList_ = nullptr;
  Label* propLabel_ = nullptr;
  std::deque<Ref<ChatMessageVo>> queue_;
  std::string line_;                           // that was sent, until its answer comes
  int newest_ = 0, newestBefore_ = 0;          // message; that before the line
  bool readsEarlier_ = false, moved_ = false;  // the list, since a row last could come in
  Pending<LegRedEnvModel> phraseEnvelope_;
  Pending<ActivityRedEnvelopModel> diamondEnvelope_;
  int envelopeId_ = 0;  // of the diamond envelope
};
