#pragma once
#include "Scenes/Common/Pages/TabHost.h"
#include "Scenes/Squads/Lineup/SquadMode.h"

// The lineup editor, with pitch, list, tactics and cheer as tabs. Before the player leaves a tab, it asks about unsaved
// changes.
//
//   struct ClanLineupLayer : SquadEditor { ClanLineupLayer() : SquadEditor(kClanMode) {} };
//
// For other tabs or extended pages, override tabs(). SquadMode::pages has the tags of the standard pages.
class SquadEditor : public TabHost {
 public:
  enum Page { kPitch = 100, kList, kTactics, kCheer };  // default tags of the tabs, see SquadMode::pages

  explicit SquadEditor(const SquadMode& mode) : mode_(mode) {}
  bool init() override;
  void onEnter() override;
  void leftItemCb(Object*) override;
  void chooseKit();

 protected:
  const SquadMode& mode() const { return mode_; }
  virtual std::vector<Tab> tabs() const;
  bool mayLeave(int toTag) override;
  void entered(int tag) override;
  void onLesson(int step);  // for the notification "lineup", with which the tutorial opens a tab

 private:
  // What the player wants to do next; any other value is the tag of a tab.
  enum Errand { kNothing = -1, kBack = -2, kKits = -3 };
  bool asksBefore(int pending);
  void discard();
  void saveLineup();
  void goOn();
  void stay() { pending_ = kNothing; }
  void leave();

  const SquadMode& mode_;
  int pending_ = kNothing;  // what happens after the question about unsaved changes
};
