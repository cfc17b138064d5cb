#pragma once
#include "Model/Home/Chat/ChatMessageVo.h"
#include "Net/BaseModel.h"

struct ChatCommands {
  int first = 0, poll = 0, send = 0;
  Parameters (*parameters)() = nullptr;  // parameters that all three commands have
};
inline constexpr ChatCommands kTeamChatCommands{.first = 1740, .poll = 1742, .send = 1741};

// Requests for a team's chat. Each kind of team has its own commands, but the responses are alike.
class TeamChatModel : public BaseModel {
 public:
  FIELD(int, PropNum, -1)  // number of the player's horns; -1: not in the response
  ChatMessages msgDic;

  bool getChatMsg(const ChatCommands& commands, Call<> done);
  bool getPollingMsg(const ChatCommands& commands, Call<> done);
  bool sendMsg(const ChatCommands& commands, const std::string& desc, Call<> done);

 private:
  void onGetMsgCb(const Json::Value& data);
};
