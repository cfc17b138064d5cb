#pragma once
#include <functional>
#include <optional>

#include "Model/Cards/Card/Fresh.h"
#include "Model/Cards/HonourGrowth/StarMaterials.h"
#include "Scenes/Common/Pages/PickList.h"

// A list to pick honour players from, either to improve them or to use them up.
class HorReinforceList : public PickList {
 public:
  enum class Step { Level, Star, Grade };

  // Lists the players who can still take the step. "done" is only called if one is chosen.
  static void chooseFor(Step step, long long current, const Call<long long>& done);
  static void chooseMaterials(long long receiver, const honourGrowth::Need& need, Ids current, Ids excluded,
                              const Call<const Ids&>& done);
  // Chooses a main card of a batch. "done" gets 0 if the present one was unticked.
  static void chooseForBatch(int club, int star, long long current, Ids excluded, const Call<long long>& done);

  bool init() override { return setUp("qylb", "honourPickRow.json"); }

 private:
  using Card = PlayerInstanceVo;
  using Score = std::optional<long long>;  // empty: the card is not listed

  void open(Ids current);
  bool fetch() override;
  void gather() override;
  void built() override;
  bool mayTick(const Pick& pick) override;
  void showRow(Widget& row, const Pick& pick) override;
  void showInfo(const Pick& pick) override;
  void chosen(const Ids& ids) override;

  std::function<Score(const Card&, bool ticked)> scoreOf_;
  Ids excluded_;
  bool foldsTwins_ = false, forBatch_ = false;
  Call<long long> one_;
  Call<const Ids&> several_;
  FreshHonourPlayers fresh_;
};
