#include "Scenes/Trades/Words/AsianCupBusChoosePop.h"

#include "Base/Texts.h"
#include "Data/Items/Property.h"
#include "Data/Names/Goods.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Trades/Words/WordPieces.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

constexpr int kAnyWord = 1501;  // no word of its own

}  // namespace

Widget* addWordCell(ListView& list, size_t index, const GoodsVo& word) {
  constexpr size_t kAcross = 3;
  constexpr float kIcon = 92;
  if (index % kAcross == 0) {
    auto* row = list.append(loadLayout("AsianCupBusChooseItem.json"));
    for (size_t i = 0; i < kAcross; ++i) row->get(format("Panel_%d", i))->setVisible(false);
  }
  Widget* cell = list.row(list.count() - 1)->get(format("Panel_%d", index % kAcross));
  cell->setVisible(true);
  cell->setTag(word.getGoodsId());
  cell->get("selectImg")->setTouchable(false);  // it is hidden at first: the whole cell takes the touch
  cell->get("selectImg")->setVisible(false);
  if (const auto icon = goodsIcon(word)) {
    icon->setScale(kIcon / icon->width());
    cell->addNode(icon, 76, 79);
  }
  return cell;
}

AsianCupBusChoosePop::AsianCupBusChoosePop(const WordList& own, int chosen)
    : isOwn_(true), isEmpty_(own.words.empty()), chosen_(chosen) {
  for (const auto& word : own.words)
    if (word->getGoodsId() != kAnyWord && word->getGoodsNum() > 0)
      words_.push_back({word->getGoodsId(), word->getGoodsNum()});
}

AsianCupBusChoosePop::AsianCupBusChoosePop(const std::vector<Ref<PropertyVo>>& all, int chosen, int refused)
    : isOwn_(false), isEmpty_(false), chosen_(chosen), refused_(refused) {
  for (const auto& word : all)
    if (word->getPropId() != kAnyWord) words_.push_back({word->getPropId(), 0});
}

bool AsianCupBusChoosePop::init() {
  if (!setUp({.board = "", .priority = -130})) return false;
  Widget& layout = *addLayout("WorldPuzzleChoose.json");
  layout.setAnchor(0.5f, 1);
  layout.setPosition(width() / 2, LayoutHelp::getInstance()->getMidLayoutTop());
  loadWordBoards(layout, "bigbg", "desbg", "titlebg");
  layout.get<ImageView>("title")->load(isOwn_ ? "wp_img_title_1.png" : "wp_img_title_2.png");
  auto* close = layout.get<Button>("closeButton");
  close->load("tx_close.png", "tx_close.png", "tx_close.png");
  close->onTap(this, &Pop::close);
  auto* sure = layout.get<Button>("sureBtn");
  sure->load("quding001_1t.png", "quding001_2t.png", "quding001_3t.png");
  sure->onTap(this, &AsianCupBusChoosePop::sureBtnClick);
  sure->setBright(false);
  sure_ = sure;
  auto* tip = layout.get<TextView>("lab_tip");
  tip->setText(texts::activity(chosen_ == kNone ? "abus_text6" : "abus_text5"));
  tip->setVisible(isEmpty_);
  addWords(*layout.get<ListView>("listview"));
  return true;
}

void AsianCupBusChoosePop::addWords(ListView& list) {
  list.removeAll();
  for (size_t i = 0; i < words_.size(); ++i) {
    GoodsVo word;
    word.setGoodsType(goods::kItem);
    word.setGoodsId(words_[i].id);
    Widget* cell = addWordCell(list, i, word);
    cell->setName(format("word %d", words_[i].id));
    cell->onTap(this, &AsianCupBusChoosePop::cellItemClick);
    cell->get("num")->setVisible(isOwn_);
    cell->get("numBg")->setVisible(isOwn_);
    cell->get<TextView>("num")->setText(words_[i].count);
    if (words_[i].id == chosen_) pick(cell);
  }
}

void AsianCupBusChoosePop::pick(Widget* cell) {
  if (picked_) picked_->get("selectImg")->setVisible(false);
  picked_ = cell;
  picked_->get("selectImg")->setVisible(true);
  sure_->setBright(true);
}

void AsianCupBusChoosePop::cellItemClick(Widget* cell) {
  if (!isOwn_ && cell->tag() == refused_) return void(CommonTip::show(texts::activity("abus_text4")));
  pick(cell);
}

void AsianCupBusChoosePop::sureBtnClick() {
  const Call<int> chosen = onChosen;
  const int id = picked_ ? picked_->tag() : 0;
  close();
  if (id) chosen(id);
}
