/*
 * Drives the page on which a player's skins are composed and worn and two of their bonuses are
 * chosen. init builds the buttons and the row of cards, and updateSkinInfo redraws whatever
 * depends on the selected skin. A user action goes out through request_, while requestedSkin_ or
 * requestedAttr_ keeps what it was about until the answer comes. Answers about wearing and bonuses
 * pass through change, which writes them into the stored copies of the player, and only then is
 * the page redrawn from player().
 */
#include "Scenes/Cards/PlayerSkin/PlayerSkinLayer.h"

#include "Base/Texts.h"
#include "Scenes/Cards/PlayerSkin/PlayerSkinItemPanel.h"
#include "Scenes/Cards/PlayerSkin/PlayerSkinUnlockPop.h"
#include "Scenes/Cards/PlayerSkin/SkinChoosePop.h"
#include "Scenes/Cards/PlayerSkin/SkinExchange.h"
#include "Scenes/Cards/PlayerSkin/SkinParts.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/ClanUserData.h"
#include "Util/Team/UserData.h"

namespace {

// The table is indexed by the value of the type, and its texts are not in number order: type 1
// gives "skinname3" and type 2 "skinname2". A negative type turns into a huge size_t, fails the
// bound and falls back to the skin's own name, as do academy players.
std::string displayName(const PlayerInstanceVo& player, const PlayerSkinVo& skin) {
  constexpr const char* kByType[] = {"skinname1", "skinname3", "skinname2", "skinname4"};
  const auto type = static_cast<size_t>(skin.getType());
  return player.getAcademyId() == 0 && type < std::size(kByType) ? texts::popup(kByType[type]) : skin.getName();
}

}  // namespace

bool PlayerSkinLayer::init() {
  SkinPage::init();
  Button* attributes =
      content().add(make<Button>("cardChoose01.png", "cardChoose02.png", "cardChoose01.png"), 450, -295);
  attributes->setName("attributes");
  attributes->onTap(this, &PlayerSkinLayer::showPopBtnEvent);

  // wear_ and compose_ can share this place because updateSkinInfo shows at most one of them.
  const Vec onBar{width() / 2, barButtonY()};
  wear_ = add(GmControl::createUIButton("xuanzhong"), onBar);
  wear_->onTap(this, &PlayerSkinLayer::wear);
  compose_ = add(GmControl::createUIButton("hecheng"), onBar);
  compose_->onTap(this, &PlayerSkinLayer::compose);
  exchange_ = add(make<SkinExchange>());

  // This has to come before showRow, which needs the list of skins and the index of the worn one.
  setSkins(player_);
  showRow();
  return true;
}

// The user may return from a shop with new fragments.
void PlayerSkinLayer::onEnter() {
  SkinPage::onEnter();
  observe("PlayerSkinLayerUpdateNum", &PlayerSkinLayer::notificationCallback);
  updateAttribute(player().getSkinAttr());
  updateSkinInfo();
}

// A notice about another skin needs no redraw, since its fragments are read afresh when it is
// selected.
void PlayerSkinLayer::notificationCallback(int skinId) {
  if (skinId == skin().getId()) updateSkinInfo();
}

// The record is looked up at each call, so the page follows changes in the team state. Don't
// replace it by player_, which is only the copy given to the constructor plus what change has
// written.
const PlayerInstanceVo& PlayerSkinLayer::player() const {
  const PlayerInstanceVo* kept =
      (inClan_ ? ClanUserData::getInstance()->playerDic : user().playerDic).at(player_.getId());
  return kept ? *kept : player_;
}

// updateSkinInfo has to follow the new cards, as it selects the one at curIndex_ and updates which
// are grey.
void PlayerSkinLayer::showRow() {
  panel().setSkinData(allSkins(), player(), rating());
  updateSkinInfo();
}

void PlayerSkinLayer::updateSkinInfo() {
  const int id = skin().getId();
  const Possession has{skins::isOwned(player(), id), player().getSkinId() == id, skins::fragments(player(), id)};
  showSkin(skins::dressed(player(), id, rating()), displayName(player(), skin()), has);
  panel().updateSelectItem(player());

  // The worn skin gets neither button. A skin that is not owned, with 20 of 30 fragments, shows
  // compose_ disabled; at 30 it becomes enabled.
  const bool acts = user().getEnterStoreStatus() != 1 && !has.worn;
  wear_->setVisible(acts && has.owned);
  compose_->setVisible(acts && !has.owned);
  compose_->setEnabled(has.fragments >= skin().getNeedNum());
  exchange_->setSkin(skin(), player().getAcademyId() != 0);
}

// ---- composing and wearing

void PlayerSkinLayer::send(PlayerSkinModel::Action action, int skinId,
                           void (PlayerSkinLayer::*then)(PlayerSkinModel&)) {
  // What is remembered is the selected skin, not skinId: when a skin is taken off, skinId is the
  // worn one while the selection is the own look with id 0. It is stored only if the request was
  // accepted, so a refused one can't change what the open request is about. The test for skinId >
  // 0 also stops a take-off when nothing is worn.
  if (skinId > 0 &&
      request_.ask(this, then, &PlayerSkinModel::chooseCompoundCancelPlayerSkin, action, skinId, player_.getId()))
    requestedSkin_ = Ref(&skin());
}

void PlayerSkinLayer::compose() { send(PlayerSkinModel::kCompose, skin().getId(), &PlayerSkinLayer::compoundSkinCb); }

// Uses requestedSkin_ instead of skin(), so the result doesn't depend on what is selected when the
// answer arrives.
void PlayerSkinLayer::compoundSkinCb(PlayerSkinModel& model) {
  takeComposedSkin(model, player(), *requestedSkin_);
  updateSkinInfo();
  PlayerSkinUnlockPop::show(player_.getId(), requestedSkin_->getId());
}

// The player's own look is restored by taking the worn skin off.
void PlayerSkinLayer::wear() {
  if (skin().getId() > 0)
    send(PlayerSkinModel::kWear, skin().getId(), &PlayerSkinLayer::chooseSkinCb);
  else
    send(PlayerSkinModel::kTakeOff, player().getSkinId(), &PlayerSkinLayer::chooseSkinCb);
}

// The id is 0 after a skin was taken off. If no main bonus was chosen yet, the skin put on brings
// both of its own: skin 7 gives {7, 1} and {7, 2}. In other cases the chosen bonuses stay as they
// were.
void PlayerSkinLayer::chooseSkinCb(PlayerSkinModel&) {
  const int id = requestedSkin_->getId();
  const bool bringsItsBonuses = id > 0 && SkinAttr::parse(player().getSkinAttr()).main.skinId == 0;
  change(id, bringsItsBonuses ? SkinAttr{{id, 1}, {id, 2}}.text() : player().getSkinAttr());
  setSkins(player());
  showRow();
  notifications::post("lineupPlayerUpdateTili", make<Box<std::string>>(std::to_string(player_.getId())));
}

// ---- the choice of the two bonuses that count

void PlayerSkinLayer::showPopBtnEvent() {
  // Works on a copy, so that erasing entries leaves the page's own list whole.
  skins::List owned = allSkins();
  std::erase_if(owned,
                [this](const auto& one) { return one->getId() == 0 || !skins::isOwned(player(), one->getId()); });
  if (owned.empty()) return void(CommonTip::show(texts::popup("noAttributeChoose")));
  Pop::overScreen(this, make<SkinChoosePop>(owned, SkinAttr::parse(player().getSkinAttr()),
                                            SkinChoosePop::Confirmed{this, &PlayerSkinLayer::skinPopSureCb}));
}

void PlayerSkinLayer::skinPopSureCb(const SkinAttr& chosen) {
  if (request_.ask(this, &PlayerSkinLayer::chooseAttributeCb, &PlayerSkinModel::chooseSkinAttribute, player_.getId(),
                   chosen.main.skinId, chosen.main.slot, chosen.second.skinId, chosen.second.slot))
    requestedAttr_ = chosen;
}

// The answer brings no data, so the bonuses that were sent are the ones written; the worn skin is
// passed on unchanged.
void PlayerSkinLayer::chooseAttributeCb() {
  change(player().getSkinId(), requestedAttr_.text());
  updateAttribute(player().getSkinAttr());
  showRow();
}

// Writes to the club's record, the clan's record and the page's copy, skipping those that don't
// exist. skinAttr is taken by value because callers pass text read from a record that is
// overwritten here. The change is announced only if the club has the player.
void PlayerSkinLayer::change(int skinId, std::string skinAttr) {
  PlayerInstanceVo* own = user().playerDic.at(player_.getId());
  for (PlayerInstanceVo* record : {own, ClanUserData::getInstance()->playerDic.at(player_.getId()), &player_}) {
    if (!record) continue;
    record->setSkinId(skinId);
    record->setSkinAttr(skinAttr);
  }
  if (own) playerChanged(*own, Announce::InLineup);
}
