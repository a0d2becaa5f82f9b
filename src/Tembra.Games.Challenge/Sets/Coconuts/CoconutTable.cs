/*
 * Builds the table, baskets, pile, button and number sign, and writes what is said and done in
 * each round. The constructor makes the objects in an order that matters, since slots are placed
 * by their baskets and the carried coconut by the pile. Write comes afterwards with the
 * controller, and scripts the rounds from the totals found in the constructor. During play the
 * controller and the CoconutInteraction scripts read these fields and change the objects in them.
 * A challenge's entry in a list is at its number minus one.
 */
using Tembra.Art.Furnishings;
using static Tembra.Games.Challenge.Sets.Coconuts.CoconutInteraction;

namespace Tembra.Games.Challenge.Sets.Coconuts;

/// <summary>
/// A table with a basket on either side of a pile of coconuts, and what each round asks for. Lists are by challenge.
/// </summary>
public sealed class CoconutTable
{
    public const float Top = -2.7f;

    /// <summary>
    /// The slot offsets subtract 1 from the column to centre it, which fits rows of three only, so
    /// the two must change together.
    /// </summary>
    private const int PerRow = 3;
    private const float Cell = 1.1f;
    private const float RowHeight = 0.95f;
    /// <summary>
    /// Distance of each basket's centre from the middle. A basket is 3.9 wide, so its inner edge
    /// lies 3.2 - 1.95 = 1.25 from the middle, which leaves 2.5 for the pile.
    /// </summary>
    private const float Apart = 3.2f;
    private const float HandleHeight = 1.5f;
    private const double TidyingTime = 0.7;

    /// <summary>
    /// Where coconuts lie before the first order: a basket with some in it would seem to be an answer.
    /// </summary>
    private static readonly Vector2[] Strewn = [new(-1.9f, -3.8f), new(-0.3f, -4.1f), new(1.6f, -3.7f)];

    public readonly CoconutSide leftCoconut;
    public readonly CoconutSide rightCoconut;

    /// <summary>The two drop areas.</summary>
    public readonly SceneObject[] leftAndRightCoconut;
    /// <summary>
    /// The handle that takes the touch, not the heap drawn beneath it.
    /// </summary>
    public readonly SceneObject pile;

    /// <summary>The coconut that the pile hands out. Its child is its glow.</summary>
    public readonly SceneObject objectToDrag;
    public readonly SpriteRenderer loadGlow;

    /// <summary>The button's pictures: released and pressed.</summary>
    public readonly Sprite[] greenButton = [HandInOption.Released, HandInOption.Pressed];
    /// <summary>
    /// Shown and hidden through its parent.
    /// </summary>
    public readonly SceneObject button;
    public readonly SceneObject number;
    public readonly SceneObject sovi;
    public readonly SceneObject avatarFront;
    public readonly SceneObject[] introCoconuts;
    public readonly ParticleEmitter particleEffect = Fx.Poof.Create();
    public readonly ParticleEmitter correctAnswerParticle;
    public readonly AudioClip coconutPickClip = Sounds.PickUp;
    public readonly AudioClip coconutDropClip = Sounds.Knock;
    public readonly Sprite[] oppWiseNumbers;
    /// <summary>
    /// The exact total that solves each challenge, not an upper limit: more coconuts may be put
    /// down if there are slots for them.
    /// </summary>
    public readonly int[] maxRockCount;
    /// <summary>
    /// Where each round's correction starts, which the controller uses as the time for an unsolved
    /// table.
    /// </summary>
    public readonly double[] rockWrongTime;

    /// <summary>On every shore, they are baskets and not buckets.</summary>
    private static Furniture Wicker => Setting.Meadow.Furniture;

    private readonly Stage stage;
    private readonly Func<CoconutInteraction> input;

    /// <param name="input">Makes the script of the pile, of the button and of each slot.</param>
    public CoconutTable(Stage stage, int perSide, Holder sign, Vector2 signPlace, Func<CoconutInteraction> input)
    {
        (this.stage, this.input, sovi, avatarFront) = (stage, input, stage.Cast.Host.Owner, stage.Cast.AvatarFront);
        stage.Prop(stage.Furniture.Table(860, 100).WithPivot(0.5f, 0.93f), new Vector2(0, Top), order: -8);
        // Left comes first, to match RockInteractionType. The slots below read these positions, so
        // the baskets must be made before them.
        leftAndRightCoconut = [Basket(-Apart, perSide), Basket(Apart, perSide)];
        (leftCoconut, rightCoconut) = (
            Side(RockInteractionType.Left, perSide),
            Side(RockInteractionType.Right, perSide)
        );
        pile = Pile();
        objectToDrag = stage.Prop(Pictures.Coconut, pile.Position, Cell);
        // Half the size of the picture, so a coconut must reach a basket with its middle part and
        // not just its rim.
        objectToDrag.Add(new BoxCollider { Size = new(Cell / 2) });
        objectToDrag.AsLoad().Require<SortingGroup>().Order = 20;
        // A silhouette 15 percent larger, drawn behind the coconut, so that only a yellow rim
        // shows. As a child it travels along.
        loadGlow = stage
            .Prop(
                objectToDrag.Picture().Sprite!.Silhouette(Palette.Yellow),
                pile.Position,
                1.15f * Cell,
                objectToDrag,
                order: -1
            )
            .Picture();
        introCoconuts = Array.ConvertAll(Strewn, place => stage.Prop(Pictures.Coconut, place, Cell));

        button = HandInOption.On(stage, input: Script(InteractionType.GreenButton));
        button.Parent!.Active = false;
        maxRockCount = stage.Each(round => Whole(round.Lesson));
        // Made from the totals, so the sign cannot differ from the number that is checked.
        oppWiseNumbers = [.. maxRockCount.Select(whole => sign.With(whole).Fitted(3, 3))];
        // Starts unseen with the first picture; the controller sets the right one and fades it in
        // as each challenge starts.
        number = stage.Prop(oppWiseNumbers[0], signPlace).Unseen().Animated(Motions.Bob);
        correctAnswerParticle = Fx.StarBurst.At(signPlace);

        // What comes out of it can be read at once.
        (particleEffect.SortingLayer, particleEffect.Order) = (SortingLayer.Default, -1);

        // Correction also writes the speech of the section that it returns, so this is more than a
        // lookup and runs once for each round.
        rockWrongTime = stage.Each(round => Correction(round).Start);
    }

    /// <summary>
    /// The right answer is expected as a pair, so (3, 4) gives 7. A value of another kind gives 0.
    /// </summary>
    public static int Whole(Round round) => round.Right[0].Value is (int first, int second) ? first + second : 0;

    /// <summary>The two sides differ in every other challenge, so that no split seems to be the only one.</summary>
    public int ShareOfLeft(int challenge) => maxRockCount[challenge - 1] / 2 + (challenge - 1) % 2;

    /// <summary>
    /// Needs the finished constructor, whose totals, pile and baskets the turns refer to. Speech is
    /// cleared before it is written, so that these lines replace what a section held.
    /// </summary>
    public void Write(CoconutController game)
    {
        stage.Controller(game);
        stage.EndsWith(Kept.Question);
        // Totals of 7, 5 and 7 give two pictures, 5 and then 7.
        Sprite[] made = [.. maxRockCount.Distinct().Order().Select(whole => Lettering.Of(whole))];
        stage.Reunites(
            Mounting.All(made, _ => Holders.Shell).Select(shell => shell.Whole),
            level: -4.75f,
            step: 1.25f,
            size: 1.15f,
            middle: -0.75f
        );
        stage.OwnSubjects();
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = new(
            "Drag them into the baskets, any way you like.",
            "Arrástralos a las canastas como quieras."
        );
        foreach (var coconut in introCoconuts)
            stage.Intro.After.Move(coconut, pile.Position, TidyingTime, hop: 0.8f);
        // Waits as long as the coconuts take to reach the pile, then fades them. The heap stops
        // counting them as missing once their alpha falls below 1.
        stage.Intro.After.Sound(Sounds.SlideUp).Wait(TidyingTime).Signal(game.FadeIntroCoconuts);
        foreach (var (round, whole) in stage.Rounds.Zip(maxRockCount))
        {
            round.Question.Speech.Clear().Say(Asking(round));
            round.Prompt.Speech.Clear().Say(Asking(round) + round.Lesson.Hint);
            round.Correct.Speech.Clear().Say(Patter.Praise(round.Number) + Together(whole));
            round.Skip.Speech.Clear().Say(Patter.Together).Signal(game.LeadToAnswer).Wait(0.3).Say(Together(whole));

            var (onLeft, handIn) = (ShareOfLeft(round.Number), Move.Tap(button));
            // A total of 7 gives seven drags and then the tap on the button. On the second turn
            // one coconut already lies in a basket, so the button is up and tapping it is possible
            // as the other move.
            for (var placed = 0; placed < whole; placed++)
                round.Turns.Add(
                    new Turn(Move.Drag(pile, leftAndRightCoconut[placed < onLeft ? 0 : 1]), placed == 1 ? handIn : null)
                );
            round.Turns.Add(new Turn(handIn));
        }
    }

    private static Line Together(int whole) =>
        Wording.Says($"Together they make {Wording.English(whole)}.", $"Juntos son {Wording.Spanish(whole)}.");

    private static Line Asking(StagedRound round) =>
        Wording.Says(
            $"We need {Wording.English(Whole(round.Lesson))} coconuts in all.",
            $"Necesitamos {Wording.Spanish(Whole(round.Lesson))} cocos en total."
        ) + new Line("Put them in the baskets.", "Ponlos en las canastas.");

    private static Section Correction(StagedRound round)
    {
        var section = round.Section("wrong answer", game => game.IncorrectAnswerFinished);
        section.Speech.Say(Patter.TryAgain + round.Lesson.Hint + Asking(round));
        return section;
    }

    /// <summary>
    /// Rounds up, so that a row begun counts as a row: 6 slots give 8 / 3 = 2, and 7 give 9 / 3 =
    /// 3.
    /// </summary>
    private static int Rows(int slots) => (slots + PerRow - 1) / PerRow;

    private SceneObject Basket(float x, int slots)
    {
        // Seven slots make three rows, so the basket is 3.9 wide and 0.95 * 3 + 0.5 = 3.35 high.
        var size = new Vector2(Cell * PerRow + 0.6f, RowHeight * Rows(slots) + 0.5f);
        var pixels = size * Screen.PixelsPerUnit;
        var wicker = Wicker.Basket((int)pixels.X, (int)pixels.Y);
        var basket = stage.Prop(wicker, new Vector2(x, Top + size.Y / 2 + 0.5f), order: -5).Touchable();
        // Things are put in from above, under the handle.
        basket.ReachingUp(heights: 1 + HandleHeight / size.Y).Require<Collider>().TakesPointer = false;
        stage.Prop(Wicker.Handle(240), basket.Position + Vector2.UnitY * (size.Y / 2 - 0.1f), order: -6);
        return basket;
    }

    private CoconutSide Side(RockInteractionType side, int slots) =>
        new([
            .. Enumerable
                .Range(0, slots)
                .Select(id =>
                {
                    // The id is the slot's index in the CoconutSide, which Remove uses to free it,
                    // so it must equal the position in this array.
                    var script = Script(InteractionType.TargetObj);
                    (script.rockInteractionType, script.id) = (side, id);
                    // Fills from the bottom row up, centred on the basket. Of seven slots, id 0
                    // lies at (-1.1, -0.95) and id 5 at (1.1, 0).
                    var offset = new Vector2(
                        Cell * (id % PerRow - 1),
                        RowHeight * (id / PerRow - (Rows(slots) - 1) / 2f)
                    );
                    return stage
                        .Prop(Pictures.Coconut, leftAndRightCoconut[(int)side].Position + offset, Cell)
                        .AsOption(script)
                        .Hidden();
                }),
        ]);

    /// <summary>
    /// What takes the touch is a handle over the heap, which the keyboard can carry off with the coconut.
    /// </summary>
    private SceneObject Pile()
    {
        var heap = new SceneObject("Heap", stage.Play);
        var coconuts = stage.HeapOfFifteen(Pictures.Coconut, new Vector2(0, Top), size: 0.66f, heap);
        // Two on the left, one on the right and one in the hand make the heap four smaller. The
        // function reads objectToDrag and introCoconuts, which the constructor sets after the
        // pile, so it must not be called before then.
        coconuts.LessensBy(() =>
            leftCoconut.Count
            + rightCoconut.Count
            + (objectToDrag.Active ? 1 : 0)
            + introCoconuts.Count(coconut => coconut.Picture().Alpha == 1)
        );
        // Its position is also where the carried coconut starts and where the strewn ones are
        // tidied to.
        var handle = new SceneObject("Pile", heap) { Position = new Vector2(0, Top + 0.9f) };
        handle.TouchesAllOf(coconuts);
        handle.Add(Script(InteractionType.OptionObj));
        return handle;
    }

    private CoconutInteraction Script(InteractionType type)
    {
        // The function must make a new script at each call, because type, side and id are written
        // onto it.
        var script = input();
        script.objInteractionType = type;
        return script;
    }
}
