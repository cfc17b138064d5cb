#pragma once
#include <limits>
#include <optional>

#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Common/Pops/PopCallback.h"

struct GoodsVo;

// The usual question: a text with "ok" and "cancel". Each closes it, after calling back who has asked.
//   CsCommonPop::show("", texts::activity("sm_change_card_tip"), {this, &SpecialMagazineLayer::changeCardCallback});
class CsCommonPop : public Pop {
 public:
  // An empty title keeps its room free; with none at all the text stands higher.
  using Title = std::optional<std::string_view>;
  static CsCommonPop* show(Title title, const std::string& text, const PopCallback& ok, const PopCallback& cancel = {},
                           Align align = Align::Center);
  static CsCommonPop* show(Title title, const std::string& text, const PopCallback& ok, Align align) {
    return show(title, text, ok, {}, align);
  }
  // Something to read, with "ok" alone.
  static CsCommonPop* tell(Title title, const std::string& text, const PopCallback& read = {},
                           Align align = Align::Center);
  // A question about goods, which are shown above the text.
  static CsCommonPop* showGoods(const Ref<GoodsVo>& goods, const std::string& text, const PopCallback& ok);
  // More diamonds are needed: "go" leads to where they are bought.
  static CsCommonPop* offerRecharge(const std::string& text);

  explicit CsCommonPop(std::string_view board = "emailpop001.png") : picture_(board) {}
  bool init() override { return setUp({.board = picture_}); }

  // "Save the changes?": the back key is no "cancel" to it. It closes the pop, with an answer of its own.
  void onBackKey(const PopCallback& answer) { back_ = answer; }
  bool isOffer() const { return !back_; }  // which may have become untrue
  bool backKey() override;
  // What it offers ends then, and "ok" is turned down. Who learns more may say it again.
  void endsIn(long long seconds);

  using Pop::closesOutside;
  void setTitleLabelOffset(Vec offset) {
    if (title_) title_->setPosition(title_->position() + offset);
  }
  void setDescLabelOffset(Vec offset) { message_->setPosition(message_->position() + offset); }
  // Something of the caller's on the board, counted from its middle.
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
  long long day_ = 0;                                      // when it was asked
  long long end_ = std::numeric_limits<long long>::max();  // on the game clock
  std::optional<PopCallback> back_;
};

// A picture that any touch closes.
class CsImagePop : public Pop {
 public:
  static CsImagePop* show(const std::string& picture) { return Pop::show<CsImagePop>(picture); }
  explicit CsImagePop(const std::string& picture) : picture_(picture) {}
  bool init() override;

 private:
  std::string picture_;
};
