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

// How it went with a question.
struct Answered {
  Object* asker;             // the screen, or the part of one; none: it is gone, or was none
  std::string_view address;  // by which the question is known again
  int code;                  // 200: success; above 0: refused; else nothing came, or nothing could be read
  bool isByTap;              // else it was asked on entry, after a deed, at the end of a countdown
  bool isAwaited;            // no quiet question
};

// The floors above put their answers here.
struct Given {
  OwnClub (*club)() = nullptr;
  // What is held of the club may be wrong from now on.
  void (*answerLost)(bool isByTap) = nullptr;
  Call<std::string&> tapped;       // a tap pays or changes something: with a text, which it reads, it waits
  Call<const Answered&> answered;  // whatever was asked
  std::string (*text)(std::string_view fileName, std::string_view key) = nullptr;  // of the game's text tables
};
inline Given given;
