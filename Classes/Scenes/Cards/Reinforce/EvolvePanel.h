#pragma once
#include <optional>

#include "Base/Unfinished.h"
#include "Model/Cards/Reinforce/PlayerStarupModel.h"
#include "Model/Equipment/Package/PropertyModel.h"
#include "Net/Pending.h"
#include "Scenes/Cards/Reinforce/TrainingPage.h"

class AttributeGains;
class CostStrip;
class HeadSlot;

// Returns the gems that a new star takes with this number of materials. "prop" has the form "<with one>|<with none>". A
// single number means that no gems are needed; for other texts nothing is returned.
std::optional<int> gemsForStar(std::string_view prop, int materials);

// Gives a player his next star. Each copy of him that is used up saves gems; with two copies no gems are needed.
class EvolvePanel : public TrainingPage, public Choices {
 public:
  void onEnter() override;
  bool suits(const PlayerInstanceVo& player) const override;
  bool isUnfinished() const override;
  bool isUndoneByAnswer() const override { return false; }

 private:
  using Ids = std::vector<long long>;

  void fill() override;
  void redraw() override;
  void showCost();
  void showGems();
  void takeGemCount(int count);
  Ids materials() const;

  void leftCardCallback();
  void sameCardCallback(Node* card);
  void updateMaterial(const Ids& ids);
  void guizeCallback();
  void onGetPropertyNum(PropertyModel& model);
  void ptEvolveCallback();
  void requestPlayerStarUp();
  void onPlayerStarupCb(PlayerStarupModel& model);
  void showResult(const PlayerInstanceVo& before, const PlayerInstanceVo& after);

  int needGemNum_ = 0;
  long long sentPlayerId_ = 0;
  Ids sentMaterials_;

  CardSlot<CardItem>* next_ = nullptr;
  std::array<HeadSlot*, 2> slots_{};
  AttributeGains* attributes_ = nullptr;
  CostStrip* gems_ = nullptr;
  Label* sentence_ = nullptr;
  LabelCoin* cost_ = nullptr;
  ControlButton* evolve_ = nullptr;

  Pending<PropertyModel> gemCount_;
  Pending<PlayerStarupModel> starUp_;
};
