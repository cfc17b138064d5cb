#pragma once
#include <string>

#include "engine/base/call.h"
#include "engine/base/dictionary.h"

struct EquipmentInstanceVo;
struct PlayerInstanceVo;

// What tables and requests need to know of the user's own club.
struct OwnClub {
  int level, icon, helpStep;
  long long serverTime;                                 // seconds since 1970
  const Dictionary<PlayerInstanceVo>& academy;          // by player id
  const Dictionary<EquipmentInstanceVo>& equipment;     // by its id
  const Dictionary<Dictionary<Box<long long>>>& souls;  // by the host's id: slot -> the soul's id
};

// The floors above put their answers here.
struct Given {
  OwnClub (*club)() = nullptr;
  void (*answerLost)() = nullptr;  // of an order: what is held of the club may be wrong from now on
  Call<std::string&> tapped;       // a tap orders something: with a text, which it reads, it waits
  std::string (*text)(std::string_view fileName, std::string_view key) = nullptr;  // of the game's text tables
};
inline Given given;
