#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Downloads the story package and shows the progress. "notify": notification that is posted when the package is
// installed.
class ResourcesDownloadLayer : public Pop {
 public:
  static ResourcesDownloadLayer* show(const std::string& notify) { return Pop::show<ResourcesDownloadLayer>(notify); }
  explicit ResourcesDownloadLayer(const std::string& notify) : notify_(notify) {}
  bool init() override;
  void onEnter() override;

 private:
  void onProgress(int percent);
  void onError(int error);
  void cancelBtnCallback();
  void updateText();

  std::string notify_;
  ProgressBar* bar_ = nullptr;
  Label* text_ = nullptr;
  ControlButton* cancel_ = nullptr;
  int cancelStep_ = 0;
};
