#pragma once
#include <span>

#include "Scenes/Common/Boards/ClaimState.h"
#include "engine/ui/widgets.h"

class Armature;
class ProgressBar;

// One chest of a ChestBar, which shows chests over a bar. The bar fills while the player collects points. The chests
// have the numbers 1, 2, 3 ...
//   const ChestKind kDraws{.places = {42, 174, 312, 452, 590}, .track = "bs_progress_1t.png",
//                          .fill = "bs_progress_2t.png", .rule = ChestRule::StepsFromZero, .bar = {250, 0}};
//   chests_ = add(make<ChestBar>(kDraws), 0, y);
//   chests_->onChest = {this, &Draws::openChest};  // void openChest(int number): a claim, or an AwardPop
//   const std::vector<Chest> chests{{.number = 1, .need = 10, .state = ClaimState::Ready, .label = "10"}, ...};
//   chests_->show(chests, draws);
struct Chest {
  int number = 0;  // if the bar has no chest with this number, it only affects how full the bar is
  long long need = 0;
  ClaimState state = ClaimState::Locked;
  std::string label{};
};

// How the bar fills between the chests.
enum class ChestRule {
  Pieces,          // a bar between each two chests: half full on the way to the second, full when it is reached
  StepsFromZero,   // one bar, with an equal share for the way to each chest
  StepsFromFirst,  // the same, but the bar begins at the first chest
  Straight         // one bar, which grows evenly until the last chest is reached
};
// Returns how full a single bar is, from 0 to 100; also for chests and bars that are part of a layout. "steps" is the
// number of equal shares; 0: one for each chest.
float chestPercent(ChestRule rule, std::span<const Chest> chests, long long have, size_t steps = 0);

// The look of a ChestBar. The positions of labels, pictures and pieces of the bar count from their chest, all others
// from the ChestBar's own position.
struct ChestKind {
  std::vector<float> places;  // x of each chest
  const char *track, *fill;
  ChestRule rule = ChestRule::Pieces;
  Vec bar{};  // centre of the bar; with ChestRule::Pieces, of the piece that leads to the chest
  const char* picture = "dt_%d_%dt.png";  // gets the chest's number, and 1 (locked), 2 (ready) or 3 (taken)
  Vec foot{};                             // if not (0, 0): where the lower edge of the picture is
  float scale = 1;
  Vec label{0, -50};
  std::vector<float> labelShifts{};               // sideways distance of each label from its usual position
  enum Invite { Rocks, Pulses } invite = Pulses;  // how a ready chest moves
  const char* shine = "";                         // name of an armature that is played over a ready chest
};

// Shows chests over a bar. The comment of Chest has an example.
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
  ProgressBar* bar_ = nullptr;  // null with ChestRule::Pieces
};
