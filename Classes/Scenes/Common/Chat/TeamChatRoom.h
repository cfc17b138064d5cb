#pragma once
#include "Model/Home/Chat/TeamChatModel.h"
#include "Scenes/Common/Chat/ChatRoom.h"

class ChatSendButton;

// The commands, the look and the rules of a TeamChatRoom.
struct TeamChatKind {
  ChatCommands commands;
  ChatKind room;
  bool coolsDown = true;
  bool locksButton = true;  // below the team level for the chat; the input is always locked there
  // If the first response is "you have no team", stores this in the team state and shows no message.
  bool notesNoTeam = true;
};

// A complete chat page with its send button. It loads new messages while it is on stage.
//   constexpr TeamChatKind kNationChat{.commands = {.first = 1902, .poll = 1904, .send = 1903},
//                                      .room = {.serverMarks = true}, .coolsDown = false};
//   setTabs({{kChat, "lt", pageOf<TeamChatRoom>(kNationChat)} ...
class TeamChatRoom : public ChatRoom {
 public:
  explicit TeamChatRoom(const TeamChatKind& kind) : ChatRoom(kind.room), team_(kind) {}
  bool init() override;
  void onEnter() override;

 private:
  void requestNews();
  void onMsgInitCb(TeamChatModel& model);
  void onMsgPollingCb(TeamChatModel& model);
  void sendCallback();
  void onMsgSendCb(TeamChatModel& model);
  void takeNews(const TeamChatModel& model);
  void takeHorns(const TeamChatModel& model);
  void pollAfter(float seconds) { scheduleOnce(&TeamChatRoom::requestNews, seconds); }

  const TeamChatKind team_;
  ChatSendButton* sendBtn_ = nullptr;
  bool needMsgInit_ = true;
  Pending<TeamChatModel> request_, send_;
};
