#pragma once
#include "Base/Texts.h"
#include "Scenes/Common/Pops/Pop.h"

// Asks for a short name. It stays until the screen that asked for the name closes it.
class SetNamePop : public Pop, public EditBox::Delegate {
 public:
  using Named = Call<const std::string&>;
  static SetNamePop* show(const std::string& title, const std::string& suggested, const Named& named);
  bool init() override { return setUp({.board = ""}); }
  void editBoxReturned(EditBox* box) override;

 protected:
  // The box stands in the middle of the board, or by "boxShift" beside it.
  void setContent(const std::string& title, const std::string& suggested, const Named& named, Vec boxShift = {});
  TextKey noName_{texts::cardinfo, "wardrobe_setNameTitle"};

 private:
  void okBtnCallback();
  std::string name_, suggested_;
  Named named_;
};
