#pragma once
#include "Base/Texts.h"
#include "Scenes/Common/Pops/Pop.h"

// A question or a note with a title. The answer is a notification that belongs to its tag.
class CommonConfirmPop : public Pop {
 public:
  enum Buttons { OkOnly = 1, CancelOnly = 2, OkAndCancel = 3 };
  static CommonConfirmPop* show(const std::string& title, const std::string& text, int tag, int buttons,
                                Align align = Align::Center, const Ref<Object>& object = {});
  bool init() override { return setUp({}); }
  void setIsTouchClose(bool closes) { closesOutside(closes); }  // a tap beside the board closes it
  void setTitleLabelOffset(Vec offset);
  void setDescLabelOffset(Vec offset) { text_->setPosition(text_->position() + offset); }

 private:
  void okBtnCallback();
  Label* text_ = nullptr;
  int tipTag_ = 0;
};

// Something is missing: go where it can be had. Without a notification that is the recharge page.
class CommonJumpPop : public Pop {
 public:
  static CommonJumpPop* show(const std::string& title, const std::string& text, const std::string& go = "",
                             const Ref<Object>& object = {}, Align align = Align::Center,
                             const std::string& cancelled = "");
  bool init() override { return setUp({}); }
  void setDescLabelOffset(Vec offset) { text_->setPosition(text_->position() + offset); }
  template <class T>
  T* addNode(const Ref<T>& node, Vec offset) {  // counted from the middle of the board
    return board()->add(node, board()->size().middle() + offset);
  }

 private:
  void okBtnCallback();
  void cancelBtnCallback();
  Label* text_ = nullptr;
  std::string go_, cancelled_;
};

// Asks for a short name. It stays until the screen that asked for the name closes it.
class SetNamePop : public Pop, public EditBox::Delegate {
 public:
  // "named" gets the name as Box<std::string>.
  static SetNamePop* show(const std::string& title, const std::string& suggested, const Call<Object*>& named);
  bool init() override { return setUp({.board = "", .priority = -140}); }
  void editBoxReturned(EditBox* box) override;

 protected:
  // The box stands in the middle of the board, or by "boxShift" beside it.
  void setContent(const std::string& title, const std::string& suggested, const Call<Object*>& named,
                  Vec boxShift = {});
  TextKey noName_{texts::cardinfo, "wardrobe_setNameTitle"};

 private:
  void okBtnCallback();
  std::string name_, suggested_;
  Call<Object*> named_;
};
