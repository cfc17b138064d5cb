#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "engine/ui/scroll.h"

// The words of manager and player, as lines of a list.
class TalkChat {
 public:
  explicit TalkChat(ListView& list) : list_(list) {}
  void begin(const PlayerInstanceVo* player);  // clears the list, and adds the player's opening words
  void addManager(const std::string& words);
  void addPlayer(const PlayerInstanceVo* player, const std::string& words);  // null: adds an empty line
  void makeRoom(bool forThreeButtons);

 private:
  Widget& addLine();
  ListView& list_;
};
