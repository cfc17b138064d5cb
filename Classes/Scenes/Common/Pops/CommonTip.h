#pragma once
#include "Control/GmProgressHUD.h"
#include "engine/draw/label.h"

class BaseModel;

// The game's toast: a text in the middle of the window that goes by itself.
class CommonTip : public Toast {
 public:
  // Shown over the running scene; without one it is made all the same.
  static Ref<CommonTip> show(const std::string& message, bool autoHide = true);
  static Ref<CommonTip> show(const std::string& title, const std::string& message, bool autoHide);
  // What the server says of a request that failed; false: it did not.
  // Pending::ask() does it by itself.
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
