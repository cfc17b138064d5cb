#pragma once
#include <functional>

#include "Scenes/Common/Pages/PlayerPickList.h"

struct BreachLevelInfoVo;
struct ConvertItemVo;

// The club's players who qualify for one operation, to choose one or several. Honour players are never listed.
//   auto list = make<ReinforceListLayer>();
//   list->setPromoteCardList(playerId_);
//   list->chooseOne({this, &PromotePanel::showPlayer});  // void showPlayer(long long id)
class ReinforceListLayer : public PlayerPickList {
 public:
  struct Mode {
    std::function<bool(const Card&)> lists;
    std::function<long long(const Card&, bool ticked)> score;
    std::string (*value)(const Card&) = nullptr;  // text in place of the rating
    enum class Row { Usual, Material, Rent } row = Row::Usual;
    bool locksBusy = false;  // players who are in a lineup or locked are listed with the reason, and cannot be chosen
    bool relationsOpen = true;  // related players can be tapped on a card that is opened from the list
    bool answersNobody = false;
  };

  bool init() override { return setUp("qylb", "playerRow.json"); }
  void onEnter() override;

  // Both open the list over the present screen. If nobody was tapped, OK returns the caller's present player, if there
  // is one.
  void chooseOne(const Call<long long>& then);
  void chooseSeveral(const Call<const Ids&>& then);

  // ---- one player; "uid" is the caller's present player, or 0
  void setBigCardList(long long uid);  // to level up
  void setEvolveCradList(long long uid);
  void setDevelopCradList(long long uid);
  void setSuperDevelopCradList(long long uid);
  void setTransferCardList(long long uid);
  void setTransferMaterialCardList(long long uid, long long otherUid, int otherPlayerId);
  void setPromoteCardList(long long uid);
  void setSublimeCardList(long long uid);
  void setConvertCardId(const ConvertItemVo& slot, int initStar, const ConvertItemVo& otherSlot);
  void setOnRentOutList(const Ids& rentedOut);
  void setSkillBreakCradList(long long uid);  // calls back with 0 if nobody is ticked
  void setPlayerRemouldCardList(long long uid);
  void setFetterCardList(long long uid);
  void setAwakeCardId(long long uid);
  void setNewRemouldCardId(long long uid);
  void setBreachCardList(const std::vector<Ref<BreachLevelInfoVo>>& stages, long long uid);

  // ---- several players; "chosen" are ticked at first
  // "expRoom": experience that the target can take in addition to that of "chosen"; the last material may exceed it.
  void setSmallCradList(long long target, const Ids& chosen, int expRoom);
  void setDecomposeCradList(const Ids& chosen, long long shownUid);
  void setTrainCradList(const Ids& chosen);  // four to eight; the caller has to close the list
  void setOutSideCardList(const Ids& chosen, int most, int positionKind);

  void setMode(Mode mode, const PickKind& kind, Ids chosen);  // for modes without a function of their own

 private:
  void setSingle(Mode mode, long long uid, const PickKind& kind = {});
  Score scoreOf(const Card& player, bool ticked) const override;
  bool isLocked(const Card& player) const override;
  void showRow(Widget& row, const Pick& pick) override;
  void showInfo(const Pick& pick) override { openCard(pick, mode_.relationsOpen); }
  void built() override;
  bool mayTick(const Pick& pick) override;
  void ticksChanged() override;
  void chosen(const Ids& ids) override;
  void notificationCallback(int pointer);

  Mode mode_;
  long long chooseUid_ = 0;
  long long target_ = 0;   // the player for whom materials are chosen
  long long expRoom_ = 0;  // experience that all materials together may give
  Call<long long> one_;
  Call<const Ids&> several_;
};
