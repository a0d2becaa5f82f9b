/*
 * Stages a colour-naming game on push buttons, with a battery that gains one cell per solved
 * round. Build creates the controller before the buttons, then fills its three parallel arrays
 * from the first round's options. In each round the question and the wrong answers' feedback run
 * on into one blinking section, whose end calls PauseMyTimeline and so opens the wait for an
 * answer. Case and Cell share CellStep with Build, which keeps the cells in their slots.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game228;

/// <summary>
/// In the space station, the child presses the button with the named colour, and the robot's battery fills.
/// </summary>
public sealed class Game228Scene() : GuidedScene(228, Setting.SpaceStation, new ColorNames(level: 3))
{
    private const float CellStep = 0.62f;

    private static readonly Vector2 Battery = new(1.7f, 2.3f);

    public override Sprite Icon => Actor.Robot.Portrait;

    protected override Character Host => Character.Borro;

    protected override Line Story =>
        new(
            "The robot needs power. These buttons will charge it!",
            "El robot necesita energía. ¡Estos botones lo cargan!"
        );

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new GP_Game_228_ChallengeController { hostObj = stage.Cast.Host.Owner });
        // Numbers the buttons from 0 in the order in which Input is called. ChangeColor uses the
        // number as an index into wrongSprite, so that order has to match the first round's
        // options.
        var made = 0;
        stage.Options(
            new()
            {
                On = WorkshopArt.PushButton(isDown: false),
                Layout = Layout.Table(),
                Size = new(2.5f),
                Children = [OptionPart.Picture],
                Input = () => new GP_228_ButtonController { myId = made++ },
            }
        );
        var buttons = stage.Rounds[0].Options;
        // ResetSprite pairs this array with optionSprite by position, so both are built from the
        // same list in the same order.
        game.gameSprite = [.. buttons.Select(button => button.Object.Picture())];
        game.optionSprite = [.. buttons.Select(button => button.Look!.Holder!)];
        // Each pressed picture is fitted to the size of its own raised one, so a button keeps its
        // size when ChangeColor swaps the sprite.
        game.wrongSprite =
        [
            .. game.optionSprite.Select(up => WorkshopArt.PushButton(isDown: true).Sprite.Fitted(up.Size.X, up.Size.Y)),
        ];

        stage.Shelf(560, new Vector2(0, 1), order: -8);
        stage.Reunites(round => round.Answer, level: -2.5f, size: 1.75f);
        var robot = stage.Standing(Actor.Robot.Portrait, new Vector2(-2, 1), size: 2.6f).Animated(Motions.Breathe);
        stage.Prop(Case, Battery);
        foreach (var round in stage.Rounds)
        {
            // Subtracting 2 centres five cells on the battery: index 0 lies at 1.7 - 1.24 = 0.46
            // and index 4 at 2.94.
            var cell = stage.Prop(Cell, Battery + Vector2.UnitX * CellStep * (round.Index - 2), order: 1).Hidden();
            round.Solved.Story.Show(cell).Play(cell, Motions.PopIn).Sound(Sounds.Robot).Play(robot, Motions.Squash);

            var blinking = round.Section("buttons blink");
            foreach (var button in round.Options)
                blinking.Before.Play(button.Object, Motions.Pulse).Sound(Sounds.Beep).Wait(0.4);
            blinking.End = game.PauseMyTimeline;
            // A wrong answer leads back to the blinking rather than to the question, so the
            // buttons pulse again and PauseMyTimeline starts a new wait.
            foreach (
                var section in round
                    .Options.Where(option => !option.IsRight)
                    .Select(option => option.Feedback)
                    .Append(round.Question)
            )
                section.RunsOnInto = blinking;
        }
    }

    private static Sprite Case =>
        Drawn.Sprite(
            "battery case",
            s =>
            {
                s.Solid(Box(-90, 40, 30, 64) + Box(60, 40, 30, 64) + Box(130, -20, 26, 40, 6), 0x8791B5, 4);
                s.Line("M-136 20C-190 20-160 70-236 50", 0x4B4F7C, 9);
                s.Bold(Box(-138, -56, 276, 112, 18), 0x4B4F7C, 5);
                // The slots use the same -2 to 2 steps as the cells, converted to pixels. Taking
                // off 20, half of the slot's width of 40, centres each one.
                for (var cell = -2; cell <= 2; cell++)
                    s.Edge(Box(CellStep * Screen.PixelsPerUnit * cell - 20, -40, 40, 78, 8), Ink.White.Alpha(0.6f), 3);
            }
        );

    private static Sprite Cell => Drawn.Sprite("battery cell", s => s.Solid(Box(-20, -40, 40, 78, 8), 0x6BEB6F, 4));
}
