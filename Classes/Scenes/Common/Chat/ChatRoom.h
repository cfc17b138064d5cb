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
  bool hasSendMsg() const;  // tells the player when not
  // After it was sent: the list shows where it will appear. The next line may have been begun meanwhile, also right
  // behind it.
  void resetEditText(const std::string& sent);

 private:
  void addInput();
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
  bool readsEarlier_ = false, moved_ = false;  // the list, since a row last could come in
  Pending<LegRedEnvModel> phraseEnvelope_;
  Pending<ActivityRedEnvelopModel> diamondEnvelope_;
  int envelopeId_ = 0;  // of the diamond envelope
};
