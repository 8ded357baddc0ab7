// Comes before all else. Each module that imports the whole of React would copy it name by
// name, as it does with packages that don't call themselves modules: 15 ms on a slow phone.
import React from 'react';

Object.assign(React, { __esModule: true, default: React });
