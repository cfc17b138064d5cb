/*
 * Turns field names into JSON member or column names, and holds the loops that fill and copy
 * records of any kind through their lists of fields.
 */
#include "Data/Record.h"

#include "engine/base/json.h"

std::string memberName(const char* field) {
  std::string name = field;
  // The cast to unsigned char is needed because tolower is undefined for negative values.
  name[0] = static_cast<char>(std::tolower(static_cast<unsigned char>(name[0])));
  return name;
}

std::string columnName(const char* field) {
  if (std::islower(static_cast<unsigned char>(*field))) return field;
  std::string name;
  for (const char* at = field; *at; ++at) {
    const unsigned char letter = static_cast<unsigned char>(*at);
    // Every capital but the first starts a word, so a run of capitals is split up: ItemID gives
    // item_i_d.
    if (std::isupper(letter) && at != field) name += '_';
    name += static_cast<char>(std::tolower(letter));
  }
  return name;
}

// The member pointers are stored as if they belonged to BaseObject. The record must therefore
// really be of the kind that the list was made for.
void records::read(BaseObject& record, const Json::Value& from, std::span<const Field> fields) {
  for (const Field& field : fields) {
    const Json::Value& value = member(from, memberName(field.name));
    std::visit(
        [&]<class T>(T BaseObject::*place) {
          if constexpr (std::is_same_v<T, std::string>)
            record.*place = text(value);
          else if constexpr (std::is_floating_point_v<T>)
            record.*place = static_cast<T>(real(value));
          else if constexpr (std::is_same_v<T, int>)
            record.*place = integer(value);
          else
            record.*place = static_cast<T>(number(value));
        },
        field.place);
  }
}

void records::copy(BaseObject& to, const BaseObject& from, std::span<const Field> fields) {
  for (const Field& field : fields) std::visit([&](auto place) { to.*place = from.*place; }, field.place);
}
