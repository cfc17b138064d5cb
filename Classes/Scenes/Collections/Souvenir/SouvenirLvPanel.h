#pragma once
#include <array>

#include "Control/GmControl.h"
#include "Model/Collections/Souvenir/SouvenirModle.h"
#include "Scenes/Collections/Souvenir/SouvenirItems.h"
#include "Scenes/Common/Cards/CardSlot.h"
#include "Scenes/Common/Goods/HeldItems.h"
#include "Scenes/Common/Pages/ScreenPage.h"

class ProgressBar;

// Raises a souvenir by one level or by five. The panel keeps the chosen souvenir as long as the club has it.
class SouvenirLvPanel : public ScreenPage {
 public:
  bool init() override;
  void onEnter() override;
  void autoOnEnter();
  void choose(const std::vector<long long>& ids);  // uses only the first id

 private:
  struct Level {  // labels of the present level or the next one
    Sprite* sign = nullptr;
    AtlasLabel* number = nullptr;
    Label* addition = nullptr;
  };
  struct Step {
    int levels = 0;
    ControlButton* button = nullptr;
    SouvenirMaterialLabel* cost = nullptr;
  };
  Level addLevel(const char* name, float y);
  Step addStep(int levels, const std::string& picture, const char* caption, Vec place);

  void askMaterial();
  void refresh();
  void showLevels(const SouvenirVo* shown);
  void showStep(const Step& step, const SouvenirVo* shown);
  void equipSelectCallback();
  void equipUpgradeCallback(Control* button);
  void souvenirLevelupCb(SouvenirModle& model);

  Widget* sheet_ = nullptr;
  CardSlot<SouvenirBigItem>* slot_ = nullptr;
  Level now_, next_;
  Sprite *track_ = nullptr, *maxSign_ = nullptr;
  ProgressBar* bar_ = nullptr;
  std::array<Step, 2> steps_;
  SouvenirMaterialLabel* material_ = nullptr;
  int id_ = 0, sentId_ = 0, maxLevel_ = 0;
  HeldItems held_;
  Pending<SouvenirModle> request_;
};
