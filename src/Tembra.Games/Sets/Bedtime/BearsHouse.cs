using Tembra.Games.Sets.ShownAnswers;

namespace Tembra.Games.Sets.Bedtime;

/// <summary>The house on the hill is Bear's, and his bed is in it.</summary>
public static class BearsHouse
{
    private static readonly Bounds Place = Bounds.Around(new(-6.65f, 0.95f), new(2.5f, 2.4f));

    /// <summary>Who is asked where Bear slept may point at the house, or carry his bed there.</summary>
    public static void HasHisBed(Stage stage)
    {
        foreach (var round in stage.Rounds.Where(round => round.Right.Choice.Value.Equals(Pictures.Bed)))
        {
            round.AlsoPulledTo.Add(
                stage.EmptyPlace(Place.Center, Screen.PixelsPerUnit * Place.Width, Screen.PixelsPerUnit * Place.Height)
            );
            round.Group.Add(ShownAnswer.Of(stage, round, () => Place.Contains(Pointer.Position) && !HasBrought(round)));
        }
    }

    /// <summary>What she has carried there is her answer, and may be wrong.</summary>
    private static bool HasBrought(StagedRound round) =>
        round.Options.Exists(option => Pointer.LastTarget?.IsWithin(option.Object) == true);
}
