#pragma once
#include "Model/Squads/Cloth/ClothModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Squads/Cloth/KitMode.h"
#include "Util/Team/ServerStamp.h"

struct ConfigClothItem;
struct KitView;

// Shows one kit, which the player can make from its pieces, evolve and put on.
class ClothInfoLayer : public SubLayer {
 public:
  explicit ClothInfoLayer(const KitMode& mode = kClubKits) : mode_(mode) {}
  bool init() override;
  void onEnter() override;
  void setConfigData(const Ref<ClothInfoVo>& kit);   // a kit from the bag, with its buttons; null is ignored
  void setConfigItem(const ConfigClothItem& goods);  // any kit, without buttons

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
  Ref<ClothInfoVo> kit_;  // the bag's own record, so that the bag shows its changes too
  Widget* root_ = nullptr;
  Button *evolve_ = nullptr, *action_ = nullptr;
  ImageView *topMark_ = nullptr, *readyMark_ = nullptr;
  PictureTextView* progress_ = nullptr;
  std::string road_;
  ServerStamp loadedState_ = ServerStamp::now();  // when kit_ was loaded
  Pending<ClothModel> request_, bag_;
};

// Shows the result of making or evolving a kit.
class ClothEvlovePop : public Pop {
 public:
  ClothEvlovePop(Ref<ClothInfoVo> kit, bool first) : kit_(std::move(kit)), first_(first) {}
  bool init() override;

 private:
  static void showRise(Widget& root, const KitView& view, float oldBonusEnd);

  Ref<ClothInfoVo> kit_;
  bool first_;
};
