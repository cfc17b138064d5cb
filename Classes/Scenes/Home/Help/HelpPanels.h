#pragma once
#include "Data/Records/GoodsExVo.h"
#include "Util/Clock/SecondsLeft.h"
#include "engine/ui/widgets.h"

// The room of the help's frame in which one panel stands at a time, and the two panels that all services share.
class HelpPanels : public Widget {
 public:
  using Sections = Dictionary<Dictionary<GoodsExVo>>;  // goods by the kind of their section
  explicit HelpPanels(const Call<>& countdownEnded) : countdownEnded_(countdownEnded) {}

  // In place of the present one. A panel is built and wired once, and lives as long as the pop.
  Widget& show(std::string_view layout, const Call<Widget&>& wire = {});
  void clear();
  bool isClear() const { return !currentPanel_; }

  void showPreview(const Sections& sections);  // over the present panel
  void closePreview();
  void showAwards(const Sections& sections, const Call<>& claim);
  // It ends with its panel. "days": how long an advertising clerk still serves.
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
