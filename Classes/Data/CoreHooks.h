#pragma once
#include <string>

#include "engine/base/call.h"
#include "engine/base/dictionary.h"

struct EquipmentInstanceVo;
struct PlayerInstanceVo;

// The data of the user's own club that tables and requests need.
struct OwnClub {
  int level, icon, helpStep;
  long long serverTime;                                 // seconds since 1970
  const Dictionary<PlayerInstanceVo>& academy;          // by player id
  const Dictionary<EquipmentInstanceVo>& equipment;     // by its id
  const Dictionary<Dictionary<Box<long long>>>& souls;  // by the host's id: slot -> the soul's id
};

// Functions that the upper layers of the game provide for tables and requests.
struct CoreHooks {
  OwnClub (*club)() = nullptr;
  // The response to an order was lost, so the stored data of the club may be wrong from now on.
  void (*answerLost)() = nullptr;
  // A tap is about to send an order. If the callback sets the text, the order is refused, and the text says why.
  Call<std::string&> tapped;
  // Returns a text from the game's text tables.
  std::string (*text)(std::string_view fileName, std::string_view key) = nullptr;
};
inline CoreHooks coreHooks;
