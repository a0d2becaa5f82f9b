/*
 * Sets three screens of the alphabet above a shelf and offers letter blocks on the ground to fill
 * the gap. The screens come first, because FillsGaps needs them, and the same monitor sprite
 * serves for both. A robot hops on each right answer.
 */
using Tembra.Games.Sets.Readings;

namespace Tembra.Games.Guided.Game523;

/// <summary>In the workshop, the alphabet machine has lost a letter from one of its three screens.</summary>
public sealed class Game523Scene()
    : GuidedScene(523, Setting.LunarWorkshop.Without("flasks"), new AlphabetOrder(level: 4))
{
    protected override Line Story =>
        new("My alphabet machine keeps skipping letters!", "¡Mi máquina del abecedario se salta letras!");

    protected override void Build(Stage stage)
    {
        stage.Shelf(720, new Vector2(0, 0.95f), order: -12);
        var screen = FrameProps.Monitor(Hue.Purple);
        // Centred at 2.2 and 2.6 high, the area reaches down to 0.9, so the screens seem to stand
        // on the shelf at 0.95.
        var screens = stage.SharedSubjects(
            new() { On = screen, Area = Bounds.Around(new Vector2(0, 2.2f), new Vector2(8.6f, 2.6f)) }
        );
        stage.Controller(new Override_GP_Game_523_ChallangeController());
        stage.Options(
            new()
            {
                OnHue = Holders.Block,
                Size = new(2.1f),
                Layout = Layout.Ground(-3.5f, width: 9),
            }
        );
        stage.FillsGaps(screens, screen);
        stage.ReunitesLetters(level: -3.6f);
        var robot = stage.Standing(Actor.Robot.Portrait, new Vector2(5.2f, 0.1f), size: 1.6f);
        stage.Every(round => round.Correct.Before).Sound(Sounds.Robot).Play(robot, Motions.Hop);
    }
}
