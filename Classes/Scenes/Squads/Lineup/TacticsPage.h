#pragma once
#include "Base/Unfinished.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/ScreenPage.h"
#include "Scenes/Common/Pops/PopCallback.h"
#include "Scenes/Squads/Lineup/TacticsKind.h"
#include "Scenes/Squads/Lineup/TacticsPanel.h"

class Pop;

// Shows the tactic of a squad: one of three presets, or the player's own. A change to a preset copies it into his own.
//
//   add(make<TacticsPage>(TacticsKind{&TacticsModel::getQualifyingTacticsAtt,
//                                     &TacticsModel::changeQualifyingTacticsAtt}));
class TacticsPage : public ScreenPage, public Unfinished {
 public:
  explicit TacticsPage(const TacticsKind& kind) : kind_(kind) {}
  bool init() override;
  void onEnter() override;

  bool getNeedSave() const { return needSave_; }
  bool isUnfinished() const override { return needSave_; }
  // Asks whether to save changes. Calls "goOn" after saving or a "no", and "stay" after the back key. Returns null if
  // there is nothing to save.
  Pop* checkSave(const PopCallback& goOn, const PopCallback& stay);
  void restoreDefault();  // drops unsaved changes

 private:
  static constexpr int kNone = -1, kCustom = 0, kCustomType = 100, kPresets = 3;
  struct Set {
    int id;
    tactics::Values values;
  };

  void addChoices(Widget& ground, float y);
  void addAreas(Widget& ground, float height);
  Set* setOf(int id);
  tactics::Values onPanels() const;
  void keepCustom();
  void showSet(int id);
  void setNeedSave(bool need);

  void onChoice(Widget* box);
  void onWish(const TacticsPanel::Wish& wish);
  void makeCustom(const TacticsPanel::Wish& wish);  // copies the shown preset, with this change, into the custom tactic
  void keepTouch();
  void onAreaTab(Widget* box);
  void followScroll();

  void infoCb(TacticsModel& model);
  void save();
  void saveAndLeave(const PopCallback& goOn);
  void changeCb(TacticsModel& model);

  TacticsKind kind_;
  std::vector<Set> sets_;  // the presets, then the custom one
  int shown_ = kNone, saved_ = kNone, luaMatchStatus_ = 0;
  bool needSave_ = false, customChange_ = false;
  PopCallback goOn_;  // called after the open save request

  std::vector<CheckBox*> choices_, areaTabs_;
  std::array<TacticsPanel*, tactics::kAreas> panels_{};
  ListView* areas_ = nullptr;
  Button* save_ = nullptr;
  Pending<TacticsModel> request_;
};
