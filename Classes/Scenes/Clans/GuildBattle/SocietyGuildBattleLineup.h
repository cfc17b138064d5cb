#pragma once
#include <optional>

#include "Model/Clans/GuildBattle/SocietyGuildBattleLineupModel.h"
#include "Net/Pending.h"
#include "Scenes/Clans/GuildBattle/SocietyLineupItem.h"
#include "Scenes/Clans/Society/SocietyPage.h"
#include "Util/Team/ServerStamp.h"

class MixedRowList;

// The five clubs in the society's lineup, and its reserves as long as these can join. The player taps two clubs to
// exchange them, and the server saves each exchange at once.
class SocietyGuildBattleLineup : public SocietyPage {
 public:
  explicit SocietyGuildBattleLineup(const SocietyGuildBattleLineupModel& lineup);
  bool init() override;
  void onEnter() override;

 private:
  static constexpr size_t kSlots = 5;

  void requestLineup();
  void take(const SocietyGuildBattleLineupModel& lineup);
  void addReserves(Widget& panel);
  void showReserve(Widget& row, size_t index);
  SocietyLineupItem* addItem(Widget& on, Vec place, size_t entry);
  void showEntry(SocietyLineupItem& item);
  void showEntries();
  SocietyLineupItem::Status statusOf(size_t entry) const;

  void itemEvent(SocietyLineupItem* item);
  void requestExchange(size_t partner);
  void exchangeCb(SocietyGuildBattleLineupModel& model);
  void onLineupList(SocietyGuildBattleLineupModel& model);

  bool withReserves_;
  ServerStamp loadedState_ = ServerStamp::now();  // when the lineup was loaded
  std::vector<Ref<SocietyLineupVo>> entries_;     // the slots, with null for an empty one; then the reserves
  std::optional<size_t> selected_;
  std::pair<Ref<SocietyLineupVo>, Ref<SocietyLineupVo>> exchanged_;
  std::vector<SocietyLineupItem*> slots_;  // an item's tag is its index in entries_
  MixedRowList* reserves_ = nullptr;
  Pending<SocietyGuildBattleLineupModel> lineupModel_;
};
