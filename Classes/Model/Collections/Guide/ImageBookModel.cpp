/*
 * Turns the handbook's response into the two dictionaries, choosing the layout by the "type" in
 * the response itself; if the list that this type needs is null, it fails before anything is
 * stored.
 */
#include "Model/Collections/Guide/ImageBookModel.h"

void ImageBookModel::onGetImageBookListByCategoryCb(const Json::Value& data) {
  const bool remoulded = integer(data, "type") == kRemoulded;
  if (member(data, remoulded ? "reformList" : "list").isNull()) return void(fail());
  if (remoulded) {
    for (const Json::Value& entry : list(data, "reformList"))
      idDic.set(integer(entry, "atlasId"), make<Box<int>>(integer(entry, "type")));
    return;
  }
  for (const Json::Value& id : list(data, "list")) idDic.set(integer(id), make<Box<int>>(integer(id)));
  for (const Json::Value& entry : list(data, "honorStar"))
    honorStarDic.set(integer(entry, "player"), make<Box<int>>(integer(entry, "star")));
}
