#pragma once
#include "Scenes/Cards/Fetter/BondProgress.h"
#include "Scenes/Cards/Fetter/GiftRules.h"
#include "engine/ui/editbox.h"
#include "engine/ui/scroll.h"

// The club's gifts, to choose a count of one kind, or with one key all that reach the next break-through.
class GiftPanel : public Widget, private EditBox::Delegate {
 public:
  // The gifts and the bond are the screen's; "changed" follows every change of the choice.
  GiftPanel(const Dictionary<PlayerFetterGiftVo>& gifts, const BondProgress& bond, const Call<>& changed);
  Widget& closeButton() { return *root_->get("btn_clsoe"); }

  void reset();       // nothing is chosen
  void clearCount();  // the chosen kind stays
  void showOwned();
  void chooseWithOneKey();
  void playGiven(long long exp);  // over the chosen kind, or each one's own over those of the one key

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
