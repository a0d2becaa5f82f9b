namespace Tembra.Games.Sets.Ferries;

/// <summary>How a ferry leaves the harbour.</summary>
public static class Departures
{
    private const double SailTime = 1.6;
    private const float FarOff = 0.7f;
    private const double FarewellTime = 9;
    private static readonly Vector2 OpenSea = new(-0.8f, 0.6f);
    private static readonly Vector2 Horizon = new(-2.6f, 0.75f);

    /// <summary>It sails off as soon as it is full. The last one is seen out at sea until the game ends.</summary>
    public static void SailsWhenFull(this Stage stage, SceneObject ferry, Vector2 away)
    {
        foreach (var round in stage.Rounds)
        {
            var isLast = round == stage.Rounds[^1];
            var leaving = round.Solved.After.Sound(Sounds.ShipHorn);
            if (isLast)
                leaving.Scale(ferry, FarOff, SailTime);
            leaving.Move(ferry, isLast ? OpenSea : away, SailTime).Wait(SailTime);
        }
        stage.Ending.Before.Move(ferry, Horizon, FarewellTime);
    }
}
