#pragma once
#include "Model/Games/Trivia/ActivityFootballTriviaModel.h"
#include "engine/ui/widgets.h"

// The scores that win goods, over a bar that fills from the first to the last.
class TriviaTiers : public Widget {
 public:
  void show(const Dictionary<TriviaAwardVo>& awards, int score);
  static float percent(const Dictionary<TriviaAwardVo>& awards, int score);

  Call<int> onAward;  // gets the index of the award

 private:
  void tapped(Widget* award) { onAward(award->tag()); }
};
