#pragma once
#include <array>

#include "Model/Countries/CupFinals/CseuMatchVo.h"
#include "engine/ui/widgets.h"

class TipScaleItem;

// The bracket of a room: two halves with four clubs each, and the final in the middle.
class CsFuzionMatchView : public Widget {
 public:
  CsFuzionMatchView();
  // A match that is in none of the three dictionaries stays as it was.
  void updateData(const Dictionary<CseuMatchVo>& upper, const Dictionary<CseuMatchVo>& lower,
                  const Dictionary<CseuMatchVo>& last);
  void enableWinPanel(bool shown) { winner_->setVisible(shown); }

 private:
  static constexpr int kInspires = 3;
  struct Side {
    ImageView *flag, *empty, *bye, *line;
    TextView* name;
    TipScaleItem* server = nullptr;  // only in the first round
    std::array<ImageView*, kInspires> inspires;
  };
  struct Slot {
    Side home, visiting;
    TextView* result;
  };
  struct Club;

  enum Stage { First, Second, Final };
  void addSlot(int number, Vec place, Stage stage);
  static Side addSide(Widget& slot, Stage stage, bool lower, bool visiting);
  static void showSide(const Side& side, const Club& club);
  void showMatch(Slot& slot, const CseuMatchVo& match);
  void showFinal(const CseuMatchVo& match);

  std::array<Slot, 7> slots_;
  Widget* board_;
  Widget* winner_ = nullptr;  // shown over the final when it is decided
  TextView *winnerName_ = nullptr, *winnerScore_ = nullptr, *champion_ = nullptr;
  ImageView* cup_ = nullptr;
};
