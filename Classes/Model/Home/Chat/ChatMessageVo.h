#pragma once
#include "Data/Records/TeamRecords.h"

struct ChatMessageVo : BaseObject {
  FIELD(int, NewsId)
  FIELD(std::string, Uid)  // "server-uid"; "0": the system
  FIELD(std::string, TeamName)
  FIELD(int, TeamIcon)
  FIELD(int, Level)
  FIELD(int, Privilege)
  FIELD(std::string, Time)
  FIELD(std::string, Desc)
  FIELD(int, LeagueRank)
  FIELD(int, GuildStatus)
  FIELD(int, Channel)  // with the server's number: only where a team spans servers
  FIELD(int, Sid)
  FIELD(int, Type)
  FIELD(int, Jump)                    // where a notice leads; below 1 nowhere
  Dictionary<HonourInfoVo> honorDic;  // by id

  bool isNotice() const { return mType == 1; }
  bool isDiamondEnvelope() const { return mType == 2 || mType == 3; }
  bool isPhraseEnvelope() const { return mType == 50000 || mType == 50001; }
};

using ChatMessages = Dictionary<ChatMessageVo>;  // by id, oldest first

// What a list tells beyond the members that all messages have.
struct ChatMembers {
  bool guild = true, server = true, honours = true;
};
void readChatMessages(ChatMessages& messages, const Json::Value& entries, ChatMembers members = {});

// The two channels of one's own server come together.
void readChatChannels(ChatMessages& world, ChatMessages& club, const Json::Value& data, bool honours);
