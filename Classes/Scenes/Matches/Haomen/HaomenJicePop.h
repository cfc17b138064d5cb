#pragma once
#include "Scenes/Common/Pops/Pop.h"

// A small board with one text of "popup.xml".
class HaomenNotice : public Pop {
 protected:
  void setUpWith(const std::string& text);
};

// Asks for confirmation before a trick, or shows that it has worked, or that the only trick of a match was used.
//   Pop::show<HaomenJicePop>(HaomenJicePop::kXiayao, HaomenJicePop::Agreed(this, &Page::play));
class HaomenJicePop : public HaomenNotice {
 public:
  enum Type { kHuanren, kXiayao, kDongyuan, kUsed, kSuccess, kLeave };
  using Agreed = Call<Type>;

  explicit HaomenJicePop(Type type, const Agreed& agreed = {}) : type_(type), agreed_(agreed) {}
  bool init() override;

 private:
  void agree();

  Type type_;
  Agreed agreed_;
};
