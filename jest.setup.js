// As in the app, but loaded only by a test that needs a slot, and after that test's mocks.
beforeEach(() => require('@/core/slots').fillSlots(() => require('@/app/tables/appSlots').appSlots));
