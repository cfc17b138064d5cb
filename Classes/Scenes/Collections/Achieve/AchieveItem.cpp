/*
 * Builds the tile of one achievement category from a layout, with pictures chosen by its type and
 * numbers taken from its data.
 */
#include "Scenes/Collections/Achieve/AchieveItem.h"

#include "Base/Texts.h"
#include "engine/scene/actions.h"
#include "engine/ui/layout.h"
#include "engine/ui/widgets.h"

AchieveItem::AchieveItem(const AchieveInfoVo& category, const Call<int>& open)
    : type_(category.getType()), open_(open) {
  constexpr int kHalf = 50;
  Widget* tile = add(loadLayout("achieveTile.json"));
  tile->setName(formatted("category %d", type_));
  tile->onTap(this, &AchieveItem::touchCallBack);
  tile->get<ImageView>("icon")->load(formatted("ac_icon%d.png", type_));
  tile->get<ImageView>("caption")->load(formatted("ac_text%d.png", type_));
  tile->get<TextView>("point")->setText(texts::achieve("point", category.getPoint()));
  tile->get<TextView>("percent")->setText(formatted("%d%%", category.getPercent()));
  auto* bar = tile->get<LoadingBar>("progress");
  // The other bar picture is used from 51 percent on; at exactly 50 the layout's own one stays.
  if (category.getPercent() > kHalf) bar->load("ac_pro1_2t.png");
  bar->setPercent(static_cast<float>(category.getPercent()));
  Widget* mark = tile->get("mark");
  mark->setVisible(category.getAwardStatus() == AchieveModel::kReady);
  // Only a visible mark is animated: half a second down to 0.8 and half a second back to 1,
  // without end.
  if (mark->isVisible()) mark->run(act::forEver(act::sequence({act::scaleTo(0.5f, 0.8f), act::scaleTo(0.5f, 1)})));
}
