#pragma once
#include <array>

#include "Scenes/Leagues/Competition/BracketKind.h"
#include "Scenes/Leagues/Competition/ClubPreview.h"
#include "engine/ui/widgets.h"

// The knock-out bracket of eight clubs; its position is its middle. A tap on a score replays the match, a tap on a club
// previews its next match.
//   bracket_ = add(make<EightToOneView>(bracket::kChampions), 320, y);
//   bracket_->updateData(tiesOf(model.fusaiDic1));
// The places are named "tie 1" to "tie 8"; their parts are "home", "away", "leg 1", "leg 2", "home goes on" and "away
// goes on".
class EightToOneView : public PointWidget {
 public:
  explicit EightToOneView(const BracketKind& kind);
  void updateData(const Ties& ties);  // places without a tie are empty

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
