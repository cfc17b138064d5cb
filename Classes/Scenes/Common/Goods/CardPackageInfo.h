#pragma once
#include "Scenes/Common/Pops/Pop.h"

struct PropertyVo;

// Describes goods, and leads to where they can be got. A tap beside the pop closes it.
class CardPackageInfo : public Pop {
 public:
  // Closes after some seconds.
  static CardPackageInfo* show(const std::string& title, const std::string& text, float seconds);
  static CardPackageInfo* show(const PropertyVo& item);  // also lists where the item can be got
  static CardPackageInfo* show(int item);                // the same for an item's id, without the club's count

  explicit CardPackageInfo(std::string_view board) : picture_(board) {}
  bool init() override { return setUp({.board = picture_, .closesOutside = true}); }

 private:
  void setContent(const std::string& title, const std::string& text);
  void setContent(const PropertyVo& item);
  Ref<Widget> createCell(const std::string& source, const std::string& jumpTag);
  void jumpBtnCallback(Widget* button);

  std::string_view picture_;
  int parentTag_ = 0, childTag_ = 0;  // the screen below the pop, numbered like the jump tags of goodsSources
};
