#pragma once
#include <vector>

#include "Scenes/Common/Pops/Pop.h"

struct HelpChoice {
  int id = 0;
  std::string name;
  int value = 0;  // for the caller's own use
};

// A short list below a button. A tap on an entry passes it to the callback. A tap beside the list only closes it.
//   HelpSelectLevelPop::show(HelpSelectLevelPop::kWideNames, *button, chosen_, choices, {this, &Fans::choose});
class HelpSelectLevelPop : public Pop {
 public:
  enum Style { kCategories, kLevels, kNames, kWideNames };  // categories are listed in reverse order
  using Chosen = Call<const HelpChoice&>;

  static void show(Style style, const Node& button, int selectedId, std::vector<HelpChoice> entries,
                   const Chosen& chosen);
  static std::string textOf(Style style, const HelpChoice& entry);  // text in the row of an entry

  HelpSelectLevelPop(Style style, Vec anchor, int selectedId, std::vector<HelpChoice> entries, const Chosen& chosen);
  bool init() override;

 private:
  void showRow(Widget& row, size_t index);
  void choose(size_t index);

  const Style style_;
  const Vec anchor_;
  const int selectedId_;
  std::vector<HelpChoice> entries_;
  const Chosen chosen_;
};
