/*
 * Drives a bare game by key presses alone and checks where the focus goes: past an option shrunk
 * to nothing, and onto a button that is no answer.
 */
using Tembra.Headless;
using Tembra.Testing.App;

namespace Tembra.Games.Tests.Mechanics;

public sealed class StageKeyboardTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void The_focus_passes_a_shrunken_option_and_stays_on_a_button_of_the_game_s_own()
    {
        var keys = new StageKeyboard(new() { KeepsFocusOnExtras = true });
        SceneObject arrow = null!;
        int pagesTurned = 0;
        var game = new BareGame(
            host,
            arrange: game =>
            {
                // A long first prompt keeps the game from moving on while the keys are tried.
                game.Rules.firstPromptDuration = 100;
                game.Cards[BareGame.Wrong].Scale = Vector2.Zero;
                arrow = game.RightZone;
                arrow.Add(new GameOption<ChallengeController> { instead = _ => pagesTurned++ });
                game.AddKeyboard(keys, arrow);
            }
        );
        game.AwaitTurn();
        host.Run(1);
        var visited = new HashSet<SceneObject?>();

        // At least 8 and at most 16 steps are taken, ending on the arrow, since the Enter presses
        // below go to whatever has the focus.
        for (int step = 0; step < 16 && (step < 8 || keys.tempHighlightedObject != arrow); step++)
        {
            host.Press(Key.Right);
            visited.Add(keys.tempHighlightedObject);
        }
        host.Press(Key.Enter);
        host.Press(Key.Enter);

        Assert.Equal([true, false, true], game.Cards.Select(visited.Contains));
        // Two pages turned by two presses show that the focus stayed on the arrow after the first.
        Assert.Equal((2, ""), (pagesTurned, game.Answers));
    }
}
