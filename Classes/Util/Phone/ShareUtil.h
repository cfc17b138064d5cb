#pragma once
#include "Net/Pending.h"
#include "Util/Phone/ShareModel.h"

// The share buttons: nothing leaves the game, the server only counts that the player shared.
class ShareUtil : public Object {
 public:
  static ShareUtil* getInstance();
  void purgeSelf() { shareModel_.drop(); }

  void shareHonour() { shareActive(); }
  void shareActive();

  void setShared(int shared) { shared_ = shared; }
  int getShared() const { return 0; }  // keeps the share buttons hidden, whatever was set

 private:
  void shareActiveCb(ShareModel& model);
  Pending<ShareModel> shareModel_;
  int shared_ = 0;
};
