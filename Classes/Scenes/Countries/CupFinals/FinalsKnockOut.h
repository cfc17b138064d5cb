#pragma once
#include "Model/Countries/CupFinals/CsFinalModel.h"
#include "Model/Countries/CupFinals/StarsFinalModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Competition/CompetitionHome.h"
#include "Scenes/Countries/CupFinals/FinalsKind.h"

class CsFourToOneView;
class GroupPicker;

// The knock-out of a cup's finals. Tabs show one of its sections, the semi-finals or the final.
class FinalsKnockOut : public CompetitionHome {
 public:
  // Returns the tab of the stage that the cup has reached.
  static int tabOf(const FinalsKind& kind, int matchLevel);

 protected:
  FinalsKnockOut(const FinalsKind& kind, const FinalsStage& stage);
  void showSection(int section, const Dictionary<CseuMatchVo>* matches);
  void showLastStages(const FinalsModel& model);
  virtual void chooseSection(int section) { groupChangeCb(section); }

 private:
  void picked(int section) { chooseSection(section); }

  const FinalsKind& kind_;
  CsFourToOneView *section_, *semiFinals_;
  GroupPicker* picker_;
  FinalMatch* final_;
};

class CsFinalJuesai : public FinalsKnockOut {
 public:
  explicit CsFinalJuesai(const FinalsStage& stage) : FinalsKnockOut(kEuroFinals, stage) { feed(); }

 private:
  bool request(int section) override {
    return request_.send(this, &CsFinalJuesai::onJuesaiInfoCb, &CsFinalModel::taotaiInfo, section);
  }
  void onJuesaiInfoCb(CsFinalModel& model);
  void feed() override { showSection(group(), &elMatchDic_); }

  Dictionary<CseuMatchVo> elMatchDic_;
  Pending<CsFinalModel> request_;
};

// The knock-out of the stars league. One response has both halves, so the other half can be shown at once.
class StarsFinalJuesai : public FinalsKnockOut {
 public:
  explicit StarsFinalJuesai(const FinalsStage& stage) : FinalsKnockOut(kStarsFinals, stage), half_(stage.elGroup) {
    feed();
  }

 private:
  bool request(int) override {
    return request_.send(this, &StarsFinalJuesai::onJuesaiInfoCb, &StarsFinalModel::taotaiInfo);
  }
  void onJuesaiInfoCb(StarsFinalModel& model);
  void chooseSection(int half) override;
  void feed() override { showSection(half_, elMatchDic_.at(half_ == 2 ? 2 : 1)); }

  int half_;
  Dictionary<Dictionary<CseuMatchVo>> elMatchDic_;
  Pending<StarsFinalModel> request_;
};
