#include "server/Player.h"

namespace server {

namespace {

struct Field {
    const char* key;
    std::int64_t Player::*number;
};

constexpr Field FIELDS[] = {
    {"cr", &Player::coins},
    {"gems", &Player::gems},
};

}  // namespace

base::Value Player::record() const {
    base::Value record = base::Value::object();
    for (const Field& field : FIELDS) record.set(field.key, this->*field.number);
    return record;
}

void Player::setRecord(const base::Value& record) {
    for (const Field& field : FIELDS) this->*field.number = record[field.key].whole(this->*field.number);
}

}  // namespace server
