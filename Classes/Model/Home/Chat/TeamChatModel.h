#pragma once
#include "Model/Home/Chat/ChatMessageVo.h"
#include "Net/BaseModel.h"

struct ChatCommands {
  int first = 0, poll = 0, send = 0;
  Parameters (*parameters)() = nullptr;  // that all three carry
};
inline constexpr ChatCommands kTeamChatCommands{.first = 1740, .poll = 1742, .send = 1741};

// The chat of a team. Each kind of team has its own commands; the answers are alike.
class TeamChatModel : public BaseModel {
 public:
  FIELD(int, PropNum, -1)  // the player's horns; -1: not told
  ChatMessages msgDic;

  bool getChatMsg(const ChatCommands& commands, Call<> done);
  bool getPollingMsg(const ChatCommands& commands, Call<> done);
  bool sendMsg(const ChatCommands& commands, const std::string& desc, Call<> done);

 private:
  void onGetMsgCb(const Json::Value& data);
};
