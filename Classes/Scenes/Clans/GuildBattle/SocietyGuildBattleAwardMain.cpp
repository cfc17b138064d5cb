/*
 * Shows two award tables, each on its own tab, and fills both from one answer. onEnter schedules
 * the request with a delay, and awardListCb passes each group of tiers to its page. The page turns
 * every tier into a band with a title, a picture and goods. Both tabs use the same page class and
 * differ only in their data.
 */
#include "Scenes/Clans/GuildBattle/SocietyGuildBattleAwardMain.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Clans/Society/SocietyPage.h"
#include "Scenes/Common/Boards/PrizeList.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

constexpr int kForAllTab = 0, kForJoiningTab = 1;

PrizeBand bandOfTier(const SocietyGuildBattleAwardVo& tier) {
  constexpr int kLastText = 5, kLastTrophy = 4;
  // Levels outside 0 to 5 share text 5, and levels above 4 share trophy 4. Level 5 gives
  // "awardtext5" with "so_guild_award4.png"; level 0 gives "awardtext0" without a picture.
  const int level = tier.getLevel();
  return {.title = texts::society(formatted("awardtext%d", level >= 0 && level <= kLastText ? level : kLastText)),
          .picture = level >= 1 ? formatted("so_guild_award%d.png", std::min(level, kLastTrophy)) : "",
          .goods = tier.awardArr};
}

// The table has five rows, which fit without scrolling.
class SocietyGuildBattleAward : public ScreenPage {
 public:
  bool init() override {
    constexpr Size kTable{640, 680};
    tiers_ = add(make<PrizeList>(kTable, PrizeKind{.goods = {.first = {56, 48}, .width = 74, .step = 94}}), 0,
                 LayoutHelp::getInstance()->getMidLayoutTop() - 66 - kTable.height);
    tiers_->setTouchable(false);
    return true;
  }
  void setData(const SocietyGuildBattleModel::Tiers& tiers) {
    std::vector<PrizeBand> bands;
    for (auto [level, tier] : tiers) bands.push_back(bandOfTier(tier));
    tiers_->show(std::move(bands));
  }

 private:
  PrizeList* tiers_ = nullptr;
};

}  // namespace

bool SocietyGuildBattleAwardMain::init() {
  SocietyPage::addBackground(*this);
  SocietyPage::addTabStrip(*this);
  // The same constants register the pages here and find them in awardListCb, so both places must
  // agree.
  setTabs({{kForJoiningTab, "csj", pageOf<SocietyGuildBattleAward>()},
           {kForAllTab, "qyj", pageOf<SocietyGuildBattleAward>()}},
          {});
  return true;
}

void SocietyGuildBattleAwardMain::onEnter() {
  TabHost::onEnter();
  scheduleOnce(&SocietyGuildBattleAwardMain::requestAwardList, kSocietyEntryDelay);
}

void SocietyGuildBattleAwardMain::awardListCb(SocietyGuildBattleModel& model) {
  page<SocietyGuildBattleAward>(kForAllTab)->setData(model.allAwardDic);
  page<SocietyGuildBattleAward>(kForJoiningTab)->setData(model.joinAwardDic);
}
