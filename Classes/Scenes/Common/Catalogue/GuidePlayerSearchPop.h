#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Asks for a part of a name. "search" gets the text, which can be empty, and has to do the search.
//   Pop::show<GuidePlayerSearchPop>(GuidePlayerSearchPop::Search{this, &List::search});
class GuidePlayerSearchPop : public Pop, public EditBox::Delegate {
 public:
  using Search = Call<const std::string&>;
  enum Subject { kPlayer = 1, kEquipment };

  explicit GuidePlayerSearchPop(const Search& search, Subject subject = kPlayer) : search_(search), subject_(subject) {}
  bool init() override;
  void editBoxReturned(EditBox* box) override { searchText_ = box->text(); }

 private:
  void okBtnCallback();

  Search search_;
  Subject subject_;
  std::string searchText_;
};
