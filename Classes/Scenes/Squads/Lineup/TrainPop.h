#pragma once
#include "Model/Equipment/Package/PropertyModel.h"
#include "Model/Squads/Lineup/LineupListModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

class ListView;
class Panel;
struct ConfigCardItem;

// Lists cards and drinks that restore condition and stamina, for one player or for the whole team. "drink" sends the
// request that refills the stamina of the whole lineup; after its success, the screen has to post "updatePuTaoNum".
class TrainPop : public Pop {
 public:
  static TrainPop* show(int neededDrinks, Node* screen, const Call<>& drink);
  bool init() override;
  void onEnter() override;

 private:
  enum Item { PlayerCondition = 1120, TeamCondition = 1121, PlayerStamina = 1122, TeamStamina = 1123, Drink = 742 };

  void onGetPropety(PropertyModel& model);
  void initPropListView();
  void initPlayerListView();  // the players who can get the chosen item
  Panel* addRow(int tag);
  void addProp(int item);
  void addPlayer(const Ref<ConfigCardItem>& item);
  void addDays(Panel& row, const std::string& end, Vec place);
  void changeCount(int item, int by);
  int countOf(int item) const;

  void chooseBtnCallback(Widget* button);
  void closeBtnCallback();
  void useCard(long long playerId);  // 0: for the team
  void onUsed(LineupListModel& model);
  void updatePuTaoNum();

  Widget* root_ = nullptr;
  ListView* list_ = nullptr;
  int needed_ = 0, chosen_ = 0;
  bool showsPlayers_ = false;
  Call<> drink_;
  IntDictionary counts_;
  Pending<PropertyModel> count_;
  Pending<LineupListModel> use_;
};
