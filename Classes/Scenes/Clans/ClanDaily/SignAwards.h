#pragma once
#include <vector>

#include "Model/Clans/Clan/ClanRecords.h"
#include "engine/ui/widgets.h"

// Fills the upper half of the sign-in layout: five chests above a bar, and the next award.
class SignAwards : public Node {
 public:
  static constexpr int kChests = 5;
  using Awards = std::vector<Ref<ClanSignAwardVo>>;

  explicit SignAwards(Widget& layout);
  void show(const Dictionary<ClanSignAwardVo>& awards);  // ignored unless there are five

  // Returns the first award that is ready, or else the first that isn't reached yet, or else the last one.
  static ClanSignAwardVo* next(const Awards& awards);

  Call<const ClanSignAwardVo&> onClaim;

 private:
  void showChest(int place, const ClanSignAwardVo& award);
  void showNext();
  void giftBtnCallback(Widget* chest);
  void lingquBtnCallback();

  Widget& layout_;
  Awards awards_;
};
