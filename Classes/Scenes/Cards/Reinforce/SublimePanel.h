#pragma once
#include "Model/Cards/Reinforce/PlayerSublimeModel.h"
#include "Model/Equipment/Package/PropertyModel.h"
#include "Net/Pending.h"
#include "Scenes/Cards/Reinforce/TrainingPage.h"

class AttributeGains;
class CostStrip;
class GainLabel;

// A player of seven or eight stars raises his attack, defence or goalkeeping, level by level, for gems and coins.
class SublimePanel : public TrainingPage {
 public:
  void onEnter() override;
  void onExit() override;
  bool suits(const PlayerInstanceVo& player) const override;

 private:
  static constexpr int kNoType = 0;  // the others: 1 attack, 2 defence, 3 goalkeeping
  struct TypeRow {
    ControlButton* button;
    Label* level;
    GainLabel* percent;
  };
  enum class Gain { Next, Reached };

  void fill() override;
  void redraw() override;
  void showLevels();
  void showCost();
  void showGain(Gain gain);
  void hidePreview();
  void resetAnimation();
  int chosenLevel() const;

  void leftCardCallback();
  void typeChooseCallback(Control* button);
  void guizeCallback();
  void onGetPropertyNum(PropertyModel& model);
  void takeGemCount(int item, int count);
  void ptSublimeCallback();
  void onPlayerSublimeCb(PlayerSublimeModel& model);

  int type_ = kNoType, sentType_ = kNoType;
  // The player for whom type_ was chosen. He stays ticked in the list even if the page is cleared.
  long long lastPlayerId_ = 0;
  long long sentPlayerId_ = 0;

  std::array<TypeRow, 3> rows_{};
  AttributeGains* attributes_ = nullptr;
  CostStrip* gems_ = nullptr;
  LabelCoin *coins_ = nullptr, *cost_ = nullptr;
  ControlButton* sublime_ = nullptr;

  Pending<PropertyModel> counts_;
  Pending<PlayerSublimeModel> request_;
};
