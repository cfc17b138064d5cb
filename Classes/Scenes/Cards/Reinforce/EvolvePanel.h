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

// The gems that a star takes with so many materials. "prop" is "with one|with none"; a single number means no gems, any
// other text says nothing.
std::optional<int> gemsForStar(std::string_view prop, int materials);

// A player gets his next star. Each copy of himself that is used up saves gems; with two it takes none.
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
