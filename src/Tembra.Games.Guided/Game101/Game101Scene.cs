/*
 * Shows a thing on one hanging screen and lets shapes arrive on a belt below it. The screen's
 * picture, the belt and the gears are made once and serve all rounds, with the controller changing
 * the sprite. Each round signals the controller in turn: glow of the screen before the question,
 * glow of the options after the prompt, the screen again on a right answer, and fading out after
 * it. From round two on, RollIn also brings the options.
 */
using static Tembra.Art.Props.WorkshopArt;

namespace Tembra.Games.Guided.Game101;

/// <summary>In the workshop, a screen shows a thing, and the conveyor belt brings shapes to compare it with.</summary>
public sealed class Game101Scene() : GuidedScene(101, Setting.LunarWorkshop, new ShapesAroundUs(level: 2))
{
    private const float BeltTop = -2.5f;
    private const double RollTime = 0.8;
    private const float WorktopLevel = 0.2f;
    private static readonly Vector2 ScreenMiddle = new(0, 2.35f);
    private static readonly Vector2 PulledUp = new(0, 5);

    protected override Line Story => new("The shape machine is running!", "¡La máquina de figuras está en marcha!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        var frame = stage.Prop(HangingScreen, ScreenMiddle, order: -12);
        var screen = stage.Prop(Rounds[0].Shown[0], ScreenMiddle, order: -10).Picture();
        // Starts invisible, so that the first picture is not seen before the controller lets the
        // screen glow.
        screen.Alpha = 0;
        stage
            .Prop(Props.Frame(340, 250, Hue.Yellow), ScreenMiddle, parent: screen.Owner, order: -11)
            .Named(nameof(OptionPart.Mark))
            .Hidden();
        stage.Prop(ShortBelt.WithPivot(0.5f, 0.97f), new Vector2(0, BeltTop), order: -8);
        // Seven gears centred under the belt, from x = -4.65 to 4.65.
        var gears = Enumerable
            .Range(-3, 7)
            .Select(x => stage.Prop(Gear, new Vector2(1.55f * x, BeltTop - 0.66f), order: -7))
            .ToList();
        var game = stage.Controller(
            new GP101_OverrideScript
            {
                screenSpriteRenderer = screen,
                screenSprite = stage.Each(round => round.Lesson.Shown[0].Fitted(3.4f, 2.5f)),
            }
        );
        stage.Options(
            new()
            {
                IsBare = true,
                Size = new(2.5f),
                Layout = Layout.Ground(BeltTop - 0.12f, 9.4f),
                Mark = Marks.Chosen,
            }
        );
        foreach (var round in stage.Rounds)
        {
            // The first round's options are already revealed by the controller, which holds back
            // those of challenges 2 to 5 until RollIn signals it.
            if (round.Number > 1)
                RollIn(round, gears, game);
            round.Question.Before.Signal(game.ActivateScreenGlow);
            round.Prompt.After.Signal(game.ActivateOptionGlow);
            round.Correct.Before.Signal(game.ActivateScreenGlow).Play(round.Right.Object, Motions.Hop);
            round.Correct.After.Signal(game.FadeOutScreenSprite);
        }
        // Lifts the frame by 5 to clear the place for the pictures that gather at the end.
        stage.Ending.Before.Move(frame, ScreenMiddle + PulledUp, 0.5);
        stage.Reunites(round => round.Right.Choice.Picture, level: BeltTop - 0.12f, size: 1.7f);
        stage.Reunites(round => round.Lesson.Shown[0], WorktopLevel, size: 1.2f);
    }

    private static void RollIn(StagedRound round, List<SceneObject> gears, GP101_OverrideScript game)
    {
        // Without this signal the options that the controller holds back would roll in without
        // being faded in. The moves, the motor and the spinning gears belong to the same steps.
        var steps = round.Question.Before.Signal(game.FadeParticularOpp).Sound(Sounds.Motor);
        gears.ForEach(gear => steps.Play(gear, Motions.Spin));
        foreach (var option in round.Options)
        {
            // Sets the option's parent one unit to the left when the round is prepared, so that
            // the move below has a way to go; it ends exactly at Home.
            round.Prepare(() => option.Object.Parent!.Position = option.Home - Vector2.UnitX);
            steps.Move(option.Object.Parent!, option.Home, RollTime);
        }
    }
}
