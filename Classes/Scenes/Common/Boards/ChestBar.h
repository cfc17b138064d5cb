#pragma once
#include <span>

#include "Scenes/Common/Boards/ClaimState.h"
#include "engine/ui/widgets.h"

class Armature;
class ProgressBar;

// Chests over a bar that fills as points come in. The chests have the numbers 1, 2, 3 ...
//   const ChestKind kDraws{.places = {42, 174, 312, 452, 590}, .track = "bs_progress_1t.png",
//                          .fill = "bs_progress_2t.png", .rule = ChestRule::StepsFromZero, .bar = {250, 0}};
//   chests_ = add(make<ChestBar>(kDraws), 0, y);
//   chests_->onChest = {this, &Draws::openChest};  // void openChest(int number): a claim, or an AwardPop
//   const std::vector<Chest> chests{{.number = 1, .need = 10, .state = ClaimState::Ready, .label = "10"}, ...};
//   chests_->show(chests, draws);
struct Chest {
  int number = 0;  // one that the bar does not have still counts for the fill
  long long need = 0;
  ClaimState state = ClaimState::Locked;
  std::string label{};
};

enum class ChestRule {
  Pieces,          // a bar between each two chests: half full on the way to the second, full when it is reached
  StepsFromZero,   // one bar, with an equal share for the way to each chest
  StepsFromFirst,  // the same, but it begins at the first chest
  Straight         // one bar: the share of what the last chest needs
};
// Of one bar, 0 to 100; also for chests and bars that are part of a layout.
// "steps": into how many shares the bar is cut, if not one for each of the chests.
float chestPercent(ChestRule rule, std::span<const Chest> chests, long long have, size_t steps = 0);

// Places count from the bar's own place; those of label, picture and piece from their chest's.
struct ChestKind {
  std::vector<float> places;  // x of each chest
  const char *track, *fill;
  ChestRule rule = ChestRule::Pieces;
  Vec bar{};                              // its middle; of pieces: of the one that leads to the chest
  const char* picture = "dt_%d_%dt.png";  // with the number, and 1 locked, 2 ready, 3 taken
  Vec foot{};                             // not (0, 0): the pictures stand on this place
  float scale = 1;
  Vec label{0, -50};
  std::vector<float> labelShifts{};               // how far each one stands beside its chest
  enum Invite { Rocks, Pulses } invite = Pulses;  // what a ready chest does
  const char* shine = "";                         // an armature over it
};

class ChestBar : public Widget {
 public:
  explicit ChestBar(const ChestKind& kind);
  void show(std::span<const Chest> chests, long long have);

  Call<int> onChest;

 private:
  struct Slot {
    ImageView* picture = nullptr;
    TextView* label = nullptr;
    Armature* shine = nullptr;
    ProgressBar* piece = nullptr;
  };
  ProgressBar* addBar(Vec place);
  void addChest(int number, Vec place);
  void showChest(const Slot& slot, const Chest& chest);
  void tapped(Widget* chest) { onChest(chest->tag()); }

  ChestKind kind_;
  std::vector<Slot> slots_;
  ProgressBar* bar_ = nullptr;  // none of pieces
};
