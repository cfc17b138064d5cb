#pragma once
#include "Scenes/Grounds/Stadium/BuildingKind.h"
#include "engine/ui/widgets.h"

// A building on the grounds: its plot, the picture of its level, the board with its name, and the scaffold during an
// upgrade.
class BuildingNode : public Widget {
 public:
  enum class State { Locked, Offered, Built, Upgrading, Top, Finishing };

  explicit BuildingNode(const BuildingKind& kind) : kind_(kind) {}
  bool init() override;

  ImageView& picture() const { return *picture_; }  // takes the taps
  void updateBuilding(int level, State state);
  void updateTime(long long secondsLeft, long long wholeSeconds);

 private:
  void addOffer();
  void addScaffold();
  void addBoard();
  void showBoard(int level, bool upgrading);

  const BuildingKind& kind_;
  int level_ = 0;
  ImageView *plot_ = nullptr, *picture_ = nullptr, *offer_ = nullptr, *locked_ = nullptr, *scaffold_ = nullptr;
  ImageView *board_ = nullptr, *levelIcon_ = nullptr, *title_ = nullptr;
  AtlasLabel* number_ = nullptr;
  LoadingBar* bar_ = nullptr;
  Label* time_ = nullptr;
};
