export {}; // a browser has no pocket: see walkSensors.web.ts
