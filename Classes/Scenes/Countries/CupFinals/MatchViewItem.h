#pragma once
#include "Model/Countries/CupFinals/TeamMatchVo.h"
#include "engine/ui/widgets.h"

class CommonTimer;

// One of the single matches that decide a match of two teams: both sides, the score or the time until it begins, and a
// button that opens it. Its position is the middle. setData() is called with every response.
//   row_ = add(make<StarsViewItem>(), 320, height() - 314);  // class StarsViewItem : MatchViewItem, with its kind
//   row_->onView = {this, &StarsMatchViewLayer::matchViewCb};
//   row_->onBegin = {this, &StarsMatchViewLayer::startPolling};
//   row_->setData(match, Own::Home);
struct MatchViewKind {
  int thirdPicture = 3;       // number of the picture for the third match, in "t_item_type%d.png"
  bool countsAlways = false;  // whether the countdown is shown even if the match can be opened already
  bool inspires = false;      // whether each side has a button for inspiring it, its bonus, and a mark if it has won
};

class MatchViewItem : public PointWidget {
 public:
  enum class Own { Neither, Home, Visiting };
  explicit MatchViewItem(const MatchViewKind& kind);
  void setData(const Ref<TeamMatchVo>& match, Own own);
  Call<const TeamMatchVo&> onView, onInspire;
  Call<> onBegin;  // called when the countdown has run out

 private:
  struct Side {
    ImageView *icon, *type, *won;
    TextView *name, *bonus;
    PictureTextView* shootOut;
    Button* inspire;
  };
  Side addSide(float direction);
  void showSide(const Side& side, int icon, const std::string& name, int score, int other, int bonus, bool mayInspire);
  static void showInspire(const Side& side, bool may);
  void btnCallback() { onView(*match_); }
  void guwuBtnCallback() { onInspire(*match_); }
  void timerCb();

  MatchViewKind kind_;
  Ref<TeamMatchVo> match_ = make<TeamMatchVo>();
  Side home_{}, visiting_{};
  PictureTextView* score_;
  Button* view_;
  CommonTimer* timer_;
};
