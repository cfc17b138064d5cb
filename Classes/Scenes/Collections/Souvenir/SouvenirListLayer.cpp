/*
 * Lists owned souvenirs for levelling up, trading or decomposing, and reports the ticked ids. The
 * mode in wish_ decides everything that differs: how many may be ticked, which souvenirs gather()
 * offers, how they are sorted and whether a placed one may be ticked. PickList drives the
 * overrides, and chosen() passes the result to the caller's callback.
 */
#include "Scenes/Collections/Souvenir/SouvenirListLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Model/Collections/Souvenir/SouvenirRules.h"
#include "Scenes/Collections/Souvenir/SouvenirInfoPop.h"
#include "Scenes/Collections/Souvenir/SouvenirItems.h"
#include "Scenes/Collections/Souvenir/SouvenirLook.h"
#include "Scenes/Common/Cards/RowParts.h"
#include "Scenes/Common/Pages/SlotsPanel.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Team/UserData.h"

void SouvenirListLayer::open(Wish wish, const Done& done) {
  LayerController::getInstance()->pushSubLayer(make<SouvenirListLayer>(std::move(wish), done));
}

bool SouvenirListLayer::init() {
  // Has to be set before rows are gathered: with the initial 0, offers() would turn down every
  // souvenir for levelling up.
  maxLevel_ = SouvenirData::getInstance()->getMaxLevel();
  if (wish_.mode == Mode::Decompose) {
    // The limit is the number of slots in the panel, so a choice always fits into them.
    kind_.most = SlotsPanel::kSlots;
    kind_.unticks = true;
    kind_.tooMany = texts::souvenir("soudecompose4");
  }
  preset(wish_.chosen);
  return setUp("jnplb", "souvenirRow.json");
}

void SouvenirListLayer::gather() {
  for (auto [id, owned] : user().souvenirDic)
    if (id > 0 && offers(owned)) offer(id, make<ConfigSouvenirItem>(owned), scoreOf(owned));
}

// Levelling up needs a level below the maximum. Decomposing refuses souvenirs at the maximum level
// and those on the board. A trade takes up to three cells, and once a partner is known, only
// souvenirs that match it; if the partner is no longer owned, that last condition falls away.
bool SouvenirListLayer::offers(const SouvenirVo& owned) const {
  constexpr int kMostTradedCells = 3;
  if (wish_.mode == Mode::LevelUp) return owned.getLevel() < maxLevel_;
  if (wish_.mode == Mode::Decompose) return owned.getLevel() != maxLevel_ && !souvenir::isPlaced(owned);
  const SouvenirVo* partner = wish_.partner > 0 ? user().souvenirDic.at(wish_.partner) : nullptr;
  return owned.getCell() <= kMostTradedCells && (!partner || areTradePair(*partner, owned));
}

// Higher scores come first, and each weight is meant to outrank the ones after it. For levelling
// up, a placed souvenir of quality 3 with bonus 250 scores 1,300,250, an unplaced one of quality 4
// with the same bonus 400,250. For a trade, an unplaced one of quality 1 with 2 cells, 7 levels
// below the maximum, scores 59,800,007. A tick adds 100,000,000 and so lifts chosen rows to the
// top.
long long SouvenirListLayer::scoreOf(const SouvenirVo& owned) const {
  const long long ticked = isTicked(owned.getId()) * 100'000'000LL;
  const bool placed = souvenir::isPlaced(owned);
  if (wish_.mode == Mode::LevelUp)
    return ticked + placed * 1'000'000LL + owned.getQuality() * 100'000LL + owned.getAddValue();
  // For a trade or a decomposition the least valuable ones come first.
  return ticked + !placed * 50'000'000LL + (10 - owned.getQuality()) * 1'000'000LL +
         (10 - owned.getCell()) * 100'000LL + maxLevel_ - owned.getLevel();
}

const SouvenirVo& SouvenirListLayer::souvenirOf(const Pick& pick) {
  // The cast holds because gather() offers nothing but ConfigSouvenirItem.
  return static_cast<const ConfigSouvenirItem&>(*pick.item).souvenirVo;
}

// In a trade, placed souvenirs are still listed, but with a dimmed tick; mayTick() refuses them
// and explains why.
bool SouvenirListLayer::isHeldByBoard(const SouvenirVo& owned) const {
  return wish_.mode == Mode::Trade && souvenir::isPlaced(owned);
}

void SouvenirListLayer::showRow(Widget& row, const Pick& pick) {
  const SouvenirVo& owned = souvenirOf(pick);
  headOf<SouvenirSmallItem>(row).setConfigData(Ref(static_cast<ConfigSouvenirItem*>(pick.item.get())));
  row.get<TextView>("name")->setText(owned.getName());
  row.get<TextView>("addition")->setText(texts::souvenir("addValue2", owned.getAddValue()));
  row.get<TextView>("placed")->setText(souvenir::isPlaced(owned) ? texts::souvenir("ysz") : "");
  row.get("tick")->setBright(!isHeldByBoard(owned));
}

void SouvenirListLayer::showInfo(const Pick& pick) { SouvenirInfoPop::show(souvenirOf(pick)); }

bool SouvenirListLayer::mayTick(const Pick& pick) {
  if (!isHeldByBoard(souvenirOf(pick))) return PickList::mayTick(pick);
  CommonTip::show(texts::souvenir("lineUpTip"));
  return false;
}

void SouvenirListLayer::chosen(const Ids& ids) {
  // Callers may rely on at least one id outside decomposition: SouvenirLvPanel::choose() reads
  // ids.front(), which is undefined for an empty list.
  if (!ids.empty() || wish_.mode == Mode::Decompose) done_(ids);
}
