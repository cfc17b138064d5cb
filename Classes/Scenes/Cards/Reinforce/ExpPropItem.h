#pragma once
#include "engine/ui/widgets.h"

class HoldRepeat;

// One kind of experience book. A tap chooses one book, a long touch one after another. It stops when the club has no
// more books, or when the chosen ones cover the need.
class ExpPropItem : public PointWidget {
 public:
  explicit ExpPropItem(int propId) : propId_(propId) {}
  bool init() override;

  void setOwned(int count);
  void setNeedExp(long long need) { needExp_ = need; }  // experience that books of this kind may give in all
  void addOne();
  void choose(int count);
  void reset() { setChosen(0); }  // does not call countChanged

  int propId() const { return propId_; }
  int propExp() const { return propExp_; }  // experience of one book
  int owned() const { return propNum_; }
  int chosen() const { return willNum_; }
  bool hasMore() const { return willNum_ < propNum_; }
  long long expSum() const { return static_cast<long long>(willNum_) * propExp_; }

  Call<> countChanged;
  Call<ExpPropItem*> tappedInVain;

 private:
  void setChosen(int count);
  void touchStarted() { touchStartNum_ = willNum_; }
  void touchLifted();

  int propId_, propExp_ = 0, propNum_ = 0, willNum_ = 0, touchStartNum_ = 0;
  long long needExp_ = 0;
  HoldRepeat* hold_ = nullptr;
  ImageView *mask_ = nullptr, *ownedPlate_ = nullptr;
  TextView* ownedLabel_ = nullptr;
  AtlasLabel* chosenDigits_ = nullptr;
};
