#pragma once
#include "Control/GmProgressHUD.h"
#include "engine/draw/label.h"

class BaseModel;

// A toast: a text in the middle of the window, which disappears after 1.5 seconds, or stays until hide() if "autoHide"
// is false.
//   CommonTip::show(model.getMsg());
class CommonTip : public Toast {
 public:
  // Returns the toast even if it is not shown: without a running scene, over the pop that ends the game, and for
  // requests that must be silent (SilentRequests).
  static Ref<CommonTip> show(const std::string& message, bool autoHide = true);
  static Ref<CommonTip> show(const std::string& title, const std::string& message, bool autoHide);
  // Shows the server's message if the request has failed, and returns whether it has failed. Pending::ask() does so
  // automatically.
  static bool showFailure(const BaseModel& model);

  bool init() override;
  void onEnter() override;
  void setMessage(const std::string& message, bool autoHide);
  void setMessage(const std::string& title, const std::string& message, bool autoHide);
  void setColor(Color color) override;
  void autoHide(float delay);
  void animationHide();
  void hide() { remove(); }

 private:
  void put();
  NineSlice* background_ = nullptr;
  Label *title_ = nullptr, *message_ = nullptr;
};
