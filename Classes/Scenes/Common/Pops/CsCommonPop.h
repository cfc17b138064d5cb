#pragma once
#include <limits>
#include <optional>

#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Common/Pops/PopCallback.h"

class TapItem;

// The usual question, with "ok" and "cancel", or a message with "ok" alone. Each button calls back and then closes the
// pop. For a question that must be answered even during a lesson or an animation, use CommonPop.
//   CsCommonPop::show("", texts::activity("sm_change_card_tip"), {this, &SpecialMagazineLayer::changeCardCallback});
class CsCommonPop : public Pop {
 public:
  // An empty title keeps its space free; without a title (std::nullopt) the text is higher on the board.
  using Title = std::optional<std::string_view>;
  static CsCommonPop* show(Title title, const std::string& text, const PopCallback& ok, const PopCallback& cancel = {},
                           Align align = Align::Center);
  static CsCommonPop* show(Title title, const std::string& text, const PopCallback& ok, Align align) {
    return show(title, text, ok, {}, align);
  }
  // A message with "ok" alone, which calls "read".
  static CsCommonPop* tell(Title title, const std::string& text, const PopCallback& read = {},
                           Align align = Align::Center);
  // A question about goods, whose icon is shown above the text.
  static CsCommonPop* showGoods(const Ref<TapItem>& icon, const std::string& text, const PopCallback& ok);
  // Says that diamonds are missing. The button "go" opens the screen that sells them.
  static CsCommonPop* offerRecharge(const std::string& text);

  explicit CsCommonPop(std::string_view board = "emailpop001.png") : picture_(board) {}
  bool init() override { return setUp({.board = picture_}); }

  // For questions such as "Save the changes?", where the back key must not mean "cancel": it calls "answer" instead,
  // and closes the pop.
  void onBackKey(const PopCallback& answer) { back_ = answer; }
  bool isOffer() const { return !back_; }  // false for questions with onBackKey(): they can't become outdated
  bool backKey() override;
  // Call if the offer ends after this time: "ok" then counts as "cancel". A further call changes the time.
  void endsIn(long long seconds);

  using Pop::closesOutside;
  void setTitleLabelOffset(Vec offset) {
    if (title_) title_->setPosition(title_->position() + offset);
  }
  void setDescLabelOffset(Vec offset) { message_->setPosition(message_->position() + offset); }
  // Adds a node to the board, "offset" from its middle.
  template <class T>
  T* addNode(const Ref<T>& node, Vec offset) {
    return board()->add(node, board()->size().middle() + offset);
  }

 private:
  static CsCommonPop* withoutButtons(Title title, const std::string& text, const PopCallback& ok, Align align);
  void okBtnCallback() { answer(ok_); }
  void addYesAndNo();
  void agreeCallback();
  void cancelBtnCallback() { answer(cancel_); }
  void answer(const PopCallback& answer);

  std::string_view picture_;
  Label *title_ = nullptr, *message_ = nullptr;
  PopCallback ok_, cancel_;
  long long day_ = 0;                                      // serverDay() when the question was shown
  long long end_ = std::numeric_limits<long long>::max();  // server time at which the offer ends, in seconds
  std::optional<PopCallback> back_;
};

// Shows a picture, which any touch closes.
class CsImagePop : public Pop {
 public:
  static CsImagePop* show(const std::string& picture) { return Pop::show<CsImagePop>(picture); }
  explicit CsImagePop(const std::string& picture) : picture_(picture) {}
  bool init() override;

 private:
  std::string picture_;
};
