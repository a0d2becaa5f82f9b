/*
 * Sets up pattern rounds in which the right option fills the gap on a board, followed by a finale
 * with the crab and its umbrella. The crab travels along the shore during the game; the finale
 * then moves it to its resting place, opens the umbrella's tap and pauses the timeline.
 * UmbrellaInteraction answers the tap, sends the umbrella over and jumps to the "in the shade"
 * section, which leads on to the ending.
 */
namespace Tembra.Games.Challenge.Game074;

/// <summary>By the lagoon, the child finishes patterns, and at the end brings the crab its runaway umbrella.</summary>
public sealed class Game074Scene() : ChallengeScene(74, Setting.Lagoon, new Patterns(level: 3))
{
    private static readonly Vector2 Shore = new(-4.2f, -1.45f);
    private static readonly Vector2 Rest = Shore with { X = 2.4f };

    public override Sprite Icon => Pictures.Umbrella;

    protected override Line Story => new("The crab is looking for its umbrella!", "¡El cangrejo busca su sombrilla!");

    /// <summary>The whole pattern hangs on one board.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Shown = [Groups.Line([.. round.Shown])],
        };

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        // This controller restores an option's colour only while optionHasMultipleSprites is
        // false, as set next.
        var game = stage.Controller(new Game74_ChallengeController());
        (stage.Rules.optionHasMultipleSprites, stage.Effects.shouldOptionsFadeInOnStart) = (false, false);
        var boards = stage.Subjects(new() { Area = new(new(-5.4f, 0.9f), new(5.4f, 3.5f)), OnLine = true });
        foreach (var (round, dealt) in stage.Rounds.Zip(Dealt))
            stage.FillsGap(
                round,
                boards[round.Index][^1],
                Groups.Line([dealt.Shown[0], dealt.Shown[0], dealt.Shown[0]])
            );
        stage.Options(
            new()
            {
                Count = 3,
                On = Holders.Shell,
                Size = new(2.6f, 2.3f),
                Layout = Layout.Ground(y: -3.85f, width: 9),
            }
        );
        // Several rounds can have the same answer, and each distinct one is taken once.
        stage.Reunites(
            stage.Rounds.DistinctBy(round => round.Right.Choice.Value).Select(round => round.Answer),
            level: -3.85f,
            step: 1.95f
        );
        var crab = stage.Standing(Pictures.Crab, Shore, size: 1.2f);
        // The way runs from x -4.2 to 4.2; the finale then brings the crab back to 2.4.
        stage.Travels(crab, to: Shore with { X = -Shore.X }, Sounds.Steps, hop: 0.2f);

        var beach = new SceneObject("Finale", stage.Play);
        var umbrella = stage
            .Prop(Pictures.Umbrella, new Vector2(-2.8f, 2), size: 2.2f, beach, order: -1)
            .Touchable()
            .Animated(Motions.Sway);
        // UmbrellaInteraction requires this component on the same object when it is tapped.
        umbrella.Add(new TransformAnimation());
        var shaded = stage.Script.Section("in the shade");
        shaded
            .Speech.Effect(Fx.Hearts, crab)
            .Play(crab, Motions.SideToSide)
            .Say(new("Now the crab has shade!", "¡Ahora el cangrejo tiene sombra!"));
        shaded.Then(stage.Ending);
        // The spot works out at (2.5, -0.25), which is 1.2 above the crab's resting place.
        var tap = umbrella.Add(
            new UmbrellaInteraction
            {
                targetPosition = new SceneObject("Umbrella's spot") { Position = Rest + new Vector2(0.1f, 1.2f) },
                umbrellaReachedSound = Sounds.Thud,
                endSequanceTime = shaded.Start,
            }
        );

        var opening = stage.Finale(beach, new("There it is! Tap the umbrella.", "¡Ahí está! Toca la sombrilla."));
        opening
            .Before.Sound(Sounds.Wind)
            .Move(crab, Rest, seconds: 1, hop: 0.2f)
            .Signal(() => tap.StartUmbrellaInteraction = true, "open the umbrella's tap");
        // The timeline waits here until the tap sends it on to the shade section.
        opening.End = game.PauseTimeline;
        var last = stage.Rounds[^1];
        stage.Ending.Before.Hide(last.Right.Object).Show(last.Group);
        // The umbrella ignores taps until the opening has sent its last signal, so the turn
        // depends on IsOpen.
        stage.Key.Ending.Add(new Turn(Move.Tap(umbrella)) { When = () => tap.IsOpen });
    }
}
