/*
 * Reads the common head into the model; the title has its own entry because its key in the
 * response is spelled "titile".
 */
#include "Model/Activities/Activity/ActivityInfoModel.h"

void ActivityInfoModel::readHead(const Json::Value& data) {
  static constexpr FieldOf<ActivityInfoModel> kHead[] = {{"titile", &ActivityInfoModel::mTitle},
                                                         FIELDS(ActivityInfoModel, Desc, RemainingTime, Jump)};
  read(*this, data, kHead);
}
