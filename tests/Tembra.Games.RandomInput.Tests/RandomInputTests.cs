using Tembra.Playtesting.Players;

namespace Tembra.Games.RandomInput.Tests;

/// <summary>The longest table of all. It has a project to itself so that it runs beside the others.</summary>
public sealed class RandomInputTests
{
    /// <summary>A Spanish twin differs from its game only in its words.</summary>
    public static TheoryData<string> Games =>
        [.. Playtester.Games.Where(game => game.Language == Language.English).Select(game => game.Name)];

    [Theory, MemberData(nameof(Games))]
    public void A_game_bears_random_input_and_can_then_be_finished_or_left(string scene) =>
        Assert.Empty(Playtester.Play(scene, Style.Random).Faults());
}
