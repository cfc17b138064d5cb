#pragma once
#include "Data/Records/TeamRecords.h"

// Adds the notices of a list, by id, each with the goods that it shows.
void readNotices(const Json::Value& entries, Dictionary<LoginNoticeVo>& notices);
