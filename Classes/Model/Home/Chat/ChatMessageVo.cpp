/*
 * Turns the message lists of a response into dictionaries keyed by news id. One reader serves the
 * chats of the world, the club and teams: ChatMembers tells it which optional members a list has,
 * and a skipped member keeps the value of a fresh record.
 */
#include "Model/Home/Chat/ChatMessageVo.h"

#include "engine/base/json.h"

void readChatMessages(ChatMessages& messages, const Json::Value& entries, ChatMembers members) {
  static constexpr FieldOf<ChatMessageVo> kMessage[] = {
      FIELDS(ChatMessageVo, NewsId, Uid, TeamName, TeamIcon, Level, Privilege, Time, Desc, LeagueRank, Type, Jump)};
  static constexpr FieldOf<ChatMessageVo> kServer[] = {FIELDS(ChatMessageVo, Channel, Sid)};
  // Starts over, so an empty list leaves no messages from an earlier response.
  messages.clear();
  for (const Json::Value& entry : entries) {
    const auto message = make<ChatMessageVo>();
    read(*message, entry, kMessage);
    if (members.guild) message->setGuildStatus(integer(entry, "guildStatus"));
    if (members.server) read(*message, entry, kServer);
    if (members.honours) readList(message->honorDic, list(entry, "honorList"), kHonourInfo, &HonourInfoVo::mId);
    messages.set(message->getNewsId(), message);
  }
}

void readChatChannels(ChatMessages& world, ChatMessages& club, const Json::Value& data, bool honours) {
  readChatMessages(world, list(data, "worldNewsList"), {.server = false, .honours = honours});
  readChatMessages(club, list(data, "clubNewsList"), {.guild = false, .server = false, .honours = honours});
}
