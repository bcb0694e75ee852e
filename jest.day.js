// Before each file is loaded, for some read the day at their top.
module.exports = () => require('./backend/testing').outwaitDayTurn(120_000);
