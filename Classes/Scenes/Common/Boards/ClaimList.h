#pragma once
#include <optional>

#include "Scenes/Common/Boards/ClaimState.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Pages/MixedRowList.h"

// Awards or tasks, one a row: a text, progress, goods, and a button that claims them or leads to where they are earned.
//   const ClaimKind kDays{.row = {600, 130}, .background = "festival_line.png", .button = {-73, 0}};
//   list_ = add(make<ClaimList>(kDays, Size{620, 500}));
//   list_->onClaim = {this, &Festival::claim};
//   list_->show(claims);  // after each answer
//
//   void Festival::claim(const Claim& day) {
//     if (model_.ask(this, &Festival::onClaimed, &Model::claim, day.id)) claimed_ = day;
//   }
//   void Festival::onClaimed() {
//     gainGoods(claimed_.goods);  // or those of the answer
//     list_->markTaken(claimed_.id);
//     setDot(list_->countReady() > 0);
//   }
struct Claim {
  int id = 0;
  ClaimState state = ClaimState::Locked;
  std::string text{};
  GoodsList goods{};
  long long have = 0, need = 0;
  int jump = 0;        // above 0: while it is locked, its button leads there
  std::string note{};  // behind the text, in place of "(3/5)"
};

struct ClaimButtons {
  const char *ready = "lingqu001_1t.png", *pressed = "lingqu001_2t.png";
  const char *taken = "lingqu001_3t.png", *locked = "lingqu001_4t.png";
  const char *go = "dt_jump_1t.png", *goPressed = "dt_jump_2t.png";
};

// The pictures of the usual pops of awards.
inline constexpr ClaimButtons kAwardButtons{.ready = "awa_btn_lingqu1t.png",
                                            .pressed = "awa_btn_lingqu2t.png",
                                            .taken = "awa_btn_lingqu4t.png",
                                            .locked = "awa_btn_lingqu3t.png"};

// For rows of another make: the button shows the state, and takes taps only when it claims or leads somewhere. Give it
// its handler before.
void showClaimButton(Button& button, ClaimState state, bool leads = false, const ClaimButtons& pictures = {});

// Places count from the row's upper left corner; the button's from the middle of its right side.
struct ClaimKind {
  Size row{550, 130};  // each further line of goods makes it taller
  const char* background = "";
  Rect slice{};              // the part of the background that stretches
  const char* picture = "";  // in place of a background: at its own size, in the middle of the row
  Vec text{0, -16};          // its left end
  float fontSize = 18;
  Color textColor = colors::white;
  std::optional<Vec> progress{};  // the middle of "3/5"
  std::optional<float> behind{};  // or "(3/5)", so far behind the text
  Color progressColor = colors::white, reachedColor = colors::green;
  GoodsRow goods{.first = {52, -70}, .step = 110};
  Vec button{-53, 0};
  ClaimButtons buttons{};
  const char* line = "";  // a picture below each row, at nine tenths of its width
};

class ClaimList : public MixedRowList {
 public:
  ClaimList(const ClaimKind& kind, Size size);
  void show(std::vector<Claim> claims);
  void markTaken(int id) { mark(id, ClaimState::Taken); }
  void mark(int id, ClaimState state);
  int countReady() const;

  Call<const Claim&> onClaim, onGo;
  Call<Widget&, const Claim&> onRow;  // adds what else a row shows, from its lower left corner

 private:
  float heightOf(const Claim& claim) const;
  void showRow(Widget& line, size_t index);
  void showProgress(Widget& row, const TextView& text, const Claim& claim);
  void tapped(Widget* button);

  ClaimKind kind_;
  std::vector<Claim> claims_;
};
