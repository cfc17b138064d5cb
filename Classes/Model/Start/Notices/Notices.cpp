#include "Model/Start/Notices/Notices.h"

#include "engine/base/json.h"
#include "engine/base/text.h"

void readNotices(const Json::Value& entries, Dictionary<LoginNoticeVo>& notices) {
  constexpr FieldOf<LoginNoticeVo> kNotice[] = {FIELDS(LoginNoticeVo, Id, Title, Desc, Jump)};
  constexpr int kMostAwards = 6;
  if (!entries.isArray()) return;
  for (const Json::Value& entry : entries) {
    auto notice = make<LoginNoticeVo>();
    read(*notice, entry, kNotice);
    for (int n = 1; n <= kMostAwards; ++n) {
      const auto award =
          make<GoodsVo>(integer(entry, formatted("prop%dType", n)), integer(entry, formatted("prop%dId", n)));
      if (award->getGoodsId() != 0 && award->getGoodsType() != 0) notice->package.goods.push_back(award);
    }
    notices.set(notice->getId(), notice);
  }
}
