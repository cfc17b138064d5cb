#pragma once
#include <string>

#include "Net/Pending.h"
#include "Util/Phone/ShareModel.h"
#include "engine/draw/sprite.h"

// The share buttons: nothing leaves the game, the server only counts that the player shared.
class ShareUtil : public Object {
 public:
  static ShareUtil* getInstance();
  void purgeSelf() { shareModel_.drop(); }

  void shareLineup() { shareActive(); }
  void shareHonour() { shareActive(); }
  void shareWorldRank() { shareActive(); }
  void shareSeason() { shareActive(); }
  void shareCommon(const char*, const char*, const char*, const char*, int) { shareActive(); }
  void shareActive();

  void setShared(int shared) { shared_ = shared; }
  int getShared() const { return 0; }  // always 0, which keeps the share buttons hidden
  int checkClient() const { return 0; }
  std::string getDownUrl() const;
  Ref<Sprite> createScreenshotSprite() const;  // of the frame that was drawn last

 private:
  void shareActiveCb(ShareModel& model);
  Pending<ShareModel> shareModel_;
  int shared_ = 0;
};
