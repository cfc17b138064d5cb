#pragma once
#include <optional>

#include "Scenes/Common/Boards/ClaimState.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Pages/MixedRowList.h"

// One row of a ClaimList: a reward or a task with its text, progress and goods, and a button that claims the goods or
// leads to where they are earned.
//   const ClaimKind kDays{.row = {600, 130}, .background = "festival_line.png", .button = {-73, 0}};
//   list_ = add(make<ClaimList>(kDays, Size{620, 500}));
//   list_->onClaim = {this, &Festival::claim};
//   list_->show(claims);  // after each response
//
//   void Festival::claim(const Claim& day) {
//     if (model_.ask(this, &Festival::onClaimed, &Model::claim, day.id)) claimed_ = day;
//   }
//   void Festival::onClaimed() {
//     gainGoods(claimed_.goods);  // or those of the response
//     list_->markTaken(claimed_.id);
//     setDot(list_->countReady() > 0);
//   }
struct Claim {
  int id = 0;
  ClaimState state = ClaimState::Locked;
  std::string text{};
  GoodsList goods{};
  long long have = 0, need = 0;
  int jump = 0;        // above 0: while the claim is locked, its button calls onGo
  std::string note{};  // shown behind the text, instead of "(3/5)"
};

// The pictures of the button in a row.
struct ClaimButtons {
  const char *ready = "lingqu001_1t.png", *pressed = "lingqu001_2t.png";
  const char *taken = "lingqu001_3t.png", *locked = "lingqu001_4t.png";
  const char *go = "dt_jump_1t.png", *goPressed = "dt_jump_2t.png";
};

// The pictures in most pops with rewards.
inline constexpr ClaimButtons kAwardButtons{.ready = "awa_btn_lingqu1t.png",
                                            .pressed = "awa_btn_lingqu2t.png",
                                            .taken = "awa_btn_lingqu4t.png",
                                            .locked = "awa_btn_lingqu3t.png"};

// For rows that are not part of a ClaimList: shows the state on the button, which takes taps only if it claims
// something or leads somewhere. The button needs its handler before this call.
void showClaimButton(Button& button, ClaimState state, bool leads = false, const ClaimButtons& pictures = {});

// The look of the rows of a ClaimList. Positions count from the row's upper left corner; the button's from the middle
// of its right side.
struct ClaimKind {
  Size row{550, 130};  // each further line of goods makes the row taller
  const char* background = "";
  Rect slice{};              // the part of the background that stretches
  const char* picture = "";  // instead of a background: a picture of its own size, in the middle of the row
  Vec text{0, -16};          // left end of the text
  float fontSize = 18;
  Color textColor = colors::white;
  std::optional<Vec> progress{};  // centre of "3/5"
  std::optional<float> behind{};  // distance of "(3/5)" from the end of the text
  Color progressColor = colors::white, reachedColor = colors::green;
  GoodsRow goods{.first = {52, -70}, .step = 110};
  Vec button{-53, 0};
  ClaimButtons buttons{};
  const char* line = "";  // a picture below each row, at 90 % of its width
};

// A list of rewards or tasks to claim. The comment of Claim has an example.
class ClaimList : public MixedRowList {
 public:
  ClaimList(const ClaimKind& kind, Size size);
  void show(std::vector<Claim> claims);
  void markTaken(int id) { mark(id, ClaimState::Taken); }
  void mark(int id, ClaimState state);
  int countReady() const;

  Call<const Claim&> onClaim, onGo;
  Call<Widget&, const Claim&> onRow;  // adds more to a row; positions count from its lower left corner

 private:
  float heightOf(const Claim& claim) const;
  void showRow(Widget& line, size_t index);
  void showProgress(Widget& row, const TextView& text, const Claim& claim);
  void tapped(Widget* button);

  ClaimKind kind_;
  std::vector<Claim> claims_;
};
