/*
 * Builds a stage where the child counts red flowers on the left hedge and purple ones on the
 * right, then finds the pots that match. Build writes the equation first, because DataOf needs its
 * last object, the "?", for the data of each round. The controller receives that data and one
 * seedling per pot, and both follow the order of PotRow. Seedling gives each plant one growth clip
 * per round, named by the controller's GrowthOf, and the controller later fires the clip by that
 * name.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.FlowerPots;
using static Tembra.Games.Challenge.Game599.Override_Game_599_ChallangeController;

namespace Tembra.Games.Challenge.Game599;

/// <summary>
/// In the meadow, the child counts the flowers on two hedges, and both pots whose sums tell about them bloom.
/// </summary>
public sealed class Game599Scene() : ChallengeScene(599, Setting.Meadow, new TurnAroundSums(level: 3))
{
    /// <summary>
    /// Sets both the number of seedlings and the number of options, so the controller can find a
    /// pot's seedling by the option's index.
    /// </summary>
    private const int Pots = 4;
    /// <summary>
    /// Sizes the pots and also sets how high a seedling sits above a pot's feet, so the two change
    /// together.
    /// </summary>
    private const float PotHeight = 1.9f;
    private const float GrowingTime = 0.9f;

    private static readonly Vector2 Sign = new(0, 3.75f);
    /// <summary>
    /// The middle of the right hedge. The left one uses the same point with X negated, (-2.8, 0.4).
    /// </summary>
    private static readonly Vector2 HedgeMiddle = new(2.8f, 0.4f);
    /// <summary>
    /// Places both the pots and their seedlings. If the two used different layouts, flowers would
    /// grow beside their pots.
    /// </summary>
    private static readonly Layout PotRow = Layout.Ground(-3.85f);
    private static readonly Line FindBoth = new("Find both pots.", "Busca las dos macetas.");

    /// <summary>By round. None looks like a flower that is counted.</summary>
    private static readonly Thing[] Blooms =
    [
        Pictures.Tulip,
        Pictures.Sunflower,
        Pictures.Daisy,
        Pictures.Tulip,
        Pictures.Sunflower,
    ];

    private static readonly Sprite Hedge = Drawn.Sprite(
        "flowering hedge",
        s => s.RoundBush(0, 140, 450, 282, Paints.Leaves)
    );

    public override Sprite Icon => Pictures.Sunflower;

    protected override Line Story =>
        new(
            "The bushes are full of flowers. Can we grow flowers in the pots, too?",
            "Los arbustos están llenos de flores. ¿Ponemos flores también en las macetas?"
        );

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.OwnSubjects();
        stage.Prop(Hedge, HedgeMiddle with { X = -HedgeMiddle.X }, order: -12);
        stage.Prop(Hedge, HedgeMiddle, order: -12);
        stage.WillShow(Blooms.Select(bloom => bloom.Sprite));
        // Has to come before the controller, since DataOf stores this object in the data of each
        // round.
        var total = Equation(stage);
        var game = stage.Controller(
            new Override_Game_599_ChallangeController
            {
                extraData = stage.Each(round => DataOf(stage, round, total)),
                flowerAnimationObjects = [.. PotRow.Places(Pots, 0).Select(feet => Seedling(stage, feet))],
            }
        );
        stage.HowToPlay = new("You can tap the flowers to count them.", "Puedes tocar las flores para contarlas.");
        stage.Options(
            new()
            {
                Count = Pots,
                On = Greenery.LabelledPot,
                Size = new(2.2f, PotHeight),
                Layout = PotRow,
                Children = [OptionPart.Picture, OptionPart.Mark],
                Mark = Marks.Star,
            }
        );
        stage.Keyboard = new Override_Game_599_KeyboardAccessibilityManagerGenericScript();
        stage.Every(round => round.Question.Speech).Say(FindBoth);
        stage.Every(round => round.Prompt.Speech).Say(FindBoth);
        stage.PointOutOptions(game.WiggleOption);
        // Takes the bloom by the zero-based round index, so there must be at least as many blooms
        // as rounds. The first three go to the upper row below, and the rest to the lower one.
        var found = stage.Each(round => round.InBloom(Blooms[round.Index]));
        stage.Reunites(found[..3], level: -1.9f, step: 3, size: 2.6f);
        stage.Reunites(found[3..], level: -3.9f, step: 3, size: 2.6f);
    }

    /// <summary>Writes "red flowers plus purple flowers make" on a sign, and returns the number that ends it.</summary>
    private static SceneObject Equation(Stage stage)
    {
        stage.Board(440, 112, Sign, order: -11);
        Sprite[] terms =
        [
            TurnAroundSums.RedFlower,
            Lettering.Of("+"),
            TurnAroundSums.PurpleFlower,
            Lettering.Of("="),
            Lettering.Of("?"),
        ];
        // Subtracting 2 centres five terms on the sign, at x offsets -2, -1, 0, 1 and 2. ToList
        // runs the lazy projection, which creates the objects, and the last of them is the "?".
        return terms
            .Select((term, place) => stage.Prop(Term(term), Sign + Vector2.UnitX * (place - 2), order: -10))
            .ToList()[^1];
    }

    /// <summary>
    /// The terms stand one unit apart, so a width of at most 1 keeps neighbours from overlapping.
    /// The total goes through here as well and so gets the same limits as the "?" it replaces.
    /// </summary>
    private static Sprite Term(Sprite picture) => picture.Fitted(1, 1.1f);

    private static ExtraData DataOf(Stage stage, StagedRound round, SceneObject total)
    {
        // Unboxes the first right option, whose value must be exactly an (int, int), with the red
        // count first. For (4, 3), four red flowers go left, three purple ones go right, and the
        // total's picture is 7.
        var (red, purple) = ((int, int))round.Lesson.Right[0].Value;
        SceneObject[] flowers =
        [
            .. Bed(TurnAroundSums.RedFlower, red, side: -1),
            .. Bed(TurnAroundSums.PurpleFlower, purple, side: 1),
        ];
        return new(flowers, [total], [Term(Lettering.Of(red + purple))]);

        IEnumerable<SceneObject> Bed(Sprite flower, int count, int side)
        {
            // Rounds up so that two rows hold an odd count: 7 flowers get 4 columns, in rows of 4
            // and 3.
            var columns = (count + 1) / 2;
            // Gives each flower a cell of the smallest target size, so the bed widens with the
            // count. The side of -1 or 1 mirrors it onto the left or right hedge.
            var area = Bounds.Around(
                HedgeMiddle with
                {
                    X = side * HedgeMiddle.X,
                },
                Scenery.SmallestTarget * new Vector2(columns, 2)
            );
            // Each place is reflected about the hedge's middle height of 0.4, so y = 0.9 becomes
            // 0.8 - 0.9 = -0.1. This swaps the two rows and leaves the columns as they are.
            return Layout
                .Grid(columns, area)
                .Places(count, 0)
                // A hedge is wider at its foot, so the longer row is there.
                .Select(at =>
                    stage
                        .Prop(flower, at with { Y = 2 * HedgeMiddle.Y - at.Y }, size: 1.2f, round.Group, order: -10)
                        .Touchable()
                        .Add(new Game_599_FlowerInteraction())
                        .Owner
                );
        }
    }

    private static SceneObject Seedling(Stage stage, Vector2 potFeet)
    {
        // Holds the plant at scale zero, so the pot looks empty until a growth trigger arrives.
        // Idle is the trigger that the controller sends when a challenge ends.
        var states = new AnimationSet(new AnimationClip("asleep", 1, ClipEnd.Hold).Scale("", (0, 0), (1, 0))).OnTrigger(
            Idle,
            null
        );
        // Blooms counts from zero but challenges count from one, hence index + 1: the tulip at
        // index 0 answers to "Opp1". The pivot at the bottom centre makes the flower rise from its
        // root as it scales up, instead of swelling around its middle.
        foreach (var (index, bloom) in Blooms.Index())
            states.With(
                new AnimationClip(GrowthOf(index + 1), GrowingTime, ClipEnd.Hold)
                    .Frames("", (0, bloom.Sprite.Fitted(1.3f, 1.3f).WithPivot(0.5f, 0)))
                    .Eased(Ease.OutBack)
                    .Scale("", (0, 0), (GrowingTime, 1))
            );
        // Roots the plant 1.6 above the pot's feet, 0.3 less than the pot's height. The first
        // bloom is only the starting picture, as each growth clip brings its own.
        var seedling = stage.Prop(Blooms[0], potFeet + Vector2.UnitY * (PotHeight - 0.3f), order: -2);
        return seedling.Add(new Animator { States = states }).Owner;
    }
}
