/*
 * Converts JSON values to plain types without throwing, and parses and writes JSON text. The
 * versions that take a name first go through member(), which gives null for anything missing, and
 * null then converts to 0 or "".
 */
#include "engine/base/json.h"

#include <cmath>
#include <memory>

#include "engine/base/text.h"
#include "engine/base/whole.h"

long long number(const Json::Value& value) {
  if (value.isInt64()) return value.asInt64();
  if (value.isString()) return toLong(value.asString());
  if (value.isBool()) return value.asBool();
  // A long long ends near 9.22e18, and casting a larger double is undefined. Such numbers give 0,
  // as does NaN, for which the comparison is false.
  if (value.isDouble()) return std::abs(value.asDouble()) < 9e18 ? static_cast<long long>(value.asDouble()) : 0;
  return 0;
}

// A double is exact up to 2^53, far beyond the range of an int, so the detour does not change a
// number that fits.
int integer(const Json::Value& value) { return toWhole(static_cast<double>(number(value))); }

double real(const Json::Value& value) {
  if (value.isString()) return toDouble(value.asString());
  if (value.isBool()) return value.asBool();
  return value.isNumeric() ? value.asDouble() : 0;
}

std::string text(const Json::Value& value) { return value.isString() || value.isNumeric() ? value.asString() : ""; }

// The result refers into "object" and is valid only as long as that value is. The type is checked
// first, since find() throws for an array or a number.
const Json::Value& member(const Json::Value& object, std::string_view name) {
  if (!object.isObject()) return Json::Value::nullSingleton();
  const Json::Value* found = object.find(name.data(), name.data() + name.size());
  return found ? *found : Json::Value::nullSingleton();
}

const Json::Value& list(const Json::Value& object, std::string_view name) {
  // Static, because a reference to it is returned.
  static const Json::Value none{Json::arrayValue};
  const Json::Value& found = member(object, name);
  return found.isArray() || found.isObject() ? found : none;
}

Json::Value parseJson(std::string_view bytes) {
  static const Json::CharReaderBuilder builder = [] {
    Json::CharReaderBuilder b;
    // Limits the recursion of the parser. Deeper nesting makes it throw, which is turned into null
    // below.
    b["stackLimit"] = 200;
    return b;
  }();
  const std::unique_ptr<Json::CharReader> reader(builder.newCharReader());
  Json::Value value;
  try {
    if (!reader->parse(bytes.data(), bytes.data() + bytes.size(), &value, nullptr)) return {};
  } catch (const Json::Exception&) {  // the text is nested too deeply
    return {};
  }
  return value;
}

std::string compactJson(const Json::Value& value, bool escaped) {
  Json::StreamWriterBuilder builder;
  builder["indentation"] = "";
  builder["emitUTF8"] = !escaped;
  return Json::writeString(builder, value);
}
