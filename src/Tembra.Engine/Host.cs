namespace Tembra.Engine;

/// <summary>What the surroundings supply to a run: storage, the wall clock, chance and any further facility.</summary>
public sealed class Host
{
    private readonly Dictionary<Type, object> facilities = [];

    public static Host Current => GameLoop.Current.Host;

    /// <summary>The folder in which everything that outlives the run is kept.</summary>
    public required string DataFolder { get; init; }

    public required TimeProvider WallClock { get; init; }

    public required Random Random { get; init; }

    public void Provide<T>(T facility)
        where T : class => facilities[typeof(T)] = facility;

    /// <summary>The facility provided as <typeparamref name="T"/>, or null where this host has none.</summary>
    public T? Find<T>()
        where T : class => facilities.GetValueOrDefault(typeof(T)) as T;
}
