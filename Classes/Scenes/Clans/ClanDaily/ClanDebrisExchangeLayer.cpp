#include "Scenes/Clans/ClanDaily/ClanDebrisExchangeLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Clans/Clan/ClanWidgets.h"
#include "Scenes/Clans/ClanDaily/ClanDebChgListLayer.h"
#include "Scenes/Clans/ClanDaily/FragmentHead.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "Scenes/Common/Labels/Ticker.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Helpers/RichStringParser.h"
#include "Util/Helpers/Util.h"

namespace {

std::string exchangeMarkUp(const std::string& before, const std::string& fragment, const std::string& after) {
  return "<t>" + before + "</t><c2>" + fragment + "</c2><t>" + after + "</t>";
}

std::string exchangeLine(const ClanTeamListVo& entry) {
  constexpr float kNameRoom = 180;
  const auto plain = [](const std::string& name) { return RichStringParser::escape(oneLine(name, 20, kNameRoom)); };
  const std::string actor =
                        plain(Util::getStrBySid(entry.getGiveTeamName(), entry.getGiveChannel(), entry.getGiveSid())),
                    receiver = plain(Util::getStrBySid(entry.getTeamName(), entry.getChannel(), entry.getSid())),
                    fragment = plain(entry.getDebrisName());
  if (entry.getType() == ClanTeamListVo::kAsked)
    return exchangeMarkUp(texts::clanNew("clan_exchange_desc5", actor), texts::clanNew("clan_exchange_desc6", fragment),
                          texts::clanNew("clan_exchange_desc7"));
  if (entry.getType() == ClanTeamListVo::kGave)
    return exchangeMarkUp(texts::clanNew("clan_exchange_desc1", actor), texts::clanNew("clan_exchange_desc2", fragment),
                          texts::clanNew("clan_exchange_desc3", receiver));
  return "";
}

}  // namespace

bool ClanDebrisExchangeLayer::init() {
  using Self = ClanDebrisExchangeLayer;
  setUp("spjh", "clan_new_top_img2.png");
  panel_ = addLayout("ClanDebrisePanel.json", {width() / 2, header().foot() - 5}, {0.5f, 1});
  log_ = putInPlaceOf(*panel_->get("list_log"),
                      make<Ticker>(Size{600, 120}, TickerKind{.lines = 4}, Ticker::Fill(this, &Self::fillLogLine)));

  const float room = panel_->position().y - 235 - LayoutHelp::getInstance()->getOffsetBottom();
  Widget* ground = panel_->get("img_debrise_bg");
  ground->setSize(620, room - 40);
  rows_ =
      ground->add(make<MixedRowList>(Size{620, room - 90}, MixedRowList::Fill{this, &Self::fillRow}), -310, 44 - room);
  addMiddleButton("fqjh", {this, &Self::fqjhCallback});
  addClanRuleButton();
  return true;
}

void ClanDebrisExchangeLayer::requestEnter() {
  request_.ask(this, &ClanDebrisExchangeLayer::enterCb, &ClanModel::clanDebriseInfo, bool(state_));
}

void ClanDebrisExchangeLayer::enterCb(ClanModel& model) {
  showState(model);
  if (state_->getAwardStatus() != 1) return;
  gainGoods(state_->awardDic);
  PropertyPop::show(state_->awardDic);
}

void ClanDebrisExchangeLayer::showState(const ClanModel& model) {
  state_ = model.debriseInfoVo;
  header().show(model);
  panel_->get("lab_empty")->setVisible(state_->teamListArr.empty());
  log_->setCount(state_->teamListArr.size());
  rows_->setRows(state_->debrisDic.count(), 142);
}

void ClanDebrisExchangeLayer::fillRow(Node& cell, size_t index) {
  const Ref<ClanDebrisVo> request(state_->debrisDic.at(index));
  const auto item = make<ConfigDebrisItem>();
  DebrisData::getInstance()->getDebrisInfoById(request->getDebrisId(), item->debrisVo);

  Widget* row = cell.add(loadLayout("ClanDebriseItem.json"), 310, 71);
  row->setAnchor(0.5f, 0.5f);
  putName(*row->get<TextView>("lab_name"),
          Util::getStrBySid(request->getTeamName(), request->getChannel(), request->getSid()));
  row->get<TextView>("lab_debrise")->setText(item->debrisVo.getName() + texts::clanNew("clan_debris"));
  row->get<TextView>("lab_get_num")->setText(formatted("%d/%d", request->getGiveNum(), request->getNeedNum()));
  row->get<TextView>("lab_own_num")->setText(texts::clanNew("clan_own_num", request->getNum()));
  cell.add(make<FragmentHead>(item), 87, 71);

  auto* give = cell.add(GmControl::createButton("clan_btn_give1.png", "clan_btn_give2.png", "clan_btn_give3.png",
                                                {this, &ClanDebrisExchangeLayer::giveBtnCallback}),
                        504, 60);
  give->setName("give");
  give->setUserObject(request);
  give->setEnabled(request->takesGifts());
}

void ClanDebrisExchangeLayer::fillLogLine(Widget& line, size_t index) {
  line.add(RichStringParser::parseRichString(exchangeLine(*state_->teamListArr[index]), {700, 0}, false, false), 10, 15)
      ->setAnchor(0, 0.5f);
}

void ClanDebrisExchangeLayer::giveBtnCallback(Control* button) {
  const ClanDebrisVo& request = *as<ClanDebrisVo>(button->userObject());
  request_.send(this, &ClanDebrisExchangeLayer::giveDebrisCb, &ClanModel::clanDebriseGive, request.getUid(),
                request.getDebrisId());
}

void ClanDebrisExchangeLayer::giveDebrisCb(ClanModel& model) {
  constexpr int kOutOfDate = 8466;
  if (model.getCode() == kOutOfDate) {
    CommonTip::show(texts::clanNew("clan_exchange_tip"));
    return requestEnter();
  }
  if (CommonTip::showFailure(model)) return;
  showState(model);
  CommonTip::show(texts::clanNew("clan_give_succeed"));
}

void ClanDebrisExchangeLayer::fqjhCallback() {
  if (state_ && state_->getExchangeStatus() == 1)
    LayerController::getInstance()->pushSubLayer(make<ClanDebChgListLayer>());
  else
    CommonTip::show(texts::clanNew("clan_publish_tip"));
}
