/*
 * Builds a sorting game in which six things go onto two wagons, all within one round. A thing
 * belongs to the wagon whose sign shows something of the same kind, and the index of a sign is
 * also the index of its wagon. After a drop, the controller jumps the timeline to a shared
 * section, which branches to the speech for the thing placed last. Tractor, wagons and signs hang
 * under one parent, so a single move at the end takes them all away.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Challenge.Sets.ZoneSorting;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Challenge.Game554;

/// <summary>The child loads fruit on one wagon and tools on the other, and the tractor hauls them away.</summary>
public sealed class Game554Scene() : ChallengeScene(554, Setting.Farm.Without("barn"), new Sorting(level: 3))
{
    private const float Track = -1.35f;
    private const float PlacedScale = 0.58f;

    /// <summary>
    /// The order is the order of the wagons: place 0 is the red sign on the cherry wagon, place 1
    /// the blue sign on the cobalt one. Each kind in Load needs a sign here.
    /// </summary>
    private static readonly Thing[] Signs = [Pictures.Apple, Pictures.Wrench];
    private static readonly Thing[] Load =
    [
        Pictures.Pear,
        Pictures.Hammer,
        Pictures.Banana,
        Pictures.Saw,
        Pictures.Shovel,
        Pictures.Strawberry,
    ];

    public override Sprite Icon => Pictures.Tractor;

    protected override int RoundCount => 1;

    protected override Line Story => new("The tractor has a lot to deliver!", "¡El tractor tiene mucho que repartir!");

    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Question = new("Which wagon does each one go on?", "¿En qué carreta va cada cosa?"),
            Hint = new("Look at the signs.", "Mira los letreros."),
        };

    protected override void Build(Stage stage)
    {
        var (round, keyboard) = (stage.Rounds[0], new Override_Game_554_AccessibilityManager());
        stage.Keyboard = keyboard;
        stage.EndsWith(Kept.Answers);
        stage.HowToPlay = new Line("Drag it to its place.", "Arrástrala a su lugar.");

        var train = new SceneObject("Tractor and wagons", stage.Play);
        stage.Standing(Pictures.Tractor, new Vector2(-3.93f, Track), size: 2.5f, train);
        SceneObject[] wagons = [.. Signs.Select((_, place) => Wagon(stage, train, place))];
        SceneObject[] signs = [.. wagons.Select((wagon, place) => Sign(stage, wagon, place))];
        var later = stage.OfferToSort(
            [.. Load.Select(Sorted)],
            wagons,
            Layout.Row(-2.85f, width: 8.4f).Places(ZoneSortingController.SlotCount, 0),
            thing => Holders.Crate.With(thing).Fitted(2, 2),
            time => new Override_Game_554_InteractionManager { audioTineOnTimeline = time }
        );

        // The controller takes the start of this section as its jumpTime, so the section has to
        // exist before the controller is made.
        var placed = round.Section("placed", game => game.QuestionFinished);
        // The drop zones run wagon by wagon, three to each: 0 to 2 lie on the first wagon and 3 to
        // 5 on the second.
        var game = stage.Controller(
            new Override_Game_554_ChallenegeController
            {
                dropZones =
                [
                    .. from wagon in wagons
                    from x in (float[])[-1.17f, 0, 1.17f]
                    select wagon.ZoneAt(new(x, 1.68f), PlacedScale),
                ],
                nextOptions = later,
                gameObstacle = signs,
                jumpTime = placed.Start,
                accessibility = keyboard,
            }
        );

        // The index in Load has to match the answer index that the controller keeps in LastPlaced.
        // After the banana, for example, LastPlaced is 2 and only the third branch is taken.
        foreach (var (index, thing) in Load.Index())
        {
            var told = round.Section("told of what was placed", game => game.QuestionFinished);
            told.Speech.Say(KindOf(thing).Includes(thing));
            placed.Before.GoTo(told, when: () => game.LastPlaced == index);
        }

        // Whatever is added to these steps goes into both the question and the prompt, so the
        // signs bounce and are explained in each.
        var pointing = Steps.Together([round.Question.Before, round.Prompt.After]);
        foreach (var (place, sign) in signs.Index())
            pointing.Signal(() => game.BounceOption(sign), nameof(game.BounceOption)).Say(Takes(place));
        // A bounce writes the position of a sign directly, so it has to stop, with the sign back
        // at rest, before the train starts to move.
        stage.Ending.Before.Signal(game.StopBounceCoroutine);
        stage.Ending.After.Sound(Sounds.Chug).Move(train, new Vector2(-15, 0), seconds: 3).Wait(2.5);

        // The third wrong drop places a crate, so a child who errs three times has two turns more than one who does
        // not.
        var first = round.Turns[0] with
        {
            WrongEndsIt = true,
        };
        round.Turns[0] = first;
        // One turn for tapping each sign goes in front, so the turn that drags comes third, at
        // index 2. The copies are made from the changed turn and keep its WrongEndsIt.
        round.Turns.InsertRange(0, signs.Select(sign => first with { Right = Move.Tap(sign) }));
        stage.Key.ScoreWithMistakes = 83;
    }

    /// <summary>
    /// The first kind that lists the thing wins, and First throws if none does, so whatever is used
    /// in Signs or Load must be a member of some kind.
    /// </summary>
    private static Kind KindOf(Thing thing) => Lessons.Mathematics.Kind.All.First(kind => kind.Members.Contains(thing));

    private static Line Takes(int wagon)
    {
        var many = KindOf(Signs[wagon]).Many;
        return Says($"This wagon is for {many.English}.", $"Esta carreta es para {many.Spanish}.");
    }

    /// <summary>
    /// The wagon is found by comparing kinds, not pictures: the pear gets index 0 if it shares a
    /// kind with the apple. FindIndex gives -1 for a thing whose kind is on no sign.
    /// </summary>
    private static SortedThing Sorted(Thing thing) =>
        new(
            thing,
            Array.FindIndex(Signs, sign => KindOf(sign) == KindOf(thing)),
            ThatIs(thing),
            KindOf(thing).Includes(thing) + Patter.TryAgain
        );

    private static SceneObject Wagon(Stage stage, SceneObject train, int place)
    {
        var picture = Drawn.Sprite(
            $"farm wagon {place}",
            s =>
            {
                s.Bold(Box(-5, -240, 10, 160, 3), Paints.Timber, 2);
                s.FlatWagon(0, 0, 292, deck: 90, place == 0 ? Paints.Cherry : Paints.Cobalt);
            }
        );
        // The wagons stand at x -0.65 and 3.45, which is 4.1 apart. With boxes 3.6 wide, a gap of
        // 0.5 stays between them at scale 1, so they don't overlap. Each box reaches from 0.5 to
        // 3.9 above its wagon's origin and so takes in the three zones at 1.68.
        var wagon = stage.DropZone(new Vector2(-0.65f + 4.1f * place, Track), picture, picture.Size.X, train);
        var box = wagon.Require<BoxCollider>();
        (box.Size, box.Offset) = (new Vector2(3.6f, 3.4f), new Vector2(0, 2.2f));
        return wagon;
    }

    private static SceneObject Sign(Stage stage, SceneObject wagon, int place) =>
        stage.Obstacle(
            stage.Prop(
                Cards.Picture(Signs[place], place == 0 ? Hue.Red : Hue.Blue),
                wagon.Position + Vector2.UnitY * 3.4f,
                size: 1.6f,
                wagon
            ),
            Takes(place) + KindOf(Signs[place]).Clue,
            time => new Override_Game_554_ObstacleManager { audioTineOnTineline = time }
        );
}
