/*
 * Builds the belt scene: a hanging screen shows each round's picture, and the options ride in
 * along a belt with turning gears. Build makes the props and options first, because the controller
 * is handed the screen's renderer, the belt's gear handler and sprites fitted per round. Glow
 * makes the gold outlines for screen and options, and RideIn, prepared for every round, starts the
 * movement. Signals on the round's timeline then light the screen, light the options and fade the
 * picture.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Belts;

namespace Tembra.Games.Assessment.Game1019;

/// <summary>
/// In the workshop, a belt brings solids, and the child picks the one shaped like the thing on the screen.
/// </summary>
public sealed class Game1019Scene() : CheckUpScene(1019, Setting.LunarWorkshop, new ShapesAroundUs(level: 3))
{
    private const float BeltTop = -2.6f;
    private const float ShownSize = 2.4f;
    private const float GlowGrowth = 1.14f;

    private static readonly Vector2 Screen = new(0, 2.3f);
    private static readonly Vector2 Ride = new(1.2f, 0);
    private static readonly Sprite Belt = Drawn.Sprite("conveyor belt", s => s.Belt(0, 0, 820, 70, legs: 106));
    protected override Line Story => new("My machine makes shapes!", "¡Mi máquina fabrica figuras!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.OwnSubjects();
        stage.Prop(WorkshopArt.HangingScreen, Screen, order: -10);
        var screen = stage.Prop(Icon, Screen, ShownSize);
        stage.Prop(Icon, Screen, parent: screen, order: -1).Named(nameof(OptionPart.Mark)).Hidden();
        var belt = stage.Prop(Belt, new Vector2(0, BeltTop), order: -8);
        // Nine gears, from -4.68 to 4.68 in steps of 1.17. The limit of 4.7 lies just past the
        // last one, so rounding in the repeated float addition does not drop it.
        for (var x = -4.68f; x < 4.7f; x += 1.17f)
            stage
                .Prop(WorkshopArt.Gear, new Vector2(x, BeltTop - 0.44f), parent: belt, order: -7)
                .Add(new ConveyorBeltGear());

        stage.Options(
            new()
            {
                IsBare = true,
                Size = new(2.5f),
                Layout = Layout.Ground(BeltTop - 0.1f, width: 8.8f),
                Children = [],
            }
        );
        stage.Reunites(stage.Found(), level: -3.4f);
        // The options are built with no children of their own, so each gets its hidden mark here,
        // one order behind its picture.
        foreach (var option in stage.OptionObjects())
        {
            stage.Prop(Icon, option.Position, parent: option, order: -1).Named(nameof(OptionPart.Mark)).Hidden();
            Fx.Twinkle.CreateHidden(option);
        }

        // One picture per round, in round order. The plain and the glowing screen sprites both
        // come from this list, so their indexes match.
        var shown = stage.Each(round => round.Lesson.Shown[0]);
        var game = stage.Controller(
            new EE_019_OverrideScript
            {
                screenSpriteRenderer = screen.Picture(),
                screenSprite = [.. shown.Select(picture => picture.Fitted(ShownSize, ShownSize))],
                glowScreenSprite = [.. shown.Select(picture => Glow(picture, new Vector2(ShownSize)))],
                glowHolder = stage.Each(round => new GlowInfoHolder([
                    .. round.Options.Select(option => Glow(option.Choice.Picture, option.Look!.Whole.Size)),
                ])),
                coveyorBeltGearHandler = belt.Add(new ConveyorBeltGearHandler()),
            }
        );
        foreach (var round in stage.Rounds)
            round.Prepare(() => round.Options.ForEach(RideIn));
        // Waits as long as RideIn takes to carry an option home.
        stage.Every(round => round.Question.Before).Wait(ScreenBeltController.BeltTime).Signal(game.ActivateScreenGlow);
        stage.Every(round => round.Prompt.Before).Signal(game.ActivateOptionGlow);
        stage.Every(round => round.Correct.After).Wait(0.8).Signal(game.FadeOutScreenSprite);
    }

    /// <summary>
    /// The silhouette is 1.14 times the given size, so it shows as a rim: 2.4 becomes 2.736, about
    /// 0.17 on each side.
    /// </summary>
    private static Sprite Glow(Sprite picture, Vector2 size) =>
        picture.Silhouette(Palette.Gold).Fitted(size.X * GlowGrowth, size.Y * GlowGrowth);

    /// <summary>
    /// Moves the option's parent, not the option itself, from 1.2 left of home. Linear easing keeps
    /// the speed even, as on a belt.
    /// </summary>
    private static void RideIn(StagedOption option)
    {
        var holder = option.Object.Parent!;
        holder.Position = option.Home - Ride;
        holder.MoveTo(option.Home, ScreenBeltController.BeltTime).Ease(Ease.Linear);
    }
}
