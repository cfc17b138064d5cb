#pragma once
#include "Scenes/Common/Pops/Pop.h"

// The player writes the text beside his club's cover. The pop stays open until its owner closes it.
class SpecialMagazineEditPop : public Pop, public EditBox::Delegate {
 public:
  using Written = Call<const std::string&>;  // gets the text; "": the player has cancelled
  static SpecialMagazineEditPop* show(const Written& written) { return Pop::show<SpecialMagazineEditPop>(written); }
  explicit SpecialMagazineEditPop(const Written& written) : written_(written) {}
  bool init() override;
  void editBoxReturned(EditBox* box) override { boxText_ = box->text(); }

 private:
  void okBtnCallback();
  void cancelBtnCallback();

  Written written_;
  std::string boxText_;
};
