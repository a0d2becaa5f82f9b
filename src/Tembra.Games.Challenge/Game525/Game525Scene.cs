/*
 * Sets up a spelling puzzle on a shared Machine with two windows, one above the other, for the two
 * entries of Lesson.Shown. The lower window is kept in a variable, because the finished word, the
 * reward and the pop-in all use its owner. The controller therefore comes after the windows, and
 * Runs after the controller.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Machines;
using Tembra.Games.Sets.Readings;

namespace Tembra.Games.Challenge.Game525;

/// <summary>
/// On the space station, the word machine has lost a letter. With the right one it prints the whole word.
/// </summary>
public sealed class Game525Scene() : ChallengeScene(525, Setting.SpaceStation, new MissingLetter(level: 2))
{
    /// <summary>
    /// Used both for the window and to fit the whole word, so that the finished word keeps within
    /// the same pane.
    /// </summary>
    private static readonly Vector2 WordPane = new(3.8f, 1.6f);

    protected override Line Story => new("The word machine is stuck!", "¡La máquina de palabras se atascó!");

    protected override void Build(Stage stage)
    {
        var machine = new Machine(stage, Hue.Blue, new Vector2(380, 330));
        machine.Window(new(0, 0.9f), new(2.4f, 1.9f), round => round.Lesson.Shown[0]);
        machine.Changing(Machine.Middle + Vector2.UnitY * 2.05f, order: -13, round => Lamp(round.Index));
        var word = machine.Window(new(0, -1), WordPane, round => round.Lesson.Shown[1]);
        foreach (var round in stage.Rounds)
        {
            // Drawn once while building; each round's callback holds its own copy of the variable
            // and only swaps the sprite. The lesson must have a Passage.
            var whole = Machine.Fit(Lettering.Of(round.Lesson.Passage![Language]), WordPane);
            round.FillsGap(() => word.Sprite = whole, at: word.Owner);
        }
        var game = stage.Controller(new Game_525_ChallengeController { rewardPosition = word.Owner });
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Monitor,
                Layout = Layout.Ground(-3.85f),
            }
        );
        stage.Every(round => round.Correct.Before).Play(word.Owner, Motions.PopIn);
        machine.Runs(game);
        // The last word is still on the machine.
        stage.ReunitesSpelled([.. stage.Rounds.SkipLast(1)], level: -3.85f);
    }

    private static Sprite Lamp(int number) =>
        Drawn.Sprite($"machine lamp {number}", s => s.Bold(Forms.Arch(0, 6, 84, 62), Paints.Bright(number), 6));
}
