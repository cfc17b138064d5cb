#pragma once
#include "Model/Staff/Talk/StadiumManagerOfficeModel.h"
#include "Net/Pending.h"
#include "Scenes/Staff/Talk/TalkLines.h"
#include "Scenes/Staff/Talk/TalkPanel.h"

// A talk with the whole squad, or with one line of the team, which is chosen first. The chosen manner only decides
// which text describes the result.
class TalkGroupPanel : public TalkPanel {
 public:
  enum Kind { Group = 2, Squad = 3 };  // the numbers in the names of their texts and pictures
  TalkGroupPanel(StadiumNewManagerOffice& office, Kind kind) : TalkPanel(office, "TalkPosOrAll.json"), kind_(kind) {}
  bool init() override;
  bool isBusy() const override { return talk_.waiting(); }

 private:
  void showChoices(Kind kind);
  void posOrAllBtnClicked(Widget* choice);
  void onTalkCb(StadiumManagerOfficeModel& model);
  void takeConditions(const Dictionary<PlayerStatusVo>& conditions) const;
  void updateCoachDes();
  void coachBgClick();

  Kind kind_;
  TalkGroup group_ = TalkGroup::None;
  int manner_ = 0;
  Pending<StadiumManagerOfficeModel> talk_;
  TextView *words_ = nullptr, *question_ = nullptr;
};
