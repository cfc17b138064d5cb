#pragma once
#include <array>

#include "Scenes/Leagues/Competition/BracketKind.h"
#include "Scenes/Leagues/Competition/ClubPreview.h"
#include "engine/ui/widgets.h"

// The knock-out bracket of eight clubs, placed by its middle in a screen of widgets. A tap on a score replays the
// match, one on a club previews its next.
//   bracket_ = add(make<EightToOneView>(bracket::kChampions), 320, y);
//   bracket_->updateData(tiesOf(model.fusaiDic1));
// Its places are called "tie 1" to "tie 8"; they hold "home", "away", "leg 1", "leg 2", "home goes on", "away goes on".
class EightToOneView : public PointWidget {
 public:
  explicit EightToOneView(const BracketKind& kind);
  void updateData(const Ties& ties);  // a place without a tie is empty

 private:
  static constexpr int kPlaces = 8;
  struct Round;
  void showMatch(Widget& place, const Round& round, const Tie& tie);
  void addClub(Widget& place, const Fixture::Side& side, float y) const;
  void addLeg(Widget& place, const Tie& tie, int number);
  void addBadge(Widget& place, const Fixture::Side& side, float y) const;
  void addMask(Widget& place, const char* name, const std::string& uid, float y);
  void showWinner(Widget& place, const Fixture::Side& winner);
  void timeBkgTouch(Widget* leg);

  BracketKind kind_;
  std::array<Widget*, kPlaces> places_;
  ClubPreview preview_;
};
