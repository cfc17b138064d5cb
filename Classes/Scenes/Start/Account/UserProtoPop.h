#pragma once
#include "Base/TextTable.h"
#include "Scenes/Common/Pops/Pop.h"
#include "engine/ui/scroll.h"

// Shows the terms, one paragraph after the other. Kind 1 is the user agreement, 2 the privacy policy, 0 the texts in
// the database.
class UserProtoPop : public Pop {
 public:
  static UserProtoPop* show(int kind) { return Pop::show<UserProtoPop>(kind); }
  explicit UserProtoPop(int kind) : kind_(kind) {}
  bool init() override;
  void onEnter() override;

 private:
  void addTexts(TextTable table);
  void addText(const std::string& text);
  void addNext();

  int kind_, nextTextId_ = 1;
  ListView* list_ = nullptr;
  Dictionary<Box<std::string>> protoTexts_;
};
