#pragma once
#include <json/json.h>

#include <algorithm>
#include <concepts>
#include <span>
#include <string>
#include <variant>

#include "engine/base/dictionary.h"
#include "engine/base/object.h"

// Base of every record (their names end in Vo). In a new record every number is 0 and every text is empty, unless its
// FIELD says otherwise. A copy of a record shares the records that the original refers to, unless a comment says
// otherwise.
struct BaseObject : Object {};

// A field with its accessors: FIELD(int, Level, -1) gives mLevel, getLevel() and setLevel().
#define FIELD(Type, Name, ...)                      \
  Type m##Name{__VA_ARGS__};                        \
  const Type& get##Name() const { return m##Name; } \
  void set##Name(Type value) { m##Name = std::move(value); }

// A field's name and member pointer. All records use this same type, and so share one reading loop.
struct Field {
  using Place = std::variant<int BaseObject::*, long long BaseObject::*, std::string BaseObject::*, bool BaseObject::*,
                             float BaseObject::*, double BaseObject::*>;
  const char* name;  // name as in the accessor; "column_name" or "memberName" if it can't be derived from that
  Place place;
  template <class R, class T>
  constexpr Field(const char* n, T R::*p) : name(n), place(static_cast<T BaseObject::*>(p)) {}
};

// A field of the record R. A list of these can't fill other records by mistake.
template <class R>
struct FieldOf : Field {
  template <class Base, class T>
  requires std::derived_from<R, Base>
  constexpr FieldOf(const char* n, T Base::*p) : Field(n, p) {}
};

// The fields that a response or a table row fills, by name. DebrisId is read from "debrisId" or debris_id.
//   constexpr FieldOf<ClothInfoVo> kKit[] = {FIELDS(ClothInfoVo, DebrisId, Level), {"count", &ClothInfoVo::mNum}};
#define FIELDS(Record, ...) __VA_OPT__(FIELDS_EXPAND(FIELDS_NEXT(Record, __VA_ARGS__)))
#define FIELDS_PARENS ()
#define FIELDS_EXPAND(...) FIELDS_EXPAND3(FIELDS_EXPAND3(FIELDS_EXPAND3(FIELDS_EXPAND3(__VA_ARGS__))))
#define FIELDS_EXPAND3(...) FIELDS_EXPAND2(FIELDS_EXPAND2(FIELDS_EXPAND2(FIELDS_EXPAND2(__VA_ARGS__))))
#define FIELDS_EXPAND2(...) FIELDS_EXPAND1(FIELDS_EXPAND1(FIELDS_EXPAND1(FIELDS_EXPAND1(__VA_ARGS__))))
#define FIELDS_EXPAND1(...) __VA_ARGS__
#define FIELDS_NEXT(Record, Name, ...) \
  {#Name, &Record::m##Name} __VA_OPT__(, FIELDS_AGAIN FIELDS_PARENS(Record, __VA_ARGS__))
#define FIELDS_AGAIN() FIELDS_NEXT

std::string memberName(const char* field);  // DebrisId -> debrisId
std::string columnName(const char* field);  // DebrisId -> debris_id; a name in small letters stays as it is

// A list of fields of a record, or a part of one: Fields(kKit).before(&ClothInfoVo::mLevel).
template <class R>
class Fields {
 public:
  constexpr Fields() = default;
  template <class Base, size_t n>
  requires std::derived_from<R, Base>
  constexpr Fields(const FieldOf<Base> (&list)[n]) : list_(static_cast<const Field*>(list), n) {}
  template <class Base>
  requires std::derived_from<R, Base>
  constexpr Fields(const Fields<Base>& other) : list_(other.list()) {}
  explicit constexpr Fields(std::span<const Field> list) : list_(list) {}  // for lists put together by hand

  constexpr std::span<const Field> list() const { return list_; }
  Fields before(auto field) const { return Fields(list_.first(indexOf(field))); }
  Fields from(auto field) const { return Fields(list_.subspan(indexOf(field))); }

 private:
  template <class Base, class T>
  size_t indexOf(T Base::*field) const {
    const Field::Place place = static_cast<T BaseObject::*>(field);
    return static_cast<size_t>(std::ranges::find(list_, place, &Field::place) - list_.begin());
  }
  std::span<const Field> list_;
};
template <class R, size_t n>
Fields(const FieldOf<R> (&)[n]) -> Fields<R>;

template <class R>
using FieldsOf = std::type_identity_t<Fields<R>>;  // for functions that deduce R from their record

namespace records {  // the loops that all records share
void read(BaseObject& record, const Json::Value& from, std::span<const Field> fields);
void copy(BaseObject& to, const BaseObject& from, std::span<const Field> fields);
}  // namespace records

// Writes every field of the list: 0 or "" if a member is missing or has the wrong type.
template <class R>
void read(R& record, const Json::Value& from, FieldsOf<R> fields) {
  records::read(record, from, fields.list());
}

// Copies only the listed fields from another record of the same kind.
template <class R>
void copy(R& to, const std::type_identity_t<R>& from, FieldsOf<R> fields) {
  records::copy(to, from, fields.list());
}

// Adds a new record for each entry of an array. The dictionary's key is the field "key" or, if that is null, the index.
template <class R>
void readList(Dictionary<R>& into, const Json::Value& entries, FieldsOf<R> fields, int R::*key = nullptr) {
  int place = 0;
  if (!entries.isArray()) return;
  for (const Json::Value& entry : entries) {
    auto record = make<R>();
    read(*record, entry, fields);
    into.set(key ? (*record).*key : place, record);
    ++place;
  }
}
