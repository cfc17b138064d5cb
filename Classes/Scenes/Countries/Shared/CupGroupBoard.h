#pragma once
#include "Model/Countries/Shared/CupRecords.h"
#include "engine/ui/widgets.h"

// One group of the nation cup or the top match: the table of its four clubs, a tab for each round, and the two matches
// of the chosen round. Controls widgets of the screen's layout, which have the same names in both cups.
//   board_ = make<CupGroupBoard>(*form, CupGroupKind{.rounds = 6, .nameOf = &nationSide});
//   board_->onRound = {this, &NationXiaoZuLayer::showRound};
//   board_->onOpen = {this, &NationXiaoZuLayer::openMatch};  // its preview, or the replay of a played match
//   board_->showTable(model.groupDic);
//   board_->lead(round, group);                              // does not call onRound
//   board_->showMatch(1, match, title);                      // or nullptr, if there is no match
struct CupGroupKind {
  int rounds = 3;
  std::string (*nameOf)(const std::string& name, int channel, int sid);
  bool waitsForSides = false;  // a match whose sides are not known yet has no button
  bool unrecorded = false;     // whether a match with the id -1 was played, but has no replay
  bool hidesSecond = true;     // whether the panel of a missing second match is hidden; otherwise it stays as it was
};

class CupGroupBoard : public Object {
 public:
  CupGroupBoard(Widget& form, const CupGroupKind& kind);
  void showTable(const Dictionary<CupGroupVo>& byRank);  // an empty table changes nothing
  // Selects the current round of a group. When called again for the same round, it keeps the player's own choice.
  void lead(int round, int group);
  int round() const { return round_; }
  void showMatch(int place, const Ref<CupMatchVo>& match, const std::string& title);  // "place" is 1 or 2
  Call<int> onRound;
  Call<const Ref<CupMatchVo>&> onOpen;

 private:
  void choose(int round);  // a round that does not exist changes nothing
  void roundTapped(Widget* tab);
  void matchTapped(Widget* button);
  Widget& matchPanel(int place) const;

  Widget& form_;
  CupGroupKind kind_;
  int round_ = 0;
  std::pair<int, int> ledTo_;  // group and round of the last call of lead()
  Ref<CupMatchVo> matches_[2];
};
