/*
 * Lays ten dots on the ladybug for each round, the given ones black and visible, the missing ones
 * in another look and unseen. The right answer is the number missing, and filling the gap fades
 * the whole row in. Rounds 2 and 3 hand their rows to the controller, which can also show the
 * missing dots faintly as a hint; the other rounds fade their dots directly. At the end the new
 * dots of the last round turn black like the rest.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Guided.Game338.GP_Game_338_ChallengeController;

namespace Tembra.Games.Guided.Game338;

/// <summary>
/// In the meadow, a ladybug on a big leaf has lost some of her ten dots, and gets back as many as the child says.
/// </summary>
public sealed class Game338Scene() : GuidedScene(338, Setting.Meadow, new MakeANumber(level: 3))
{
    private const int Dots = 10;
    /// <summary>
    /// Two wings of five have to make up Dots, since PlaceOf knows just an upper and a lower row.
    /// </summary>
    private const int PerWing = 5;
    private const float DotSize = 0.88f;

    /// <summary>
    /// Indexed by round. The second and third entries come from the controller, whose hint skips
    /// that many pictures; with different numbers it would dim given dots or leave out missing
    /// ones.
    /// </summary>
    private static readonly int[] GivenByRound = [8, GivenInSecond, GivenInThird, 6, 5];
    private static readonly Vector2 Back = new(0.4f, 2);
    private static readonly Sprite Dot = Groups.Dot(Hue.Black);

    /// <summary>It can be told from those that she had, so that both numbers are seen.</summary>
    private static readonly Sprite NewDot = Drawn.Sprite(
        "new dot",
        s =>
        {
            s.Flat(Disc(0, 0, 33), new Ink(Palette.Yellow));
            s.Flat(Disc(0, 0, 21), new Ink(Hue.Black.Color));
        }
    );

    private static readonly Sprite Ladybug = Drawn.Sprite(
        "ladybug without dots",
        s =>
        {
            s.Line("M-150-160L-110-90M0-178V-90M150-160L110-90M-150 160L-110 90M0 178V90M150 160L110 90", Ink.Dusk, 12);
            s.Line("M-310-36Q-340-80-372-70M-310 36Q-340 80-372 70", Ink.Dusk, 8);
            s.Solid(Disc(-262, 0, 78), Ink.Dusk.Light(0.1f));
            s.Flat(Disc(-298, -28, 18) + Disc(-298, 28, 18), Ink.White);
            s.Flat(Disc(-302, -27, 9) + Disc(-302, 27, 9), Ink.Dusk);
            s.Bold(Oval(0, 0, 262, 150), new Ink(Palette.Red), 10);
            s.Line("M-260 0H260", Ink.Dusk, 6);
            // Marks a pale spot under every dot, so that empty places can be seen and counted.
            // PlaceOf gives scene units with y upwards, so the place is scaled to pixels and its y
            // is negated for the drawing.
            foreach (var place in Enumerable.Range(0, Dots).Select(place => PlaceOf(place) * Screen.PixelsPerUnit))
                s.Flat(Disc(place.X, -place.Y, 33), new Ink(Palette.Paper));
        }
    );

    /// <summary>Its stalk reaches down to the meadow.</summary>
    private static readonly Sprite Leaf = Drawn.Sprite(
        "leaf for a ladybug",
        s =>
        {
            s.Shadow(0, 296, 40);
            s.Line("M40 60Q-10 190 0 294", new Ink(Palette.Green).Dark(0.25f), 16);
            s.Bold(Curve("M-430 20Q-250-190 10-188Q250-186 390-10Q260 188 0 186Q-270 188-430 20Z"), 0x8FD16A, 6);
            s.Line("M-400 18Q0-20 370-8M-190 6L-250-70M-190 6L-230 80M190-8L240-90M190-8L250 80", 0x6FB84E, 7);
        }
    );

    public override Sprite Icon => Pictures.Ladybug;
    protected override Line Story =>
        new("This ladybug should have ten dots!", "¡Esta catarina debería tener diez puntos!");

    /// <summary>
    /// The right answer must be what is missing from ten: 2, 9, 7, 4 and 5 for challenges 1 to 5.
    /// Challenges count from 1, hence the index less one.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        round.Right[0].Value.Equals(Dots - GivenByRound[challenge - 1]);

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        var ladybug = stage.Prop(Ladybug, Back).Animated(Motions.Breathe);
        stage.Prop(Leaf, Back, order: -8);
        var rows = stage.Each(round => Dotted(stage, ladybug, round));
        // Indexes 1 and 2 are challenges 2 and 3, whose rows the controller expects under these
        // names.
        var game = stage.Controller(new GP_Game_338_ChallengeController { opp2QueObj = rows[1], opp3QueObj = rows[2] });
        stage.Options(
            new()
            {
                Count = 2,
                OnHue = Holders.Flower,
                Size = new(2.6f, 3.4f),
                Layout = Layout.Ground(y: -3.85f),
            }
        );
        stage.Reunites(stage.Found(), level: -3.85f, step: 1.7f, size: 2);
        stage.OwnSubjects();
        stage.PointsAtOptionsWith(game.OptionWiggle);

        foreach (var (round, row) in stage.Rounds.Zip(rows))
        {
            // This compares references, so it finds the very two arrays that the controller was
            // given, whatever they contain.
            if (row == game.opp2QueObj || row == game.opp3QueObj)
            {
                round.Prompt.Before.Signal(game.HalfFadeIn);
                // Both the prompt and the wrong answer bring up the hint, the same two events that
                // the controller remembers as help.
                round.Options.First(option => !option.IsRight).Feedback.Before.Signal(game.HalfFadeIn);
                // The controller can fade this row because it is that of the current challenge.
                // For the rounds in the other branch its row is empty, so they have to fade their
                // own dots.
                round.FillsGap(game.FadeInAllQuesObj);
            }
            else
                round.FillsGap(() => Array.ForEach(row, dot => dot.Picture().FadeTo(1, 0.3)));
            round.Correct.After.Sound(Sounds.Bee).Play(ladybug, Motions.Wobble).Wait(0.7);
        }
        // Index 2 is challenge 3, where the hint goes away again once the prompt is over. In
        // challenge 2 it stays until the controller clears it on a right answer.
        stage.Rounds[2].Prompt.After.Signal(game.HallfFadeOut);
        // All ten are hers now.
        stage.Ending.Before.Signal(
            () =>
            {
                // The last round's row gets the plain sprite in the size that its dots already
                // have, so only the look of the new ones changes.
                foreach (var dot in rows[^1])
                    dot.Picture().Sprite = Dot.Fitted(DotSize, DotSize);
            },
            "no new dots"
        );
    }

    /// <summary>
    /// Dots 0 to 4 fill the upper row from left to right and 5 to 9 the lower. Dot 7, for example,
    /// has remainder 2, which gives x = 0 and y = -0.62.
    /// </summary>
    private static Vector2 PlaceOf(int dot) => new(dot % PerWing - 2, dot < PerWing ? 0.62f : -0.62f);

    private static SceneObject[] Dotted(Stage stage, SceneObject ladybug, StagedRound round)
    {
        var (dots, given) = (stage.DuringOnly(round, ladybug), GivenByRound[round.Index]);
        // The row keeps the order of PlaceOf, given dots first. Skipping the given number
        // therefore leaves exactly the missing ones, here and in the controller's hint.
        SceneObject[] row =
        [
            .. Enumerable
                .Range(0, Dots)
                .Select(dot => stage.Prop(dot < given ? Dot : NewDot, Back + PlaceOf(dot), DotSize, dots, order: 1)),
        ];
        // Unseen dots are still part of the row, so that later fades can bring them in.
        foreach (var missing in row.Skip(given))
            missing.Unseen();
        return row;
    }
}
