/*
 * Builds the harbour game, in which four buoys carry letters and sink together after the right
 * answer. The buoys come first, since the controller's groups, splashes and correction times are
 * gathered round by round, and the controller reads those times by challenge number. Signals load
 * the buoys before a question and sink them when it is solved. The seal, the dolphin and the
 * basket of fish only respond to progress.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Challenge.Sets.FloatingLetters;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game471;

/// <summary>
/// At the harbour, the child finds a letter among the buoys before they sink, and each one earns the seal a fish.
/// </summary>
public sealed class Game471Scene() : ChallengeScene(471, Setting.Harbour.Without("sailboat"), new LetterNames(level: 4))
{
    /// <summary>
    /// Shared by the buoys, their splashes and the letters shown again at the end, so that they
    /// move together when it is changed.
    /// </summary>
    private const float Waterline = -0.7f;

    /// <summary>Beyond the child's reach, even as they jump.</summary>
    private static readonly Vector2 Leap = new(6.3f, 0.95f);

    /// <summary>Where the dolphin comes out of the water.</summary>
    private static readonly Sprite Foam = Drawn.Sprite(
        "foam round a dolphin",
        s =>
        {
            s.Flat(Oval(0, 0, 66, 13), Ink.White.Alpha(0.75f));
            s.Flat(Disc(-34, -14, 8) + Disc(30, -17, 9) + Disc(-50, -28, 5) + Disc(50, -30, 5), Ink.White);
        }
    );

    public override Sprite Icon => Pictures.Dolphin;

    protected override Line Story =>
        new("The dolphin has brought us some floating letters!", "¡El delfín nos trajo letras que flotan!");

    protected override void Build(Stage stage)
    {
        // The whole group sinks after the answer, so the wrong buoys have to stay visible until
        // then.
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = false;
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Buoy,
                Size = new(2.2f, 3.3f),
                Layout = Layout.Ground(Waterline),
                Motion = Motions.Sway,
                FreshEachRound = true,
            }
        );
        var game = stage.Controller(
            new Game_471_ChallengeController
            {
                optionsParents = stage.Each(FloatingLettersController.Gathered),
                letterParticles = stage.Each(round => new LetterParticles([
                    .. round.Options.Select(buoy => Fx.Splash.At(buoy.Home with { Y = Waterline + 0.3f })),
                ])),
                incorrectTimestamps = stage.Each(round => round.Correction(Patter.TryAgain).Start),
            }
        );
        // Pairs each round with its own group of buoys, which relies on both being in round order.
        foreach (var (round, buoys) in stage.Rounds.Zip(game.optionsParents))
        {
            round.Question.Before.Signal(game.LoadCurrentOptions).Sound(Sounds.Bubbles);
            round
                .Solved.After.Signal(game.SinkAllOptions)
                .Move(buoys, -Vector2.UnitY * 0.7f, FloatingLettersController.SinkTime)
                .Wait(FloatingLettersController.SinkTime)
                .Sound(Sounds.Splash)
                .Wait(0.6);
        }
        stage.Reunites(round => round.Answer, Waterline, step: 2, size: 2.6f);
        var dolphin = stage.Prop(Pictures.Dolphin, Leap, size: 1.7f, order: -12).Animated(Motions.Bob, Motions.Hop);
        // Lies 0.8 below the dolphin and one step in front of it, so it covers the place where the
        // body meets the water.
        stage.Prop(Foam, Leap - 0.8f * Vector2.UnitY, order: -11);
        var seal = stage.Standing(Pictures.Seal, new Vector2(-2.6f, -3.6f), size: 2.2f).Animated(Motions.Breathe);
        stage.Prop(stage.Furniture.Basket(380, 110), new Vector2(1.6f, -2.85f), order: -6);
        // The fish share the basket's centre, x = 1.6 and y = -2.85, and spread out from there by
        // round.
        stage.Gathers(
            round => stage.Prop(Pictures.Fish, new Vector2(1.6f + stage.InRow(round, 0.8f), -2.85f), size: 0.75f),
            Sounds.Hop
        );
        // The dolphin was given the hop among its motions and is triggered by name; the seal was
        // given only its breathing, so the hop is played on it directly.
        stage.Every(round => round.Correct.Before).Play(seal, Motions.Hop).Trigger(dolphin, Motions.Hop.Name);
    }

    private static Holder Buoy(Hue hue) =>
        new(
            $"{hue} letter buoy",
            180,
            270,
            Composed.Around(0, -48, 104, 108),
            s =>
            {
                // Painted from back to front: foam, cone, float, then the disc. The paper disc of
                // radius 66 on the coloured one of 82 leaves a ring 16 wide, and the letter's area
                // is centred on both at (0, -48). The 180 by 270 frame has the same 2 to 3 shape
                // as the 2.2 by 3.3 option size.
                var paint = new Ink(hue.Color);
                s.Flat(Oval(0, 116, 88, 17), Ink.White.Alpha(0.6f));
                s.Bold(Polygon(-24, 20, 24, 20, 44, 90, -44, 90), Ink.White, 3);
                s.Bold(Box(-66, 78, 132, 42, 18), paint, 5);
                s.Bold(Disc(0, -48, 82), paint, 6);
                s.Flat(Disc(0, -48, 66), new Ink(Palette.Paper));
            },
            Posture.Floats
        );
}
