#pragma once
#include "Model/Home/Chat/ChatMessageVo.h"
#include "Net/BaseModel.h"

// The world's and the club's chat. After the first answer, each brings only what has not been sent here yet.
class ChatModel : public BaseModel {
 public:
  FIELD(int, PropNum)  // the player's horns
  ChatMessages worldNewsDic, clubNewsDic;

  bool getMsgInit(Call<> done) { return post(1143, &ChatModel::onGetMsgCb, done, Quiet); }
  bool getMsgPolling(Call<> done) { return post(1145, &ChatModel::onGetMsgCb, done, Quiet); }
  // "type": 0 to the world, which costs a horn, 1 to the club. The line stands in its box until the answer comes.
  bool getMsgSend(int type, const std::string& desc, Call<> done) {
    return post(1144, {{"type", type}, {"desc", desc}}, &ChatModel::onGetMsgCb, done, Animated);
  }

 private:
  void onGetMsgCb(const Json::Value& data) {
    setPropNum(integer(data, "propNum"));
    readChatChannels(worldNewsDic, clubNewsDic, data, true);
  }
};
