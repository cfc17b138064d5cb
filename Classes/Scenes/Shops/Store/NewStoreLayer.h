#pragma once
#include "Model/Shops/Store/MallModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/IconHub.h"

// The store: a tab for each shop that the server says is open.
//   NewStoreLayer::open(NewStoreLayer::Society);
class NewStoreLayer : public IconHub {
 public:
  enum Tag {
    Scout = 1000,
    Goods,
    FourYear,
    NationalDayCharge,
    NationalDayConsume,
    Ladder,
    SlotMachine,
    Flip,
    Rio,
    EuroCup,
    Clan,
    NationCountry,
    Active,
    Skin,
    NewStar,
    StarMall,
    Stars,
    WorldRank,
    Legend,
    Haomen,
    Peak,
    Society,
    Relation,
    Tactical,
    Lottery,
    Treasure,
  };
  static void open(Tag tag = Scout);  // over the present screen

  explicit NewStoreLayer(int tag = Scout);
  bool init() override;
  void onEnter() override;

 private:
  bool isListed(const HubEntry& entry) const override;
  void requestMallList();
  void updateStoreNotificationCallback();
  void onMallListCb(MallModel& model);
  void refreshAllStore();

  Dictionary<MallStatusVo> openMallDic_;  // by mall type
  bool needRefresh_ = false;
  Pending<MallModel> malls_;
};
