#pragma once
#include "Data/Items/SouvenirData.h"
#include "Scenes/Common/Pages/PickList.h"

// Chooses owned souvenirs for the development screen. "done" gets their ids. An empty choice is only reported for a
// decomposition.
class SouvenirListLayer : public PickList {
 public:
  enum class Mode { LevelUp, Trade, Decompose };
  struct Wish {
    Mode mode;
    Ids chosen = {};  // ids that are already chosen
    int partner = 0;  // id of a trade's first souvenir while the second is being chosen
  };
  using Done = Call<const Ids&>;
  static void open(Wish wish, const Done& done);

  SouvenirListLayer(Wish wish, const Done& done) : wish_(std::move(wish)), done_(done) {}
  bool init() override;

 private:
  void gather() override;
  void showRow(Widget& row, const Pick& pick) override;
  void showInfo(const Pick& pick) override;
  bool mayTick(const Pick& pick) override;
  void chosen(const Ids& ids) override;

  bool offers(const SouvenirVo& owned) const;
  long long scoreOf(const SouvenirVo& owned) const;
  bool isHeldByBoard(const SouvenirVo& owned) const;
  static const SouvenirVo& souvenirOf(const Pick& pick);

  Wish wish_;
  Done done_;
  int maxLevel_ = 0;
};

// Returns whether two souvenirs can be traded together.
inline bool areTradePair(const SouvenirVo& a, const SouvenirVo& b) {
  return a.getId() != b.getId() && a.getQuality() == b.getQuality() && a.getCell() == b.getCell();
}
