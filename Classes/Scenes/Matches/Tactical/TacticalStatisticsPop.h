#pragma once
#include "Scenes/Common/Pops/Pop.h"
#include "Util/Players/TacticalCards.h"

class ListView;

// The players who were injured or booked in a match of the campaign. "closed" is called when the pop is closed.
class TacticalStatisticsPop : public Pop {
 public:
  static TacticalStatisticsPop* show(const tactical::Cards& injured, const tactical::Cards& booked,
                                     const Call<>& closed) {
    return Pop::show<TacticalStatisticsPop>(injured, booked, closed);
  }
  TacticalStatisticsPop(const tactical::Cards& injured, const tactical::Cards& booked, const Call<>& closed)
      : injured_(injured), booked_(booked), closed_(closed) {}
  bool init() override;
  void close() override;

 private:
  void addPlayer(const PlayerInstanceVo& player, const char* text, int how);

  const tactical::Cards injured_, booked_;
  const Call<> closed_;
  tactical::Cards known_;
  ListView* list_ = nullptr;
};
