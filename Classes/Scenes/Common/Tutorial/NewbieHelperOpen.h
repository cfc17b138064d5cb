#pragma once
#include "Net/BaseModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Tutorial/NewbieHelperClick.h"

class NewHelperModel : public BaseModel {
 public:
  // The player has seen what is to come.
  bool getStep13(Call<> done) { return post(1292, Parameters(), done); }
};

// Announces the features that later levels open. A tap tells the server, and the guide goes on.
class NewbieHelperOpen : public GuideOverlay {
 public:
  static void show() { put(make<NewbieHelperOpen>()); }
  NewbieHelperOpen();
  void touchEnded(const Touch&) override;

 private:
  void onHelper13Cb();
  Pending<NewHelperModel> model_;
};

// The team has reached a new level: which one, and what it opens. Of several, the first that opens something counts;
// the lessons of the others follow.
class NewbieHelperLevel : public GuideOverlay {
 public:
  static void show(int before, int level, bool sweep) { put(make<NewbieHelperLevel>(before, level, sweep)); }
  NewbieHelperLevel(int before, int level, bool sweep);
  static void changeStep(int level);  // the next lesson is the one that comes with that level

 private:
  void okBtnCallback();
  bool sweep_;
};
