#pragma once
#include <vector>

#include "Scenes/Equipment/Gear/GearMode.h"
#include "Scenes/Equipment/Wardrobe/WardrobeBoardPop.h"

// Asks the player to confirm before a set is put on. Lists those of its pieces that are being worn, each with its
// wearer.
class WardrobeSurePop : public WardrobeBoardPop {
 public:
  WardrobeSurePop(const GearMode& mode, const std::vector<long long>& worn, const Call<>& sure)
      : mode_(mode), worn_(worn), sure_(sure) {}
  bool init() override;

 private:
  void addRow(long long pieceId);
  void confirm();

  const GearMode& mode_;
  std::vector<long long> worn_;
  Call<> sure_;
};
