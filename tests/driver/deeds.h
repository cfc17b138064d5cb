#pragma once
#include "tests/driver/game_test.h"

// Returns the commands that have changed a club since it was created, in their order. Leaves out commands that only
// load data, although the server also updates the club when it handles them.
inline std::vector<std::string> deeds(GameTest& game) {
  const std::set<std::string> questions{"1145", "1165", "1297", "1354", "1420", "1742", "1904", "2277"};
  std::vector<std::string> names;
  for (const Json::Value& name : game.onServer("require('club/clubs').deeds"))
    if (!questions.contains(name.asString())) names.push_back(name.asString());
  return names;
}
