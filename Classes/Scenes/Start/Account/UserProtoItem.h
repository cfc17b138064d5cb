#pragma once
#include "Util/Phone/App.h"
#include "engine/ui/layout.h"

// The check box by which the player agrees to the terms, with links to them. Its state is stored for the next start.
class UserProtoItem : public WidgetLayer {
 public:
  UserProtoItem() : WidgetLayer(2) {}
  bool init() override;
  void onEnter() override;
  bool getIsAgree() const { return isAgree_; }
  void setSelectStatus(bool agrees);                   // doesn't change the stored state
  static void onUserAgreed() { app::onUserAgreed(); }  // for stores whose SDK has to know

 private:
  void checkBoxEvent();
  void onAgreeProCb(Object* agreed);
  void viewProtoEvent();
  CheckBox* box_ = nullptr;
  bool isAgree_ = false;
};
