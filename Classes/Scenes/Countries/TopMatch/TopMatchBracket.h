#pragma once
#include "Model/Countries/TopMatch/TopMatchRecords.h"
#include "engine/ui/widgets.h"

// The bracket of preliminary and knock-out: eight clubs and their seven matches. Controls widgets of the screen's
// layout.
class TopMatchBracket : public Object {
 public:
  explicit TopMatchBracket(Widget& form);
  void show(const Dictionary<TopMatchMatchVo>& matches);  // a missing match leaves its widgets as they are
  Call<const Ref<TopMatchMatchVo>&> onMatch;              // called when a match is tapped

  // Returns the number of the match to show first in a round: the player's own, or the first of the round. 0: unknown
  // round.
  static int firstMatch(int round, const Dictionary<TopMatchMatchVo>& matches);

 private:
  void matchInfoClick(Widget* place);
  void showSide(int place, const TopMatchMatchVo& match);

  Widget& form_;
  Dictionary<TopMatchMatchVo> matches_;
};

bool playsIn(const std::string& uid, const TopMatchMatchVo& match);
inline bool homeHasWon(const TopMatchMatchVo& match) { return match.getHomeScore() > match.getVisitingScore(); }
