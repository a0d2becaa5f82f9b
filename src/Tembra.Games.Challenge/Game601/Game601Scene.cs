/*
 * Sets up a drag game in which number tiles go into three boxes to write the sum of the animals in
 * two tide pools. Build lays out tiles, boxes and signs, hands their renderers to the controller
 * with one set of pools per round, and then lets each round link tiles and boxes. Adapted has
 * already given each group its own animal, which Pools then draws. GoDiving scripts the finish,
 * and its section is opened before the controller is made because the controller needs its start
 * time.
 */
using Tembra.Games.Challenge.Sets.AnimalSums;
using Tembra.Games.Sets.EquationBoxes;

namespace Tembra.Games.Challenge.Game601;

/// <summary>
/// At the lagoon, the child counts the sea animals in two tide pools and writes their sum, and then goes for a dive.
/// </summary>
public sealed class Game601Scene()
    : ChallengeScene(601, Setting.Lagoon, new AddingToTwenty(level: 1, Pictures.Crab, Sums))
{
    /// <summary>
    /// Must reach the largest total in Sums, 8 + 6 = 14, or that sum could not be written. It
    /// should stay even, as the tray splits it into two rows.
    /// </summary>
    private const int Tiles = 14;
    private const float Side = Scenery.SmallestTarget;
    /// <summary>
    /// The distance between box centres. The signs stand half a step from them.
    /// </summary>
    private const float BoxStep = 2.7f;
    private const float SumLevel = 0.02f;
    private const float PoolLevel = -2.55f;
    private const float PoolGap = 0.6f;
    /// <summary>
    /// Seconds for which the host can be tapped before the script moves on.
    /// </summary>
    private const double TimeToTap = 8;

    /// <summary>
    /// One pair per round, left pool first. The lesson and the signs at the end both read this
    /// list, and Dwellers needs a row for each pair.
    /// </summary>
    private static readonly (int, int)[] Sums = [(6, 5), (8, 4), (5, 8), (6, 6), (8, 6)];
    /// <summary>
    /// One per pool. The length also sets the number of boxes: one for each hue and one for the
    /// total.
    /// </summary>
    private static readonly Hue[] Hues = [Hue.Blue, Hue.Purple];
    private static readonly Bounds Tray = Bounds.Around(new Vector2(0, 2.3f), new Vector2(9.6f, 2.7f));

    /// <summary>By round and by pool.</summary>
    private static readonly Thing[][] Dwellers =
    [
        [Pictures.Crab, Pictures.Turtle],
        [Pictures.Fish, Pictures.Octopus],
        [Pictures.Starfish, Pictures.Seal],
        [Pictures.Lobster, Pictures.TropicalFish],
        [Pictures.Otter, Pictures.Crab],
    ];

    public override Sprite Icon => Pictures.Crab;
    protected override Character Host => Character.Qaro;

    protected override Line Story =>
        new("The waves have left little pools full of animals!", "¡El mar dejó charcos llenos de animales!");

    /// <summary>
    /// The lesson is made with crabs alone, so each group gets its own animal here and keeps its
    /// count. Challenges count from one: challenge 2 reads row 1 and puts fish in the first pool
    /// and octopuses in the second.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Question = new(
                "How many animals are in each pool? How many are there in all?",
                "¿Cuántos animales hay en cada charco? ¿Cuántos hay en total?"
            ),
            Hint = new("Tap each animal as you count it.", "Toca cada animal mientras lo cuentas."),
            Reminder = new(
                "Count the animals in each pool. Then count them all.",
                "Cuenta los animales de cada charco. Luego cuéntalos todos."
            ),
            Quantities =
            [
                .. round.Quantities.Zip(Dwellers[challenge - 1], (group, animal) => group with { Thing = animal }),
            ],
        };

    protected override void Build(Stage stage)
    {
        // A parent for the board, so that it can be faded out before the dive.
        var boards = new SceneObject("Boards", stage.Play);
        stage.SectionedBoard(lines: [0.85f], boards, bottom: -0.78f);
        // Fills two rows of seven. The index starts at zero, so the tiles read 1 to 14.
        SceneObject[] tiles =
        [
            .. Layout
                .Grid(Tiles / 2, Tray)
                .Places(Tiles, 0)
                .Select((at, index) => stage.NumberTile(index + 1, at, new Override_Game_601_InteractionManager())),
        ];
        // The range gives -1, 0 and 1, which puts the boxes at x = -2.7, 0 and 2.7.
        SceneObject[] boxes =
        [
            .. Enumerable
                .Range(-1, Hues.Length + 1)
                .Select(box =>
                    stage.DropZone(new(box * BoxStep, SumLevel), stage.Furniture.Slot(126), size: 1.3f).Unseen()
                ),
        ];
        // Half steps put "+" at x = -1.35 and "=" at 1.35, between the boxes. The query is lazy
        // and creates its objects when it is read, so it must be read just once, as the
        // controller's setup does. A second pass would create the signs again.
        var signs = "+=".Select(
            (sign, box) => stage.Prop(Lettering.Of($"{sign}", size: 90), new((box - 0.5f) * BoxStep, SumLevel)).Unseen()
        );
        // Only opened here and filled in GoDiving, since the controller takes its start as the
        // time to jump to.
        var dive = stage.Script.Section("the dive");
        var game = stage.Controller(
            new Override_Game_601_ChallengeController
            {
                Game_601_Material = new(stage.Cast.AvatarFront, stage.Cast.AvatarSide),
                NumberSpriteRenderer = [.. tiles.Select(Scenery.Picture)],
                EquationBoxSprite = [.. signs.Concat(boxes).Select(Scenery.Picture)],
                AnswerBoxNumberSpriteRenderer =
                [
                    .. boxes.Select(box => stage.Prop(Choices.Gap, box.Position, Side).Unseen().Picture()),
                ],
                equationBox = [.. stage.Each(round => Pools(stage, round))],
                poofObject = new(size: 0.8f),
                QaroJumpTime = dive.Start,
            }
        );
        stage.OwnSubjects();
        stage.NeverFadesOptions();
        (stage.Keyboard, stage.RevealOptions) = (
            new Override_Game_601_KeyboardAccessibilityManagerGenericScript(),
            game.FadeInNumberAndANswerBoxes
        );
        stage.HowToPlay = new("Drag a number into each box.", "Arrastra un número a cada casilla.");
        stage.Rules.gameType = GameCategory.DragDrop;
        // Needs the finished controller, tiles and boxes. The same tiles and boxes serve all the
        // rounds.
        foreach (var round in stage.Rounds)
            round.WritesSum(game, tiles, boxes);
        GoDiving(stage, game, boards, dive);
    }

    /// <summary>Two pools side by side, each as wide as its two rows of animals.</summary>
    private static EquationBox Pools(Stage stage, StagedRound round)
    {
        var groups = round.Lesson.Quantities;
        // Starts at minus half the total width, so the pair is centred on x = 0 whatever the
        // counts. For 8 and 4 animals that is 4 + 2 columns plus the gap, halved.
        var left = -(groups.Sum(group => Side * Columns(group)) + PoolGap) / 2;
        List<SceneObject> animals = [];
        foreach (var (group, hue) in groups.Zip(Hues))
        {
            // Two rows high and just wide enough for the columns, so each animal gets a cell of
            // the smallest target size.
            var size = Side * new Vector2(Columns(group), 2);
            var pool = Bounds.Around(new Vector2(left + size.X / 2, PoolLevel), size);
            stage.Prop(TidePool.Of(size, hue), pool.Center, parent: round.Group, order: -8);
            animals.AddRange(
                Layout
                    .Grid(Columns(group), pool)
                    .Places(group.Count, 0)
                    .Select(at => stage.Animal(round, group.Thing, at, new Game_601_AnimalInteractionScript()))
            );
            // Moves on to the left edge of the next pool. Without this, both pools would start at
            // the same place.
            left += size.X + PoolGap;
        }
        // The small pictures and the frames follow the order of the pools, while the animals of
        // both pools form one list.
        return new(
            [.. groups.Select(group => group.Thing.Sprite.Fitted(0.9f, 0.9f))],
            [.. animals],
            [.. Hues.Select(hue => Props.Frame(116, 130, hue))]
        );

        // Rounds up so that an odd count still fits in two rows: 5 animals get 3 columns.
        static int Columns(Quantity group) => (group.Count + 1) / 2;
    }

    /// <summary>A tap on the host sends the avatar under water, from where it brings a treasure back.</summary>
    private static void GoDiving(
        Stage stage,
        Override_Game_601_ChallengeController game,
        SceneObject boards,
        Section dive
    )
    {
        var encore = stage.InvitesAfterwards(
            new("Tap me, and I will send you diving!", "¡Toca mi mano y vamos a bucear!")
        );
        // The flag is true only from here until the wait below is over, and the turn for the tap
        // on the host depends on it.
        encore.Before.Fade(boards, 0).Signal(() => game.StartQaroTouch = true, "wait for a tap on the host");
        encore.After.Wait(TimeToTap).Signal(() => game.StartQaroTouch = false, "wait no longer");
        stage.Key.Ending.Add(new Turn(Move.Tap(stage.Cast.Host.Owner)) { When = () => game.StartQaroTouch });

        var (water, heart) = (new Vector2(0, -0.3f), Floor.Avatar + Vector2.UnitY);
        stage.KeepsWhatFollows();
        // Stays hidden under the water until the script shows it, after the bubbles.
        var treasure = stage.Prop(Pictures.TreasureChest, water, size: 2.2f).OnShadow().Hidden();
        // The two FadeAvatar calls belong together: without the second, the avatar would be
        // missing from the ending. The wait of 0.8 seconds matches the treasure's hop, so it has
        // landed before the avatar returns.
        encore
            .Then(dive)
            .Speech.Sound(Sounds.Magic)
            .Effect(Fx.Poof, heart, 2)
            .Signal(() => game.FadeAvatar(true), "vanish")
            .Wait(0.6)
            .Sound(Sounds.Splash)
            .Effect(Fx.Splash, water, 2)
            .Wait(0.6)
            .Sound(Sounds.Bubbles)
            .Effect(Fx.Bubbles, water)
            .Wait(1)
            .Show(treasure)
            .Move(treasure, new Vector2(3.7f, -1.3f), 0.8, hop: 2)
            .Wait(0.8)
            .Effect(Fx.Poof, heart, 2)
            .Signal(() => game.FadeAvatar(false), "come back")
            .Say(new("You dove down and found a treasure!", "¡Buceaste y encontraste un tesoro!"));
        dive.Then(stage.Ending);
        stage.Reunites(
            [Pictures.Crab, Pictures.Turtle, Pictures.Starfish, Pictures.Seal, Pictures.Otter],
            level: -2.3f,
            step: 1.4f,
            size: 1.25f,
            middle: -1.35f
        );
        // Each sign lists both counts and the total, so (6, 5) becomes 6, 5, 11. Reading Sums
        // keeps the signs in step with the rounds.
        stage.PutsUpSigns("+", [.. Sums.Select(sum => new[] { sum.Item1, sum.Item2, sum.Item1 + sum.Item2 })], -3.9f);
    }
}
