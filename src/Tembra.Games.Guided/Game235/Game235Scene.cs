/*
 * Stages a clock-reading game on a tower. The clock faces, one per round, go to the controller,
 * which swaps them on a single prop, while two signs offer the times. A right answer rings the
 * bell, and at the end the signs of the rounds stand in a row.
 */
namespace Tembra.Games.Guided.Game235;

/// <summary>In the hills, the child reads the clock of a tower, and its bell rings for the right time.</summary>
public sealed class Game235Scene() : GuidedScene(235, Setting.Hills, new ReadTheClock(level: 1))
{
    private const float ClockSize = 3.1f;

    /// <summary>
    /// Base of the tower, from which clock and bell are measured: the clock lands at height 0.05
    /// and the bell at 3.05. Moving Foot moves the three together.
    /// </summary>
    private static readonly Vector2 Foot = new(0, -3.3f);

    protected override Line Story =>
        new(
            "The bell wants to ring, but it needs to know the time!",
            "La campana quiere sonar, ¡pero necesita saber la hora!"
        );

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Prop(Buildings.ClockTower, Foot, order: -8);
        var bell = stage.Prop(Pictures.Bell.Sprite.WithPivot(0.5f, 0.9f), Foot + Vector2.UnitY * 6.35f, size: 0.9f);
        var clocks = stage.Each(round => round.Lesson.Shown[0].Fitted(ClockSize, ClockSize));
        var game = stage.Controller(
            new GP_Game_235_Challenge_Controller
            {
                middleOptionSprite = clocks,
                middleOption = stage.Prop(clocks[0], Foot + Vector2.UnitY * 3.35f).Picture(),
            }
        );
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Sign(240),
                Size = new(3),
                Layout = Layout.At(new(-3.6f, -3.4f), new(3.6f, -3.4f)) with { Anchor = 0.02f },
                Children = [OptionPart.Holder, OptionPart.Picture],
            }
        );
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        // The time that the clock shows in the end stands under it.
        var signs = stage.Each(round => round.Answer);
        // Moves the last sign to third place: five signs A B C D E become A B E C D, which puts E
        // in the middle, below the clock that still shows its time.
        stage.Reunites([.. signs[..2], signs[^1], .. signs[2..^1]], level: -4.5f, step: 2, size: 1.85f);
        stage.Every(round => round.Correct.After).Sound(Sounds.Bell).Play(bell, Motions.Ring).Wait(1.2);
    }
}
