#pragma once
#include "Data/Records/GoodsExVo.h"
#include "Data/Table.h"

// Goods of the honour mall.
struct HonorMallInfoVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(int, Club)
  FIELD(int, Number)
  FIELD(int, PropType)
  FIELD(std::string, PropName)
  FIELD(int, PropIcon)
  FIELD(int, PropId)
  FIELD(int, PropNum)
  FIELD(int, Price)
  FIELD(int, Prop)
  FIELD(int, MaxNum)
  FIELD(int, Vip)
  FIELD(int, Sort)
  FIELD(int, MyProNum)  // number that the club has
  FIELD(int, BuyNum)    // number already bought
  FIELD(int, Icon)
  FIELD(int, Icon2)
  FIELD(std::string, Icon3)
  FIELD(std::string, CardName)
  FIELD(std::string, Desc)

  Dictionary<GoodsExVo> propList;  // content of a package, by index
};

class CommonHonorMallData : public Reader<CommonHonorMallData> {
 public:
  void getHonorMallList(Dictionary<HonorMallInfoVo>& goods);  // by item, in the order of the shop
};
