#pragma once
#include "Data/Club/ClanData.h"
#include "engine/ui/widgets.h"

// Emblems in lines of four, one of which can be chosen: first those that the clan has earned, then those that are open
// to all.
class EmblemGrid : public Panel {
 public:
  explicit EmblemGrid(const Dictionary<ClanIconVo>& earned = {});
  int chosen() const { return chosen_ ? chosen_->tag() : 0; }  // id of the emblem; 0: none

  Call<> onChosen;

 private:
  void addEmblem(const ClanIconVo& emblem, int place);
  void choose(Widget* emblem);

  Widget* chosen_ = nullptr;
};
