#pragma once
#include "Model/Squads/Cloth/ClothModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Squads/Cloth/KitMode.h"
#include "Util/Team/ServerStamp.h"

struct ConfigClothItem;
struct KitView;

// One kit: make it from its pieces, evolve it, put it on.
class ClothInfoLayer : public SubLayer {
 public:
  explicit ClothInfoLayer(const KitMode& mode = kClubKits) : mode_(mode) {}
  bool init() override;
  void onEnter() override;
  void setConfigData(const Ref<ClothInfoVo>& kit);   // owned, with its actions; none changes nothing
  void setConfigItem(const ConfigClothItem& goods);  // to look at only

 private:
  void evlove();
  void use();
  void actionCallback();
  void roadCallback();
  void onBag(ClothModel& model);
  void onEvloveCb(ClothModel& model);
  void onUseCb();
  void showTexts(const KitView& view);
  void showEvolve(const KitView& view);
  void showAction(const KitView& view);
  void setAction(const std::string& key, bool enabled);
  bool isWorn() const { return mode_.wears(*kit_); }

  const KitMode& mode_;
  Ref<ClothInfoVo> kit_;  // shared with the bag, which sees the changes
  Widget* root_ = nullptr;
  Button *evolve_ = nullptr, *action_ = nullptr;
  ImageView *topMark_ = nullptr, *readyMark_ = nullptr;
  PictureTextView* progress_ = nullptr;
  std::string road_;
  ServerStamp told_ = ServerStamp::now();  // of the kit
  Pending<ClothModel> request_, bag_;
};

// What came of making or evolving a kit.
class ClothEvlovePop : public Pop {
 public:
  ClothEvlovePop(Ref<ClothInfoVo> kit, bool first) : kit_(std::move(kit)), first_(first) {}
  bool init() override;

 private:
  static void showRise(Widget& root, const KitView& view, float oldBonusEnd);

  Ref<ClothInfoVo> kit_;
  bool first_;
};
