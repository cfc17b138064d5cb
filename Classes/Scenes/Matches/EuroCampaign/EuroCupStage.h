#pragma once
#include <optional>

#include "Model/Matches/EuroCampaign/EuroCupModel.h"
#include "engine/ui/scroll.h"

std::string outcomePicture(const EuroCupPveVo& match);  // won, drawn or lost
std::string euroCupLogo();

// The matches of one stage of a campaign.
class EuroCupStage : public Widget {
 public:
  enum Stage { Group, KnockOut, SemiFinal, Final };
  static std::optional<Stage> of(int match);  // none for a number without a match

  explicit EuroCupStage(Stage stage);
  Stage stage() const { return stage_; }
  void show(const EuroCupMatches& matches, bool goesOn = true);  // not: the match after a lost one stays hidden
  int nextOf(const EuroCupMatches& matches) const;               // the number of the match to play; 0: none

 private:
  void addTie();
  void addRows();
  void showSides(Widget& on, const EuroCupPveVo& match);
  void showGroupMatch(ImageView& row, const EuroCupPveVo& match);
  void showKnockOutMatch(Widget& row, const EuroCupPveVo& match, bool goesOn);

  Stage stage_;
  std::vector<ImageView*> rows_;
};
