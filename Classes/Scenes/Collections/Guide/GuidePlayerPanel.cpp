/*
 * Fills a catalogue grid with the players from PlayerData and marks those whose ids are in the
 * image book reply. onEnter sends the request until a reply has succeeded; after a failure the
 * cards go to holdBack, and the next entry asks again.
 */
#include "Scenes/Collections/Guide/GuidePlayerPanel.h"

#include "Control/Doors.h"
#include "Data/Players/PlayerData.h"
#include "Scenes/Collections/Palace/PalaceRules.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Phone/AuditUtil.h"

// The filters are offered only while the audit flag is 0.
bool GuidePlayerPanel::init() { return addGrid({.filters = AuditUtil::getInstance()->getAuditFlag() == 0}, filter_); }

void GuidePlayerPanel::onEnter() {
  Catalogue::onEnter();
  if (inited_) return;
  book_.send(this, &GuidePlayerPanel::onGetImageBookCb, &ImageBookModel::getImageBookListByCategory,
             ImageBookModel::kPlayers);
}

void GuidePlayerPanel::onGetImageBookCb(ImageBookModel& model) {
  inited_ = !CommonTip::showFailure(model);
  PlayerData::Cards players;
  PlayerData::getInstance()->getAllPlayerIds(players);
  std::vector<Item> cards;
  for (auto [id, player] : players) {
    const auto card = make<ConfigCardItem>(player);
    palace::rateByTable(card->playerVo);
    card->setSelected(model.idDic.has(id));
    card->setHavePlayer(card->getSelected());
    cards.push_back(card);
  }
  inited_ ? setItems(std::move(cards)) : holdBack(std::move(cards));
}

void GuidePlayerPanel::open(const Item& item) { openScreen("NewCardInfoLayer", item); }
