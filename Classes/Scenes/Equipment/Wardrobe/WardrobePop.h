#pragma once
#include <vector>

#include "Scenes/Equipment/Wardrobe/WardrobeBoardPop.h"
#include "Scenes/Equipment/Wardrobe/WardrobeDesk.h"

// The saved sets of equipment, which can be put on a player, edited or deleted. The pop lies above the player's card,
// and is visible again when the editor closes.
//   Pop::overScreen(card, make<WardrobePop>(playerId, kClubGear, Call<>(card, &Card::refresh)));
class WardrobePop : public WardrobeBoardPop {
 public:
  WardrobePop(long long playerId, const GearMode& mode, const Call<>& applied)
      : playerId_(playerId), mode_(mode), applied_(applied), desk_(playerId, mode) {}
  bool init() override;
  void onEnter() override;
  void touchEnded(const Touch& touch) override;

 private:
  static constexpr int kNone = -1;

  void fill();
  Widget* addPlace(int index, const Ref<Widget>& place);
  void addSet(int index);
  void showChoice();
  void choose(Widget* button);
  void openEditor(int index);
  void addNew() { openEditor(kNone); }
  void edit() { openEditor(selectIndex_); }
  void apply();
  void askDelete();
  void deleteSet() { desk_.remove(selectIndex_, {this, &WardrobePop::deleted}); }
  void deleted();

  long long playerId_;
  const GearMode& mode_;
  Call<> applied_;
  WardrobeDesk desk_;
  std::vector<Widget*> sets_, actions_;
  int selectIndex_ = kNone;
  bool needConfirm_ = true;  // only the first deletion asks for confirmation
};
