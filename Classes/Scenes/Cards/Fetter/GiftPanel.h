#pragma once
#include "Scenes/Cards/Fetter/BondProgress.h"
#include "Scenes/Cards/Fetter/GiftRules.h"
#include "engine/ui/editbox.h"
#include "engine/ui/scroll.h"

// The club's gifts. The user chooses how many of one kind to give, or with one tap all gifts that are needed for the
// next breakthrough.
class GiftPanel : public Widget, private EditBox::Delegate {
 public:
  // "gifts" and "bond" belong to the screen, and the panel keeps references to them. "changed" is called after each
  // change of the choice.
  GiftPanel(const Dictionary<PlayerFetterGiftVo>& gifts, const BondProgress& bond, const Call<>& changed);
  Widget& closeButton() { return *root_->get("btn_clsoe"); }

  void reset();       // clears the chosen kind and the count
  void clearCount();  // clears only the count
  void showOwned();
  void chooseWithOneKey();
  // Shows the gained experience above the chosen kind of gift, or after a one-key choice above each kind its own share.
  void playGiven(long long exp);

  bool isOneKey() const { return oneKey_; }
  const std::vector<OneKeyGiftVo>& choice() const { return choice_; }
  long long pendingExp() const;

 private:
  void giftTapped(Widget* item);
  void subBtnEvent() { stepCount(-1); }
  void addBtnEvent() { stepCount(1); }
  void stepCount(int by);
  void editBoxReturned(EditBox* box) override;
  int ownedLimit() const;
  void setCount(int count);
  void showChoice();

  const Dictionary<PlayerFetterGiftVo>& gifts_;
  const BondProgress& bond_;
  Call<> changed_;
  Widget* root_;
  ListView* list_;
  EditBox* box_;
  const PlayerFetterGiftVo* selected_ = nullptr;
  int selectedIndex_ = -1, count_ = 0;
  bool oneKey_ = false;
  std::vector<OneKeyGiftVo> choice_;
};
