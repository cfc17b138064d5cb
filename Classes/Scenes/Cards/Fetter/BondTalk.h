#pragma once
#include <deque>

#include "Model/Cards/Reinforce/ReinforceRecords.h"
#include "engine/ui/scroll.h"

struct TalkDescVo {
  enum class Speaker { Manager = 1, Player } type;
  std::string desc;
};

// What the manager and a player say about the gifts, line by line in a list.
class BondTalk : public Object {
 public:
  explicit BondTalk(ListView& list) : list_(list) {}

  void begin(int playerId);  // empties and hides the list
  void queue(const PlayerFetterTalkVo& talk);
  void showNextLine();
  void scrollToLast();
  int lastPlayerTalkId() const { return lastPlayerTalkId_; }

 private:
  void addManager(Widget& row) const;
  void addPlayer(Widget& row) const;

  ListView& list_;
  std::deque<TalkDescVo> waiting_;
  int playerId_ = 0, lastPlayerTalkId_ = 0;
};
