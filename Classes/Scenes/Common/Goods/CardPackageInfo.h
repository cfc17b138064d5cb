#pragma once
#include "Scenes/Common/Pops/Pop.h"

struct PropertyVo;

// Tells what goods are, and leads to where they can be had. A tap beside it closes it.
class CardPackageInfo : public Pop {
 public:
  static CardPackageInfo* show(const std::string& title, const std::string& text, float seconds);  // goes by itself
  static CardPackageInfo* show(const PropertyVo& item);                                            // with its sources
  static CardPackageInfo* show(int item);  // the same by its id, without a count

  explicit CardPackageInfo(std::string_view board) : picture_(board) {}
  bool init() override { return setUp({.board = picture_, .closesOutside = true}); }

 private:
  void setContent(const std::string& title, const std::string& text);
  void setContent(const PropertyVo& item);
  Ref<Widget> createCell(const std::string& source, const std::string& jumpTag);
  void jumpBtnCallback(Widget* button);

  std::string_view picture_;
  int parentTag_ = 0, childTag_ = 0;  // the screen that it stands over, numbered as the jump tags
};
