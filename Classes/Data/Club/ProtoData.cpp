/*
 * Collects the paragraphs of the user agreement with status 1, keyed by id, each text in a box of
 * its own.
 */
#include "Data/Club/ProtoData.h"

void ProtoData::getProtoInfo(Dictionary<Box<std::string>>& paragraphs) {
  config::query(Db::Cache, "select id,desc from common_user_agreement where status = 1",
                [&](const config::Row& row) { paragraphs.set(row.integer(0), make<Box<std::string>>(row.text(1))); });
}
