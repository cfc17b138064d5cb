#pragma once
#include "Scenes/Common/Pops/Pop.h"
#include "Util/Players/TacticalCards.h"

class ListView;

// Who was injured or booked in a match of the campaign. Its end is told by "closeStatisticsPop".
class TacticalStatisticsPop : public Pop {
 public:
  static TacticalStatisticsPop* show(const tactical::Cards& injured, const tactical::Cards& booked) {
    return Pop::show<TacticalStatisticsPop>(injured, booked);
  }
  TacticalStatisticsPop(const tactical::Cards& injured, const tactical::Cards& booked)
      : injured_(injured), booked_(booked) {}
  bool init() override;
  void close() override;

 private:
  void addPlayer(const PlayerInstanceVo& player, const char* text, int how);

  const tactical::Cards injured_, booked_;
  tactical::Cards known_;
  ListView* list_ = nullptr;
};
