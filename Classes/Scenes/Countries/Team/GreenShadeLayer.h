#pragma once
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Clock/PollingModel.h"

// Leads to the competitions across servers: the fuzion, the championship and the team league.
class GreenShadeLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  enum Tag { Fuzion = 1, Championship, Team, kEntries = Team };
  struct Entry {
    ImageView *picture, *badge, *mark;  // badge: the level that opens the entry; mark: there is something to do
    TextView* status;
  };
  Entry& entry(Tag tag) { return entries_[tag - 1]; }
  void addEntry(Tag tag);
  void open(Tag tag, bool opens);
  void onInfo(PollingModel& model);
  void btnCallback(Widget* picture);

  Entry entries_[kEntries] = {};
  Pending<PollingModel> request_;
};
