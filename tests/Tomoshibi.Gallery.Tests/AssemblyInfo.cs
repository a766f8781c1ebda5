// The engine and the game keep their state in statics, so the tests of one program run one after the other.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
