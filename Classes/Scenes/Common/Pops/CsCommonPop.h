#pragma once
#include <optional>

#include "Scenes/Common/Pops/Pop.h"

struct GoodsVo;

// The usual question: a text with "ok" and "cancel". Each answer is a notification that the asking screen has named and
// observes; it carries the object that was handed over. An empty name only closes.
//   CsCommonPop::show("", text, "resetOk");
class CsCommonPop : public Pop {
 public:
  enum Buttons { OkAndCancel = 0, OkOnly = 1, NoButtons = 2 };
  // An empty title keeps its room free; with none at all the text stands higher.
  static CsCommonPop* show(std::optional<std::string_view> title, const std::string& text, const std::string& ok,
                           const Ref<Object>& object = {}, Align align = Align::Center, Buttons buttons = OkAndCancel,
                           const std::string& cancel = "");
  // The same about goods, which are shown above the text and go with the answer.
  static CsCommonPop* showGoods(const Ref<GoodsVo>& goods, const std::string& text, const std::string& ok,
                                Align align = Align::Center, Buttons buttons = OkAndCancel,
                                const std::string& cancel = "");
  explicit CsCommonPop(std::string_view board = "emailpop001.png") : picture_(board) {}
  bool init() override { return setUp({.board = picture_}); }

  // "Save the changes?": the back key is no answer to it. It closes the pop, and posts this name if there is one.
  void onBackKey(const std::string& name) { back_ = name; }
  bool backKey() override;

  void setDescLabelOffset(Vec offset) { message_->setPosition(message_->position() + offset); }
  // Something of the caller's on the board, counted from its middle.
  template <class T>
  T* addNode(const Ref<T>& node, Vec offset) {
    return board()->add(node, board()->size().middle() + offset);
  }

 private:
  void okBtnCallback() { answer(ok_); }
  void cancelBtnCallback() { answer(cancel_); }
  void answer(const std::string& name);
  void addButtons(Buttons buttons, const std::string& ok, const std::string& cancel);

  std::string_view picture_;
  Label* message_ = nullptr;
  std::string ok_, cancel_;
  std::optional<std::string> back_;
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
