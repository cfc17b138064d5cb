#pragma once
#include "engine/net/packageupdater.h"

// Downloads the story package in the background, until the player cancels it or leaves his club.
class StoryDownload : public Object {
 public:
  static StoryDownload* getInstance();

  // Callbacks for the screen that shows the progress.
  Call<int> onProgress;  // whole percent
  Call<int> onError;     // a PackageUpdater::Error
  Call<> onSuccess;

  void start(const std::string& notify);  // posts "notify" when the package is installed; a running download goes on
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
