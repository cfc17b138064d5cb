#pragma once
#include "Model/Cards/Card/PlayerListModel.h"
#include "Model/Equipment/Equip/EquipmentModel.h"
#include "Net/Pending.h"

// Loads lists of team state again, if they are outdated, before a screen shows them.
//   FreshSquad squad_;                                  // or FreshEquipment, FreshHonourPlayers
//   Fresh both_{Fresh::kSquad | Fresh::kEquipment};
//   void onEnter() override { SubLayer::onEnter(); squad_.need(this, &PlayerList::fill); }
// Loading replaces every record of a list: keep ids, not pointers.
class Fresh : public Object, public Requester {
 public:
  Object* page() const override { return then_.target(); }
  static constexpr int kSquad = 1, kEquipment = 2, kHonourPlayers = 4;

  explicit Fresh(int lists) : lists_(lists) {}

  // "then" is called once all lists are up to date, at once if they already are. If a request fails, its message is
  // shown, and "failed" is called instead. While a list is loading, further calls send nothing, and only the last
  // "then" is called.
  void need(Call<> then, Call<> failed = {});
  template <class T, std::derived_from<T> U>
  void need(U* to, void (T::*then)()) {
    need(Call<>(to, then));
  }

  bool waiting() const { return players_.waiting() || equipment_.waiting(); }
  void drop();  // ignores the open response

 private:
  void proceed();
  void onSquad(PlayerListModel& model);
  void onHonourPlayers(PlayerListModel& model);
  void onEquipment(EquipmentModel& model);
  bool refused(const BaseModel& model);

  int lists_;
  Call<> then_, failed_;
  Pending<PlayerListModel> players_;
  Pending<EquipmentModel> equipment_;
};

struct FreshSquad : Fresh {
  FreshSquad() : Fresh(kSquad) {}
};
struct FreshEquipment : Fresh {
  FreshEquipment() : Fresh(kEquipment) {}
};
struct FreshHonourPlayers : Fresh {
  FreshHonourPlayers() : Fresh(kHonourPlayers) {}
};
