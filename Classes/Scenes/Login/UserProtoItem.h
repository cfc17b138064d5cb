#pragma once
#include "engine/ui/layout.h"

// The box by which the player agrees to the terms, with links to them. It stays ticked for the next start.
class UserProtoItem : public WidgetLayer {
 public:
  UserProtoItem() : WidgetLayer(2) {}
  bool init() override;
  bool getIsAgree() const { return isAgree_; }

 private:
  void checkBoxEvent(Widget* box);
  void viewProtoEvent();
  bool isAgree_ = false;
};
