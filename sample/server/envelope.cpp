/*
 * Takes requests apart: the body into verified data and a request number, the address into a name
 * and parameters. openEnvelope() checks the layout first, then the data, the number and last the
 * signature, and reports the first problem as text in "fault" instead of throwing. The functions
 * keep no state between calls.
 */
#include "sample/server/envelope.h"

#include <glib.h>

#include "engine/base/json.h"
#include "engine/base/text.h"

namespace sample {
namespace {

std::string md5(const std::string& bytes) {
  // GLib allocates the digits, so they are copied before being freed. They are in lower case, and
  // a signature in capitals would not match.
  gchar* digits = g_compute_checksum_for_string(G_CHECKSUM_MD5, bytes.data(), static_cast<gssize>(bytes.size()));
  const std::string result = digits;
  g_free(digits);
  return result;
}

// Returns the first problem, or "" if there is none. Texts may be nested one level deep at most. A
// missing "uid" or "token" reads as null and is refused like any other value that is no text.
std::string faultOfData(const Json::Value& data) {
  if (!data.isObject()) return "\"data\" is no object";
  for (const char* name : {"uid", "token"})
    if (!data[name].isString()) return formatted("\"data\" has no text \"%s\"", name);
  for (const std::string& name : data.getMemberNames()) {
    if (data[name].isString()) continue;
    if (!data[name].isObject()) return formatted("\"%s\" is neither a text nor an object of texts", name);
    for (const Json::Value& value : data[name])
      if (!value.isString()) return formatted("\"%s\" holds something else than texts", name);
  }
  return "";
}

}  // namespace

Envelope openEnvelope(const std::string& body, const std::array<std::string, 5>& signingKeys) {
  // The signature belongs to the exact bytes of "data", so they are cut out of the body instead of being written again.
  constexpr std::string_view kData = "{\"data\":", kSign = ",\"sign\":\"", kNumber = "\",\"ts\":";
  // Searches from the end, because the data may itself contain a member "sign" or "ts".
  const size_t sign = body.rfind(kSign);
  const size_t number = body.rfind(kNumber);
  // The second marker must follow exactly 32 characters after the first. The check of the
  // beginning also ensures that "sign" lies behind kData, so the length of the signed text cannot
  // underflow.
  if (!body.starts_with(kData) || sign == std::string::npos || number != sign + kSign.size() + 32)
    return {{}, 0, "the body is not {\"data\":{...},\"sign\":\"32 digits\",\"ts\":number} without blanks"};
  if (!body.ends_with("}\n")) return {{}, 0, "the body does not end with one newline"};

  const std::string signedText = body.substr(kData.size(), sign - kData.size());
  Envelope envelope{parseJson(signedText), toInt(body.substr(number + kNumber.size())), ""};
  envelope.fault = faultOfData(envelope.data);
  if (!envelope.fault.empty()) return envelope;
  // Checked before the signature, since the number picks the key and a negative one would give a
  // wrong index. Number 17 takes the key at index 2, as 17 % 5 is 2.
  if (envelope.ts < 1) {
    envelope.fault = "\"ts\" is below 1";
  } else if (md5(signedText + "#" + signingKeys[static_cast<size_t>(envelope.ts) % 5]) !=
             body.substr(sign + kSign.size(), 32)) {
    envelope.fault = formatted("the signature of request %d does not match its data", envelope.ts);
  }
  return envelope;
}

std::string nameOfAnswer(std::string_view address) {
  constexpr std::string_view kCommand = "acid=";
  if (const size_t command = address.find(kCommand); command != std::string_view::npos) {
    address.remove_prefix(command + kCommand.size());
    return std::string(address.substr(0, address.find('&')));
  }
  // The query goes first, so that "://" inside a parameter is not mistaken for the end of a
  // scheme.
  address = address.substr(0, address.find('?'));
  if (const size_t scheme = address.find("://"); scheme != std::string_view::npos)
    address.remove_prefix(std::min(address.find('/', scheme + 3), address.size()));
  if (address.starts_with('/')) {
    // The first folder is the service and is dropped only if another slash follows:
    // "/account/login" gives "login", but "/login" stays "login".
    const size_t service = address.find('/', 1);
    address.remove_prefix(service == std::string_view::npos ? 1 : service + 1);
  }
  if (address.ends_with('/')) address.remove_suffix(1);
  return std::string(address);
}

Json::Value parametersOf(std::string_view address) {
  Json::Value parameters(Json::objectValue);
  const size_t query = address.find('?');
  if (query == std::string_view::npos) return parameters;
  // Splits each part at its first equals sign, so "a=b=c" gives "a" the value "b=c". Parts without
  // one are skipped, the last of several equal names wins, and percent signs are not decoded.
  for (const std::string& part : splitText(address.substr(query + 1), "&"))
    if (const size_t equals = part.find('='); equals != std::string::npos)
      parameters[part.substr(0, equals)] = part.substr(equals + 1);
  return parameters;
}

}  // namespace sample
