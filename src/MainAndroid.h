#pragma once
#include "AndroidMainBase.h"
#include "Vocabulary.h"

// The program of this product: make one, and it starts.
class MainAndroid : public AndroidMainBase {
public:
    using AndroidMainBase::AndroidMainBase;

protected:
    void configureApp() override;
};
