#pragma once
#include "Data/Records/GoodsExVo.h"
#include "Util/Clock/SecondsLeft.h"
#include "engine/ui/widgets.h"

// The area of the help's frame that shows one panel at a time. It also has the panels for awards and for the countdown,
// which all services share.
class HelpPanels : public Widget {
 public:
  using Sections = Dictionary<Dictionary<GoodsExVo>>;  // goods by the kind of their section
  explicit HelpPanels(const Call<>& countdownEnded) : countdownEnded_(countdownEnded) {}

  // Replaces the current panel. A panel is built, and passed to "wire", only once. It lives as long as the pop.
  Widget& show(std::string_view layout, const Call<Widget&>& wire = {});
  void clear();
  bool isClear() const { return !currentPanel_; }

  void showPreview(const Sections& sections);  // in front of the current panel
  void closePreview();
  void showAwards(const Sections& sections, const Call<>& claim);
  // The countdown stops when its panel is replaced. "days" is the number of days for which an advertising clerk still
  // works.
  void showCountdown(int seconds, int days = 0);

 private:
  Widget& panel(std::string_view layout, const Call<Widget&>& wire);
  void fillAwards(Widget& panel, const Sections& sections, const char* title, float titleScale);
  void okBtnEvent();
  void addCountdownLabel(Widget& panel);
  void showSecondsLeft();
  void updateEndTime();

  TextDictionary<Widget> built_;
  Widget *currentPanel_ = nullptr, *preview_ = nullptr;
  TextView* countdownLabel_ = nullptr;
  SecondsLeft leftSeconds_;
  Call<> claim_;
  const Call<> countdownEnded_;
};
