#pragma once
#include <optional>

#include "Model/Matches/EuroCampaign/EuroCupModel.h"
#include "engine/ui/scroll.h"

std::string outcomePicture(const EuroCupPveVo& match);  // for a match that was won, drawn or lost
std::string euroCupLogo();

// The matches of one stage of a campaign.
class EuroCupStage : public Widget {
 public:
  enum Stage { Group, KnockOut, SemiFinal, Final };
  static std::optional<Stage> of(int match);  // empty: there is no match with this number

  explicit EuroCupStage(Stage stage);
  Stage stage() const { return stage_; }
  // With "goesOn" false the campaign is lost, and the next match stays hidden.
  void show(const EuroCupMatches& matches, bool goesOn = true);
  // The number of the match to play; if there is none, the last number in "matches".
  int nextOf(const EuroCupMatches& matches) const;

 private:
  void addTie();
  void addRows();
  void showSides(Widget& on, const EuroCupPveVo& match);
  void showGroupMatch(ImageView& row, const EuroCupPveVo& match);
  void showKnockOutMatch(Widget& row, const EuroCupPveVo& match, bool goesOn);

  Stage stage_;
  std::vector<ImageView*> rows_;
};
