/*
 * Sends the chat commands that the caller supplies in ChatCommands, so one model can serve
 * different kinds of teams. A first fetch, a poll and a sent message all end in onGetMsgCb(),
 * which replaces the contents of msgDic.
 */
#include "Model/Home/Chat/TeamChatModel.h"

namespace {

Parameters parametersOf(const ChatCommands& commands) {
  return commands.parameters ? commands.parameters() : Parameters{};
}

}  // namespace

bool TeamChatModel::getChatMsg(const ChatCommands& commands, Call<> done) {
  return post(commands.first, parametersOf(commands), &TeamChatModel::onGetMsgCb, done);
}

bool TeamChatModel::getPollingMsg(const ChatCommands& commands, Call<> done) {
  return post(commands.poll, parametersOf(commands), &TeamChatModel::onGetMsgCb, done, Quiet);
}

bool TeamChatModel::sendMsg(const ChatCommands& commands, const std::string& desc, Call<> done) {
  Parameters parameters = parametersOf(commands);
  parameters.set({"desc", desc});
  return post(commands.send, parameters, &TeamChatModel::onGetMsgCb, done);
}

void TeamChatModel::onGetMsgCb(const Json::Value& data) {
  // A response without horns keeps the earlier count, which is -1 until one arrives.
  if (!member(data, "propNum").isNull()) setPropNum(integer(data, "propNum"));
  readChatMessages(msgDic, list(data, "list"));
}
