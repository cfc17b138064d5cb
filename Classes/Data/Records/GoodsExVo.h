#pragma once
#include "Data/Records/GoodsVo.h"

// An award, or an offer of a shop, with its texts and pictures.
struct GoodsExVo : GoodsVo {
  using GoodsVo::GoodsVo;

  FIELD(int, Icon1)
  FIELD(int, Icon2)
  FIELD(std::string, Icon3)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, Status)
  FIELD(int, OptionalId)  // id by which it is chosen from a package
  FIELD(int, SellStatus)
  FIELD(int, SellPrice)
  FIELD(int, Price)
  FIELD(int, DiscountPrice)

  Dictionary<GoodsExVo> propList;  // content of a package, by index
};
