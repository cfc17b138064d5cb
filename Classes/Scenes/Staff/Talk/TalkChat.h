#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "engine/ui/scroll.h"

// What manager and player say, as lines of a list.
class TalkChat {
 public:
  explicit TalkChat(ListView& list) : list_(list) {}
  void begin(const PlayerInstanceVo* player);  // anew, with his opening words
  void addManager(const std::string& words);
  void addPlayer(const PlayerInstanceVo* player, const std::string& words);  // none: an empty line
  void makeRoom(bool forThreeButtons);

 private:
  Widget& addLine();
  ListView& list_;
};
