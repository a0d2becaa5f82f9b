/*
 * Lays a row of numbered eggs on the shelf for each round, with a pale silhouette in the gap, and
 * offers two eggs on a tray below. The silhouette is stored in the right option's record as the
 * target of the controller's flight. When the egg lands the controller switches the silhouette
 * off, and the round then brings it back as a numbered egg before the hen clucks and hops.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Sets.NumberedEggs;

namespace Tembra.Games.Guided.Game336;

/// <summary>
/// In the barn, an egg is missing from the hen's numbered row, and the one that the child taps flies there.
/// </summary>
public sealed class Game336Scene() : GuidedScene(336, Setting.Barn, new MissingNumber(level: 3))
{
    private const float EggHeight = 2.5f;
    private const float EggStep = 2.4f;
    private const float ShelfTop = 0.7f;
    private const float TrayTop = -3.2f;
    private const float FlightSpeed = 8;

    private static readonly Sprite Tray = Drawn.Sprite(
        "pink tray",
        s =>
        {
            s.Shadow(0, 44, 250);
            for (var straw = -222; straw <= 222; straw += 37)
                s.Flat(Forms.Oval(straw, -14, 30, 13), new Ink(Palette.Yellow).Light(0.3f));
            s.Bold(Forms.Curve("M-260-10H260L232 44H-232Z").Rounded(8), new Ink(Palette.Pink), 8);
            s.Line("M-236 16H236", new Ink(Palette.Pink).Light(0.4f), 6);
        }
    );

    public override Sprite Icon => Pictures.Hen;
    protected override Line Story => new("The hen keeps her eggs in order!", "¡La gallina guarda sus huevos en orden!");
    protected override int RoundCount => 3;

    protected override void Build(Stage stage)
    {
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Egg,
                Size = new(EggHeight),
                Layout = Layout.Ground(TrayTop, width: 5.6f),
            }
        );
        stage.OwnSubjects();
        foreach (var egg in stage.Rounds[0].Options)
            egg.Object.Add(new TransformAnimation { speed = FlightSpeed });

        foreach (var round in stage.Rounds)
            LayRow(stage, round);
        // The eggs are joined in round order. The first three are reunited on the shelf and the
        // rest on the ground, so fewer than three would throw.
        var eggs = stage.Rounds.SelectMany(NumberedEgg.Row).ToList();
        stage.Reunites(eggs[..3], ShelfTop, step: 1.9f, size: 1.75f, middle: -1.2f);
        stage.Reunites(eggs[3..], level: -3.7f, step: 1.5f, size: 1.75f);
        var tray = stage.Prop(Tray, new Vector2(0, TrayTop), order: 20);
        stage.Ending.Before.Fade(tray, 0);
        // Its position is left at the default of (0, 0), so options start a challenge at the
        // origin of their holders.
        var game = stage.Controller(new GP_Game_336ChallangeController());
        stage.PointsAtOptionsWith(game.OptionWiggle);

        stage.Shelf(840, new Vector2(0, ShelfTop), order: -12);
        var hen = stage.Standing(Pictures.Hen, new Vector2(3.8f, ShelfTop), size: 2.4f).Animated(Motions.Breathe);
        stage.Every(round => round.Correct.After).Sound(Sounds.Cluck).Play(hen, Motions.Hop).Wait(0.7);
    }

    private static void LayRow(Stage stage, StagedRound round)
    {
        foreach (var (place, number) in round.Lesson.Shown.Index())
        {
            var isGap = number == Choices.Gap;
            // Subtracting 1.5 centres a row of four: places 0 to 3 stand at x = -3.6, -1.2, 1.2
            // and 3.6. Adding half the egg's height to the shelf top makes the egg stand on the
            // shelf instead of being cut by it.
            var egg = stage.Prop(
                isGap ? Holders.Egg.Sprite.Silhouette(Palette.White.WithAlpha(0.55f)) : NumberedEgg.With(number),
                new Vector2(EggStep * (place - 1.5f), ShelfTop + EggHeight / 2),
                EggHeight,
                round.Group
            );
            if (!isGap)
                continue;
            // The controller reads entry 0 of this list when the right egg is chosen, and could
            // not start the flight without it.
            round.Right.Record.targetObjData = [new() { targetObject = egg }];
            // Fill is registered here and again for the right answer. It sets fixed values, so a
            // second run changes nothing.
            round.FillsGap(Fill);
            round.Correct.After.Signal(Fill);

            // Setting the sprite alone would not do: the controller has made the gap inactive on
            // landing, so it must be activated again.
            void Fill() => (egg.Active, egg.Picture().Sprite) = (true, NumberedEgg.With(round.Right.Choice.Picture));
        }
    }
}
