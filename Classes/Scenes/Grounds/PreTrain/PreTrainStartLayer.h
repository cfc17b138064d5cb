#pragma once
#include "Data/Grounds/PreTrainData.h"
#include "Model/Squads/Lineup/TiliModel.h"
#include "Net/Pending.h"
#include "Scenes/Grounds/PreTrain/PreTrainPage.h"
#include "Scenes/Grounds/PreTrain/PreTrainRules.h"

// One training item with its players: their stamina, and the range of what they will gain.
class PreTrainStartLayer : public PreTrainPage {
 public:
  PreTrainStartLayer(int conId, const PreTrainStartVo& startVo, pretrain::Ids players)
      : conId_(conId), startVo_(startVo), players_(std::move(players)) {}
  bool init() override;
  void onEnter() override;

 private:
  void askState();
  void onState(PreTrainModel& model);
  void updateView();
  void showSlot(Widget& slot, long long playerId);
  void updateProp();
  void addGainRow(int index, float y);

  void replacePlayers();
  void chooseCallback(const pretrain::Ids& players);
  void refillOne(Widget* slot);
  void onRefilledOne(TiliModel& model);
  void refillAll();
  void requestFullTili();
  void onRefilledAll(PreTrainModel& model);

  void start();
  void checkStamina();
  void openStartPop();
  void book(Object* granted);

  int conId_;
  PreTrainConInfo item_;
  PreTrainStartVo startVo_;  // its counts of drinks and trainings are kept up to date
  pretrain::Ids players_;
  std::optional<IntDictionary> gained_;  // gains so far, by attribute type; empty before the first response
  double gain_ = 0;
  std::string ranges_;  // the shown ranges, in the form that the server expects
  bool atCap_ = false;
  long long drinker_ = 0;

  Widget *top_ = nullptr, *bottom_ = nullptr, *rows_ = nullptr;
  TextView* drinks_ = nullptr;
  Pending<PreTrainModel> request_;
  Pending<TiliModel> drink_;
};
