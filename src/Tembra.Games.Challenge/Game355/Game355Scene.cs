/*
 * Builds a pond with three lily pads, each with a frog on it and a picture bubble above. Pads,
 * ripples, frogs and bubbles share one left-to-right order, and the code pairs them by that place
 * alone. A frog passes its taps to its bubble, and after a right answer it leaps up, catches the
 * round's fly and returns. Word cards are placed hidden and come in at the ending.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.WordCards;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game355;

/// <summary>
/// At the pond, the child reads a word and taps the frog's picture that goes with it. That frog catches a fly.
/// </summary>
public sealed class Game355Scene() : ChallengeScene(355, Setting.Pond, new ReadTheWord(level: 2))
{
    private const int Frogs = 3;
    private const double LeapTime = 0.5;
    private static readonly Vector2 FlyPlace = new(3.6f, 2.3f);
    private static readonly Layout Pads = Layout.Arc(y: -2.6f, rise: -0.3f, width: 9.3f);
    /// <summary>
    /// The word's area is centred at height 33, which is also the middle of the paper, as that runs
    /// from -16 to 82. Moving the paper means moving the area.
    /// </summary>
    private static readonly Holder HangingSign = new(
        "sign on two ropes",
        260,
        206,
        Composed.Around(0, 33, 190, 84),
        s =>
        {
            s.Line("M-84-100V-20M84-100V-20", Paints.Bark, 7);
            s.Bold(Box(-122, -32, 244, 130, 20), new Ink(Palette.Green), 6);
            s.Flat(Box(-106, -16, 212, 98, 10), new Ink(Palette.Paper));
        }
    );
    private static readonly Sprite Rings = SeaArt.Ripples(104, 34);
    /// <summary>
    /// The loop begins and ends at 0.9, so it repeats without a jump.
    /// </summary>
    private static readonly AnimationClip Spreading = new AnimationClip("spread", 2, ClipEnd.Loop).Scale(
        "",
        (0, 0.9f),
        (1, 1.05f),
        (2, 0.9f)
    );

    public override Sprite Icon => Pictures.Frog;
    protected override Line Story =>
        new("These hungry frogs are learning to read!", "¡Estas ranas hambrientas están aprendiendo a leer!");

    /// <summary>Frogs sit on the stage, so one would look like one more answer.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Frog);

    protected override void Build(Stage stage)
    {
        var pads = Pads.Places(Frogs, 0);
        foreach (var pad in pads)
            stage.Prop(WoodlandArt.LilyPad, pad, size: 2.2f, order: -3);
        // The ripples stay hidden until the controller's RippleOn is signalled at the start of a
        // question.
        var game = stage.Controller(
            new Game_355_ChallengeControllerOverride
            {
                ripple = [.. pads.Select(pad => stage.Prop(Rings, pad, order: -4).Animated(Spreading).Hidden())],
                Frog =
                [
                    .. pads.Select(pad =>
                        stage.Standing(Pictures.Frog, pad - 0.2f * Vector2.UnitY, size: 1.4f, order: 20)
                    ),
                ],
            }
        );
        // The branch is there for the sign to hang from. The sign's area reaches up to 2.35 + 2.7
        // / 2 = 3.7, just past the branch's height of 3.5.
        stage.Prop(Layout.Branch().Furniture!(stage.Scene.Setting), new Vector2(0, 3.5f), order: -12);
        stage.Subjects(
            new()
            {
                On = HangingSign,
                Area = Bounds.Around(new(0, 2.35f), new(3.4f, 2.7f)),
                Motion = Motions.Sway,
            }
        );
        stage.Options(
            new()
            {
                Count = Frogs,
                On = Holders.Bubble,
                Size = new(2.5f),
                Layout = Layout.At([.. pads.Select(pad => pad + 2.35f * Vector2.UnitY)]),
                Motion = Motions.Bob,
                Mark = Marks.Star,
            }
        );

        // A tap on a frog counts as one on its bubble.
        foreach (var (frog, option) in game.Frog.Zip(stage.Rounds[0].Options))
        {
            // Taps are wired once, to the option objects of the first round. The frog's own sound
            // is turned off so that a tap is not heard twice.
            frog.OnTap(option.Object.Require<InteractionManager>().Tap).Sound = null;
            frog.Tag = Scenery.PointerOnly;
        }

        foreach (var round in stage.Rounds)
        {
            var found = stage
                .Prop(stage.WordCard(round), new Vector2(stage.InRow(round, 1.85f), 2.55f), size: 1.9f)
                .Pegged()
                .Hidden();
            stage.Ending.Before.Enters(found);
            // Ids count places from 1. They must be set before the winning frog is looked up
            // below.
            foreach (var (place, option) in round.Options.Index())
                option.Data.optionId = place + 1;
            // A right answer in the middle has id 2 and so gets Frog[1], the frog on the pad
            // beneath it.
            var frog = game.Frog[round.Right.Data.optionId - 1];
            // Order 15 puts the fly behind the frogs, which are at 20.
            var fly = stage.Prop(Pictures.Fly, FlyPlace, size: 0.7f, round.Group, order: 15).Animated(Motions.Bob);
            var caughtAt = round.Right.Home + Vector2.UnitY;
            round.Question.Before.Signal(game.RippleOn);
            // Both moves share one wait, so the fly and the frog meet after half a second, and the
            // fly is hidden just then. frog.Position is read while the scene is being built, with
            // the frog still on its pad, which is why the last move takes it home.
            round
                .Solved.After.Signal(game.FadeCorrectOptionSprite)
                .Effect(Fx.Pop, round.Right.Home)
                .Sound(Sounds.Ribbit)
                .Move(fly, caughtAt, LeapTime)
                .Move(frog, round.Right.Home, LeapTime)
                .Wait(LeapTime)
                .Hide(fly)
                .Sound(Sounds.Munch)
                .Move(frog, frog.Position, LeapTime)
                .Wait(LeapTime)
                .Effect(Fx.WaterRipple, frog.Position);
        }
    }
}
