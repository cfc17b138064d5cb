#pragma once
#include "engine/net/packageupdater.h"

// The story package on its way. It comes whatever is shown meanwhile, until the player calls it off or leaves his club.
class StoryDownload : public Object {
 public:
  static StoryDownload* getInstance();

  // Of the one who shows it.
  Call<int> onProgress;  // whole percent
  Call<int> onError;     // a PackageUpdater::Error
  Call<> onSuccess;

  void start(const std::string& notify);  // what is to be posted when it is there; one that is under way goes on
  void cancel();
  int percent() const { return percent_; }
  void purgeSelf();

 private:
  void progressed(int percent);
  void failed(int error);
  void succeeded();

  Ref<PackageUpdater> package_;
  std::string notify_, version_;
  int percent_ = 0;
};
