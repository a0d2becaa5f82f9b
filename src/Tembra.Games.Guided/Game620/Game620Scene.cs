/*
 * Builds a counting game on the moon, with numbers on planets as options and a shared row of stars
 * whose gaps are filled. The frames come first, because the controller takes its sprites from
 * them, and the first round's question then readies the hint through the controller. A painted
 * saucer travels to a landing pad, and both move to the middle at the end. The keyboard and the
 * option areas come last, once the options have their looks.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Guided.Sets.Given;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game620;

/// <summary>On the moon, the child counts in tens among the planets, and a flying saucer hops along below.</summary>
public sealed class Game620Scene() : GuidedScene(620, Setting.Moon, new MissingNumber(level: 4))
{
    private static readonly Sprite Saucer = Composed.Painted(
        "flying saucer with its pilot",
        200,
        150,
        canvas =>
        {
            // Later shapes cover earlier ones: the pilot is drawn over the pale disc, and the rose
            // oval then hides the lower part of both, with the lights on top.
            var s = new Sketch(canvas);
            s.Flat(Disc(0, -10, 56), Paints.Water.Light(0.6f));
            canvas.DrawFitted(Creatures.Pilot(2), Composed.Around(0, -8, 160, 128));
            s.Bold(Oval(0, 36, 94, 28), Paints.Rose, 6);
            s.Flat((Disc(0, 42, 7) + Disc(52, 37, 7)).Paired, Paints.Lemon);
        }
    );

    public override Sprite Icon => Saucer;

    protected override Line Story =>
        new("Help the flying saucer find its way home!", "¡Ayuda al platillo volador a volver a casa!");

    protected override void Build(Stage stage)
    {
        var frames = stage.FramesDemonstrating(
            2,
            Holders.Planet,
            new()
            {
                Size = new(3, 2.1f),
                Layout = Layout.Row(0.7f),
                Motion = Motions.Bob,
            }
        );
        var game = stage.Controller(
            new Override_GP_Game_620_ChallengeController { greenFrame = frames.Green, frameSprites = frames.ByRound }
        );
        stage.Direct(game);
        // The hint needs the object of the first round's right option, which is looked up when the
        // signal runs and not while the scene is built.
        stage
            .Rounds[0]
            .Question.After.Signal(() => game.InfiniteWiggleObject(stage.Rounds[0].Right.Object), "ready the hint");

        var row = stage.SharedSubjects(
            new()
            {
                On = Holders.Star,
                Area = new(new(-3.4f, 2.1f), new(3.4f, 4.4f)),
                Motion = Motions.Bob,
            }
        );
        stage.FillsGaps(row, Holders.Star);
        var pad = stage.Prop(Spacecraft.LandingPad, new Vector2(3.9f, -3.4f), size: 3, order: -10);
        var saucer = stage.Prop(Saucer, new Vector2(-3.9f, -2.35f)).Animated(Motions.Bob).OnShadow();
        stage.Travels(saucer, new Vector2(3.9f, -2.45f), Sounds.Robot, hop: 0.6f);
        // Both things grow by 1.5, so the gap between them must grow too: the saucer ends its trip
        // 0.95 above the pad (-2.45 and -3.4), and 1.4 separates them here (-1.8 and -3.2).
        foreach (var (thing, level) in new[] { (pad, -3.2f), (saucer, -1.8f) })
            stage.Ending.Before.Scale(thing, 1.5f, 0.8).Move(thing, new Vector2(0, level), seconds: 0.8);

        // Rounds may share an answer, so equal values are shown once, in rising order: answers of
        // 40, 20 and 40 would give 20 and 40.
        var found = stage.Rounds.Select(round => round.Right.Choice).DistinctBy(number => number.Value);
        stage.Reunites(
            Mounting
                .All(
                    [.. found.OrderBy(number => number.Value).Select(number => number.Picture)],
                    _ => Holders.Planet(Hue.Green)
                )
                .Select(look => look.Whole),
            level: 1.6f,
            step: 2.2f,
            size: 2
        );

        // The focus frames are fitted only once, to the areas that the options have now.
        stage.Keyboard = new Override_GP_Game_620_KeyboardAccessibilityManagerGenericScript();
        // The area must cover the planet as well as the number on it. The keyboard skips objects
        // with the GameOptionsOS tag when it updates borders, so a size set later would not reach
        // their focus frames.
        foreach (var option in stage.Rounds[0].Options)
            option.Object.Require<BoxCollider>().Size = option.Look!.Whole.Size;
    }
}
