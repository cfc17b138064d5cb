#pragma once
#include "Base/Texts.h"
#include "Scenes/Common/Pops/Pop.h"

// Asks the player for a name of at most 8 characters. "ok" calls "named" with it and leaves the pop open: the caller
// has to close it.
class SetNamePop : public Pop, public EditBox::Delegate {
 public:
  using Named = Call<const std::string&>;
  static SetNamePop* show(const std::string& title, const std::string& suggested, const Named& named);
  bool init() override { return setUp({.board = ""}); }
  void editBoxReturned(EditBox* box) override;

 protected:
  // "boxShift" moves the input box from the middle of the board.
  void setContent(const std::string& title, const std::string& suggested, const Named& named, Vec boxShift = {});
  TextKey noName_{texts::cardinfo, "wardrobe_setNameTitle"};

 private:
  void okBtnCallback();
  std::string name_, suggested_;
  Named named_;
};
