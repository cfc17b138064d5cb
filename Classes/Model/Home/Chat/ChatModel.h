#pragma once
#include "Model/Home/Chat/ChatMessageVo.h"
#include "Net/BaseModel.h"

// Requests for the world's and the club's chat. After the first response, each one has only the messages that are new
// since the last.
class ChatModel : public BaseModel {
 public:
  FIELD(int, PropNum)  // number of the player's horns
  ChatMessages worldNewsDic, clubNewsDic;

  bool getMsgInit(Call<> done) { return post(1143, &ChatModel::onGetMsgCb, done, Quiet); }
  bool getMsgPolling(Call<> done) { return post(1145, &ChatModel::onGetMsgCb, done, Quiet); }
  // "type" is 0 for the world, which costs a horn, or 1 for the club. The text stays in the input box until the
  // response comes.
  bool getMsgSend(int type, const std::string& desc, Call<> done) {
    return post(1144, {{"type", type}, {"desc", desc}}, &ChatModel::onGetMsgCb, done, Animated);
  }

 private:
  void onGetMsgCb(const Json::Value& data) {
    setPropNum(integer(data, "propNum"));
    readChatChannels(worldNewsDic, clubNewsDic, data, true);
  }
};
