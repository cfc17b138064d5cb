#pragma once
#include "Model/Countries/TopMatch/TopMatchRecords.h"
#include "engine/ui/widgets.h"

// Eight clubs and their seven matches, in the layout of preliminary and knock-out.
class TopMatchBracket : public Object {
 public:
  explicit TopMatchBracket(Widget& form);
  void show(const Dictionary<TopMatchMatchVo>& matches);  // one that is missing leaves its places as they are
  Call<const Ref<TopMatchMatchVo>&> onMatch;              // tapped

  // The match that comes first when the round has come so far: the player's own if he has one. 0: none.
  static int firstMatch(int round, const Dictionary<TopMatchMatchVo>& matches);

 private:
  void matchInfoClick(Widget* place);
  void showSide(int place, const TopMatchMatchVo& match);

  Widget& form_;
  Dictionary<TopMatchMatchVo> matches_;
};

bool playsIn(const std::string& uid, const TopMatchMatchVo& match);
inline bool homeHasWon(const TopMatchMatchVo& match) { return match.getHomeScore() > match.getVisitingScore(); }
