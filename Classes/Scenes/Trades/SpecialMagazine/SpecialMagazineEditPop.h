#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Asks for the text beside a club's cover. It stays until whoever asked closes it.
class SpecialMagazineEditPop : public Pop, public EditBox::Delegate {
 public:
  using Written = Call<const std::string&>;  // "": the player has called it off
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
