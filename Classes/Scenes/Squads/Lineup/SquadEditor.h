#pragma once
#include "Scenes/Common/Pages/TabHost.h"
#include "Scenes/Squads/Lineup/SquadMode.h"

// The lineup editor: pitch, list, tactics and cheer as tabs. What is not saved is asked about before it is left.
//
//   struct ClanLineupLayer : SquadEditor { ClanLineupLayer() : SquadEditor(kClanMode) {} };
//
// For other tabs, or pages that can do more, override tabs(); SquadMode::pages tells the tags of the known ones.
class SquadEditor : public TabHost {
 public:
  enum Page { kPitch = 100, kList, kTactics, kCheer };  // where the mode says nothing else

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
  void onLesson(int step);  // for "lineup": the tutorial has pointed at a tab

 private:
  enum Errand { kNothing = -1, kBack = -2, kKits = -3 };  // else the tag of a tab
  bool asksBefore(int pending);
  void discard();
  void saveLineup();
  void goOn();
  void stay() { pending_ = kNothing; }
  void leave();

  const SquadMode& mode_;
  int pending_ = kNothing;  // what waits for the answer to a question
};
