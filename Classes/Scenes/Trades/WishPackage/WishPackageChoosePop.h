#pragma once
#include "Model/Trades/WishPackage/WishPackageModel.h"
#include "Scenes/Common/Pops/Pop.h"

// The player chooses the goods of a package.
class WishPackageChoosePop : public Pop {
 public:
  using Chosen = Call<const std::string&>;  // gets the ids of a new choice: "3-7-12"
  static WishPackageChoosePop* show(const Ref<WishPackageItemVo>& gear, const Chosen& chosen, Node* parent);
  WishPackageChoosePop(const Ref<WishPackageItemVo>& gear, const Chosen& chosen) : item_(gear), confirmed_(chosen) {}
  bool init() override;

 private:
  void addCandidates();
  void updateSlot(int slot);
  void updateCount();
  int chosenCount() const;
  void selectBtnCallback(Widget* candidate);
  void cancelCallback(Widget* button);
  void confirmBtnCallback();
  void packageCallback(Node* icon);

  const Ref<WishPackageItemVo> item_;
  const Chosen confirmed_;
  std::vector<int> chosen_;  // id of the goods in each slot; 0: none
  Widget* root_ = nullptr;
};
