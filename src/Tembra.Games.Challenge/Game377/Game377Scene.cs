/*
 * Builds the stage for five rounds of filling a basket from a tree, and wires it to
 * Game377_ChallengeController, which runs the play. Suits and Adapted turn lesson rounds into
 * orders. Build makes the basket, its hidden pieces, the tree and the button, hands them to the
 * controller, and ties script sections to its methods. The flags in TargetInfo are shared: the
 * controller writes them, each round's Crown reads them to thin out the tree, and BringIn reads
 * them at the end to fill the crates.
 */
using static Tembra.Games.Challenge.Game377.Game377_ChallengeController;
using static Tembra.Games.Challenge.Game377.Game377_InteractionManager;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Challenge.Game377;

/// <summary>
/// In the orchard, one tree bears every fruit. The child picks fewer than a number, and then more than a number, by
/// turns.
/// </summary>
public sealed class Game377Scene() : ChallengeScene(377, Setting.Orchard, new MoreThan(level: 3))
{
    /// <summary>
    /// Sets the number of pieces, the length of the flags and MaxCount alike, since one index
    /// serves a piece and its flag. Twenty makes two layers of 2 rows of 5. The controller stops
    /// picking when all are taken, as another piece would find no free place.
    /// </summary>
    private const int Places = 20;
    private const int PerRow = 5;

    /// <summary>Of the rows that lie side by side. What does not fit in them is heaped on top.</summary>
    private const int Rows = 2;
    private const float Cell = 1.25f;

    /// <summary>In a row. A little less than a cell, to keep off the rim.</summary>
    private const float Pitch = 1.16f;
    private const float FruitSize = 1.15f;
    private const float CrateSize = 1.8f;
    private const string Beckon = "Beckon";
    private static readonly Vector2 BasketPlace = new(1.95f, -1.9f);
    private static readonly Vector2 Bough = new(-3.9f, 1);

    /// <summary>
    /// What else hangs on the tree, which has more than any order asks for. Wherever the child takes hold of the crown,
    /// a fruit comes along.
    /// </summary>
    private static readonly Vector2[] Boughs =
    [
        new(-0.5f, 1.25f),
        new(0.5f, 1.3f),
        new(-1.25f, 0.75f),
        new(1.25f, 0.8f),
        new(-1.6f, -0.1f),
        new(1.6f, -0.1f),
        new(-0.9f, -0.75f),
        new(0.9f, -0.75f),
    ];
    /// <summary>
    /// Collider of the one fruit that can be picked. Raised by 0.4, it reaches 2 to each side of
    /// the bough and from -1 to 1.8 in height, which takes in all the places in Boughs, whose
    /// fruits are mere pictures.
    /// </summary>
    private static readonly Vector2 CrownSize = new(4, 2.8f);

    /// <summary>
    /// Challenge n takes entry n - 1, so the position also sets the comparison: odd challenges ask
    /// for fewer, even ones for more. The controller's LastChallenge has to match the length, as it
    /// decides which basket stays filled.
    /// </summary>
    private static readonly Quantity[] Orders =
    [
        new(Pictures.Apple, 3),
        new(Pictures.Lemon, 4),
        new(Pictures.Peach, 5),
        new(Pictures.Orange, 6),
        new(Pictures.Mango, 7),
    ];

    public override Sprite Icon => Pictures.Tree;

    protected override Line Story =>
        new("This tree grows every kind of fruit!", "¡Este árbol da toda clase de frutas!");

    /// <summary>
    /// The number must already match, because Adapted leaves the lesson's own hint, explanation,
    /// reminder and wrong choices in place for even challenges. Challenge 2 accepts a round whose
    /// first quantity is 4.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        round.Quantities[0].Count == Orders[challenge - 1].Count;

    protected override Round Adapted(Round round, int challenge)
    {
        var (fruit, number) = Orders[challenge - 1];
        var (wanted, english, spanish) = (Counted(number, fruit), English(number), Spanish(number));
        // The right group is one past the number or one short of it: 5 lemons in challenge 2, 2
        // apples in challenge 1. For "fewer", the number itself is the wrong choice, being the
        // smallest amount that fails.
        return challenge % 2 == 0
            ? round with
            {
                Question = Says(
                    $"Put more than {wanted.English} in the basket.",
                    $"Pon más de {wanted.Spanish} en la canasta."
                ),
                Right = [Choices.Group(fruit, number + 1, number + 1)],
            }
            : round with
            {
                Question = Says(
                    $"Put fewer than {wanted.English} in the basket.",
                    $"Pon menos de {wanted.Spanish} en la canasta."
                ),
                Hint = Says($"Stop before you get to {english}.", $"Detente antes de llegar al {spanish}."),
                Explanation = Says($"That is fewer than {english}.", $"Ahí hay menos de {spanish}."),
                Reminder = new(
                    "That is too many. Put some back on the tree.",
                    "Sobra fruta. Devuelve un poco al árbol."
                ),
                Right = [Choices.Group(fruit, number - 1, number)],
                Wrong = [Choices.Group(fruit, number, number)],
            };
    }

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.OwnSubjects();
        stage.HowToPlay = Patter.PressGreen;
        var basket = stage
            .Prop(stage.Furniture.Basket(PerRow * 100 + 44, Rows * 100 + 40), BasketPlace, order: -5)
            .Touchable();
        // The basket is only a target, measured against a piece when that is let go, so it leaves
        // the pointer to the pieces lying in it.
        basket.Require<Collider>().TakesPointer = false;
        stage.Prop(stage.Furniture.Handle(270), BasketPlace + Vector2.UnitY * 1.15f, order: -6);
        var button = HandInOption.On(stage, input: new Game377_InteractionManager());
        var inHand = stage.Prop(Orders[0].Thing, Bough, FruitSize).AsLoad();
        var pieces = Pieces(stage);
        var (tree, fruit) = Tree(stage);
        var everyKind = new SceneObject("Every kind of fruit", stage.Backdrop);
        // Skips entry 0, the apple, which the pickable fruit already shows, and goes round the
        // other four: index 0 is a lemon, 3 a mango, 4 a lemon again.
        foreach (var (index, place) in Boughs.Index())
            stage.Prop(
                Orders[1 + index % (Orders.Length - 1)].Thing,
                Bough + place,
                FruitSize * 0.8f,
                everyKind,
                order: -5
            );
        stage.Rounds[0].Prepare(() => everyKind.Active = false);
        var laden = stage
            .Standing(Pictures.Tree, new Vector2(Bough.X, -2.2f), size: 5.2f, stage.Backdrop, order: -6)
            .Hidden();
        stage.Ending.Before.Show(laden).Show(everyKind);
        Section[][] demos =
        [
            .. ((string[])["putting in", "taking out"]).Select(name =>
                Array.ConvertAll((string[])["", " prompt", " done"], part => stage.Script.Section(name + part))
            ),
        ];

        var game = stage.Controller(
            new Game377_ChallengeController
            {
                TargetInfo =
                [
                    .. Orders.Select(order => new OpportunityInfoHolder(
                        order.Thing.Sprite.Fitted(FruitSize, FruitSize),
                        new bool[Places],
                        order.Count
                    )),
                ],
                DemoOppInfo =
                [
                    .. demos.Select(demo => new DemoOppInfoHolder(demo[0].Start, demo[1].Start, demo[2].Start)),
                ],
                TargetPos = pieces,
                MaxCount = Places,
                ObjToDrag = inHand,
                TargetObject = basket,
                TreeFallObject = tree,
                TreePiece = fruit,
                ObjFallClip = Sounds.Rustle,
                checkButton = button,
            }
        );
        foreach (var round in stage.Rounds)
        {
            round.Skip.Before.Signal(game.ShowRightAmount);
            round.ShowsOwnAnswer = true;
        }
        stage.Ending.Before.Hide(button);
        foreach (var round in stage.Rounds)
            BringIn(stage, round, game.TargetInfo[round.Index]);
        var pick = Move.Drag(game.TreePiece, basket);
        // DemoFinished jumps to the demonstration numbered by DemoOppCount, which goes up as each
        // one succeeds. It is 0 after the intro and 1 after the first success. After the second it
        // is 2, past the end of DemoOppInfo, so that section has to end in IntroFinished instead.
        stage.Intro.End = demos[0][2].End = game.DemoFinished;
        demos[1][2].End = game.IntroFinished;
        demos[1][0].Before.Trigger(pieces[0].Parent!, Beckon);
        WriteDemo(
            0,
            pick,
            new("Drag the apple from the tree to the basket.", "Arrastra la manzana del árbol a la canasta."),
            new("Now the apple is in the basket.", "Ya está la manzana en la canasta.")
        );
        WriteDemo(
            1,
            Move.Drag(pieces[0], game.TreePiece),
            new(
                "You can put fruit back, too. Drag it to the tree.",
                "También puedes devolver la fruta. Arrástrala al árbol."
            ),
            new("Now the apple is back on the tree.", "La manzana ya está otra vez en el árbol.")
        );

        foreach (var (round, order) in stage.Rounds.Zip(Orders))
        {
            // Thins the tree as the basket fills. With 3 pieces placed and the next one hanging
            // ready, 8 + 1 - 1 - 3 leaves 5 of the 8 fruits showing. From 8 placed on, none are
            // left.
            round.Group.Add(
                new Crown
                {
                    Fruit =
                    [
                        .. Boughs.Select(place =>
                            stage.Prop(order.Thing, Bough + place, FruitSize * 0.8f, round.Group, order: -5)
                        ),
                    ],
                    Basket = game.TargetInfo[round.Index],
                    Pick = fruit,
                    InHand = inHand,
                }
            );
            // Has to agree with the odd and even tests in Adapted and in the controller's
            // IsSolved, or the sign would ask for the opposite of what is accepted.
            var wantsMore = round.Number % 2 == 0;
            var words = wantsMore ? new Line("more than", "más de") : new Line("fewer than", "menos de");
            var text = $"{(Language == Language.Spanish ? words.Spanish : words.English)} {order.Count}";
            var sign = stage
                .Prop(
                    Cards.Blank(wantsMore ? Hue.Green : Hue.Orange, 470, 100).With(text),
                    new Vector2(BasketPlace.X, 2.2f),
                    parent: round.Group
                )
                .HeldUp(stage);
            if (round == stage.Rounds[^1])
                stage.Ending.Before.Hide(sign);
            round.Prepare(() => button.Part(HandInOption.Ring).Active = false);
            round.Prepare(() => sign.Play(Motions.PopIn));
            // Picking opens while the button stays locked. An empty basket would pass as fewer
            // than 3, so the button waits for a first piece, and locks again when the last one
            // goes back to the tree.
            round.Question.After.Signal(game.AcceptOptionInputAtSpecificTime);
            round.Correct.Before.Sound(Sounds.Right).Effect(Fx.Sparkle, basket, 2);
            round.Correct.After.Hide(button.Part(HandInOption.Ring));
            round.Right.Data.overrideAutoCompleteTimeOnTimeline = round.Correction(Patter.TryAgain).Start;
            // The turns fill the basket to the exact number, then take one step to the right side.
            // For fewer than 3, three are picked, pieces[2] goes back and 2 are handed in. For
            // more than 4, a fifth is picked.
            round.Turns.AddRange(Enumerable.Repeat(new Turn(pick), order.Count));
            round.Turns.Add(
                new Turn(wantsMore ? pick : Move.Drag(pieces[order.Count - 1], game.TreePiece), Move.Tap(button))
            );
            round.Turns.Add(new Turn(Move.Tap(button)));
        }

        void WriteDemo(int number, Move move, Line task, Line result)
        {
            var (start, prompt, done) = (demos[number][0], demos[number][1], demos[number][2]);
            Steps.Together([start.Speech, prompt.Speech]).Say(task).Demonstrate(move);
            start.End = prompt.End = game.PromptFinished;
            done.Speech.Say(Patter.Praise(number + 1) + result);
            stage.Key.Intro.Add(new Turn(move));
        }
    }

    /// <summary>In the end, a crate holds as many as the child has picked in a round.</summary>
    private static void BringIn(Stage stage, StagedRound round, OpportunityInfoHolder picked)
    {
        var crate = stage
            .Standing(Holding(1), new Vector2(stage.InRow(round, 1.9f), -3.2f), CrateSize, stage.Backdrop)
            .Hidden();
        // The count is read as the ending starts, since it is not known while building.
        // EmptyBasket hides the pieces but leaves the flags set, so each round's count lasts until
        // then.
        stage
            .Ending.Before.Signal(() => crate.Picture().Sprite = Holding(picked.PlacedCount), "fill the crate")
            .Enters(crate);

        Sprite Holding(int count) =>
            FrameProps
                .Crate(Hue.Green)
                .With(Groups.Of(Orders[round.Index].Thing, count, roomFor: 9))
                .OnItsFeet()
                .Fitted(CrateSize, CrateSize);
    }

    /// <summary>
    /// The place becomes oId, which the controller uses as an index into isoccupied, so for a
    /// basket piece it has to equal the index in TargetPos.
    /// </summary>
    private static SceneObject Fruit(Stage stage, Vector2 at, SceneObject parent, InteractionType kind, int place = 0)
    {
        var fruit = stage
            .Prop(Orders[0].Thing, at, FruitSize, parent)
            .AsOption(new Game377_InteractionManager { objInteractionType = kind, oId = place });
        fruit.Require<BoxCollider>().Size = new Vector2(Cell);
        return fruit;
    }

    private static Vector2 PlaceInBasket(int place)
    {
        // Place 12 lies in the third row of five, which gives layer 1, row 0. It sits in the
        // middle column, at 1.25 * (0 - 0.5 + 0.4) = -0.125 from the basket's centre. The second
        // layer thus lies 0.5 higher than the first.
        var (layer, row) = Math.DivRem(place / PerRow, Rows);
        return BasketPlace + new Vector2(Pitch * (place % PerRow - 2), Cell * (row - 0.5f + 0.4f * layer));
    }

    private static SceneObject[] Pieces(Stage stage)
    {
        var all = new SceneObject("Places", stage.Play);
        SceneObject[] pieces =
        [
            .. Enumerable
                .Range(0, Places)
                .Select(place => Fruit(stage, PlaceInBasket(place), all, InteractionType.TargetObj, place).Hidden()),
        ];
        pieces[0].Name = "First";
        var beckon = new AnimationClip(Beckon, 0.8f).Scale("First", (0, 1), (0.4f, 1.25f), (0.8f, 1));
        // The clip finds its piece by the name "First". The trigger is set when a piece is taken
        // up in a demonstration, and leads to no clip, so that the pulse ends.
        all.Add(new Animator { States = new AnimationSet().With(beckon).OnTrigger(SentBackToORiginalState, null) });
        return pieces;
    }

    /// <summary>The tree, and the fruit that the child can pick from it.</summary>
    private static (SceneObject Tree, SceneObject Fruit) Tree(Stage stage)
    {
        var tree = stage.Prop(
            Pictures.Tree.Sprite.WithPivot(0.5f, 0.03f),
            new Vector2(Bough.X, -2.2f),
            size: 5.2f,
            order: -6
        );
        stage.Prop(Props.Shadow(), tree.Position, size: 2.6f, order: -7);
        var fruit = Fruit(
            stage,
            Bough,
            new SceneObject("Bough", tree) { Position = Bough },
            InteractionType.DraggedObj
        );
        (fruit.Require<BoxCollider>().Size, fruit.Require<BoxCollider>().Offset) = (CrownSize, new(0, 0.4f));
        // A new fruit drops in from 0.6 above while it grows from 0.3. The last keys are no offset
        // and full size, so it comes to rest on its bough.
        var fall = new AnimationClip(TreeFall, 0.35f)
            .Eased(Ease.OutBack)
            .Move("Bough", (0, 0, 0.6f), (0.35f, 0, 0))
            .Scale("Bough", (0, 0.3f), (0.35f, 1));
        tree.Add(new Animator { States = new AnimationSet().With(fall).OnTrigger(BackToOriginalState, null) });
        return (tree, fruit);
    }
}
