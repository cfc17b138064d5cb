#pragma once
#include "Net/BaseModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Tutorial/NewbieHelperClick.h"

// The request of NewbieHelperOpen.
class NewHelperModel : public BaseModel {
 public:
  // Reports that the player has seen the announcement.
  bool getStep13(Call<> done) { return post(1292, Parameters(), done); }
};

// Announces the features that later levels open. A tap reports this to the server, and the tutorial continues.
class NewbieHelperOpen : public GuideOverlay {
 public:
  static void show() { put(make<NewbieHelperOpen>()); }
  NewbieHelperOpen();
  void touchEnded(const Touch&) override;

 private:
  void onHelper13Cb();
  Pending<NewHelperModel> model_;
};

// Shows the team's new level and what it opens. If the team has gained several levels at once, the first one that opens
// something is shown; the lessons of the others follow.
class NewbieHelperLevel : public GuideOverlay {
 public:
  static void show(int before, int level, bool sweep) { put(make<NewbieHelperLevel>(before, level, sweep)); }
  NewbieHelperLevel(int before, int level, bool sweep);
  static void changeStep(int level);  // the next lesson will be the one for this level

 private:
  void okBtnCallback();
  bool sweep_;
};
