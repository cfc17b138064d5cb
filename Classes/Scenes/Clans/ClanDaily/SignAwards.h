#pragma once
#include <vector>

#include "Model/Clans/Clan/ClanRecords.h"
#include "engine/ui/widgets.h"

// Works the upper half of the sign-in layout: five chests over a bar, and the award that comes next.
class SignAwards : public Node {
 public:
  static constexpr int kChests = 5;
  using Awards = std::vector<Ref<ClanSignAwardVo>>;

  explicit SignAwards(Widget& layout);
  void show(const Dictionary<ClanSignAwardVo>& awards);  // any other number than five changes nothing

  // The first that is ready, else the first that is not reached; the last when all are taken.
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
