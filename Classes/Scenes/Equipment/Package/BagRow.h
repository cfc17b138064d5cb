#pragma once
#include "Data/Names/Features.h"
#include "Data/Records/GoodsExVo.h"
#include "engine/ui/editbox.h"

class Widget;

// One entry of the bag.
struct ConfigGoodsItem : BaseObject {
  static constexpr int kExpCard = 1147;

  FIELD(int, SaleNum)  // number chosen for sale
  GoodsExVo goodsVo;

  bool isExpCard() const { return goodsVo.getStatus() == 1 && goodsVo.getGoodsId() == kExpCard; }
  bool opens() const { return goodsVo.getStatus() == 1 && !isExpCard(); }
  int opensAtOnce() const;  // 0: no button to open several
};

// The screen in which an item is used.
struct ItemUse {
  int item;
  const char* door;
  int argument = 0;
  OpeningLevel level = 0;
};
const ItemUse* useOf(const ConfigGoodsItem& item);  // null for most items

// These functions fill "bagRow.json". The input box for the count has the row's index as its tag.
void showBagRow(Widget& row, const ConfigGoodsItem& item);
void showBagSaleRow(Widget& row, const ConfigGoodsItem& item, size_t index, EditBox::Delegate& typed);
