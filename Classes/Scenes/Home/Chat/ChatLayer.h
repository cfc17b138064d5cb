#pragma once
#include "Model/Home/Chat/ChatModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Chat/ChatWish.h"
#include "Scenes/Common/Pages/PlainTabs.h"
#include "Util/Team/ServerStamp.h"

class ChatRoom;
class ChatSendButton;

// The chat screen. The world's room and the club's room share their requests. The team's room is shown instead of both,
// and has its own requests.
class ChatLayer : public PlainTabs {
 public:
  explicit ChatLayer(const ChatWish& wish = {}) : wish_(wish) {}
  bool init() override;
  void onEnter() override;

 private:
  ChatRoom& world();
  ChatRoom& club();
  void requestNews();
  void onMsgInitCb(ChatModel& model);
  void onMsgPollingCb(ChatModel& model);
  void sendCallback();
  void onMsgSendCb(ChatModel& model);
  void takeNews(const ChatModel& model);
  void popMsg();
  void pollAfter(float seconds) { scheduleOnce(&ChatLayer::requestNews, seconds); }
  void contactCallback();

  const ChatWish wish_;
  ChatSendButton* sendBtn_ = nullptr;
  bool needMsgInit_ = true;
  ServerStamp loadedState_;  // when the messages were loaded
  int lineTab_ = 0;          // tab from which the last message was sent
  Pending<ChatModel> request_;
  const Ref<Pending<ChatModel>> send_ = make<Pending<ChatModel>>();
};
