#pragma once
#include <span>

#include "Scenes/Common/Boards/ChestBar.h"
#include "Scenes/Common/Boards/ClaimList.h"
#include "Scenes/Common/Pops/Pop.h"

// The usual rows of a ClaimPop, with "Win 5 matches (3/5)" above the goods, and those for pops with a GiftBar.
inline const ClaimKind kAwardRows{.row = {477, 150},
                                  .text = {32, -30},
                                  .fontSize = 20,
                                  .behind = 2,
                                  .goods = {.first = {72, -89}, .step = 90, .origin = "2"},
                                  .button = {-77, -14},
                                  .buttons = kAwardButtons,
                                  .line = "awa_line2.png"};
inline const ClaimKind kGiftRows{.row = {475, 120},
                                 .text = {36, -17},
                                 .fontSize = 20,
                                 .behind = 2,
                                 .progressColor = colors::yellow,
                                 .reachedColor = colors::yellow,
                                 .goods = {.first = {72, -70}, .tappable = false, .origin = "2"},
                                 .button = {-75, -10},
                                 .buttons = kAwardButtons,
                                 .line = "awa_line2.png"};

// The layout of a ClaimPop, and the names of its widgets.
struct ClaimPopKind {
  const char* layout = "WorldCupGetCupPop.json";
  ClaimKind rows = kAwardRows;
  const char *close = "closeBtn", *light = "img_title_bg", *well = "awaed_pop2.png";
};

// Base of pops with rewards to claim. The list takes the place of the layout's "listView".
//   class ReviewAwardPop : public ClaimPop {
//    public:
//     void onEnter() override { ClaimPop::onEnter(), requestEnter(); }
//    private:
//     void enterCb(Model& model) { list().show(claimsOf(model.awards)); }
//     void claim(const Claim& award) override { model_.send(this, &ReviewAwardPop::claimed, &Model::claim, award.id); }
//   };
//   Pop::show<ReviewAwardPop>();
class ClaimPop : public Pop {
 public:
  bool init() override;

 protected:
  explicit ClaimPop(const ClaimPopKind& kind = {}) : kind_(kind) {}
  virtual void claim(const Claim& award) = 0;
  Widget& layout() const { return *layout_; }
  ClaimList& list() const { return *list_; }

 private:
  ClaimPopKind kind_;
  Widget* layout_ = nullptr;
  ClaimList* list_ = nullptr;
};

// Handles the gifts of a layout: the buttons "btn_gift1", "btn_gift2" ... with the labels "lab1", "lab2" ... over a
// "progressBar".
//   gifts_ = add(make<GiftBar>(layout(), GiftBar::Kind{.count = 7}));
//   gifts_->onGift = {this, &GiftPop::openGift};  // void openGift(int number): claims the gift, or shows what is in it
//   gifts_->show(chests, chestPercent(ChestRule::Straight, chests, done));
class GiftBar : public Node {
 public:
  struct Kind {
    int count = 6;
    int firstLabel = 1;       // the number of the first gift's label
    bool takenOpens = false;  // a gift that was taken can still be tapped
  };
  GiftBar(Widget& layout, const Kind& kind);
  void show(std::span<const Chest> gifts, float percent);

  Call<int> onGift;

 private:
  void tapped(Widget* gift) { onGift(gift->tag()); }

  Widget& layout_;
  Kind kind_;
};
