/*
 * Looks up award texts by story and match type, where the story's id is compared with the column
 * drama_id. One method reads a single award, the other collects the Desc of all awards of type 4.
 */
#include "Data/Campaigns/GloryRoadAwardDesc.h"

namespace {

// MatchStatus is missing here because it is no column of the table.
constexpr FieldOf<GloryNewRoadAwardDescVo> kAward[] = {{"award_desc", &GloryNewRoadAwardDescVo::mDesc},
                                                       {"award_desc1", &GloryNewRoadAwardDescVo::mDesc1},
                                                       {"need_num", &GloryNewRoadAwardDescVo::mNeedNum},
                                                       {"need_tili", &GloryNewRoadAwardDescVo::mTili}};
const Table<GloryNewRoadAwardDescVo> awards{Db::Cache, "common_glory_road_award_desc", kAward};

}  // namespace

void GloryRoadAwardDesc::getGloryRoadAwardDesc(int storyId, int matchType, int awardType,
                                               GloryNewRoadAwardDescVo& award) {
  awards.one(award, "where drama_id = ? and match_type = ? and type = ?", storyId, matchType, awardType);
}

void GloryRoadAwardDesc::getGloryRoadAwardAllDesc(int storyId, int matchType, Dictionary<Box<std::string>>& texts) {
  texts.clear();
  awards.each(
      [&](const Ref<GloryNewRoadAwardDescVo>& award) {
        // The count before the insertion serves as the next index, so the texts get 0, 1, 2 and so
        // on. This relies on the clear() above.
        texts.set(texts.count(), make<Box<std::string>>(award->getDesc()));
      },
      "where drama_id = ? and match_type = ? and type = 4", storyId, matchType);
}
