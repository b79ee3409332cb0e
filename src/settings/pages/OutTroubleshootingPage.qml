import Ostrane.Settings

TroubleshootingPage {
    log: OutboundLogService
    debugValue: "*:file:100"
}
