#pragma once
#include "Util/Phone/App.h"
#include "engine/ui/layout.h"

// The box by which the player agrees to the terms, with links to them. It stays ticked for the next start.
class UserProtoItem : public WidgetLayer {
 public:
  UserProtoItem() : WidgetLayer(2) {}
  bool init() override;
  void onEnter() override;
  bool getIsAgree() const { return isAgree_; }
  void setSelectStatus(bool agrees);                   // leaves what is kept alone
  static void onUserAgreed() { app::onUserAgreed(); }  // for stores that want to be told

 private:
  void checkBoxEvent();
  void onAgreeProCb(Object* agreed);
  void viewProtoEvent();
  CheckBox* box_ = nullptr;
  bool isAgree_ = false;
};
