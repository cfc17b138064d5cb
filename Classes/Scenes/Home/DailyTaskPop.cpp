/*
 * Shows the contents of one chest and, if its status is 1, a button to take them. A successful
 * answer books the goods locally first and then posts notifications, so that listeners such as the
 * task layer read the new values. The popup closes after success and failure alike.
 */
#include "Base/StringHelp.h"
#include "Scenes/Common/CommonTip.h"
#include "Scenes/Home/DailyTaskLayer.h"
#include "Scenes/Home/GoodsPicture.h"
#include "Util/PropertyUtil.h"
#include "Util/TipUtil.h"

// The popup works on its own copy, so it does not depend on the layer keeping its current list
// while the popup is open.
DailyTaskPop::DailyTaskPop(const DailyTaskPackageVo& package) : package_(make<DailyTaskPackageVo>(package)) {}

bool DailyTaskPop::init() {
  if (!setUp({.board = "emailpop002.png"})) return false;
  const Size size = board()->size();
  int place = 0;
  for (auto [key, goods] : package_->awardDic) {
    // Goods fill rows of three, 83 apart across and 81 down. The fifth has place 4, hence column 1
    // and row 1: it sits in the middle at height - 241.
    board()->add(goodsPicture(goods, 69), size.width / 2 - 83 + 83 * static_cast<float>(place % 3),
                 size.height - 160 - 81 * static_cast<float>(place / 3));
    ++place;
  }
  static constexpr const char* kTexts[] = {"awardpop3", "awardpop1", "awardpop2"};
  const int status = package_->getAwardStatus();
  // The status is an index into kTexts, so a value outside the table shows no text.
  if (status >= 0 && status <= 2)
    addText(format(StringHelp::get("activity.xml", kTexts[status]), package_->getNeedScore()), 24, size.width / 2,
            size.height - 55)
        ->setAnchor(0.5f, 1);
  if (status == 1)
    addButton("lingqu003_1t.png", "lingqu003_2t.png", size.width / 2, 55, {this, &DailyTaskPop::requestLingqu})
        ->setName("take");
  else
    addButton("quding001_1t.png", "quding001_2t.png", size.width / 2, 55, {static_cast<Pop*>(this), &Pop::close})
        ->setName("ok");
  return true;
}

void DailyTaskPop::requestLingqu() {
  model_.send(this, &DailyTaskPop::onLingquCb, &DailyTaskModel::getTaskAward, package_->getPackageId());
}

void DailyTaskPop::onLingquCb(DailyTaskModel& model) {
  if (model.getCode() == 200) {
    for (auto [key, goods] : package_->awardDic)
      PropertyUtil::updateProperty(goods.getGoodsType(), goods.getGoodsId(), goods.getGoodsNum());
    CommonTip::show(StringHelp::get("activity.xml", "lingqu"));
    // The id lets DailyTaskLayer::awardTaken find the package and mark its chest.
    notifications::post("DailyTaskUpdateInfo", make<Box<int>>(package_->getPackageId()));
    TipUtil& tips = *TipUtil::getInstance();
    // The count of waiting gifts is kept from going below zero.
    if (tips.getDailyTaskGiftCount() > 0) tips.setDailyTaskGiftCount(tips.getDailyTaskGiftCount() - 1);
    notifications::post("tips");
    notifications::post("teaminfo");
  } else {
    CommonTip::show(model.getMsg());
  }
  close();
}
