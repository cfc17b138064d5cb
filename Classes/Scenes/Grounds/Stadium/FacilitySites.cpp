/*
 * Defines the five facilities of the grounds as subclasses of SiteOf, each tied to its own model.
 * takeGrounds() picks a facility's part out of the common StadiumModel and hands it to take().
 * Three of them also choose a badge from the level and from hints in TipUtil. The rest are
 * overrides that decide whether a tap, an entry or an upgrade is allowed and what follows an
 * answer.
 */
#include "Scenes/Grounds/Stadium/FacilitySites.h"

#include "Base/Texts.h"
#include "Data/Grounds/ManagerBuildingData.h"
#include "Model/Grounds/Advertise/AdvertiseModel.h"
#include "Model/Grounds/FanShop/BallfanBuildingModel.h"
#include "Model/Grounds/Infirmary/InfirmaryModel.h"
#include "Model/Staff/Coach/CoachHallModel.h"
#include "Model/Staff/Office/ManagerBuildingModel.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Grounds/Stadium/GroundsBadge.h"
#include "Scenes/Grounds/Stadium/StadiumSceneModify.h"
#include "Scenes/Grounds/Stadium/StadiumTexts.h"
#include "Util/Power/CoachUtil.h"
#include "Util/Tips/TipUtil.h"

namespace {

// Hands its first argument back, so a check and its message fit into one return statement. The
// text is fetched only on refusal.
bool allowedOrToast(bool allowed, TextKey why) {
  if (!allowed) CommonTip::show(why.text());
  return allowed;
}

class CoachHallSite : public SiteOf<CoachHallModel> {
 public:
  explicit CoachHallSite(StadiumSceneModify& grounds) : SiteOf(grounds, Building::CoachHall) {}
  bool init() override {
    badge_ = add(make<GroundsBadge>("coach badge"), Vec{-12, 125}, 2);
    return Site::init();
  }
  void onEnter() override {
    Site::onEnter();
    // On entering there is no new grounds data, so the status remembered in TipUtil decides;
    // takeGrounds() uses the count it was just given.
    showBadge(TipUtil::getInstance()->getCoachStatus());
  }
  void takeGrounds(const StadiumModel& grounds) override {
    // take() comes first because showBadge() depends on the level.
    take(grounds.coachHall);
    showBadge(grounds.getCoachPropNum() > 0);
  }

 private:
  void levelChanged() override { CoachUtil::getInstance()->setCoachBuildStatus(1); }
  // The first match wins: an ended training hides the two hints from TipUtil, and at level 0 no
  // badge appears.
  void showBadge(bool trainingEnded) {
    const TipUtil& tips = *TipUtil::getInstance();
    badge_->show(level() == 0                      ? nullptr
                 : trainingEnded                   ? "coachupgradetip.png"
                 : tips.getCoachAwakeStatus() > 0  ? "coachjuexingtip.png"
                 : tips.getCoachJinjieStatus() > 0 ? "coachjinjietip.png"
                                                   : nullptr);
  }

  GroundsBadge* badge_ = nullptr;
};

class InfirmarySite : public SiteOf<InfirmaryModel> {
 public:
  explicit InfirmarySite(StadiumSceneModify& grounds) : SiteOf(grounds, Building::Infirmary) {}
  bool init() override {
    badge_ = add(make<GroundsBadge>("infirmary badge"), Vec{0, 140}, 2);
    return Site::init();
  }
  void onEnter() override {
    Site::onEnter();
    showBadge();
  }
  void takeGrounds(const StadiumModel& grounds) override {
    // Both hints are stored before showBadge() reads them back from TipUtil.
    TipUtil::getInstance()->setInfyCardTip(grounds.getInfyCardTip());
    TipUtil::getInstance()->setInfiPlayerCuer(grounds.getInfiPlayerCuer());
    take(grounds.infirmary);
    showBadge();
  }

 private:
  // The badge requires a level above 0, so the end of the first build can make one appear.
  void upgradeEnded() override { showBadge(); }
  // Patients to discharge take precedence over packs. With one cured player and three packs the
  // discharge badge shows and hasPacks_ is false; with no cured player the same packs make it
  // true. A tap therefore collects only while the pack badge is visible.
  void showBadge() {
    const TipUtil& tips = *TipUtil::getInstance();
    const bool discharge = level() > 0 && tips.getInfiPlayerCuer() > 0;
    hasPacks_ = level() > 0 && !discharge && (tips.getInfyCardTip() > 0 || tips.getRoomStatus());
    badge_->show(discharge ? "infi_chuyuan.png" : hasPacks_ ? "treatmenttip.png" : nullptr);
  }
  // Returns whether the tap was used for collecting. hasPacks_ is the result of the last
  // showBadge(), not a fresh look at TipUtil.
  bool collects() override {
    if (hasPacks_) model_.ask(this, &InfirmarySite::onRequestFacPkgCb, &InfirmaryModel::getAllFacPkg);
    return hasPacks_;
  }
  // Clears both sources of packs before showBadge(), which then sets hasPacks_ back to false.
  void onRequestFacPkgCb(InfirmaryModel& model) {
    grounds_.showGain(StadiumSceneModify::Gain::Packs, model.getPropNum());
    TipUtil::getInstance()->setInfyCardTip(0);
    TipUtil::getInstance()->removeAllRoom();
    showBadge();
  }

  GroundsBadge* badge_ = nullptr;
  bool hasPacks_ = false;
};

class AdvertisingSite : public SiteOf<AdvertiseModel> {
 public:
  explicit AdvertisingSite(StadiumSceneModify& grounds) : SiteOf(grounds, Building::Advertising) {}
  bool init() override {
    badge_ = add(make<GroundsBadge>("advertising badge"), Vec{-55, 125}, 2);
    return Site::init();
  }
  void onEnter() override {
    Site::onEnter();
    showBadge();
  }
  void takeGrounds(const StadiumModel& grounds) override {
    mayEnter_ = grounds.getAdvertiseOpenStatus() == 1;
    take(grounds.advertising);
    // Comes after take(), since setAward() also redraws the badge and that needs the new level.
    setAward(grounds.getAdvertiseAward());
  }

 private:
  bool mayEnter() override { return allowedOrToast(mayEnter_, {texts::advertise, "ad_not_open"}); }
  // The cast relies on this site being given its own AdvertiseModel and no other kind.
  void readSync(const BuildingModel& model) override {
    setAward(static_cast<const AdvertiseModel&>(model).getAdvertiseAward());
  }
  void upgradeEnded() override { showBadge(); }
  void setAward(int award) {
    TipUtil::getInstance()->setAdvertiseAwardStatus(award);
    showBadge();
  }
  void showBadge() {
    const int awards = TipUtil::getInstance()->getAdvertiseAwardStatus();
    badge_->show(level() > 0 && awards > 0 ? "advertiseTip.png" : nullptr);
  }

  GroundsBadge* badge_ = nullptr;
  // Entry is allowed until the grounds data says otherwise.
  bool mayEnter_ = true;
};

// userStatus_ sets two limits: 0 refuses the tap altogether, 1 allows everything, and another
// value such as 2 accepts the tap but refuses entry. The two refusals take the same key from
// different text tables.
class FanShopSite : public SiteOf<BallfanBuildingModel> {
 public:
  explicit FanShopSite(StadiumSceneModify& grounds) : SiteOf(grounds, Building::FanShop) {}
  void takeGrounds(const StadiumModel& grounds) override {
    userStatus_ = grounds.getBallfanUserStatus();
    take(grounds.fanShop);
  }

 private:
  // Negated because allowedOrToast() reports permission while this method reports refusal.
  bool refusesTap() override { return !allowedOrToast(userStatus_ != 0, {texts::ballfanStore, "shop_on_open"}); }
  bool mayEnter() override { return allowedOrToast(userStatus_ == 1, {texts::advertise, "shop_on_open"}); }
  void readSync(const BuildingModel& model) override {
    userStatus_ = static_cast<const BallfanBuildingModel&>(model).getBallfanUserStatus();
  }
  void upgradeRefused(const BaseModel& model) override {
    grounds_.keepOnReturn();
    Site::upgradeRefused(model);
  }

  // Starts at 0, so taps are refused until a status arrives.
  int userStatus_ = 0;
};

class OfficeSite : public SiteOf<ManagerBuildingModel> {
 public:
  explicit OfficeSite(StadiumSceneModify& grounds) : SiteOf(grounds, Building::Office) {}
  void takeGrounds(const StadiumModel& grounds) override { take(grounds.office); }

 private:
  // The top level is ruled out first, without a message, so getOpenLevel() is asked only about
  // levels that exist. If office level 4 needs a stadium of level 5, an office at level 3 beside a
  // stadium at level 4 gets a message naming 5.
  bool mayUpgrade() override {
    ManagerBuildingData& table = *ManagerBuildingData::getInstance();
    if (level() >= table.getManagerBuildingMaxLevel()) return false;
    const int needed = table.getOpenLevel(level() + 1);
    if (grounds_.site(Building::Stadium).level() >= needed) return true;
    CommonTip::show(texts::stadium("noopen3", needed));
    return false;
  }
  // Replaces the handling in Site entirely, as the base method is not called.
  void upgradeRefused(const BaseModel& model) override { OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Grounds); }
};

}  // namespace

std::vector<Ref<Site>> makeFacilitySites(StadiumSceneModify& grounds) {
  return {make<CoachHallSite>(grounds), make<InfirmarySite>(grounds), make<AdvertisingSite>(grounds),
          make<FanShopSite>(grounds), make<OfficeSite>(grounds)};
}
