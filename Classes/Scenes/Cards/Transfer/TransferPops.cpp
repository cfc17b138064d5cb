/*
 * Shows what a transfer would do before it is made: source and target cards, and the goods that
 * come back. The pop for players only displays values handed to it, while the one for equipment
 * compares the calculated outcome with the pieces that the user owns. Both build their frame with
 * setUpPreview(), which has to run first because it sets root_. Closing the equipment preview also
 * tells the transfer pages that it is gone.
 */
#include "Scenes/Cards/Transfer/TransferPops.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Players/PlayerDataItem.h"
#include "Scenes/Cards/Reinforce/ReinforceTexts.h"
#include "Scenes/Cards/Transfer/NewTransferEquipInfo.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Util/Team/UserData.h"

Widget& TransferPreviewPop::setUpPreview(std::string_view layout, float titleY) {
  setUp({.board = ""});
  root_ = addLayout(layout);
  root_->get<ImageView>("bg1")->load("des_bkg001.png");
  root_->get<ImageView>("bg2")->load("fierce_bg2.png");
  auto* closer = root_->get<Button>("btn_close");
  closer->load("close01_1t.png", "close01_2t.png", "close01_1t.png");
  closer->onTap(this, &TransferPreviewPop::close);
  root_->addNode(make<BitmapLabel>(texts::title("ccxg"), "title_font.fnt"), 280, titleY)->setAnchor(0.5f, 0.5f);
  return *root_;
}

NewTransferShowPop::NewTransferShowPop(const PlayerInstanceVo& source, const PlayerInstanceVo& target,
                                       const GoodsList& goods, int bondBefore, int bondAfter) {
  Widget& root = setUpPreview("NewTransferPop.json", 658);
  // In addCard(), true stands for the source and false for the target.
  addCard<CardItem>(true, 506)->setConfigData(make<ConfigCardItem>(source));
  addCard<CardItem>(false, 506)->setConfigData(make<ConfigCardItem>(target));
  showGoods(root, goods, {.first = {101, 244}, .step = 120, .across = 4, .down = 88, .tappable = false});
  // A picture takes the place of the empty row.
  if (goods.empty()) root.add(make<ImageView>("emptylist.png"), 283, 205)->setScale(0.5f);
  // Levels below 1 are shown as 1, so 0 before and 2 after read as 1 and 2.
  root.get<TextView>("lab_fetter")
      ->setText(texts::reinforce("transfer_fetter_level", std::max(bondBefore, 1), std::max(bondAfter, 1)));
}

bool NewTransferEquipShowPop::init() {
  Widget& root = setUpPreview("NewEquipTransferPop.json", 618);
  for (const bool source : {true, false}) {
    const equipTransfer::Side& side = source ? outcome_.source : outcome_.target;
    auto* card = addCard<EquipBigItem>(source, 466);
    NewTransferEquipInfo::showOn(*card, side);
    // The tag becomes 1 for the source and 0 for the target, which is how showBigCardInfo() tells
    // the cards apart.
    card->setTag(source);
    card->onTap(this, &NewTransferEquipShowPop::showBigCardInfo);
    card->setTouchPriority(buttonPriority() - 1);
  }
  // Only a return gives goods back, so they decide between the list of goods and the comparison of
  // attributes.
  const bool returns = !outcome_.returned.empty();
  root.get("panel1")->setVisible(!returns);
  root.get("panel2")->setVisible(returns);
  root.get<ImageView>("title")->load(returns ? "tr_title3.png" : "tr_title5.png");
  if (returns) {
    // Whatever the layout put into the panel makes room for the goods.
    root.get("panel2")->removeAll();
    showGoods(*root.get("panel2"), outcome_.returned,
              {.first = {101, 205}, .step = 120, .across = 4, .down = 85, .tappable = false});
  } else {
    // Each piece takes two rows, one for each attribute: the source rows 1 and 2, the target rows
    // 3 and 4.
    compare(outcome_.source, 1, 211);
    compare(outcome_.target, 3, 123);
  }
  return true;
}

void NewTransferEquipShowPop::compare(const equipTransfer::Side& side, int firstRow, float loneY) {
  constexpr Color kLower{224, 3, 4};
  // Null if the user doesn't have the piece, in which case both of its rows are hidden.
  const EquipmentInstanceVo* owned = user().equipmentDic.at(side.piece.getId());
  const std::string names[] = {PlayerDataItem::getInstance()->nameOf(side.piece.getAddType1()),
                               PlayerDataItem::getInstance()->nameOf(side.piece.getAddType2())};
  for (const int n : {0, 1}) {
    const auto label = [&](int column) { return root_->get<TextView>(formatted("lab%d_%d", firstRow + n, column)); };
    // The second row also needs the first name, so a piece without a first attribute shows no row
    // at all.
    const bool shown = owned && !names[0].empty() && !names[n].empty();
    for (Widget* part :
         std::initializer_list<Widget*>{label(1), label(2), label(3), root_->get(formatted("arrow%d", firstRow + n))}) {
      part->setVisible(shown);
      // With a single attribute, its row moves to loneY instead of keeping its place in a pair.
      if (names[1].empty()) part->setY(loneY);
    }
    if (!shown) continue;
    // The value before comes from the owned piece, the one after from the outcome. A fall from 120
    // to 80 turns the new value red; an equal or higher one keeps the layout's colour.
    const int before = equipTransfer::ownedAttributeOf(*owned, n == 0),
              after = equipTransfer::attributeOf(side, n == 0);
    label(1)->setText(formatted("%s: %d", names[n], before));
    label(2)->setText(names[n] + ": ");
    label(3)->setText(after);
    if (after < before) label(3)->setColor(kLower);
  }
}

void NewTransferEquipShowPop::showBigCardInfo(Node* card) {
  LayerController::getInstance()->pushSubLayer(
      make<NewTransferEquipInfo>(card->tag() ? outcome_.source : outcome_.target));
}

void NewTransferEquipShowPop::close() {
  // TransferPage observes this name as kPreviewShown. Without the post, isAway() would stay true,
  // and later visits would neither load the counts nor clear the equipment page.
  notifications::post("updateShowPopFlag", make<Box<bool>>(false));
  Pop::close();
}
