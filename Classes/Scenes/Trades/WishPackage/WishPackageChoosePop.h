#pragma once
#include "Model/Trades/WishPackage/WishPackageModel.h"
#include "Scenes/Common/Pops/Pop.h"

// The player fills a package with what he wishes for. When it goes, "WishPackageChoose" carries the new choice as
// Box<std::string>: "3-7-12", or "" for no change.
class WishPackageChoosePop : public Pop {
 public:
  static WishPackageChoosePop* show(const Ref<WishPackageItemVo>& gear, Node* parent);
  explicit WishPackageChoosePop(const Ref<WishPackageItemVo>& gear) : item_(gear) {}
  bool init() override;
  void close() override { finish(""); }

 private:
  void addCandidates();
  void updateSlot(int slot);
  void updateCount();
  int chosenCount() const;
  void selectBtnCallback(Widget* candidate);
  void cancelCallback(Widget* button);
  void confirmBtnCallback();
  void packageCallback(Node* icon);
  void finish(const std::string& choice);

  Ref<WishPackageItemVo> item_;
  std::vector<int> chosen_;  // the wish in each slot; 0: none
  Widget* root_ = nullptr;
};
