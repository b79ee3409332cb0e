import Ostrane.Settings

TroubleshootingPage {
    log: ServerLogService
    debugValue: "*:EventLog:10,*:file:100"
}
