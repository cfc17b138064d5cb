#pragma once
#include "Model/Countries/TopMatch/WorldCupTopMatchModel.h"
#include "Net/Pending.h"
#include "Scenes/Countries/Shared/CupMainLayer.h"

class TopMatchGroup;

// The main page of the top match, where the player chooses one of eight groups and plays its preliminary.
class TopMatchMainLayer : public CupMainLayer {
 public:
  TopMatchMainLayer();
  void requestParticMatch();  // signs up for the preliminary, which opens even without that

 private:
  const CupMainVo& main() const override { return main_; }
  void requestEnter() override;
  void enterCb(WorldCupTopMatchModel& model);
  void enterLogic(const TopMatchMainVo& main);
  void fillForm(Widget& form) override;
  void showChoice(bool open) override;
  void updateRankInfo();

  void checkBoxCallback(Widget* box);
  void choose(int group);
  void selectBtnCb() override;
  void exchangeGroupClick();
  void requestSelectGroup(int group);  // 0 gives up the group, so that the player can choose another
  void onSelectGroupCb(WorldCupTopMatchModel& model);

  void matchBtnCb() override;
  void particMatchCb();
  void requestBuyMatchCount() override;
  void buyMatchCountCb(WorldCupTopMatchModel& model) { bought(model, main_); }
  void rankClick();
  void finalMatchClick();
  void awardBtnback() override;

  TopMatchMainVo main_;
  int selsetGroup_ = 1, requestedGroup_ = 0;
  Pending<WorldCupTopMatchModel> request_;
  Widget* choice_ = nullptr;
  TopMatchGroup* days_ = nullptr;
};
