namespace Tembra.Server.Storage;

/// <summary>What a database file turns out to hold.</summary>
internal enum Condition
{
    /// <summary>Nothing, or tables without a single account, as when a first start was broken off.</summary>
    Blank,
    Sound,
    Damaged,
}
