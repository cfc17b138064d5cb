#pragma once
#include "Model/Countries/CupCheer/CheerRecords.h"
#include "engine/ui/widgets.h"

// The bracket of the eight clubs of a match that the player cheers for. Its position is the middle. Nothing in it can
// be tapped.
//   bracket_->updateData(matches);  // 1 to 4, 5 and 6, 7 the final; the home side of 8 has won
// The widgets "tie 1" to "tie 8" hold a match each, with "home", "visiting", "result" and the line of the winning side.
class CsCheerEightToOneView : public PointWidget {
 public:
  CsCheerEightToOneView();
  void updateData(const Dictionary<CsCheerMatchVo>& matches);  // a missing match is shown without clubs

 private:
  void showTie(int number, const CsCheerMatchVo& match, bool known);
  void addSide(Widget& place, const std::string& name, const std::string& uid, int icon, bool home) const;
  void addLine(Widget& place, int number, bool home) const;

  Widget* places_[8];
};
