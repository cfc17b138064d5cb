#pragma once
#include "Control/BaseLayer.h"
#include "Model/Start/Update/UpdateModel.h"
#include "Net/Pending.h"
#include "engine/net/packageupdater.h"

class UpdateBar;

// Base of the screens that update one package, with a progress bar and a line of text. After an error the installed
// version stays in use, and the player can try again.
class UpdateScreen : public BaseLayer {
 public:
  bool init() override;
  void onEnter() override;

 protected:
  virtual void askVersion() = 0;
  virtual std::string progressText(int percent) const = 0;
  virtual void onNetworkError() = 0;
  virtual void onNew(int kilobytes) = 0;  // called when there is a new version
  virtual void onDone() = 0;              // called when the newest version is installed

  void updateProgressBar(int percent);
  void start(const Ref<PackageUpdater>& package);
  void download();

  Pending<UpdateModel> versionModel_;
  UpdateBar* bar_ = nullptr;

 private:
  void onError(int error);

  Ref<PackageUpdater> package_;
};
