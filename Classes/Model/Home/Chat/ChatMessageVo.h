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
  FIELD(int, Channel)  // set, like Sid, only in the chat of teams with clubs from several servers
  FIELD(int, Sid)
  FIELD(int, Type)
  FIELD(int, Jump)                    // number of the screen to which a notice leads; below 1: none
  Dictionary<HonourInfoVo> honorDic;  // by id

  bool isNotice() const { return mType == 1; }
  bool isDiamondEnvelope() const { return mType == 2 || mType == 3; }
  bool isPhraseEnvelope() const { return mType == 50000 || mType == 50001; }
};

using ChatMessages = Dictionary<ChatMessageVo>;  // by id, oldest first

// The members that only some lists of messages have.
struct ChatMembers {
  bool guild = true, server = true, honours = true;
};
void readChatMessages(ChatMessages& messages, const Json::Value& entries, ChatMembers members = {});

// Reads the chats of the world and of the club, which come in one response.
void readChatChannels(ChatMessages& world, ChatMessages& club, const Json::Value& data, bool honours);
