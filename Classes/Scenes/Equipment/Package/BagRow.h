#pragma once
#include "Data/Names/Features.h"
#include "Data/Records/GoodsExVo.h"
#include "engine/ui/editbox.h"

class Widget;

// One entry of the bag.
struct ConfigGoodsItem : BaseObject {
  static constexpr int kExpCard = 1147;

  FIELD(int, SaleNum)  // so many are chosen for sale
  GoodsExVo goodsVo;

  bool isExpCard() const { return goodsVo.getStatus() == 1 && goodsVo.getGoodsId() == kExpCard; }
  bool opens() const { return goodsVo.getStatus() == 1 && !isExpCard(); }
  int opensAtOnce() const;  // 0: only one by one
};

// The screen where an item is used.
struct ItemUse {
  int item;
  const char* door;
  int argument = 0;
  OpeningLevel level = 0;
};
const ItemUse* useOf(const ConfigGoodsItem& item);  // none for most

// Fill "bagRow.json". The box for a typed count gets the row's index as its tag.
void showBagRow(Widget& row, const ConfigGoodsItem& item);
void showBagSaleRow(Widget& row, const ConfigGoodsItem& item, size_t index, EditBox::Delegate& typed);
