// The world, the player and the tables are static, so tests take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
