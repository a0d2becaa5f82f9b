/*
 * Sorts wagonloads of animals between a land easel and a water easel. Build deals the lesson's
 * rounds into one queue per side and fills the seats that Loads lays down, then Load makes each
 * challenge's wagon, its draggable animals and their hidden copies at home. Side numbers, 0 for
 * land and 1 for water, index Middles, Homes, Sides, the queues, the easels and the arrival
 * counts, so all of these must keep the same order. The controller slides each wagon in and counts
 * the animals that were placed at the first try.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game093;

/// <summary>
/// On the coast, wagons bring three animals at a time, and the child takes each to the land or the water.
/// </summary>
public sealed class Game093Scene() : ChallengeScene(93, Setting.Coast, new TwoGroups(level: 1))
{
    /// <summary>Enough for the loads, whichever side the lesson deals more often.</summary>
    private const int Arrivals = 24;

    /// <summary>
    /// By wagon and seat: 0 for an animal of the land, 1 for one of the water. No two wagons are alike.
    /// </summary>
    private static readonly int[][] Loads =
    [
        [1, 0, 1],
        [0, 0, 1],
        [1, 1, 0],
        [0, 1, 0],
        [0, 1, 1],
    ];
    private static readonly Vector2 Stop = new(0, -2.95f);
    /// <summary>
    /// Added to Stop it gives the start at x = 13, and subtracted the exit at x = -13, so a wagon
    /// crosses from right to left.
    /// </summary>
    private static readonly Vector2 Afar = new(13, 0);
    private static readonly Vector2[] Middles = [new(-2.75f, 1.6f), new(2.75f, 1.6f)];

    /// <summary>From the middle of a home, which has room for all who come in the course of the game.</summary>
    private static readonly Vector2[] Spots =
    [
        new(-0.55f, -0.1f),
        new(0.5f, -0.1f),
        new(-1.6f, -0.1f),
        new(-0.55f, -1.1f),
        new(0.5f, -1.1f),
        new(-1.6f, -1.1f),
        new(1.55f, -1.1f),
        new(1.55f, -0.1f),
    ];

    /// <summary>A whale comes up to spout.</summary>
    private static readonly Vector2 Surface = new(1.4f, 0.85f);

    private static readonly Sprite[] LargeAnimals = [Pictures.Elephant, Pictures.Giraffe, Pictures.Whale];
    private static readonly Sprite[] SmallAnimals =
    [
        Pictures.Fish,
        Pictures.Jellyfish,
        Pictures.Octopus,
        Pictures.Rabbit,
        Pictures.Squid,
    ];

    private static readonly Line[] Homes =
    [
        new("Here is the land.", "Aquí está la tierra."),
        new("Here is the water.", "Aquí está el agua."),
    ];

    private static Sprite Wagon => Drawn.Sprite("animal wagon", s => s.FlatWagon(0, 78, 568, deck: 78, Paints.Cherry));

    /// <summary>
    /// The cast holds only while the constructor passes a TwoGroups lesson; any other kind would
    /// throw here.
    /// </summary>
    private IReadOnlyList<SortedGroup> Sides => ((TwoGroups)Lesson).Both;

    protected override Line Story =>
        new("These animals are looking for their homes.", "Estos animales buscan su hogar.");

    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Question = new(
                "Who lives on land, and who lives in the water?",
                "¿Quién vive en la tierra y quién en el agua?"
            ),
            Explanation = new("Every animal is home.", "Todos los animales están en su hogar."),
        };

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        stage.OwnSubjects();
        (stage.Rules.gameType, stage.Rules.canClickDuringWrongAnswerPrompt) = (GameCategory.DragDrop, true);
        stage.HowToPlay = new Line("Drag each animal to its home.", "Arrastra cada animal a su hogar.");
        SceneObject[] easels = [Easel(stage, HabitatArt.Land, side: 0), Easel(stage, HabitatArt.Water, side: 1)];
        // The lookup keeps the lesson's order within a side and gives an empty sequence for a side
        // with no animals, so a shortage shows only when a seat is filled.
        var waiting = Lesson.Rounds(Language, Arrivals, Number).ToLookup(SideOf);
        Queue<Round>[] queues = [new(waiting[0]), new(waiting[1])];
        // Seats are filled wagon by wagon, and each animal leaves its queue, so none is dealt
        // twice. Loads asks for 7 of the land and 8 of the water; with fewer on either side,
        // Dequeue throws. Each stage round takes its load by index, so there must be at least as
        // many loads as rounds.
        var passengers = Array.ConvertAll(Loads, load => Array.ConvertAll(load, side => queues[side].Dequeue()));

        // One count per home for the whole game, not per round: animals from earlier wagons stay,
        // and later ones must get other spots.
        var arrived = new int[easels.Length];
        stage.Controller(
            new Game_093_ChallengeController
            {
                AuraBubble = Fx.Bubbles.Create(),
                opportunityParent = stage.Each(round => Load(stage, round, passengers[round.Index], easels, arrived)),
                optionPosInTheScene = new SceneObject("Wagon stop") { Position = Stop },
                wooshSound = Sounds.Whoosh,
            }
        );
        stage.Key.ScoreWithMistakes = 66;
    }

    /// <summary>
    /// Compares the passenger's right answer with the first group; whatever does not equal it
    /// counts as side 1.
    /// </summary>
    private int SideOf(Round passenger) => passenger.Right[0].Value.Equals(Sides[0]) ? 0 : 1;

    /// <summary>How large an animal is beside the others.</summary>
    private static float Stature(Round passenger) =>
        LargeAnimals.Contains(passenger.Shown[0]) ? 1.35f
        : SmallAnimals.Contains(passenger.Shown[0]) ? 0.75f
        : 1;

    private SceneObject Easel(Stage stage, Sprite picture, int side)
    {
        var easel = stage.Prop(picture, Middles[side], order: -5);
        // Gives the easel an area for drops without catching the pointer; presses are for the sign
        // above it.
        easel.Add(new BoxCollider { Size = new(4.8f, 3.6f), TakesPointer = false });
        var naming = stage.Saying("naming a home", Homes[side], () => stage.Game.PromptFinished());
        naming.Before.Play(easel, Motions.Pulse);
        var sign = stage.Prop(Holders.Bubble.With(Sides[side].Sign), Middles[side] + 1.85f * Vector2.UnitY, size: 1.3f);
        // Pressing the sign jumps to the start of the naming section, which pulses the easel,
        // names the home and hands back through PromptFinished.
        sign.Touchable().Add(new Game_093_CircleObjInt { timelineJumpTime = naming.Start });
        return easel;
    }

    /// <param name="arrived">By home, how many live there already.</param>
    private SceneObject Load(Stage stage, StagedRound round, Round[] passengers, SceneObject[] easels, int[] arrived)
    {
        // Waits hidden off to the right until the controller activates it as the challenge starts.
        // The animals are its children and ride along.
        var wagon = stage.Prop(Wagon, Stop + Afar, parent: round.Group).Hidden();
        // The controller looks for this mover to slide the wagon to its stop, and destroys it on
        // arrival.
        wagon.Add(new TransformAnimation { speed = 14 });
        foreach (var (seat, passenger) in passengers.Index())
        {
            var (side, stature) = (SideOf(passenger), Stature(passenger));
            var size = 1.9f * stature;
            // The lowest painted point at this size. Taking it away from the height below puts the
            // painted feet, not the picture's middle, level with the wagon's position, whatever
            // the animal's size.
            var feet = passenger.Shown[0].Fitted(size, size).PaintedBounds.Min.Y;
            var animal = stage
                .Prop(passenger.Shown[0], wagon.Position + new Vector2(2.3f * (seat - 1), -feet), size, wagon)
                .AsOption();
            var isWhale = passenger.Shown[0] == Pictures.Whale.Sprite;
            // The copy at home is half as large as on the wagon: a large animal goes from 2.565 to
            // 1.2825. A whale goes to Surface and uses up no spot, so even eight water animals
            // without a whale just fit the eight spots.
            var atHome = stage
                .Prop(
                    passenger.Shown[0],
                    Middles[side] + (isWhale ? Surface : Spots[arrived[side]++]),
                    size: 0.95f * stature,
                    order: 2
                )
                .Animated(Motions.Breathe)
                .Hidden();
            var astray = round.Section("wrong home", game => game.IncorrectAnswerFinished);
            // The words come from the passenger's own lesson round, since the stage's round asks
            // about all three animals at once.
            astray.Speech.Say(passenger.Wrong[0].Naming + passenger.Hint);
            round.Offer(animal, passenger.Right[0], isRight: true).DropsOn(easels, easels[side], atHome, astray);
            // The first move is the right one, the second the mistake: 1 - side picks the other
            // easel.
            round.Turns.Add(new Turn(Move.Drag(animal, easels[side]), Move.Drag(animal, easels[1 - side])));
            // The last ones are kept as the hand has laid them.
            if (round != stage.Rounds[^1])
                round.Skip.After.Show(atHome);
        }
        // Encouragement for a load that is not finished: the controller jumps to the special
        // section after the first right drop while animals are left.
        round.Special.Speech.Say(Patter.KeepGoing);
        round.Special.End = () => stage.Game.PromptFinished();
        round.Solved.Before.Move(wagon, Stop - Afar, seconds: 2);
        return wagon;
    }
}
