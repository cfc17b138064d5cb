/*
 * Turns chosen souvenirs into material. The base class keeps the choice, while this class supplies
 * the candidates, the pictures in the slots and the preview of the yield. The button leads to
 * requestDecompose, with a question in between if something valuable is chosen, and the reply
 * removes the souvenirs and updates the amount held. sent_ keeps the ids from request to reply, so
 * the removal does not depend on what is chosen by then.
 */
#include "Scenes/Collections/Souvenir/SouvenirDecomposePanel.h"

#include <algorithm>
#include <tuple>

#include "Base/Texts.h"
#include "Data/Names/Items.h"
#include "Model/Collections/Souvenir/SouvenirRules.h"
#include "Scenes/Collections/Souvenir/SouvenirListLayer.h"
#include "Scenes/Collections/Souvenir/SouvenirLook.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Util/Helpers/JoinIds.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"

namespace {

// Limits only what candidates offers. openList passes no such limit to the list.
constexpr int kBestSpareQuality = 2;

}  // namespace

bool SouvenirDecomposePanel::init() {
  const float head = LayoutHelp::getInstance()->getMidLayoutTop() - 65;
  const auto button = GmControl::createButton("s_btn_dec1_1t.png", "s_btn_dec1_2t.png",
                                              {this, &SouvenirDecomposePanel::decomposeCallback});
  button->setName("decompose");
  setUp(*button, {texts::souvenir, "soudecompose2"});
  sheet_->add(make<Sprite>("re_panel.png"), 320, head - 400)->setAnchor(0.5f, 1);
  sheet_->add(make<Label>(texts::souvenir("decompose_get"), 22.0f), 320, head - 430)->setAnchor(0.5f, 0.5f);
  sheet_->add(make<Sprite>("propertybkg000.png"), 320, head - 510);
  Sprite* icon = sheet_->add(make<Sprite>(formatted("%d.png", item::kSouvenirMaterial)), 320, head - 510);
  preview_ = icon->add(make<Label>("x0", 20.0f), icon->width() - 5, icon->height() - 2);
  preview_->setName("preview");
  preview_->setAnchor(1, 1);
  material_ = SouvenirMaterialLabel::addHeld(*sheet_, texts::souvenir("curSou"));
  sheet_->add(button, 320, head - 700);
  return true;
}

void SouvenirDecomposePanel::onEnter() {
  SlotsPanel::onEnter();
  // A plain return to the panel keeps the choice and asks only if the amount is old, whereas
  // autoOnEnter clears the choice and asks in any case.
  if (held_.areOld()) askMaterial();
}

void SouvenirDecomposePanel::autoOnEnter() {
  choose({});
  askMaterial();
}

void SouvenirDecomposePanel::askMaterial() {
  held_.askOne(item::kSouvenirMaterial, {this, &SouvenirDecomposePanel::updateCoinLab});
}

void SouvenirDecomposePanel::updateCoinLab() { material_->setText(std::to_string(held_[item::kSouvenirMaterial])); }

// ---- the choice

bool SouvenirDecomposePanel::showInSlot(TapItem& slot, long long id) {
  const Ref<ConfigSouvenirItem> item = ConfigSouvenirItem::ofOwned(id);
  static_cast<SouvenirSmallItem&>(slot).setConfigData(item);
  // Tells the caller whether there was a souvenir to show for this id.
  return bool(item);
}

void SouvenirDecomposePanel::openList() {
  SouvenirListLayer::open({SouvenirListLayer::Mode::Decompose, chosen()}, {this, &SouvenirDecomposePanel::choose});
}

SlotsPanel::Ids SouvenirDecomposePanel::candidates() {
  Ids ids;
  for (auto [id, owned] : user().souvenirDic)
    if (owned.getQuality() <= kBestSpareQuality && !souvenir::isPlaced(owned)) ids.push_back(id);
  // Puts the least valuable first, comparing quality, then number of cells, then level: quality 1
  // with 4 cells comes before quality 2 with 1 cell. Equal ones keep the dictionary's order. The
  // ids were just read from that dictionary, so the lookup finds each of them.
  std::ranges::stable_sort(ids, {}, [](long long id) {
    const SouvenirVo& owned = *user().souvenirDic.at(id);
    return std::tuple(owned.getQuality(), owned.getCell(), owned.getLevel());
  });
  return ids;
}

void SouvenirDecomposePanel::choiceChanged() {
  long long sum = 0;
  for (const long long id : chosen())
    if (const SouvenirVo* owned = user().souvenirDic.at(id)) sum += souvenir::refund(*owned);
  preview_->setText(sum);
}

// ---- decomposing

void SouvenirDecomposePanel::decomposeCallback() {
  const Ids ids = chosen();
  if (ids.empty()) return void(CommonTip::show(texts::souvenir("soudecompose1")));
  const auto isValuable = [](long long id) {
    const SouvenirVo* owned = user().souvenirDic.at(id);
    return owned && owned->getQuality() >= souvenir::kLegendary;
  };
  // A single souvenir of legendary quality or better is enough to bring up the question; otherwise
  // the request goes out at once.
  if (std::ranges::none_of(ids, isValuable)) return requestDecompose();
  if (auto* pop =
          CsCommonPop::show({}, texts::souvenir("soudecompose3"), {this, &SouvenirDecomposePanel::requestDecompose}))
    pop->closesOutside(true);
}

void SouvenirDecomposePanel::requestDecompose() {
  // Checked here again because the player may confirm the question later, when a request is
  // already on its way or the choice has become empty.
  if (request_.waiting() || chosen().empty()) return;
  sent_ = chosen();
  request_.ask(this, &SouvenirDecomposePanel::onDecomposeCb, &SouvenirModle::getDecompose, joinIds(sent_, "_"));
}

void SouvenirDecomposePanel::onDecomposeCb(SouvenirModle& model) {
  for (const long long id : sent_) user().souvenirDic.remove(id);
  dissolve();
  // The reply's number replaces the amount held instead of being added to it.
  held_.set(item::kSouvenirMaterial, model.getPropNum());
  updateCoinLab();
}
