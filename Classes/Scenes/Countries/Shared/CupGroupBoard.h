#pragma once
#include "Model/Countries/Shared/CupRecords.h"
#include "engine/ui/widgets.h"

// One group of the nation cup or the top match: the table of its four clubs, the rounds as tabs, and the two matches of
// the chosen round. It fills the layout that the screen has loaded, whose widgets both cups name alike.
//   board_ = make<CupGroupBoard>(*form, CupGroupKind{.rounds = 6, .nameOf = &nationSide});
//   board_->onRound = {this, &NationXiaoZuLayer::showRound};
//   board_->onOpen = {this, &NationXiaoZuLayer::openMatch};  // its preview, or its replay once it has been played
//   board_->showTable(model.groupDic);
//   board_->lead(round, group);                              // without telling onRound
//   board_->showMatch(1, match, title);                      // or nullptr: there is none
struct CupGroupKind {
  int rounds = 3;
  std::string (*nameOf)(const std::string& name, int channel, int sid);
  bool waitsForSides = false;  // a match whose sides are not known yet has no button
  bool unrecorded = false;     // -1 is the id of a played match without a replay
  bool hidesSecond = true;     // the second match's panel goes when there is none; else it stays as it was
};

class CupGroupBoard : public Object {
 public:
  CupGroupBoard(Widget& form, const CupGroupKind& kind);
  void showTable(const Dictionary<CupGroupVo>& byRank);  // an empty one changes nothing
  // To the round that the group has reached. The one that he has chosen since stays.
  void lead(int round, int group);
  int round() const { return round_; }
  void showMatch(int place, const Ref<CupMatchVo>& match, const std::string& title);  // place 1 or 2
  Call<int> onRound;
  Call<const Ref<CupMatchVo>&> onOpen;

 private:
  void choose(int round);  // one that does not exist changes nothing
  void roundTapped(Widget* tab);
  void matchTapped(Widget* button);
  Widget& matchPanel(int place) const;

  Widget& form_;
  CupGroupKind kind_;
  int round_ = 0;
  std::pair<int, int> ledTo_;  // group and round
  Ref<CupMatchVo> matches_[2];
};
