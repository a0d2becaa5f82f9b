/*
 * Shows a thing on a hanging screen and rolls in four shapes on a belt, one of which matches it.
 * Build makes one screen and one set of glows, and the controller refills their sprites for each
 * challenge instead of making new ones. In each round the shapes roll in before the question, the
 * option glow is signalled after the prompt, and the screen picture fades after a right answer.
 */
using Tembra.Games.Sets.Belts;
using static Tembra.Art.Props.WorkshopArt;

namespace Tembra.Games.Challenge.Game101;

/// <summary>In the workshop, a screen shows a thing, and the belt rolls in shapes to compare it with.</summary>
public sealed class Game101Scene() : ChallengeScene(101, Setting.LunarWorkshop, new ShapesAroundUs(level: 2))
{
    private const float BeltTop = -2.5f;
    private const float GlowSize = 1.14f;
    private const float WorktopLevel = 0.2f;
    private static readonly Vector2 ScreenMiddle = new(0, 2.35f);
    private static readonly Vector2 PulledUp = new(0, 5);

    protected override Line Story => new("The shape machine is running!", "¡La máquina de figuras está en marcha!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        var frame = stage.Prop(HangingScreen, ScreenMiddle, order: -12);
        // The first round's picture is only a start; the controller gets the fitted picture of
        // each round and changes this renderer.
        var screen = stage.Prop(Rounds[0].Shown[0], ScreenMiddle, order: -9).Unseen();
        // Order -10 puts the glow between the frame at -12 and the picture at -9, with its halo at
        // -11.
        AddGlow(stage, screen, order: -10);
        var belt = stage.Prop(ShortBelt.WithPivot(0.5f, 0.97f), new Vector2(0, BeltTop), order: -8);
        // Seven gears around the middle, from x = -4.65 to 4.65.
        for (var gear = -3; gear <= 3; gear++)
            stage
                .Prop(Gear, new Vector2(1.55f * gear, BeltTop - 0.66f), order: -7)
                .Add(new ConveyorBeltGear { gearSpeed = 200 });

        var game = stage.Controller(
            new Game_101_ChallengeController
            {
                screenSpriteRenderer = screen.Picture(),
                screenSprite = stage.Each(round => round.Lesson.Shown[0].Fitted(3.2f, 2.4f)),
                coveyorBeltGearHandler = belt.Add(new ConveyorBeltGearHandler()),
            }
        );
        stage.Options(
            new()
            {
                Count = 4,
                IsBare = true,
                Size = new(2.4f),
                Layout = Layout.Ground(BeltTop - 0.12f, width: 10.3f),
                Children = [],
            }
        );
        // The controller's SetUpOption looks up this mark on each option and gives it the option's
        // sprite, so an option needs its glow before it is set up.
        stage.Rounds[0].Options.ForEach(option => AddGlow(stage, option.Object, order: -1));

        foreach (var round in stage.Rounds)
        {
            round.Question.Before.Sound(Sounds.Motor);
            foreach (var option in round.Options)
            {
                // Each shape starts 0.6 to the left of its home and rolls right for the belt's own
                // time, so shapes and belt move together.
                round.Prepare(() => option.Object.Parent!.Position = option.Home - Vector2.UnitX * 0.6f);
                round.Question.Before.Move(option.Object.Parent!, option.Home, ScreenBeltController.BeltTime);
            }
            round.Prompt.After.Signal(game.ActivateOptionGlow);
            round.Correct.After.Signal(game.FadeOutScreenSprite);
        }
        // Lifts the frame from y = 2.35 to 7.35. The screen picture is a separate prop and does
        // not ride along.
        stage.Ending.Before.Move(frame, ScreenMiddle + PulledUp, 0.5);
        stage.Reunites(round => round.Right.Choice.Picture, level: BeltTop - 0.12f, size: 1.7f);
        stage.Reunites(round => round.Lesson.Shown[0], WorktopLevel, size: 1.2f);
    }

    private static void AddGlow(Stage stage, SceneObject thing, int order)
    {
        // The name is what Part finds it by. At 1.14 a shape 2.4 wide gets a glow 2.736 wide,
        // which shows around it from behind.
        var glow = new SceneObject(nameof(OptionPart.Mark), thing) { Scale = new Vector2(GlowSize) }.Hidden();
        glow.Add(new SpriteRenderer { Order = order });
        // A child of the glow, so it is hidden and shown with it.
        stage.Prop(Lights.Halo(130), glow.Position, parent: glow, order: order - 1);
        // Ties the glow's fading to the picture it surrounds.
        glow.Add(new FadesWith { Leader = thing.Picture() });
    }
}
